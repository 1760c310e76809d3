/*
 * Draws windows, curtains, glass and lift doors and a garden gate as SVG, and joins them with the
 * entries imported from the doors module into one table. The windows come from one factory: it is
 * given the name of a scene, and that scene is painted only when `draw` runs, in coordinates of
 * its own, which the frame then shifts into place. The open curtains are one half drawn twice, the
 * second time mirrored. Nothing is kept between calls, so the same colour gives the same picture.
 */
import type { Element } from '#engine/jsx-runtime';
import { darker, lighter } from '../palette.ts';
import { Folds, Rod } from './curtains.tsx';
import { doors } from './doors.tsx';
import { Block, Handle } from './shapes.tsx';

/** What is seen through a pane of 200 x 230. */
const views = {
  // Goes from far to near: sky, clouds, back hill, front hill, trees. The crowns follow the trunks
  // to cover their upper ends; the right trunk starts at 164, inside a crown that reaches down to
  // 171.
  day: () => (
    <g>
      <rect width="200" height="230" fill="#8fd3f4" />
      <rect y="90" width="200" height="140" fill="#c9ecf7" />
      <path
        d="M22 66q2-14 18-14 8-16 26-8 16-6 20 10 16 0 14 12zM116 96q2-12 14-12 8-12 22-6 14-4 16 8 12 0 12 10z"
        fill="#fff"
      />
      <path d="M0 176q50-40 104-14 50-26 96 0v68H0z" fill="#9bd47b" />
      <path d="M0 204q70-30 200-6v32H0z" fill="#74bd5c" />
      <path d="M146 190v-26M42 198v-20" stroke="#8a5e3b" stroke-width="6" />
      <circle cx="146" cy="154" r="17" fill="#56a548" />
      <circle cx="42" cy="168" r="15" fill="#56a548" />
    </g>
  ),
  // Each band of sky runs to the bottom and is partly covered by the next, so no seams can open.
  // The sun goes before the houses, which hide its lower part. The steps of the skyline add up to
  // 200 across, the width of the pane.
  evening: () => (
    <g>
      <rect width="200" height="230" fill="#f58d6b" />
      <rect y="60" width="200" height="170" fill="#fbb06c" />
      <rect y="120" width="200" height="110" fill="#fdd28a" />
      <circle cx="128" cy="158" r="30" fill="#fff0b8" />
      <path d="M0 230V170h26v-22h30v36h24v-54h32v60h22v-34h34v26h32v48z" fill="#a5566a" />
      <path d="M0 230v-30h50v-16h40v22h60v-14h50v38z" fill="#7c3f5a" />
    </g>
  ),
  // The lit windows are small rectangles at fixed places on the towers, not tied to the skyline
  // path: the pair at x 38 and 50 belongs to the tower from 30 to 64. Change the skyline and they
  // must be moved by hand. The halo shares the moon's centre and is only fainter and wider.
  night: () => (
    <g>
      <rect width="200" height="230" fill="#232f5c" />
      <rect y="110" width="200" height="120" fill="#34427a" />
      <circle cx="150" cy="48" r="30" fill="#fff3bf" opacity=".16" />
      <circle cx="150" cy="48" r="20" fill="#fff3bf" />
      <circle cx="143" cy="43" r="4" fill="#ecd98f" />
      <circle cx="156" cy="54" r="3" fill="#ecd98f" />
      <g fill="#fff">
        <circle cx="30" cy="40" r="2.4" />
        <circle cx="72" cy="22" r="1.8" />
        <circle cx="58" cy="76" r="2" />
        <circle cx="104" cy="58" r="2.4" />
        <circle cx="176" cy="96" r="2" />
      </g>
      <path d="M0 230v-76h30v-26h34v44h22v-66h38v74h20v-42h32v30h24v62z" fill="#161f42" />
      <path
        d="M38 142h7v8h-7zM50 142h7v8h-7zM38 160h7v8h-7zM92 118h8v9h-8zM108 118h8v9h-8zM92 138h8v9h-8zM108 158h8v9h-8zM152 152h7v8h-7zM164 168h7v8h-7z"
        fill="#ffd978"
      />
    </g>
  ),
  // The drops look scattered but come from the index alone, so they fall in the same places at
  // each render. Drop 5 starts at 235 % 200 = 35 and 355 % 210 = 145. As a start is always above
  // 210 and a drop is 18 long, none reaches past the bottom at 230.
  rain: () => (
    <g>
      <rect width="200" height="230" fill="#7f93a8" />
      <rect y="100" width="200" height="130" fill="#9fb0c0" />
      <path d="M-10 50q8-26 40-22 22-26 54-8 34-14 50 14 36-8 40 20H-10z" fill="#66788d" />
      <path d="M0 230v-58q50-26 104-6 50-20 96 4v60z" fill="#5f7f74" />
      <g stroke="#e2eef7" stroke-width="3" stroke-linecap="round" opacity=".8">
        {Array.from({ length: 22 }, (_, i) => (
          <path d={`M${(i * 47) % 200} ${(i * 71) % 210}l-6 18`} />
        ))}
      </g>
    </g>
  ),
};

