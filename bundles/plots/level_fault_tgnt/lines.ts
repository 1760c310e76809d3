/** The words of most lines stand in `ConfigFightLevelAudio.json`. */
import { numbered, spoken } from '#art/sound/lines';

/** Remarks about what is wrong at the crossing, by its number. The old man has sat there for years. */
export const remarks = { ...numbered('oldMan', 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11), ...numbered('man', 12) };

/** To a tap on what has always been so. */
export const shrugs = spoken('oldMan', {
  sk_oldMan: '我没占道。我来的时候，还没有道呢。',
  node_lg: '栏杆站了十年，就等人叫它躺下。',
});

export const lines = {
  ...numbered('narrator', 20),
  ...spoken('girl', { 21: { text: '', pose: 'xianqi' } }),
  ...numbered('man', 30),
};

/** How it ends when nobody stops the car, whether they would save the girl or nobody at all. */
export const girlFirst = numbered('narrator', 22, 23, 24, 25);
export const beggarFirst = numbered('narrator', 26, 27, 28, 29);
