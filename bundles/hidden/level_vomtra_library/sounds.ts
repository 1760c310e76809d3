import { type Sound, tune } from '#art/sound/sound';

export default { 'audios/bgm': tune({ mood: 'thinking', seed: 53, seconds: 45 }) } satisfies Record<string, Sound>;
