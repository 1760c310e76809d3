/** A meadow, dogs, and sticks of every kind that a dog brings home. */
import { animal, darker, far, Garden, lighter, type Picture, person, picture } from '#art';
import { pageSize } from '../shared/parts.tsx';
import { stickSize } from './pile.ts';

const [width, height] = pageSize;

/**
 * Shared with the pile, so a stick's picture has the measures that the pile is laid out for.
 */
const [length, thick] = stickSize;

/** From the lowest to the uppermost, so that neighbours in the pile differ. */
const woods = [
  '#8a5a3c',
  '#c58d54',
  '#b9774a',
  '#e0b878',
  '#d9a05f',
  '#96674a',
  '#efd09a',
  '#b06c45',
  '#cf9460',
  '#f3dcae',
];

/**
 * The dark bar reaches down to 49 and the light one over it to 43, which leaves a shaded lower
 * edge. The cut end moves with the length, but twig and grain stand at fixed places up to x = 520,
 * so a much shorter stick would lose them.
 */
const stick = (wood: string): Picture =>
  picture(
    length,
    thick,
    <g>
      <path d={`M420 14L450 0l14 6-20 14z`} fill={darker(wood, 0.2)} />
      <rect y="11" width={length} height="38" rx="17" fill={darker(wood, 0.42)} />
      <rect y="8" width={length} height="35" rx="17" fill={wood} />
      <rect x="30" y="12" width={length - 80} height="7" rx="3.5" fill={lighter(wood, 0.35)} />
      <path
        d="M90 30h70M210 34h40M300 28h90M470 33h50M180 23h26M400 24h20"
        stroke={darker(wood, 0.24)}
        stroke-width="4"
        stroke-linecap="round"
      />
      <ellipse cx={length - 14} cy="25.5" rx="12" ry="17" fill={lighter(wood, 0.5)} />
      <ellipse cx={length - 14} cy="25.5" rx="6" ry="9" fill="none" stroke={darker(wood, 0.1)} stroke-width="2.5" />
    </g>,
  );

/**
 * A wood's place in the list becomes its picture's number, stick0 to stick9; a new one in the
 * middle renumbers those after it.
 */
export const rodPictures = {
  'minigame/rods/meadow': far(picture(width, height, <Garden width={width} height={height} horizon={0.2} />)),
  ...Object.fromEntries(woods.map((wood, index) => [`minigame/rods/stick${index}`, stick(wood)])),
} satisfies Record<string, Picture>;

/**
 * DogItem plays "run" by name, so that key has to stay.
 */
export const rodFigures = {
  stickDog: animal({ kind: 'dog', height: 96, animations: { wait: ['sit', { pose: { face: 'sly' } }], run: 'run' } }),
  dogOwner: person({ look: 'oldMan', height: 360, animations: { runs: 'run' } }),
};
