/** A file is late or missing: no fault of the game, and another try may bring it. */
export class LostFile extends Error {}
