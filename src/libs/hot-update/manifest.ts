/** What a version of the game consists of. The build writes it beside the game's files. */
import { parseJson } from '../utils/json.ts';
import { isObject } from '../utils/type-util.ts';

export interface Manifest {
  /** Numbers joined by points: three of the version, and the code of the client. */
  version: string;
  assets: Record<string, ManifestEntry>;
}

export interface ManifestEntry {
  /** Bytes. */
  size: number;
  sha256: string;
}

export const MANIFEST = 'project.manifest';
/** The version alone, for a quick look. */
export const VERSION = 'version.manifest';
export const SIGNATURE = `${MANIFEST}.sig`;
/** Where a version begins. */
export const PAGE = 'index.html';

const NUMBERS = /^\d+(\.\d+)*$/;
/** Below the game's own folder: no part of it begins with a point, and none is empty. */
const RELATIVE = /^[\w-][\w.-]*(\/[\w-][\w.-]*)*$/;

export const isVersion = (value: unknown): value is string => typeof value === 'string' && NUMBERS.test(value);
export const isSafeName = (name: string): boolean => RELATIVE.test(name);

const isEntry = (value: unknown): value is ManifestEntry =>
  isObject(value) && typeof value.size === 'number' && typeof value.sha256 === 'string';

/** Null for anything but a whole manifest, all of whose files belong to the game. */
export function parseManifest(text: string): Manifest | null {
  const manifest = parseJson(text);
  if (!isObject(manifest) || !isVersion(manifest.version) || !isObject(manifest.assets)) return null;
  const isWhole = Object.entries(manifest.assets).every(([name, entry]) => isSafeName(name) && isEntry(entry));
  return isWhole ? (manifest as unknown as Manifest) : null;
}

/** Positive when the first is newer. What only the second has is not compared. */
export function compareVersion(first: string, second: string): number {
  const others = second.split('.').map(Number);
  const differences = first.split('.').map((part, place) => Number(part) - (others[place] ?? 0));
  return differences.find(difference => difference !== 0) ?? 0;
}
