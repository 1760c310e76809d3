/** Small functions that screens and levels share. */
import { isSameDay } from '#libs/utils/time-util';
import { Efun } from './expand.ts';
import { spriteGray, spriteGrayRecover } from './grey.ts';
import { arrayDeepCopy, inArray, inArrayIdx, intRange, Range, randomSelectArr, shuffle } from './lists.ts';
import {
  getNodeBoundingBox,
  getRightAngle,
  getWindowScaling,
  getWorldBoundingBox,
  node2NodePos,
  nodeToNodePos,
} from './places.ts';
import { skPlayAnim } from './sk-play-anim.ts';
import { sleep } from './sleep.ts';
import { formatTime, formatTimer, formatTimerCN, formatTimerHaveHour } from './times.ts';

export const G_Fun = {
  inArray,
  inArrayIdx,
  sleep,
  getWorldBoundingBox,
  getNodeBoundingBox,
  formatTimer,
  formatTimerHaveHour,
  formatTimerCN,
  formatTime,
  getWindowScaling,
  Range,
  intRange,
  arrayDeepCopy,
  randomSelectArr,
  shuffle,
  nodeToNodePos,
  node2NodePos,
  skPlayAnim,
  getRightAngle,
  spriteGray,
  spriteGrayRecover,
  isSameDay,
  Efun,
};

export { Efun, Expand, G_Expand } from './expand.ts';
