/** Three rooms in a stormy night, each in a light of its own. What can be haunted lies over them: see things.tsx. */
import {
  Darkness,
  darker,
  Glow,
  LightCone,
  lighter,
  type PlaceStyle,
  Prop,
  Room,
  Shadow,
  scene,
  WindowLight,
} from '#art';
import type { Child } from '#engine/jsx-runtime';
import { floor } from './plan.ts';

const styles = {
  living: {
    wall: {
      colour: '#4f6ba8',
      motif: 'stripes',
      motifColour: '#5876b5',
      dado: { kind: 'boards', colour: '#3a4f86', height: 0.3 },
    },
    floor: { kind: 'planks', colour: '#9a6a5c' },
    skirting: '#dfe6f5',
  },
  bedroom: {
    wall: {
      colour: '#8a5596',
      motif: 'flowers',
      motifColour: '#9c67a8',
      dado: { kind: 'panels', colour: '#6f4580', height: 0.24 },
    },
    floor: { kind: 'carpet', colour: '#5f4474', other: '#6d5084' },
    skirting: '#efd9ec',
  },
  nursery: {
    wall: {
      colour: '#3f8f8c',
      motif: 'stars',
      motifColour: '#7fc9b8',
      dado: { kind: 'boards', colour: '#e6d8b0', height: 0.26 },
    },
    floor: { kind: 'planks', colour: '#b98a62' },
    skirting: '#fff6dc',
  },
} satisfies Record<string, PlaceStyle>;

interface StormyProps {
  style: keyof typeof styles;
  /** Where a lamp is on. */
  lamp: readonly [x: number, y: number];
  colour: string;
  children: Child;
}

const Stormy = ({ style, lamp, colour, children }: StormyProps) => (
  <Room place={styles[style]} horizon={0.56}>
    <Glow at={lamp} radius={380} colour={colour} strength={0.5} />
    {children}
    <Darkness
      colour="#120f33"
      strength={0.44}
      spots={[
        { at: [lamp[0], lamp[1] + 60], radius: 400 },
        { at: [375, 700], radius: 420 },
      ]}
    />
  </Room>
);

const Table = () => (
  <g>
    <Shadow at={[floor.table[0], floor.table[1] - 4]} radius={110} height={34} opacity={0.36} />
    <Prop art="coffee-table" at={[floor.table[0], floor.table[1] - 48]} size={[226, 100]} />
  </g>
);

/** What the storm lets in through a window, over the floor. */
const Night = ({ x }: { x: number }) => (
  <WindowLight at={[x, 540]} width={210} height={400} lean={90} colour="#a9c8ff" strength={0.2} />
);

/** Drawn well aside: whatever happens at the window is seen. */
const Curtains = () => (
  <g>
    {[0, 236].map(x => (
      <g transform={`translate(${x} 72)`}>
        <path d="M12 0h42q4 130 2 262-10 10-20 0-12 10-26 0Q8 130 12 0z" fill="#a34a62" />
        <path d="M22 0h8q2 130-2 264-6 2-10 0Q20 130 22 0zM42 0h8q4 130 2 264-6 2-10-2Q44 130 42 0z" fill="#7f354d" />
        <path d="M7 168q24 10 50 0v14q-26 10-50 0z" fill="#ffd479" />
      </g>
    ))}
    <rect y="64" width="302" height="12" rx="6" fill="#93602f" />
    <circle cx="304" cy="70" r="10" fill="#b07b50" />
  </g>
);

