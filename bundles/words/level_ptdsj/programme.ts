/** The programme of a shadow theatre: twelve old tales, each in a row of letters, and the pieces that the wind has taken. */

/** Nine cells each, joined by commas; an empty one is written as ＿. */
const rowsOf = (...rows: string[]): string[] => rows.map(row => [...row].join(',').replaceAll('＿', ''));

/** Where no title passes, a cell is empty. */
export const rigthCfg = rowsOf(
  '白娘子水漫金山寺＿',
  '＿＿＿＿＿＿马头琴',
  '哪吒闹海＿牛郎织女',
  '＿＿＿嫦娥奔月＿＿',
  '＿＿狼来了＿＿＿＿',
  '＿花木兰＿老鼠嫁女',
  '司马光砸缸＿孟姜女',
  '＿愚公移山＿＿＿＿',
  '聚宝盆＿＿＿＿＿＿',
);

/** The letters that are still there. */
export const levelCfg = rowsOf(
  '白娘子水漫金＿＿＿',
  '＿＿＿＿＿＿＿＿琴',
  '哪吒＿＿＿＿＿＿女',
  '＿＿＿＿娥＿月＿＿',
  '＿＿＿＿了＿＿＿＿',
  '＿＿木＿＿＿＿＿女',
  '司＿＿＿缸＿＿＿女',
  '＿＿＿＿山＿＿＿＿',
  '聚＿＿＿＿＿＿＿＿',
);

/** In the order in which they are played, each with its colour. */
export const answerCfg: Record<string, string> = {
  白娘子水漫金山寺: '#9be7ff',
  马头琴: '#ffd27a',
  哪吒闹海: '#7fd8c4',
  牛郎织女: '#c9b8ff',
  嫦娥奔月: '#fff29a',
  狼来了: '#ffb3a1',
  花木兰: '#ff9fc6',
  老鼠嫁女: '#ffb3a1',
  司马光砸缸: '#a9d6ff',
  孟姜女: '#e6d3ff',
  愚公移山: '#b7e58a',
  聚宝盆: '#ffe066',
};

export interface Piece {
  /** One letter for each place. */
  letters: string;
  /** From the first letter, down and to the right. */
  places: string[];
}

const piece = (letters: string, ...places: string[]): Piece => ({ letters, places: ['0_0', ...places] });

export const dragItemCfg: Piece[] = [
  piece('牛郎奔', '0_1', '1_0'),
  piece('砸公移', '1_-1', '1_0'),
  piece('闹海嫦', '0_1', '1_1'),
  piece('愚宝盆', '1_0', '1_1'),
  piece('寺头织', '1_0', '2_0'),
  piece('狼来兰', '0_1', '1_1'),
  piece('花马光', '1_0', '1_1'),
  piece('老鼠孟', '0_1', '1_1'),
  piece('山马', '1_0'),
  piece('嫁姜', '1_0'),
];

export const offsetOf = (place: string): [down: number, right: number] => {
  const [down, right] = place.split('_').map(Number);
  return [down!, right!];
};

export interface Title {
  text: string;
  colour: string;
  row: number;
  /** Of its first letter. */
  column: number;
}

export const titles: Title[] = Object.entries(answerCfg).map(([text, colour]) => {
  const letters = [...text].join(',');
  const row = rigthCfg.findIndex(cells => cells.includes(letters));
  const [before = ''] = rigthCfg[row]!.split(letters);
  return { text, colour, row, column: before.split(',').length - 1 };
});
