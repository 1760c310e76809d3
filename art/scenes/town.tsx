/**
 * The sunny town behind the start: sky and ground are two pictures, so that clouds and people can stand between them.
 * Together they cover 1000 x 1700 units; the screen's own 750 x 1334 is the middle of that.
 */

import { type Picture, picture } from '../picture.ts';
import { Prop } from '../props.tsx';
import { Cloud, Disc, Tufts } from '../rooms/outdoors.tsx';
import { Logo } from '../text.tsx';
import { Cottage, School, Shop, Tree } from './houses.tsx';

/**
 * Shared by the drawing sheet of both pictures, the sky's backing rectangle and the spread of the
 * tufts, so that sky and ground line up when one lies over the other. The hills, meadow and
 * outermost clouds have their coordinates written out for 1000 units instead, so changing this
 * number alone would leave them ending at the old edge. With a screen of 750 in the middle, (1000
 * - 750) / 2 = 125 units lie beyond each side: what has to be seen on a narrow screen belongs
 * between x 125 and 875.
 */
const WIDTH = 1000;

/**
 * SVG paints in source order, so the sun's disc comes after the beams and hides the place near
 * (770, 340) where they start, and the clouds come after both. The beams are faint: their gradient
 * starts at .5 and the path halves that again, so the strongest is .25, fading to nothing at the
 * lower left. The last path draws three small birds, each from two arcs. The ids "air" and "beam"
 * must differ from those in the ground, since in one document `url(#...)` finds an element by id
 * alone. If the ground is set at the bottom of the 1700 units, its 960 overlap these 1000 by 260.
 */
export const townSky = (): Picture =>
  picture(
    WIDTH,
    1000,
    <g>
      <defs>
        <linearGradient id="air" x2="0" y2="1">
          <stop stop-color="#3fa6ee" />
          <stop offset=".45" stop-color="#8ed3f7" />
          <stop offset=".85" stop-color="#e3f5ee" />
          <stop offset="1" stop-color="#fdf3d2" />
        </linearGradient>
        <linearGradient id="beam" x1=".8" y1="0" x2=".2" y2="1">
          <stop stop-color="#fff" stop-opacity=".5" />
          <stop offset="1" stop-color="#fff" stop-opacity="0" />
        </linearGradient>
      </defs>
      <rect width={WIDTH} height="1000" fill="url(#air)" />
      <path
        d="M760 330L-80 620V820L770 350zM770 350L120 1000h220zM790 350L520 1000h170z"
        fill="url(#beam)"
        opacity=".5"
      />
      <Disc x={775} y={330} radius={66} colour="#ffe16e" />
      <Cloud x={250} y={360} scale={1.15} colour="#ffffff" />
      <Cloud x={850} y={440} scale={1.35} colour="#ffffff" />
      <Cloud x={520} y={240} scale={0.7} colour="#f4fbff" />
      <Cloud x={60} y={134} scale={1.1} colour="#f4fbff" />
      <Cloud x={930} y={130} scale={0.9} colour="#f4fbff" />
      <Cloud x={110} y={700} scale={0.8} colour="#f7fdff" />
      <Cloud x={640} y={760} scale={0.6} colour="#f7fdff" />
      <path
        d="M400 640q12-12 22 0 10-12 22 0M470 606q9-9 17 0 8-9 17 0M350 600q8-8 15 0 7-8 15 0"
        fill="none"
        stroke="#5b87a8"
        stroke-width="4.5"
        stroke-linecap="round"
      />
    </g>,
  );

/**
 * Drawn from far to near: ridge, hills, small trees, houses, then the meadow, which covers
 * whatever of the houses reaches below its upper edge. Above the ridge nothing is painted, so the
 * sky shows through. The small trees vary by index: the third, x 410 with i = 2, stands at y 282 +
 * 16 = 298 with scale 0.36 and is round. The lane is a darker shape with a slightly narrower one
 * on top, which leaves a rim. Each flower is moved first, so its five petals turn about its own
 * centre in steps of 72 degrees. Yellow petals get an orange middle by comparing the exact colour
 * string; change both together.
 */
