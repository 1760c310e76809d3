import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'busy', seed: 19 }),
  'audio/w_0': effect('wrong'),
  'audio/gujia': effect('glassClink', { pitch: 0.5 }),
  'audio/hanjie': effect('frying', { pitch: 1.4 }),
  'audio/youxiang': effect('knock', { pitch: 0.7 }),
  'audio/anzhuang': effect('hammer'),
  'audio/daoyou': effect('water', { pitch: 0.7 }),
  'audio/penqi': effect('steam'),
  'audio/boli': effect('glassClink'),
  'audio/bujian': effect('switch', { pitch: 0.7 }),
  'audio/mianban': effect('unlock'),
  'audio/anquanmao': effect('place'),
  'audio/fei': effect('engine'),
  'audio/huo': effect('explosion'),
  'audio/lan': effect('fall'),
} satisfies Record<string, Sound>;
