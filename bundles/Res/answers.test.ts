import { expect, test } from 'vitest';
import levels from './Config/json/ConfigFightLevel.json';

test('an answer is the picture of the level; words take its place only where it is a row of deeds', () => {
  const told = levels.filter(row => 'videoAnswer' in row).map(({ levelId }) => levelId);
  expect(told).toEqual(['level_brain_cjnxl', 'level_brain_ycdl', 'level_help_bmnxxx']);
});
