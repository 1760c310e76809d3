/** How the speakers sound when the voice model lends them a throat: each can be told from the others with eyes closed. */
import type { Speaker } from '#art/sound/index';
import type { Manner } from './model.ts';

export interface RecordedSpeaker extends Manner {
  /** Faster or slower playing changes throat, pitch and pace together: above 1 is smaller than the model's voice. */
  size: number;
}

const woman = ['zf_xiaoxiao', 'zf_xiaobei'];

export const speakers: Record<Speaker, RecordedSpeaker> = {
  child: { voices: ['zm_yunxia'], size: 1.12, pitch: 1, speed: 0.95 },
  girl: { voices: ['zf_xiaoyi'], size: 1, pitch: 0.96, speed: 1.05 },
  boy: { voices: ['zm_yunxia'], size: 0.98, pitch: 0.9, speed: 1.08 },
  woman: { voices: woman, size: 1, pitch: 0.97, speed: 0.95 },
  aunt: { voices: woman, size: 0.93, pitch: 0.9, speed: 1.05 },
  oldWoman: { voices: ['zf_xiaobei'], size: 0.88, pitch: 0.86, speed: 0.88 },
  youth: { voices: ['zm_yunxi'], size: 1, pitch: 1, speed: 1.02 },
  man: { voices: ['zm_yunjian'], size: 1.02, pitch: 1.06, speed: 1 },
  boss: { voices: ['zm_yunjian'], size: 0.92, pitch: 0.92, speed: 0.92 },
  oldMan: { voices: ['zm_yunxi'], size: 0.88, pitch: 0.97, speed: 0.86 },
  narrator: { voices: ['zm_yunjian', 'zm_yunxi'], size: 0.97, pitch: 0.83, speed: 0.95 },
  host: { voices: ['zm_yunxi', 'zm_yunxi', 'zm_yunyang'], size: 1.05, pitch: 1.15, speed: 0.97 },
  ghost: { voices: woman, size: 0.98, pitch: 0.85, speed: 0.82 },
  monster: { voices: ['zm_yunjian'], size: 0.87, pitch: 0.78, speed: 0.85 },
  phone: { voices: ['zf_xiaobei'], size: 1, pitch: 0.9, speed: 1 },
  robot: { voices: ['zf_xiaobei', 'zm_yunxi'], size: 1, pitch: 0.8, speed: 0.95 },
};
