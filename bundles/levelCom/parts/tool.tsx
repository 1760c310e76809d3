import type { PropName } from '#art';
import { Prop } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { type AnimationClip, Node, Particles } from '#engine';
import { keys, Moving } from '#game/parts';

/** Three times the same stroke, each from `rest` to `end` and back. */
const strokes = (rest: number, end: number, seconds: number, times = 3) =>
  keys(
    [0, rest],
    ...Array.from({ length: times }, (_, i) => [
      [(i + 0.5) * seconds, end, 'quadIn'] as [number, number, 'quadIn'],
      [(i + 1) * seconds, rest, 'sineOut'] as [number, number, 'sineOut'],
    ]).flat(),
  );

type Tracks = AnimationClip['tracks'];

interface Work {
  seconds: number;
  tool: Tracks[string];
  /** Where the hand holds it, and the middle of its picture from there, in shares of its size. */
  hand: readonly [x: number, y: number];
  art: readonly [x: number, y: number];
  /** When something flies or flows. */
  spray: readonly [from: number, to: number];
}

/** The library draws tools with their handles in the lower right. */
const works = {
  /** A hammer, an axe: down twice. */
  strike: {
    seconds: 1.1,
    tool: { angle: strokes(-26, 44, 0.5, 2) },
    hand: [0.86, 0.06],
    art: [-0.4, 0.4],
    spray: [0.25, 0.8],
  },
  /** A cloth, a brush, a sponge. */
  wipe: {
    seconds: 1.3,
    tool: { x: strokes(-46, 46, 0.42), angle: strokes(-10, 12, 0.42) },
    hand: [0, 0],
    art: [0, 0.1],
    spray: [0.3, 0.9],
  },
  /** A jug, a bucket, a watering can: it tips to the left and comes back. */
  pour: {
    seconds: 1.7,
    tool: { angle: keys([0, 0], [0.4, 74, 'sineInOut'], [1.3, 80], [1.7, 0, 'backOut']) },
    hand: [0.34, 1.1],
    art: [0, 0],
    spray: [0.34, 1.3],
  },
  /** Scissors, pliers. */
  snip: {
    seconds: 0.9,
    tool: { scaleX: strokes(1, 0.6, 0.3) },
    hand: [0, 0.9],
    art: [0, -0.45],
    spray: [0.4, 0.8],
  },
  /** A swatter, a slipper, a newspaper: one blow. */
  swat: {
    seconds: 0.75,
    tool: { angle: keys([0, 0], [0.3, -34, 'sineOut'], [0.4, 46, 'quadIn'], [0.75, 40]) },
    hand: [0.86, 0.06],
    art: [-0.4, 0.4],
    spray: [0.4, 0.6],
  },
  /** A screwdriver: its tip stays where it is. */
  screw: {
    seconds: 0.8,
    tool: { angle: strokes(-20, 24, 0.26) },
    hand: [0, 0],
    art: [0.36, -0.36],
    spray: [0.5, 0.7],
  },
  saw: {
    seconds: 1.5,
    tool: { x: strokes(26, -26, 0.36, 4), y: strokes(20, -20, 0.36, 4) },
    hand: [0.1, 0.1],
    art: [0, 0],
    spray: [0.2, 1.4],
  },
} satisfies Record<string, Work>;

export type ToolWork = keyof typeof works;

const sprays: Record<ToolWork, string[]> = {
  strike: ['#ffe27a', '#ffffff'],
  wipe: ['#ffffff', '#dff4fb'],
  pour: ['#5fc0ee', '#a8def6'],
  snip: ['#fff4dc'],
  swat: ['#ffffff', '#ffe27a'],
  screw: ['#d8d4df', '#ffffff'],
  saw: ['#e9c58a', '#c99a5c'],
};

const shares = ([x, y]: readonly [number, number], size: number): [number, number] => [x * size, y * size];

interface ToolProps extends PartProps {
  name: string;
  art: PropName;
  does: ToolWork;
  size?: number;
  /** Colours of what flies or flows. */
  spray?: string[];
}

/** For `useTool`: hidden until it does its work, once, where it is told to. */
export const Tool = ({ art, does, size = 130, spray = sprays[does], children, ...node }: ToolProps) => {
  const { seconds, tool, hand, art: middle, spray: when }: Work = works[does];
  const [from, to] = when;
  const clip: AnimationClip = {
    seconds,
    tracks: {
      'hand/tool': tool,
      drops: {
        active: [
          [0, false],
          [from, true],
          [to + 0.3, false],
        ],
      },
    },
  };
  const flows = does === 'pour';
  return (
    <Moving {...node} clips={{ [node.name]: clip }} active={false}>
      <Node name="drops" at={flows ? [0, size * 0.66] : [0, 0]} size={[26, 8]} active={false}>
        <Particles
          colors={spray}
          size={flows ? [14, 26] : [6, 14]}
          amount={flows ? 90 : 14}
          seconds={to - from}
          life={flows ? [0.4, 0.6] : [0.25, 0.5]}
          speed={flows ? [10, 50] : [120, 300]}
          direction={flows ? [240, 300] : [20, 160]}
          gravity={flows ? -900 : -600}
        />
      </Node>
      <Node name="hand" at={shares(hand, size)}>
        <Node name="tool">
          <Prop name="art" art={art} size={size} at={shares(middle, size)} />
        </Node>
      </Node>
      {children}
    </Moving>
  );
};
