/**
 * Things out of a tray are put where they belong: people into a picture, pieces on their outlines, tools to work. The turn
 * is over when the tray is empty or a row `ends` it, and answers with what was done, in order:
 *
 *     await story.turn(place('boy', 'girl'));
 *     const deeds = await story.turn(
 *       assemble([
 *         { piece: 'steel', on: 'bars' },
 *         { piece: 'welder', on: 'bridge', as: 'weld', after: ['steel'], uses: 2, does: (bridge, beat) => this.weld(beat) },
 *         { piece: 'scissors', on: 'bridge', after: ['weld'], early: lines.notYet, ends: true },
 *       ]),
 *     );
 */
import type { SpokenLine } from '#art/sound/lines';
import { G } from '#core';
import { Label, type Node, type Point } from '#engine';
import type { Beat, Turn } from '#game';
import { LiftedDrag } from '../drag/lifted-drag.ts';
import { nodeOf, placesOf, touch } from '../drops.ts';
import { Caption } from '../story/caption.ts';
import { readingSeconds } from './reading.ts';
import type { ToldLevel } from './told-level.ts';

export interface Piece {
  /** Its name in the tray. */
  piece: string;
  /** Where it belongs: names of nodes in the scene. The place of its own name when left out. */
  on?: string | readonly string[];
  /** One of these was done before. */
  after?: readonly string[];
  when?: () => boolean;
  /** Said to a piece that comes too soon; a function where that depends on what is missing. Without it the next row may fit. */
  early?: SpokenLine | (() => SpokenLine | undefined);
  /** Its name among the deeds; '' for what does not count. The name of the piece when left out. */
  as?: string;
  /** So often it can be used before it leaves the tray; `Infinity` for what stays there. */
  uses?: number;
  /** Another piece, which comes into the tray now. */
  makes?: string;
  /** Heard instead of the turn's own sound. */
  sound?: string;
  says?: SpokenLine;
  does?: (place: Node, beat: Beat) => unknown;
  /** The turn is over, whatever is left in the tray. */
  ends?: boolean;
}

interface More {
  hint?: number;
  /** Of a piece that is put in its place; "s_0" when left out. */
  sound?: string;
  /** It goes on with an empty tray, until a row `ends` it or the level calls `finish`. */
  outlastsTray?: boolean;
  /** What stands under the tray; a count of the deeds when left out. */
  count?: (deeds: readonly string[]) => string;
}

export class Assembly implements Turn<string[], ToldLevel> {
  readonly hint?: number;
  readonly deeds: string[] = [];
  private readonly used = new Map<string, number>();
  private lastWords: SpokenLine | null = null;
  protected level!: ToldLevel;
  private done!: (deeds: string[]) => void;

  constructor(
    private readonly pieces: readonly Piece[],
    private readonly more: More = {},
  ) {
    this.hint = more.hint;
  }

  /** Its children are the slots, named like their pieces. */
  private get tray(): Node {
    return nodeOf(this.level.node, 'dragHandEndRoot');
  }

  private show(on: boolean): void {
    nodeOf(this.level.node, 'pieces').active = on;
  }

  begin(level: ToldLevel, done: (deeds: string[]) => void): void {
    this.level = level;
    this.done = done;
    this.show(true);
    const made = this.pieces.map(({ makes }) => makes);
    for (const slot of this.tray.children) {
      slot.active = !made.includes(slot.name) && this.pieces.some(({ piece }) => piece === slot.name);
      slot.child(slot.name)!.getComponent(LiftedDrag)!.reset();
    }
    this.showCount();
  }

  /** On the `<FillTray>`. */
  showCount(): void {
    const under = nodeOf(this.level.node, 'pieces');
    const { count = ({ length }) => `已摆好 ${length}/${this.pieces.length}` } = this.more;
    const label = under.child('foundCount')?.getComponent(Label);
    if (label) label.text = count(this.deeds);
  }

  /** What lies in the scene instead of the tray has none. */
  private showSlot(piece: string, on: boolean): void {
    const slot = this.tray.child(piece);
    if (slot) slot.active = on;
  }

  /** Something was done without a piece, and ends the turn. */
  finish(deed: string): void {
    this.deeds.push(deed);
    this.done(this.deeds);
  }

  drop(thing: Node): boolean {
    if (this.isMeantForAnother(thing)) return false;
    for (const row of this.rowsOf(thing)) {
      const place = this.placesOf(row).find(place => touch(thing, place.child('size') ?? place));
      if (!place) continue;
      if (!this.isEarly(row)) this.put(row, place, thing);
      else if (!this.sendBack(row, thing)) continue;
      return true;
    }
    return false;
  }

