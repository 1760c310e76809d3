import { beforeEach, expect, test } from 'vitest';
import { GameData } from '../game-data.ts';
import { loadTables } from '../testing/load-tables.ts';
import { ConfigData, G_ConfigData } from './config-data.ts';
import { constList, constNumber } from './constants.ts';

const level = (id: number, flag?: number) => ({ id, levelId: `level_${id}`, name: `${id}`, title: '', flag });

beforeEach(() =>
  loadTables({
    ConfigFightLevel: [level(11, 1), level(12), level(21, 1)],
    levelCfg_1: { level: [11, 12] },
    levelCfg_2: { level: [21, 99] },
    levelCfg_4: { level: [11] },
    level: [{ levelID: 1, levelWinPoint: 5, place: 'a', texture1: 'a', texture2: 'b', levelJson: 'a', time: 60 }],
    ConfigConstConfig: [
      { key: 'cachNum', value: '' },
      { key: 'signGain', value: '3,1' },
    ],
    ConfigFightLevelAudio: [{ levelId: 'level_11', typeId: 'hello', txt: '你好' }],
  }),
);

test('level lists hold levels that exist, and new levels are listed once', () => {
  expect(G_ConfigData.get('levelCfg_2').level).toEqual([21]);
  expect(GameData.new_level_id).toEqual([11, 21]);
  expect([1, 2, 3, 11].map(mode => G_ConfigData.getLevelTypeIsShowNew(mode))).toEqual([true, true, false, false]);
});

test('puzzles open like levels', () => {
  expect(G_ConfigData.get('level')[0]).toMatchObject({
    levelId: 'level_difference',
    viewType: 'node_difference_level',
    title: '找到5处不同的地方',
  });
});

test('modes above the core prepare their own table at once and with every load', async () => {
  const seen: unknown[] = [];
  G_ConfigData.whenLoaded(() => seen.push(G_ConfigData.get('vomtraCfg')));
  await loadTables({ vomtraCfg: { sceneCfg: [] } });
  expect(seen).toEqual([{}, { sceneCfg: [] }]);
});

test('a copied list has the rows of the table', () => {
  const [one, other] = [G_ConfigData.get('ConfigFightLevel'), G_ConfigData.get('ConfigFightLevel')];
  one.pop();
  one[0]!.name = '新';
  expect(other.map(row => row.name)).toEqual(['新', '12', '21']);
  expect(G_ConfigData.get('ConfigRandomName')).toEqual({});
});

test('what is missing has a stand-in', () => {
  expect(GameData.cachNum).toBe(3);
  expect(constNumber('maxVit')).toBeNaN();
  expect(constList('signGain')).toEqual(['3', '1']);
  expect(['hello', 'bye'].map(type => G_ConfigData.getLangConfig('level_11', type))).toEqual(['你好', 'bye']);
  expect(G_ConfigData.getOneOutThreeCfg(1)).toBeNull();
});

test('experts play by tables of their own', () => {
  const expert = new ConfigData(true);
  expert.setConfig('levelCfg_1', { level: [1] });
  expert.setConfig('levelCfg_1Daren', { level: [9] });
  expect(expert.get('levelCfg_1')).toEqual({ level: [9] });
});
