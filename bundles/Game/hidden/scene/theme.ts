/** What somebody says who invents a scene of hidden objects; everything else follows from it. */

/** The whole picture. Places in it count from its upper left corner, y down. */
export const sceneSize = { width: 2400, height: 1800 };

export interface Surface {
  /**
   * A plank on the wall, a table, a cupboard with doors, a rod from which things hang, or a stretch of ground where
   * things stand and nothing is drawn.
   */
  kind: 'board' | 'table' | 'cupboard' | 'rail' | 'ground';
  left: number;
  right: number;
  /** Where things stand, or the rod from which they hang. */
  y: number;
  /** Where tables and cupboards end. */
  foot?: number;
  colour?: string;
}

export interface Thing {
  /** Of the library, or one of the scene's own drawings. */
  art: string;
  /** In the list of what is to be found. */
  name: string;
  /** Side of its square. */
  size: number;
  hangs?: boolean;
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
  /** What stands about besides, alike in form or colour to what is sought, and never the same. */
  clutter: Omit<Thing, 'name'>[];
  /** Three that can be moved aside: something lies behind them. */
  covers: Omit<Thing, 'name'>[];
}
