/**
 * Something is put together after a plan that hangs in the picture. Whatever fits is built, in any order; where the plan is
 * left shows at once, and what was built last can be taken back. The picture follows from what was done, so nothing is left over.
 *
 *     export class TreeHouse extends BuildingLevel {
 *       override remarks = { wrong: lines.notThis, wrongBefore: lines.notThat, boards: lines.noFloor, noRoom: lines.closed };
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
import { type Assembly, assemble, type Piece } from './place.ts';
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
    const latest = this.building.deeds.at(-1)!;
    this.show();
    if (this.beside.includes(latest)) return;
    if (this.compare()) this.praise(latest);
    else this.speak(this.followed === this.planned.length - 1 ? this.remarks.wrong : this.remarks.wrongBefore);
  }

  private compare(): boolean {
    for (const sheet of this.sheets) sheet.compare(this.planned);
    return this.followed === this.planned.length;
  }

  /** The latest step was the plan's. */
  protected praise(_deed: string): void {}

  /** For the `<FillTray>`. */
  takeBack(): void {
    this.building.takeBack();
    this.show();
    this.compare();
  }
}
