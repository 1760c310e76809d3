import { expect, test, vi } from 'vitest';
import { startApp } from '../testing/start-app.ts';

test('a model takes the values it has fields for', async () => {
  const { ModelBase } = await startApp();
  class Model extends ModelBase {
    _uid = 0;
    _tags: string[] = [];
  }
  const model = new Model();
  model.initData(Object.create({ uid: 5 }, { other: { value: 1, enumerable: true } }));
  model.initData(null);
  expect({ ...model }).toEqual({ _uid: 5, _tags: [] });
});

test('the legal pages name the company and the app, and a new style is announced once', async () => {
  const { AppModel, AppEvent, EventManager } = await startApp({
    host: { getAppName: () => '找茬&关', getPackageName: () => 'com.game' },
    config: { companyName: '公司', legalUrl: 'https://legal.test/' },
  });
  const app = AppModel.instance;
  expect(app.privacyUrl).toBe(
    `https://legal.test/privacy.html?company=${encodeURIComponent('公司')}` +
      `&app_name=${encodeURIComponent('找茬&关')}&package_name=com.game`,
  );
  const styles = vi.fn();
  EventManager.instance.on(AppEvent.STYLE, styles);
  for (const type of [0, 2, 2]) app.styleType = type;
  expect(styles.mock.calls).toEqual([[2]]);
});
