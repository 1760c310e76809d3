/** Where each of them stands: half a scene wide, and down to the telephone. */
import { darker, type Picture, Portrait, Prop, picture, Room, Street } from '#art';
import type { PlaceName } from '#art/rooms/places';
import type { Child } from '#engine/jsx-runtime';
import { faces } from './people.ts';

const [WIDTH, HEIGHT] = [375, 645];

const room = (place: PlaceName, things: Child, night = false) =>
  picture(
    WIDTH,
    HEIGHT,
    <Room place={place} width={WIDTH} height={HEIGHT} horizon={0.79} night={night}>
      {things}
    </Room>,
  );

const WOOD = '#9a6a44';

interface ShelfProps {
  things: readonly Parameters<typeof Prop>[0]['art'][];
  /** The middle of its board, on which they stand. */
  at: [number, number];
  /** Of each of them. */
  size: number;
}

const Shelf = ({ things, at: [x, y], size }: ShelfProps) => (
  <g>
    <path d={`M${x - 30} ${y + 8}v20M${x + 30} ${y + 8}v20`} stroke={darker(WOOD, 0.3)} stroke-width="7" />
    <rect x={x - 48} y={y} width="96" height="13" rx="4" fill={WOOD} />
    {things.map((art, index) => (
      <Prop art={art} stands={[x + (index - (things.length - 1) / 2) * 30, y + 2]} size={size} />
    ))}
  </g>
);

const places: Picture[] = [
  room('shop', [
    <Prop art="bathroom-mirror" at={[74, 250]} size={[130, 190]} />,
    <Prop art="barber-pole" at={[328, 230]} size={110} />,
    <Shelf things={['spray-can', 'scissors']} at={[322, 380]} size={58} />,
  ]),
  room('kitchen', [
    <Prop art="wall-cabinet" at={[90, 170]} size={[190, 110]} />,
    <Shelf things={['watermelon']} at={[320, 380]} size={84} />,
    <Shelf things={['peach']} at={[54, 380]} size={74} />,
  ]),
  room('office', [
    <Prop art="whiteboard" at={[94, 210]} size={[200, 130]} />,
    <Shelf things={['trophy']} at={[320, 300]} size={80} />,
  ]),
  room(
    'cellar',
    [
      <Prop art="ceiling-lamp" at={[80, 130]} size={130} />,
      <Shelf things={['mobile-phone', 'mobile-phone', 'mobile-phone']} at={[320, 300]} size={58} />,
      <Prop art="spider-web" at={[330, 60]} size={110} />,
    ],
    true,
  ),
  picture(WIDTH, HEIGHT, <Street width={WIDTH} height={HEIGHT} weather="rain" horizon={0.75} />),
  room(
    'nursery',
    [
      <Prop art="window-night" at={[88, 230]} size={[150, 180]} />,
      <Shelf things={['teddy-bear']} at={[322, 390]} size={86} />,
    ],
    true,
  ),
];

/** His evening. */
const home = room('rented-flat', [
  <Prop art="window-night" at={[296, 190]} size={[140, 160]} />,
  <Prop art="bedside-table" stands={[58, 512]} size={[108, 122]} />,
  <Prop art="table-lamp" stands={[58, 394]} size={110} />,
  <Prop art="framed-picture" at={[70, 170]} size={90} />,
]);

const HEAD = 76;
const PHONE = { width: 722, height: 620 };
const phone = picture(
  PHONE.width,
  PHONE.height,
  <g>
    <rect y="4" width={PHONE.width} height="800" rx="52" fill="#20242c" />
    <path
      d={`M14 ${PHONE.height}V60q0-42 42-42h${PHONE.width - 112}q42 0 42 42v${PHONE.height - 60}z`}
      fill="#e9eef2"
    />
    <path d={`M14 ${18 + HEAD}V60q0-42 42-42h${PHONE.width - 112}q42 0 42 42v${HEAD - 42}z`} fill="#fbfcfd" />
    <path d={`M14 ${18 + HEAD}h${PHONE.width - 28}`} stroke="#cfd8df" stroke-width="4" />
    <path d="M64 40l-17 17 17 17" fill="none" stroke="#5b6470" stroke-width="8" stroke-linecap="round" />
    <g fill="#5b6470">
      {[0, 16, 32].map(x => (
        <circle cx={638 + x} cy="57" r="5" />
      ))}
    </g>
  </g>,
);

const portrait = (index: number) =>
  picture(64, 64, <Portrait look={faces[index]!} at={[32, 32]} size={64} ground="#ffd27a" />);

export const pictures: Record<string, Picture> = {
  'image/home': home,
  'image/phone': phone,
  ...Object.fromEntries(places.map((place, index) => [`image/place_${index + 1}`, place])),
  ...Object.fromEntries(faces.map((_, index) => [`image/face_${index + 1}`, portrait(index)])),
};
