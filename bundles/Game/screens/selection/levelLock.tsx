import { Dialog, Text, TextButton, Title } from '#art/parts';
import { Node, Skeleton } from '#engine';
import { AboveAd } from '../above-ad.ts';
import { levelLock as LevelLock } from './levelLock.ts';

export default (
  <Node name="levelLock" size={[750, 1334]}>
    <LevelLock />
    <Node name="room" size={[750, 1334]}>
      <AboveAd ad="feed" needs={1000} />
      <Dialog title="提前体验" size={[620, 760]} colour="purple">
        <Node name="padlock" at={[0, 186]} scale={1.4}>
          <Skeleton data="padlock" animation="daiji" />
        </Node>
        <Node name="node_all" at={[0, 38]}>
          <Text text="24小时内该系列关卡" letters={36} at={[0, 34]} />
          <Text text="全部解锁" letters={48} colour="#e0524e" at={[0, -22]} />
          <Text text="（观看3次视频）" letters={30} colour="#a9805f" at={[0, -72]} />
        </Node>
        <Text name="node_one" text={'观看一次视频即\n可提前体验该关卡'} letters={45} at={[0, 10]} />
        <TextButton
          name="btn_video_all"
          text="全部解锁"
          colour="gold"
          size={[500, 108]}
          icon="clapper-board"
          spare={64}
          at={[0, -132]}
        >
          <Title name="lab_video_count" text="0/3" letters={36} colour="#ffffff" at={[198, 7]} />
        </TextButton>
        <TextButton
          name="btn_video_once"
          text="解锁本关"
          colour="green"
          size={[500, 108]}
          icon="clapper-board"
          // Its words stand below those of the other button.
          spare={64}
          at={[0, -258]}
        />
        <Text name="patience" text="通过上一关自动解锁" letters={28} colour="#a9805f" at={[0, -340]} />
      </Dialog>
    </Node>
  </Node>
);
