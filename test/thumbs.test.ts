/**
 * Two impatient thumbs on every level: whatever they tap and drag, nothing breaks, and the level still answers afterwards,
 * or has its result. To try others, for longer, or one level alone:
 *
 *     SEEDS=1,2,3 PLAY=300 npx vitest run test/thumbs -t level_fault_qgdgm
 */
import { expect, test, vi } from 'vitest';
import type { Node, Point } from '#engine';
import type { Piece } from '#kit';
import pairs from '../bundles/Res/Config/json/level.json';
import { bundleFolders } from '../tools/bundles/folders.ts';
import { type App, startApp } from './app.ts';

type Kit = typeof import('#kit');

vi.setConfig({ testTimeout: 120_000 });

const playSeconds = Number(process.env.PLAY ?? 40);
/** Every scene that a level plays by itself has ended by then. */
const REST_SECONDS = 40;

/** What lies over a level, and the button that leads to it. */
const waysBack: Record<string, string> = {
  levelHorrorHint: 'btn_qr',
  levelTip: 'btn_close',
  levelTip2: 'btn_close',
  levelHint: 'btn_tz',
};

const seeds = process.env.SEEDS?.split(',').map(Number) ?? [1];
const levels = [...bundleFolders().keys()].filter(name => /^level_(?!vomtra)/.test(name));
const runs = levels.flatMap(level => seeds.map(seed => ({ level, seed })));

/** Spot the difference has its pictures elsewhere. */
const bundlesFor = (level: string) =>
  level === 'level_difference' ? [level, `difference_${pairs[0]!.place}`] : [level];

class Thumbs {
  /** For whoever has to find out what went wrong. */
  readonly trail: string[] = [];

  constructor(
    private readonly app: App,
    private readonly level: Node,
    private readonly kit: Kit,
  ) {}

  private get chance(): number {
    return this.app.engine.random();
  }

  /** Mostly on a thing. */
  private place(): Point {
    const things: Node[] = [];
    this.level.walk(node => node.isActive && node.width > 20 && node.width < 400 && things.push(node));
    const thing = things[Math.floor(this.chance * things.length)];
    const { x, y, width, height } = (thing && this.chance < 0.8 ? thing : this.level).worldBox();
    return { x: x + this.chance * width, y: y + this.chance * height };
  }

  async act(): Promise<void> {
    const place = this.place();
    const [, name, does] = this.habits.find(([share]) => this.chance < share)!;
    this.trail.push(`${name} ${Math.round(place.x)} ${Math.round(place.y)}`);
    await does(place);
    if (this.chance < 0.5) await this.app.run(this.chance * 1.5);
  }

  /** How likely each is when those before it were not chosen. */
  private readonly habits: [share: number, name: string, does: (place: Point) => Promise<void>][] = [
    [0.4, 'use', () => this.useSomething()],
    [0.5, 'tap', place => this.app.tap(place)],
    [0.3, 'double tap', place => this.app.tap(place).then(() => this.app.tap(place))],
    [0.7, 'drag', place => this.app.drag(place, this.place(), 0.1 + this.chance / 2)],
    [1, 'drag with a second thumb on', place => this.dragWithBoth(place)],
  ];

  /** Chance alone hardly gets to an end: a row of the level's tables does, whether it helps or harms. */
  private async useSomething(): Promise<void> {
    const told = this.level.getComponent(this.kit.ToldLevel);
    if (!told) return;
    const { pieces = [] } = (told.turns.present ?? {}) as { pieces?: Piece[] };
    const uses = [...told.drops, ...told.taps, ...pieces.map(({ piece, on = piece }) => ({ prop: piece, on }))];
    const use = uses[Math.floor(this.chance * uses.length)];
    const place = use && this.level.find([use.on].flat()[0]!);
    if (!place) return;
    const thing = 'prop' in use ? this.level.find(use.prop) : null;
    this.trail.push(`${thing?.name} on ${place.name}`);
    if (thing) await this.app.drag(this.takeOut(thing), place);
    else await this.app.tap(place);
  }

  /** Of a tray, which is scrolled to it. */
  private takeOut(thing: Node): Node {
    const tray = thing.parent!;
    const frame = tray.parent;
    if (frame?.name === 'trayFrame') tray.x += frame.worldPosition().x - thing.worldPosition().x;
    return thing.child(thing.name) ?? thing;
  }

  private async dragWithBoth(place: Point): Promise<void> {
    const { touches } = this.app.engine;
    touches.down(2, place.x, place.y);
    await this.app.drag(this.place(), this.place());
    touches.up(2, place.x, place.y);
  }
}

test.each(runs)('$level, player $seed', async ({ level: id, seed }) => {
  const app = await startApp(undefined, seed, bundlesFor(id));
  const { openLevel } = await import('#game');
  await openLevel(id);
  const level = () => app.find(id);
  await app.until(() => level() || app.isShown('levelHorrorHint'), 'the level');
  await app.run(1);
  const goBack = async () => {
    const popup = app.screens().find(id => id in waysBack);
    if (popup) await app.press(popup, waysBack[popup]!);
  };
  await goBack();
  // Else it has ended, or its time has.
  const isPlayed = () => level()?.isActive && /^(tip,|vit,|guide,)*levelGame(Empty)?\b/.test(app.screens().join());

  const thumbs = new Thumbs(app, level()!, await import('#kit'));
  const { clock } = app.engine;
  for (const end = clock.now() + playSeconds * 1000; clock.now() < end && isPlayed(); await goBack())
    await thumbs.act();
  await app.run(REST_SECONDS);

  const isStuck = () => {
    if (!isPlayed() || !app.isShown('levelGame')) return false;
    const { level, isWinKept } = app.levelScreen();
    return isWinKept || !!level?.isInputClosed;
  };
  // The time may have run out just now, and then comes the end.
  if (isStuck()) await app.run(REST_SECONDS);
  const fault = [...app.errors, ...(isStuck() ? ['It neither goes on nor ends'] : [])].join('\n');
  expect(fault && `${fault}\nafter\n${thumbs.trail.slice(-25).join('\n')}`).toBe('');
});
