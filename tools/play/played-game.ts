/** What a player can do, as words: `tap 390 700 then look room.png`. */
import type { CDPSession, Page } from 'playwright-core';
import type { Driver } from '../../src/driver.ts';
import { filesIn, stampOf } from '../bundles/files.ts';
import type { PlayPage } from '../play-page.ts';
import { contactSheet } from './contact-sheet.ts';

type Place = [x: number, y: number];

const MOST_MS = 120_000;
/** A finger draws no straight lines: in the middle of its way it is so far beside it, as a share of the way. */
const DRIFT = 0.03;

/** Another text as soon as anything has changed that the game is made from. */
const sourcesNow = async () => stampOf((await Promise.all(['src', 'art', 'bundles'].map(filesIn))).flat());

declare global {
  interface Window {
    /** Names of the sounds that nobody has asked about yet. */
    heard: string[];
    /** Draws one picture. */
    drawNow(): void;
  }
}

export class PlayedGame {
  /** Pictures that wait for the next look. */
  private kept: Buffer[] = [];
  /** What the page was loaded from. */
  private sources = '';

  private constructor(
    private readonly page: Page,
    private readonly touch: CDPSession,
    private readonly reloadPage: () => Promise<void>,
  ) {}

  static async take({ page, reload }: PlayPage): Promise<PlayedGame> {
    const game = new PlayedGame(page, await page.context().newCDPSession(page), reload);
    game.sources = await sourcesNow();
    await game.holdTime();
    return game;
  }

  private readonly commands: Record<string, (...words: string[]) => Promise<string | void>> = {
    look: file => this.look(file),
    keep: async () => void this.kept.push(await this.picture()),
    tap: (...words) => this.tap(words),
    drag: (...words) => this.drag(words),
    press: async (...words) => void (await this.finger('touchStart', (await this.place(words)).place)),
    lift: async () => void (await this.finger('touchEnd')),
    wait: seconds => this.run(Number(seconds)),
    open: (level, puzzle) => this.open(level!, Number(puzzle)),
    reload: () => this.reload(),
    heard: async () => (await this.page.evaluate(() => window.heard.splice(0))).join('\n') || 'nothing',
    errors: async () => (await this.page.evaluate(() => window.driver!.errors)).join('\n') || 'none',
  };

  async play(words: string[]): Promise<string> {
    const answers: string[] = [];
    for (const line of split(words)) {
      const [name = '', ...values] = line;
      const command = this.commands[name];
      if (!command) throw new Error(`there is no "${name}"; npm run play lists what there is`);
      answers.push((await command(...values)) ?? '');
    }
    return answers.filter(Boolean).join('\n') || 'done';
  }

  /** From here on only `run` moves the game, and only `look` draws it: a game that waits leaves the machine to others. */
  private holdTime(): Promise<void> {
    return this.page.evaluate(async () => {
      // The very modules that the page runs.
      const [engine, core] = ['/src/engine/index.ts', '/src/core/index.ts'];
      const { loop, clock }: typeof import('#engine') = await import(/* @vite-ignore */ engine);
      const { G }: typeof import('#core') = await import(/* @vite-ignore */ core);
      clock.freeze();
      loop.advance = () => {};
      let frame: FrameRequestCallback | null = null;
      window.requestAnimationFrame = next => {
        frame = next;
        return 0;
      };
      window.drawNow = () => frame?.(performance.now());
      window.heard = [];
      const { playEffect } = G.audio;
      G.audio.playEffect = async (name, ...more) => {
        const seconds = await playEffect.call(G.audio, name, ...more);
        if (seconds) window.heard.push(name);
        return seconds;
      };
      await window.driver!.run(1);
      window.drawNow();
    });
  }

  private async reload(): Promise<void> {
    this.sources = await sourcesNow();
    await this.reloadPage();
    await this.holdTime();
  }

  /** Draws nothing: without a graphics chip a picture costs more than a second of the game. */
  private run(seconds: number): Promise<void> {
    return this.page.evaluate(time => window.driver!.run(time), seconds);
  }

