/** Three people in a sunken submarine, and a key that is nearer than they think. Every decision leads to other scenes. */
import { Animation, Label, Node, ref, register, Skeleton } from '#engine';
import { type Beat, ChoicePanel, choose, nodeOf, SceneLight, ShakeCompoent, type SpokenLine, ToldLevel } from '#kit';
import { lines } from '../lines.ts';

/** In the order of their numbers. */
const endings = ['绝望无助', '案板上的肉', '困兽之争', '饥肠辘辘', '柳暗花明', '笑里藏刀'] as const;
type Ending = (typeof endings)[number];

/** Their hints stand in this order. */
const askingScenes = ['s1', 's3', 's5', 's8', 's15', 's19', 's20'];

const QUICKLY = [0, 0.2, 0.4] as const;

type SceneName = keyof { [Clip in keyof typeof lines as Clip extends `qtqs_${infer Name}` ? Name : never]: 1 };

export class Plorq_Level85 extends ToldLevel {
  override missSounds = false;

  qt = ref(Node);
  qt_pos = ref(Node);
  gw = ref(Node);
  gw_pos = ref(Node);
  ham = ref(Node);
  men = ref(Animation);
  cake = ref(Node);
  btn = ref(ChoicePanel);
  end = ref(Node);
  end_str1 = ref(Label);
  end_str2 = ref(Label);
  reason = ref(Label);

  protected override async tell(story: Beat): Promise<void> {
    await this.sink(story);
    await this.show(story, 's1', lines.dingdang, lines.haishui);
    if ((await this.decide(story, '要制止他们吗？', '不制止', '制止')) === '制止') await this.hushUp(story);
    else await this.findOut(story);
  }

  /** Whoever hid the tins goes on hiding them: nothing that is shared now brings anybody home. */
  private async hushUp(story: Beat): Promise<void> {
    this.enter('s2');
    await this.read(story, 's2', lines.buti);
    if (!(await this.sharesMeat(story))) {
      await this.show(story, 's4', lines.rouxiang);
      await this.show(story, 's5');
      if ((await this.decide(story, '要打开储藏室吗？', '打开舱门', '不打开舱门')) === '打开舱门')
        await this.openStore(story);
      await this.show(story, 's7');
      return this.lose('绝望无助', '制止了争吵，罐头在哪儿，就没人敢问了。');
    }
    if (await this.sharesBiscuits(story)) {
      await this.show(story, 's9', lines.xiexie);
      await this.show(story, 's10', lines.jiushita);
      return this.lose('案板上的肉', '制止了争吵，藏罐头的人，就说是你藏的。');
    }
    await this.show(story, 's11', lines.shasha);
    await this.show(story, 's12');
    this.lose('困兽之争', '制止了争吵，真话没说完，谁也不信谁。');
  }

  private async findOut(story: Beat): Promise<void> {
    await this.stab(story);
    if (!(await this.sharesMeat(story))) {
      await this.show(story, 's4', lines.rouxiang);
      await this.show(story, 's13', lines.yigeren);
      await this.show(story, 's21');
      return this.lose('绝望无助', '没把肉告诉同伴：肉没了，朋友也没了。');
    }
    if (!(await this.sharesBiscuits(story))) {
      await this.show(story, 's11', lines.shasha);
      await this.show(story, 's20');
      await this.decide(story, '怎么办？', '立马逃走', '奋起反抗');
      await this.show(story, 's14');
      return this.lose('饥肠辘辘', '没拿出饼干：三块饼干，一口也没吃着。');
    }
    await this.show(story, 's9', lines.xiexie);
    await this.show(story, 's15', lines.geya);
    if ((await this.decide(story, '这条黑乎乎的鱼……', '吃下去', '丢掉')) === '丢掉') {
      // The fish that had the key will not pass again.
      nodeOf(this.node, 's12/bg/porthole').active = false;
      await this.show(story, 's12');
      return this.lose('案板上的肉', '丢掉了鱼：硌牙的是什么，再也没人知道。');
    }
    await this.show(story, 's19', lines.yaodao);
    const isTold = (await this.decide(story, '钥匙的事，说不说？', '告诉同伴', '不告诉同伴')) === '告诉同伴';
    this.keepWin();
    if (isTold) {
      await this.show(story, 's16', lines.huoguo);
      return this.win('柳暗花明', '真话不好听，却带大家回了家。');
    }
    await this.beSurprised(story);
    this.win('笑里藏刀', '刀，是切蛋糕用的。');
  }

