import { type Sound, tune } from '#art/sound/sound';

export default { 'audios/bgm': tune({ mood: 'playful', seed: 47, seconds: 45 }) } satisfies Record<string, Sound>;
