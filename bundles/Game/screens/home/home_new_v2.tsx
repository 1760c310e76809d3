import { Fill, GameLogo, SignButton, TextButton } from '#art/parts';
import { Node, Widget } from '#engine';
import { Column, Company, Gifts, SettingsButton } from './features.tsx';
import { home_new_v2 as HomeNewV2 } from './home_new_v2.ts';

export default (
  <Node name="home_new_v2" size={[750, 1334]}>
    <HomeNewV2 />
    <Fill />
    <Node name="belowNotch" size={[750, 1334]}>
      <Widget left={0} right={0} top={0} bottom={0} safeArea />
      <GameLogo name="title">
        <Widget top="12%" centerX={0} />
      </GameLogo>
      <Column side="left">
        <Gifts />
      </Column>
      <Column side="right">
        <Company />
        <SignButton name="btn_minigame" sign="play" size={96} />
      </Column>
    </Node>
    <SettingsButton />
    <TextButton name="btn_game1" text="找古怪" colour="red" size={[340, 112]} at={[0, 60]} />
    <TextButton name="btn_game2" text="帮帮忙" colour="gold" size={[340, 112]} at={[0, -84]} />
    <TextButton name="btn_game3" text="破谜案" colour="purple" size={[340, 112]} at={[0, -228]} />
    <TextButton name="btn_game4" text="找东西" colour="green" size={[340, 112]} at={[0, -372]} />
  </Node>
);
