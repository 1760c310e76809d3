export { cast, type Speaker, type Voice } from './cast.ts';
export { type EffectName, effects, type Layer, type Recipe, type Recorded, recorded } from './effects.ts';
export { type Groove, type Mood, type MoodName, moods } from './moods.ts';
export { type Drum, type Instrument, players } from './players.ts';
export * from './remarks.ts';
export * from './score.ts';
export * from './song.ts';
export * from './sound.ts';
