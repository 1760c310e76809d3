import { type Sound, tune } from '#art/sound/sound';

export default { 'audios/bgm': tune({ mood: 'busy', seed: 58, seconds: 45 }) } satisfies Record<string, Sound>;
