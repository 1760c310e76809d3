/**
 * A player without a plan on a bad connection: taps, drags, waits, watches videos or not, and leaves for other apps,
 * all by chance that follows from a seed.
 */
import type { Node } from '#engine';
import { type App, recordOf, restart, type VideoEnd } from './app.ts';

/** Always there, over or under the others. */
const backdrops = ['tip', 'vit', 'guide', 'guide_view_vomtra', 'tip_view_vomtra'];

/** Where it is not the close button. */
const wayOut: Record<string, string> = {
  levelHint: 'btn_qr',
  quitGame: 'btn_return',
  level_game_vomtra: 'btn_puse',
  stop_vomtra: 'btn_exit',
  win_view_vomtra: 'btn_again',
};

/** They lie over screens and are none of them. */
const pages = ['VQWebViewPopup', 'mini_game'];

const videoEnds: VideoEnd[] = ['watched', 'watched', 'watched', 'watched', 'closed', 'closed', 'missing', 'silent'];

const REMEMBERED = 60;

function chanceFrom(seed: number): () => number {
  let state = seed * 7919 + 1;
  return () => {
    state = (state * 48_271) % 0x7fffffff;
    return state / 0x7fffffff;
  };
}

function listeners(root: Node): Node[] {
  const found: Node[] = [];
  root.walk(node => {
    const listens = node.events.has('touchstart') || node.events.has('touchend');
    if (node.isActive && listens) found.push(node);
  });
  return found;
}

export class Wanderer {
  private readonly chance: () => number;
  /** What was done last, for whoever has to find out what went wrong. */
  private readonly trail: string[] = [];

  constructor(
    public app: App,
    seed: number,
  ) {
    this.chance = chanceFrom(seed);
  }

  // ---- wandering

  /** Ends early when the player quits the game. */
  async wander(minutes: number): Promise<void> {
    const { clock, director } = this.app.engine;
    const end = clock.now() + minutes * 60_000;
    this.app.connect = () => this.fetch();
    while (clock.now() < end && !director.hasEnded) {
      await this.act();
      if (this.chance() < 0.8) await this.app.run(this.chance());
      if (this.app.errors.length) this.fail(this.app.errors[0]!);
    }
    this.app.connect = async () => {};
  }

  /** Files come late, and now and then not at all. */
  private async fetch(): Promise<void> {
    if (this.chance() < 0.3) await this.app.engine.clock.wait(this.chance() * 3000);
    if (this.chance() < 0.05) throw new Error('No connection');
  }

  private async act(): Promise<void> {
    const { app } = this;
    app.video = this.oneOf(videoEnds);
    app.videoSeconds = this.chance() < 0.5 ? 0 : this.chance() * 5;
    const [, act] = this.habits.find(([share]) => this.chance() < share)!;
    const screens = app.screens().join();
    this.trail.push(`${screens}: ${await act()}`);
    if (this.trail.length > REMEMBERED) this.trail.shift();
  }

  /** How likely each is when those before it were not chosen. */
  private readonly habits: [share: number, act: () => Promise<string>][] = [
    [0.6, () => this.tap(this.oneOf(this.touchable()))],
    [0.35, () => this.tap(this.somewhere())],
    [0.4, () => this.drag()],
    [0.2, () => this.useTwoFingers()],
    [0.7, () => this.wait(this.chance() * 6)],
    [0.2, () => this.wait(60)],
    [0.5, () => this.leaveAndReturn()],
    [0.7, () => this.finishLevel()],
    [1, () => this.goBack()],
  ];

  private async tap(target: Node | { x: number; y: number }): Promise<string> {
    await this.app.tap(target);
    return `tap ${'name' in target ? target.name : JSON.stringify(target)}`;
  }

  private async drag(): Promise<string> {
    const from = this.chance() < 0.5 ? this.somewhere() : this.oneOf(this.touchable());
    await this.app.drag(from, this.somewhere(), this.chance());
    return `drag ${'name' in from ? from.name : ''}`;
  }

  /** The second finger stays down until it is used again, whatever the first one does meanwhile. */
  private async useTwoFingers(): Promise<string> {
    const { touches } = this.app.engine;
    const [start, end] = [this.somewhere(), this.somewhere()];
    touches.down(2, start.x, start.y);
    await this.tap(this.oneOf(this.touchable()));
    touches.move(2, end.x, end.y);
    await this.app.run(0.1);
    if (this.chance() < 0.7) touches.up(2, end.x, end.y);
    return 'use two fingers';
  }

  private async wait(seconds: number): Promise<string> {
    await this.app.run(seconds);
    return `wait ${seconds}`;
  }

  private async leaveAndReturn(): Promise<string> {
    this.app.engine.system.events.emit('hide');
    await this.app.run(1);
    this.app.engine.system.events.emit('show');
    return 'leave and return';
  }

  /** Chance alone never wins one. */
  private async finishLevel(): Promise<string> {
    if (this.app.isShown('levelGame')) this.app.levelScreen().gameWin();
    return 'finish the level';
  }

