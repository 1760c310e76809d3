/** What the camera sees: who is warm is alive. */
import { Cropped, Person, type Picture, Prop, picture, scene, spare, Thermal, Viewfinder, warm } from '#art';
import { corpse, director, girl, lady, propMan } from './looks.ts';
import { places } from './plan.ts';
import { room } from './room.tsx';
import { things } from './things.tsx';

const At = ({ thing, at: [x, y] }: { thing: Picture; at: readonly [number, number] }) => (
  <g transform={`translate(${x - thing.width / 2} ${y - thing.height / 2})`}>{thing.drawing}</g>
);
const Standing = ({ thing, at: [x, y] }: { thing: Picture; at: readonly [number, number] }) => (
  <At thing={thing} at={[x, y - thing.height / 2]} />
);

const view = scene(
  <g>
    <Thermal scale="cold">
      <g transform={`translate(0 ${-spare})`}>{room.drawing}</g>
      <At thing={things['image/planter']} at={places.planter} />
      <At thing={things['image/fan']} at={places.fan} />
      <At thing={things['image/blades']} at={places.fan} />
      <At thing={things['image/newspaper']} at={places.newspaper} />
      <Standing thing={things['image/embers']} at={places.fire} />
      <Standing thing={things['image/laundry']} at={places.trolley} />
    </Thermal>
    <Thermal scale="warm">
      <At thing={things['image/stowaway']} at={places.porthole} />
      <Prop art="fire" at={[places.fire[0], places.fire[1] - 84]} size={64} />
      <Person look={lady} does={{ pose: { arms: ['hip'] } }} height={300} at={places.lady} shadow={false} />
      <Person look={girl} does="gloomy" height={280} at={places.girl} shadow={false} />
    </Thermal>
    <Viewfinder />
  </g>,
);

// ---- behind the curtain

const tape = '#fffbe8';
/** He has done it himself. */
const bound = picture(
  230,
  330,
  <g>
    <Person
      look={propMan}
      does={{ pose: { left: [4, 0], right: [86, 24, 'fist'], legs: [1, 0], face: 'awkward' } }}
      height={310}
      at={[92, 322]}
      shadow={false}
    />
    {[150, 168, 186, 204].map((y, i) => (
      <path d={`M58 ${y}q34 ${i % 2 ? 14 : -2} 68 ${i % 2 ? -4 : 8}`} fill="none" stroke={tape} stroke-width="12" />
    ))}
    {[246, 264, 282].map(y => (
      <path d={`M68 ${y}q24 8 48 0`} fill="none" stroke={tape} stroke-width="11" />
    ))}
  </g>,
);
const ring = (radius: number) => `${disc(radius)}${disc(16)}`;
const disc = (r: number) => `M${42 - r} 42a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
const roll = picture(
  84,
  84,
  <g>
    <path d={ring(40)} fill={tape} fill-rule="evenodd" />
    <path d={ring(26)} fill="#8a6a3a" fill-rule="evenodd" />
  </g>,
);

// ---- on the trolley

const asleep = picture(
  340,
  130,
  <g>
    <Person look={corpse} does="sleep" height={300} at={[170, 118]} shadow={false} />
  </g>,
);
const awake = (seated: boolean) =>
  picture(
    220,
    230,
    <Cropped size={[220, 214]}>
      <Person
        look={corpse}
        does={{ pose: { arms: [128, 40, 'open'], face: seated ? 'happy' : 'alarmed' } }}
        height={330}
        at={[110, 346]}
        shadow={false}
      />
    </Cropped>,
  );

export const camera = {
  'image/camera': view,
  'image/warm-bound': warm(bound),
  'image/warm-roll': warm(roll),
  'image/warm-asleep': warm(asleep),
  'image/warm-awake': warm(awake(false)),
  'image/warm-dagger': warm(picture(100, 100, <Prop art="dagger" at={[50, 50]} size={96} />)),
  'image/warm-money': warm(picture(100, 100, <Prop art="yen-banknote" at={[50, 50]} size={96} />)),
  /** In the end everybody is seen. */
  'image/bound': picture(
    bound.width + 40,
    bound.height,
    <g>
      {bound.drawing}
      <At thing={roll} at={[206, 122]} />
    </g>,
  ),
  'image/awake': awake(true),
  'image/director': picture(
    200,
    340,
    <Person
      look={director}
      does={{
        pose: { right: [110, 30, 'fist'], left: ['hip', 'fist'], face: 'happy' },
        holds: { art: 'clapper-board', size: 26, at: [2, 6] },
      }}
      height={290}
      at={[90, 330]}
    />,
  ),
} satisfies Record<string, Picture>;
