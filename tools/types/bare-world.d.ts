/**
 * What every device has, and nothing of a page: `npm run types` checks the game against it. Canvases and sound contexts
 * are those that browsers and hosts have in common.
 */
interface Console {
  debug(...values: unknown[]): void;
  log(...values: unknown[]): void;
  info(...values: unknown[]): void;
  warn(...values: unknown[]): void;
  error(...values: unknown[]): void;
}
declare const console: Console;

declare function setTimeout(callback: () => void, milliseconds?: number): number;
declare function clearTimeout(timer: number | undefined): void;
declare function requestAnimationFrame(callback: (time: number) => void): number;

interface ImportMeta {
  env: Record<string, string | undefined>;
  url: string;
}

/** For the drawings: they are made in Node, while the game is built. */
declare module 'node:module' {
  export function createRequire(url: string): (name: string) => unknown;
}

declare module '*?raw' {
  const text: string;
  export default text;
}

// ---- pictures

interface HTMLImageElement {
  readonly width: number;
  readonly height: number;
}
interface ImageBitmap {
  readonly width: number;
  readonly height: number;
  close(): void;
}
interface ImageData {
  readonly data: Uint8ClampedArray;
}
interface CanvasGradient {
  addColorStop(place: number, color: string): void;
}

interface HTMLCanvasElement {
  width: number;
  height: number;
  getContext(kind: '2d', options?: { willReadFrequently?: boolean }): CanvasRenderingContext2D | null;
  /** Any other one is for PixiJS alone. */
  // biome-ignore lint/suspicious/noExplicitAny: as PixiJS declares it where there are no browser's types
  getContext(kind: string, options?: object): any;
  toDataURL(type?: string): string;
  /** PixiJS wants it, and never calls it. */
  dispatchEvent(event: object): boolean;
}

interface CanvasRenderingContext2D {
  readonly canvas: HTMLCanvasElement;
  font: string;
  fillStyle: string | CanvasGradient;
  strokeStyle: string;
  lineJoin: string;
  lineWidth: number;
  globalCompositeOperation: string;
  shadowColor: string;
  shadowOffsetX: number;
  shadowOffsetY: number;
  shadowBlur: number;
  setTransform(a: number, b: number, c: number, d: number, e: number, f: number): void;
  scale(x: number, y: number): void;
  clearRect(x: number, y: number, width: number, height: number): void;
  fillRect(x: number, y: number, width: number, height: number): void;
  beginPath(): void;
  arc(x: number, y: number, radius: number, from: number, to: number): void;
  fill(): void;
  fillText(text: string, x: number, y: number): void;
  strokeText(text: string, x: number, y: number): void;
  measureText(text: string): { width: number };
  createRadialGradient(x: number, y: number, r: number, x2: number, y2: number, r2: number): CanvasGradient;
  drawImage(picture: HTMLImageElement | HTMLCanvasElement, ...boxes: number[]): void;
  createImageData(width: number, height: number): ImageData;
  getImageData(x: number, y: number, width: number, height: number): ImageData;
  putImageData(data: ImageData, x: number, y: number): void;
  /** PixiJS wants it, and never calls it. */
  createPattern(picture: object, repetition: string | null): object | null;
}

// ---- sound

interface AudioParam {
  value: number;
  setTargetAtTime(value: number, time: number, softness: number): void;
}
interface AudioNode {
  connect<Next extends AudioNode>(next: Next): Next;
}
interface GainNode extends AudioNode {
  readonly gain: AudioParam;
}
interface AudioBuffer {
  readonly duration: number;
  readonly sampleRate: number;
  getChannelData(channel: number): Float32Array;
}
interface AudioBufferSourceNode extends AudioNode {
  buffer: AudioBuffer | null;
  loop: boolean;
  loopStart: number;
  loopEnd: number;
  start(when: number, from: number): void;
  stop(when?: number): void;
}
interface BaseAudioContext {
  readonly destination: AudioNode;
  createGain(): GainNode;
  createWaveShaper(): AudioNode & { curve: Float32Array | null };
}
interface AudioContext extends BaseAudioContext {
  readonly state: string;
  readonly currentTime: number;
  readonly outputLatency?: number;
  readonly baseLatency?: number;
  createBufferSource(): AudioBufferSourceNode;
  decodeAudioData(file: ArrayBuffer): Promise<AudioBuffer>;
  suspend(): Promise<void>;
  resume(): Promise<void>;
}
