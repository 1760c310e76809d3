import { Fill, Prop, Title } from '#art/parts';
import { BlockInput, ColorBox, Node } from '#engine';
import { Turning } from './turning.ts';

/** Covers the screen while a scene loads. */
export default (
  <Node name="VQLoading" size={[750, 1334]}>
    <Fill />
    <BlockInput />
    <Node name="shade" size={[750, 1334]} color="#2a1428" opacity={170}>
      <Fill />
      <ColorBox />
    </Node>
    <Prop name="glass" art="magnifying-glass-tilted-left" size={130} at={[0, 40]}>
      <Turning />
    </Prop>
    <Title text="加载中…" letters={38} at={[0, -70]} />
  </Node>
);
