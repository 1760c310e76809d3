import { Fill, Prop, Text } from '#art/parts';
import { Button, Layout, Node, Sprite, Widget } from '#engine';
import { vit as Vit } from './vit.ts';

interface PillProps {
  name: string;
  art: 'high-voltage' | 'light-bulb';
  width: number;
  /** The whole pill is its button, since a finger is larger than a plus. */
  more: string;
  children: unknown;
}

const Pill = ({ name, art, width, more, children }: PillProps) => (
  <Node name={name} size={[width, 56]}>
    <Sprite frame="counter:dark:112x56" type="sliced" />
    <Prop name="icon" art={art} at={[24 - width / 2, 0]} size={66} />
    {children as never}
    <Node name={more} size={[width + 20, 92]}>
      <Button transition="scale" pressedScale={0.85} target={`${more}/plus`} />
      <Node name="plus" at={[width / 2 - 26, 0]} size={[50, 50]}>
        <Sprite frame="round-button:plus" />
      </Node>
    </Node>
  </Node>
);

export default (
  <Node name="vit" size={[750, 1334]}>
    <Vit />
    <Fill />
    <Node name="node_layOut" size={[0, 56]} anchor={[0, 0.5]}>
      <Widget when="manual" />
      <Layout spacingX={26} resize />
      <Pill name="node_vitbg" art="high-voltage" width={252} more="btn_add_vit">
        <Text name="lab_vit" text="0" letters={36} colour="#ffffff" at={[-46, 0]} size={[54, 46]} />
        <Text name="lab_vit_downT" text="已满" letters={26} colour="#ffe680" at={[24, 0]} size={[78, 40]} />
        <Node name="node_endless" at={[-4, 0]} size={[78, 44]} active={false}>
          <Sprite frame="endless" />
        </Node>
      </Pill>
      <Pill name="node_hintbg" art="light-bulb" width={162} more="btn_add_hint">
        <Text name="lab_hint" text="0" letters={36} colour="#ffffff" at={[-6, 0]} size={[56, 46]} />
      </Pill>
    </Node>
  </Node>
);
