/** A decoded sound, ready to start at once. Only the speaker that made it knows what it holds. */
export type Recording = object;

/** One sound on its way out. */
export interface Voice {
  /** Which of its seconds the player hears now; null while the device keeps it back, or doesn't know. */
  readonly heard: number | null;
  setVolume(volume: number): void;
  stop(): void;
  /** Its time is over: it may ring out, but if the device has kept it back so far, it comes too late. */
  finish(): void;
}

export interface Speaker {
  readonly exists: boolean;
  /** Seconds that a sound needs from here to the ear: wireless headphones take a quarter of one. */
  readonly delay: number;
  decode(file: ArrayBuffer): Promise<Recording | null>;
  /** Starts a sound `at` seconds after its beginning; `turn` is how long one turn of a repeating one lasts. */
  play(recording: Recording, volume: number, at: number, turn: number | null): Voice | null;
  /** While the game is in the background everything that sounds stands still. */
  hide(isHidden: boolean): void;
}

export const noSpeaker: Speaker = {
  exists: false,
  delay: 0,
  decode: async () => null,
  play: () => null,
  hide() {},
};
