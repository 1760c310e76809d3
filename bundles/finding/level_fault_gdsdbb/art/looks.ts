import { type Look, looks } from '#art';

/** At home, without his helmet. */
export const father: Look = {
  build: 'man',
  skin: '#d9a27a',
  hair: 'short',
  hairColour: '#4d4846',
  beard: 'stubble',
  wrinkles: true,
  clothes: 'vest',
  colour: '#6f8fb5',
  trim: '#ff8a3a',
  trousers: '#46597a',
  shoes: '#6b4a2d',
};

export const child: Look = {
  ...looks.child,
  clothes: 'tracksuit',
  colour: '#e8574f',
  trim: '#ffffff',
  trousers: '#e8574f',
  shoes: '#ffffff',
};
