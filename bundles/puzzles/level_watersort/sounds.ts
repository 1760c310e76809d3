/*
 * Gives the level its table of sounds, keyed by path: a tune, a glass clink, and a pour for each
 * of one to four units, built from a noise layer and sine bubbles.
 */
import type { Layer } from '#art/sound/effects';
import { effect, type Sound, tune } from '#art/sound/sound';

/** Bubbles, one after the other, over a soft rush: the fuller the tube, the higher it sounds. */
function pouring(units: number): Sound {
  const seconds = 0.7 * units;
  // One unit lasts 0.7 s, so 0.7 × 17 = 11.9 rounds to 12 bubbles; four units give 48.
  const bubbles = Array.from({ length: Math.round(seconds * 17) }, (_, index): Layer => {
    const share = index / (seconds * 17);
    // The base climbs from 330 towards 660, and the sine shifts each bubble by up to 22 percent,
    // so the rise is uneven.
    const pitch = (330 + 330 * share) * (1 + 0.22 * Math.sin(index * 2.4));
    return { source: 'sine', pitch: [pitch, pitch * 1.9], seconds: 0.075, at: 0.06 + index / 17, attack: 0.012 };
  });
  const rush: Layer = {
    source: 'noise',
    seconds: seconds + 0.1,
    attack: 0.12,
    shape: 'hold',
    loudness: 0.32,
    filter: { pass: 'band', hertz: [650, 900 + 250 * units], q: 0.7 },
  };
  return effect({ layers: [rush, ...bubbles], room: 0.15, level: -5 });
}

export default {
  'audio/bgm': tune({ mood: 'cosy', seed: 41, seconds: 64 }),
  'audio/clink': effect('glassClink', { pitch: 0.8, stretch: 0.5 }),
  'audio/pourWater1': pouring(1),
  'audio/pourWater2': pouring(2),
  'audio/pourWater3': pouring(3),
  'audio/pourWater4': pouring(4),
} satisfies Record<string, Sound>;
