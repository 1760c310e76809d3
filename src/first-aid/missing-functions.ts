/**
 * Functions that the game calls and phones of its time do not have: iOS 15 and Android's WebView 85 are the oldest.
 * None is enumerable, since libraries walk over arrays and objects with `for … in`.
 */
function add(owner: object, name: string, value: unknown): void {
  if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
}

function at<Item>(this: ArrayLike<Item>, index: number): Item | undefined {
  const place = Math.trunc(index) || 0;
  return this[place < 0 ? this.length + place : place];
}

export function addMissingFunctions(): void {
  for (const kind of [Array, String, Object.getPrototypeOf(Int8Array)]) add(kind.prototype, 'at', at);
  add(Object, 'hasOwn', (owner: object, name: PropertyKey) => !!Object.getOwnPropertyDescriptor(owner, name));
}