  private async sharesMeat(story: Beat): Promise<boolean> {
    await this.show(story, 's3');
    return (await this.decide(story, '这块肉，怎么办？', '告诉同伴', '不告诉同伴')) === '告诉同伴';
  }

  private async sharesBiscuits(story: Beat): Promise<boolean> {
    await this.show(story, 's8', lines.xingxing, lines.binggan);
    return (await this.decide(story, '最后三块饼干，怎么办？', '拿出自己食物', '不拿出食物')) === '拿出自己食物';
  }

  // ---- scenes in which something happens

  private async sink(story: Beat): Promise<void> {
    await this.read(story, 'k1');
    await this.show(story, 'k2');
    void story.sound('qtqs_鲸鱼叫声');
    void story.move(this.qt, 0.8, this.qt_pos.position, { easing: 'quadIn' });
    await story.move(this.gw, 0.8, this.gw_pos.position, { easing: 'quadIn' });
    void story.sound('qtqs_碰撞');
    this.getComponent(ShakeCompoent)!.shakeEffect(this.scene, 0.6, 1.5);
    await story.wait(0.6);
    await this.show(story, 'k3', lines.yaoshi);
  }

  /** What she hits is the ham under his coat. */
  private async stab(story: Beat): Promise<void> {
    this.enter('s18');
    await this.read(story, 's18');
    await story.moment(this.figureOf('nv')!, '04_daoci_2', 'hit', '04_idle_2');
    void story.sound('qtqs_扎肉');
    this.ham.active = true;
    this.node.walk(node => {
      if (node.name === 'sk_nan') node.getComponent(Skeleton)!.skin = 'slim';
    });
    await story.wait(0.8);
    await story.say(lines.huotui);
  }

  private async openStore(story: Beat): Promise<void> {
    await this.changeScene(story, 's6', { seconds: QUICKLY });
    void story.sound('qtqs_舱门打开');
    await story.play(this.men, 'open');
    await this.read(story, 's6');
  }

  private async beSurprised(story: Beat): Promise<void> {
    await this.show(story, 's17');
    nodeOf(this.scene, 'light').getComponent(SceneLight)!.turn('party');
    this.cake.active = true;
    await story.say(lines.shengri);
    await story.linger(1);
  }

  // ---- how it is told

  private async show(story: Beat, scene: SceneName, ...said: SpokenLine[]): Promise<void> {
    await this.changeScene(story, scene, { seconds: QUICKLY });
    await this.read(story, scene, ...said);
  }

  /** The narrator's sentence, and what is said then. */
  private async read(story: Beat, scene: SceneName, ...said: SpokenLine[]): Promise<void> {
    for (const line of [lines[`qtqs_${scene}`], ...said]) await story.say(line);
  }

  private async decide<Answer extends string>(
    story: Beat,
    question: string,
    ...answers: [Answer, Answer]
  ): Promise<Answer> {
    const hint = askingScenes.indexOf(this.scene.name) + 1;
    const button = await story.turn(choose(this.btn, { question, answers, hint }));
    void story.sound('qtqs_click');
    return answers[button === 'btn1' ? 0 : 1];
  }

  private win(title: Ending, reason: string): void {
    this.close(title, reason, () => this.gameWin(2));
  }

  /** The reason names the decision that led here. */
  private lose(title: Ending, reason: string): void {
    this.close(title, reason, () => this.gameLose(2));
  }

  private close(title: Ending, reason: string, finish: () => void): void {
    this.ending(async end => {
      void end.sound('qtqs_结局弹出音效');
      this.end_str1.text = title;
      this.end_str2.text = `达成结局${endings.indexOf(title) + 1}`;
      this.reason.text = reason;
      this.end.active = true;
      await end.move(this.end, 0.4, { opacity: 255 });
      await end.move(this.end_str2.node, 0.3, { opacity: 255 });
      await end.move(this.end_str1.node, 0.6, { opacity: 255 });
      await end.linger(1.5);
      finish();
    });
  }
}
register({ Plorq_Level85 });
