/** Father and baby: milk, medicine, and the first day of kindergarten. What is meant for the one suits the other, too. */
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import {
  type Beat,
  closingSeconds,
  type Drop,
  follow,
  offer,
  popIn,
  type Rule,
  type SpokenLine,
  ToldLevel,
} from '#kit';
import { lines } from '../lines.ts';

/** Of each day, what is to be reached and what there is for it. */
const days = {
  milk: { goal: '让宝贝喝到奶', props: ['bag', 'bottle', 'drink'] },
  fever: { goal: '帮宝贝降温', props: ['cup', 'lollipop', 'pills'] },
  gate: { goal: '哄宝贝起来', props: ['iceCream', 'phone', 'balloon'] },
};
type Day = keyof typeof days;

export class BringingUp extends ToldLevel {
  tray = ref(Node);
  banners = ref(Node);

  splash = ref(Node);
  lion = ref(Node);
  sk_teacher!: Skeleton;
  yinxiang = ref(Node);
  playing = ref(Node);
  you = ref(Node);
  balloonAnim = ref(Animation);

  /** Whoever has a drink of his own leaves the bottle alone. */
  private isDadBusy = false;
  /** What the baby had last, before the medicine. */
  private taste: 'none' | 'milk' | 'sweets' = 'none';

  override drops: Drop[] = [
    { prop: 'drink', on: 'babyRect', usesUp: true, does: () => this.drinkForBaby(lines.tihe) },
    { prop: 'bottle', on: 'babyRect', usesUp: true, does: () => this.drinkForBaby(lines.changchang) },
    { prop: 'bag', on: ['babyRect', 'dadRect'], usesUp: true, does: () => this.tearOpen() },
    { prop: 'drink', on: 'dadRect', usesUp: true, does: () => this.treatDad() },
    { prop: 'bottle', on: 'dadRect', says: lines.buhe },
    { prop: 'bag', on: 'bottle', when: () => this.isThere('bottle'), says: lines.manle },

    { prop: 'cup', on: 'babyRect', usesUp: true, does: () => this.give('milk', 'hewangzai', lines.heguang) },
    {
      prop: 'lollipop',
      on: 'babyRect',
      usesUp: true,
      does: () => this.give('sweets', 'bangbangtang', this.advice),
    },
    { prop: 'pills', on: 'babyRect', when: () => this.taste === 'none', says: lines.ku },
    { prop: 'pills', on: 'babyRect', usesUp: true, does: () => this.spitOut() },
    { prop: 'pills', on: 'cup', when: () => this.isThere('cup'), does: () => this.mix() },
    { prop: 'cup', on: 'pills', when: () => this.isThere('pills'), does: () => this.mix() },

    { prop: 'iceCream', on: 'babyRect', usesUp: true, does: () => this.keepForLater(lines.baoguan) },
    { prop: 'phone', on: 'yinxiang', when: () => this.yinxiang.isActive, does: () => this.playSong() },
    { prop: 'phone', on: 'babyRect', usesUp: true, does: () => this.keepForLater(lines.ji) },
    { prop: 'balloon', on: 'babyRect', usesUp: true, does: () => this.burst() },
    { prop: 'you', on: 'lion', when: () => this.lion.active, does: (_, beat) => this.callTeacher(beat) },
  ];

  override misfits = {
    bag: lines.xiang,
    bottle: lines.xiang,
    drink: lines.xiang,
    cup: lines.hunzhe,
    lollipop: lines.hunzhe,
    pills: lines.hunzhe,
    mixture: lines.jiayao,
    iceCream: lines.qingren,
    phone: lines.qingren,
    balloon: lines.qingren,
    you: lines.shizi,
    yinxiang: lines.yinxiang,
  };

  override taps: Rule[] = [
    { on: 'babyRect', does: () => this.speak(this.complaint) },
    { on: 'dadRect', when: () => this.isOn('milk') && !this.isDadBusy, says: lines.xiang },
    { on: 'dadRect', when: () => this.isOn('fever'), does: () => this.speak(this.advice) },
    { on: 'dadRect', when: () => this.isOn('gate'), does: () => this.speak(this.misfits.phone!) },
    { on: 'teacherRect', when: () => this.sk_teacher.node.active, says: lines.meiyinyue },
  ];

  /** Also to whoever wants to carry it to the word. */
  override reactions = { lion: lines.shizi };

  protected override async tell(story: Beat): Promise<void> {
    await this.announce(story, 'milk');
    await story.turn(
      follow({
        drops: [
          {
            prop: 'bottle',
            on: 'babyRect',
            when: () => this.isDadBusy,
            usesUp: true,
            does: (_, beat) => this.nurse(beat),
            ends: 'fed',
          },
        ],
      }),
    );

    await this.nextDay(story, 'fever');
    await story.turn(
      follow({
        drops: [{ prop: 'mixture', on: 'babyRect', usesUp: true, does: (_, beat) => this.cure(beat), ends: 'cured' }],
      }),
    );

    await this.nextDay(story, 'gate');
    await story.turn(
      follow({
        drops: [
          {
            prop: 'yinxiang',
            on: 'teacherRect',
            when: () => this.sk_teacher.node.active,
            does: (_, beat) => this.dance(beat),
            ends: 'up',
          },
        ],
      }),
    );
    this.goToKindergarten();
  }

