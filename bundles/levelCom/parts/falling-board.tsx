import { Text } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node } from '#engine';
import { Picture } from '#game/parts';
import { hzlxxc_world as FallingCell, SIDE } from '../script/index.ts';

/** From one place to the next. What is left between two of them lets a finger turn a corner. */
const STEP = 78;
const SLOT = 70;

const places = Array.from({ length: SIDE * SIDE }, (_, slot): [x: number, y: number] => [
  ((slot % SIDE) - (SIDE - 1) / 2) * STEP,
  ((SIDE - 1) / 2 - Math.floor(slot / SIDE)) * STEP,
]);

/** The bundle has the pictures "cell", of a character's ground, and "cell-lit", for the swipe. */
export const FallingBoard = ({ children, ...node }: PartProps) => (
  <Node name="board" {...node}>
    <Node name="worldRoot">
      {places.map(place => (
        <Node name="worldPre" at={place} size={[STEP, STEP]}>
          <FallingCell />
          <Picture name="ground" art="cell" size={[STEP, STEP]} />
          <Picture name="selectBg" art="cell-lit" size={[STEP, STEP]} active={false} />
          <Text name="world" text="" letters={46} at={[0, 1]} />
        </Node>
      ))}
    </Node>
    <Node name="gridRoot" size={[SIDE * STEP, SIDE * STEP]}>
      {places.map(place => (
        <Node name="slot" at={place} size={[SLOT, SLOT]} />
      ))}
    </Node>
    {children}
  </Node>
);
