/**
 * Which part lies where. A deal is made by playing it: sign after sign is put together in thought, and the parts that it
 * takes are laid where tiles can be taken at that moment. So there is always a way to the end, and always a sign to see.
 */
import { random } from '#engine';
import { directTarget, findSign, type Part, relevantTargets, type Target } from './rules.ts';

export interface Table {
  /** For each place the places that must be empty before its tile can be taken. */
  covers: number[][];
  /** The parts to be laid there. */
  parts: string[];
  targets: Target[];
  /** What lies in the tray already, and beside the board. */
  tray?: string[];
  aside?: string[];
  capacity: number;
}

export interface Deal {
  /** The part at each place. */
  parts: string[];
  /** One way to take them all: places, and for tiles that lie aside their parts. */
  way: (number | string)[];
}

const ATTEMPTS = 40;

/** Some deals run into a full tray; then another one is tried. */
export function deal(table: Table): Deal | null {
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    const dealt = new Dealer(table).deal();
    if (dealt) return dealt;
  }
  return null;
}

const anyOf = <Item>(items: Item[]): Item => items[Math.floor(random() * items.length)]!;

function remove<Item>(list: Item[], item: Item): boolean {
  const index = list.indexOf(item);
  if (index >= 0) list.splice(index, 1);
  return index >= 0;
}

/** The tray after a part has come into it, as the game has it. */
function taken(targets: Target[], tray: Part[], wordId: string): { tray: Part[]; made?: Target } {
  const direct = directTarget(targets, wordId);
  if (direct) return { tray, made: direct };
  const fuller = [...tray, { wordId }];
  const found = findSign(relevantTargets(targets, wordId), fuller);
  if (!found) return { tray: fuller };
  return { tray: fuller.filter(part => !found.parts.includes(part)), made: found.target };
}

class Dealer {
  private readonly targets: Target[];
  private readonly stock: string[];
  private readonly aside: string[];
  private readonly open: number[];
  private readonly covers: Set<number>[];
  private readonly dealt: Deal = { parts: [], way: [] };
  private tray: Part[];

  constructor(private readonly table: Table) {
    this.targets = table.targets.map(target => ({ ...target }));
    this.stock = [...table.parts];
    this.aside = [...(table.aside ?? [])];
    this.tray = (table.tray ?? []).map(wordId => ({ wordId }));
    this.covers = table.covers.map(above => new Set(above));
    this.open = this.covers.flatMap((above, place) => (above.size ? [] : [place]));
  }

  deal(): Deal | null {
    while (this.stock.length) {
      const parts = this.nextParts();
      if (!parts) return null;
      this.lay(parts);
      for (const part of parts) {
        const { tray, made } = taken(this.targets, this.tray, part);
        this.tray = tray;
        if (made) made.isComplete = true;
      }
    }
    return this.dealt;
  }

  /** The parts that complete some sign, with what the tray holds. */
  private nextParts(): string[] | null {
    const room = this.table.capacity - this.tray.length;
    const supply = new Map<string, number>();
    for (const id of [...this.stock, ...this.aside]) supply.set(id, (supply.get(id) ?? 0) + 1);
    const choices = this.targets
      .filter(target => !target.isComplete)
      .flatMap(target => target.ids.map(way => ({ target, parts: this.missing(way, supply) })))
      .filter(({ target, parts }) => parts && parts.length <= room && this.completes(target, parts));
    return choices.length ? anyOf(choices).parts : null;
  }

  /** What a way needs besides the tray; none when it cannot be had. */
  private missing(way: string[], supply: Map<string, number>): string[] | null {
    const tray = this.tray.map(({ wordId }) => wordId);
    const parts = way.filter(id => !remove(tray, id));
    const count = (id: string) => parts.filter(part => part === id).length;
    return parts.every(id => count(id) <= (supply.get(id) ?? 0)) ? parts : null;
  }

  /** A part may go to another sign, which comes first. */
  private completes(target: Target, parts: string[] | null): boolean {
    let tray = this.tray;
    let made: Target | undefined;
    for (const part of parts!) {
      if (made) return false;
      ({ tray, made } = taken(this.targets, tray, part));
    }
    return made === target;
  }

  /** Side by side, as long as enough of them can be taken; else one below the other. */
  private lay(parts: string[]): void {
    const places: number[] = [];
    for (const id of parts) {
      if (remove(this.aside, id)) {
        this.dealt.way.push(id);
        continue;
      }
      if (!this.open.length) this.uncover(places.splice(0));
      const place = anyOf(this.open);
      remove(this.open, place);
      remove(this.stock, id);
      places.push(place);
      this.dealt.parts[place] = id;
      this.dealt.way.push(place);
    }
    this.uncover(places);
  }

  private uncover(places: number[]): void {
    for (const [below, above] of this.covers.entries()) {
      if (!above.size) continue;
      for (const place of places) above.delete(place);
      if (!above.size) this.open.push(below);
    }
  }
}
