/** How the game ends: the fewer fish were left, the happier the cat. */
import { Cropped, Person, Prop, picture } from '#art';
import { landlord } from './people.ts';

const WIDTH = 560;
const HEIGHT = 320;

/** What the cat leaves of a fish. */
const Bones = ({ at: [x, y] }: { at: [number, number] }) => (
  <g
    transform={`translate(${x} ${y}) rotate(-18)`}
    fill="none"
    stroke="#fffaf0"
    stroke-width="7"
    stroke-linecap="round"
  >
    <path d="M-24 0h62M-8-16v32M8-14v28M24-10v20M38 0l14-14M38 0l14 14" />
    <path d="M-24-18q-24 4-32 18q8 14 32 18z" fill="#fffaf0" stroke-linejoin="round" />
    <circle cx="-36" cy="-4" r="4" fill="#5b4636" stroke="none" />
  </g>
);

const ending = (fish: number, does: Parameters<typeof Person>[0]['does']) =>
  picture(
    WIDTH,
    HEIGHT,
    <g>
      <rect width={WIDTH} height={HEIGHT} rx="26" fill="#ffe3ad" />
      <Cropped size={[WIDTH, HEIGHT - 14]}>
        <Person look={landlord} does={does} seconds={0.2} height={620} at={[fish ? 150 : 280, 620]} />
      </Cropped>
      {!fish && [90, 470].map(x => <Bones at={[x, 230]} />)}
      {Array.from({ length: fish }, (_, index) => (
        <Prop art="fish" at={[335 + (index % 2) * 130, 90 + index * 66]} size={116} />
      ))}
    </g>,
  );

export const results = {
  'image/left_1': ending(1, 'content'),
  'image/left_2': ending(2, 'cross'),
  'image/left_3': ending(3, 'cry'),
  'image/left_0': ending(0, ['laugh', 'happy']),
};
