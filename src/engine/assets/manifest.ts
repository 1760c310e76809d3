/** What the bundle compiler writes and the running game reads. */
import type { Tree } from '../prefab.ts';
import type { SkeletonData } from '../skeleton/data.ts';
import type { Importer } from './module-loader.ts';

/** Where a picture lies on its page, in pixels; untrimmed it measures `width` × `height` design units. */
export interface FrameInfo {
  page: number;
  x: number;
  y: number;
  /** Size on the page, before a turn is undone. */
  w: number;
  h: number;
  /** Turned clockwise by 90 degrees on the page. */
  rotated?: boolean;
  width: number;
  height: number;
  /** Pixels on the page per design unit. */
  pixels: number;
  /** The cut-off transparent edge, in design units from the left and the top. */
  left?: number;
  top?: number;
  /** Nine-slice borders in design units: left, top, right, bottom. */
  slice?: [number, number, number, number];
}

export interface SoundInfo {
  seconds: number;
  /** Where its file lies: in which pack, from which byte on, how long. */
  pack: number;
  at: number;
  bytes: number;
}

export interface BundleManifest {
  pages: { url: string; width: number; height: number }[];
  frames: Record<string, FrameInfo>;
  /** The pages that each prefab shows pictures of, its skeletons' included. */
  prefabPages: Record<string, number[]>;
  sounds: Record<string, SoundInfo>;
  /** Files that hold many sounds, those that are heard first at the beginning, or a piece of music. */
  soundPacks: { url: string; bytes: number }[];
  skeletons: Record<string, Pick<SkeletonData, 'bones' | 'slots' | 'animations' | 'skins'>>;
  /** Letters that this bundle adds to the game's font. */
  font?: string;
}

export interface BundleContent {
  /** Prefab trees by path. */
  prefabs: Record<string, Tree>;
  data: Record<string, unknown>;
}

/** A compiled bundle as the game imports it. */
export interface BundleModule extends BundleContent {
  manifest: BundleManifest;
  /** Prefabs and data that lie in a module of their own, so that the game starts sooner. */
  more?: Importer<BundleContent>;
}

/** Addresses of what a bundle needs before its first scene can be seen. */
export interface FirstFiles {
  code: string[];
  font?: string;
  pages: string[];
  /** Pages that nobody has to wait for yet. */
  soon?: string[];
}
