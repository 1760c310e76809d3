import { Node, Sprite } from '#engine';
import { Liquid } from '../water/liquid.ts';
import { Stream } from '../water/stream.ts';
import { tube } from '../water/tube.ts';
import { vessel as Vessel } from './vessel.ts';

const { width, height, floor } = tube;

/** `look` turns about a corner of its upper edge; all in it is measured from there. */
export default (
  <Node name="vessel" size={[width, height]}>
    <Vessel />
    <Node name="look">
      <Node name="glass">
        <Node name="back" at={[0, -height / 2]} size={[width, height]}>
          <Sprite frame="image/glassBack" />
        </Node>
        <Node name="liquid" at={[0, floor - height]} z={1}>
          <Liquid />
        </Node>
        <Node name="stream" z={2}>
          <Stream />
        </Node>
        <Node name="front" at={[0, -height / 2]} size={[width, height]} z={3}>
          <Sprite frame="image/glassFront" />
        </Node>
      </Node>
    </Node>
  </Node>
);
