import type { PropName } from '#art';
import { Prop, Text, TextButton, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { DialogAboveAd } from '../dialog-above-ad.tsx';
import { sidebarCard as SidebarCard } from './sidebarCard.ts';

interface StepProps {
  number: number;
  art: PropName;
  text: string;
}

const Step = ({ number, art, text }: StepProps) => (
  <Node name="step" at={[0, 244 - number * 130]} size={[540, 116]}>
    <Sprite frame="row:white:82" type="sliced" />
    <Title text={String(number)} letters={52} colour="#ffc23c" at={[-228, 0]} />
    <Prop name="icon" art={art} at={[-146, 0]} size={76} />
    <Text text={text} letters={34} at={[-86, 0]} align="left" />
  </Node>
);

export default (
  <Node name="sidebarCard" size={[750, 1334]}>
    <SidebarCard />
    <DialogAboveAd title="入口有奖" size={[640, 750]} colour="red">
      <Text text="每天从侧边栏进来，解锁一个新关卡！" letters={32} at={[0, 242]} />
      <Step number={1} art="mobile-phone" text="打开首页的侧边栏" />
      <Step number={2} art="backhand-index-pointing-right" text="点一下这个游戏" />
      <Step number={3} art="wrapped-gift" text="马上解锁一个关卡" />
      <TextButton name="btn_reword" text="" colour="green" size={[360, 116]} at={[0, -284]}>
        <Title name="lab_way" text="去侧边栏" letters={52} at={[0, 7]} />
      </TextButton>
    </DialogAboveAd>
  </Node>
);
