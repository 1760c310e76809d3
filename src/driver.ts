/** The global `driver`: the running game as tests and tools see it. Taps themselves are the browser's own events. */
import { constNumber, G_ConfigData, G_Playinfo, property, screenManager, viewType } from '#core';
import { director, loop } from '#engine';
import { isFetching } from '#engine/assets/coming-files';
import { boxOnWindow } from '#engine/box-on-window';
import { collectErrors, describeError, errors, find, run } from '#engine/play';
import { openLevel } from '#game';
import { LoadSceneBase } from '#libs';

interface Found {
  /** On the page, in CSS pixels. */
  x: number;
  y: number;
  width: number;
  height: number;
  shown: boolean;
}

export interface Driver {
  /** Settles when the game can be played. */
  ready: Promise<void>;
  /** Ids of the shown screens, the topmost first. */
  screens(): string[];
  /** A node by its name, or by names joined with "/". */
  find(path: string): Found | null;
  /** Lets game time pass at once, frame by frame. */
  run(seconds: number): Promise<void>;
  /**
   * Opens a level by its bundle's name, as the level list would, but without a warning, and with all points of stamina; of
   * endless puzzles the one with that number.
   */
  open(levelId: string, puzzle?: number): Promise<void>;
  /** Whether files are still on their way, those included that nobody waits for. */
  isFetching(): boolean;
  /** Texts of the errors so far. */
  errors: string[];
}

declare global {
  var driver: Driver | undefined;
}

function shownScreens(): string[] {
  const layers = Object.values(viewType).reverse();
  return layers.flatMap(layer => screenManager()?.shownOn(layer) ?? []);
}

function open(levelId: string, puzzle?: number): Promise<void> {
  const row = G_ConfigData.get('ConfigFightLevel').find(row => row.levelId === levelId);
  if (row) row.terror = 0;
  // Whoever looks at many levels has not played them.
  G_Playinfo.setData(property.cur_vit, constNumber('maxVit'));
  return openLevel(levelId, puzzle);
}

export function installDriver(): void {
  collectErrors();
  // Hosts tell of no errors.
  globalThis.addEventListener?.('error', event => errors.push(describeError(event.error ?? event.message)));
  globalThis.addEventListener?.('unhandledrejection', event => errors.push(describeError(event.reason)));
  globalThis.driver = {
    ready: waitForGame(),
    screens: shownScreens,
    find(path) {
      const node = find(path);
      return node && { ...boxOnWindow(node), shown: node.isActive };
    },
    run,
    open,
    isFetching,
    errors,
  };
}

/** `?level_fault_qgdgm` behind the address: that level is there at once, and again after each change. */
export async function openFirst(levelId: string): Promise<void> {
  LoadSceneBase.pauseBeforeScene = 0;
  await waitForGame();
  await open(levelId);
}

/** The toast, the guide and the stamina open before the first real screen. */
const alwaysThere = ['tip', 'guide', 'vit', 'loading'];

const isReady = (): boolean => director.scene.name === 'Main' && shownScreens().some(id => !alwaysThere.includes(id));

function waitForGame(): Promise<void> {
  return new Promise(resolve => {
    const look = () => {
      if (!isReady()) return;
      loop.events.off('frame', look);
      resolve();
    };
    loop.events.on('frame', look);
  });
}
