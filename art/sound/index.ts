export { cast, type Speaker, type Voice } from './cast.ts';
export { type EffectName, effects, type Layer, type Recipe } from './effects.ts';
export { type Groove, type Instrument, type Mood, type MoodName, moods } from './moods.ts';
export * from './remarks.ts';
export * from './sound.ts';
