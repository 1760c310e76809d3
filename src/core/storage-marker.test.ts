import { expect, test } from 'vitest';
import { MemoryStore, storage } from '#engine';
import { SqlUtil, VQHttp } from '#libs';
import { G_Playinfo } from './player/playinfo.ts';
import { property } from './player/properties.ts';
import { setLocalTime } from './storage-marker.ts';

test('what an earlier build left behind goes once; player, account, paid orders and updates stay', () => {
  storage.use(new MemoryStore());
  const remains = { lostOrder: '["7#8#9"]', ny_ad_type_video: '3', HotUpdateSearchPaths: '[]', loginTime: '5' };
  for (const [item, value] of Object.entries({ __: '2020-1-1', leftover: '1', ...remains })) {
    storage.setItem(item, value);
  }
  SqlUtil.set('login_uid', 'player-1');
  G_Playinfo.initData();
  G_Playinfo.setData(property.cur_tip, 4);
  G_Playinfo.save();

  setLocalTime('2023-5-19');
  expect([storage.getItem('__'), storage.getItem('leftover')]).toEqual(['2023-5-19', null]);
  expect(Object.keys(remains).map(item => storage.getItem(item))).toEqual(Object.values(remains));
  expect(SqlUtil.get('login_uid')).toBe('player-1');
  expect(storage.getItem('undefined_cur_tip')).toBe('"4"');
  VQHttp.instance.getUserData(false, ({ userData }) => expect(userData).toMatchObject({ cur_tip: '"4"' }));

  storage.setItem('leftover', '2');
  setLocalTime('2023-5-19');
  expect(storage.getItem('leftover')).toBe('2');
});
