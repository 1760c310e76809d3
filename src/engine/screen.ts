/** The game on its screen: a canvas that PixiJS draws, fed by the loop, and the device's events as the engine's. */
import { device } from '#device';
import { Page } from './assets/page.ts';
import { arrangeChanged, drawChanged } from './changes.ts';
import { connection } from './connection.ts';
import type { Listeners } from './device/device.ts';
import { director } from './director.ts';
import { drawnSharpness } from './drawing-context.ts';
import type { Size } from './geometry.ts';
import { loop } from './loop.ts';
import { Photo } from './photo.ts';
import { Container, type WebGLRenderer } from './pixi.ts';
import { openRenderer } from './renderer.ts';
import { BACK_KEY, system } from './system.ts';
import { touches } from './touch.ts';
import { view } from './view.ts';

const tellTouch: Record<Parameters<Listeners['touch']>[0], (finger: number, x: number, y: number) => void> = {
  down: (...touch) => touches.down(...touch),
  move: (...touch) => touches.follow(...touch),
  up: (...touch) => touches.up(...touch),
  cancel: finger => touches.cancel(finger),
};

export class GameScreen {
  private readonly stage = new Container();
  private last = 0;
  /** In points. */
  private size: Size = { width: 1, height: 1 };

  private constructor(readonly renderer: WebGLRenderer) {}

  static async open(background = 0xffffff): Promise<GameScreen> {
    const renderer = await openRenderer(device.screen!, background);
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
    const screen = new GameScreen(renderer);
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
    const { width, height, sharpness, insets } = device.frame();
    if (!width || !height) return;
    this.size = { width, height };
    const ratio = drawnSharpness(sharpness);
    const inPixels = Object.fromEntries(Object.entries(insets).map(([side, length]) => [side, length * ratio]));
    view.setFrame(Math.round(width * ratio), Math.round(height * ratio), inPixels as typeof insets, sharpness / ratio);
    this.renderer.resize(view.frameWidth, view.frameHeight);
    this.stage.scale.set(view.pixelRatio);
    this.stage.y = view.frameHeight;
  }

  private listen(): void {
    const place = (x: number, y: number): [number, number] => {
      const unit = view.visibleWidth / this.size.width;
      return [x * unit, (this.size.height - y) * unit];
    };
    device.listen({
      resized: () => this.fit(),
      touch: (kind, finger, x, y) => tellTouch[kind](finger, ...place(x, y)),
      wheel: (x, y, turns) => touches.wheel(...place(x, y), turns),
      hidden: isHidden => system.tellHidden(isHidden),
      back: () => system.events.emit('keyup', BACK_KEY),
      online: () => connection.tryNow(),
    });
    loop.events.on('frame', () => touches.catchUp());
  }
}
