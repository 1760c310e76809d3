/** Guests in small, for crowds: each is somebody else. */
import { darker, type Look, type LookName, looks, type MotionName, Person } from '#art';

/**
 * The length of this list matters: it is where lookOf starts to change the hair. Adding or
 * removing a name changes who stands behind many numbers.
 */
const people: LookName[] = [
  'auntie',
  'father',
  'landlady',
  'clerk',
  'listener',
  'littleGirl',
  'oldMan',
  'mother',
  'boy',
  'grandma',
  'cook',
  'student',
  'landlord',
  'woman',
  'child',
  'handyman',
  'richLady',
];
const moods: MotionName[] = ['happy', 'glad', 'content', 'wink', 'surprised'];
const hairs = ['#2d2320', '#5a3424', '#8a4a26', '#3a2520', '#c9c3c0'];
const hats = ['#ee5f5b', '#ffc23c', '#4fa3e3', '#8d6be0', '#4fae62', '#ff8a3a', '#f0717d'];

/**
 * Goes round the list, so an index past its end is fine. It must be a whole number from 0 up, and
 * the list must not be empty, or the result is undefined in spite of the type.
 */
const pick = <T,>(list: readonly T[], index: number): T => list[index % list.length]!;

/** When all have been there once, they come again with other hair. */
const lookOf = (who: number): Look => {
  // Number 20 is 20 % 17 = 3, the clerk again, with hair 60 % 5 = 0, the first colour.
  const look = looks[pick(people, who)];
  return who < people.length ? look : { ...look, hairColour: pick(hairs, who * 3) };
};

interface HeadProps {
  at: readonly [x: number, y: number];
  /** Its width. */
  size: number;
  /** Tells who it is. */
  who: number;
  hat?: boolean;
}

/**
 * Height of a grown-up before scaling. Only the head is kept, and it counts as 42 wide.
 */
const HEIGHT = 176;

/**
 * All comes from who, so the same number looks the same each time. The tilt runs from -6 to 6
 * degrees: who 1 gives 37 % 13 - 6 = 5. Every head repeats the same clip id, which works because
 * the shape never differs.
 */
export const Head = ({ at: [x, y], size, who, hat = false }: HeadProps) => {
  const colour = pick(hats, who * 5 + 2);
  return (
    <g transform={`translate(${x} ${y}) scale(${size / 42}) rotate(${((who * 37) % 13) - 6})`}>
      <defs>
        <clipPath id="above-shoulders">
          <path d="M-60-70H60V14Q20 28 0 28T-60 14z" />
        </clipPath>
      </defs>
      <g clip-path="url(#above-shoulders)">
        <Person
          look={lookOf(who)}
          does={[pick(moods, who)]}
          height={lookOf(who).build === 'child' ? HEIGHT * 0.9 : HEIGHT}
          at={[0, HEIGHT * (lookOf(who).build === 'child' ? 0.66 : 0.8)]}
          shadow={false}
        />
      </g>
      {hat && (
        <g transform="translate(0 -8)">
          <path d="M-12-18L0-50 12-18z" fill={colour} />
          <path d="M-8-28l15 7M-5-38l9 5" stroke="#fff" stroke-width="3.5" />
          <path d="M-12-18q12 6 24 0" fill="none" stroke={darker(colour, 0.25)} stroke-width="3" />
          <circle cy="-50" r="5" fill="#fff6dc" />
        </g>
      )}
    </g>
  );
};

interface CrowdProps {
  count: number;
  columns: number;
  /** Of the first head. */
  at: readonly [x: number, y: number];
  size: number;
  /** From one head to the next, to the right and down. */
  step: readonly [x: number, y: number];
  /** How far every second row stands to the right. */
  shift?: number;
  /**
   * Number of the first guest; other starts give other faces.
   */
  first?: number;
  hat?: boolean;
}

export const Crowd = ({ count, columns, at, size, step, shift = 0, first = 0, hat }: CrowdProps) => (
  <g>
    {Array.from({ length: count }, (_, index) => {
      // With 10 columns, index 13 is row 1, column 3; odd rows get the shift.
      const row = Math.floor(index / columns);
      const x = at[0] + (index % columns) * step[0] + (row % 2) * shift;
      return <Head at={[x, at[1] + row * step[1]]} size={size} who={first + index} hat={hat} />;
    })}
  </g>
);
