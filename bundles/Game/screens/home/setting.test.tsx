import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { type AssetKind, bundles, Node, Prefab } from '#engine';
import { drag, errors, find, get, run, tap } from '#engine/play';
import { startGame } from '#game/testing';
import home from './home.tsx';
import setting from './setting.tsx';

beforeEach(async () => {
  await startGame({}, { home, setting });
  errors.length = 0;
});
afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

async function openSettings(): Promise<void> {
  await tap('btn_set');
  await run(1);
}

const heard = () => [G.audio.getMusicVolume(), G.audio.getEffectsVolume(), G.audio.getVibrate()];

/** To the left end and beyond. */
async function silence(slider: string): Promise<void> {
  const { x, centerY } = get(slider).worldBox();
  await drag(`${slider}/knob`, { x: x - 60, y: centerY });
}

test('what the player has switched off stays off, though the page dies with the settings open', async () => {
  await openSettings();
  await silence('node_music_slider');
  expect(heard()).toEqual([0, 1, false]);
  await silence('node_sound_slider');
  await tap('btn_shake');
  expect(heard()).toEqual([0, 0, true]);

  G.audio.setMusicVolume(1);
  G.audio.setEffectsVolume(1);
  G.audio.setVibrate(false);
  G.audio.init();
  expect(heard()).toEqual([0, 0, true]);
});

test('the settings show what is set', async () => {
  G.audio.setMusicVolume(0.5);
  G.audio.setVibrate(true);
  await openSettings();
  expect([get('node_music_slider/knob').x, get('node_shake_img').isActive]).toEqual([0, true]);
  await tap('btn_shake');
  expect(get('node_shake_img').isActive).toBe(false);
});

test('small games open over the settings, once there are any', async () => {
  await openSettings();
  expect(get('btn_miniGame').isActive).toBe(false);
  await tap('btn_close');
  await run(1);

  const gallery = new Prefab('gallery', <Node name="gallery" />, bundles.get('Game')!);
  vi.spyOn(G.res, 'checkExist').mockReturnValue(true);
  vi.spyOn(G.res, 'load').mockImplementation(async (_path, kind: AssetKind) => (kind === Prefab ? gallery : null));
  await openSettings();
  await tap('btn_miniGame');
  expect(find('setting/gallery')?.isActive).toBe(true);
});
