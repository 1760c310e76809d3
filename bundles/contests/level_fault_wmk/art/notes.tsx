/** What the drums say: each kind of note is a syllable of theirs. */
import { type Colour, colours, darker, lighter, type Picture, picture } from '#art';

const SIZE = 106;

const note = (word: string, colour: Colour): Picture =>
  picture(
    SIZE,
    SIZE,
    <g transform={`translate(${SIZE / 2} ${SIZE / 2})`}>
      <circle cy="3" r="50" fill={darker(colours[colour], 0.45)} />
      <circle r="49" fill="#fff8ea" />
      <circle r="42" fill={colours[colour]} />
      <path d="M-32-14a35 35 0 0 1 64 0q-32-14-64 0z" fill={lighter(colours[colour], 0.4)} />
      <text
        y="20"
        font-size="56"
        text-anchor="middle"
        fill="#ffffff"
        stroke={darker(colours[colour], 0.5)}
        stroke-width="7"
        paint-order="stroke"
      >
        {word}
      </text>
    </g>,
  );

export const notes = {
  'image/note_1': note('左', 'pink'),
  'image/note_2': note('右', 'orange'),
  'image/note_3': note('转', 'purple'),
  'image/note_4': note('跺', 'gold'),
  'image/note_5': note('咚', 'red'),
  'image/note_6': note('七', 'blue'),
  'image/note_7': note('锵', 'green'),
};
