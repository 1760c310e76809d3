/** Fruit with a face, and its shadow on the tissue paper. */
import { type Picture, Prop, type PropName, type PropStyle, picture } from '#art';

const SIZE = 128;

/** Where the face of some is; that of the others is in the middle. */
const faces: Partial<Record<PropName, [x: number, y: number]>> = {
  watermelon: [60, 70],
  coconut: [56, 66],
  mango: [66, 74],
  pear: [62, 82],
  banana: [66, 84],
  avocado: [56, 46],
  strawberry: [66, 66],
  pineapple: [64, 84],
  cherries: [46, 90],
  grapes: [60, 72],
  lemon: [64, 72],
};

/** Which way some lie, in degrees, so that no two shadows are the same. */
const turns: Partial<Record<PropName, number>> = { lime: 155 };

const Fruit = ({ art, ...style }: PropStyle & { art: PropName }) => (
  <Prop art={art} at={[SIZE / 2, SIZE / 2]} size={SIZE} turn={turns[art]} {...style} />
);

const Eye = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <circle r="9" fill="#fffdf6" />
    <circle cx="1" cy="1" r="5.6" fill="#33222c" />
    <circle cx="3" cy="-1.5" r="2" fill="#fff" />
  </g>
);

const Face = ({ at: [x, y] }: { at: readonly [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <Eye x={-13} />
    <Eye x={13} />
    <path d="M-7 12q7 9 14 0" fill="none" stroke="#33222c" stroke-width="4" stroke-linecap="round" />
  </g>
);

export const fruitFace = (art: PropName): Picture =>
  picture(
    SIZE,
    SIZE,
    <g>
      <Fruit art={art} />
      <Face at={faces[art] ?? [64, 68]} />
    </g>,
  );

export const fruitShadow = (art: PropName): Picture => picture(SIZE, SIZE, <Fruit art={art} tint="#d8c3a0" />);
