import type { Picture } from '#art';
import { glassBack, glassFront, shelf } from './art/glass.tsx';

export default {
  'image/glassBack': glassBack,
  'image/glassFront': glassFront,
  'image/shelf': shelf,
} satisfies Record<string, Picture>;
