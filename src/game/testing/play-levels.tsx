/**
 * A game for tests of levels: the real level screen and controller, one mode with the levels that the test brings, and
 * empty popups in place of all other screens. A level that is part of the game has its own bundle, with true sounds and
 * figures; one that a test has made up has pictures without content, and nothing else.
 */
import gameBundles from 'virtual:bundles';
import { unknownName } from '#art/unknown-name';
import { G, G_Playinfo, type LevelRow, property, UIView, ViewMsg, viewType } from '#core';
import {
  type BundleModule,
  bundles,
  Component,
  director,
  Label,
  MemoryStore,
  Node,
  Prefab,
  register,
  reportError,
  Skeleton,
  storage,
} from '#engine';
import type { Element } from '#engine/jsx-runtime';
import { collectErrors, get, run, takeControl, until } from '#engine/play';
import levelScreenPrefab from '../../../bundles/Game/screens/level/levelGame.tsx';
import { presentHint } from '../../../bundles/Game/screens/over-level/nudges.ts';
import { levelCtrl as LevelCtrl, type LevelScreen, levelScreen } from '../index.ts';

export interface TestLevel extends Partial<LevelRow> {
  prefab: Element;
  /** Lengths of the sounds of a made-up level. */
  sounds?: Record<string, number>;
}

const popups = ['levelHint', 'levelTime', 'levelTip', 'levelWin2', 'levelLost2', 'unlockTip', 'vitGetEndless'];
/** Toasts since the start. */
export const toasts: string[] = [];

type Content = Pick<BundleModule['manifest'], 'frames' | 'skeletons'>;

/** Every picture and figure that the prefab names, as an empty one: any text may be the name of a picture. */
function noteContent(element: Element, { frames, skeletons }: Content): void {
  for (const name of Object.values(element.props).flat()) {
    if (typeof name !== 'string') continue;
    frames[name] = { page: 0, x: 0, y: 0, w: 1, h: 1, width: 100, height: 100, pixels: 1 };
  }
  if (element.type === Skeleton)
    skeletons[element.props.data as string] = { bones: [], slots: [], animations: {}, skins: {} };
  for (const child of element.children) if (typeof child === 'object') noteContent(child, { frames, skeletons });
}

function contentOf(prefabs: Element[]): Content {
  const content: Content = { frames: {}, skeletons: {} };
  for (const prefab of prefabs) noteContent(prefab, content);
  return content;
}

const bundleOf = (prefabs: Record<string, Element>, data = {}, sounds: TestLevel['sounds'] = {}): BundleModule => ({
  manifest: {
    pages: [{ url: '', width: 1, height: 1 }],
    prefabPages: {},
    sounds: Object.fromEntries(
      Object.entries(sounds).map(([name, seconds]) => [`audio/${name}`, { seconds, pack: 0, at: 0, bytes: 0 }]),
    ),
    soundPacks: [{ url: '', bytes: 0 }],
    ...contentOf(Object.values(prefabs)),
  },
  prefabs,
  data,
});

let collects = false;

class TestPopup extends UIView {}

/** The real ones where the test brings them, by their ids or by the paths of their prefabs, else empty ones. */
function makeScreens(real: Record<string, Element>): Record<string, Element> {
  const prefabs: Record<string, Element> = {};
  for (const [id, prefab] of Object.entries(real)) prefabs[id.includes('/') ? id : `Prefabs_panel/${id}`] = prefab;
  for (const id of popups) {
    if (id in real) continue;
    const Popup = class extends TestPopup {};
    register({ [id]: Popup });
    prefabs[`Prefabs_panel/${id}`] = (
      <Node name={id}>
        <Popup />
      </Node>
    );
  }
  return prefabs;
}

const shipped = import.meta.glob('/bundles/Res/Config/json/*.json', { eager: true, import: 'default' });

function tables(levels: [string, TestLevel][]): Record<string, unknown> {
  const data = Object.fromEntries(Object.entries(shipped).map(([path, json]) => [path.slice(13, -5), json]));
  const rows = levels.map(([levelId, { prefab, sounds, ...row }], index) => ({
    id: index + 1,
    levelId,
    name: levelId,
    title: '',
    ...row,
  }));
  data['Config/json/ConfigFightLevel'] = rows;
  data['Config/json/levelCfg_1'] = { level: rows.map(row => row.id) };
  return data;
}

/** What the hint says now. */
export const hint = (): string => presentHint(levelScreen());

/** Of the last touch, such as a door that still opens. */
const MOTION_SECONDS = 1;

/** Whoever leaves a level when nothing is left to do has won it; whoever has something to do gets a hint. */
class Referee extends Component {
  /** Seconds of play since the player could do something. */
  private idle = 0;
  private wasKept = false;
  private readonly hinted = new WeakSet<object>();
  private unhinted: object | null = null;