  /** Its files, and the compiler when they have changed, take their real time. */
  private async open(level: string, puzzle: number): Promise<void> {
    if (!level.startsWith('level_')) return this.show(level);
    if (this.sources !== (await sourcesNow())) await this.reload();
    await this.page.evaluate(
      async ([id, number, mostMs]) => {
        const { driver } = window as { driver: Driver };
        const errorsBefore = driver.errors.length;
        let isSettled = false;
        const opening = driver.open(id, number).finally(() => {
          isSettled = true;
        });
        const end = Date.now() + mostMs;
        while (!isSettled || driver.screens().includes('loading')) {
          if (Date.now() > end) throw new Error(`${id} did not open`);
          // No faster than the files come, or the game would give them up.
          await driver.run(0.05);
          await new Promise(resolve => setTimeout(resolve, 40));
        }
        await opening;
        const errors = new Set(driver.errors.slice(errorsBefore));
        if (errors.size) throw new Error([...errors].join('\n'));
      },
      [level, puzzle, MOST_MS] as const,
    );
    await this.run(1);
  }

  /** A screen, which may take its time to be there. */
  private async show(screen: string): Promise<void> {
    await this.page.evaluate(async id => {
      // The very module that the page runs.
      const core = '/src/core/index.ts';
      const { screenManager }: typeof import('#core') = await import(/* @vite-ignore */ core);
      void screenManager()!.showView(id);
    }, screen);
    await this.run(1);
  }

  private async look(file = 'look.png'): Promise<string> {
    const pictures = [...this.kept, await this.picture()];
    this.kept = [];
    await contactSheet(pictures, file);
    return file;
  }

  private async picture(): Promise<Buffer> {
    await this.page.evaluate(() => window.drawNow());
    return this.page.screenshot();
  }

  // ---- the finger

  private finger(type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: Place[]): Promise<unknown> {
    return this.touch.send('Input.dispatchTouchEvent', { type, touchPoints: places.map(([x, y]) => ({ x, y })) });
  }

  private async tap(words: string[]): Promise<void> {
    for (let rest = words; rest.length; ) {
      const { place, after } = await this.place(rest);
      await this.finger('touchStart', place);
      await this.run(0.05);
      await this.finger('touchEnd');
      await this.run(0.45);
      rest = after;
    }
  }

  /** By way of as many places as are named, each as fast as the first. */
  private async drag(words: string[]): Promise<void> {
    const start = await this.place(words);
    const way = [start.place];
    let rest = start.after;
    while (rest.length > 1 || Number.isNaN(Number(rest[0] ?? 0))) {
      const next = await this.place(rest);
      way.push(next.place);
      rest = next.after;
    }
    const seconds = Number(rest[0] ?? 0.4);
    const steps = Math.max(4, Math.round(seconds * 30));
    await this.finger('touchStart', start.place);
    for (const [leg, [toX, toY]] of way.slice(1).entries()) {
      const [fromX, fromY] = way[leg]!;
      const [alongX, alongY] = [toX - fromX, toY - fromY];
      for (let step = 1; step <= steps; step++) {
        const part = step / steps;
        const aside = DRIFT * Math.sin(Math.PI * part);
        const x = fromX + alongX * part - alongY * aside;
        const y = fromY + alongY * part + alongX * aside;
        await this.finger('touchMove', [x, y]);
        await this.run(seconds / steps);
      }
    }
    await this.finger('touchEnd');
    await this.run(0.3);
  }

  /** Two numbers or the name of a node, and the words after it. */
  private async place(words: string[]): Promise<{ place: Place; after: string[] }> {
    const [first = '', second] = words;
    if (first && !Number.isNaN(Number(first))) return { place: [Number(first), Number(second)], after: words.slice(2) };
    const found = await this.page.evaluate(path => window.driver!.find(path), first);
    if (!found?.shown) throw new Error(`no node "${first}" is to be seen`);
    return { place: [found.x + found.width / 2, found.y + found.height / 2], after: words.slice(1) };
  }
}

/** Between the words "then". */
function split(words: string[]): string[][] {
  const lines: string[][] = [[]];
  for (const word of words) {
    if (word === 'then') lines.push([]);
    else lines.at(-1)!.push(word);
  }
  return lines;
}
