/** The page of pixels.test.ts: one node, a picture for it, and a way to ask the screen for a colour. */
import * as engine from '#engine';
import { GameScreen } from '#engine/screen';
import { CaptureUtils, RenderUtil } from '#libs/kit/index';

const { director, Node, SpriteFrame, view } = engine;

/** 100 × 100: red on the left, blue on the right, clear below. */
function paint(): string {
  const paper = document.createElement('canvas');
  paper.width = paper.height = 100;
  const pen = paper.getContext('2d')!;
  for (const [index, colour] of ['#ff0000', '#0000ff'].entries()) {
    pen.fillStyle = colour;
    pen.fillRect(index * 50, 0, 50, 60);
  }
  return paper.toDataURL();
}

const screen = await GameScreen.open();
director.runScene('test', new Node());
const node = director.scene.addChild(new Node('picture'));
const middle = { x: 375, y: view.visibleHeight / 2 };
node.position = middle;

/** Red, green and blue, each 0 or 1, at a place measured from the middle. */
function colourAt(x: number, y: number): string {
  screen.draw();
  const { gl } = screen.renderer;
  const colour = new Uint8Array(4);
  const [left, up] = [(middle.x + x) * view.pixelRatio, (middle.y + y) * view.pixelRatio];
  gl.readPixels(left, up, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, colour);
  return [...colour.subarray(0, 3)].map(part => part >> 7).join('');
}

const scene = { engine, CaptureUtils, RenderUtil, node, frame: await SpriteFrame.fromUrl(paint()), colourAt };
export type Scene = typeof scene;
Object.assign(window, { scene });
