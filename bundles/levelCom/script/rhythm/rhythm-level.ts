/**
 * A song that is played along with. Notes run to a line, and the player taps when they cross it: in the first stage one
 * button does for all, in the second each kind has its own. Whoever misses three loses.
 *
 * The prefab has `<NoteTrack>` and `<BeatButtons>`. One chart moves the notes and times the song, so that they cannot part: see
 * `levelCom/art/rhythm-song.ts`. The notes follow what is heard, on slow phones and with wireless headphones, too.
 */
import { G } from '#core';
import { type Component, cloneNode, Label, Node, ref, refs, Skeleton, type TouchEvent, view } from '#engine';
import { type Beat, levelBase } from '#game';
import { giveWay } from '#game/input/give-way';
import { type ChartNote, SPEED, START } from './chart.ts';
import { type Judgement, judge, MISSED, MUSIC_WEN_ZI, type Verdict } from './judgement.ts';
import { FaGuanItem, MusicWenZiItem } from './moments.ts';
import { MusicItem } from './music-item.ts';
import { SongTime } from './song-time.ts';

type Stage = 'NAN_DU_1' | 'NAN_DU_2';

const HEARTS = 3;
/** After a popup, until thumbs are back at their buttons. */
const COME_BACK_SECONDS = 1;

export abstract class RhythmLevel extends levelBase {
  node_fault_bg!: Node;

  /** Of each a model, and where its copies go. */
  musicPre = ref(MusicItem);
  musicPar = ref(Node);
  faGuanPre = ref(FaGuanItem);
  faGuangPar = ref(Node);
  wenZiPre = ref(MusicWenZiItem);
  wenZiPar = ref(Node);

  spine = ref(Skeleton);
  timeLb = ref(Label);
  xinXin = refs(Node);
  /** Tell that the level plays by itself. */
  ziDong = refs(Node);
  ziDongBtn = ref(Node);
  /** The banner between the stages. */
  title = ref(Node);
  btnStar = ref(Node);
  btnSelect = ref(Node);
  btnSelect1 = ref(Node);

  speed = SPEED;
  nanDu: Stage = 'NAN_DU_1';
  /** In the order of the chart. */
  item: MusicItem[] = [];
  /** Notes that were hit or missed. */
  count = 0;
  xinCount = HEARTS;
  /** Of each of them: 1 perfect, 2 good, 3 fair, 4 missed. */
  guanDianTT: number[] = [];
  isStart = false;
  /** Taps count. */
  isClick = false;
  isZiDong = false;
  _playVideo = false;
  /** Seconds by which the song has gone on in this frame. */
  passed = 0;

  private readonly song = new SongTime();
  private readonly _pool: Record<string, Node[]> = {};
  private talk!: Beat;
  private isHeld = false;
  private comingBack: Beat | null = null;

  protected abstract pokerCfg: readonly ChartNote[];
  /** What is counted before the first note, and when. */
  protected abstract readonly countIn: readonly (readonly [seconds: number, text: string])[];

  /** Seconds of the song. */
  get time(): number {
    return this.song.seconds;
  }

  // ---- ready

  /** The song waits for the player. */
  override initOne(): void {}

  override init(): void {
    super.init();
    const map = this.initMap(this.node_fault_bg);
    map.banMove(true);
    map.banScale(true);
    G.audio.prepareMusic('audio/bgm', this.getLevelId());
    this.title.active = false;
    this.setXin();
    this.createItem();
    this.rest();
    this.showButtons();
    this.talk = this.aside(beat => this.introduce(beat));
  }

  /** What is said until the player begins. */
  protected abstract introduce(beat: Beat): Promise<void>;

  protected createItem(): void {
    for (const note of this.item) this.putBack(note);
    this.count = 0;
    this.item = this.pokerCfg.map(({ type, time }) => {
      const note = this.take(this.musicPre, this.musicPar);
      note.init(this.speed, type, this);
      note.setZiDong(this.isZiDong);
      note.node.setPosition(this.speed * time + START, 0);
      return note;
    });
  }

