import { CloseButton, Fill, Prop, Text, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { BlockInput, Button, Mask, Node, Sprite } from '#engine';
import { Sway } from '#game';
import { AboveAd } from '../../screens/above-ad.ts';
import { Backdrop } from '../../screens/level/hud.tsx';
import { pageSize } from '../shared/parts.tsx';
import { MiniGameView } from './mini_game.ts';

interface TurnProps extends PartProps {
  sign: 'back' | 'next';
  click: string;
}

const Turn = ({ sign, click, ...node }: TurnProps) => (
  <Node {...node} size={[104, 104]}>
    <Sprite frame={`round-button:${sign}:104`} />
    <Button transition="scale" pressedScale={0.94} clicks={[click]} greyWhenOff margin={16} />
  </Node>
);

/** Seen where no game lies. */
const BareTable = () => (
  <Node name="table" color="#d9a066" size={pageSize}>
    <Sprite frame="plain:white" type="sliced" />
    <Prop name="cat" art="black-cat" at={[0, 40]} size={220}>
      <Sway angle={2} seconds={2.4} />
    </Prop>
    <Text name="words" text="" letters={34} at={[0, -130]} size={[600, 60]} />
  </Node>
);

export default (
  <Node name="mini_game" size={[750, 1334]}>
    <MiniGameView />
    <Fill />
    <BlockInput />
    <Backdrop bandAt={552} />
    <Node name="room" size={[750, 1334]}>
      <AboveAd belowNotch needs={1200} />
      <Node name="sheet" at={[0, 64]} size={pageSize}>
        <Mask />
        <BareTable />
        <Node name="miniNode" size={pageSize} />
      </Node>
      <Node name="frame" at={[0, 64]} size={pageSize}>
        <Sprite frame="scene-frame:cream:120" type="sliced" />
      </Node>
      <CloseButton name="btn_back" size={88} click="closeGame" at={[-309, -530]} />
      <Node name="buttonNode" at={[0, -530]}>
        <Turn name="img_left" sign="back" click="leftOnClick" at={[-170, 0]} />
        <Title name="number" text="" letters={44} />
        <Turn name="img_right" sign="next" click="rightOnClick" at={[170, 0]} />
      </Node>
    </Node>
  </Node>
);
