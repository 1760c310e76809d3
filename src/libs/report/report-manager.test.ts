import { expect, test } from 'vitest';
import { startApp } from '../testing/start-app.ts';

test('reports count, gather and replace values, from the moment when the player data is here', async () => {
  const { ReportManager, VQHttp } = await startApp();
  const report = ReportManager.instance;
  report.reportEvent('lastScene', 'Login');
  const record: Record<string, unknown> = {};
  report.initData(record);
  report.addReportNum('levels');
  report.addReportNum('levels', 5);
  report.reportEvent('lastScene', 'Login');
  report.reportEvent('lastScene', 'Main');
  for (let count = 0; count < 20; count++) report.addReportValue('memory', '1_2');
  const values = '1_2,'.repeat(13);
  expect(record).toMatchObject({ reportlevels: 6, reportlastScene: 'Main', reportmemory: values });

  const saved = await new Promise(success => VQHttp.instance.getUserData(false, success));
  expect(saved).toEqual({ clientReport: record });
});
