/** Where the player rests between levels: the way into the game, and all that is beside it. */
import { constIsOn, constNumber, G, GameData, gainType, property, viewName, viewType } from '#core';
import { type Label, type Node, Prefab, Rect, register, type Skeleton, SpriteFrame, stopTweens, tween } from '#engine';
import { giveWay, isPuzzleMode, picksFromCards, turnRays } from '#game';
import { ReportManager } from '#libs';
import { GameLogic } from '#services';
import { startHiddenObjects } from '../hidden/start.ts';
import { preloadFirstPage } from '../selection/pages.ts';
import { staminaBar } from '../stamina/vit.ts';
import { HomeScreen } from './home-screen.ts';

/** Positions of interstitials. */
const interstitial = { start: 9, hiddenObjects: 10 } as const;

/** Buttons of the modes 2, 3 and 4, and the locks on them. */
const modeButtons = [
  ['btn_game1', 'node_suo1'],
  ['btn_game2', 'node_suo2'],
  ['btn_game3', 'node_suo3'],
] as const;

/** Where taps are for them: around their feet and up. */
const PERSON = new Rect(-75, 0, 150, 380);
const DOG = new Rect(-60, 0, 120, 120);

/** What is behind the buttons, or comes with a win: none of it opens half empty. */
const soonSeen = ['Images/levelSelect', 'partner'];

const LINE_EVERY = 15;
const LINE_SECONDS = 10;
const LINE_POPS = 0.4;
/** At 0 the bubble would have no place for its words. */
const FOLDED = 0.0001;

export class home extends HomeScreen {
  override viewType = viewType.mbelow;

  btn_start!: Node;
  btn_more!: Node;
  btn_game1!: Node;
  btn_game2!: Node;
  btn_game3!: Node;
  node_suo1!: Node;
  node_suo2!: Node;
  node_suo3!: Node;
  btn_role_up!: Node;
  btn_build_up!: Node;
  btn_zm!: Node;
  node_light!: Node;
  node_desc!: Node;
  lab_role_desc!: Label;
  sk_girl!: Skeleton;
  sk_boy!: Skeleton;
  sk_dog!: Skeleton;

  /** What the girl says, one line after another. */
  private readonly descList = [
    '玩这游戏能让你头脑发达！',
    '哪里不对劲？点一下就知道！',
    '眼睛不要眨，古怪就在身边。',
    '有的东西要拖一拖才会露馅哦！',
    '卡住了？灯泡会帮你的。',
    '昨晚我家的熊…好像动了一下。',
    '慢慢看，别乱点，会扣时间！',
  ];

  // ---- opening and leaving

  override initOne(): void {
    super.initOne();
    startHiddenObjects();
    this.hopsAtTap(this.sk_girl.node, PERSON);
    this.hopsAtTap(this.sk_boy.node, PERSON);
    this.hopsAtTap(this.sk_dog.node, DOG);
    this.sk_girl.node.on('touchend', () => this.cs_desc());
    this.justTrack('加载完成进入首页');
    GameLogic.track('save: app_home_show');
  }

  override init(): void {
    super.init();
    ReportManager.instance.reportEvent('lastScene', 'home');
    GameData.isHome = true;
    staminaBar()?.show();
    turnRays(this.node_light);
    this.wobbleStart();
    this.cs_desc();
    this.schedule(this.cs_desc, LINE_EVERY);
    this.expectStart();
    this.showModes();
    this.showUpgrades();
    this.btn_game.active &&= GameLogic.isMoreGameBtn();
    this.btn_zm.active = G.pf.pf.is_support_desktop;
    GameLogic.showBanner();
  }

  override onHide(): void {
    super.onHide();
    GameLogic.hideBanner();
    GameData.isHome = false;
    this.unschedule(this.cs_desc);
  }

  /** What the next taps lead to is on its way: a list, or the choice of modes and then a level at once. */
  private expectStart(): void {
    const mode = constNumber('startTypeId');
    if (constIsOn('startType') || !constIsOn('skipChooseLevel')) preloadFirstPage(mode);
    G.res.preload('Prefabs_panel/levelTypeSelect', Prefab);
    for (const folder of soonSeen) void G.res.preloadDir(folder, SpriteFrame, 'game');
    G.viewMsg.levelCtrl.preloadSoonEnterLevel(mode);
  }

