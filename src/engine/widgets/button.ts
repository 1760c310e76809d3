/** A node that can be tapped: it calls the methods wired to it, then emits "click" with itself. */
import { Component } from '../component.ts';
import { Events } from '../events.ts';
import { Rect } from '../geometry.ts';
import { Handler } from '../handler.ts';
import { Node } from '../node.ts';
import { handlers, optionalRef } from '../references.ts';
import { register } from '../registry.ts';
import type { TouchEvent } from '../touch.ts';
import { stopTweens, tween } from '../tween.ts';
import { properties } from './properties.ts';
import { Sprite } from './sprite.ts';

const PRESS_SECONDS = 0.1;
const PRESS_TAG = 7001;

/** "press" and "release" with every button that is pressed and let go, for looks that all of them share. */
export const buttonEvents = new Events();

export class Button extends Component {
  /** Called in this order with the touch; code may add to them and take from them. */
  clicks = handlers();
  /** Called as soon as a finger comes down, each finger for itself: for what has to be on time. */
  presses = handlers();

  /** Shows the press; left out, the button's own node does. */
  target = optionalRef(Node);

  /** Off, the button still keeps touches from what lies beneath, but does nothing. */
  declare interactable: boolean;
  /** Its picture turns grey while it is off. */
  declare greyWhenOff: boolean;

  /** A small button also takes touches that miss it by so much. */
  margin = 0;

  transition: 'none' | 'scale' | 'tint' = 'none';
  pressedScale = 1.1;
  pressedColor = 0xadadad;

  private pressed = false;
  private restScale = 1;
  private restColor = 0xffffff;

  private get face(): Node {
    return this.target ?? this.node;
  }

  override onFilled(): void {
    if (this.margin) this.node.touchArea = point => this.reach.contains(point);
    this.showState();
  }

  onChange(): void {
    if (!this.interactable) this.release();
    this.showState();
  }

  private get reach(): Rect {
    const { x, y, width, height } = this.node.localBox();
    return new Rect(x - this.margin, y - this.margin, width + 2 * this.margin, height + 2 * this.margin);
  }

  private showState(): void {
    const sprite = this.face.getComponent(Sprite);
    if (sprite && this.greyWhenOff) sprite.grey = !this.interactable;
  }

  override onEnable(): void {
    this.node.on('touchstart', this.press, this);
    this.node.on('touchmove', this.keep, this);
    this.node.on('touchend', this.click, this);
    this.node.on('touchcancel', this.release, this);
  }

  override onDisable(): void {
    this.node.events.targetOff(this);
    this.release();
  }

  private press(event: TouchEvent): void {
    event.stop();
    if (!this.interactable) return;
    Handler.emitAll(this.presses, event);
    if (this.pressed) return;
    this.pressed = true;
    const { face } = this;
    if (this.transition === 'scale') {
      // Pressed again while it still swings back, it returns to where it started from.
      if (!stopTweens(face, PRESS_TAG)) this.restScale = face.scale;
      this.scaleTo(this.restScale * this.pressedScale);
    }
    if (this.transition === 'tint') {
      this.restColor = face.color;
      face.color = this.pressedColor;
    }
    buttonEvents.emit('press', this);
  }

  private scaleTo(scale: number): void {
    tween(this.face).tag(PRESS_TAG).to(PRESS_SECONDS, { scale }).start();
  }

  private keep(event: TouchEvent): void {
    event.stop();
  }

  private click(event: TouchEvent): void {
    event.stop();
    if (!this.pressed) return;
    this.release();
    this.onClick(event);
  }

  protected onClick(event: TouchEvent): void {
    Handler.emitAll(this.clicks, event);
    this.node.emit('click', this);
  }

  private release(): void {
    if (!this.pressed) return;
    this.pressed = false;
    buttonEvents.emit('release', this);
    if (this.transition === 'tint') this.face.color = this.restColor;
    if (this.transition !== 'scale') return;
    stopTweens(this.face, PRESS_TAG);
    if (this.node.isActive) this.scaleTo(this.restScale);
    else this.face.scale = this.restScale;
  }
}
properties(Button, { interactable: true, greyWhenOff: false });
register({ Button });
