/** The round buttons beside the home screens. */
import { IconButton, SignButton, Title } from '#art/parts';
import { Layout, Node, Particles, Sprite, Widget } from '#engine';
import type { Child } from '#engine/jsx-runtime';

/** One below the other; hidden ones leave no gap. */
export const Column = ({ side, children }: { side: 'left' | 'right'; children?: Child }) => (
  <Node name={side} size={[104, 0]} anchor={[0.5, 1]}>
    <Widget {...{ [side]: 18 }} top="31%" />
    <Layout type="vertical" spacingY={30} resize />
    {children}
  </Node>
);

/** The same along the lower edge, for a screen whose sides are taken. */
export const Row = ({ children }: { children?: Child }) => (
  <Node name="features" size={[0, 104]}>
    <Widget bottom={52} centerX={0} safeArea />
    <Layout spacingX={8} resize />
    {children}
  </Node>
);

export const SettingsButton = () => (
  <SignButton name="btn_set" sign="gear" size={88}>
    <Widget right={24} top={44} safeArea />
  </SignButton>
);

/** On buttons that the player has never tapped. */
const NewDot = () => (
  <Node name="red" at={[34, 36]} size={[26, 26]}>
    <Sprite frame="red-dot" />
  </Node>
);

export const Gifts = () => (
  <>
    <IconButton name="btn_online_vit" art="hourglass-done" colour="green" size={96} text="在线奖励">
      <Node name="node_online_vit_pat" size={[60, 60]}>
        <Particles
          colors={['#ffe680', '#ffffff']}
          size={[8, 18]}
          seconds={1}
          amount={10}
          endless
          speed={[40, 90]}
          gravity={0}
        />
      </Node>
      <Title name="lab_online_vit_downT" text="00:00" letters={24} colour="#ffe680" at={[0, -14]} />
      <NewDot />
    </IconButton>
    <IconButton name="btn_sign" art="ticked-calendar" colour="gold" size={96} text="签到">
      <NewDot />
    </IconButton>
    <IconButton name="btn_change" art="wrapped-gift" colour="red" size={96} text="礼包码">
      <NewDot />
    </IconButton>
  </>
);

export const Company = () => (
  <>
    <IconButton name="btn_friend" art="busts-in-silhouette" colour="green" size={96} text="邀请">
      <NewDot />
    </IconButton>
    <IconButton name="btn_gift" art="star" colour="red" size={96} text="入口有奖" />
    <IconButton name="btn_game" art="video-game" colour="blue" size={96} text="更多游戏">
      <NewDot />
    </IconButton>
  </>
);
