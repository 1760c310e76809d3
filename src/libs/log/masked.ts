/** Stands in the log for a text that may hold a token, a device id or a player's data. */
export function masked(text: unknown): string {
  return text === undefined ? '(无法读取)' : `(${String(text).length} 个字符)`;
}