  /** A copy of the model, new or used. */
  private take<C extends Component>(model: C, parent: Node): C {
    const { name } = model.node;
    const node = this._pool[name]?.pop() ?? cloneNode(model.node);
    node.active = true;
    parent.addChild(node);
    return node.getComponent(model.constructor as new () => C)!;
  }

  putBack({ node }: Component): void {
    node.removeFromParent();
    this._pool[node.name] ??= [];
    this._pool[node.name]!.push(node);
  }

  // ---- a stage

  onClickStart(): void {
    if (!this.isStart) this.startStage();
  }

  protected startStage(): void {
    this.talk.cancel();
    this.guanDianTT = [];
    this.song.restart();
    this.isStart = true;
    for (const note of this.item) note.setMove(true);
    this.playSong();
    if (this.isHeld) G.audio.pauseMusic();
    this.showButtons();
  }

  protected playSong(): void {
    this.playBGM();
  }

  override update(seconds: number): void {
    this.passed = this.isStart && !this.isHeld ? this.song.pass(seconds) : 0;
    if (!this.passed) return;
    this.timeLb.text = this.countIn.filter(([from]) => from <= this.time).at(-1)?.[1] ?? '';
    this.keepTime();
  }

  /** Each frame of a stage. */
  protected abstract keepTime(): void;

  /** Those of the second stage can be looked at while its banner passes. */
  private showButtons(): void {
    const { isZiDong, nanDu } = this;
    const isReady = !this.isStart && !this.count && nanDu === 'NAN_DU_1';
    const isTapped = !isZiDong || this.showsWhatIsPlayed;
    this.btnStar.active = isReady;
    this.btnSelect.active = isTapped && !isReady && nanDu === 'NAN_DU_1';
    this.btnSelect1.active = isTapped && nanDu === 'NAN_DU_2';
    this.ziDongBtn.active = !isZiDong;
    for (const sign of this.ziDong) sign.active = isZiDong;
  }

  /** The buttons stay when the level plays by itself. */
  protected readonly showsWhatIsPlayed: boolean = false;

  // ---- taps

  /** A finger has come down; on a button of a kind of its own `data` names that. */
  onClickDance(_event: TouchEvent, data?: string): void {
    if (this.isZiDong || !this.isClick || !this.isStart || this.isHeld) return;
    this.tap(this.nanDu === 'NAN_DU_2' ? Number(data) : undefined);
  }

  protected tap(kind?: number): void {
    this.checkItem(kind);
  }

  /** What comes next is hit, if it is near enough and of that kind. */
  checkItem(kind?: number): void {
    const next = this.item.find(note => note.isMove && !note.isCheck);
    const judgement = next && judge(next.node.x);
    if (!judgement) return;
    if (kind === undefined || kind === next.type) this.strike(next, judgement);
    else this.refuse(next, kind);
  }

  /** The wrong drum is heard. The right one still counts. */
  private refuse(note: MusicItem, kind: number): void {
    void this.playEffect(`gu${this.drumOf(kind)}`);
    note.shakeHead();
  }

  itemZiDong(note: MusicItem, _kind: number): void {
    const judgement = judge(note.node.x);
    if (judgement) this.strike(note, judgement);
  }

  private strike(note: MusicItem, judgement: Judgement): void {
    note.setCheck(true);
    note.setState();
    void this.playEffect(`gu${this.drumOf(note.type)}`);
    this.take(this.faGuanPre, this.faGuangPar).init(this);
    this.showVerdict(judgement.skin);
    this.onHit(note, judgement);
    this.guanDianTT.push(judgement.grade);
    this.addCount();
  }

  /** The number of its sound. */
  protected drumOf(kind: number): number {
    return kind;
  }

  protected abstract onHit(note: MusicItem, judgement: Judgement): void;