export const townGround = (): Picture =>
  picture(
    WIDTH,
    960,
    <g>
      <defs>
        <linearGradient id="meadow" x2="0" y2="1">
          <stop stop-color="#9fdb71" />
          <stop offset="1" stop-color="#6cbb4c" />
        </linearGradient>
        <linearGradient id="lane" x2="0" y2="1">
          <stop stop-color="#f3dfae" />
          <stop offset="1" stop-color="#e8cb8e" />
        </linearGradient>
      </defs>
      <path
        d="M0 150L110 60q20-16 40 2l90 84 110-112q22-20 46 2l130 132 90-70q20-14 38 2l84 74 100-96q20-18 42 0l120 110V420H0z"
        fill="#a9d6dc"
      />
      <path d="M322 62L350 34q20-22 46 2l26 26-24 14-24-14-26 16z" fill="#f4fcfd" />
      <path d="M0 230C130 130 280 150 420 214S700 130 1000 206V460H0z" fill="#bfe5a0" />
      <path d="M0 300C180 210 340 250 520 280S820 220 1000 270V500H0z" fill="#a8dc83" />
      {[40, 92, 410, 452, 500, 930, 972].map((x, i) => (
        <Tree at={[x, 282 + (i % 3) * 8]} scale={0.36 + (i % 2) * 0.08} colour="#86c96a" pointed={i % 3 === 0} />
      ))}
      <Tree at={[370, 352]} scale={0.86} colour="#67b352" />
      <Shop at={[455, 364]} scale={0.84} wall="#fbe0b0" roof="#ef8354" />
      <Tree at={[556, 352]} scale={0.66} colour="#5ba84e" pointed />
      <School at={[735, 384]} scale={0.88} wall="#ffd596" roof="#e3574f" />
      <Tree at={[930, 400]} scale={1.08} colour="#57a64b" pointed />
      <Tree at={[78, 396]} scale={1.2} colour="#6fbd50" />
      <Cottage at={[262, 392]} scale={0.98} wall="#fff3dc" roof="#4f9fd0" />
      <path d="M0 376C200 350 420 372 560 366S860 360 1000 384V960H0z" fill="url(#meadow)" />
      <Tufts width={WIDTH} from={540} to={940} colour="#5fae45" />
      <path
        d="M548 364h36C560 470 720 560 690 700S640 900 660 960H300C330 860 420 760 470 660S500 450 548 364z"
        fill="#d9b673"
      />
      <path
        d="M552 364h28C556 470 706 560 676 700S628 900 646 960H316C344 860 434 760 482 660S506 450 552 364z"
        fill="url(#lane)"
      />
      <g fill="#d9b673" opacity=".7">
        {[
          [548, 440, 10],
          [590, 520, 13],
          [536, 580, 12],
          [610, 640, 17],
          [520, 700, 18],
          [600, 770, 21],
          [440, 820, 20],
          [540, 880, 25],
        ].map(([x, y, size]) => (
          <ellipse cx={x} cy={y} rx={size} ry={size! * 0.36} />
        ))}
      </g>
      <Prop art="fence" stands={[130, 486]} size={[330, 96]} />
      <Prop art="fence" stands={[900, 478]} size={[300, 88]} />
      <Prop art="street-lamp" stands={[205, 524]} size={[80, 270]} />
      <Prop art="postbox" stands={[760, 516]} size={92} />
      <Prop art="flower-bed" stands={[880, 640]} size={[240, 84]} />
      <Prop art="bush" stands={[60, 700]} size={[250, 136]} />
      <Prop art="bush" stands={[960, 880]} size={[320, 175]} colour="#5aad4a" />
      <Prop art="bush" stands={[40, 940]} size={[330, 180]} colour="#5aad4a" />
      {[
        [190, 640, '#fff'],
        [250, 760, '#ffd75e'],
        [150, 800, '#f48aa6'],
        [790, 760, '#fff'],
        [850, 740, '#f48aa6'],
        [760, 860, '#ffd75e'],
        [250, 880, '#fff'],
        [330, 620, '#f48aa6'],
      ].map(([x, y, colour]) => (
        <g transform={`translate(${x} ${y})`}>
          <path
            d="M0 0v20M0 14q-9-2-10-9M0 16q9-2 10-9"
            fill="none"
            stroke="#4d9a3c"
            stroke-width="4"
            stroke-linecap="round"
          />
          {[0, 72, 144, 216, 288].map(turn => (
            <circle cy="-7.5" r="6.2" fill={colour} transform={`rotate(${turn})`} />
          ))}
          <circle r="4.4" fill={colour === '#ffd75e' ? '#f08f3c' : '#ffc23c'} />
        </g>
      ))}
    </g>,
  );

/** The game's name with a magnifying glass. */
export const townLogo = (): Picture =>
  picture(
    700,
    230,
    <g>
      <Prop art="magnifying-glass-tilted-left" at={[640, 56]} size={108} turn={8} />
      <Logo at={[340, 124]} size={152}>
        Lorevine
      </Logo>
    </g>,
  );
