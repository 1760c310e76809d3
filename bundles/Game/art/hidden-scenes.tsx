/** How the hub and the win screen show the scenes, and the two games beside them. */
import { type Picture, Prop, Street } from '#art';
import { scene as beach } from '../../hidden/level_vomtra_beach/art/scene.tsx';
import { scene as kitchen } from '../../hidden/level_vomtra_kitchen/art/scene.tsx';
import { scene as lanterns } from '../../hidden/level_vomtra_lanterns/art/scene.tsx';
import { scene as library } from '../../hidden/level_vomtra_library/art/scene.tsx';
import { scene as market } from '../../hidden/level_vomtra_market/art/scene.tsx';
import { scene as toys } from '../../hidden/level_vomtra_toys/art/scene.tsx';
import { hubCard, pointCard } from '../../puzzles/level_tarvu/art/card.tsx';
import { card, type SceneArt, sceneViews } from '../screens/hidden/scene/scene-art.tsx';

const FOLDER = 'Images/levelQd';
const scenes: SceneArt[] = [kitchen, toys, market, beach, library, lanterns];

const named = (number: number, views: { hub: Picture; point: Picture; win?: Picture }) => ({
  [`${FOLDER}/100${number}`]: views.hub,
  [`${FOLDER}/page_100${number}`]: views.point,
  ...(views.win && { [`${FOLDER}/win_100${number}`]: views.win }),
});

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

const tiles = { hub: card(570, 430, hubCard), point: card(76, 76, pointCard) };

export const hiddenScenes: Record<string, Picture> = {
  ...Object.assign({}, ...scenes.map(scene => named(scene.theme.id - 1000, sceneViews(scene)))),
  ...named(7, tiles),
  ...named(8, dog),
};
