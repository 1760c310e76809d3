/** What the screen manager needs of the level controller, which lives in the layer above. */
import type { Component } from '#engine';

export interface LevelCtrl extends Component {
  selectGameType(mode: number, lastView: string | null): boolean;
  showLevelById(id: number): Promise<void>;
  preloadSoonEnterLevel(mode: number): void;
}
