/** Sets in motion what the page shows. */
import { Component, type Node, register, Sprite } from '#engine';
import { AnimUtil, ArcProgressBar, CaptureUtils, FrameAnim } from '#libs/kit/index';

export class KitPage extends Component {
  override start(): void {
    const part = (name: string): Node => this.node.find(name)!;
    void part('ring').getComponent(ArcProgressBar)!.to(1, 0.7);
    AnimUtil.playBreath(part('breathing'));
    part('frames').getComponent(FrameAnim)!.play();
    this.scheduleOnce(() => {
      part('photo').getComponent(Sprite)!.frame = CaptureUtils.capture(part('chart'));
      AnimUtil.shakeEffect(part('shaking'), 60_000);
    }, 0.5);
  }
}
register({ KitPage });
