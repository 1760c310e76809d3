/**
 * A level that tells a story, from its first line to its end. People talk, scenes change, and now and then it is the
 * player's turn: to search for clues, to choose, to swipe.
 *
 *     protected override async tell(story: Beat): Promise<void> {
 *       await story.say(lines.sunny);
 *       if ((await this.ask(story, this.whereTo)) === 'home') return this.stayAtHome();
 *       await this.changeScene(story, 'beach');
 *       await this.search(story, [1, 2, 3]);
 *       this.ending(async end => { … });
 *     }
 *
 * Each scene has its own people, bubbles and spots, and each turn of the player its own hint. docs/telling-a-story.md tells how to make one.
 */
import { Node, ref } from '#engine';
import { type Beat, FindListLevel, freeTapRules, levelScreen } from '#game';
import type { Clue } from '../told/search.ts';
import { behindBlack } from './behind-black.ts';
import type { ChoicePanel } from './choice-panel.ts';

/** Until the last clue has come into the list. */
const ARRIVAL_SECONDS = 0.6;

export abstract class StoryLevel extends FindListLevel {
  abstract override findItemCfg: Record<number, Clue>;
  override findRules = freeTapRules;

  /** Its children are the scenes. The first one is open. */
  bgRoot = ref(Node);
  blackAnimNode = ref(Node);
  /** Of the scene that is shown. */
  override clickParentRoot = new Node('clickParentRoot');

  private turnCount = 0;
  private clues: readonly number[] = [];
  private lastFound = 0;
  private searchEnds: (() => void) | null = null;

  /** The whole story. It is one beat: input is open only when it is the player's turn. */
  protected abstract tell(story: Beat): Promise<void>;

  override initOne(): void {
    super.initOne();
    for (const [id, { closeUp }] of Object.entries(this.findItemCfg)) {
      if (closeUp) this.lookCloser(this.node.find(closeUp)!, Number(id));
    }
  }

  private lookCloser(closeUp: Node, id: number): void {
    closeUp.on('touchend', () => {
      closeUp.active = false;
      this.findItem(id);
    });
  }

  override init(): void {
    super.init();
    this.enter(this.bgRoot.children[0]!.name);
    this.beat(story => this.tell(story));
  }

  /** What the player does is what the hint is about now. */
  private async turn<T>(story: Beat, doing: Promise<T>): Promise<T> {
    this.turnCount++;
    this.setLevelStep(this.turnCount);
    return story.turn(doing);
  }

  /** Whoever decides sees the whole picture. */
  protected ask(story: Beat, choice: ChoicePanel): Promise<string> {
    this.resetMap(this.node_fault_bg);
    return this.turn(story, choice.ask());
  }

  // ---- scenes

  protected async changeScene(story: Beat, name: string): Promise<void> {
    this.stopAllEffect();
    await behindBlack(story, this.blackAnimNode, () => this.enter(name));
  }

  /** At once. */
  protected enter(name: string): void {
    for (const scene of this.bgRoot.children) scene.active = scene.name === name;
    levelScreen().forgetTouches();
    this.hideTalk();
    this.resetMap(this.node_fault_bg);
    this.clickParentRoot = this.bgRoot.child(`${name}/clickParentRoot`) ?? this.clickParentRoot;
    this.seek([]);
  }

  // ---- clues

  /** The player's turn, until these are found, and what is said about the last one is over. */
  protected async search(story: Beat, clues: readonly number[]): Promise<void> {
    this.seek(clues);
    await this.turn(
      story,
      new Promise<void>(resolve => {
        this.searchEnds = resolve;
      }),
    );
    this.touchMask.active = false;
    await story.wait(Math.max(ARRIVAL_SECONDS, this.remarkEnds(this.lastFound)));
    this.seek([]);
  }

  /** Without any, list and marks disappear. */
  private seek(clues: readonly number[]): void {
    this.clues = clues;
    this.clearFinds();
    for (const spot of this.clickParentRoot.children) spot.active = clues.includes(Number(spot.name));
    for (const [index, slot] of this.slots.entries()) slot.node.active = index < clues.length;
    for (const node of [this.scrollView.node, this.foundCount.node]) node.active = clues.length > 0;
  }

  protected override get goal(): number {
    return this.clues.length;
  }

  protected override find(id: number, from: Node): void {
    const { closeUp } = this.findItemCfg[id]!;
    if (!closeUp) return super.find(id, from);
    this.node.find(closeUp)!.active = true;
    void this.playEffect('show');
  }

  /** Not by a tap on its spot, but from near, by a swipe, or whatever else the level asks for. */
  protected findItem(id: number): void {
    if (this.findIdMap[id]) return;
    super.find(id, this.clickParentRoot.child(`${id}`)!);
  }

  protected override onFind(id: number): void {
    super.onFind(id);
    this.lastFound = id;
  }

  /** The story goes on, and may still end badly. */
  protected override readonly isWonByFinds = false;

  protected override allFound(): void {
    this.searchEnds?.();
  }
}
