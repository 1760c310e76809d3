import { expect, test } from 'vitest';
import { readLayout } from '#bundles/puzzles/level_watersort/rules/layout';
import { FULL } from '#bundles/puzzles/level_watersort/rules/pouring';
import { solve } from '#bundles/puzzles/level_watersort/rules/solve';
import table from '../../bundles/Res/Config/json/waterLevel.json';
import { patternOf } from './pattern.ts';
import { riskOf } from './risk.ts';

const layouts = table.level.map(({ Configuration }) => readLayout(Configuration));
const puzzles = layouts.map(rows => rows.flat());

test('each puzzle can be won, and none is like another', () => {
  expect(puzzles.length).toBeGreaterThanOrEqual(300);
  expect(puzzles.flatMap((tubes, index) => (solve(tubes) ? [] : [index + 1]))).toEqual([]);
  expect(new Set(puzzles.map(patternOf)).size).toBe(puzzles.length);
});

test('each fits the screen and the palette', () => {
  for (const [index, rows] of layouts.entries()) {
    const units = rows.flat(2);
    const faults = [
      rows.length > 3 && 'too many rows',
      rows[0]!.length > 4 && 'no room for another tube',
      rows.some(row => row.length > 5) && 'a row is too long',
      units.some(colour => !table.colors[colour - 1]) && 'an unknown colour',
      [...new Set(units)].some(colour => units.filter(unit => unit === colour).length !== FULL) &&
        'a colour is not four',
    ];
    expect([index + 1, ...faults.filter(Boolean)]).toEqual([index + 1]);
  }
});

test('they get harder little by little, and every tenth is a rest', () => {
  const risks = puzzles.map(tubes => riskOf(tubes, 24));
  const mean = (list: number[]) => list.reduce((sum, risk) => sum + risk, 0) / list.length;
  const stages = Array.from({ length: 6 }, (_, stage) => mean(risks.slice(stage * 60, stage * 60 + 60)));
  const steps = stages.slice(1).map((risk, index) => risk - stages[index]!);
  expect(Math.max(...risks.slice(0, 10))).toBeLessThan(0.2);
  expect(Math.min(...steps)).toBeGreaterThan(0);
  expect(Math.max(...steps)).toBeLessThan(0.3);
  const rests = risks.filter((_, index) => index >= 60 && index % 10 === 9);
  const summits = risks.filter((_, index) => index >= 60 && index % 10 === 8);
  expect(mean(summits) - mean(rests)).toBeGreaterThan(0.2);
});
