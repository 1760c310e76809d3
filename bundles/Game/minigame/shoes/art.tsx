/** The entrance of a flat, with a rack that nobody has tidied. */
import { darker, far, lighter, type Picture, Prop, picture, Room } from '#art';
import { pageSize } from '../shared/parts.tsx';

const [width, height] = pageSize;
const wood = '#c58d54';

const Shelf = ({ y }: { y: number }) => (
  <g transform={`translate(40 ${y})`}>
    <rect y="8" width="642" height="26" rx="8" fill={darker(wood, 0.4)} />
    <rect width="642" height="26" rx="8" fill={wood} />
    <rect x="10" y="4" width="622" height="6" rx="3" fill={lighter(wood, 0.4)} />
  </g>
);

const entrance = (
  <Room place="entrance" width={width} height={height} horizon={0.58}>
    <g>
      <rect x="44" y="150" width="634" height="440" rx="14" fill={darker(wood, 0.5)} />
      <rect x="58" y="164" width="606" height="420" rx="8" fill={darker(wood, 0.28)} />
      <Shelf y={340} />
      <Shelf y={562} />
    </g>
    <Prop art="umbrella" at={[640, 690]} size={130} turn={-24} />
  </Room>
);

export const shoePictures = {
  'minigame/shoes/entrance': far(picture(width, height, entrance)),
} satisfies Record<string, Picture>;
