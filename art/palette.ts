/** The colours that every screen shares. */
export const ink = '#5b3a29';
export const cream = '#fff8ea';
export const shade = '#3a2010';

/** One colour, one meaning: green goes on, red starts or warns, blue is the frame, gold is a reward. */
export const colours = {
  red: '#ee5f5b',
  gold: '#ffc23c',
  green: '#5cc46a',
  blue: '#4fa3e3',
  purple: '#8d6be0',
  orange: '#ff9a3d',
  pink: '#f58bb0',
  cream: '#fff1d6',
  white: '#ffffff',
  grey: '#b9b1a8',
} as const;

export type Colour = keyof typeof colours;

/** `amount` 0 to 1 of `other` stirred into a colour. */
export function mix(colour: string, other: string, amount: number): string {
  const [from, to] = [channels(colour), channels(other)];
  return `#${from.map((value, i) => byte(value + (to[i]! - value) * amount)).join('')}`;
}

export const darker = (colour: string, amount = 0.25) => mix(colour, '#2a1020', amount);
export const lighter = (colour: string, amount = 0.3) => mix(colour, '#ffffff', amount);

/** Red, green and blue, from 0 to 255. */
export const channels = (colour: string) => {
  const hex = colour.length === 4 ? colour.replace(/[0-9a-f]/gi, '$&$&') : colour;
  return [1, 3, 5].map(start => Number.parseInt(hex.slice(start, start + 2), 16));
};

const byte = (value: number) => Math.round(value).toString(16).padStart(2, '0');
