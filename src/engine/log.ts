/**
 * Tells those who develop the game what it does. Players' builds are silent but for errors, which go to `console.error`:
 * there this function is empty, and its calls fall away with their texts. Whatever wraps it asks for `DEV` itself, or
 * the bundler cannot see that.
 */
export function log(...values: unknown[]): void {
  // biome-ignore lint/suspicious/noConsole: the one place for it
  if (import.meta.env?.DEV) console.log(...values);
}
