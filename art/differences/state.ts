/** Which look each piece of a place has in a picture, by the names of the switches; those left out have their usual one, 0. */
export type State = Record<string, number>;
