import { type Picture, paperPiece } from '#art';
import { glassBack, glassFront, shelf } from './art/glass.tsx';
import { walls } from './art/walls.ts';

export default {
  'image/glassBack': glassBack,
  'image/glassFront': glassFront,
  'image/shelf': shelf,
  ...Object.fromEntries(walls.map(({ motif }) => [`image/${motif}`, paperPiece(motif, '#ffffff')])),
} satisfies Record<string, Picture>;
