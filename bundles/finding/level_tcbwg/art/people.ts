import { type Look, looks, type Motion, person } from '#art';

/** Whatever he says, his dressing gown was bought. */
export const thief: Look = {
  ...looks.landlord,
  hair: 'bald',
  hairColour: '#4a3a32',
  clothes: 'robe',
  colour: '#f4efe4',
  trim: '#e8a92c',
  trousers: '#c94f5c',
  shoes: '#c94f5c',
};

const heir: Look = {
  ...looks.girl,
  hair: 'fringe',
  rearHair: 'ponytail',
  hairColour: '#2d2320',
  clothes: 'qipao',
  colour: '#2fa39a',
  trim: '#fff1d0',
  shoes: '#c9332e',
};

/** Without the crown it is cold up there. */
const bare: Motion = { pose: { left: ['head', 'open'] } };

export const people = {
  girl: person({
    look: heir,
    height: 272,
    animations: {
      daiji: ['ease', 'serious'],
      shuohua: 'talkAngry',
      gaoxing: 'cheer',
      zhanshi: 'talkHappy',
    },
  }),
  boss: person({
    look: thief,
    height: 300,
    animations: {
      daiji01: ['hips', 'proud'],
      shuohua: 'boast',
      beiza: 'hit',
      daiji01_01: ['awkward', 'shiver', bare],
      shuohua_01: ['explain', bare],
      beiza_01: ['hit', bare],
      tuodi: ['mop', 'gloomy'],
    },
  }),
};
