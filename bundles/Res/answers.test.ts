import { expect, test } from 'vitest';
import { answers as dqq } from '../plots/level_fault_dqq/prefab/level_fault_dqq.tsx';
import { answers as jcr } from '../plots/level_fault_jcr/prefab/level_fault_jcr.tsx';
import { answers as sbtjh } from '../plots/level_fault_sbtjh/prefab/level_fault_sbtjh.tsx';
import { answers as txjh } from '../plots/level_fault_txjh/prefab/level_fault_txjh.tsx';
import { answers as hsyx } from '../stories/level_fault_hsyx/prefab/level_fault_hsyx.tsx';
import { answers as tbcdcs } from '../stories/level_fault_tbcdcs/prefab/level_fault_tbcdcs.tsx';
import { answers as xjdwn } from '../stories/level_fault_xjdwn/prefab/level_fault_xjdwn.tsx';
import { answers as zzdt } from '../stories/level_fault_zzdt/prefab/level_fault_zzdt.tsx';
import levels from './Config/json/ConfigFightLevel.json';

test('an answer is the picture of the level; words take its place only where it is a row of deeds', () => {
  const told = levels.filter(row => 'videoAnswer' in row && row.viewType !== 'node_help_level');
  const others = told.map(({ levelId }) => levelId).filter(levelId => !levelId.startsWith('level_help'));
  expect(others).toEqual([
    'level_brain_cjnxl',
    'level_brain_ycdl',
    'level_full_xq',
    'level_xfj',
    'level_ylsj',
    'level_fault_qtqs',
    'level_progress_nmll',
  ]);
});

test('every step that has an answer has a hint', () => {
  for (const [name, answers] of Object.entries({ dqq, hsyx, jcr, sbtjh, tbcdcs, txjh, xjdwn, zzdt })) {
    const hints = levels.find(({ levelId }) => levelId === `level_fault_${name}`)!.videoTip!.split('||');
    expect([name, Object.keys(answers).filter(step => !hints[Number(step) - 1])]).toEqual([name, []]);
  }
});