/** A casement window; `colour` is its frame. */
const windowOf = (view: keyof typeof views) => ({
  width: 240,
  height: 290,
  colour: '#fdf7ec',
  // The scene is moved to 20,18 and so fills x 20 to 220 and y 18 to 248 of the frame. The bars
  // come afterwards, because they have to cross the view, and reach a little beyond it so that no
  // gap shows at their ends. `colour` tints the frame, never the scene. The sill is last and hides
  // the frame's lower edge.
  draw: (colour: string): Element => (
    <g>
      <rect x="6" y="6" width="228" height="270" rx="8" fill="#3a2010" opacity=".16" />
      <Block x={4} y={0} width={232} height={268} colour={colour} radius={8} />
      <g transform="translate(20 18)">
        {views[view]()}
        <rect width="200" height="9" fill="#1c2748" opacity=".22" />
        <path d="M0 150L130 0h34L0 190zM60 230L200 70v22L80 230z" fill="#fff" opacity=".16" />
      </g>
      <rect x="113" y="14" width="14" height="240" fill={colour} />
      <rect x="123" y="14" width="4" height="240" fill={darker(colour, 0.16)} />
      <rect x="16" y="98" width="208" height="11" fill={colour} />
      <rect x="16" y="107" width="208" height="4" fill={darker(colour, 0.16)} />
      <Block x={0} y={262} width={240} height={24} colour={lighter(colour, 0.3)} radius={6} />
    </g>
  ),
});

/** One half of an open curtain, tied at its outer side. */
const Half = ({ colour }: { colour: string }) => (
  <g>
    <path d="M14 16h118c2 90-34 150-78 176 18 40 22 84 18 136H10z" fill={colour} />
    <path
      d="M46 16h22c4 80-14 136-36 170-8-40 12-90 14-170zM92 16h20c-2 80-24 132-58 168 22-44 36-100 38-168z"
      fill={darker(colour, 0.16)}
    />
    <path
      d="M24 16h12c4 70-2 120-16 166zM26 210c10 40 12 80 8 118H22zM54 208c10 40 10 80 8 120h-8c2-40 2-80 0-120z"
      fill={lighter(colour, 0.22)}
    />
    <path d="M8 178q28 16 54 4l4 16q-30 16-58 0z" fill="#ffd479" />
    <path d="M8 192q28 12 56 2l2 4q-30 16-58 0z" fill="#d99f3d" />
  </g>
);

/**
 * The imported doors are spread first, so an entry below with the same key would replace one of
 * them. A new scene in `views` does not appear here by itself: it needs its own line, and the
 * compiler rejects a name that `views` lacks.
 */
