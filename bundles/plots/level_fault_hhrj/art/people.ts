/** Huanhuan's family, as his diary shows it. */
import { type Look, looks, person, type SkeletonSource } from '#art';

export const huanhuan: Look = { ...looks.child, hair: 'spiky', colour: '#f9a13e', trim: '#fff1d6' };
export const father: Look = looks.father;
export const mother: Look = { ...looks.mother, clothes: 'dress', colour: '#e8697c', trim: '#fff1e0' };

const gamepad = { art: 'video-game', size: 30, at: [-7, 6] } as const;

export const people = {
  dad: person({
    look: father,
    height: 322,
    animations: {
      daiji: 'happy',
      shuohua: 'talk',
      pai: 'yawn',
      jing: 'shocked',
      youxi: ['sitFloor', 'happy', { holds: gamepad }],
      xu: ['sitFloor', 'alarmed', 'whisper'],
      duan: 'proud',
      ding: 'pressToWall',
      fa: 'headache',
    },
  }),
  mom: person({
    look: mother,
    height: 302,
    animations: { daiji: 'happy', shuohua: 'talk', pai: 'sneeze', jing: 'scream', ting: 'listen', xiao: 'clap' },
  }),
  boy: person({
    look: huanhuan,
    height: 214,
    animations: {
      daiji: 'glad',
      shuohua: 'talkHappy',
      pai: 'scratchHead',
      chi: 'eat',
      kun: 'doze',
      youxi: ['sitFloor', 'happy', { holds: gamepad }],
      nan: 'nervous',
      hao: 'cheer',
      dang: ['behindBack', 'awkward'],
    },
  }),
  chushi: person({
    look: 'cook',
    height: 330,
    animations: { daiji: 'proud', shuohua: 'talk', jing: 'shocked' },
  }),
} satisfies Record<string, SkeletonSource>;
