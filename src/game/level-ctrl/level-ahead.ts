/** The level that the player will most likely open next is on its way: only that one, so that nobody pays for others. */
import { G, G_Res, type LevelRow } from '#core';
import { AudioClip, clock, type EarlyRequest, Prefab, turn } from '#engine';
import { bundlesOf, fetchLevel } from './level-files.ts';
import { farthestLevel, levelRow, type PuzzleRow, puzzleRow, puzzleToPlay } from './level-lists.ts';
import { isPuzzleMode } from './modes.ts';
import { restOtherLevels } from './rest-others.ts';

/** Milliseconds. */
const SCREENS_CHANGE = 500;

let expected = '';

/** Where a mode goes on. */
function likelyRow(type: number): LevelRow | PuzzleRow | undefined {
  if (isPuzzleMode(type)) return puzzleRow(type, puzzleToPlay(type));
  const level = farthestLevel(type);
  return level === undefined ? undefined : levelRow(level);
}

/** While the player looks at the home screen or a list, so that the level opens at once. */
export async function expectLevel(type: number): Promise<void> {
  const row = likelyRow(type);
  if (!row) return;
  const isWanted = () => expected === row.levelId;
  const coming = expectRow(row);
  // The level that the player comes from may still be in sight.
  await clock.wait(SCREENS_CHANGE);
  await buildScreens(isWanted);
  const prefab = await coming;
  if (!prefab || !isWanted()) return;
  restOtherLevels(prefab);
  await prefab.source.showSoon?.(prefab, isWanted);
}

/** What any level opens in, and the cover under which it does. */
async function buildScreens(isWanted: () => boolean): Promise<void> {
  for (const screen of ['loading', 'levelGame'].filter(id => !G.viewMsg.getViewById(id))) {
    const [prefab] = (await G_Res.preloadDir(`Prefabs_panel/${screen}`, Prefab, 'game')) ?? [];
    await prefab?.source.showSoon?.(prefab, isWanted);
    if (!isWanted()) return;
    await G.viewMsg.loadView(screen);
  }
}

/** The same while another level is in sight, which needs the graphics chip for itself. Null when it is no longer likely. */
export async function expectRow(row: LevelRow | PuzzleRow): Promise<Prefab | null> {
  const { levelId } = row;
  expected = levelId;
  const isWanted = () => expected === levelId;
  const prefab = await fetchOpening(row, { turn: turn.next, isWanted });
  return isWanted() ? prefab : null;
}

/** What is seen first, and what is heard. */
async function fetchOpening(row: LevelRow | PuzzleRow, request: EarlyRequest): Promise<Prefab | null> {
  const { levelId } = row;
  if (!(await G_Res.loadBundle(levelId, { isEarly: true }))) return null;
  const path = `prefab/${levelId}`;
  const seen = G_Res.fetchDir(path, Prefab, levelId, request);
  void fetchLevel(bundlesOf(row).slice(1), request);
  void G_Res.fetchDir('', AudioClip, levelId, request);
  await seen;
  return request.isWanted!() ? G_Res.load(path, Prefab, levelId) : null;
}

/** Another level was chosen. What it shares with the expected one goes on. */
export function stopExpecting(): void {
  expected = '';
}
