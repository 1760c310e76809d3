/** On the translating machine, one for each meaning that it knows. */
export const LAMPS = 10;

/** From the middle of the machine to the right. */
export const lampAt = (index: number): number => (index - (LAMPS - 1) / 2) * 27;
