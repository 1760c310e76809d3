export { type MadeSound, makeSound } from './make-sound.ts';
