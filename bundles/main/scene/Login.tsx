/** The first picture: the town, the game's name, and how far the start has come. */
import { Progress, Text, Title, Town } from '#art/parts';
import { login as StartUp } from '#core/login';
import { Canvas, Node, Widget } from '#engine';
import { Cover, GameHeading } from '#game';
import { BannerAdComponent, GameComponent, NativeAdComponent } from '#libs';

export default (
  <Node name="Login">
    <Node name="Canvas" size={[750, 1334]}>
      <Canvas />
      <StartUp
        gameSceneName="Main"
        needAuth={false}
        progress="progress"
        progressLabel="lab_step"
        versionLabel="lab_version"
      />
      <Town>
        <Cover />
      </Town>
      <GameHeading />
      <Node name="foot" size={[750, 200]}>
        <Widget bottom={40} centerX={0} safeArea />
        <Progress at={[0, 50]} size={[520, 44]} colour="gold" />
        <Title name="lab_step" text="正在准备…" letters={30} at={[0, 0]} />
        <Text name="lab_version" text="" letters={24} colour="#ffffff" at={[0, -62]} />
      </Node>
      <Node name="resident" size={[750, 1334]}>
        <GameComponent banner="banner_ad" native="native_ad" />
        <Canvas />
        <Node name="banner_ad" size={[750, 120]} active={false}>
          <Widget bottom={0} centerX={0} when="once" />
          <BannerAdComponent />
        </Node>
        <Node name="native_ad" size={[690, 390]} active={false}>
          <Widget bottom={0} centerX={0} when="once" />
          <NativeAdComponent />
        </Node>
      </Node>
      <Node name="logo" />
      <Node name="tip" />
    </Node>
  </Node>
);
