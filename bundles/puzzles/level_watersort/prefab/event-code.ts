/** What tubes tell on the game's event bus. */
export const EventCode = {
  /** A tube was touched; with the tube. */
  SELECT_VESSEL: 'SELECT_VESSEL',
  /** A tube has poured, and is back in its place. */
  POUR_FINISH: 'POUR_FINISH',
  /** A tube has been filled, and holds one colour; with the tube. */
  SAME_FINISH: 'SAME_FINISH',
} as const;
