/** All that has to be there before the Login scene runs, wherever the game runs. */
import importers, { firstFiles } from 'virtual:bundles';
import font from 'virtual:font';
import { device } from '#device';
import { bundles, connection, director } from '#engine';
import { addFont } from '#engine/font';
import { GameScreen } from '#engine/screen';
// The Login scene is made of it: named here, it comes side by side with the engine.
import '#core';

/** What shows until the first picture is there. */
const SKY = 0x7cc9f3;

function tellOfConnection(): void {
  const tryNow = () => {
    device.hideNotice();
    connection.tryNow();
  };
  connection.tell = isWaiting => {
    if (isWaiting) device.showNotice({ text: '网络不给力，连上后会自动继续。', button: '再试一次', act: tryNow });
    else device.hideNotice();
  };
}

async function openScreen(): Promise<void> {
  try {
    await GameScreen.open(SKY);
  } catch (cause) {
    throw new Error('这台设备现在不能显示游戏画面（WebGL）。请更新系统，或换一个浏览器。', { cause });
  }
}

export async function prepareGame(): Promise<void> {
  tellOfConnection();
  bundles.provide(importers, firstFiles);
  const title = connection.insist(() => director.preloadScene('Login'));
  await Promise.all([openScreen(), addFont(font), title]);
}
