/** What belongs into the basket and where: rows from the rim up. */
import type { PropName } from '#art';

const rows: PropName[][] = [
  ['watermelon', 'coconut', 'melon', 'mango', 'pear', 'tangerine'],
  ['lemon', 'grapes', 'red-apple', 'kiwi-fruit', 'banana'],
  ['avocado', 'peach', 'lime', 'strawberry'],
  ['blueberries', 'pineapple', 'cherries'],
];

const PITCH = 104;

export const fruit = rows
  .flatMap((row, level) =>
    row.map((art, index) => ({
      frame: `prop:${art}`,
      place: [375 + (index - (row.length - 1) / 2) * PITCH, 532 - level * 106 - (level === 3 ? 6 : 0)] as [
        number,
        number,
      ],
    })),
  )
  .map((one, index) => ({ name: `icon${index + 1}`, ...one }));

/** As they lie in the tray. */
export const order = [4, 12, 7, 16, 1, 9, 14, 3, 18, 6, 11, 2, 15, 8, 17, 5, 13, 10].map(number => fruit[number - 1]!);
