/** Everything that haunts a house comes for her, one after the other. Nobody has asked them yet what they want: music. */
import { G } from '#core';
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import {
  type Beat,
  closingSeconds,
  DirectionType,
  type Drop,
  HelpLevel,
  type Rule,
  SceneLight,
  type SpokenLine,
  type Swipe,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';

const RATTLE = 'jhxw_棺材抖动';
const SCREAM = lines['jhxw_啊~'];
const SONG = 'jhxw_玛卡巴卡bgm';

const FRIGHTENED = 0.5;
const RELIEVED = 0.8;
/** A fright that nobody helps against is borne so long. */
const SECONDS_TO_FAINT = 42;

/** What she is most afraid of, in the order in which it comes. */
type Step = 1 | 2 | 3 | 4 | 5 | 6;

export class jw_level_jhxw extends HelpLevel {
  override missSounds = false;
  override keepsTapsFree = false;

  light = ref(SceneLight);
  sk_girl!: Skeleton;
  sk_xxg!: Skeleton;
  sk_xjs!: Skeleton;
  sk_zhenzi!: Skeleton;
  sk_jing!: Skeleton;

  bianfu = ref(Node);
  chbu_ani = ref(Node);
  ch_dong = ref(Node);
  shu = ref(Node);
  gc_ani = ref(Animation);
  gc_kai = ref(Node);
  fengyin = ref(Node);
  dong = ref(Node);
  jss_ani = ref(Node);
  nuomi = ref(Node);
  xxg_ef = ref(Node);
  jiaoqi = ref(Node);
  xz_box = ref(Node);
  dsj_guang = ref(Node);
  dsj_sui = ref(Node);
  dj_ani = ref(Node);
  jz_show = ref(Node);
  fuzhi = ref(Node);
  cz = ref(Node);

  curStep: Step = 1;
  isbc = false;
  isgx = false;
  ismd = false;
  isgcbz = false;
  private calm = FRIGHTENED;
  private isSinking = false;

  override drops: Drop[] = [
    { prop: '桃木', on: 'ch_box', when: () => !this.isbc, does: (_, beat) => this.boardUp(beat) },
    { prop: '桃木', on: 'xxg_box', when: () => this.curStep === 3, says: lines.taidun },
    { prop: '狗血', on: 'm_box', when: () => !this.isgx, does: (_, beat) => this.pasteUp(beat) },
    { prop: '墨斗', on: 'gc_box', when: () => !this.ismd, does: (_, beat) => this.sealCoffin(beat) },
    { prop: '糯米', on: 'jss_box', when: () => this.curStep === 2, does: (_, beat) => this.throwRice(beat) },
    { prop: '银剑', on: 'xxg_box', when: () => this.curStep === 3, does: (_, beat) => this.drawSword(beat) },
    { prop: '银剑', on: 'nvzhu', when: () => this.curStep === 3, says: lines['jhxw_别给我，快给他呀'] },
    { prop: '锤子', on: 'ch_box', does: place => this.breakWall(place) },
    { prop: '锤子', on: 'dsj_box', when: () => this.curStep === 4, does: (tv, beat) => this.smashTV(tv, beat) },
    {
      prop: '锤子',
      on: 'gc_box',
      when: () => this.curStep === 4,
      does: (place, beat) => this.letThemFight(place, beat),
    },
    { prop: '锤子', on: 'gc_box', when: () => !this.isgcbz, does: place => this.breakCoffin(place) },
    {
      prop: '锤子',
      on: 'xxg_box',
      when: () => this.curStep === 3,
      does: (at, beat) => this.hit(beat, at, 'jhxw_就这，不痛不痒'),
    },
    {
      prop: '锤子',
      on: 'jz_box',
      when: () => this.curStep === 5,
      does: (at, beat) => this.hit(beat, at, 'jhxw_女鬼说话'),
    },
    { prop: '锤子', on: 'nvzhu', does: (at, beat) => this.hit(beat, at, 'jhxw_啊好痛') },
    { prop: '符纸', on: 'jz_box', when: () => this.curStep === 5, does: (_, beat) => this.banish(beat) },
    { prop: '磁带', on: 'syj_box', when: () => this.curStep === 6, does: () => this.playTape() },
  ];

  override misfits = {
    银剑: lines.yinjian,
    符纸: lines.fuzhi,
    锤子: lines.chuizi,
    桃木: lines.taomu,
    糯米: lines.nuomi,
    狗血: lines.gouxue,
    墨斗: lines.modou,
    磁带: lines.cidai,
  };

  override taps: Rule[] = [
    { on: 'ch_box', when: () => !this.isbc, says: lines.chuanghu },
    { on: 'm_box', when: () => !this.isgx, says: lines.men },
    { on: 'gc_box', when: () => !this.ismd, says: lines.guancai },
    { on: 'xz_box', says: lines.xiezi },
    { on: ['nvzhu', 'jss_box', 'xxg_box', 'dsj_box', 'jz_box', 'syj_box'], does: () => this.speak(this.fear) },
  ];

  override swipes: Swipe[] = [{ on: 'xz_box', way: DirectionType.Down, does: (_, beat) => this.takeOffShoes(beat) }];

  override init(): void {
    super.init();
    this.feel(FRIGHTENED, 0);
    void this.playEffect(RATTLE, RATTLE, true);
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines['jhxw_我好害怕，快救救我']);
  }

  // ---- how she feels

  private get fear() {
    if (this.curStep > 1) {
      const { shou, xixuegui, dianshi, jingzi, shouyinji } = lines;
      return [shou, xixuegui, dianshi, jingzi, shouyinji][this.curStep - 2]!;
    }
    if (!this.isbc) return lines.chuanghu;
    return this.isgx ? lines.guancai : lines.men;
  }

  private feel(calm: number, seconds: number): void {
    this.calm = calm;
    this.mood.show(calm, seconds);
  }

  /** Her heart sinks, also while something is done about it, until that has worked. */
  override update(seconds: number): void {
    super.update(seconds);
    if (!this.isSinking || this.isEnding || this.getLevelGameIsPause()) return;
    this.calm = Math.max(0, this.calm - (seconds * FRIGHTENED) / SECONDS_TO_FAINT);
    this.mood.follow(this.calm);
    if (this.calm > 0) return;
    this.isSinking = false;
    this.cancelBeats();
    this.cz.active = false;
    this.faint();
  }

  /** One of the three things that rattled is quiet. The third quiet calls the first visitor. */
  private async soothe(beat: Beat): Promise<void> {
    this.feel(this.calm + 0.1, 0.2);
    await beat.wait(0.4);
    if (this.isbc && this.isgx && this.ismd) await this.showJianshishou(beat);
  }

  private async relieve(beat: Beat): Promise<void> {
    this.isSinking = false;
    this.sk_girl.play('haipa');
    this.feel(RELIEVED, 0.6);
    await beat.wait(1.2);
  }

  private async frighten(beat: Beat, step: Step): Promise<void> {
    void this.light.flash('storm');
    await beat.say(SCREAM);
    this.feel(FRIGHTENED, 0.1);
    this.curStep = step;
    this.isSinking = true;
  }

  // ---- what rattles

  private async boardUp(beat: Beat): Promise<void> {
    this.chbu_ani.active = true;
    void beat.sound('jhxw_贴木板');
    await beat.play(this.chbu_ani.getComponent(Animation)!, 'nail');
    this.bianfu.active = false;
    this.isbc = true;
    this.speak(lines.dinglao);
    await this.soothe(beat);
  }

  private async pasteUp(beat: Beat): Promise<void> {
    this.shu.active = true;
    void beat.sound('jhxw_泼黑狗血');
    this.isgx = true;
    await this.soothe(beat);
  }

  private async sealCoffin(beat: Beat): Promise<void> {
    this.stopEffect(RATTLE, RATTLE);
    this.gc_ani.stop();
    void beat.sound('jhxw_镜子发光');
    this.fengyin.opacity = 0;
    this.fengyin.active = true;
    await beat.move(this.fengyin, 0.3, { opacity: 255 });
    this.ismd = true;
    await this.soothe(beat);
  }

  // ---- who comes

  private async showJianshishou(beat: Beat): Promise<void> {
    await beat.wait(0.6);
    void beat.sound('jhxw_手把墙击穿');
    this.dong.scale = 0.5;
    this.dong.active = true;
    this.jss_ani.active = true;
    await this.frighten(beat, 2);
  }

  private async throwRice(beat: Beat): Promise<void> {
    void beat.sound('jhxw_烫伤');
    this.nuomi.active = true;
    await beat.wait(0.6);
    await beat.move(this.jss_ani, 0.4, { scale: 0 }, { easing: 'backIn' });
    this.jss_ani.active = false;
    this.nuomi.active = false;
    await this.relieve(beat);
    await this.showXiXueGui(beat);
  }

  private async showXiXueGui(beat: Beat): Promise<void> {
    void beat.sound('jhxw_手把墙击穿');
    await beat.move(this.dong, 0.3, { scale: 1 }, { easing: 'backOut' });
    void beat.sound('jhxw_吸血鬼出现声音');
    this.sk_xxg.node.active = true;
    await this.frighten(beat, 3);
    this.xz_box.active = true;
  }

  private async drawSword(beat: Beat): Promise<void> {
    void beat.sound('jhxw_吸血鬼被银剑刺伤');
    await this.seeOff(beat);
  }

  /** Nobody can stand what comes out of them. */
  private async takeOffShoes(beat: Beat): Promise<void> {
    this.sk_girl.skin = 'wx';
    this.jiaoqi.active = true;
    await beat.play(this.sk_girl, 'tuoxie', 'haipa');
    void beat.sound('jhxw_吸血鬼呕吐');
    await beat.play(this.sk_xxg, 'outu');
    await this.seeOff(beat);
    this.jiaoqi.active = false;
  }

  private async seeOff(beat: Beat): Promise<void> {
    this.xz_box.active = false;
    this.xxg_ef.active = true;
    void beat.sound('jhxw_吸血鬼烟雾消失');
    await beat.move(this.sk_xxg.node, 0.5, { opacity: 0 });
    this.sk_xxg.node.active = false;
    this.xxg_ef.active = false;
    await this.relieve(beat);
    await this.showZhenzi(beat);
  }

  private async showZhenzi(beat: Beat): Promise<void> {
    const hiss = 'jhxw_贞子出现前电视滋滋';
    void this.playEffect(hiss, hiss, true);
    this.dsj_guang.active = true;
    await beat.wait(1);
    this.stopEffect(hiss, hiss);
    void beat.sound('jhxw_贞子出现声音');
    const { node } = this.sk_zhenzi;
    node.scale = 0.1;
    node.active = true;
    await beat.move(node, 0.8, { scale: 1 }, { easing: 'sineOut' });
    await this.frighten(beat, 4);
  }

  private async smashTV(tv: Node, beat: Beat): Promise<void> {
    await this.strike(beat, tv);
    await this.switchOff(beat);
  }

  private async letThemFight(place: Node, beat: Beat): Promise<void> {
    const { node } = this.sk_xjs;
    const home = node.position;
    await this.openCoffin(beat, place);
    await beat.say(lines['jhxw_哪来的小鬼，休得放肆']);
    this.sk_xjs.play('XJS_tiao');
    await beat.move(node, 1, this.sk_zhenzi.node.position);
    node.active = false;
    node.position = home;
    this.dj_ani.active = true;
    void beat.sound('jhxw_贞子和僵尸打架');
    await beat.wait(1);
    this.dj_ani.active = false;
    await this.switchOff(beat);
  }

  private async switchOff(beat: Beat): Promise<void> {
    void beat.sound('jhxw_贞子被砸电视消失');
    await beat.move(this.sk_zhenzi.node, 0.4, { scale: 0 }, { easing: 'backIn' });
    this.sk_zhenzi.node.active = false;
    this.dsj_guang.active = false;
    this.dsj_sui.active = true;
    await this.relieve(beat);
    await this.showJinziGui(beat);
  }

  private async showJinziGui(beat: Beat): Promise<void> {
    void beat.sound('jhxw_镜子女鬼出现');
    this.jz_show.opacity = 0;
    this.jz_show.active = true;
    await beat.move(this.jz_show, 0.2, { opacity: 255 });
    await this.frighten(beat, 5);
  }

  private async banish(beat: Beat): Promise<void> {
    this.fuzhi.active = true;
    void beat.sound('jhxw_镜子发光');
    await beat.move(this.jz_show, 0.5, { opacity: 0 });
    this.jz_show.active = false;
    await this.relieve(beat);
    this.curStep = 6;
    this.speak(lines.shouyinji);
  }

  // ---- the hammer

  private async strike(beat: Beat, place: Node): Promise<void> {
    void beat.sound('jhxw_锤子敲击');
    await useTool(beat, this.cz, place);
  }

  private async hit(beat: Beat, place: Node, answer: keyof typeof lines): Promise<void> {
    await this.strike(beat, place);
    this.speak(lines[answer]);
  }

  private async openCoffin(beat: Beat, place: Node): Promise<void> {
    this.isgcbz = true;
    await this.strike(beat, place);
    void beat.sound('jhxw_棺材炸开');
    this.gc_ani.node.active = false;
    this.gc_kai.active = true;
    this.sk_xjs.node.active = true;
  }

  // ---- the ends

  private breakCoffin(place: Node): void {
    this.ending(async end => {
      await this.openCoffin(end, place);
      await this.collapse(end, lines.fangchu);
    });
  }

  /** Whatever was kept out comes in. */
  private breakWall(place: Node): void {
    this.ending(async end => {
      await this.strike(end, place);
      void end.sound('jhxw_砸墙后僵尸声');
      this.ch_dong.active = true;
      await this.collapse(end, lines.zachuang);
    });
  }

  private faint(): void {
    this.ending(end => this.collapse(end, lines.meiren));
  }

  private async collapse(end: Beat, why: SpokenLine): Promise<void> {
    this.isSinking = false;
    void end.sound(SCREAM.clip);
    this.feel(0, 0.3);
    await end.say(why);
    await end.play(this.sk_girl, 'yun');
    this.gameLose(1);
  }

  private playTape(): void {
    this.keepWin();
    this.ending(async end => {
      G.audio.stopMusic();
      void end.sound(SONG);
      void this.light.turn('party');
      this.feel(1, this.lengthOf(SONG));
      this.sk_girl.play('kaixin');
      await end.say(lines.ge1);
      this.invite();
      await end.say(lines.ge2);
      this.speak(lines.zaofang);
      this.gameWin(closingSeconds);
    });
  }

  /** They are all back, and dance. */
  private invite(): void {
    this.fuzhi.active = false;
    this.jz_show.active = true;
    this.jz_show.opacity = 255;
    // Nearer to us, below what is said.
    this.sk_zhenzi.node.y -= 70;
    for (const guest of [this.sk_xxg, this.sk_zhenzi, this.sk_xjs, this.sk_jing]) {
      guest.node.active = true;
      guest.node.opacity = 255;
      guest.node.scale = 1;
      guest.play('tiaowu');
    }
  }
}
register({ jw_level_jhxw });
