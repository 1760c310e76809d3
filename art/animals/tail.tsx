/** A tail in pieces that point up from their joints, so that it can swing like a rope. */
import type { Element } from '#engine/jsx-runtime';
import type { Part } from '../people/part.tsx';
import { tube } from './body.tsx';
import { TAIL_PIECES } from './joints.ts';
import type { Animal } from './kinds.ts';

/**
 * The piece at the tip, as the pieces count from 0 at the body.
 */
const LAST = TAIL_PIECES - 1;

export function tail(animal: Animal, index: number): Part {
  const { length, thick, kind } = animal.tail;
  const piece = length / TAIL_PIECES;
  // The box leaves room for more than one piece: the end of a brush goes up two pieces from its
  // joint, and the box three pieces and 60 more.
  return {
    box: [-thick * 3 - 30, -piece * 3 - 60, thick * 6 + 60, piece * 4 + 110],
    drawing: kinds[kind](animal, index, piece),
  };
}

type Draw = (animal: Animal, index: number, piece: number) => Element;

const Piece = ({ length, from, to, colour }: { length: number; from: number; to: number; colour: string }) => (
  <path transform="scale(1 -1)" d={tube(length, from, to)} fill={colour} />
);

/** Gets thinner to that share of itself. */
const tapering =
  (end: number, tipOf: (animal: Animal) => string): Draw =>
  (animal, index, piece) => {
    // Thickness at joint `i`, from all of it at 0 to the share `end` after the last piece: the
    // crocodile's 60 shrinks to 18. A piece ends with the thickness at which the next begins, so
    // no step shows between them.
    const thick = (i: number) => animal.tail.thick * (1 - ((1 - end) * i) / TAIL_PIECES);
    const colour = index >= LAST - 1 ? tipOf(animal) : animal.coat.colour;
    return <Piece length={piece} from={thick(index)} to={thick(index + 1)} colour={colour} />;
  };

const kinds: Record<Animal['tail']['kind'], Draw> = {
  whip: tapering(0.74, ({ coat }) => (coat.stripes ? coat.dark! : coat.light!)),
  stub: tapering(0.3, ({ coat }) => coat.colour),
  /** All of it hangs on the first joint. */
  curl: ({ tail: { thick }, coat }, index) =>
    index ? (
      <g />
    ) : (
      <path
        d="M0 0C-14-30-50-30-48-6-46 16-14 10-20-14-26-44-60-52-74-40"
        fill="none"
        stroke={coat.dark}
        stroke-width={thick * 1.7}
        stroke-linecap="round"
      />
    ),
  tuft: ({ tail: { thick }, coat }, index, piece) => (
    <g>
      <Piece length={piece} from={thick} to={thick * 0.96} colour={coat.colour} />
      {index === LAST && (
        <path transform={`translate(0 ${-piece})`} d="M-12 12C-34-20-26-50 0-72 26-50 34-20 12 12z" fill={coat.dark} />
      )}
    </g>
  ),
  brush: ({ tail: { thick }, coat }, index, piece) => {
    // Swells from half the thickness at the body to all of it at about 0.59 of the length, for the
    // wolf from 17 to 34. `Math.min` holds it there, as the sine would fall again beyond that.
    const full = (i: number) => thick * (0.5 + 0.5 * Math.sin(Math.min(1, (i / TAIL_PIECES) * 1.7) * (Math.PI / 2)));
    // Of a horse it is all hair, of a wolf it has a dark tip.
    const colour = coat.hoof || index >= LAST - 1 ? coat.dark! : coat.colour;
    if (index < LAST) return <Piece length={piece} from={full(index)} to={full(index + 1)} colour={colour} />;
    // Starts at full thickness, which fits the piece before it only if `full` has reached its
    // limit by this joint; that takes at least three pieces.
    return (
      <path
        transform="scale(1 -1)"
        d={`M${-thick} 0A${thick} ${thick} 0 0 1 ${thick} 0C${thick * 1.1} ${piece * 0.9} ${thick * 0.4} ${piece * 1.5} 0 ${piece * 2}C${-thick * 0.6} ${piece * 1.5} ${-thick * 1.1} ${piece * 0.9} ${-thick} 0z`}
        fill={colour}
      />
    );
  },
};
