export { masked } from '#libs/log/masked';

export function log(...parts: unknown[]): void {
  console.log(...parts);
}
