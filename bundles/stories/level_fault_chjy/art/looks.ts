import { type Look, looks } from '#art';

export const driver: Look = { ...looks.man, clothes: 'hoodie', colour: '#4f8fc0', trim: '#d5f0f9', beard: undefined };
export const wife: Look = { ...looks.girl, colour: '#f2a05c', trim: '#fff1e0', belly: 'round' };
export const pupil: Look = { ...looks.littleGirl, colour: '#5fae9c', trim: '#fff1d6', shoes: '#7a5a44' };
