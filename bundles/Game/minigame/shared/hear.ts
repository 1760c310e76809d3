import { G } from '#core';

/** A sound of the gallery, or one that the whole game knows. */
export const hear = (name: string): void => void G.audio.playEffect(name, 'game');
