import { type Sound, tune } from '#art/sound/sound';

export default { 'audios/bgm': tune({ mood: 'village', seed: 31, seconds: 45 }) } satisfies Record<string, Sound>;
