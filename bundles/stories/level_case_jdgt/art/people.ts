import { animal, looks, type Motion, person } from '#art';
import { butler, me, mum, wife, wolfButler, wolfMum, wolfWife } from './looks.ts';

const tray: Motion = { holds: { art: 'bellhop-bell', size: 22 } };

export const people = {
  me: person({
    look: me,
    height: 330,
    animations: {
      daiji: ['idle', 'nervous'],
      shuohua: ['talk', 'nervous'],
    },
  }),
  wife: person({
    look: wife,
    skins: { wrapped: { blanket: '#e58ba0' } },
    height: 360,
    animations: {
      daiji: ['sit', 'sly'],
      shuohua: ['sit', 'happy', { talks: true }],
      qi: ['sit', 'cross', { talks: true }],
      jingya: ['sit', 'shocked', { talks: true }],
    },
  }),
  mum: person({
    look: mum,
    height: 340,
    animations: {
      daiji: ['behindBack', 'sly'],
      shuohua: ['behindBack', 'happy', { talks: true }],
      qi: ['hips', 'cross', { talks: true }],
      chi: 'eat',
      duzi: ['bellyache', { talks: true }],
      zou: 'run',
    },
  }),
  butler: person({
    look: butler,
    height: 390,
    animations: {
      daiji: ['behindBack', 'serious'],
      shuohua: ['behindBack', 'sly', { talks: true }],
      qing: ['give', 'happy', { talks: true, ...tray }],
    },
  }),
  wolfWife: person({
    look: wolfWife,
    height: 360,
    animations: { daiji: ['idle', 'sly'], shuohua: ['wave', 'happy', { talks: true }], zuo: 'sit' },
  }),
  wolfMum: person({
    look: wolfMum,
    height: 340,
    animations: { daiji: ['idle', 'sly'], shuohua: ['wave', 'happy', { talks: true }] },
  }),
  wolfButler: person({ look: wolfButler, height: 390, animations: { daiji: ['behindBack', 'sly'] } }),
  guard: person({
    look: looks.guard,
    height: 390,
    animations: {
      daiji: ['idle', 'serious'],
      shuohua: ['talk', 'serious'],
      xu: ['reach', 'alarmed', { talks: true }],
    },
  }),
  pig: animal({
    kind: 'pig',
    height: 150,
    animations: { daiji: ['sit', { pose: { face: 'tearful' } }], jiao: 'call' },
  }),
};
