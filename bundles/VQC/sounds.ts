import { effect, type Sound } from '#art/sound/sound';

export default { 'audio/click': effect('tap') } satisfies Record<string, Sound>;
