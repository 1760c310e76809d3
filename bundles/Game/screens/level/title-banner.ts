/** The banner that tells what there is to do: it unrolls, then its words appear. */
import { type Label, type Node, stopTweens, tween } from '#engine';

/** Units per second. */
const SPEED = 400;
const MARGIN = 30;
const WIDEST = 600;
const FADE_SECONDS = 0.5;

export class TitleBanner {
  constructor(
    private readonly banner: Node,
    private readonly words: Label,
  ) {}

  hide(): void {
    stopTweens(this.banner);
    this.banner.active = false;
  }

  unroll(text: string): void {
    const width = this.write(text);
    const { banner, words } = this;
    stopTweens(words.node);
    stopTweens(banner);
    banner.active = true;
    banner.width = 0;
    words.node.opacity = 1;
    const appear = () => tween(words.node).to(FADE_SECONDS, { opacity: 255 }).start();
    tween(banner)
      .to(width / SPEED, { width })
      .call(appear)
      .start();
  }

  /** While it still unrolls, it does so anew for the other text. */
  replace(text: string): void {
    const isUnrolling = stopTweens(this.banner);
    if (isUnrolling) this.unroll(text);
    else this.banner.width = this.write(text);
  }

  /** Gives the width that the banner needs; long texts are written smaller. */
  private write(text: string): number {
    const { node } = this.words;
    this.words.text = text;
    node.scale = Math.min(1, WIDEST / Math.max(1, node.width));
    return node.width * node.scale + MARGIN;
  }
}
