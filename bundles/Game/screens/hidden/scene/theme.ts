/** What somebody says who invents a scene of hidden objects; everything else follows from it. */

/** The whole picture. Places in it count from its upper left corner, y down. */
export const sceneSize = { width: 2400, height: 1800 };

/** The steps of a scene, in their order. */
export const levelNames = ['guide', 'first', 'second'] as const;
export type LevelName = (typeof levelNames)[number];

export interface Surface {
  /**
   * A plank on the wall, a compartment of a shelf, a table, a cupboard with doors, a crate in which things lie heaped, a
   * mat, a rod or a sagging line from which things hang, or a place where things stand and nothing is drawn.
   */
  kind: 'board' | 'case' | 'table' | 'cupboard' | 'crate' | 'mat' | 'rail' | 'line' | 'ground';
  left: number;
  right: number;
  /** Where things stand, or from where they hang. */
  y: number;
  /** Where tables and cupboards end. */
  foot?: number;
  /** How high a compartment is inside, or how deep a line sags. */
  height?: number;
  colour?: string;
  /** A cloth on a table. */
  cloth?: string;
  /**
   * What stands there from left to right: 'jar*3 _ pot' are three jars side by side, a place for something to find, and
   * a pot.
   */
  front: string;
  /** What stands behind that; it looks over it, so it is larger. */
  back?: string;
}

export interface Thing {
  /** Of the library, or one of the scene's own drawings. */
  art: string;
  /** In the list of what is to be found. */
  name: string;
  /** Side of its square. */
  size: number;
  hangs?: boolean;
  /** Clutter of its form or colour, beside which it likes to hide. */
  like?: string;
}

/** What only some levels show: life goes on in the scene while somebody searches. */
export interface Happening {
  /** Among the `happenings` of its art. */
  art: string;
  levels: LevelName[];
  /** The part of the picture that its drawing needs. */
  box: [left: number, top: number, width: number, height: number];
}

export interface Theme {
  /** Its bundles are `level_vomtra_CODE` and `level_vomtra_CODE_guide`. */
  code: string;
  /** 1001 upward. */
  id: number;
  title: string;
  /** Place on the hub. */
  sort: number;
  /** The scene that opens it; 0 for none. */
  unlock: number;
  /** Another one lays everything elsewhere. */
  seed: number;
  surfaces: Surface[];
  /** Twenty-four kinds to find. The first eight are those of the first steps. */
  things: Thing[];
  /** Sizes of what stands about besides, alike in form or colour to what is sought, and never the same. */
  clutter: Record<string, number>;
  /** Three that can be moved aside: something lies behind them. */
  covers: Omit<Thing, 'name'>[];
  happenings: Happening[];
}
