import { Prop, Title } from '#art/parts';
import { BlockInput, Node, Skeleton, Sprite, Widget } from '#engine';
import { Drift, Sway } from '#game';
import { loading as Loading } from './loading.ts';

export default (
  <Node name="loading" size={[750, 1334]}>
    <Loading />
    <BlockInput />
    <Node name="cover" size={[750, 1334]}>
      <Sprite frame="cover" />
      <Widget left={0} right={0} top={0} bottom={0} />
    </Node>
    <Node name="road" at={[0, 40]} size={[520, 220]}>
      <Node name="runner" at={[-30, -70]}>
        <Skeleton data="searcher" animation="run" />
      </Node>
      <Prop name="glass" art="magnifying-glass-tilted-left" at={[130, 20]} size={120}>
        <Sway y={16} angle={12} seconds={1.4} />
      </Prop>
    </Node>
    <Node name="track" at={[0, -110]} size={[480, 40]}>
      <Sprite frame="progress-track:brown:80x40" type="sliced" />
      <Node name="img_light_pro" size={[468, 28]}>
        <Sprite frame="progress-fill:gold:468x28" type="filledAcross" fillRange={0} />
      </Node>
    </Node>
    <Title name="words" text="加载中…" letters={36} at={[0, -176]} />
  </Node>
);
