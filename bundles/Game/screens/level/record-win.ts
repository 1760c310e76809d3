/** What a passed level leaves in the player's record. */
import { G, G_Playinfo, GameData, log, property } from '#core';
import { isPuzzleMode, levelController, levelProgress, setPuzzleProgress } from '#game';

const ROLE = 1;
const BUILDING = 2;

/** True when it was passed for the first time. `id` is missing for puzzles. */
export function recordWin(id: number | undefined): boolean {
  const { curLevelType, curLevelIndex } = GameData;
  if (isPuzzleMode(curLevelType)) {
    setPuzzleProgress(curLevelType, curLevelIndex + 1);
    return true;
  }
  levelController().unlockNextLevel();
  const level = levelProgress(id!);
  const isFirst = !level.finish;
  if (isFirst) countForGrades();
  level.finish = 1;
  G_Playinfo.save(property.obj_level, property.obj_grade_up);
  return isFirst;
}

/** New levels bring the player to the next grade of role, building or recruits: over several, if another device had some. */
function countForGrades(): void {
  const grades = G_Playinfo.getData(property.obj_grade_up);
  grades.through_count += 1;
  for (;;) {
    const next = GameData.gradeUpInfo[grades.task_lv + 1];
    if (!next || next.count > grades.through_count) return;
    grades.task_lv += 1;
    if (next.type === ROLE) grades.role_lv = next.lv;
    else if (next.type === BUILDING) grades.build_lv = next.lv;
    else grades.recruit_count += 1;
  }
}

/** Modes that the player may enter. */
const openModes = () => G.configData.get('ConfigLevelType').filter(row => G_Playinfo.getLevelTypeUnlock(row.id));

/** Runs the recording, and keeps the modes that it opened for the notice after the level. */
export function noticeNewModes<T>(record: () => T): T {
  const before = openModes();
  const result = record();
  const opened = openModes().filter(row => !before.includes(row) && row.isShow && row.isOpen);
  GameData.soonToUnlock.push(...opened.map(row => row.id));
  log('即将要解锁的关卡为:', GameData.soonToUnlock);
  return result;
}
