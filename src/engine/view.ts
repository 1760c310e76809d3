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

  /** The canvas in its own pixels. */
  frameWidth = 750;
  frameHeight = 1334;

  /** Pixels of the device for each of the canvas, which stays coarser than the sharpest screens. */
  devicePixels = 1;

  readonly designWidth = 750;
  readonly designHeight = 1334;

  /** What can be seen, in design units: at least the design size, more on one side when the window has other proportions. */
  visibleWidth = 750;
  visibleHeight = 1334;

  /** In design units. */
  safeArea = noInsets;

  /** Pixels of the canvas per design unit. */
  get pixelRatio(): number {
    return this.frameWidth / this.visibleWidth;
  }

  /** Pixels of the device per design unit. */
  get deviceRatio(): number {
    return this.pixelRatio * this.devicePixels;
  }

  /** All in pixels of the canvas. */
  setFrame(width: number, height: number, { top, bottom, left, right } = noInsets, devicePixels = 1): void {
    if (!width || !height) return;
    const unit = Math.min(width / this.designWidth, height / this.designHeight);
    this.frameWidth = width;
    this.frameHeight = height;
    this.devicePixels = devicePixels;
    this.visibleWidth = width / unit;
    this.visibleHeight = height / unit;
    this.safeArea = { top: top / unit, bottom: bottom / unit, left: left / unit, right: right / unit };
    this.events.emit('resize');
  }
}

export const view = new View();
