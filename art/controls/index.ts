/** All controls by the name that prefabs use. */
import { confetti, glow, levelCard, lock, pointer, rays, shadow, star } from './awards.tsx';
import { beyond } from './beyond.tsx';
import { badge, button, pressedButton } from './buttons.tsx';
import { curtain, curtainRod } from './curtain.tsx';
import { checkBox, dot, knob, progressFill, progressTrack, toggle } from './gauges.tsx';
import { bandEdge, eyelid, foundMark, pen, phone, sceneFrame, tracks } from './level.tsx';
import { light } from './light.tsx';
import { bubble, counter, input, panel, plain, ribbon, row, slot, tab, tile } from './panels.tsx';
import { rain } from './rain.tsx';
import { roundButton, sign } from './signs.tsx';
import { spyHole } from './spy-hole.tsx';

/**
 * Keys are the public names, so renaming one breaks the prefabs that use it, whatever the constant
 * is called. The object carries no type annotation on purpose of its types: the literal keys and
 * the styles of each control stay known to the two types below.
 */
export const controls = {
  button,
  'button-pressed': pressedButton,
  'round-button': roundButton,
  badge,
  sign,
  panel,
  row,
  tile,
  slot,
  counter,
  tab,
  input,
  bubble,
  ribbon,
  'progress-track': progressTrack,
  'progress-fill': progressFill,
  knob,
  toggle,
  'check-box': checkBox,
  dot,
  star,
  lock,
  'level-card': levelCard,
  rays,
  glow,
  light,
  shadow,
  confetti,
  pointer,
  'scene-frame': sceneFrame,
  pen,
  'found-mark': foundMark,
  'band-edge': bandEdge,
  eyelid,
  phone,
  tracks,
  rain,
  beyond,
  curtain,
  'curtain-rod': curtainRod,
  'spy-hole': spyHole,
  plain,
};

/**
 * Follows the keys above, so a control is added in one place.
 */
export type ControlName = keyof typeof controls;
/**
 * Picks the styles of one control: for 'star' it is 'on' or 'off'. It depends on `control` keeping
 * style names literal.
 */
export type ControlStyle<Name extends ControlName> = (typeof controls)[Name]['styles'][number];
