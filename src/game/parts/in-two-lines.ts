/** What fits on one line of a speech bubble. */
const LINE = 11;

/** Breaks a longer text after the mark nearest to its middle, so that no word stands alone; a third line would be tiny. */
export function inTwoLines(text: string): string {
  if (text.length <= LINE || text.includes('\n')) return text;
  const distance = (end: number) => Math.abs(end - text.length / 2);
  const [end = 0] = [...text.matchAll(/[，。！？：；…,!?]+(?=[^，。！？：；…,!?])/g)]
    .map(({ index, 0: mark }) => index + mark.length)
    .sort((one, other) => distance(one) - distance(other));
  return end ? `${text.slice(0, end)}\n${text.slice(end)}` : text;
}
