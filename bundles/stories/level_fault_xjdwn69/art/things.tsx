/** What the list shows, by the numbers of the clues. */
import { type Look, type Picture, Portrait, picture, prop } from '#art';
import { flat } from './flat.tsx';
import { blind, boy, friend, girl } from './looks.ts';

const bust = (look: Look, ground: string) =>
  picture(80, 80, <Portrait look={look} at={[40, 40]} size={78} ground={ground} />);

const onDark = ({ width, height, drawing }: Picture) => {
  const side = Math.max(width, height) * 1.2;
  return picture(
    side,
    side,
    <g>
      <circle cx={side / 2} cy={side / 2} r={side / 2} fill="#6a5f7c" />
      <g transform={`translate(${(side - width) / 2} ${(side - height) / 2})`}>{drawing}</g>
    </g>,
  );
};

export const clueIcons: Record<number, Picture> = {
  1: onDark(flat['image/chalk-dog']),
  2: prop('white-cane'),
  3: onDark(flat['image/chalk-girl']),
  4: onDark(flat['image/chalk-boy']),
  5: prop('cut-of-meat'),
  6: flat['image/certificate'],
  7: onDark(flat['image/chalk-strange']),
  9: bust(boy, '#ffe0b0'),
  10: prop('shopping-bags'),
  11: prop('guide-dog'),
  12: prop('floor-lamp'),
  13: prop('hair-pick'),
  14: prop('rolling-on-the-floor-laughing'),
  15: prop('cup-with-straw'),
  16: prop('white-cane'),
  17: prop('dog-face'),
  18: bust(friend, '#b9c4da'),
  19: bust(blind, '#b9c4da'),
  20: bust(boy, '#8fa0c4'),
  21: bust(boy, '#5f6a8c'),
  22: bust(girl, '#5f6a8c'),
};
