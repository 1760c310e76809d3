/**
 * Something is put together in an order that hangs in the picture, on a `<Blueprint>`. Whatever fits is built, in any order:
 * whether it holds shows at the end.
 *
 *     export class TreeHouse extends BuildingLevel {
 *       protected override readonly order = steps;
 *       override remarks = { boards: lines.noFloor, noRoom: lines.closed };
 *       override seen = { floor: ['boards'], roof: ['roof', 'umbrella'] };
 *       protected override readonly building = this.byPlan([
 *         { piece: 'boards', on: 'tree' },
 *         { piece: 'roof', on: 'tree', needs: ['boards'] },
 *         { piece: 'bed', on: 'tree', needs: ['boards'], shutBy: ['roof'] },
 *       ]);
 *     }
 */
import type { SpokenLine } from '#art/sound/lines';
import { type Node, type Rect, stopTweens, tween } from '#engine';
import type { Beat } from '#game';
import { nodeOf } from '../drops.ts';
import { type Assembly, assemble, type Piece } from './place.ts';
import { ToldLevel } from './told-level.ts';

/** A row that the level's remarks answer when it is too early, or too late. */
export interface Fitting extends Piece {
  /** All of these deeds were done before. */
  needs?: readonly string[];
  /** After any of these there is no room any more. */
  shutBy?: readonly string[];
}

export abstract class BuildingLevel extends ToldLevel {
  override missSounds = false;

  protected abstract readonly building: Assembly;
  /** The steps of the plan. */
  protected abstract readonly order: readonly { deed: string }[];

  /** Names of nodes, each with the deeds of which one is enough to bring it there. */
  protected seen: Readonly<Record<string, readonly string[]>> = {};
  /** Deeds that the plan does not tell of: they can be done at any time. */
  protected beside: readonly string[] = [];
  /** To a piece that needs the deed of that name, or finds `noRoom`. */
  protected remarks: Readonly<Record<string, SpokenLine | undefined>> = {};

  private pointedOut: Node | null = null;

  /** Later a piece of the same name may hang on the finger. */
  private built: (readonly [node: Node, deeds: readonly string[]])[] = [];

  override init(): void {
    this.built = Object.entries(this.seen).map(([name, deeds]) => [nodeOf(this.node, name), deeds]);
    super.init();
  }

  protected byPlan(fittings: readonly Fitting[]): Assembly {
    return assemble(
      fittings.map((fitting, index) => this.explained(fitting, fittings.slice(index + 1))),
      { outlastsTray: true, count: () => '' },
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
    const wrong = this.planned.findIndex((deed, index) => deed !== this.order[index]?.deed);
    return wrong < 0 ? this.planned.length : wrong;
  }

  /** Each step of the plan, and nothing else. */
  protected get isAsPlanned(): boolean {
    return this.planned.length === this.order.length && this.followed === this.order.length;
  }

  /** What the plan does not tell of can be needed as well. */
  protected get isSound(): boolean {
    return this.isAsPlanned;
  }

  /** On the plan, the step that was not done in its turn stands out, and no bubble covers it. */
  protected pointOutMistake(end: Beat): void {
    const step = this.placeOf(`step_${this.followed + 1}`);
    if (!step) return;
    this.pointedOut = step;
    for (const other of step.parent!.children) if (other !== step) void end.move(other, 0.3, { opacity: 70 });
    void end.move(step, 0.4, { scale: 1.25 }, { easing: 'backOut' });
  }

  protected override keepFree(): Rect[] {
    return [...super.keepFree(), ...(this.pointedOut ? [this.pointedOut.worldBoxWithChildren()] : [])];
  }

  override wins(turn: object): boolean {
    return turn === this.building && this.isSound;
  }

  // ---- what is seen of it

  protected show(): void {
    for (const [node, deeds] of this.built) if (this.did(...deeds)) this.appear(node);
  }

  /** In a scene that is not shown, an earlier one may still wait. */
  protected appear(node: Node, seconds = 0.3): void {
    stopTweens(node);
    tween(node).to(seconds, { opacity: 255 }).start();
  }

  override reveal(): void {
    this.show();
  }
}
