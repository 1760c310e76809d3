/** For tests of a `PlotLevel`. */
import { Label, type Node } from '#engine';
import { drag, get, run, tap } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch } from '#game/testing';

export const count = (): string => get('doubtfulPointLabel').getComponent(Label)!.text;

/** Everybody who is offered goes home; `homes` names the places of those whose place bears another name. */
export async function placeAll(scene: number, homes: Record<string, string> = {}): Promise<void> {
  const offered = get('dragHandEndRoot').children.filter(holder => holder.active);
  for (const { name } of offered) {
    await drag(`dragHandEndRoot/${name}/${name}`, `bgRoot/${scene}/${homes[name] ?? name}`);
  }
  await run(0.5);
}

export async function tapDoubts(scene: number): Promise<void> {
  for (const point of get(`bgRoot/${scene}/clickRoot`).children) await tapDoubt(point);
}

/** What is shown from near is looked at and put away again: a second tap at once would belong to the first. */
async function tapDoubt(point: Node): Promise<void> {
  await tap(point);
  const closeUp = get('sceneStage').parent!.children.find(layer => layer.active && layer.child('backdrop'));
  if (!closeUp) return;
  await run(0.5);
  await tap(closeUp);
}

/**
 * Does one thing after the other: people go home, "nanzhu1 > nanzhu" goes to another's place, and numbers are doubtful
 * points. Tells which row of `levelTipCfg` the player would have been shown before each.
 */
export async function hintsAlong(scene: number, ...deeds: string[]): Promise<number[]> {
  const hints: number[] = [];
  for (const deed of deeds) {
    await canTouch();
    hints.push(levelScreen().level!.getCurrTipId());
    const [piece, home = piece] = deed.split(' > ');
    if (Number(deed)) await tapDoubt(get(`bgRoot/${scene}/clickRoot/${deed}`));
    else await drag(`dragHandEndRoot/${piece}/${piece}`, `bgRoot/${scene}/${home}`);
    await run(0.5);
  }
  return hints;
}

/** And then the story goes on. */
export async function doubtAll(scene: number): Promise<void> {
  await tapDoubts(scene);
  await canTouch();
}
