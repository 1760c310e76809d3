/**
 * What accounts and servers need of the layers that load, draw and play sound. Those layers build on this one, so they
 * put their part in here when they start; until then there is nothing to load from, to draw on or to silence.
 */
export interface Surroundings {
  /** The content of a JSON file in one of the app's own bundles; rejects when there is none. */
  loadBundleJson(bundleName: string, path: string): Promise<unknown>;
  /** Shows what the server has to say to this device: at the bottom of the screen, for long enough to read. */
  showServerNotice(text: string): void;
  stopAudio(): void;
  endGame(): void;
}

export const surroundings: Surroundings = {
  loadBundleJson: (bundleName, path) => Promise.reject(new Error(`${bundleName}/${path} can't be loaded yet`)),
  showServerNotice() {},
  stopAudio() {},
  endGame() {},
};
