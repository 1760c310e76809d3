import { spoken } from '#art/sound/lines';
import type { SpokenLine } from '#kit';
import { type Quarrel, questionCfg } from './quarrels.ts';

export const lines = spoken('girl', {
  kaishi: { text: '白天没吵赢的架，梦里重吵！', who: 'self' },
  shui: { text: '都吵完了，睡觉！', who: 'self' },
  qi: { text: '越想越气，睡不着了！', who: 'self', pose: 'qi' },
});

/** What is said aloud in a quarrel. */
interface Said {
  taunt: SpokenLine;
  right: SpokenLine;
  /** To a wrong retort. */
  comeback: SpokenLine;
}

function saidIn(key: string, quarrel: Quarrel): Said {
  const { speaker, spineName: who, enemyMsg, erroMsg, msg, rightIndex, rightMsgSound, rightMsgSoundTime } = quarrel;
  return {
    taunt: { speaker, who, text: enemyMsg, clip: `taunt${key}` },
    right: { speaker: 'girl', who: 'self', text: msg[rightIndex], clip: rightMsgSound, seconds: rightMsgSoundTime },
    comeback: { speaker, who, text: erroMsg, clip: `back${key}` },
  };
}

/** By the figure of the opponent. */
export const said: Record<string, Said> = Object.fromEntries(
  Object.entries(questionCfg).map(([key, quarrel]) => [quarrel.spineName, saidIn(key, quarrel)]),
);
