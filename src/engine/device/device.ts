/** What the game runs on. Everything that comes from outside passes here, and nothing else knows what there is. */
import type { Platform } from './platform.ts';
import type { Speaker } from './speaker.ts';
import type { TextStore } from './text-store.ts';

export type Canvas = HTMLCanvasElement;

/** In points from the upper left corner of the window. */
export interface PageBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where the game is seen. */
export interface Frame extends PageBox {
  /** Pixels of the display for each point. */
  sharpness: number;
  /** What notches and rounded corners take from the edges, in points. */
  insets: { top: number; bottom: number; left: number; right: number };
}

export interface Listeners {
  resized(): void;
  /** In points from the upper left corner of the screen. */
  touch(kind: 'down' | 'move' | 'up' | 'cancel', finger: number, x: number, y: number): void;
  wheel(x: number, y: number, turns: number): void;
  hidden(isHidden: boolean): void;
  back(): void;
  /** There is a connection again. */
  online(): void;
}

/** A file that has come. Only the device knows how it keeps it. */
export interface LoadedFile {
  arrayBuffer(): Promise<ArrayBuffer>;
}

export interface Picture {
  /** As the graphics chip takes it, without any more work. */
  pixels: ImageBitmap | HTMLImageElement;
  /**
   * The same, still packed; it is unpacked should anybody ask for it again. Unpacked pixels are large, and to be closed
   * once this is there. Some devices unpack no picture in any other way.
   */
  pack: (() => Promise<HTMLImageElement>) | null;
}

/** Something that takes its time and can be broken off; then it rejects with an error called "AbortError". */
export interface UnderWay<Result> {
  result: Promise<Result>;
  abort(): void;
}

export interface Request {
  url: string;
  method: string;
  headers?: Record<string, string>;
  body?: string;
  binary?: boolean;
  /** Not what the device remembers of an earlier answer. */
  isFresh?: boolean;
}

export interface Reply {
  status: number;
  content: string | ArrayBuffer;
}

export interface Socket {
  readonly isOpen: boolean;
  send(text: string): void;
  close(): void;
}

export interface SocketListeners {
  opened(): void;
  received(text: string): void;
  closed(): void;
  failed(): void;
}

/** A line that the player writes. */
export interface Line {
  text: string;
  /** 0 for no limit. */
  maxLength: number;
  mode: 'text' | 'password' | 'number';
  /** Where it stands on the window, and how its letters look there. */
  look(): { box: PageBox; size: number; font: string; color: string; align: 'left' | 'center' | 'right' };
  changed(text: string): void;
  ended(): void;
}

export interface Writing {
  /** The device shows the text itself, in the line's place. */
  readonly showsText: boolean;
  /** What was written is not allowed as it is. */
  correct(text: string): void;
  /** The line may have moved. */
  follow(): void;
  end(): void;
}

/** A web page within the game. */
export interface WebWindow {
  open(url: string): void;
  place(box: PageBox): void;
  close(): void;
}

export interface Notice {
  text: string;
  /** What the player can do about it. */
  button: string;
  act(): void;
}

export interface Device {
  readonly platform: Platform;
  /** What the player sees. Null where nothing is drawn: in tests, and while bundles are compiled. */
  readonly screen: Canvas | null;
  frame(): Frame;
  listen(listeners: Listeners): void;
  /** For texts, masks and the like: never shown by itself. */
  makeCanvas(width: number, height: number): Canvas;

  /** A file of the game; `arrived` hears of each part, with its place in the file. Nobody but the caller limits its time. */
  download(
    url: string,
    arrived: (part: Uint8Array, at: number) => void,
  ): UnderWay<{ status: number; file: LoadedFile }>;
  /** Scripts that will be run in a moment. */
  expectScripts(urls: string[]): void;
  unpackPicture(file: LoadedFile): Promise<Picture>;
  /** Answers the name under which texts ask for these letters. */
  addFont(file: LoadedFile, name: string): Promise<string>;
  readonly speaker: Speaker;

  /** Null where nothing can be kept. */
  readonly store: TextStore | null;
  /** The same rule as for files: whoever asks decides how long to wait. */
  request(request: Request): UnderWay<Reply>;
  openSocket(url: string, listeners: SocketListeners): Socket;

  /** Milliseconds that only go forward, whatever the date is set to. */
  uptime(): number;
  /** From a source that nobody can predict; throws where there is none. */
  randomBytes(count: number): Uint8Array;

  /** Null where the player can't write. */
  write(line: Line): Writing | null;
  /** Null where the game can show no web pages. */
  openWindow(): WebWindow | null;

  /** What the link or card that opened the game says. */
  query(): Record<string, string>;
  /** Of a file that lies beside the page. */
  addressOf(path: string): string;
  /** Leaves for another page of the game. */
  leaveFor(path: string): void;
  /** In another window or app. */
  openUrl(url: string): void;
  restart(): void;
  end(): void;

  /** Outside of the game's own pictures, for when it can't draw or wait for them. One at a time. */
  showNotice(notice: Notice): void;
  hideNotice(): void;
}
