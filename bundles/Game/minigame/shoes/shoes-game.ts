/** Six shoes in a mess. A pair that stands on the mat goes out by itself. */
import { log } from '#core';
import { frameRefs, Label, Node, random, ref, register, Sprite, tween } from '#engine';
import { popIn } from '#game';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { ShoesItem } from './shoes-item.ts';
import { ShoesMgr } from './shoes-mgr.ts';

const PAIRS = 3;
/** A pair is seen together for so long; it takes its first steps. */
const TOGETHER_SECONDS = 0.5;
const STEP = 26;
const SPEECH_SECONDS = 1.4;
/** What each pair says as it leaves. */
const farewells = ['上班去，要迟到啦！', '我先跑了！', '爬山去喽！'];

export class ShoesGame extends GamePage {
  shoesNode = ref(Node);
  /** One for each pair. */
  shoesTextureList = frameRefs();
  stageNode = ref(Node);
  win = ref(Node);
  hand = ref(Node);
  /** What the shoes on the mat say. */
  speech = ref(Node);

  readonly mgr = new ShoesMgr();
  private readonly posList = [1, 2, 3, 4, 5, 6];

  override onLoad(): void {
    this.initGame();
    this.events.on('ShoeGameSucc', this.gameWin, this);
  }

  initGame(): void {
    this.win.active = false;
    this.mgr.resetGame();
    this.posList.sort(() => (random() < 0.4 ? -1 : 1));
    log(this.posList);
    for (const [index, place] of this.posList.entries()) {
      const [shoe] = this.shoesNode.child(`pos${place}`)!.children;
      const pair = Math.floor(index / 2);
      shoe!.name = `shoes${pair}`;
      shoe!.getComponent(Sprite)!.frame = this.shoesTextureList[pair]!;
      shoe!.setPosition(0, 0);
      shoe!.active = true;
      shoe!.getComponent(ShoesItem)!.resetItem();
    }
  }

  /** The pair on the mat is complete. */
  dismissShoes(): void {
    const { mgr } = this;
    mgr.canGameDrag = false;
    const pair = [mgr.leftShoes!, mgr.rightShoes!];
    this.say(farewells[Number(pair[0]!.name.at(-1))]!);
    for (const [index, shoe] of pair.entries()) walk(shoe, (index * TOGETHER_SECONDS) / 4);
    this.scheduleOnce(() => {
      for (const shoe of pair) shoe.active = false;
      mgr.leftShoes = null;
      mgr.rightShoes = null;
      mgr.canGameDrag = true;
      mgr.dismissCount += 1;
      if (mgr.dismissCount === PAIRS) this.events.emit('ShoeGameSucc');
    }, TOGETHER_SECONDS);
  }

  say(text: string): void {
    const { speech } = this;
    speech.child('text')!.getComponent(Label)!.text = text;
    speech.active = true;
    void popIn(speech);
    this.unschedule(this.fallSilent);
    this.scheduleOnce(this.fallSilent, SPEECH_SECONDS);
  }

  private readonly fallSilent = (): void => {
    this.speech.active = false;
  };

  gameWin(): void {
    this.fallSilent();
    this.showWon(this.win);
  }
}
register({ ShoesGame });

function walk(shoe: Node, delay: number): void {
  const step = TOGETHER_SECONDS / 8;
  tween(shoe)
    .delay(delay)
    .call(() => hear('steps'))
    .by(step, { y: STEP })
    .by(step, { y: -STEP })
    .delay(2 * step)
    .by(step, { y: STEP })
    .by(step, { y: -STEP })
    .start();
}
