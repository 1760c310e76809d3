/** Somebody waves from across the street. Whoever waves back has a friend when one is needed. */
import { Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  Caption,
  ChoicePanel,
  choose,
  doubt,
  type Rule,
  readOut,
  SceneLight,
  type SpokenLine,
  ToldLevel,
  tapOn,
  walk,
} from '#kit';
import { atHome, lines, others, withCaretaker } from '../lines.ts';

/** From this one on, the doubtful points of the first scene are too far away for the naked eye. */
const FIRST_FAR_POINT = 4;

const replies = { btn_dazhaohu: lines.nihao, btn_mahuiqu: lines.nima, btn_bulita: lines.wuye };
type Reply = keyof typeof replies;

/** Each row of hints; the end without a last point needs none of its own. */
const hints = { home: 1, reply: 2, caretaker: 3, window: 4, sign: 5 };

const signs = { chuang: '床', xia: '下', you: '有', ren: '人' } as const;

const SIGN_SECONDS = 1.2;

export class Plorq_Level96 extends ToldLevel {
  override missSounds = false;
  btnNode = ref(ChoicePanel);
  girlAtHome = ref(Skeleton);
  girlAtNight = ref(Skeleton);
  caretaker = ref(Skeleton);
  police = ref(Skeleton);
  neighbour = ref(Skeleton);
  neighbourFarAway = ref(Skeleton);
  nightLight = ref(SceneLight);
  desc = ref(Caption);
  luowang = ref(Node);
  shizong = ref(Node);

  override reachesHidden = false;
  override taps: Rule[] = [
    { on: 'wangyuanjingNode', does: () => this.lookThrough(false) },
    { on: 'WYJBtn', does: () => this.lookThrough(true) },
  ];
  override reactions: Record<string, SpokenLine> = { chuangxia: lines.mao, sk_girl: lines.chuchai };

  /** The house is quiet. */
  protected override async tell(story: Beat): Promise<void> {
    this.lookThrough(false);
    await story.say(lines.chuchai);
    await story.turn(doubt(atHome, { hint: hints.home }));
    this.lookThrough(false);
    const reply = (await story.turn(choose(this.btnNode, { hint: hints.reply }))) as Reply;
    this.lookThrough(false);
    await story.say(replies[reply]);
    void story.sound('jiaobu');
    await walk(story, this.girlAtHome, { x: -260, y: 0 });

    await this.changeScene(story, '2', { caption: '第二日' });
    await story.say(lines.dingzhe);
    await story.turn(doubt(withCaretaker, { innocent: others, hint: hints.caretaker }));
    await story.say(lines.duimian);
    await story.say(lines.kan);

    this.neighbourFarAway.node.active = reply !== 'btn_mahuiqu';
    await this.changeScene(story, '3', { caption: '又过了一日' });
    this.reactions = { chuangxia: lines.mao, sk_girl: lines.xiaban, neighbourFarAway: lines.gm };
    await story.say(lines.xiaban);
    await story.turn({ ...tapOn('wangyuanjingBtn_3'), hint: hints.window });
    await this.lookAgain(story, reply);
  }

  /** What is near can't be seen through the binoculars, nor what is far without them. */
  private lookThrough(isOpen: boolean): void {
    this.scene.find('wangyuanjingNode')!.active = isOpen;
    for (const point of this.scene.find('clickRoot')!.children) {
      point.active = isOpen === Number(point.name) >= FIRST_FAR_POINT;
    }
  }

  /** How he was answered decides what he still does. */
  private async lookAgain(story: Beat, reply: Reply): Promise<void> {
    const view = this.scene.find('wangyuanjingNode_3')!;
    view.active = true;
    // Whoever looks across the street hears nothing below the bed.
    this.reactions = {};
    if (reply === 'btn_bulita') return this.ending(end => this.understandTooLate(end));
    const isFriend = reply === 'btn_dazhaohu';
    view.find(isFriend ? 'warning' : 'offended')!.active = true;
    if (isFriend) {
      this.neighbour.play('jupai');
      await story.say(lines.gm);
    } else this.neighbour.node.active = false;
    const thought = isFriend ? '床下有人？！他报警了，快出门！' : '他不比划了。他到底想告诉我什么？';
    await story.turn(doubt([thought], { hint: hints.sign, onFind: () => isFriend && this.keepWin() }));
    this.ending(end => (isFriend ? this.beSaved(end) : this.beCaught(end)));
  }

  // ---- the ends

  private async understandTooLate(end: Beat): Promise<void> {
    await end.say(lines.gm);
    let read = '';
    for (const [sign, word] of Object.entries(signs)) {
      read += word;
      this.neighbour.play(sign);
      this.desc.say(read);
      this.speak(lines[sign as keyof typeof signs]);
      await end.linger(SIGN_SECONDS);
    }
    this.desc.hide();
    await this.beCaught(end);
  }

  /** The drastic moment is left to the dark. */
  private async beCaught(end: Beat): Promise<void> {
    await this.comeOut(end);
    await end.say(lines.mimi);
    void end.sound('sha');
    await readOut(end, this.shizong, 2.5);
    this.gameLose(1);
  }

  private async comeOut(end: Beat): Promise<void> {
    this.scene.find('wangyuanjingNode_3')!.active = false;
    this.scene.find('eyes')!.active = false;
    this.caretaker.node.active = true;
    this.caretaker.play('pa');
    await end.move(this.caretaker.node, 1.2, { x: this.caretaker.node.x - 110 });
    this.caretaker.play('daiji');
    this.girlAtNight.play('jingxia');
    await end.say(lines.paobudiao);
  }

  private async beSaved(end: Beat): Promise<void> {
    await this.comeOut(end);
    this.nightLight.turn('ceiling');
    this.police.node.active = true;
    await walk(end, this.police, { x: 300, y: 0 }, { pace: 3 });
    this.caretaker.play('jushou');
    await end.say(lines.jingcha);
    void end.sound('luowang');
    await readOut(end, this.luowang, 2.5);
    this.luowang.active = false;
    this.caretaker.node.active = this.police.node.active = false;
    this.neighbourFarAway.play('huanhu');
    this.girlAtNight.play('daiji');
    await end.say(lines.qinaide);
    await end.say(lines.jiu);
    this.gameWin();
  }
}
register({ Plorq_Level96 });
