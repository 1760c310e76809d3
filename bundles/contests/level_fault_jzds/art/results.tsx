/** How the game ends: the fewer fish were left, the happier the cat. */
import { Cropped, Person, Prop, picture } from '#art';
import { landlord } from './people.ts';

const WIDTH = 560;
const HEIGHT = 320;

const ending = (fish: number, does: Parameters<typeof Person>[0]['does']) =>
  picture(
    WIDTH,
    HEIGHT,
    <g>
      <rect width={WIDTH} height={HEIGHT} rx="26" fill="#ffe3ad" />
      <Cropped size={[WIDTH, HEIGHT - 14]}>
        <Person look={landlord} does={does} seconds={0.2} height={620} at={[fish ? 150 : 280, 620]} />
      </Cropped>
      {!fish && [90, 470].map(x => <Prop art="bone" at={[x, 230]} size={90} />)}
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
