/** For tests of duels. */
import { get, run, tap } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, textOf } from '#game/testing';

const names = ['btn_answer_1', 'btn_answer_2', 'btn_answer_3'];

/** The button with the right reply to what is asked now, or one with a wrong one. */
export async function findReply(isRight: boolean): Promise<string> {
  await canTouch();
  await run(1);
  const right = levelScreen().level!.nextAnswer();
  return names.find(name => (textOf(`replies/${name}/label`) === right) === isRight)!;
}

export async function reply(isRight: boolean): Promise<void> {
  await tap(`replies/${await findReply(isRight)}`);
}

/** How many hearts, or pieces of a bar, are whole. */
export const livesOf = (name: string): number =>
  get(name).children.filter(heart => heart.child('whole')!.active).length;
