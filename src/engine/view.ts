/** How the design fits the window. Window narrower than the design: fit the width; else fit the height: nothing is cropped. */
import { Events } from './events.ts';

/** What notches and rounded corners take from the edges. */
export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

const noInsets: Insets = { top: 0, bottom: 0, left: 0, right: 0 };

class View {
  /** "resize" after the sizes changed. */
  readonly events = new Events();

  /** The canvas in device pixels. */
  frameWidth = 750;
  frameHeight = 1334;

  designWidth = 750;
  designHeight = 1334;

  /** What can be seen, in design units: at least the design size, more on one side when the window has other proportions. */
  visibleWidth = 750;
  visibleHeight = 1334;

  /** In design units. */
  safeArea = noInsets;

  /** In device pixels. */
  private insets = noInsets;

  /** Device pixels per design unit. */
  get pixelRatio(): number {
    return this.frameWidth / this.visibleWidth;
  }

  /** All in device pixels. */
  setFrame(width: number, height: number, insets = noInsets): void {
    if (!width || !height) return;
    this.frameWidth = width;
    this.frameHeight = height;
    this.insets = insets;
    this.fit();
  }

  setDesign(width: number, height: number): void {
    this.designWidth = width;
    this.designHeight = height;
    this.fit();
  }

  private fit(): void {
    const unit = Math.min(this.frameWidth / this.designWidth, this.frameHeight / this.designHeight);
    this.visibleWidth = this.frameWidth / unit;
    this.visibleHeight = this.frameHeight / unit;
    const { top, bottom, left, right } = this.insets;
    this.safeArea = { top: top / unit, bottom: bottom / unit, left: left / unit, right: right / unit };
    this.events.emit('resize');
  }
}

export const view = new View();
