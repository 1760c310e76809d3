import { Node } from '#engine';
import { CardSheet, ChangeButton } from './card-screen.tsx';
import { levelEnter as LevelEnter } from './levelEnter.ts';

export default (
  <Node name="levelEnter" size={[750, 1334]}>
    <LevelEnter />
    <CardSheet>
      <ChangeButton name="btn_change" video={false} />
      <ChangeButton name="btn_video_change" video />
    </CardSheet>
  </Node>
);
