/** What may be poured where. A tube is a list of its units from the bottom up; units of one colour are equal. */
export type Units = readonly number[];

export const FULL = 4;

/** How many units of one colour lie on top. */
export function topRun(tube: Units): number {
  let run = 0;
  while (run < tube.length && tube[tube.length - 1 - run] === tube.at(-1)) run += 1;
  return run;
}

/** How many units go over; 0 when the colours differ or there is no room. */
export function flow(source: Units, target: Units): number {
  const fits = !target.length || target.at(-1) === source.at(-1);
  return fits ? Math.min(topRun(source), FULL - target.length) : 0;
}

export const isSorted = (tube: Units): boolean => topRun(tube) === FULL;

export const isWon = (tubes: readonly Units[]): boolean => tubes.every(tube => !tube.length || isSorted(tube));

export function pour(tubes: readonly Units[], from: number, to: number): Units[] {
  const source = tubes[from]!;
  const rest = source.length - flow(source, tubes[to]!);
  const poured = [...tubes];
  poured[from] = source.slice(0, rest);
  poured[to] = [...tubes[to]!, ...source.slice(rest)];
  return poured;
}
