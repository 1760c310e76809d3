export function findBrowser(): string | null;
export function requireBrowser(): string;
export const browserFlags: string[];
