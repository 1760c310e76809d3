import type { SpokenLine } from '#art/sound/lines';
import type { Remark } from '#art/sound/remarks';

/** What the player finds, and what is heard then. */
export interface FoundThing extends Partial<Remark> {
  /** In the list. */
  name: string;
  /** Of the find; "zhengque" when left out. */
  sound?: string;
  /** Seconds from the find to the remark. */
  remarkAfter?: number;
  /** Of who remarks it; "jingxia" when left out. */
  pose?: string;
  /** What is said to a tap on it while it cannot be found yet. */
  early?: SpokenLine;
}
