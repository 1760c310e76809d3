/** An error for a name that does not exist, with the ones that may have been meant. */
export function unknownName(kind: string, name: string, known: readonly string[]): Error {
  const words = name.split('-');
  const likeness = (other: string) =>
    words.filter(word => other.includes(word)).length - Math.abs(other.length - name.length) / 100;
  const near = known
    .filter(other => likeness(other) > 0)
    .sort((a, b) => likeness(b) - likeness(a))
    .slice(0, 5);
  const hint = near.length ? near : known.slice(0, 12);
  return new Error(`no ${kind} is called "${name}"; there is ${hint.join(', ')}`);
}
