/** Where the game starts inside another app. */
import './engine/device/host/pixi.ts';
import { device } from '#device';
import { director } from '#engine';
import { seedChance } from '#engine/device/host/time-and-chance';
import { vq } from '#libs';
import { defineSdk } from '#sdk';
import { prepareGame } from './prepare.ts';
import { tellShortcomings } from './shortcomings.ts';

/** Without random bytes nothing can be sent that only the server reads. */
function playAlone(error: unknown): void {
  console.error(error);
  vq.gameConfig.forbiddenNetWork = true;
  device.showNotice({ text: '这里不能登录，进度只保存在这台设备上。', button: '知道了', act() {} });
}

async function start(): Promise<void> {
  director.events.once('end', () => device.end());
  await Promise.all([prepareGame(), seedChance().catch(playAlone)]);
  // It looks at the host's functions once, as it is defined.
  globalThis.rksdk = defineSdk();
  await director.loadScene('Login');
  tellShortcomings();
}

start().catch(error => {
  console.error(error);
  device.showNotice({ text: error.message, button: '再试一次', act: () => device.restart() });
});
