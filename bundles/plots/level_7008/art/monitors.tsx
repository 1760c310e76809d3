/** What the guard sees on his monitors. */
import { Cropped, Letters, Person, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { doll } from './people.ts';
import { childsDrawing, corridor, crateShut, doorway, liftHall, liftLeaf, storage } from './rooms.tsx';

const SCREEN = { width: 290, height: 180 };
/** Of the rooms on it. */
const SCREEN_SCALE = 0.387;

/** What a monitor shows of a room, from so far below its top. */
const screen = (room: Picture, y: number, things?: Child): Picture =>
  picture(
    SCREEN.width,
    SCREEN.height,
    <Cropped size={[SCREEN.width, SCREEN.height]} radius={10}>
      <g transform={`translate(0 ${-y * SCREEN_SCALE}) scale(${SCREEN_SCALE})`}>
        {room.drawing}
        {things}
      </g>
    </Cropped>,
  );

const Placed = ({ at: [x, y], art }: { at: readonly [number, number]; art: Picture }) => (
  <g transform={`translate(${x - art.width / 2} ${y - art.height / 2})`}>{art.drawing}</g>
);

export const screens = {
  'image/screen-1': screen(
    storage,
    270,
    <g>
      <Placed art={childsDrawing} at={[380, 330]} />
      <Placed art={crateShut} at={[250, 700]} />
    </g>,
  ),
  'image/screen-2': screen(corridor, 60),
  'image/screen-3': screen(
    liftHall,
    100,
    <g>
      <path d="M350 170h50v470h-50z" fill="#fff6c8" />
      <Placed art={liftLeaf} at={[275, 405]} />
      <Placed art={liftLeaf} at={[475, 405]} />
    </g>,
  ),
  'image/screen-4': screen(doorway, 200, <Prop art="security-door" stands={[375, 640]} />),
  /** Cameras see little in the dark. */
  'image/night-vision': picture(
    SCREEN.width,
    SCREEN.height,
    <g>
      <defs>
        <radialGradient id="seen" r="0.62">
          <stop stop-color="#1c4a48" stop-opacity=".06" />
          <stop offset="1" stop-color="#04141c" stop-opacity=".8" />
        </radialGradient>
      </defs>
      <rect width="290" height="180" rx="10" fill="#3f9f90" opacity=".3" />
      <rect width="290" height="180" rx="10" fill="url(#seen)" />
      <path d="M0 30h290M0 60h290M0 90h290M0 120h290M0 150h290" stroke="#04141c" stroke-width="3" opacity=".3" />
      <circle cx="24" cy="22" r="7" fill="#ff4d4d" />
    </g>,
  ),
  'image/noise': picture(
    290,
    180,
    <g>
      <rect width="290" height="180" rx="10" fill="#c9dbe0" />
      {Array.from({ length: 60 }, (_, i) => (
        <rect
          x={(i * 97) % 270}
          y={(i * 53) % 172}
          width={12 + (i % 5) * 8}
          height="5"
          fill={i % 2 ? '#5a6f7c' : '#ffffff'}
        />
      ))}
    </g>,
  ),
  'image/her': picture(
    290,
    180,
    <Cropped size={[290, 180]} radius={10}>
      <defs>
        <radialGradient id="near" r="0.6">
          <stop stop-color="#b8324c" />
          <stop offset="1" stop-color="#24060f" />
        </radialGradient>
        <radialGradient id="seenNear" r="0.56">
          <stop offset=".3" stop-color="#1c0410" stop-opacity="0" />
          <stop offset="1" stop-color="#1c0410" stop-opacity=".9" />
        </radialGradient>
      </defs>
      <rect width="290" height="180" fill="url(#near)" />
      <Person look={doll} does={['idle', 'haunted']} height={640} at={[145, 620]} />
      <rect width="290" height="180" fill="#7a1030" opacity=".25" />
      <rect width="290" height="180" fill="url(#seenNear)" />
      <path d="M0 30h290M0 60h290M0 90h290M0 120h290M0 150h290" stroke="#24060f" stroke-width="3" opacity=".35" />
    </Cropped>,
  ),
  'image/see-you': picture(
    290,
    180,
    <g>
      <rect width="290" height="180" rx="10" fill="#1d2236" />
      <Letters at={[145, 74]} size={54} fill="#ff9db4">
        明晚见
      </Letters>
      <Prop art="ribbon" at={[145, 136]} size={54} />
    </g>,
  ),
};
