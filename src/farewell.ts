/** The last word of a game that has ended: the app closes where it may, and else nothing on the page can be touched. */
import { director, system } from '#engine';

const style =
  'position:fixed;top:0;right:0;bottom:0;left:0;display:grid;place-content:center;gap:12px;text-align:center;' +
  'background:#5ab8f0;color:#fff;font:32px "ZCOOL KuaiLe",sans-serif';

function sayFarewell(): void {
  system.end();
  const cover = document.createElement('div');
  cover.style.cssText = style;
  cover.innerHTML = '游戏已退出<small style="font-size:20px">下次再一起找古怪！</small>';
  document.body.append(cover);
}

export const sayFarewellAtTheEnd = (): void => director.events.once('end', sayFarewell);
