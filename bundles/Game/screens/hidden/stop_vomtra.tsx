import type { PropName } from '#art';
import { Dialog, Prop, TextButton } from '#art/parts';
import { Node, ProgressBar, RichText, Skeleton, Sprite } from '#engine';
import { stop_vomtra as Stop } from './stop_vomtra.ts';

interface SwitchProps {
  name: string;
  art: PropName;
  x: number;
}

const Switch = ({ name, art, x }: SwitchProps) => (
  <Node name={name} at={[x, -54]} size={[108, 108]}>
    <Sprite frame="badge:blue:108" />
    <Prop name="icon" art={art} size={62} at={[0, 4]} />
    <Prop name="off" art="prohibited" size={84} at={[0, 4]} />
  </Node>
);

export default (
  <Node name="stop_vomtra" size={[750, 1334]}>
    <Stop />
    <Dialog title="游戏暂停" size={[700, 780]} colour="blue" closes={false}>
      <Node name="node_pro_bg" at={[0, 200]} size={[620, 46]}>
        <ProgressBar bar="pro_fill" />
        <Sprite frame="progress-track:brown:620x46" type="sliced" />
        <Node name="pro_fill" size={[604, 32]}>
          <Sprite frame="progress-fill:gold:604x32" type="filledAcross" />
        </Node>
        <Node name="sp_xiaoren" at={[-300, 16]} size={[60, 110]} anchor={[0.5, 0]}>
          <Skeleton data="seeker" animation="sp_xiaoren_daiji" />
        </Node>
      </Node>
      <Node name="node_info" at={[0, 96]}>
        <RichText text="" size={38} />
      </Node>
      <Switch name="btn_music" art="musical-notes" x={-170} />
      <Switch name="btn_sound" art="speaker-high-volume" x={0} />
      <Switch name="btn_shake" art="vibration-mode" x={170} />
      <TextButton name="btn_close" text="继续挑战" size={[420, 112]} at={[0, -186]} />
      <TextButton name="btn_exit" text="退出挑战" colour="cream" size={[340, 96]} at={[0, -304]} />
    </Dialog>
  </Node>
);
