/**
 * Tells those who develop the game what it does, on the level that browsers hide until asked. Players' builds are silent
 * but for errors, which go to `console.error`: there this function is empty, and its calls fall away with their texts.
 * Whatever wraps it asks for `DEV` itself, or the bundler cannot see that.
 */
export function log(...values: unknown[]): void {
  // biome-ignore lint/suspicious/noConsole: the one place for it
  if (import.meta.env?.DEV) console.debug(...values);
}

/** The same for what may be wrong: it is seen at once. */
export function warn(...values: unknown[]): void {
  // biome-ignore lint/suspicious/noConsole: the one place for it
  if (import.meta.env?.DEV) console.warn(...values);
}
