import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, said } from './lines.ts';

const spokenAloud = Object.values(said).flatMap(({ taunt, right, comeback }) => [taunt, right, comeback]);

export default {
  ...voices(lines),
  ...voices(Object.fromEntries(spokenAloud.map(line => [line.clip, line]))),
  /** Somebody comes into the dream. */
  'audio/so': effect('magic'),
  'audio/zhentou': effect('cloth'),
  'audio/xingxing': effect('star'),
} satisfies Record<string, Sound>;
