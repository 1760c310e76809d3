import { Fill, IconButton, Prop, Shadow, Text, TextButton } from '#art/parts';
import { Node, Skeleton, Sprite, Widget } from '#engine';
import { GameHeading, Sway } from '#game';
import { AboveAd } from '../above-ad.ts';
import { Column, Company, Gifts, SettingsButton } from './features.tsx';
import { home as Home } from './home.ts';

/** Below the name of the game, a column of seven buttons has room in it. */
const LEAST_HEIGHT = 1290;

interface ModeButtonProps {
  number: 1 | 2 | 3;
  art: 'ring-buoy' | 'footprints' | 'brain';
  text: string;
}

const ModeButton = ({ number, art, text }: ModeButtonProps) => (
  <Node name={`mode${number}`} size={[96, 96]}>
    <IconButton name={`btn_game${number}`} art={art} colour="purple" size={96} text={text} />
    {/* Beside the button, so that it stays golden while the button is grey. */}
    <Node name={`node_suo${number}`} at={[36, 26]} size={[38, 44]}>
      <Sprite frame="lock:gold" />
    </Node>
  </Node>
);

/** To and fro over the flowers, up and down, and beating its wings. */
const Butterfly = () => (
  <Node name="butterfly" size={[10, 10]}>
    <Widget right={110} bottom="17%" />
    <Node name="way">
      <Sway x={80} seconds={9} />
      <Node name="height">
        <Sway y={26} angle={14} seconds={2.3} />
        <Prop name="wings" art="butterfly" size={46}>
          <Sway scale={0.14} seconds={0.28} />
        </Prop>
      </Node>
    </Node>
  </Node>
);

export default (
  <Node name="home" size={[750, 1334]}>
    <Home />
    <Fill />
    <Node name="room" size={[750, 1334]}>
      <AboveAd needs={LEAST_HEIGHT} />

      <GameHeading>
        <Node name="node_light" at={[0, 20]} size={[860, 860]} opacity={110}>
          <Sprite frame="rays:white" />
        </Node>
      </GameHeading>

      <Butterfly />

      <Node name="stage" size={[600, 10]}>
        <Widget bottom="22.5%" centerX={0} safeArea />
        <Node name="sk_boy" at={[118, 0]}>
          <Skeleton data="boy" animation="idle" />
        </Node>
        <Node name="sk_girl" at={[-112, 0]}>
          <Skeleton data="girl" animation="idle" />
        </Node>
        <Shadow width={120} at={[6, -56]} />
        <Node name="sk_dog" at={[6, -56]}>
          <Skeleton data="dog" animation="idle" />
        </Node>
        <Node name="node_desc" at={[-110, 392]} anchor={[0.16, 0]} size={[400, 118]} scale={0.0001}>
          <Sprite frame="bubble:left:300x118" type="sliced" />
          <Text name="lab_role_desc" text="玩这游戏能让你头脑发达！" letters={30} at={[136, 70]} size={[356, 44]} />
        </Node>
      </Node>

      <Column side="left">
        <IconButton name="btn_day_fight" art="magnifying-glass-tilted-left" size={96} text="每日挑战" />
        <IconButton name="btn_vit_endless" art="high-voltage" colour="gold" size={96} text="无限体力" />
        <Gifts />
        <IconButton name="btn_role_up" art="detective" colour="orange" size={96} text="升级啦" />
      </Column>

      <Column side="right">
        <ModeButton number={1} art="ring-buoy" text="帮帮小姐姐" />
        <ModeButton number={2} art="footprints" text="追凶我最行" />
        <ModeButton number={3} art="brain" text="脑力大比拼" />
        <Company />
        <IconButton name="btn_build_up" art="house-with-garden" colour="orange" size={96} text="新家园" />
        {/* There is no ranking yet. */}
        <IconButton name="btn_rank" art="trophy" colour="purple" size={96} text="排行" active={false} />
      </Column>
      <SettingsButton />
      <IconButton name="btn_zm" art="mobile-phone" size={80} text="添加桌面">
        <Widget right={132} top={46} safeArea />
      </IconButton>

      <TextButton name="btn_start" text="开始游戏" colour="red" size={[384, 130]}>
        <Widget bottom="9%" centerX={0} safeArea />
      </TextButton>
      <TextButton name="btn_more" text="更多玩法" colour="cream" size={[230, 74]}>
        <Widget bottom="2.4%" centerX={0} safeArea />
      </TextButton>
    </Node>
  </Node>
);