const living = scene(
  <Stormy style="living" lamp={[482, 330]} colour="#ffd98a">
    <Prop art="window-rain" at={[150, 196]} size={[200, 216]} />
    <Curtains />
    <Night x={130} />
    <LightCone at={[486, 346]} width={330} height={216} strength={0.42} />
    <Prop art="floor-lamp" stands={[486, 556]} size={[110, 260]} />
    <Shadow at={floor.television} radius={110} height={34} opacity={0.36} />
    <rect x="514" y="462" width="216" height="92" rx="8" fill="#b9774a" />
    <path d="M522 476h96v62h-96zM626 476h96v62h-96z" fill={lighter('#b9774a', 0.16)} />
    <path d="M560 506h20M664 506h20" stroke={darker('#b9774a', 0.4)} stroke-width="6" stroke-linecap="round" />
    <Prop art="rug" at={[300, 722]} size={[420, 130]} colour="#e0785a" />
    <Prop art="sofa" stands={floor.sofa} size={[366, 190]} colour="#e8955a" />
    <Table />
  </Stormy>,
);

const Bed = () => (
  <g transform={`translate(${floor.bed[0]} ${floor.bed[1]})`}>
    <Shadow at={[0, -4]} radius={206} height={46} opacity={0.4} />
    <rect x="-184" y="-74" width="368" height="66" fill="#1c1230" />
    <rect x="-196" y="-232" width="30" height="230" rx="10" fill="#7a4a34" />
    <rect x="166" y="-142" width="28" height="140" rx="10" fill="#7a4a34" />
    <rect x="-180" y="-102" width="360" height="32" fill="#8f5a3f" />
    <rect x="-168" y="-148" width="336" height="52" rx="14" fill="#fffdf8" />
    <Prop art="pillow" at={[-116, -164]} size={[96, 56]} colour="#ffe9b8" />
    <path d="M-62-156q110-22 226 0 8 34 0 66h-230q-8-40 4-66z" fill="#e0a93f" />
    <path d="M-62-156q110-22 226 0v18q-110-20-226 0z" fill="#ffe08a" />
  </g>
);

export const Mirror = () => (
  <g transform={`translate(${floor.mirror[0]} ${floor.mirror[1]})`}>
    <Shadow at={[0, -2]} radius={66} height={26} opacity={0.36} />
    <path d="M-50-4L-38-110M50-4L38-110" stroke="#7a4a34" stroke-width="12" stroke-linecap="round" />
    <ellipse cy="-140" rx="68" ry="116" fill="#7a4a34" />
    <ellipse cy="-143" rx="66" ry="113" fill="#c98a52" />
    <ellipse cy="-140" rx="54" ry="100" fill="#9fc4e0" />
    <path d="M-40-170L10-226M-44-130L40-214" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".5" />
  </g>
);

const bedroom = scene(
  <Stormy style="bedroom" lamp={[574, 420]} colour="#ffc98a">
    <Prop art="wardrobe" stands={floor.wardrobe} size={[178, 280]} colour="#a8644a" />
    <Mirror />
    <Prop art="bedside-table" stands={floor.bedside} size={[104, 96]} colour="#a8644a" />
    <Bed />
    <Prop art="rug" at={[400, 826]} size={[470, 138]} colour="#a87ab8" />
    <Prop art="slippers" at={[420, 790]} size={80} />
  </Stormy>,
);

const nursery = scene(
  <Stormy style="nursery" lamp={[360, 250]} colour="#fff0a8">
    <Prop art="window-rain" at={[122, 196]} size={[180, 196]} />
    <Night x={110} />
    <path d="M360-145V66M300 92q60-44 120 0" fill="none" stroke="#fff1d6" stroke-width="5" />
    <Prop art="star" at={[300, 112]} size={44} />
    <Prop art="crescent-moon" at={[360, 104]} size={50} />
    <Prop art="star" at={[420, 112]} size={44} />
    <Prop art="rocking-chair" stands={floor.chair} size={[176, 210]} />
    <Prop art="rug" at={[380, 732]} size={[430, 120]} colour="#f2a0a8" />
    <Prop art="teddy-bear" stands={[236, 850]} size={110} />
    <Prop art="rocking-horse" stands={[486, 876]} size={170} />
  </Stormy>,
);

export const rooms = { 'image/room-0': living, 'image/room-1': bedroom, 'image/room-2': nursery };