  private async goBack(): Promise<string> {
    this.app.engine.system.events.emit('keyup', this.app.engine.BACK_KEY);
    return 'go back';
  }

  private oneOf<T>(list: readonly T[]): T {
    return list[Math.floor(this.chance() * list.length)]!;
  }

  private somewhere(): { x: number; y: number } {
    const { view } = this.app.engine;
    return { x: this.chance() * view.visibleWidth, y: this.chance() * view.visibleHeight };
  }

  /** Legal pages and the like cover the whole scene. Nobody touches what lies beside the window. */
  private touchable(): Node[] {
    const { director, view } = this.app.engine;
    const isInWindow = (node: Node) => {
      const { x, y } = node.worldPosition();
      return x >= 0 && x <= view.visibleWidth && y >= 0 && y <= view.visibleHeight;
    };
    const found = [director.persistent, director.scene].map(listeners).find(nodes => nodes.length);
    return found?.filter(isInWindow) ?? this.fail('Nothing can be touched');
  }

  private fail(fault: string): never {
    throw new Error(`${fault}\nShown: ${this.app.screens()}\nAfter:\n${this.trail.join('\n')}`);
  }

  // ---- proof that the game still answers and has kept everything

  /** The topmost screen that wants something of the player. */
  private get top(): string {
    return this.app.screens().find(id => !backdrops.includes(id)) ?? this.fail('Nothing is shown');
  }

  async goHome(): Promise<void> {
    Object.assign(this.app, { video: 'watched', videoSeconds: 0 });
    this.app.engine.touches.cancelAll();
    await this.app.run(6);
    // A video that nobody hears of again holds the game for a while; a hint and the menu do for as long as they are open.
    const isRunning = () => !this.app.engine.loop.paused || ['levelTip', 'levelHint'].some(this.app.isShown);
    await this.app.until(isRunning, 'the end of the pause', 200);
    for (const page of pages) if (this.app.find(page)?.isActive) await this.app.press(page, 'btn_back');
    // Under a hint such a video cannot be told from the hint's own pause: some taps are lost on it.
    for (let taps = 0; this.top !== 'home'; taps++) {
      if (taps === 150) this.fail('There is no way home');
      await this.followFirstSteps();
      await this.app.press(this.top, wayOut[this.top] ?? 'btn_close');
    }
  }

  /** Until the one thing in the light has been tapped, nothing else answers. */
  private async followFirstSteps(): Promise<void> {
    for (const name of ['node_Mask_circle', 'guide_view_vomtra/node_black']) {
      const node = this.app.find(name);
      if (!node?.isActive) continue;
      await this.app.tap(node);
      await this.app.run(1.5);
    }
  }

  async openLevel(): Promise<void> {
    // By way of the list: the last level that is unlocked may be one that is not at hand here.
    this.app.GameData.constInfo.skipChooseLevel = '0';
    for (let tries = 0; !this.app.isShown('levelGame'); tries++) {
      if (tries === 5) this.fail('No level opens');
      await this.app.press('home', 'btn_start');
      await this.app.press('levelTypeSelect', 'mode_1');
      await this.app.press('levelMgr', 'btn_cell_1');
      if (this.top.startsWith('vitGet')) await this.app.press(this.top, 'btn_video');
      if (!this.app.isShown('levelGame')) await this.goHome();
    }
  }

  /** Kills the app and opens it again: what the player then finds changed, as it was and as it is. */
  async findLost(): Promise<Record<string, unknown>> {
    const before = recordOf(this.app);
    this.app = await restart(this.app);
    const after = recordOf(this.app);
    // Another point of stamina may have come during the start.
    if (Number(after.cur_vit) > Number(before.cur_vit)) {
      Object.assign(before, { cur_vit: after.cur_vit, time_vit: after.time_vit });
    }
    // The countdown to the next gift runs on.
    const seconds = Number(before.time_online_vit_downT) - Number(after.time_online_vit_downT);
    if (seconds > 0 && seconds < 5) before.time_online_vit_downT = after.time_online_vit_downT;
    stopWatches(before, after);
    const lost = Object.keys(before).filter(name => JSON.stringify(before[name]) !== JSON.stringify(after[name]));
    return Object.fromEntries(lost.map(name => [name, [before[name], after[name]]]));
  }
}

/** The clocks of a running search are kept every few seconds: the seconds since then may be gone. */
function stopWatches(before: Record<string, unknown>, after: Record<string, unknown>): void {
  const box = 'online_box_reword_time_vomtra';
  if (Number(after[box]) > Number(before[box])) before[box] = after[box];
  type Scenes = Record<string, { time: number }>;
  const kept = (after.obj_scene_info_vomtra ?? {}) as Scenes;
  for (const [id, scene] of Object.entries((before.obj_scene_info_vomtra ?? {}) as Scenes)) {
    const { time = scene.time } = kept[id] ?? {};
    if (time < scene.time) scene.time = time;
  }
}