export const windowsAndDoors = {
  ...doors,
  'window-day': windowOf('day'),
  'window-evening': windowOf('evening'),
  'window-night': windowOf('night'),
  'window-rain': windowOf('rain'),
  /** Go over a window, 1.5 times as wide. */
  'open-curtains': {
    width: 370,
    height: 330,
    colour: '#d6475f',
    // The scale is applied before the shift, so a point at x lands on 370 - x. The left half
    // reaches 132 at the top and its mirror image starts at 238, leaving 106 open between them.
    // The 370 in the transform has to match `width`.
    draw: (colour: string) => (
      <g>
        <Half colour={colour} />
        <g transform="translate(370 0) scale(-1 1)">
          <Half colour={colour} />
        </g>
        <Rod width={370} />
      </g>
    ),
  },
  'closed-curtains': {
    width: 370,
    height: 330,
    colour: '#d6475f',
    // The cloth is moved in by 15 and down by 14 as a group, and `Rod` is painted after it. The
    // count, height and rod length are given by hand, so a changed `width` or `height` must be
    // carried over to them.
    draw: (colour: string) => (
      <g>
        <g transform="translate(15 14)">
          <Folds colour={colour} count={10} height={306} />
        </g>
        <Rod width={370} />
      </g>
    ),
  },
  'glass-door': {
    width: 320,
    height: 400,
    colour: '#7e95a5',
    // The panes and their reflections are drawn relative to `x`, so the two leaves are alike. They
    // span 14 to 156 and 164 to 306, and the frame shows as a post of 8 between them. The handles
    // are 9 from the inner edges, mirrored about the middle at 160.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={320} height={400} colour={colour} radius={6} />
        {[14, 164].map(x => (
          <g>
            <rect x={x} y="16" width="142" height="384" fill="#cdeaf5" />
            <path d={`M${x} 190L${x + 142} 30v50L${x} 240zM${x} 270l142-160v18L${x} 288z`} fill="#fff" opacity=".5" />
            <rect x={x} y="360" width="142" height="40" fill={lighter(colour, 0.2)} />
          </g>
        ))}
        <rect x="138" y="180" width="9" height="90" rx="4" fill={darker(colour, 0.35)} />
        <rect x="173" y="180" width="9" height="90" rx="4" fill={darker(colour, 0.35)} />
      </g>
    ),
  },
  'lift-doors': {
    width: 280,
    height: 400,
    colour: '#b9c3ca',
    // The leaves end at 138 and begin again at 142; the dark recess painted before them shows
    // through as the line where they meet. Their shine starts 14 and 50 from the left edge of
    // both, not mirrored, so the light falls from one side. The signs on the display are paths and
    // need no font.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={280} height={400} colour={darker(colour, 0.25)} radius={6} />
        <rect x="96" y="10" width="88" height="34" rx="5" fill="#2c323d" />
        <path d="M122 34l9-15 9 15z" fill="#ff7a5c" />
        <path d="M152 19h10v5h-6v3h6v8h-10v-4h6v-1h-6z" fill="#ff7a5c" />
        <rect x="22" y="54" width="236" height="346" fill={darker(colour, 0.55)} />
        <rect x="22" y="54" width="116" height="346" fill={colour} />
        <rect x="142" y="54" width="116" height="346" fill={colour} />
        <path d="M36 54h26v346H36zM156 54h26v346h-26z" fill={lighter(colour, 0.5)} opacity=".7" />
        <path d="M72 54h8v346h-8zM192 54h8v346h-8z" fill={lighter(colour, 0.5)} opacity=".5" />
      </g>
    ),
  },
  'garden-gate': {
    width: 240,
    height: 260,
    colour: '#4f6a63',
    // The tops of the bars follow the arch: they drop by 0.36 for each unit away from the centre
    // at 120, so the bar at 100 starts at 65.2 and the one at 52 at about 82.5. The list leaves
    // out 120 because the middle bar is drawn separately, thinner and darker. The caps come last
    // to cover the tops of the posts.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={20} width={34} height={240} colour="#d9c5a6" radius={4} />
        <Block x={206} y={20} width={34} height={240} colour="#d9c5a6" radius={4} />
        <path d="M38 90q82-80 164 0M38 120h164M38 232h164" fill="none" stroke={colour} stroke-width="9" />
        {[52, 76, 100, 140, 164, 188].map(x => (
          <path
            d={`M${x} ${58 + Math.abs(x - 120) * 0.36}V250`}
            stroke={colour}
            stroke-width="8"
            stroke-linecap="round"
          />
        ))}
        <path d="M120 48V250" stroke={darker(colour, 0.3)} stroke-width="4" />
        <Handle x={132} y={170} />
        <Block x={0} y={8} width={34} height={16} colour="#efe0c6" radius={4} />
        <Block x={206} y={8} width={34} height={16} colour="#efe0c6" radius={4} />
      </g>
    ),
  },
};
