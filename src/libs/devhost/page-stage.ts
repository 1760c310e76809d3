import type { FrameRect } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import type { AdStage, Outcome, Placard } from './dev-ads.ts';

const titles = {
  interstitial: '插屏广告',
  rewarded: '激励视频',
  payment: '支付',
  banner: '横幅广告',
  native: '原生广告',
};
const outcomes: Record<keyof Pick<typeof titles, 'interstitial' | 'rewarded' | 'payment'>, [Outcome, string][]> = {
  interstitial: [
    ['watched', '关闭'],
    ['failed', '展示失败'],
  ],
  rewarded: [
    ['watched', '看完'],
    ['closed', '中途关闭'],
    ['failed', '展示失败'],
  ],
  payment: [
    ['watched', '付款'],
    ['closed', '取消'],
    ['failed', '支付失败'],
  ],
};

const layerStyle = 'position:fixed;pointer-events:none;font:16px sans-serif;color:#fff;text-align:center';
const coverStyle =
  'position:absolute;top:0;right:0;bottom:0;left:0;pointer-events:auto;background:#223;display:grid;gap:12px;place-content:center';
const placardStyle = 'position:absolute;pointer-events:auto;background:#357;display:grid;place-content:center';

/** Lies over the game's canvas, however that is placed on the page. */
function makeLayer(canvas: HTMLCanvasElement): HTMLElement {
  const layer = document.createElement('div');
  const fit = () => {
    const { left, top, width, height } = canvas.getBoundingClientRect();
    layer.style.cssText = `${layerStyle};left:${left}px;top:${top}px;width:${width}px;height:${height}px`;
  };
  fit();
  new ResizeObserver(fit).observe(document.body);
  document.body.append(layer);
  return layer;
}

const makeBox = (style: string, text: string): HTMLElement => {
  const box = document.createElement('div');
  box.style.cssText = style;
  box.append(text);
  return box;
};

/** Draws the ads as plain boxes over the game. `frame` tells the window's size in the units in which they are placed. */
export function createPageStage(
  canvas: HTMLCanvasElement,
  frame: () => { windowWidth: number; windowHeight: number } = () => vq.getSystemInfoSync(),
): AdStage {
  const layer = makeLayer(canvas);
  return {
    play: (kind, name) =>
      new Promise(resolve => {
        const cover = makeBox(coverStyle, `${titles[kind]} ${name}`);
        for (const [outcome, label] of outcomes[kind]) {
          const button = document.createElement('button');
          button.textContent = label;
          button.onclick = () => {
            cover.remove();
            resolve(outcome);
          };
          cover.append(button);
        }
        layer.append(cover);
      }),

    place(kind, place): Placard {
      const placard = makeBox(placardStyle, titles[kind]);
      const move = ({ left, top, width, height }: FrameRect) => {
        const { windowWidth, windowHeight } = frame();
        const part = (length: number, whole: number) => `${(100 * length) / whole}%`;
        Object.assign(placard.style, {
          left: part(left, windowWidth),
          top: part(top, windowHeight),
          width: part(width, windowWidth),
          height: part(height, windowHeight),
        });
      };
      move(place);
      return { move, show: () => layer.append(placard), hide: () => placard.remove() };
    },
  };
}