  override lateUpdate(seconds: number): void {
    const screen = G.viewMsg.getViewById('levelGame') as LevelScreen | null;
    const isWinKept = !!screen?.isWinKept;
    this.idle += seconds;
    if (isWinKept && !this.wasKept && this.idle > MOTION_SECONDS) {
      reportError(new Error(`The win was kept ${this.idle.toFixed(1)} s after the last decision`));
    }
    this.wasKept = isWinKept;
    if (screen?.level?.isInputClosed) return;
    this.idle = 0;
    if (screen?.getConfig().videoTip) this.askForHint(screen);
  }

  /** Of the turn that has won, nothing may be left to hint at. */
  private askForHint(screen: LevelScreen): void {
    const turn = screen.level?.turns.present;
    if (!turn || turn === this.unhinted) return;
    if (presentHint(screen) || (screen.isWinKept && this.hinted.has(turn))) return void this.hinted.add(turn);
    this.unhinted = turn;
    reportError(new Error(`Nobody can ask what is to be done at step ${screen.getLevelStep()}`));
  }
}
register({ Referee });

const main = (
  <Node name="Main">
    <Node name="Canvas" size={[750, 1334]} at={[375, 667]}>
      <LevelCtrl />
      <Referee />
      <ViewMsg shade="shade" />
      {Object.values(viewType).map(layer => (
        <Node name={`group_${layer}`} />
      ))}
      <Node name="shade" />
    </Node>
  </Node>
);

/** Screens move their own figures. */
async function gameBundle(screens: Record<string, Element>): Promise<BundleModule> {
  const bundle = bundleOf({ 'Prefabs_panel/levelGame': levelScreenPrefab, ...makeScreens(screens) });
  if (Object.keys(screens).length) {
    const { manifest } = await gameBundles.Game!();
    Object.assign(bundle.manifest.skeletons, manifest.skeletons);
  }
  return bundle;
}

/** Levels by the names of their bundles, in play order; screens by their ids, if the test is about any. */
export async function startGame(
  levels: Record<string, TestLevel>,
  screens: Record<string, Element> = {},
): Promise<void> {
  takeControl();
  if (!collects) collectErrors();
  collects = true;
  for (const name of ['Game', 'Res', ...Object.keys(levels)]) bundles.remove(name);
  storage.use(new MemoryStore());
  const entries = Object.entries(levels);
  bundles.provide({
    Game: () => gameBundle(screens),
    Res: async () => bundleOf({}, tables(entries)),
    ...Object.fromEntries(
      entries.map(([name, { prefab, sounds }]) => [
        name,
        gameBundles[name] ?? (async () => bundleOf({ [`prefab/${name}`]: prefab }, {}, sounds)),
      ]),
    ),
  });
  await Promise.all([bundles.load('Game'), bundles.load('Res')]);
  G.Init();
  G_Playinfo.initData();
  G_Playinfo.setData(property.cur_vit, 10);
  director.runScene('Main', new Prefab('Main', main, bundles.get('Game')!).instantiate());
  toasts.length = 0;
  G.viewMsg.toast = message => void toasts.push(message);
  await run(0.5);
}

/** What the label there says. */
export const textOf = (path: string): string => get(path).getComponent(Label)!.text;

export const isShown = (id: string): boolean => !!G.viewMsg.getViewIsShowById(id);

/** The result is there, or the notice of new modes that comes before it. */
export const isWon = (): boolean => isShown('unlockTip') || isShown('levelWin2');

export const isLost = (): boolean => isShown('levelLost2');

/** Opens the level by its place in the mode and waits until it stands on the stage. */
export async function openLevelAt(index: number): Promise<LevelScreen> {
  await G.viewMsg.levelCtrl.showLevelById(index);
  await until(() => levelScreen().level, 'the level');
  // From then on it takes taps.
  await run(0.9);
  return levelScreen();
}

/** Until the player can touch the level again. */
export const canTouch = (): Promise<void> => until(() => !levelScreen().level!.isInputClosed, 'the end of the beat');

/** Whatever was said has been heard, and who does it again means it. */
export const listen = (): Promise<void> => run(5);

/** A row of the tables as they ship: levels there run against a clock. */
export type ShippedLevel = LevelRow & Required<Pick<LevelRow, 'time' | 'subTime'>>;

/** Starts the game with one level as its row in the tables has it, and opens it without a warning. */
export async function playLevel(prefab: Element): Promise<{ row: ShippedLevel; screen: LevelScreen }> {
  const levelId = prefab.props.name as string;
  const rows = shipped['/bundles/Res/Config/json/ConfigFightLevel.json'] as ShippedLevel[];
  const row = rows.find(row => row.levelId === levelId);
  if (!row)
    throw unknownName(
      'row of ConfigFightLevel',
      levelId,
      rows.map(({ levelId }) => levelId),
    );
  await startGame({ [levelId]: { ...row, prefab, terror: 0 } });
  return { row, screen: await openLevelAt(row.id) };
}

/** By how many whole seconds the clock of the level is less than before. */
export async function secondsLost(play: () => Promise<unknown>): Promise<number> {
  const screen = levelScreen();
  const before = screen.getTimeRange();
  await play();
  return Math.round((before - screen.getTimeRange()) * screen.getConfig().time!);
}
