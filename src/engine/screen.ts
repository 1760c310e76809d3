/** The game on a page: a canvas that PixiJS draws, fed by the loop, and the page's events as the engine's. */
import { Page } from './assets/page.ts';
import { arrangeChanged, drawChanged } from './changes.ts';
import { director } from './director.ts';
import { loop } from './loop.ts';
import { page } from './page.ts';
import { Photo } from './photo.ts';
import { Container, type WebGLRenderer } from './pixi.ts';
import { openRenderer } from './renderer.ts';
import { BACK_KEY, system } from './system.ts';
import { touches } from './touch.ts';
import { type Insets, view } from './view.ts';

/** More pixels than this cost a phone more than an eye can see. */
const SHARPEST = 2;

export class GameScreen {
  private readonly stage = new Container();
  private last = 0;

  private constructor(
    private readonly canvas: HTMLCanvasElement,
    readonly renderer: WebGLRenderer,
  ) {}

  static async open(canvas: HTMLCanvasElement, background = 0xffffff): Promise<GameScreen> {
    const renderer = await openRenderer(canvas, background);
    page.canvas = canvas;
    Photo.draw = (container, target, transform) => {
      drawChanged();
      renderer.render({ container, target, transform, clearColor: [0, 0, 0, 0] });
      // The next picture of the screen draws it together with what is around it again.
      container.disableRenderGroup();
    };
    Photo.readPixels = texture => {
      const { pixels, width, height } = renderer.texture.getPixels(texture);
      return { pixels: new Uint8Array(pixels.buffer, pixels.byteOffset, pixels.byteLength), width, height };
    };
    Page.send = source => renderer.texture.initSource(source);
    const screen = new GameScreen(canvas, renderer);
    screen.listen();
    screen.fit();
    requestAnimationFrame(time => {
      screen.last = time;
      screen.frame(time);
    });
    return screen;
  }

  private frame(time: number): void {
    requestAnimationFrame(next => this.frame(next));
    loop.advance((time - this.last) / 1000);
    this.last = time;
    this.draw();
  }

  draw(): void {
    arrangeChanged();
    drawChanged();
    const shown = [director.scene.view, director.persistent.view];
    if (shown.some((child, index) => this.stage.children[index] !== child)) {
      this.stage.removeChildren();
      this.stage.addChild(...shown);
    }
    this.renderer.render(this.stage);
  }

  /** The engine's world has its origin bottom left and y up; node views are already turned over one by one. */
  private fit(): void {
    const sharpness = window.devicePixelRatio || 1;
    const ratio = Math.min(sharpness, SHARPEST);
    const { clientWidth, clientHeight } = this.canvas;
    if (!clientWidth || !clientHeight) return;
    const [width, height] = [clientWidth, clientHeight].map(length => Math.round(length * ratio));
    view.setFrame(width, height, readInsets(ratio), sharpness / ratio);
    this.renderer.resize(view.frameWidth, view.frameHeight);
    this.stage.scale.set(view.pixelRatio);
    this.stage.y = view.frameHeight;
  }

  private listen(): void {
    new ResizeObserver(() => this.fit()).observe(this.canvas);
    const place = (event: MouseEvent): [number, number] => {
      const box = this.canvas.getBoundingClientRect();
      const unit = view.visibleWidth / box.width;
      return [(event.clientX - box.left) * unit, (box.bottom - event.clientY) * unit];
    };
    const on = <E extends Event>(target: EventTarget, name: string, listener: (event: E) => void) =>
      target.addEventListener(name, listener as EventListener, { passive: false });

    on<PointerEvent>(this.canvas, 'pointerdown', event => {
      event.preventDefault();
      // So the browser no longer does it: a tap beside a text field ends the writing.
      if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
      this.canvas.setPointerCapture(event.pointerId);
      touches.down(event.pointerId, ...place(event));
    });
    on<PointerEvent>(this.canvas, 'pointermove', event => touches.follow(event.pointerId, ...place(event)));
    loop.events.on('frame', () => touches.catchUp());
    on<PointerEvent>(this.canvas, 'pointerup', event => touches.up(event.pointerId, ...place(event)));
    on<PointerEvent>(this.canvas, 'pointercancel', event => touches.cancel(event.pointerId));
    on<WheelEvent>(this.canvas, 'wheel', event => {
      event.preventDefault();
      touches.wheel(...place(event), -Math.sign(event.deltaY));
    });
    on(this.canvas, 'contextmenu', event => event.preventDefault());
    system.tellHidden(document.hidden);
    on(document, 'visibilitychange', () => system.tellHidden(document.hidden));
    on(window, 'pagehide', () => system.tellHidden(true));
    on<KeyboardEvent>(window, 'keyup', event => {
      if (event.key === 'Escape') system.events.emit('keyup', BACK_KEY);
    });
  }
}

/** The page's style passes on what the browser knows of notches. */
function readInsets(ratio: number): Insets {
  const style = getComputedStyle(document.documentElement);
  const inset = (side: string) => (Number.parseFloat(style.getPropertyValue(`--safe-${side}`)) || 0) * ratio;
  return { top: inset('top'), bottom: inset('bottom'), left: inset('left'), right: inset('right') };
}
