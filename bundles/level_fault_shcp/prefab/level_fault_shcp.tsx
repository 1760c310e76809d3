import { Title } from '#art/parts';
import { FillTray, Outline } from '#bundles/levelCom/parts';
import { Node } from '#engine';
import { inScene, ScenePicture, TopLayer } from '#game/parts';
import { DragFillLevel as Level } from '#levelCom';
import { menu, order } from '../menu.ts';

const at = inScene();

/** Each dish stands beside the sign of its home town. */
export default (
  <Node name="level_fault_shcp" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/table">
      <Node name="bgNode">
        {menu.map(({ name, frame, place }) => (
          <Outline name={name} frame={frame} at={at(...place)} size={128} />
        ))}
      </Node>
      <Node name="signs">
        {menu.map(({ name, home, place: [x, y] }) => (
          <Title name={`home_${name}`} text={home} letters={29} edge="#7c1f24" at={at(x, y + 62)} />
        ))}
      </Node>
    </ScenePicture>
    <FillTray pieces={order} size={116} />
    <Node name="drag_layer" />
    <TopLayer />
  </Node>
);
