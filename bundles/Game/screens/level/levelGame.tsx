import { Fill, SignButton } from '#art/parts';
import { Node, Sprite, Widget } from '#engine';
import { AboveLevel, Backdrop } from './hud.tsx';
import { DifferenceLayout, FaultLayout, FullLayout, HelpLayout, ProgressLayout, WaterLayout } from './layouts.tsx';
import { levelGame as LevelGame } from './levelGame.ts';
import { ComboDisplay, HintHand, HintMark, HitMark, MissMark, PenaltyMark, PenMark } from './templates.tsx';

/** A plus while the scene is small, a minus while it is large. */
const ZoomButton = () => (
  <Node name="btn_scale" size={[72, 72]}>
    {(['plus', 'minus'] as const).map(sign => (
      <Node name={sign} size={[72, 72]}>
        <Sprite frame={`round-button:${sign}:72`} />
      </Node>
    ))}
  </Node>
);

export default (
  <Node name="levelGame" size={[750, 1334]}>
    <LevelGame />
    <Fill />
    <Backdrop />
    <HelpLayout />
    <Node name="node_level" size={[750, 1334]}>
      <Fill />
    </Node>
    <FaultLayout />
    <FullLayout />
    <ProgressLayout />
    <DifferenceLayout />
    <WaterLayout />
    <ZoomButton />
    <AboveLevel>
      <SignButton name="btn_info" sign="menu" size={60}>
        <Widget centerX={330} centerY="-27%" />
      </SignButton>
    </AboveLevel>
    <ComboDisplay />
    <PenMark />
    <HintMark />
    <HitMark />
    <MissMark />
    <PenaltyMark />
    <Node name="node_ani" size={[750, 1334]}>
      <Fill />
    </Node>
    <Node name="img_icon" size={[72, 72]}>
      <Sprite />
    </Node>
    <HintHand />
  </Node>
);