  itemMoveOver(): void {
    this.xinCount -= 1;
    this.setXin();
    G.audio.playVibrate();
    this.showVerdict(MUSIC_WEN_ZI.MISS);
    this.onMiss();
    this.guanDianTT.push(MISSED);
    if (this.xinCount) this.addCount();
    else {
      for (const note of this.item) note.setMove(false);
      this.isStart = false;
      this.fail();
    }
  }

  protected abstract onMiss(): void;

  private showVerdict(skin: Verdict): void {
    this.take(this.wenZiPre, this.wenZiPar).init(skin, this);
  }

  setXin(): void {
    for (const [index, heart] of this.xinXin.entries()) heart.active = index < this.xinCount;
  }

  /** Three misses are too many, whatever else went well. */
  override checkOver(): boolean {
    return this.guanDianTT.filter(grade => grade === MISSED).length < HEARTS;
  }

  // ---- the end of a stage

  addCount(): void {
    this.count += 1;
    if (this.count === this.item.length) this.endStage();
  }

  protected endStage(): void {
    const isFirst = this.nanDu === 'NAN_DU_1';
    this.isZiDong = false;
    if (isFirst) this.xinCount = HEARTS;
    else this.keepWin();
    this.fadeOut(() => {
      this.setXin();
      if (isFirst) this.openSecondStage();
      else this.succeed();
    });
  }

  /** The last note rings, and the player breathes out. */
  protected fadeOut(then: () => void): void {
    this.isStart = false;
    this.isClick = false;
    this.beat(async beat => {
      await beat.wait(1);
      G.audio.stopMusic();
      this.rest();
      await beat.wait(1);
      then();
    });
  }

  protected abstract rest(): void;
  protected abstract succeed(): void;
  protected abstract fail(): void;

  protected openSecondStage(): void {
    this.nanDu = 'NAN_DU_2';
    this.createItem();
    this.showButtons();
    const { title } = this;
    const beside = (view.visibleWidth + title.width) / 2;
    this.aside(async banner => {
      title.x = beside;
      title.active = true;
      await banner.move(title, 0.5, { x: 0 }, { easing: 'backOut' });
      await banner.wait(1);
      await banner.move(title, 0.5, { x: -beside }, { easing: 'backIn' });
      title.active = false;
      this.startStage();
    });
  }

  // ---- somebody else plays

  async onClickZiDong(): Promise<void> {
    if (this.isZiDong || this._playVideo) return;
    this._playVideo = true;
    this.hold();
    const { levelId, id } = this.getLevelGameConfig();
    const names = { dis: '自动玩', name: '关卡内视频', reportName: 'rvlevelVideo' };
    const onRefused = () => {
      this._playVideo = false;
      this.comeBack();
    };
    await this.whileOpen(this.playVideo('888-关卡内视频', { levelId, id, ...names }, onRefused));
    this.justTrack('看视频获得提示', { id });
    this._playVideo = false;
    this.isZiDong = true;
    for (const note of this.item) note.setZiDong(true);
    this.showButtons();
    if (this.btnStar.active) void giveWay(this.btnStar);
    this.goOn();
  }

  // ---- interruptions

  /** The song and its notes stand still. */
  private hold(): void {
    this.comingBack?.cancel();
    this.isHeld = true;
    G.audio.pauseMusic();
  }

  private goOn(): void {
    this.isHeld = false;
    G.audio.resumeMusic();
  }

  private comeBack(): void {
    this.comingBack?.cancel();
    if (!this.isStart) return this.goOn();
    this.timeLb.text = '准备';
    this.comingBack = this.aside(async beat => {
      await beat.wait(COME_BACK_SECONDS);
      this.goOn();
    });
  }

  override passTimeEnvet(): void {
    this.hold();
  }
  override recoverTimeEvent(): void {
    this.comeBack();
  }
  override event_on_hide(): void {
    this.hold();
  }
  override event_on_show(): void {
    if (!this.getLevelGameIsPause()) this.comeBack();
  }
}
