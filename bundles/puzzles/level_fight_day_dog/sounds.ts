import { effect, type Sound } from '#art/sound/sound';

export default {
  'audio/cao': effect('fall', { stretch: 0.5 }),
  'audio/tiao': effect('spring'),
  'audio/zha': effect('hit'),
  'audio/shi': effect('knock'),
  'audio/gt': effect('win'),
} satisfies Record<string, Sound>;
