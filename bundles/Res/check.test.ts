import { expect, test } from 'vitest';
import type { StoredTables } from '#core/config/tables';
import check, { tables } from './check.ts';
import { findFaults } from './faults.ts';

test('the tables are sound', () => {
  expect(check()).toEqual([]);
});

const constant = (tables: StoredTables, key: string) => tables.ConfigConstConfig.find(row => row.key === key)!;

const mistakes: [fault: string, make: (tables: StoredTables) => void][] = [
  ['levelCfg_2 4711: there is no such level', tables => tables.levelCfg_2.level.push(4711)],
  ['levelTipCfg level_gone: there is no such level', tables => Object.assign(tables.levelTipCfg, { level_gone: [] })],
  ['ConfigFightLevel 1001: is there twice', tables => tables.ConfigFightLevel.push(tables.ConfigFightLevel[0]!)],
  ['ConfigFightLevel 1001: no tune "polka"', tables => Object.assign(tables.ConfigFightLevel[0]!, { bgm: 'polka' })],
  [
    'ConfigFightLevel 1001: the hint "窗帘后面是不是还站着什么人？" has more than 13 characters',
    tables => Object.assign(tables.ConfigFightLevel[0]!, { videoTip: '3:窗帘后面是不是还站着什么人？\n谁？' }),
  ],
  ['ConfigLevelType 3: is open, but has no levels', tables => Object.assign(tables.levelCfg_3, { level: [] })],
  ['ConfigConstConfig offVit: must be a text', tables => Object.assign(constant(tables, 'offVit'), { value: 0 })],
  ['ConfigConstConfig maxVit: must be a number', tables => Object.assign(constant(tables, 'maxVit'), { value: '' })],
  [
    'ConfigConstConfig signType, signGain: must be equally long lists',
    tables => Object.assign(constant(tables, 'signGain'), { value: '1,2' }),
  ],
  [
    'ConfigLevelRange 1: rangeRank must start at 3 or more',
    tables => Object.assign(tables.ConfigLevelRange[0]!, { rangeRank: [1, 20] }),
  ],
  [
    'ConfigGradeUp 3: must ask for more levels than the grade before',
    tables => Object.assign(tables.ConfigGradeUp.find(row => row.id === 3)!, { count: 2 }),
  ],
];

test.each(mistakes)('%s', (fault, make) => {
  const wrong = structuredClone(tables);
  make(wrong);
  expect(findFaults(wrong)).toContain(fault);
});
