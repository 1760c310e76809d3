/** Things that are dragged out of slots; the slots scroll sideways. */
import { Title } from '#art/parts';
import { Mask, Node, ScrollView, Sprite } from '#engine';
import { NodeDragComNew1, TrayRow } from '../script/index.ts';
import { Outlined } from './area.tsx';

export interface TrayPiece {
  name: string;
  frame: string;
  /** Stands on it in the tray. */
  title?: string;
  /** Not in the tray from the start. */
  comesLater?: boolean;
}

interface TrayProps {
  /** Of the node that holds the slots. */
  name: string;
  pieces: readonly TrayPiece[];
  /** Of a slot. */
  size: number;
  gap: number;
  /** Of its middle below the scene. */
  depth?: number;
}

/** Its slots and their pieces bear the pieces' names. */
export const Tray = ({ name, pieces, size, gap, depth = 74 }: TrayProps) => (
  <>
    <Node name="trayFrame" at={[0, -depth]} size={[750, 136]}>
      <Mask />
      <ScrollView horizontal vertical={false} content={name} takesTouches={false} />
      <Node name={name} anchor={[0, 0.5]} size={[750, 136]}>
        <TrayRow spacingX={gap} padding={{ left: gap * 1.5, right: gap * 1.5 }} resize />
        {pieces.map(({ name, frame, title, comesLater }) => (
          <Node name={name} size={[size, size]} active={!comesLater}>
            <Sprite frame="slot:full" type="sliced" />
            <Outlined size={[size, size]} />
            <Node name={name} size={[size - 26, size - 26]} at={[0, 2]}>
              <Sprite frame={frame} />
              <NodeDragComNew1 dragParent="tray_layer" dragEndEvents="dragPropEnd" />
              {title && <Title name="name" text={title} letters={27} at={[0, 21 - size / 2]} size={[size - 6, 36]} />}
            </Node>
          </Node>
        ))}
      </Node>
    </Node>
    <TrayLayer />
  </>
);

/** What is taken out of a tray hangs here: over the picture, its frame and its words. */
export const TrayLayer = () => <Node name="tray_layer" />;
