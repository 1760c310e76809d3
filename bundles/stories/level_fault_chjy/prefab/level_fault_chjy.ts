/** He looked at his telephone. Now three people need him at once, and whoever was not there knows better. */
import { Animation, Node, ref, register, stopTweens } from '#engine';
import {
  type Beat,
  ChoicePanel,
  CountdownBar,
  choose,
  either,
  follow,
  readOut,
  SceneLight,
  type SpokenLine,
  search,
  ToldLevel,
  ToucheDirectionExtension,
} from '#kit';
import { aloneSaved, childSaved, inGorge, lines, nobodySaved, wifeSaved } from '../lines.ts';

/** As long as the branch still holds. */
const SECONDS_TO_CHOOSE = 6;
/** Clues that are more than their spots: a tap anywhere on them will do. */
const WIDE = { river: 8, thing_6: 6 };

export class Plorq_Level79 extends ToldLevel {
  /** Nothing costs time here. */
  override missSounds = false;
  override reactions = { rail: lines.hulan };

  private readonly details = search(inGorge);

  child = ref(Node);

  clickBao = ref(ToucheDirectionExtension);
  bao = ref(Node);
  baoOpen = ref(Node);

  light = ref(SceneLight);
  branch = ref(Animation);
  tips = ref(ChoicePanel);
  time = ref(CountdownBar);

  withWife = ref(Node);
  withChild = ref(Node);
  alone = ref(Node);
  nobody = ref(Node);
  /** One of those who know better. */
  commenter = ref(Node);

  override initOne(): void {
    super.initOne();
    this.clickBao.init(null, this);
  }

  protected override async tell(story: Beat): Promise<void> {
    await this.drive(story);
    await this.lookAbout(story);
    await this.hearBranch(story);
    this.time.run(SECONDS_TO_CHOOSE, () => this.hesitate());
    const choice = await story.turn(choose(this.tips));
    this.time.stop();
    this.decide(choice);
  }

  private async drive(story: Beat): Promise<void> {
    const { child } = this;
    void this.playEffect('engine', 'engine', true);
    await story.say(lines.wm1);
    void story.move(child, this.lengthOf(lines.m1.clip), { scale: 0.3 });
    await story.say(lines.m1);
    stopTweens(child);
    this.stopEffect('', 'engine');
    this.speak(lines.wm2);
    this.figureOf('man')!.play('xia');
    void story.sound('drift');
    void story.move(child, 0.5, { x: 38, y: -130, scale: 1 });
    await this.changeScene(story, 'crash', { seconds: [0.5, 1, 1], keepsSounds: true });
    void this.playEffect('river', 'river', true);
  }

  private async lookAbout(story: Beat): Promise<void> {
    const { details } = this;
    const taps = Object.entries(WIDE).map(([on, id]) => ({
      on,
      when: () => !details.isFound(id),
      does: () => details.find(id),
    }));
    await story.turn(either(details, follow({ taps })));
  }

  // ---- her bag

  openBag(): void {
    void this.playEffect('lalian');
    this.clickBao.node.active = this.bao.active = false;
    this.baoOpen.active = true;
  }

  tapBag(): void {
    this.speak(lines.lalian);
  }

  // ---- whom to save

  private async hearBranch(story: Beat): Promise<void> {
    void story.sound('jingdi');
    void this.light.turn('siren');
    this.branch.play('crack');
    await story.say(lines.jingdi);
  }

  private decide(choice: string): void {
    if (choice === 'chemen') return this.judge(this.alone, aloneSaved, () => this.gameLose(1.5));
    this.keepWin();
    const [news, said] = choice === 'wifeBtn' ? [this.withWife, wifeSaved] : [this.withChild, childSaved];
    this.judge(news, said, () => this.gameWin(1.5));
  }

  /** The last of those who write about it is seen writing. */
  private judge(news: Node, said: Record<string, SpokenLine>, result: () => void): void {
    this.ending(async end => {
      void end.sound('crack');
      await readOut(end, news, Object.values(said));
      this.commenter.active = true;
      void end.sound('drift');
      await end.move(this.commenter, 0.4, { opacity: 255 });
      await end.wait(1);
      result();
    });
  }

  private hesitate(): void {
    this.tips.hide();
    this.ending(async end => {
      void end.sound('crack');
      await readOut(end, this.nobody, Object.values(nobodySaved));
      this.gameLose(1.5);
    });
  }
}
register({ Plorq_Level79 });
