import { Text, TextButton } from '#art/parts';
import { Node, Sprite } from '#engine';
import { DialogAboveAd } from '../dialog-above-ad.tsx';
import { RewardIcon } from './reward-icon.tsx';
import { sign as Sign } from './sign.ts';
import { SignDay } from './sign-day.ts';

const WIDTH = 140;
const HEIGHT = 178;
const GAP = 14;

interface DayProps {
  /** From 1: four days above, three below. */
  number: number;
  /** The last day's gift is the largest. */
  columns?: number;
}

const Day = ({ number, columns = 1 }: DayProps) => {
  const width = WIDTH * columns + GAP * (columns - 1);
  const name = `day${number}`;
  const isAbove = number <= 4;
  const column = (number - 1) % 4;
  const left = column * (WIDTH + GAP) - 2 * WIDTH - 1.5 * GAP;
  return (
    <Node name={name} at={[left + width / 2, (HEIGHT / 2 + 8) * (isAbove ? 1 : -1)]} size={[width, HEIGHT]}>
      <SignDay dayName={`${name}/name`} reward={`reward${number}`} mark={`${name}/mark`} tick={`${name}/tick`} />
      <Sprite frame="slot:full:104" type="sliced" />
      <Node name="mark" size={[width, HEIGHT]}>
        <Sprite frame="panel:gold:120" type="sliced" />
      </Node>
      <Text name="name" text="第一天" letters={28} at={[0, 62]} />
      <RewardIcon name={`reward${number}`} size={columns > 1 ? 104 : 84} at={[0, -10]} />
      <Node name="tick" at={[28 - width / 2, 30 - HEIGHT / 2]} size={[56, 56]}>
        <Sprite frame="round-button:tick" />
      </Node>
    </Node>
  );
};

export default (
  <Node name="sign" size={[750, 1334]}>
    <Sign />
    <DialogAboveAd title="每日签到" size={[680, 720]} colour="gold">
      <Node name="node_sign" at={[0, 88]}>
        {[1, 2, 3, 4, 5, 6].map(number => (
          <Day number={number} />
        ))}
        <Day number={7} columns={2} />
      </Node>
      <Text name="node_double" text="观看视频可获得双倍" letters={30} colour="#a9805f" at={[0, -146]} />
      <TextButton name="btn_ok" text="领取" colour="green" size={[240, 108]} at={[-168, -244]} />
      <TextButton
        name="btn_video"
        text="双倍领取"
        colour="gold"
        size={[320, 108]}
        icon="clapper-board"
        at={[136, -244]}
      />
      <TextButton name="btn_more" text="再领一份" colour="gold" size={[360, 108]} icon="clapper-board" at={[0, -244]} />
      <Node name="node_signed" at={[0, -244]} size={[360, 100]}>
        <Sprite frame="row:cream:100" type="sliced" />
        <Text text="今日已签到" letters={42} colour="#a9805f" />
      </Node>
      <Text name="node_over" text="七天奖励都领完啦，太棒了！" letters={36} at={[0, -244]} />
    </DialogAboveAd>
  </Node>
);
