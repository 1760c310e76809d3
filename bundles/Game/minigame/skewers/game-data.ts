import type { bbq_puzzle_item } from './bbq-puzzle-item.ts';

export const Dir = { left: 0, center: 1, right: 2 } as const;
export type Dir = (typeof Dir)[keyof typeof Dir];
export const columns = [Dir.left, Dir.center, Dir.right] as const;

const FULL = 4;

/** Kinds from the bottom up. */
export const startKinds: Record<Dir, readonly number[]> = {
  [Dir.left]: [1, 2, 1, 2],
  [Dir.center]: [2, 1, 2, 1],
  [Dir.right]: [],
};

/** What is on each skewer. The first of each list is on top. */
export class gameData {
  readonly leftArr: bbq_puzzle_item[] = [];
  readonly centerArr: bbq_puzzle_item[] = [];
  readonly rightArr: bbq_puzzle_item[] = [];

  on(column: Dir): bbq_puzzle_item[] {
    return [this.leftArr, this.centerArr, this.rightArr][column]!;
  }

  /** The piece and all that lies on it, when they are of one kind; else none. */
  runFrom(piece: bbq_puzzle_item): bbq_puzzle_item[] {
    const pieces = this.on(piece.Dir);
    const run = pieces.slice(0, pieces.indexOf(piece) + 1);
    return run.every(({ Type }) => Type === piece.Type) ? run : [];
  }

  checkItemMove(piece: bbq_puzzle_item): boolean {
    return this.runFrom(piece).length > 0;
  }

  /** Looks at the first skewer that has something on it. */
  checkGameWin(): boolean {
    const pieces = columns.map(column => this.on(column)).find(({ length }) => length);
    return !pieces || (pieces.length === FULL && pieces.every(({ Type }) => Type === pieces[0]!.Type));
  }
}
