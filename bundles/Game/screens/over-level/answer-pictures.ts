/** Which pictures of a level's bundle show the answer of a step. */
const MOST = 8;

/** One for the whole level, or a series that goes on as long as the bundle has the next: answer1, answer1_2, answer1_2_3. */
export function answerPictures(step: number, exists: (name: string) => boolean): string[] {
  if (exists('image/answer')) return ['image/answer'];
  const names: string[] = [];
  let name = `image/answer${step}`;
  while (names.length < MOST && exists(name)) {
    names.push(name);
    name += `_${names.length + 1}`;
  }
  return names;
}
