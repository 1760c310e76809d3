import { Node } from '#engine/node';
import { tween } from '#engine/tween';
import { Graphics } from '#engine/widgets/graphics';
import { Label } from '#engine/widgets/label';
import { addLayer, rootNode } from '../core/app-base.ts';
import { surroundings } from '../core/surroundings.ts';
import * as RLog from '../log/r-log.ts';
import { isObject } from '../utils/type-util.ts';

const FONT_SIZE = 30;
/** Of the parent's width, for the text. */
const WIDEST = 3 / 5;
/** Of the parent's height, from the middle. */
const ASIDE = 2 / 5;
const PADDING = 20;
const BACKGROUND = '#ffffffb4';

/** A short text on a capsule that fades away by itself; later ones lie over earlier ones. */
export class Toast {
  static readonly CENTER = 0;
  static readonly TOP = 1;
  static readonly BOTTOM = 2;
  /** Seconds. */
  static readonly LENGTH_SHORT = 2;
  static readonly LENGTH_LONG = 3.5;

  /** Above popups and the loading layer. */
  static parentNode: Node | null = null;

  readonly bgNode = new Node('toast');
  readonly textNode = new Node('text');

  private constructor(
    private readonly parent: Node,
    text: string,
    readonly duration: number,
  ) {
    this.write(text);
    this.drawCapsule();
    this.bgNode.addChild(this.textNode);
    this.bgNode.opacity = 0;
    parent.addChild(this.bgNode);
  }

  /** Not to be seen yet. */
  static makeText(parent: Node | null, text: string, seconds: number): Toast {
    return new Toast(parent ?? Toast.sharedLayer(), text, seconds);
  }

  private static sharedLayer(): Node {
    Toast.parentNode ??= addLayer('Toast', rootNode, 999);
    return Toast.parentNode;
  }

  private write(text: string): void {
    const lengths = text.split('\n').map(line => line.length * FONT_SIZE);
    const widest = this.parent.width * WIDEST;
    const lines = lengths.reduce((sum, length) => sum + 1 + Math.floor(length / widest), 0);
    this.textNode.color = 0x000000;
    this.textNode.setSize(Math.min(Math.max(...lengths), widest), FONT_SIZE * lines);
    this.textNode.addComponent(Label, label =>
      Object.assign(label, { text, size: FONT_SIZE, lineHeight: FONT_SIZE, overflow: 'shrink' }),
    );
  }

  private drawCapsule(): void {
    const { width, height } = this.textNode;
    const radius = height / 2 + PADDING;
    const capsule = this.bgNode.addComponent(Graphics);
    capsule.fillColor = BACKGROUND;
    capsule.roundRect(-width / 2 - radius, -radius, width + 2 * radius, 2 * radius, radius).fill();
  }

  setFontSize(size: number): this {
    this.textNode.getComponent(Label)!.size = size;
    return this;
  }

  setBgColor(color: number | string): this {
    this.bgNode.color = color;
    return this;
  }

  setTextColor(color: number | string): this {
    this.textNode.color = color;
    return this;
  }

  setGravity(gravity: number): this {
    const sides: Record<number, number> = { [Toast.TOP]: ASIDE, [Toast.BOTTOM]: -ASIDE };
    this.bgNode.y = (sides[gravity] ?? 0) * this.parent.height;
    return this;
  }

  show(): this {
    const { bgNode, duration } = this;
    bgNode.opacity = 255;
    tween(bgNode)
      .delay(duration / 2)
      .to(duration / 2, { opacity: 0 })
      .call(() => bgNode.destroy())
      .start();
    return this;
  }

  /** For whatever a request failed with. */
  static showError(error?: unknown): void {
    const { errCode, errMsg } = isObject(error) ? error : {};
    if (errCode !== undefined) RLog.warn('errCode', errCode, 'errMsg', errMsg);
    else if (error) RLog.error(error);
    Toast.makeText(null, errMsg ? String(errMsg) : '请求错误', Toast.LENGTH_LONG).show();
  }
}

surroundings.showServerNotice = text =>
  void Toast.makeText(null, text, Toast.LENGTH_LONG).setFontSize(24).setGravity(Toast.BOTTOM).show();
