/*
 * Turns the looks into animated figures, each with a height and a table of named animations. An
 * animation is one pose name or a list of them, with options such as talking at the end.
 */
import { animal, person } from '#art';
import { boy, dad, mum, stepdad, stepmum } from './looks.ts';

/**
 * Every figure has `daiji`. For the boy, dad and the step-parents, `shuohua` is the same pose with
 * talking added, so keep the two in step or the body jumps when speech starts. The step-parents
 * also share `facai`, `xia` and `weixie`; `zhi` and `tong` exist for the stepdad alone.
 */
export const people = {
  boy: person({
    look: boy,
    height: 270,
    animations: {
      daiji: ['float', 'puzzled'],
      shuohua: ['float', 'puzzled', { talks: true }],
      shui: ['lie', { pose: { face: 'asleep' } }],
      xing: ['lie', 'glad', { talks: true }],
    },
  }),
  mum: person({
    look: mum,
    height: 360,
    animations: {
      daiji: ['float', 'serious'],
      shuohua: ['float', 'pleading', { talks: true }],
      xiao: ['float', 'happy'],
    },
  }),
  dad: person({
    look: dad,
    height: 380,
    animations: {
      daiji: ['kneel', 'tearful'],
      shuohua: ['kneel', 'tearful', { talks: true }],
      xiao: ['kneel', 'loving', { talks: true }],
    },
  }),
  stepdad: person({
    look: stepdad,
    height: 380,
    animations: {
      daiji: ['beg', 'tearful'],
      shuohua: ['beg', 'tearful', { talks: true }],
      facai: ['countMoney', 'greedy', { talks: true }],
      xia: ['handsUp', 'shocked', { talks: true }],
      zhi: ['talkAngry', 'furious'],
      weixie: ['behindBack', 'sly', { talks: true }],
      tong: ['stamp', 'hurt', { talks: true }],
    },
  }),
  stepmum: person({
    look: stepmum,
    height: 360,
    animations: {
      daiji: 'sob',
      shuohua: ['sob', { talks: true }],
      facai: ['clap', 'greedy', { talks: true }],
      xia: ['scared', { talks: true }],
      weixie: ['folded', 'sly', { talks: true }],
    },
  }),
  dog: animal({
    kind: 'dog',
    height: 170,
    animations: { daiji: ['stand', { pose: { face: 'suspicious' } }], yao: 'wag', jiao: 'call', yaozhu: 'bite' },
  }),
};
