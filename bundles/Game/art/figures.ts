/** Figures of the result and selection screens. */
import { figure, person, type SkeletonSource } from '#art';

/** "01" is for a win and "02" for a loss; each plays once, and then what follows it goes round. */
const spectator = { height: 400, shadow: false };

export const screenFigures = {
  winner: person({
    ...spectator,
    look: 'girl',
    animations: { '01': 'cheer', '01_after': ['wave', 'happy'], '02': 'cry', '02_after': ['idle', 'gloomy'] },
  }),
  friend: person({
    ...spectator,
    look: 'boy',
    animations: { '01': 'cheer', '01_after': ['clap', 'glad'], '02': 'headache', '02_after': ['idle', 'sad'] },
  }),
  'gift-box': figure<'box'>({
    parts: { box: { art: 'wrapped-gift', size: 230, joint: [0.5, 0] } },
    animations: {
      open: {
        once: true,
        steps: [
          [0, { scale: 0 }],
          [0.25, { scale: 1 }, 'backOut'],
          [0.12, { angle: -9 }],
          [0.12, { angle: 9 }],
          [0.12, { angle: -9 }],
          [0.12, { angle: 9 }],
          [0.12, { angle: 0 }],
          [0.2, { scale: 1.25 }, 'backOut'],
          [0.2, { scale: 0 }, 'backIn'],
        ],
      },
    },
  }),
  seeker: person({
    look: 'boy',
    height: 110,
    shadow: false,
    animations: { sp_xiaoren_daiji: 'run', sp_xiaoren_yidong: 'wave' },
  }),
  'treasure-box': figure<'box'>({
    parts: { box: { art: 'treasure-chest', size: 92, joint: [0.5, 0] } },
    animations: { sp_baoxiang_daiji: 'breathe', sp_baoxiang_niudong: 'ring' },
  }),
  padlock: figure<'lock'>({
    parts: { lock: { art: { shut: 'locked', open: 'unlocked' }, size: 96, joint: [0.5, 0.5] } },
    animations: {
      daiji: 'sway',
      kaisuo: {
        once: true,
        steps: [
          [0, { shows: 'shut' }],
          [0.12, { angle: -16, shows: 'shut' }],
          [0.12, { angle: 16, shows: 'shut' }],
          [0.12, { angle: -16, shows: 'shut' }],
          [0.12, { scale: 1.3, shows: 'open' }, 'backOut'],
          [0.5, { scale: 1.2, shows: 'open' }],
          [0.25, { scale: 0, at: [0, 0.5], shows: 'open' }, 'backIn'],
        ],
      },
    },
  }),
} satisfies Record<string, SkeletonSource>;
