/** How the hub and the win screen show the scenes, and the two games beside them. */
import { type Picture, Prop, picture, Street } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { scene as beach } from '../../level_vomtra_beach/art/scene.tsx';
import { scene as kitchen } from '../../level_vomtra_kitchen/art/scene.tsx';
import { scene as lanterns } from '../../level_vomtra_lanterns/art/scene.tsx';
import { scene as library } from '../../level_vomtra_library/art/scene.tsx';
import { scene as market } from '../../level_vomtra_market/art/scene.tsx';
import { scene as toys } from '../../level_vomtra_toys/art/scene.tsx';
import { type SceneArt, sceneViews } from '../hidden/scene/scene-art.tsx';

const FOLDER = 'Images/levelQd';
const scenes: SceneArt[] = [kitchen, toys, market, beach, library, lanterns];

const named = (number: number, views: { hub: Picture; point: Picture; win?: Picture }) => ({
  [`${FOLDER}/100${number}`]: views.hub,
  [`${FOLDER}/page_100${number}`]: views.point,
  ...(views.win && { [`${FOLDER}/win_100${number}`]: views.win }),
});

const card = (wide: number, high: number, drawing: Child): Picture =>
  picture(
    wide,
    high,
    <g>
      <defs>
        <clipPath id="card">
          <rect width={wide} height={high} rx={Math.min(wide, high) * 0.09} />
        </clipPath>
      </defs>
      <g clip-path="url(#card)">{drawing}</g>
    </g>,
  );

const dog = {
  hub: card(
    570,
    430,
    <g>
      <Street width={570} height={430} horizon={0.7} />
      <Prop art="dog" stands={[170, 370]} size={170} />
      <Prop art="bone" at={[430, 200]} size={120} turn={20} />
      <Prop art="cactus" stands={[420, 370]} size={110} />
    </g>,
  ),
  point: card(76, 76, <Prop art="dog" at={[38, 38]} size={70} />),
};

const Tile = ({ at: [x, y], sign, turn = 0 }: { at: [number, number]; sign: string; turn?: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <rect x="-50" y="-46" width="100" height="104" rx="16" fill="#b98a55" />
    <rect x="-50" y="-54" width="100" height="100" rx="16" fill="#fff6e2" />
    <text y="26" font-size="76" text-anchor="middle" fill="#3b2a22">
      {sign}
    </text>
  </g>
);

const tiles = {
  hub: card(
    570,
    430,
    <g>
      <rect width="570" height="430" fill="#2c4a86" />
      <circle cx="285" cy="250" r="150" fill="#fbe3a0" />
      <circle cx="230" cy="200" r="30" fill="#f0d184" />
      <circle cx="350" cy="300" r="22" fill="#f0d184" />
      <Tile at={[150, 290]} sign="日" turn={-8} />
      <Tile at={[285, 310]} sign="月" turn={4} />
      <Tile at={[425, 280]} sign="明" turn={10} />
    </g>,
  ),
  point: card(
    76,
    76,
    <g transform="translate(38 38) scale(.66)">
      <Tile at={[0, 0]} sign="月" />
    </g>,
  ),
};

export const hiddenScenes: Record<string, Picture> = {
  ...Object.assign({}, ...scenes.map(scene => named(scene.theme.id - 1000, sceneViews(scene)))),
  ...named(7, tiles),
  ...named(8, dog),
};
