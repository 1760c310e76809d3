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

export function iconMarkup(name: string): string | undefined {
  const { icons, aliases } = library();
  return (icons[name] ?? icons[aliases[name]?.parent ?? ''])?.body;
}

export const iconNames = (): string[] => [...Object.keys(library().icons), ...Object.keys(library().aliases)];
