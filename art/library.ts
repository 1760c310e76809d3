/**
 * The pictures that a prefab may name directly, without drawing anything:
 * "prop:wind-chime", "button:green:340x112", "badge:blue:92", "panel:cream".
 */
import type { Control, Size } from './controls/control.ts';
import { controls } from './controls/index.ts';
import type { Picture } from './picture.ts';
import { type PropName, prop } from './props.tsx';
import { scenes } from './scenes/index.ts';
import { unknownName } from './unknown-name.ts';

export const isLibraryName = (name: string) => /^(prop|scene):/.test(name) || name.split(':')[0]! in controls;

/** `size` is the size at which it is shown; a size in the name comes first, and then the middle is stretched. */
export function libraryPicture(name: string, size?: Size): Picture {
  const [kind, style = '', measure] = name.split(':') as [string, string?, string?];
  if (kind === 'prop') return prop(style as PropName, size && [size.width, size.height]);

  if (kind === 'scene') {
    const scene = (scenes as Record<string, () => Picture>)[style];
    if (!scene) throw unknownName('scene', style, Object.keys(scenes));
    return scene();
  }

  const control = (controls as Record<string, Control>)[kind];
  if (!control) throw unknownName('library picture', kind, ['prop', 'scene', ...Object.keys(controls)]);
  if (style && !control.styles.includes(style)) throw unknownName(`style of "${kind}"`, style, control.styles);

  const { width, height } = (measure && sizeIn(name, measure)) || size || control.size;
  const drawing = control.draw(style || control.styles[0]!, { width, height });
  const { soft, far } = control;
  return { width, height, drawing, soft, far, slice: control.slice?.({ width, height }) };
}

function sizeIn(name: string, measure: string): Size {
  const [, width, height = width] = /^(\d+)(?:x(\d+))?$/.exec(measure) ?? [];
  if (!width) throw new Error(`"${name}" ends with "${measure}" where a size like 340x112 belongs`);
  return { width: Number(width), height: Number(height) };
}
