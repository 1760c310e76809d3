import type { Picture } from '#art';
import { markPicture, partPicture, signPicture } from './art/brush.tsx';
import { things } from './art/things.tsx';
import { partIds, signs } from './poem.ts';

/** The first stage has five signs: what its tiles and its text show. */
const firstTiles = { 11: '前头', 12: '刖', 13: '木', 14: '广', 15: '光头', 16: '兀', 17: '日', 18: '月' };
const firstText = ['床', '前', '明', '月', '光'];

const named = (stage: number, pictures: [name: string, picture: Picture][]) =>
  pictures.map(([name, picture]) => [`image/fontImg${stage}/${name}`, picture]);

export default {
  ...things,
  ...Object.fromEntries([
    ...named(
      0,
      Object.entries(firstTiles).map(([id, part]) => [`bp_${id}`, partPicture(part)]),
    ),
    ...named(
      0,
      firstText.map((sign, index) => [`pic_${index + 1}`, signPicture(sign)]),
    ),
    ...named(
      1,
      Object.entries(partIds).flatMap(([part, ids]) => ids.map(id => [`bp_${id}`, partPicture(part)])),
    ),
    ...named(
      1,
      Object.entries(signs).map(([sign, [number]]) => [`pic_${number}`, signPicture(sign)]),
    ),
    ...named(1, [
      ['bp_20', markPicture('，')],
      ['bp_126', markPicture('。')],
      ['bp_19', markPicture('。')],
      ['bp_027', markPicture('？')],
    ]),
  ]),
} satisfies Record<string, Picture>;
