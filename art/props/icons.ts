/** The picture library: some 3,800 drawings of one hand, each 128 x 128. */
import { createRequire } from 'node:module';
import type icons from '@iconify-json/noto/icons.json';

export type IconName = keyof (typeof icons)['icons'] | keyof (typeof icons)['aliases'];

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
}

let loaded: IconSet | undefined;

/** Read at first use only: the file is large. */
function library(): IconSet {
  loaded ??= createRequire(import.meta.url)('@iconify-json/noto/icons.json') as IconSet;
  return loaded;
}

/** Their drawings go on beside their square, where nobody was meant to look. */
const cropped = new Set([
  'package',
  'gorilla',
  'crossed-swords',
  'eight-pointed-star',
  'heavy-equals-sign',
  'closed-umbrella',
]);

export function iconMarkup(name: string): string | undefined {
  const { icons, aliases } = library();
  const own = icons[name] ? name : (aliases[name]?.parent ?? '');
  const body = icons[own]?.body;
  return cropped.has(own) ? `<svg width="128" height="128">${body}</svg>` : body;
}

export const iconNames = (): string[] => [...Object.keys(library().icons), ...Object.keys(library().aliases)];