  /** The first thing that anybody tries. */
  private hopsAtTap(figure: Node, reach: Rect): void {
    figure.touchArea = point => reach.contains(point);
    figure.on('touchend', () => {
      void G.audio.playEffect('defaultClick', 'game');
      void giveWay(figure);
    });
  }

  private wobbleStart(): void {
    const { btn_start } = this;
    stopTweens(btn_start);
    btn_start.angle = 0;
    tween(btn_start)
      .to(0.07, { angle: 3 })
      .to(0.14, { angle: -3 })
      .to(0.14, { angle: 3 })
      .to(0.14, { angle: -3 })
      .to(0.07, { angle: 0 })
      .delay(2.5)
      .forever()
      .start();
  }

  /** A closed mode is grey and still says why when it is tapped. */
  private showModes(): void {
    const rows = G.configData.get('ConfigLevelType');
    for (const [index, [button, lock]] of modeButtons.entries()) {
      const { id, isOpen } = rows[index + 1]!;
      this.setNodeGray(button, isOpen === 1, true);
      this[lock].active = !isOpen || !G.playinfo.getLevelTypeUnlock(id);
    }
  }

  /** What the player's levels have earned since it was last looked at. */
  private showUpgrades(): void {
    const { role_lv, last_role_lv, build_lv, last_build_lv } = this.playGet(property.obj_grade_up);
    this.btn_role_up.active = role_lv > last_role_lv;
    this.btn_build_up.active = build_lv > last_build_lv;
  }

  /** Shows a line for a while. */
  cs_desc(): void {
    const others = this.descList.filter(line => line !== this.lab_role_desc.text);
    const { node_desc, sk_girl } = this;
    this.lab_role_desc.text = others[G.Fun.Range(0, others.length - 1)]!;
    sk_girl.play('talk', false).on('complete', () => sk_girl.play('idle'));
    stopTweens(node_desc);
    node_desc.scale = FOLDED;
    tween(node_desc)
      .to(LINE_POPS, { scale: 1 }, { easing: 'backOut' })
      .delay(LINE_SECONDS)
      .to(LINE_POPS, { scale: FOLDED })
      .start();
  }

  // ---- into the game

  click_btn_start(): void {
    GameLogic.showInsert(interstitial.start);
    if (picksFromCards(1)) return this.enterMode(1);
    if (!constIsOn('startType')) {
      this.showView(viewName.levelTypeSelect);
      return;
    }
    const mode = constNumber('startTypeId');
    GameData.curLevelType = mode;
    if (isPuzzleMode(mode)) G.viewMsg.levelCtrl.selectGameType(mode, 'home');
    else this.showView(viewName.levelMgr, { lastView: 'home' });
  }

  click_btn_more(): void {
    this.showView(viewName.levelTypeSelect);
  }

  click_btn_game1(): void {
    this.enterMode(2);
  }
  click_btn_game2(): void {
    this.enterMode(3);
  }
  click_btn_game3(): void {
    this.enterMode(4);
  }

  private enterMode(mode: number): void {
    G.viewMsg.levelCtrl.selectGameType(mode, 'home');
  }

  click_btn_day_fight(): void {
    GameLogic.showInsert(interstitial.hiddenObjects);
    GameData.curLevelType = 9;
    this.showView('levelMgr_vomtra');
  }

  // ---- beside the game

  click_btn_vit_endless(): void {
    this.showView(viewName.vitGetEndless, 2);
  }

  click_btn_game(): void {
    GameLogic.openMoreGame();
    this.saveClickInfo(this.btn_game);
  }

  click_btn_zm(): void {
    this.showView('zmTip');
  }

  click_btn_rank(): void {
    this.tip('敬请期待');
  }

  click_btn_role_up(): void {
    this.takeUpgrade('role');
  }
  click_btn_build_up(): void {
    this.takeUpgrade('build');
  }

  private takeUpgrade(kind: 'role' | 'build'): void {
    const grades = this.playGet(property.obj_grade_up);
    const level = grades[`${kind}_lv`];
    grades[`last_${kind}_lv`] = level;
    this.playSave(property.obj_grade_up);
    this[`btn_${kind}_up`].active = false;
    this.showView(viewName.gain, { type: gainType[kind], value: level });
  }
}
register({ home });
