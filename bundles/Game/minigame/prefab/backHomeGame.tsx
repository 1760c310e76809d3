/*
 * Lays out a page with a dog and a cat below and two homes above. Each animal's home, marked by
 * the same letter, lies on the opposite side, so straight ways would cross. The hand shows the
 * dog's way, from its place to just below endNodeA, and the hearts are hidden at first.
 */
import { Prop } from '#art/parts';
import { Graphics, Node } from '#engine';
import { Sway } from '#game';
import { backHomeGame as BackHomeGame } from '../path/back-home-game.ts';
import { Background, Hand, PageTitle, pageSize } from '../shared/parts.tsx';

export default (
  <Node name="backHomeGame" size={pageSize}>
    <BackHomeGame />
    <Background art="path/country" />
    <Prop name="endNodeA" art="house-with-garden" at={[200, 230]} size={190} />
    <Prop name="endNodeB" art="houses" at={[-210, 240]} size={170} />
    <Node name="graphicsA" size={pageSize}>
      <Graphics />
    </Node>
    <Prop name="startNodeA" art="guide-dog" at={[-200, -380]} size={140} />
    <Node name="graphicsB" at={[210, -300]} size={[170, 170]}>
      <Prop name="startNodeB" art="black-cat" size={130}>
        <Sway angle={3} seconds={2.5} />
      </Prop>
    </Node>
    <Prop name="love" art="two-hearts" at={[200, 350]} size={100} active={false} />
    <Hand
      way={[
        [-200, -380],
        [-120, -60],
        [200, 200],
      ]}
      seconds={1.2}
    />
    <PageTitle text="天黑了，给小狗画条回家的路" />
  </Node>
);
