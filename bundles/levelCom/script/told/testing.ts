/** For tests of levels that are told. */
import { drag, get, run, tap } from '#engine/play';
import { canTouch } from '#game/testing';
import type { Clues } from './search.ts';

/** One after the other; `then` is what a clue takes beside the tap, such as another one that closes a close-up. */
export async function findClues(scene: string, clues: Clues, then = async (_id: number) => {}): Promise<void> {
  for (const id of Object.keys(clues).map(Number)) {
    await canTouch();
    await tap(`${scene}/clickParentRoot/${id}`);
    await then(id);
  }
}

/** As soon as the question is there: `choose('letIn/yes')`. */
export async function choose(button: string): Promise<void> {
  await canTouch();
  await run(1);
  await tap(button);
}

/** Out of a tray, which is scrolled to the piece first. */
export async function usePiece(piece: string, on: string, from = 'dragHandEndRoot'): Promise<void> {
  await canTouch();
  const tray = get(from);
  const slot = tray.child(piece)!;
  tray.x += tray.parent!.worldPosition().x - slot.worldPosition().x;
  await drag(slot.child(piece)!, on);
}

export async function usePieces(work: readonly (readonly [piece: string, on: string])[]): Promise<void> {
  for (const [piece, on] of work) await usePiece(piece, on);
}
