import { Prop, Text, TextButton, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { Sway } from '#game';
import { DialogAboveAd } from '../dialog-above-ad.tsx';
import { vitGetEndless as VitGetEndless } from './vitGetEndless.ts';

export default (
  <Node name="vitGetEndless" size={[750, 1334]}>
    <VitGetEndless />
    <DialogAboveAd title="无限体力" size={[620, 700]} colour="purple">
      <Node name="glow" at={[0, 104]} size={[420, 420]}>
        <Sprite frame="glow:gold" />
        <Sway scale={0.06} seconds={2.4} />
      </Node>
      <Prop name="prize" art="high-voltage" at={[-58, 112]} size={190}>
        <Sway y={8} seconds={1.8} />
      </Prop>
      <Node name="endless" at={[84, 62]} size={[150, 85]}>
        <Sprite frame="endless" />
        <Sway y={8} seconds={1.8} phase={0.2} />
      </Node>
      <Node name="node_offer">
        <Text text="观看3次视频可获得无限体力" letters={36} at={[0, -70]} />
        <Text text="（每日0点清除）" letters={28} colour="#a9805f" at={[0, -116]} />
        <TextButton
          name="btn_video"
          text="看视频"
          colour="green"
          size={[440, 116]}
          icon="clapper-board"
          spare={70}
          at={[0, -216]}
        >
          <Title name="lab_video_count" text="0/3" letters={36} colour="#ffe680" at={[160, 8]} />
        </TextButton>
        <Text name="lab_wait" text="" letters={28} colour="#a9805f" at={[0, -306]} />
      </Node>
      <Node name="node_reached" active={false}>
        <Text text="今天体力无限，尽情玩吧！" letters={40} at={[0, -130]} />
        <Text text="（到今晚0点为止）" letters={28} colour="#a9805f" at={[0, -188]} />
      </Node>
    </DialogAboveAd>
  </Node>
);
