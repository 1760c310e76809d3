/**
 * Something is put together after a plan that hangs in the picture. Whatever fits is built, in any order; where the plan is
 * left shows at once, and what was built last can be taken back. The picture follows from what was done, so nothing is left over.
 *
 *     export class TreeHouse extends BuildingLevel {
 *       override seen = { floor: ['boards'], roof: ['roof', 'umbrella'] };
 *       override offPlan = { now: lines.notThis, before: lines.notThat };
 *       protected override readonly building = this.byPlan([{ piece: 'boards', on: 'tree' }, …]);
 *     }
 */
import type { SpokenLine } from '#art/sound/lines';
import { type Node, stopTweens, tween } from '#engine';
import { nodeOf } from '../drops.ts';
import { type Assembly, assemble, type Piece } from './place.ts';
import { Plan } from './plan.ts';
import { ToldLevel } from './told-level.ts';

export abstract class BuildingLevel extends ToldLevel {
  protected abstract readonly building: Assembly;

  /** Names of nodes, each with the deeds of which one is enough to bring it there. */
  protected seen: Readonly<Record<string, readonly string[]>> = {};
  /** Deeds that the plan does not tell of: they can be done at any time. */
  protected beside: readonly string[] = [];
  /** Said when the latest step is not the plan's, and when one before it was not. */
  protected abstract offPlan: { now: SpokenLine; before: SpokenLine };

  /** As the prefab has them: some are faint before they are there, most are not seen. */
  private readonly faint = new Map<Node, number>();

  override init(): void {
    for (const name of Object.keys(this.seen)) {
      const node = nodeOf(this.node, name);
      this.faint.set(node, node.opacity);
    }
    super.init();
  }

  /** A long plan hangs on several sheets, of which each knows all steps. */
  private get sheets(): Plan[] {
    return this.node.getComponentsInChildren(Plan);
  }

  private get steps(): readonly string[] {
    return this.sheets[0]!.steps;
  }

  protected byPlan(pieces: readonly Piece[]): Assembly {
    return assemble(pieces, { outlastsTray: true, count: () => `图纸 ${this.followed}/${this.steps.length}` });
  }

  // ---- what was done

  /** One of these. */
  protected did(...any: string[]): boolean {
    return this.building.deeds.some(deed => any.includes(deed));
  }

  private get planned(): string[] {
    return this.building.deeds.filter(deed => !this.beside.includes(deed));
  }

  private get followed(): number {
    return this.sheets[0]!.followed(this.planned);
  }

  /** Each step of the plan, and nothing else. */
  protected get isAsPlanned(): boolean {
    return this.planned.length === this.steps.length && this.followed === this.steps.length;
  }

  // ---- what is seen of it

  protected show(): void {
    for (const [name, deeds] of Object.entries(this.seen)) {
      const node = nodeOf(this.node, name);
      this.fade(node, this.did(...deeds) ? 255 : this.faint.get(node)!);
    }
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
    else this.speak(this.followed === this.planned.length - 1 ? this.offPlan.now : this.offPlan.before);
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
