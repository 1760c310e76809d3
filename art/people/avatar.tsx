/** Heads come from the Toon Head avatars (Johan Melin, CC BY 4.0), taken apart into the layers that move on their own. */

import { createAvatar } from '@dicebear/core';
import * as toonHead from '@dicebear/toon-head';
import type { Element } from '#engine/jsx-runtime';

type Layer =
  | { head: 'head' }
  | { hair: 'bun' | 'sideComed' | 'spiky' | 'undercut' }
  | { rearHair: 'longStraight' | 'longWavy' | 'shoulderHigh' | 'neckHigh' }
  | { beard: 'moustacheTwirl' | 'fullBeard' | 'chin' | 'chinMoustache' | 'longBeard' }
  | { eyes: 'happy' | 'wide' | 'bow' | 'humble' | 'wink' }
  | { eyebrows: 'raised' | 'angry' | 'happy' | 'sad' | 'neutral' }
  | { mouth: 'laugh' | 'angry' | 'agape' | 'smile' | 'sad' };

const nothing = {
  head: [],
  hair: [],
  rearHair: [],
  beard: [],
  eyes: [],
  eyebrows: [],
  mouth: [],
  body: [],
  clothes: [],
};
const always = { hairProbability: 100, rearHairProbability: 100, beardProbability: 100 };

/** One layer alone, in the avatars' space: 768 wide and high, the nose at 384, 470 and the chin at 384, 591. */
export function avatarLayer(layer: Layer, { hair = '#000000', skin = '#000000' } = {}): Element {
  const chosen = Object.fromEntries(Object.entries(layer).map(([kind, name]) => [kind, [name]]));
  const colours = { hairColor: [hair.slice(1)], skinColor: [skin.slice(1)] };
  const svg = createAvatar(toonHead, { ...nothing, ...always, ...colours, ...chosen } as object).toString();
  return <markup>{withoutFrame(svg)}</markup>;
}

/** Drops the licence block (the credits name the artist), the cut at the border and the hairlines around shapes. */
const withoutFrame = (svg: string) =>
  svg
    .replace(/^.*?<g mask="url\(#viewboxMask\)">/s, '')
    .replace(/<\/g><\/svg>$/, '')
    .replaceAll(' stroke="black"', '')
    .replaceAll('style="mask-type:alpha"', 'mask-type="alpha"');
