/** For a `HelpLevel`. */
import type { PropName } from '#art';
import { Progress, Prop, Text, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { BESIDE_SCENE, UnderScene } from '#game/parts';
import { CountdownBar, GoalBoard, MoodMeter, NumScrollEffect, Purse, SpriteEx } from '../script/index.ts';
import { Tray, type TrayPiece } from './tray.tsx';

const SIDE_BY_SIDE = 6;

interface HelpTrayProps {
  /** Six of them stand side by side. Of more, the sixth is cut in half, which shows that the tray slides. */
  props: readonly TrayPiece[];
  /** Of points that make somebody happy; left out, there is no meter. */
  target?: number;
  /** What the points measure. */
  feeling?: string;
  /** In the place of the meter. */
  children?: Child;
}

/** From the saddest to the happiest. */
const faces: PropName[] = ['crying-face', 'pensive-face', 'slightly-smiling-face', 'grinning-face-with-big-eyes'];

/** Under the scene: what there is to help with, and how well it goes. */
export const HelpTray = ({ props, target, feeling = '心情', children }: HelpTrayProps) => (
  <UnderScene>
    {target && (
      <Node name="mood" at={[0, -168]}>
        <MoodMeter bar="moodBar" face="moodFace" gain="moodGain" target={target} />
        <Text name="caption" text={feeling} letters={34} at={[-246, 0]} />
        <Progress name="moodBar" size={[380, 38]} colour="red" />
        <Node name="moodFace" at={[228, 0]} size={[60, 60]}>
          <SpriteEx spriteFrames={faces.map(face => `prop:${face}`)} />
        </Node>
      </Node>
    )}
    {children}
    <Tray
      name="tray"
      pieces={props}
      size={112}
      gap={props.filter(prop => !prop.comesLater).length > SIDE_BY_SIDE ? 20 : 10}
      depth={target || children ? undefined : BESIDE_SCENE / 2}
    />
  </UnderScene>
);

const GOALS_WIDTH = 720;

/** What has to be done, in any order: short words by names. In a `<HelpTray>` without a meter. */
export const Goals = ({ goals }: { goals: Readonly<Record<string, string>> }) => {
  const width = GOALS_WIDTH / Object.keys(goals).length;
  return (
    <Node name="goals" at={[0, -168]}>
      <GoalBoard />
      {Object.entries(goals).map(([name, words], i) => (
        <Node name={name} at={[(i + 0.5) * width - GOALS_WIDTH / 2, 0]} size={[width, 50]}>
          <Node name="box" at={[26 - width / 2, 0]} size={[38, 38]}>
            <Sprite frame="slot:full" type="sliced" />
          </Node>
          <Prop name="yes" art="check-mark-button" at={[26 - width / 2, 0]} size={44} active={false} />
          <Text name="words" text={words} letters={28} at={[24, 0]} size={[width - 54, 40]} />
        </Node>
      ))}
    </Node>
  );
};

/** In the scene, over whoever gets happier. */
export const MoodGain = (node: PartProps) => (
  <Node {...node} name="moodGain" active={false}>
    <Prop name="heart" art="red-heart" at={[-52, 0]} size={56} />
    <Title name="points" text="" letters={68} colour="#ffe14d" edge="#b8322c" at={[28, 0]} />
  </Node>
);

const WAY = 464;

interface TimeLeftProps extends PartProps {
  /** What happens when it has run out. */
  text: string;
  fills?: boolean;
  neverWaits?: boolean;
}

/** Time for one task, hidden until it runs. */
export const TimeLeft = ({ text, fills = false, neverWaits = false, ...node }: TimeLeftProps) => (
  <Node {...node} name="timeLeft" active={false}>
    <CountdownBar bar="timeBar" marker="timeMarker" way={WAY} fills={fills} neverWaits={neverWaits} />
    <Title name="caption" text={text} letters={32} at={[0, 46]} />
    <Progress name="timeBar" size={[WAY + 12, 34]} colour="red" progress={1} />
    <Prop name="timeMarker" art="alarm-clock" at={[WAY / 2, 0]} size={58} />
  </Node>
);

/** Money that goes down, with what it is for; what is paid rises from it. */
export const MoneyLeft = ({ text, ...node }: PartProps & { text: string }) => (
  <Node {...node} name="moneyLeft">
    <Purse counter="amount" gain="moneyChange" />
    <Title name="caption" text={text} letters={32} at={[-70, 0]} />
    <Title name="amount" text="0" letters={48} at={[70, 0]}>
      <NumScrollEffect />
    </Title>
    <Title name="moneyChange" text="" letters={52} colour="#ffe14d" edge="#b8322c" at={[70, 50]} active={false} />
  </Node>
);

/** For `showHow`; belongs into the `<TopLayer>`. */
export const ShowingHand = () => (
  <Node name="showingHand" active={false}>
    <Node name="thing" size={[86, 86]}>
      <Sprite />
    </Node>
    <Prop name="finger" art="backhand-index-pointing-up" at={[16, -56]} size={100} />
  </Node>
);
