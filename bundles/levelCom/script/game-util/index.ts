/** Small functions that levels and their components share. */
import { spriteGray, spriteGrayRecover } from '#core/fun/grey';
import { shuffle } from '#core/fun/lists';
import { node2NodePos, nodeToNodePos } from '#core/fun/places';
import { skPlayAnim } from '#core/fun/sk-play-anim';
import * as animations from './animations.ts';
import * as lists from './lists.ts';
import * as nodes from './nodes.ts';
import * as numbers from './numbers.ts';
import * as shapes from './shapes.ts';
import * as texts from './texts.ts';
import * as waiting from './waiting.ts';

export const GameUtil = {
  skPlayAnim,
  ...animations,
  ...waiting,
  nodeToNodePos,
  node2NodePos,
  spriteGray,
  spriteGrayRecover,
  ...nodes,
  ...shapes,
  ...numbers,
  shuffle,
  ...lists,
  ...texts,
};
