/** The rows of the ranking, and the own row's way up or down among them. */
import { Component, cloneNode, Node, ref, register, stopTweens, tween } from '#engine';
import { RankRow } from './rank-row.ts';
import type { Ranking } from './ranking.ts';

/** From one row to the next. */
const PITCH = 104;

const LIFT_SECONDS = 0.2;
const LIFTED = 1.1;
const PAUSE = 0.3;
const MOVE_SECONDS = 0.4;

export class RankList extends Component {
  template = ref(Node);

  private rows: Node[] = [];
  private own = 0;
  private steps: number[] = [];

  show({ entries, places }: Ranking): void {
    while (this.rows.length < entries.length) this.rows.push(this.node.addChild(cloneNode(this.template)));
    for (const [index, row] of this.rows.entries()) {
      stopTweens(row);
      row.active = true;
      row.scale = 1;
      row.setPosition(0, ((entries.length - 1) / 2 - index) * PITCH);
      row.getComponent(RankRow)!.show(entries[index]!);
    }
    this.own = entries.findIndex(entry => entry.own);
    // Those that change places with the player stand next to him, one after the other.
    const direction = this.own === 0 ? 1 : -1;
    this.steps = Array.from({ length: places }, (_, step) => this.own + direction * (step + 1));
  }

  /** Ends early when the ranking is shown anew or stopped. */
  async moveOwn(): Promise<void> {
    const row = this.rows[this.own]!;
    row.zIndex = 1;
    let goesOn = await tween(row).to(LIFT_SECONDS, { scale: LIFTED }).delay(PAUSE).run();
    for (const step of this.steps) if (goesOn) goesOn = await exchange(row, this.rows[step]!);
    if (goesOn) await tween(row).to(LIFT_SECONDS, { scale: 1 }).run();
    if (row.isValid) row.zIndex = 0;
  }

  stop(): void {
    for (const row of this.rows) stopTweens(row);
  }
}
register({ RankList });

async function exchange(one: Node, other: Node): Promise<boolean> {
  const [from, to] = [one.y, other.y];
  const moves = [tween(one).to(MOVE_SECONDS, { y: to }).run(), tween(other).to(MOVE_SECONDS, { y: from }).run()];
  return (await Promise.all(moves)).every(Boolean);
}
