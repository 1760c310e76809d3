/**
 * What the game asks of the app that hosts it: one global object of functions, which all hosts of its kind document
 * under the same names. What some of them lack is marked so.
 */
import type { Canvas } from '../device.ts';
import { findHost } from '../platform.ts';

/** How a function ends that takes its time. */
export interface Answers<Result = unknown> {
  success?(result: Result): void;
  fail?(error: { errMsg?: string }): void;
}

export interface HostImage extends HTMLImageElement {
  src: string;
  onload: () => void;
  onerror: () => void;
}

interface Finger {
  identifier: number;
  clientX: number;
  clientY: number;
}
type TouchListener = (event: { changedTouches: readonly Finger[] }) => void;

interface Edges {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

interface WindowInfo {
  windowWidth: number;
  windowHeight: number;
  pixelRatio: number;
  safeArea?: Edges;
}

export interface Task {
  abort(): void;
  onProgressUpdate?(listener: () => void): void;
}

interface SocketTask {
  onOpen(listener: () => void): void;
  onMessage(listener: (message: { data: unknown }) => void): void;
  onClose(listener: () => void): void;
  onError(listener: () => void): void;
  send(message: { data: string }): void;
  close(options: object): void;
}

export interface Files {
  accessSync(path: string): void;
  mkdirSync(path: string, recursive: boolean): void;
  readdirSync(path: string): string[];
  unlinkSync(path: string): void;
  readFile(options: { filePath: string; position?: number; length?: number } & Answers<{ data: ArrayBuffer }>): void;
  writeFile(options: { filePath: string; data: ArrayBuffer } & Answers): void;
  saveFile(options: { tempFilePath: string; filePath: string } & Answers<{ savedFilePath: string }>): void;
}

export interface SoundPlayer {
  src: string;
  loop: boolean;
  volume: number;
  startTime: number;
  play(): void;
  stop(): void;
  destroy(): void;
  onEnded(listener: () => void): void;
}

type TextListener = (typed: { value: string }) => void;

export interface HostApi {
  env?: { USER_DATA_PATH: string };

  /** The first one is the screen. */
  createCanvas(): Canvas;
  createImage(): HostImage;
  /** Answers the name of the font. */
  loadFont?(path: string): string | null;
  getSystemInfoSync(): WindowInfo;
  /** The host's own button lies over the game. */
  getMenuButtonBoundingClientRect?(): Edges;
  onWindowResize?(listener: () => void): void;

  onTouchStart(listener: TouchListener): void;
  onTouchMove(listener: TouchListener): void;
  onTouchEnd(listener: TouchListener): void;
  onTouchCancel(listener: TouchListener): void;
  onShow(listener: () => void): void;
  onHide(listener: () => void): void;
  onNetworkStatusChange?(listener: (status: { isConnected: boolean }) => void): void;

  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: string): void;
  removeStorageSync(key: string): void;
  getStorageInfoSync(): { keys: string[] };

  request(
    options: {
      url: string;
      method: string;
      header?: Record<string, string>;
      data?: string;
      /** Anything but "json" leaves the text as it is. */
      dataType: 'text';
      responseType: 'text' | 'arraybuffer';
    } & Answers<{ statusCode: number; data: string | ArrayBuffer }>,
  ): Task | undefined;
  downloadFile(options: { url: string } & Answers<{ statusCode: number; tempFilePath: string }>): Task | undefined;
  getFileSystemManager(): Files;
  connectSocket(options: { url: string }): SocketTask;
  loadSubpackage?(options: { name: string } & Answers): unknown;

  createWebAudioContext?(): AudioContext;
  createInnerAudioContext?(): SoundPlayer;

  getRandomValues?(options: { length: number } & Answers<{ randomValues: ArrayBuffer }>): void;

  showKeyboard?(options: {
    defaultValue: string;
    maxLength: number;
    multiple: boolean;
    confirmHold: boolean;
    confirmType: 'done';
  }): void;
  updateKeyboard?(options: { value: string }): void;
  hideKeyboard?(options: object): void;
  onKeyboardInput?(listener: TextListener): void;
  offKeyboardInput?(listener: TextListener): void;
  onKeyboardComplete?(listener: TextListener): void;
  offKeyboardComplete?(listener: TextListener): void;

  showModal(options: { content: string; showCancel: false; confirmText: string } & Answers<{ confirm: boolean }>): void;
  setClipboardData(options: { data: string } & Answers): void;
  getLaunchOptionsSync(): { query?: Record<string, string> };
  restartMiniProgram?(options: object): void;
  exitMiniProgram?(options: object): void;
}

export const host = findHost<HostApi>()!;
