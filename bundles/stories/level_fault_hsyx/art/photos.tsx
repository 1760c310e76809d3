/** The farewell photo, as it was taken and as it looks later, and what the papers print. */
import { Cropped, Person, type Picture, picture, Sky } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { boyfriend, friend, heroine } from './looks.ts';
import { Roller, Water } from './water.tsx';
import { Yacht } from './yacht.tsx';

const size = { width: 520, height: 400 };

const photo = (content: Child): Picture =>
  picture(
    size.width,
    size.height,
    <Cropped size={[size.width, size.height]} radius={6}>
      {content}
    </Cropped>,
  );

const onPier = (people: Child): Picture =>
  photo(
    <g>
      <Sky width={520} height={240} />
      <Water from={210} to={400} colour="#28a7c9" waves={6} width={520} />
      <Yacht at={[272, 316]} />
      <path d="M0 330H520V400H0z" fill="#c98f5b" />
      <path d="M0 330H520v8H0z" fill="#e0b183" />
      {people}
    </g>,
  );

const Left = () => <Person look={friend} does={['wave', 'happy']} height={330} at={[196, 440]} />;
const Right = () => <Person look={boyfriend} does={['pocket', 'happy']} height={350} at={[330, 446]} />;
/** She was behind the camera. */
const Between = ({ x }: { x: number }) => (
  <Person look={heroine} does={{ pose: { face: 'dazed', arms: [8, -6] } }} height={318} at={[x, 440]} />
);

export const photos = {
  'image/photo-couple': onPier(
    <g>
      <Right />
      <Left />
    </g>,
  ),
  'image/photo-empty': onPier(null),
  'image/photo-with-him': onPier(
    <g>
      <Between x={200} />
      <Right />
    </g>,
  ),
  'image/photo-with-her': onPier(
    <g>
      <Between x={330} />
      <Left />
    </g>,
  ),
  'image/photo-storm': photo(
    <g>
      <rect width="520" height="400" fill="#1c2a44" />
      <path d="M0 0H520V60q-60 50-120 10-70 50-140 8-70 46-140 0-60 34-120-8z" fill="#131d33" />
      <path d="M396 50l-34 76h26l-20 66 62-88h-28l22-54z" fill="#fff3b4" />
      <Roller y={230} colour="#2b5a70" height={70} />
      <Yacht at={[250, 262]} scale={0.8} turn={-17} dark={0.35} />
      <Roller y={290} colour="#1d4358" height={90} />
    </g>,
  ),
} satisfies Record<string, Picture>;
