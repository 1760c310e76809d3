/** What becomes of the girl as the player finds more and more. */
import { type Look, looks, type MotionName, type Picture, Portrait, picture } from '#art';

const SIZE = 230;
const { girl, littleGirl, student, teacher, bride } = looks;
const hat = { hat: 'detective', hatColour: '#b9854f' } as const;
const coat = { clothes: 'coat', colour: '#c99a63', trim: '#fff1d6' } as const;

const grades: [look: Look, feels: MotionName, ground: string][] = [
  [littleGirl, 'surprised', '#ffd27a'],
  [{ ...student, rearHair: 'long', hairColour: girl.hairColour }, 'glad', '#a6dcf5'],
  [{ ...teacher, hairColour: girl.hairColour }, 'content', '#b9e5a8'],
  [{ ...girl, ...hat }, 'wink', '#ffc59a'],
  [{ ...girl, ...coat, glasses: 'round' }, 'suspicious', '#d3c0f7'],
  [{ ...girl, ...hat, ...coat, glasses: 'square' }, 'glad', '#9fe0d4'],
  [{ ...girl, ...hat, ...coat, hatColour: '#8d6be0', colour: '#8d6be0' }, 'proud', '#ffb3b8'],
  [{ ...bride, hair: 'bangs', rearHair: 'long', hairColour: girl.hairColour }, 'happy', '#ffe08a'],
];

export const gradePictures: Record<string, Picture> = Object.fromEntries(
  grades.map(([look, feels, ground], index) => [
    `grade/${index + 1}`,
    picture(SIZE, SIZE, <Portrait look={look} feels={feels} at={[SIZE / 2, SIZE / 2]} size={SIZE} ground={ground} />),
  ]),
);
