/** What the benchmark does inside the running game, served from the sources. */
import { G, G_Playinfo, GameData, property } from '#core';
import { bundles, director, loop, view } from '#engine';
import { NO_PICTURE } from '#engine/assets/no-picture';
import { GameScreen } from '#engine/screen';
import { touches } from '#engine/touch';
import { levelIds, levelRow, levelScreen } from '#game';
import type { Driver } from '../../src/driver.ts';
import { BareCopy } from './bare-copy.ts';

/** The screen that the page has opened; it is met when it draws its next frame. */
function openScreen(): Promise<GameScreen> {
  const { draw } = GameScreen.prototype;
  return new Promise(resolve => {
    GameScreen.prototype.draw = function (this: GameScreen) {
      GameScreen.prototype.draw = draw;
      this.draw();
      resolve(this);
    };
  });
}

// ---- frames

export interface FrameTimes {
  /** Script time of one frame in milliseconds. */
  game: number;
  bare: number;
}

const SECOND = 59;
const WARM_UP = 60 * SECOND;
/** Short enough that most rounds are not interrupted by other programs. */
const ROUND = 20;

/** The game's frames and those of its bare copy by turns, so that both meet the same moments of a busy machine. */
export async function compareFrames(rounds: number): Promise<FrameTimes> {
  const screen = await openScreen();
  const stage = director.scene.view.parent!;
  const gameFrame = () => {
    loop.step();
    screen.draw();
  };

  const copy = new BareCopy();
  for (let i = 0; i < 2 * SECOND; i++) {
    gameFrame();
    copy.record(stage);
  }
  const play = copy.player();
  let frame = 0;
  const bareFrame = () => {
    play(frame++);
    screen.renderer.render(copy.stage);
  };

  const times: Record<keyof FrameTimes, number[]> = { game: [], bare: [] };
  skipDrawing(screen);
  // By then the browser has compiled all that runs often.
  for (let i = 0; i < WARM_UP; i++) {
    gameFrame();
    bareFrame();
  }
  for (let round = 0; round < rounds; round++) {
    times.game.push(timeOf(gameFrame));
    times.bare.push(timeOf(bareFrame));
    await new Promise(requestAnimationFrame);
  }
  return { game: median(times.game), bare: median(times.bare) };
}

// ---- a scene that pans

const PANNED = 'level_vomtra_library';

/** Opens a scene of hidden objects on its second level, which has the most in it. */
async function openScene(bundle: string): Promise<void> {
  const visit = { finish: false, time: 0, index: 1, isUnlock: true, lastTime: 0 };
  const ids = [1001, 1002, 1003, 1004, 1005, 1006];
  G_Playinfo.setData(property.obj_scene_info_vomtra, Object.fromEntries(ids.map(id => [id, visit])));
  const { driver } = window as { driver: Driver };
  await driver.open(bundle);
  while (driver.screens().includes('loading') || !driver.find(bundle)?.shown) {
    await driver.run(0.05);
    await new Promise(requestAnimationFrame);
  }
}

/** Script time of one frame in milliseconds while a finger moves a scene of hidden objects to and fro. */
export async function timePanning(rounds: number): Promise<number> {
  const screen = await openScreen();
  await openScene(PANNED);
  await window.driver!.run(3);
  skipDrawing(screen);
  const { visibleWidth, visibleHeight } = view;
  touches.down(1, visibleWidth / 2, visibleHeight / 2);
  let frame = 0;
  const panFrame = () => {
    touches.move(1, visibleWidth / 2 + 250 * Math.sin(frame++ / 20), visibleHeight / 2);
    loop.step();
    screen.draw();
  };
  for (let i = 0; i < 10 * SECOND; i++) panFrame();
  const times: number[] = [];
  for (let round = 0; round < rounds; round++) {
    times.push(timeOf(panFrame));
    await new Promise(requestAnimationFrame);
  }
  touches.up(1, visibleWidth / 2, visibleHeight / 2);
  return median(times);
}

function timeOf(frame: () => void): number {
  const start = performance.now();
  for (let i = 0; i < ROUND; i++) frame();
  return (performance.now() - start) / ROUND;
}

const median = (values: number[]): number => values.sort((one, other) => one - other)[values.length >> 1]!;

/** A graphics chip works beside the processor; here the processor would have to stand in for it, and be busy with that. */
function skipDrawing({ renderer }: GameScreen): void {
  if (!('gl' in renderer)) throw new Error('The page draws without WebGL');
  renderer.gl.drawElements = () => {};
}

// ---- levels opened and closed

const spendNoStamina = () => G_Playinfo.setData(property.is_endlessvit, 1);

/**
 * One level after another, round and round, so that bundles leave memory and come back. The last ones are the same
 * however many there are.
 */
export async function openAndCloseLevels(count: number): Promise<void> {
  spendNoStamina();
  GameData.curLevelType = 1;
  const levels = levelIds().map(id => levelRow(id).levelId);
  const used = levels.filter(name => bundles.names.includes(name)).slice(0, GameData.cachNum + 1);
  for (let left = count - 1; left >= 0; left--) {
    await window.driver!.open(used[left % used.length]!);
    await window.driver!.run(1);
    levelScreen().closeLevelGame('home');
    await window.driver!.run(1);
  }
}

// ---- pictures

export interface PictureMemory {
  /** In bytes. */
  home: number;
  most: number;
  /** The level that takes the most. */
  richest: string;
}

async function leaveLevel(): Promise<void> {
  await G.viewMsg.hideView('level_game_vomtra', 'home');
  const stage = G.viewMsg.getViewById('levelGameEmpty');
  if (stage?.isVisible) stage.click_btn_close();
  else levelScreen().closeLevelGame('home');
  await window.driver!.run(1);
}

/** What pictures and drawn texts take of the graphics chip, with every level opened once. */
export async function measurePictures(): Promise<PictureMemory> {
  const { renderer } = await openScreen();
  const taken = () =>
    renderer.texture.managedTextures
      .filter(source => source && source.uploadMethodId !== NO_PICTURE)
      .reduce((sum, { pixelWidth, pixelHeight }) => sum + pixelWidth * pixelHeight * 4, 0);
  spendNoStamina();
  const found: PictureMemory = { home: taken(), most: 0, richest: '' };
  for (const levelId of bundles.names.filter(name => name.startsWith('level_') && !name.endsWith('_guide'))) {
    if (levelId.startsWith('level_vomtra_')) await openScene(levelId);
    else await window.driver!.open(levelId);
    await window.driver!.run(0.5);
    const now = taken();
    if (now > found.most) Object.assign(found, { most: now, richest: levelId });
    await leaveLevel();
  }
  return found;
}
