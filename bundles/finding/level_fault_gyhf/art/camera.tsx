/** What the camera sees: warmth, through cloth, wood and paper. */
import {
  type Look,
  Person,
  type Picture,
  type Pose,
  Prop,
  picture,
  scene,
  spare,
  Thermal,
  Viewfinder,
  warm,
} from '#art';
import { broadBride, guests } from './looks.ts';
import { places } from './plan.ts';
import { room } from './room.tsx';
import { things } from './things.tsx';

const At = ({ thing, at: [x, y] }: { thing: Picture; at: readonly [number, number] }) => (
  <g transform={`translate(${x - thing.width / 2} ${y - thing.height / 2})`}>{thing.drawing}</g>
);

const view = scene(
  <g>
    <Thermal scale="cold">
      <g transform={`translate(0 ${-spare})`}>{room.drawing}</g>
      <At thing={things['image/letter']} at={places.letter} />
      <At thing={things['image/photo-back']} at={places.photo} />
      <At thing={things['image/mirror']} at={[places.mirror[0], places.mirror[1] - 164]} />
      <At thing={things['image/bear']} at={[places.bear[0], places.bear[1] - 52]} />
      <At thing={things['image/roses']} at={[places.vase[0], places.vase[1] - 78]} />
    </Thermal>
    <Thermal scale="warm">
      <Person look={broadBride} does="idle" height={270} at={places.bride} shadow={false} />
    </Thermal>
    <Viewfinder />
  </g>,
);

const { width, height, drawing } = things['image/photo'];
const coldPhoto = picture(width, height, <Thermal scale="cold">{drawing}</Thermal>);

const standing = (look: Look, pose: Pose, height: number, shadow = false) =>
  picture(
    160,
    height + 20,
    <Person look={look} does={{ pose }} height={height} at={[80, height + 10]} shadow={shadow} />,
  );

const hidden = {
  underBed: standing(guests.underBed, { face: 'sly' }, 168),
  behindCurtain: standing(guests.behindCurtain, { right: ['mouth', 'point'], face: 'sly' }, 290),
  wardrobe: standing(guests.wardrobe, { arms: ['mouth', 'fist'], face: 'wink' }, 232),
};

const apple = picture(
  90,
  250,
  <g>
    <path d="M45 0v190" stroke="#fff" stroke-width="5" />
    <Prop art="red-apple" at={[45, 206]} size={74} />
  </g>,
);
const lying = picture(
  186,
  74,
  <g transform="translate(4 42) rotate(90) translate(-80 -188)">{hidden.underBed.drawing}</g>,
);
const device = picture(
  100,
  100,
  <g>
    <Prop art="video-camera" at={[50, 56]} size={76} />
    <circle cx="78" cy="22" r="8" fill="#fff" />
  </g>,
);

export const camera = {
  'image/camera': view,
  /** Over its back, once it is turned. */
  'image/cold-photo': coldPhoto,
  /** To be bitten into by bride and groom, while somebody pulls the string. */
  'image/warm-apple': warm(apple),
  'image/warm-underBed': warm(lying),
  'image/warm-behindCurtain': warm(hidden.behindCurtain),
  'image/warm-wardrobe': warm(hidden.wardrobe),
  'image/warm-device': warm(device),
  /** All come out in the end. */
  'image/guest-1': standing(guests.underBed, { arms: [126, 30, 'open'], face: 'happy' }, 250, true),
  'image/guest-2': standing(guests.behindCurtain, { arms: [120, 40, 'open'], face: 'happy' }, 290, true),
  'image/guest-3': standing(guests.wardrobe, { arms: [124, 34, 'open'], face: 'happy' }, 270, true),
} satisfies Record<string, Picture>;
