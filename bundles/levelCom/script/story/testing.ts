/** For tests of a `PlotLevel`. */
import { Label } from '#engine';
import { drag, get, run, tap } from '#engine/play';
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

/** What is shown from near is put away again. */
export async function tapDoubts(scene: number): Promise<void> {
  for (const point of get(`bgRoot/${scene}/clickRoot`).children) {
    await tap(point);
    const closeUp = get('sceneStage').parent!.children.find(layer => layer.active && layer.child('backdrop'));
    if (closeUp) await tap(closeUp);
  }
}

/** And then the story goes on. */
export async function doubtAll(scene: number): Promise<void> {
  await tapDoubts(scene);
  await canTouch();
}
