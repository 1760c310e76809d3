/** The game inside another app, as a mini-game: a canvas, a global object of functions, and no page. */
import type { Device, LoadedFile, Picture } from '../device.ts';
import { detectPlatform } from '../platform.ts';
import { host } from './api.ts';
import { download, pathOf } from './files.ts';
import { openSocket, request } from './network.ts';
import { hideNotice, showNotice } from './notice.ts';
import { frame, listen, makeCanvas, screen } from './screen.ts';
import { openSpeaker } from './speaker.ts';
import { openStore } from './store.ts';
import { randomBytes, uptime } from './time-and-chance.ts';
import { write } from './writing.ts';

const unpackPicture = (file: LoadedFile): Promise<Picture> =>
  new Promise((resolve, reject) => {
    const image = host.createImage();
    image.onload = () => resolve({ pixels: image, pack: null });
    image.onerror = () => reject(new Error('The file is no picture'));
    image.src = pathOf(file);
  });

/** A host that takes no fonts shows its own letters. */
const addFont = async (file: LoadedFile, name: string): Promise<string> => host.loadFont?.(pathOf(file)) ?? name;

const tell = (text: string): void => showNotice({ text, button: '知道了', act() {} });

/** Hosts open no addresses: the player can do it. */
const openUrl = (url: string): void =>
  host.setClipboardData({ data: url, success: () => tell('链接已复制，请在浏览器中打开。') });

function end(): void {
  if (host.exitMiniProgram) host.exitMiniProgram({});
  else tell('可以关闭游戏了。');
}

function restart(): void {
  if (host.restartMiniProgram) host.restartMiniProgram({});
  else showNotice({ text: '请重新打开游戏。', button: '退出', act: end });
}

export const device: Device = {
  platform: detectPlatform()!,
  screen,
  frame,
  listen,
  makeCanvas,
  download,
  expectScripts() {},
  unpackPicture,
  addFont,
  speaker: openSpeaker(),
  store: openStore(),
  request,
  openSocket,
  uptime,
  randomBytes,
  write,
  openWindow: () => null,
  query: () => host.getLaunchOptionsSync().query ?? {},
  addressOf: path => path,
  leaveFor: restart,
  openUrl,
  restart,
  end,
  showNotice,
  hideNotice,
};
