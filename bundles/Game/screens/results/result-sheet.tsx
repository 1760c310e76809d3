/** What the four result screens stand on. */
import { Fill, Panel, Ribbon, TextButton } from '#art/parts';
import { Node, Particles, Skeleton, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { Sway } from '#game';
import { AboveAd } from '../above-ad.ts';

/** Shreds of paper from a popper, up and towards the middle. */
export const Popper = ({ side }: { side: -1 | 1 }) => (
  <Node name={side < 0 ? 'popper_left' : 'popper_right'} at={[side * 306, 316]}>
    <Node name="shreds" size={[30, 30]} at={[side * -30, 40]}>
      <Particles
        frame="plain:white"
        colors={['#ee5f5b', '#ffc23c', '#5cc46a', '#4fa3e3', '#8d6be0', '#f58bb0']}
        size={[12, 22]}
        endScale={0.8}
        amount={46}
        seconds={0.25}
        life={[1.4, 2.6]}
        speed={[420, 1150]}
        direction={side < 0 ? [52, 88] : [92, 128]}
        gravity={-720}
        spin={[-420, 420]}
      />
    </Node>
    <Node name="popper" size={[112, 112]} scale={[-side, 1]}>
      <Sprite frame="prop:party-popper" />
    </Node>
  </Node>
);

const Spectator = ({ name, data, x }: { name: string; data: string; x: number }) => (
  <Node name={name} at={[x, 116]}>
    <Skeleton data={data} />
  </Node>
);

interface ResultSheetProps {
  won: boolean;
  title: string;
  height: number;
  /** A feed ad lies below. */
  hasAd?: boolean;
  children?: Child;
}

/** In the middle of the screen, the spectators above it and the buttons below it included. */
const placeOf = (height: number) => (height - 600) / 2;

/** `children` count from the ribbon's place, 270 above the middle. */
export const ResultSheet = ({ won, title, height, hasAd, children }: ResultSheetProps) => (
  <>
    <Fill />
    <Node name="veil" size={[750, 1334]}>
      <Sprite frame={won ? 'triumph' : 'night'} />
      <Fill />
    </Node>
    {won && (
      <Node name="light" at={[0, 280]} size={[1200, 1200]} opacity={120}>
        <Sprite frame="rays:gold" />
        <Sway angle={14} seconds={16} />
      </Node>
    )}
    <Node name="room" size={[750, 1334]}>
      {hasAd && <AboveAd ad="feed" needs={1250} />}
      <Node name="node_board" at={[0, placeOf(height)]}>
        <Spectator name="sk_friend" data="friend" x={126} />
        <Spectator name="sk_ani" data="winner" x={-118} />
        <Panel name="sheet" size={[620, height]} at={[0, 270 - height / 2]} />
        <Ribbon name="title" text={title} colour={won ? 'red' : 'blue'} size={[690, 128]} at={[0, 270]} />
        {won && [<Popper side={-1} />, <Popper side={1} />]}
        {children}
      </Node>
    </Node>
  </>
);

/** The way on, and below it the way back. */
export const ResultButtons = ({ y, children }: { y: number; children: Child }) => (
  <Node name="node_down" at={[0, y]} size={[400, 240]}>
    {children}
    <TextButton name="btn_close" text="返回" colour="cream" size={[220, 84]} at={[0, -92]} />
  </Node>
);

export const BigButton = ({ name, text, children }: { name: string; text: string; children?: Child }) => (
  <TextButton name={name} text={text} colour="green" size={[368, 124]} at={[0, 30]}>
    {children}
  </TextButton>
);
