/** Where everything lies in the phone, which is 300 wide and 540 high. */
type Box = readonly [left: number, top: number, width: number, height: number];

const screen: Box = [15, 15, 270, 510];

/** The lowest first. */
export const front = {
  tingtong: [98, 24, 104, 36],
  qzsxt: [222, 20, 46, 46],
  zhuban: [28, 74, 118, 190],
  dianchi: [158, 74, 114, 240],
  dianchi2: [158, 74, 114, 240],
  fcz: [28, 276, 118, 84],
  huatong: [30, 452, 60, 60],
  cdmk: [98, 456, 104, 60],
  mada: [212, 440, 62, 74],
  zdzz: [212, 440, 62, 74],
  pm: screen,
  charging: screen,
  screen1: screen,
  screen3: screen,
  mo: screen,
  screen2: screen,
  screen5: screen,
} satisfies Record<string, Box>;

export const back = {
  hzsxt1: [38, 38, 62, 62],
  hzsxt2: [110, 38, 62, 62],
  hzsxt3: [38, 110, 62, 62],
  hzsxt4: [110, 110, 62, 62],
  suo: [104, 246, 92, 92],
} satisfies Record<string, Box>;

/** The middle of a box, from the middle of the phone, y up. */
export const placeOf = ([left, top, width, height]: Box): [x: number, y: number] => [
  left + width / 2 - 150,
  270 - top - height / 2,
];
