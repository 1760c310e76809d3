/** A basket for a picnic, on its cloth in the garden. */
import {
  darker,
  Garden,
  type Picture,
  person,
  picture,
  prop,
  type SkeletonSource,
  scene,
  sceneSize,
  spare,
} from '#art';
import { fruitFace, fruitShadow } from './art/fruit.tsx';
import { fruit } from './fruit.ts';

const straw = '#d9a35c';

/** Over and under, one row against the next. */
const Weave = ({ width, height }: { width: number; height: number }) => (
  <g>
    {Array.from({ length: Math.ceil(height / 22) }, (_, row) =>
      Array.from({ length: Math.ceil(width / 76) + 1 }, (_, column) => (
        <g transform={`translate(${column * 76 - (row % 2) * 38} ${row * 22})`}>
          <rect width="70" height="20" rx="10" fill="#d9a35c" />
          <rect x="6" y="3" width="58" height="7" rx="3.5" fill="#ecc389" />
        </g>
      )),
    )}
  </g>
);

const body = 'M6 30h668l-54 236q-4 22-28 22H88q-24 0-28-22z';

export const skeletons = {
  girl: person({
    look: 'littleGirl',
    height: 300,
    animations: {
      daiji: ['hips', 'happy', 'idle'],
      shuohua: 'talkHappy',
      yaotou: 'shakeHead',
      huanhu: 'cheer',
      jingxia: 'startled',
    },
  }),
} satisfies Record<string, SkeletonSource>;

export default {
  ...Object.fromEntries(
    fruit.flatMap(({ name, art }) => [
      [`image/${name}`, fruitFace(art)],
      [`shadow/${name}`, fruitShadow(art)],
    ]),
  ),
  'image/ant': prop('ant', 84, { flip: true }),
  'image/garden': scene(
    <g transform={`translate(0 ${-spare})`}>
      <Garden {...sceneSize} horizon={0.52}>
        <ellipse cx="375" cy="1060" rx="420" ry="120" fill="#f3f7ef" />
        <defs>
          <clipPath id="cloth">
            <ellipse cx="375" cy="1056" rx="400" ry="106" />
          </clipPath>
        </defs>
        <ellipse cx="375" cy="1056" rx="400" ry="106" fill="#ffffff" />
        <g fill="#ee8f86" opacity=".55" clip-path="url(#cloth)">
          {[-300, -180, -60, 60, 180, 300].map(x => (
            <rect x={375 + x - 24} y="940" width="48" height="230" />
          ))}
        </g>
      </Garden>
    </g>,
  ),
  'image/handle': picture(
    620,
    560,
    <g fill="none">
      <path d="M20 556C-10 120 180 14 310 14s320 106 290 542" stroke={darker(straw, 0.3)} stroke-width="28" />
      <path d="M20 556C-10 120 180 14 310 14s320 106 290 542" stroke={straw} stroke-width="18" />
    </g>,
  ),
  /** Tissue paper, before which the fruit is seen well. */
  'image/paper': picture(
    600,
    500,
    <g>
      <path
        d="M6 500C-6 400 24 300 60 290c-10-70 40-150 90-150C150 60 230 10 300 12s150 48 150 128c50 0 100 80 90 150 36 10 66 110 54 210z"
        fill="#f1e6d2"
      />
      <path
        d="M26 500C14 410 44 320 80 306c-8-70 36-140 88-142C168 84 240 34 300 36s132 48 132 128c52 2 96 72 88 142 36 14 66 104 54 194z"
        fill="#fffaf0"
      />
    </g>,
  ),
  'image/basket': picture(
    680,
    292,
    <g>
      <defs>
        <clipPath id="basket">
          <path d={body} />
        </clipPath>
      </defs>
      <path d={body} fill={darker(straw, 0.35)} />
      <g clip-path="url(#basket)">
        <Weave width={680} height={292} />
        <path d="M0 200h680v92H0z" fill="#7a4a1c" opacity=".16" />
      </g>
      <rect y="4" width="680" height="46" rx="22" fill={darker(straw, 0.3)} />
      <rect y="2" width="680" height="38" rx="19" fill="#edc383" />
    </g>,
  ),
} satisfies Record<string, Picture>;