  private placesOf({ piece, on = piece }: Piece): Node[] {
    return placesOf(on, this.level);
  }

  protected rowsOf(thing: Node): Piece[] {
    return this.pieces.filter(({ piece }) => piece === thing.name);
  }

  /**
   * Where people are close together, several shadows are touched at once: the nearest one is meant, or whoever stands there
   * already and can be given the thing.
   */
  private isMeantForAnother(thing: Node): boolean {
    const homes = this.rowsOf(thing).flatMap(row => this.placesOf(row));
    const { x, y } = thing.worldPosition();
    const distance = (place: Node) => {
      const { centerX, centerY } = place.worldBox();
      return Math.hypot(centerX - x, centerY - y);
    };
    const [nearest] = (homes[0]?.parent?.children ?? [])
      .filter(place => (homes.includes(place) || place.child('shadow')?.active) && touch(thing, place))
      .sort((one, other) => distance(one) - distance(other));
    return !!nearest && !homes.includes(nearest);
  }

  private isEarly({ after, when }: Piece): boolean {
    return (!!after && !after.some(deed => this.deeds.includes(deed))) || when?.() === false;
  }

  /** False when there is nothing to say to it. */
  private sendBack({ early }: Piece, thing: Node): boolean {
    const answer = typeof early === 'function' ? early() : early;
    if (!answer) return false;
    this.level.speak(answer);
    void this.level.playEffect('w_0');
    this.level.showMiss(thing.worldPosition());
    return true;
  }

  private put(row: Piece, place: Node, thing: Node): void {
    const { piece, as: deed = piece, makes, says, does } = row;
    if (deed) this.deeds.push(deed);
    this.showCount();
    this.use(row, thing);
    if (makes) this.showSlot(makes, true);
    void this.level.playEffect(row.sound ?? this.more.sound ?? 's_0');
    this.level.showHit(place.worldPosition());
    this.level.reveal(place);
    if (says) this.level.speak(says);
    this.lastWords = says ?? null;
    if (does) this.level.beat(async beat => void (await does(place, beat)));
    if (row.ends || (this.isTrayEmpty && !this.more.outlastsTray)) this.done(this.deeds);
  }

  private get isTrayEmpty(): boolean {
    return this.tray.children.every(({ active }) => !active);
  }

  private use({ piece, uses = 1 }: Piece, thing: Node): void {
    const used = (this.used.get(piece) ?? 0) + 1;
    this.used.set(piece, used);
    if (used < uses) return;
    this.showSlot(piece, false);
    thing.active = false;
  }

  async close(beat: Beat): Promise<void> {
    this.show(false);
    if (this.lastWords) await beat.linger(this.level.lengthOf(this.lastWords.clip));
  }
}

export const assemble = (pieces: readonly Piece[], more?: More): Assembly => new Assembly(pieces, more);

const PEOPLE_FIRST = '先把人都放进画面！';

/** Whoever taps on the picture before everybody is there loses no time. */
class Placing extends Assembly {
  miss(point: Point): void {
    this.level.showMiss(point);
    this.think(this.shadows.length ? PEOPLE_FIRST : '下面还有东西，先想想给谁！');
  }

  refuse(person: Node): void {
    const { shadows } = this;
    if (!shadows.length) this.think('这里用不上……换个地方试试！');
    else if (this.isHandedOut(person)) this.think(PEOPLE_FIRST);
    else if (shadows.some(place => touch(person, place))) this.think('身形对不上……换个影子试试！');
    else this.think('放到影子上，就站进去了！');
    void G.audio.playEffect('pop', 'game');
  }

  /** A thing for somebody who has to be there: no shadow is its own. */
  private isHandedOut(piece: Node): boolean {
    return this.rowsOf(piece).every(({ after }) => after);
  }

  /** What is odd about the picture comes later. */
  nudge(): string {
    return this.shadows.length ? '拖头像，放到影子上。\n身形对得上，人就站进去了。' : '';
  }

  /** Where somebody is still missing. Things can be handed out when nobody is. */
  private get shadows(): Node[] {
    return this.level.scene.children.filter(place => place.child('shadow')?.active);
  }

  private think(text: string): void {
    this.level.node.find('toastLabel')?.getComponent(Caption)?.say(text, readingSeconds(text));
  }
}

export const placing = (people: readonly Piece[], more?: More): Assembly =>
  new Placing(people, { sound: 'fang', ...more });

/** People go to the places that bear their names. */
export const place = (...people: string[]): Assembly => placing(people.map(piece => ({ piece })));
