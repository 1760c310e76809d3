/** The list under the scene, of what a search has found. It is there as long as the search. */
import { Component, frameRefs, Label, Node, ref, register, ScrollView } from '#engine';
import { flights, type ListSlot, SCROLL_SECONDS, scrollToFind, slotsIn } from '#game';
import type { Clues } from './search.ts';

export interface Finding {
  id: number;
  name: string;
  /** The place in the scene. */
  from: Node;
  /** The icon flies over it. */
  layer: Node;
}

export class CluesFound extends Component {
  scrollView = ref(ScrollView);
  findGridNode = ref(Node);
  foundCount = ref(Label);
  /** Of all searches, one after the other. */
  clues: readonly Clues[] = [];
  /** The icon of each. */
  pictures = frameRefs();
  /** What flies into the list, where that is not the icon: it shows large first, on the `<FoundPopUp>`. */
  largePictures = frameRefs();
  /** What each is worth, and in what. */
  prices: number[] = [];
  unit = '';
  /** Each shows from the start what belongs there. */
  isKnown = false;
  /** The first find that scrolls it. */
  scrollsFrom: number | undefined;

  private goal = 0;
  private count = 0;

  private get ids(): number[] {
    return this.clues.flatMap(search => Object.keys(search).map(Number));
  }

  private get slots(): ListSlot[] {
    return slotsIn(this.findGridNode);
  }

  open(goal: number): void {
    this.goal = goal;
    this.count = 0;
    this.node.active = true;
    for (const [index, slot] of this.slots.entries()) {
      slot.clear();
      slot.node.active = index < goal;
    }
    this.scrollView.scrollToOffset({ x: 0, y: 0 });
    this.showCount();
  }

  close(): void {
    this.node.active = false;
  }

  private showCount(): void {
    this.foundCount.text = `已找到 ${this.count}/${this.goal}`;
  }

  async add({ id, name, from, layer }: Finding): Promise<void> {
    const index = this.ids.indexOf(id);
    const slot = this.slots[this.isKnown ? index : this.count]!;
    const picture = this.pictures[index] ?? null;
    const large = this.largePictures[index];
    this.count++;
    this.showCount();
    if (this.isKnown) this.scrollView.scrollToPercent({ x: index / (this.goal - 1) }, SCROLL_SECONDS);
    else scrollToFind(this.scrollView, this.count, this.scrollsFrom);
    const price = this.prices[index];
    const title = price === undefined ? name : `${name} ${price}${this.unit}`;
    if (large) await flights.popUp({ id, name: title, picture: large, from, slot, layer });
    else await flights.icon({ id, name, picture, from, slot, layer });
    if (!this.isValid) return;
    slot.show(name, picture);
    if (price !== undefined) slot.node.child('price')!.getComponent(Label)!.text = `${price}`;
  }
}
register({ CluesFound });
