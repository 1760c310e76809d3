/** What belongs into the basket and where, rows from the rim up, and what each has to say once it lies there. */
import type { PropName } from '#art';
import type { Speaker } from '#art/sound/cast';
import { spoken } from '#art/sound/lines';
import type { SpokenLine } from '#kit';

const rows: [art: PropName, speaker: Speaker, says: string][][] = [
  [
    ['watermelon', 'boss', '我最重，我垫底！'],
    ['coconut', 'man', '随便碰，我头铁！'],
    ['melon', 'aunt', '让让，甜的来了！'],
    ['mango', 'woman', '别挤，我会流汁！'],
    ['pear', 'child', '我是梨，可我不离开！'],
    ['tangerine', 'oldMan', '大吉大利！'],
  ],
  [
    ['lemon', 'youth', '听说你们都甜？我酸了'],
    ['grapes', 'child', '我们一家，挤挤更亲！'],
    ['red-apple', 'girl', '一天一个我，医生没活干'],
    ['kiwi-fruit', 'boy', '别摸毛，我怕痒！'],
    ['banana', 'youth', '谁也不许踩我的皮！'],
  ],
  [
    ['avocado', 'man', '别套近乎，咱俩不熟'],
    ['peach', 'girl', '没害羞，天生脸红！'],
    ['lime', 'boy', '我熟了！就长这样！'],
    ['strawberry', 'child', '这不是雀斑，是籽！'],
  ],
  [
    ['blueberries', 'child', '上面风景真好！'],
    ['pineapple', 'boss', '轻点！别弄乱我的发型'],
    ['cherries', 'girl', '我俩要坐一起！'],
  ],
];

const PITCH = 104;

export const fruit = rows
  .flatMap((row, level) =>
    row.map(([art, speaker, text], index) => ({
      art,
      speaker,
      text,
      place: [375 + (index - (row.length - 1) / 2) * PITCH, 532 - level * 106 - (level === 3 ? 6 : 0)] as const,
    })),
  )
  .map((one, index) => ({ name: `icon${index + 1}`, ...one }));

/** By the names of the fruit. */
export const words: Record<string, SpokenLine> = spoken(
  'child',
  Object.fromEntries(fruit.map(({ name, speaker, text }) => [name, { speaker, text, who: 'fruit' }])),
);

export const lines = spoken('child', {
  kaitou: '野餐要迟到啦，快帮我装篮子！',
  buduiya: { text: '不是这儿，看看影子！', pose: 'yaotou' },
  zouba: { text: '野餐去咯！', pose: 'huanhu' },
  lanzi: { text: '哎？篮子自己走了？！', pose: 'jingxia' },
});

/** As they lie in the tray. */
export const order = [4, 12, 7, 16, 1, 9, 14, 3, 18, 6, 11, 2, 15, 8, 17, 5, 13, 10].map(number => {
  const { name } = fruit[number - 1]!;
  return { name, frame: `image/${name}` };
});
