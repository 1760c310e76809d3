import { type Look, looks, person } from '#art';

/** She lives here, and has just got out of bed. */
export const girl: Look = {
  ...looks.girl,
  clothes: 'pyjamas',
  colour: '#f7a8b8',
  trim: '#ffffff',
  trousers: '#f7a8b8',
  shoes: '#8d6be0',
};

/** Without a shadow: that is one of the odd things. */
export const girlFigure = person({
  look: girl,
  height: 250,
  shadow: false,
  animations: { daiji: 'idle', shuohua: 'talk', jingxia: ['surprised', 'talk'], huanhu: 'cheer' },
});