  protected override enter(day: Day): void {
    super.enter(day);
    offer(this.tray, days[day].props);
  }

  // ---- one day after the other

  private async nextDay(story: Beat, day: Day): Promise<void> {
    await story.sound('zhengque');
    await this.changeScene(story, day);
    await this.announce(story, day);
  }

  private async announce(story: Beat, day: Day): Promise<void> {
    const banner = this.banners.child(day)!;
    this.setGoal(days[day].goal);
    banner.active = true;
    void popIn(banner);
    await story.linger(1.8);
    banner.active = false;
  }

  private isOn(day: Day): boolean {
    return this.scene.name === day;
  }

  private get baby(): Skeleton {
    return this.figureOf('baby')!;
  }

  private get dad(): Skeleton {
    return this.figureOf('man')!;
  }

  private get complaint(): SpokenLine {
    if (this.isOn('milk')) return lines.e;
    return this.isOn('fever') ? lines.tang : lines.buqu;
  }

  /** What the medicine wants next. */
  private get advice(): SpokenLine {
    if (this.isThere('mixture')) return lines.jiayao;
    return this.isThere('cup') ? lines.hunzhe : lines.heguang;
  }

  private isThere(prop: string): boolean {
    return this.tray.child(prop)!.active;
  }

  /** What must not happen to a baby: it cries, and it is over. */
  private failWith(scene: (end: Beat) => Promise<void>): void {
    this.ending(async end => {
      await scene(end);
      void end.sound('ku1');
      await end.wait(1.5);
      this.gameLose();
    });
  }

  // ---- milk

  private treatDad(): void {
    this.isDadBusy = true;
    Object.assign(this.misfits, { bag: lines.xiannai, bottle: lines.xiannai });
    this.dad.play('daiji02');
    this.speak(lines.geiwo);
  }

  private async nurse(beat: Beat): Promise<void> {
    this.baby.play('henai');
    void beat.sound('nai');
    await beat.wait(2);
  }

  private drinkForBaby(excuse: SpokenLine): void {
    this.failWith(async end => {
      await end.move(this.dad.node, 0.35, { x: this.dad.node.x + 70 }, { easing: 'quadOut' });
      void end.sound('nai');
      await end.say(excuse);
    });
  }

  private tearOpen(): void {
    this.failWith(async end => {
      void end.sound('siche');
      await end.say(lines.sikai);
      this.splash.active = true;
      void popIn(this.splash);
      void end.sound('po');
      await end.play(this.dad, 'niunai05');
    });
  }

  // ---- medicine

  private give(taste: 'milk' | 'sweets', enjoys: string, says: SpokenLine): void {
    this.taste = taste;
    this.baby.play(enjoys);
    void this.playEffect('nai');
    this.speak(says);
  }

  private spitOut(): void {
    this.failWith(async end => {
      await end.say(this.taste === 'milk' ? lines.bao : lines.gengku);
      this.baby.play('daiji');
    });
  }

  private mix(): void {
    for (const part of ['pills', 'cup']) this.tray.child(part)!.active = false;
    const mixture = this.tray.child('mixture')!;
    mixture.active = true;
    void popIn(mixture);
    void this.playEffect('hunhe');
  }

  private async cure(beat: Beat): Promise<void> {
    void beat.sound('nai');
    await beat.play(this.baby, 'hewangzai', 'heyao');
    await beat.say(lines.tuishao);
  }

  // ---- kindergarten

  protected override tapProp(prop: Node): void {
    if (prop === this.you) this.speak(lines.diaozi);
    if (prop === this.yinxiang) this.speak(this.misfits.yinxiang!);
  }

  private playSong(): void {
    void this.playEffect('yinyue');
    this.speak(this.misfits.yinxiang!);
  }

  private keepForLater(excuse: SpokenLine): void {
    this.failWith(async end => {
      await end.say(excuse);
      this.baby.play('ku');
    });
  }

  private burst(): void {
    this.failWith(async end => {
      this.speak(lines.qiu);
      this.balloonAnim.node.active = true;
      await end.play(this.balloonAnim, 'balloonAnim');
      this.balloonAnim.node.active = false;
      void end.sound('bao1');
      await end.play(this.baby, 'jingxia01', 'ku');
    });
  }

  /** The small lion sounds like somebody who knows children. */
  private async callTeacher(beat: Beat): Promise<void> {
    this.you.active = false;
    void beat.sound('bianshen');
    await beat.move(this.lion, 0.3, { scale: 0 }, { easing: 'backIn' });
    this.lion.active = false;
    this.sk_teacher.node.active = true;
    void popIn(this.sk_teacher.node);
    await beat.wait(0.4);
    const { ban } = lines;
    Object.assign(this.misfits, { iceCream: ban, phone: ban, balloon: ban, yinxiang: ban });
    await beat.say(lines.laoshi);
  }

  /** The last lesson of all. */
  private async dance(beat: Beat): Promise<void> {
    this.keepWin();
    this.yinxiang.active = false;
    this.playing.active = true;
    void beat.sound('yinyue');
    this.sk_teacher.play('mo');
    await beat.say(lines.tiaowu);
    this.baby.play('mo');
    await beat.wait(2);
  }

  private goToKindergarten(): void {
    this.ending(async () => {
      this.dad.play('huanhu');
      this.speak(lines.shangxue);
      this.gameWin(closingSeconds);
    });
  }
}
register({ BringingUp });
