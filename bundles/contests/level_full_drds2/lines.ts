import { spoken } from '#art/sound/lines';

export const lines = spoken('youth', {
  guonian: { text: '过年好！对象明年再问！', speaker: 'aunt' },
  bulengle: { text: '我不冷……我真的不冷了！', who: 'role', pose: 'ku' },
});
