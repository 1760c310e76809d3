/**
 * Something is put together after a plan that hangs in the picture. Whatever fits is built, in any order; where the plan is
 * left shows at once, and can be taken back, with all that was built after it; once it is right, that follows by itself. The
 * picture follows from what was done, so nothing is left over.
 *
 *     export class TreeHouse extends BuildingLevel {
 *       override remarks = { wrong: lines.notThis, wrongBefore: lines.notThat, again: lines.onlyThis, boards: lines.noFloor, noRoom: lines.closed };
 *       override seen = { floor: ['boards'], roof: ['roof', 'umbrella'] };
 *       protected override readonly building = this.byPlan([
 *         { piece: 'boards', on: 'tree' },
 *         { piece: 'roof', on: 'tree', needs: ['boards'] },
 *         { piece: 'bed', on: 'tree', needs: ['boards'], shutBy: ['roof'] },
 *       ]);
 *     }
 */
import type { SpokenLine } from '#art/sound/lines';
import { type Node, stopTweens, tween } from '#engine';
import { nodeOf } from '../drops.ts';
import { type Assembly, assemble, type Piece, type Work } from './place.ts';
import { Plan } from './plan.ts';
import { ToldLevel } from './told-level.ts';

/** A row that the level's remarks answer when it is too early, or too late. */
export interface Fitting extends Piece {
  /** All of these deeds were done before. */
  needs?: readonly string[];
  /** After any of these there is no room any more. */
  shutBy?: readonly string[];
}

interface Remarks {
  /** The latest step is not the plan's. */
  wrong: SpokenLine;
  /** One before it was not. */
  wrongBefore: SpokenLine;
  /** To whoever stands before the wrong step again. */
  again: SpokenLine;
  /** To a piece that finds no room. */
  noRoom?: SpokenLine;
  /** To a piece that needs that deed. */
  [deed: string]: SpokenLine | undefined;
}

export abstract class BuildingLevel extends ToldLevel {
  protected abstract readonly building: Assembly;

  /** Names of nodes, each with the deeds of which one is enough to bring it there. */
  protected seen: Readonly<Record<string, readonly string[]>> = {};
  /** Deeds that the plan does not tell of: they can be done at any time. */
  protected beside: readonly string[] = [];
  protected abstract remarks: Remarks;

  /** How faint they are before they are there: most are not seen at all. */
  private built: { node: Node; deeds: readonly string[]; faint: number }[] = [];

  override init(): void {
    // Later a piece of the same name may hang on the finger.
    this.built = Object.entries(this.seen).map(([name, deeds]) => {
      const node = nodeOf(this.node, name);
      return { node, deeds, faint: node.opacity };
    });
    super.init();
  }

  /** A long plan hangs on several sheets, of which each knows all steps. */
  private get sheets(): Plan[] {
    return this.node.getComponentsInChildren(Plan);
  }

  protected get steps(): readonly string[] {
    return this.sheets[0]!.steps;
  }

  protected byPlan(fittings: readonly Fitting[]): Assembly {
    return assemble(
      fittings.map((fitting, index) => this.explained(fitting, fittings.slice(index + 1))),
      { outlastsTray: true, count: () => `图纸 ${this.followed}/${this.steps.length}` },
    );
  }

  /** Only the last row of a piece says what is missing: one of the later ones may fit. */
  private explained(fitting: Fitting, later: readonly Fitting[]): Piece {
    const { piece, when, early } = fitting;
    const isLast = later.every(other => other.piece !== piece);
    return {
      ...fitting,
      when: () => when?.() !== false && !this.obstacle(fitting),
      early: () =>
        (isLast && this.remarks[this.obstacle(fitting) ?? '']) || (typeof early === 'function' ? early() : early),
    };
  }

  /** The name of a remark. */
  private obstacle({ needs = [], shutBy = [] }: Fitting): string | undefined {
    return needs.find(deed => !this.did(deed)) ?? (this.did(...shutBy) ? 'noRoom' : undefined);
  }

  // ---- what was done

  /** One of these. */
  protected did(...any: string[]): boolean {
    return this.building.deeds.some(deed => any.includes(deed));
  }

  protected get planned(): string[] {
    return this.building.deeds.filter(deed => !this.beside.includes(deed));
  }

  /** So many steps of the plan, from the first one on. */
  protected get followed(): number {
    return this.sheets[0]!.followed(this.planned);
  }

  /** Each step of the plan, and nothing else. */
  protected get isAsPlanned(): boolean {
    return this.planned.length === this.steps.length && this.followed === this.steps.length;
  }

  // ---- what is seen of it

  protected show(): void {
    for (const { node, deeds, faint } of this.built) this.fade(node, this.did(...deeds) ? 255 : faint);
  }

  /** In a scene that is not shown, an earlier one may still wait. */
  protected fade(node: Node, opacity: number, seconds = 0.3): void {
    stopTweens(node);
    tween(node).to(seconds, { opacity }).start();
  }

  override reveal(): void {
    const isBeside = this.beside.includes(this.building.deeds.at(-1)!);
    const hasFollowed = this.buildRest();
    this.show();
    if (isBeside && !hasFollowed) return;
    if (this.compare()) this.praise(this.planned.at(-1)!);
    else this.speak(this.followed === this.planned.length - 1 ? this.remarks.wrong : this.remarks.wrongBefore);
  }

  private compare(): boolean {
    for (const sheet of this.sheets) sheet.compare(this.planned);
    return this.followed === this.planned.length;
  }

  /** The latest step was the plan's. */
  protected praise(_deed: string): void {}

  /** For the `<FillTray>`: the last step, or all down to the wrong one. */
  takeBack(): void {
    const before = this.rest.length;
    do {
      this.rest.unshift(this.building.work.at(-1)!);
      this.building.takeBack();
    } while (this.followed < this.planned.length);
    this.show();
    this.compare();
    if (this.rest.length > before + 1) this.speak(this.remarks.again);
  }

  // ---- what follows by itself

  /** What was taken back. */
  private rest: Work[] = [];

  /** As far as it follows the plan now. True when anything did. */
  private buildRest(): boolean {
    if (this.followed < this.planned.length) return false;
    const before = this.building.deeds.length;
    const again = this.rest.findIndex(({ deed }) => deed === this.building.deeds.at(-1));
    if (again >= 0) this.rest.splice(again, 1);
    for (let next = this.rest[0]; next && !this.waits(next.deed); next = this.rest[0]) {
      if (this.beside.includes(next.deed) || next.deed === this.steps[this.followed]) this.building.redo(next);
      this.rest.shift();
    }
    return this.building.deeds.length > before;
  }

  /** Another step comes before it. What the plan never asks for waits for nothing. */
  protected waits(deed: string): boolean {
    return this.steps.indexOf(deed, this.followed) > this.followed;
  }
}
