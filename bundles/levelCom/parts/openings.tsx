/** Doors, curtains and lids that open, with somebody behind them: see `Opening`. */
import type { ControlStyle } from '#art/controls/index';
import { Prop, Shadow } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { hole } from '#art/props/door-hole';
import type { DoorName } from '#art/props/drawn';
import { Mask, Node, Sprite } from '#engine';
import { Opening } from '../script/index.ts';

type ViewBeyond = ControlStyle<'beyond'>;

interface OpensProps extends PartProps {
  name: string;
  /** From the start, 0 to 1. */
  open?: number;
}

interface DoorwayProps extends OpensProps {
  art?: DoorName;
  beyond?: ViewBeyond;
}

const DOORWAY: Size = [212, 400];

/** Stands on the floor. `children` are behind it, their feet at y 0; through its `Opening` it opens, or is ajar. */
export const Doorway = ({ art = 'wooden-door', beyond = 'dark', open = 0, children, ...node }: DoorwayProps) => {
  const { width, height } = hole;
  return (
    <Node {...node} size={DOORWAY} anchor={[0.5, 0]}>
      <Opening share={open} leaves={[`${node.name}/beyond/leaf`]} />
      <Node name="beyond" size={[width, height]} anchor={[0.5, 0]}>
        <Mask />
        <Node name="view" size={[width, height]} anchor={[0.5, 0]}>
          <Sprite frame={`beyond:${beyond}`} />
        </Node>
        {children}
        <Prop name="leaf" art={`${art}-leaf`} at={[-width / 2, 0]} anchor={[0, 0]} size={[width, height]} />
      </Node>
      <Prop name="frame" art={`${art}-frame`} anchor={[0.5, 0]} size={DOORWAY} />
    </Node>
  );
};

interface CurtainsProps extends OpensProps {
  size?: Size;
  colour?: ControlStyle<'curtain'>;
}

/** Hang from their rod. `children` are behind them: where the hem is high, their shoes look out. */
export const Curtains = ({ open = 0, size = [340, 420], colour = 'red', children, ...node }: CurtainsProps) => {
  const half: Size = [size[0] / 2, size[1]];
  const leaf = (
    <Node name="leaf" size={half} anchor={[0, 1]}>
      <Sprite frame={`curtain:${colour}`} />
    </Node>
  );
  return (
    <Node {...node} size={size} anchor={[0.5, 1]}>
      <Opening share={open} whenOpen={0.3} leaves={[`${node.name}/left/leaf`, `${node.name}/right/leaf`]} />
      {children}
      <Node name="left" at={[-half[0], 0]}>
        {leaf}
      </Node>
      <Node name="right" at={[half[0], 0]} scale={[-1, 1]}>
        {leaf}
      </Node>
      <Node name="rod" size={[size[0] + 40, 24]}>
        <Sprite frame="curtain-rod" />
      </Node>
    </Node>
  );
};

/** Its lid opens and shuts; `children` sit in the bowl, or come out of it. */
export const LidToilet = ({ open = 0, children, ...node }: OpensProps) => (
  <Node {...node} size={[130, 190]} anchor={[0.5, 0]}>
    <Opening share={open} leaves={[`${node.name}/lid`]} along="scaleY" whenShut={-0.4} whenOpen={1} />
    <Shadow name="shadow" width={130} at={[0, 4]} />
    <Prop name="bowl" art="toilet" anchor={[0.5, 0]} />
    {children}
    <Prop name="lid" art="toilet-lid" at={[0, 100]} anchor={[0.5, 0]} size={[104, 94]} />
  </Node>
);
