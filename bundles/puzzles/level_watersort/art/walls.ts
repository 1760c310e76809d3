/** What the shelves hang on, after the first puzzles on the game's own page: the next ten on the next wall. */
export const walls = [
  { colour: '#bfe0e8', motif: 'tiles' },
  { colour: '#f6cdd3', motif: 'flowers' },
  { colour: '#c9e2b8', motif: 'diamonds' },
  { colour: '#b9c3ea', motif: 'stars' },
  { colour: '#e9c99b', motif: 'damask' },
] as const;
