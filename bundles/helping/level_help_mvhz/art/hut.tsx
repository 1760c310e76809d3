/** A hut that only its window lets the wind into, and the bed in it. */
import { darker, Hut, lighter, Prop, Shadow, scene } from '#art';

const wood = '#9a6a42';
const straw = '#e6c06a';

const Bed = () => (
  <g>
    <Shadow at={[572, 778]} radius={190} height={40} opacity={0.3} />
    <path d="M404 640h26v140h-26zM716 640h26v140h-26z" fill={darker(wood, 0.34)} />
    <path d="M404 590h22v190h-22zM716 620h22v160h-22z" fill={wood} />
    <path d="M404 590h7v190h-7zM716 620h7v160h-7z" fill={lighter(wood, 0.2)} />
    <path d="M416 668q8-22 40-20 110-12 230 0 34-2 40 20v30H416z" fill={darker(straw, 0.12)} />
    <path d="M424 664q10-14 36-12 110-10 222 0 26-2 34 12z" fill={lighter(straw, 0.2)} />
    <path
      d="M440 690l-12 18M482 692l6 22M530 690l-8 20M610 692l10 20M664 690l-4 24M700 688l10 18"
      stroke={straw}
      stroke-width="6"
      stroke-linecap="round"
    />
    <path d="M408 694h328v40H408z" fill={darker(wood, 0.2)} />
    <path d="M408 694h328v32H408z" fill={wood} />
    <path d="M410 697h324M440 714h90M566 712h120" stroke={lighter(wood, 0.16)} stroke-width="4" />
    <Prop art="pillow" at={[466, 642]} size={[110, 62]} turn={-4} />
  </g>
);

export const hut = scene(
  <g>
    <Hut colour="#c9976a" />
    <Prop art="spider-web" at={[706, 56]} size={110} />
    <Prop art="rope-coil" at={[690, 420]} size={74} />
    <Bed />
  </g>,
);
