/** Many people at once, in a drawing: no two neighbours stand alike, and those behind are a little smaller. */
import type { Element } from '#engine/jsx-runtime';
import { type Look, type LookName, looks } from './looks.ts';
import type { MotionName } from './motions.ts';
import { Person } from './still.tsx';

const stances: MotionName[] = ['ease', 'chat', 'hips', 'pocket', 'wave', 'doubt', 'clap', 'folded', 'point', 'cheer'];
const hairs = ['#2d2320', '#6b3a26', '#8a4b2d', '#3b3a40', '#c08a4a'];
const cloths = ['#ee7d6b', '#5f9fd8', '#5fae7c', '#ffb84d', '#9a7fe0', '#3fa7a0', '#e98fb4'];

interface CrowdProps {
  /** Who is there; when they run out, the next ones have changed their hair and clothes. */
  people: readonly (LookName | Look)[];
  count: number;
  rows?: number;
  /** Middle of the front row's feet. */
  at: readonly [x: number, y: number];
  width: number;
  /** Of a grown-up in front. */
  height: number;
  /** Laid over all stances: 'happy', 'shocked' … */
  mood?: MotionName;
}

export function Crowd({ people, count, rows = 2, at: [x, y], width, height, mood }: CrowdProps): Element {
  const perRow = Math.ceil(count / rows);
  const places = Array.from({ length: count }, (_, index) => ({ index, row: Math.floor(index / perRow) }));
  return (
    <g>
      {places.reverse().map(({ index, row }) => {
        const inRow = Math.min(perRow, count - row * perRow);
        const step = width / inRow;
        const stance = stances[(index * 3 + row) % stances.length]!;
        const size = height * 0.92 ** row * (0.95 + ((index * 7) % 5) * 0.02);
        return (
          <Person
            look={lookOf(people, index)}
            does={mood ? [stance, mood] : [stance]}
            seconds={(index % 4) * 0.12}
            height={size}
            at={[x - width / 2 + step * ((index % perRow) + (row % 2 ? 0.75 : 0.25)), y - row * height * 0.3]}
          />
        );
      })}
    </g>
  );
}

function lookOf(people: CrowdProps['people'], index: number): Look {
  const person = people[index % people.length]!;
  const look: Look = typeof person === 'string' ? looks[person] : person;
  if (index < people.length) return look;
  return { ...look, hairColour: hairs[index % hairs.length]!, colour: cloths[index % cloths.length]! };
}
