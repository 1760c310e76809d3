/** The core's own log lines: silent in every build, there to be filled while hunting a fault. */
export function log(..._values: unknown[]): void {}
export function clog(..._values: unknown[]): void {}
