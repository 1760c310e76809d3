/** What walls and floors are made of, in data: a place picks one of each and its colours. */
export type Motif = 'plain' | 'diamonds' | 'stripes' | 'dots' | 'flowers' | 'stars' | 'damask' | 'tiles' | 'bricks';

/** The lower part of a wall where it differs from the upper. */
export interface Dado {
  colour: string;
  kind: 'paint' | 'panels' | 'tiles' | 'boards';
  /** Share of the wall, 0 to 1. */
  height?: number;
}

export interface WallStyle {
  colour: string;
  motif?: Motif;
  motifColour?: string;
  dado?: Dado;
}

export interface FloorStyle {
  colour: string;
  kind: 'planks' | 'tiles' | 'checker' | 'carpet' | 'smooth' | 'concrete';
  /** Second colour of a checker or of a carpet's pattern. */
  other?: string;
}

export interface PlaceStyle {
  wall: WallStyle;
  floor: FloorStyle;
  /** The strip where wall and floor meet. */
  skirting?: string;
}
