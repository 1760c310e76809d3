/** An error for a name that does not exist, with the ones that may have been meant. */
export function unknownName(kind: string, name: string, known: readonly string[]): Error {
  const near = known
    .map(other => ({ other, alike: likeness(name, other) }))
    .filter(({ alike }) => alike > 0.3)
    .sort((a, b) => b.alike - a.alike)
    .map(({ other }) => other);
  const hint = near.length ? near.slice(0, 5) : known.slice(0, 12);
  return new Error(`no ${kind} is called "${name}"; there is ${hint.join(', ')}`);
}

/** Share of neighbouring letters that both have, 0 to 1. */
function likeness(one: string, other: string): number {
  const [pairs, others] = [pairsOf(one), pairsOf(other)];
  const common = [...pairs].filter(pair => others.has(pair)).length;
  return (2 * common) / (pairs.size + others.size);
}

const pairsOf = (name: string) => new Set([...name].map((letter, i) => letter + (name[i + 1] ?? '')));

/** What a table holds under that name. */
export function named<Item>(kind: string, table: Readonly<Record<string, Item>>, name: string): Item {
  const item = table[name];
  if (!item) throw unknownName(kind, name, Object.keys(table));
  return item;
}
