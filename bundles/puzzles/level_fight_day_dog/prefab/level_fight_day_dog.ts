/**
 * A dog on its way to a bone, over spikes. The player presses and holds to charge a jump, and lets go to make it. What
 * counts is where the dog comes to rest: the furthest place is kept, and a video brings it back there.
 */
import { G, G_Playinfo, property } from '#core';
import { Node, ProgressBar, type Rect, random, ref, register, tween, view } from '#engine';
import { levelBase, levelController } from '#kit';
import { goal, statue } from '../course.ts';
import { DogState, fight_day_dog } from './dog.ts';
import { fight_day_ci } from './spike.ts';
import { fight_day_dxg } from './statue.ts';

const BUNDLE = 'level_fight_day_dog';
/** As scores and records name the game. */
const SCENE = '1008';
/** So far behind its best place a dog is worth a video. */
const LEFT_BEHIND = 350;
const CAMERA_SECONDS = 0.8;
/** Seconds in which no spike begins to rise after a video: nobody watches one to be thrown back at once. */
const RESPITE = 3;
/** Seconds that the dog has for itself and its bone. */
const JOY = 0.5;
/** Half of the mark where the dog would land. */
const PAW = 48;
/** Shorter jumps go nowhere. */
const HOP = 30;
/** How much of the way each layer goes, from far to near, and how soon it repeats. */
const layers = { node_shu3: 0.1, node_shu2: 0.3, node_shu1: 0.6 } as const;
const LAYER_WIDTH = 1500;
/** For a long jump the picture gives way so far, and so fast it is back in its place. */
const lean = { most: 112, speed: 420 } as const;
/** How far the sun goes down on the way, and which shares of the way are evening. */
const sunset = { from: 430, to: -60, begins: 0.4, ends: 0.95 } as const;

export class level_fight_day_dog extends levelBase {
  node_dog!: Node;
  node_camera!: Node;
  node_wallRoot!: Node;
  node_ci_Root!: Node;
  node_click_bg!: Node;
  node_diaoxiang!: Node;
  node_yz!: Node;
  node_shu1!: Node;
  node_shu2!: Node;
  node_shu3!: Node;
  node_n_gt!: Node;
  node_new_reword!: Node;
  node_end_gt!: Node;
  node_zhayan!: Node;
  node_dog_tou!: Node;
  btn_jump!: Node;

  /** Where the dog would land. */
  landing = ref(Node);
  progressBar = ref(ProgressBar);
  /** The bone, once the dog has it. */
  prize = ref(Node);
  /** Until the first spikes are behind the dog. */
  how = ref(Node);
  world = ref(Node);
  sun = ref(Node);
  evening = ref(Node);
  dusk = ref(Node);

  private _isGamePause = true;
  private _cameraX = 0;
  private _maxX = 0;
  private _passTime = 0;
  /** The finger was down before the dog was: it crouches as soon as it stands. */
  private isEager = false;

  private get _fightDog(): fight_day_dog {
    return this.node_dog.getComponent(fight_day_dog)!;
  }

  private get _dxgCom(): fight_day_dxg {
    return this.node_diaoxiang.getComponent(fight_day_dxg)!;
  }

  private get spikes(): fight_day_ci[] {
    return this.node_ci_Root.children.map(place => place.child('ci')!.getComponent(fight_day_ci)!);
  }

  /** It is on no level screen that could be asked. */
  override getLevelId(): string {
    return BUNDLE;
  }

  // ---- the start

  override initOne(): void {
    this._dxgCom.init(this);
    this._fightDog.init(this);
    for (const spike of this.spikes) spike.init(this);
    this.node_click_bg.on('touchstart', this.press, this);
    this.node_click_bg.on('touchend', this.release, this);
    this.node_click_bg.on('touchcancel', this.release, this);
  }

  override init(): void {
    G.audio.stopMusic();
    this.noteFirstVisit();
    this.node_new_reword.active = false;
    this.node_zhayan.active = false;
    this.node_n_gt.active = true;
    this.node_end_gt.active = true;
    this.prize.active = false;
    this._fightDog.reset();
    this._dxgCom.reset();
    this._maxX = 0;
    this._passTime = 0;
    this.moveCamera(0);
    this.startSpikes();
    this._isGamePause = false;
  }

  /** One after the other. */
  private startSpikes(): void {
    let delay = 0;
    for (const spike of this.spikes) {
      spike.reset(delay);
      delay += 1 + random();
    }
  }

  private noteFirstVisit(): void {
    if (G_Playinfo.getData(property.enter_level_1008) === 1) return;
    G_Playinfo.setData(property.enter_level_1008, 1);
    G_Playinfo.save(property.enter_level_1008);
  }

  // ---- the finger

  private press(): void {
    this.isEager = this._isGamePause || this._fightDog.state !== DogState.Ide;
    if (!this.isEager) this._fightDog.changState(DogState.Power);
  }

  private release(): void {
    this.isEager = false;
    const dog = this._fightDog;
    if (dog.state !== DogState.Power) return;
    if (dog.landing - this.node_dog.x < HOP) this.remindHow();
    dog.changState(DogState.Jump);
  }

  /** A tap moves the dog by a hair: it takes a finger that stays. */
  private remindHow(): void {
    tween(this.how).set({ scale: 1.2 }).to(0.4, { scale: 1 }, { easing: 'backOut' }).start();
  }

  // ---- each frame

  override update(seconds: number): void {
    if (this._isGamePause) return;
    const dog = this._fightDog;
    if (this.isEager && dog.state === DogState.Ide) this.press();
    dog.myUpdate(seconds);
    this._passTime += seconds;
    if (dog.state !== DogState.FroceJump) this.moveCamera(this.cameraFor(this.node_dog.x));
    this.node_yz.x = this.node_dog.x;
    this.showLanding(seconds);
    this.how.active = this._maxX < statue;
    this.updateLevelProgress();
    if (this.spikes.some(spike => spike.checkCollider())) dog.changState(DogState.Zha);
    this._dxgCom.checkCollider();
    this.checkMilestone();
    this.btn_jump.active = this._maxX - this.node_dog.x >= LEFT_BEHIND;
  }

  /** A long jump shows more of the way. What is still out of sight waits at the edge, fainter. */
  private showLanding(seconds: number): void {
    const { landing, world, _fightDog: dog } = this;
    landing.active = dog.state === DogState.Power;
    const hidden = landing.active ? dog.landing + PAW - this._cameraX - view.visibleWidth / 2 : 0;
    world.x = -Math.max(Math.min(hidden, lean.most), -world.x - lean.speed * seconds, 0);
    const edge = this.sight.right - PAW;
    landing.x = Math.min(dog.landing, edge);
    landing.opacity = dog.landing > edge ? 110 : 255;
  }

  /** What of the way can be seen. */
  get sight(): { left: number; right: number } {
    const half = view.visibleWidth / 2;
    const middle = this._cameraX - this.world.x;
    return { left: middle - half, right: middle + half };
  }

  /** The dog keeps its place on the screen once it has left the start. */
  private cameraFor(x: number): number {
    return Math.max(0, x + 192);
  }

  private moveCamera(x: number): void {
    this._cameraX = x;
    this.node_camera.x = -x;
    for (const [name, share] of Object.entries(layers)) {
      this[name as keyof typeof layers].x = -((x * share) % LAYER_WIDTH);
    }
    this.showTimeOfDay(x / goal);
  }

  /** The way takes a day: the bone lies in the last light. */
  private showTimeOfDay(share: number): void {
    const { from, to, begins, ends } = sunset;
    const evening = Math.min(1, Math.max(0, (share - begins) / (ends - begins)));
    this.sun.y = from + (to - from) * Math.min(1, share);
    this.evening.opacity = 255 * evening;
    this.dusk.opacity = 60 * evening;
  }

  // ---- what the dog asks and tells

  get dogBox(): Rect {
    return this.node_dog.worldBox();
  }

  get dogSpeed(): number {
    return this._fightDog.moveSpeed.x;
  }

  /** The first thing in the ground in which one end of the dog stands. */
  checkDogAndCiCollider(): Node | null {
    const { x, width } = this.node_dog;
    const ends = [x - width / 2, x + width / 2];
    for (const piece of this.node_wallRoot.children) {
      for (const thing of piece.children) {
        if (thing.name !== 'ci' && thing.name !== 'csd') continue;
        const middle = piece.x + thing.x;
        if (ends.some(end => Math.abs(end - middle) < thing.width / 2)) return thing;
      }
    }
    return null;
  }

  restAt(x: number): void {
    this._maxX = Math.max(this._maxX, x);
  }

  playZhaAnim(): void {
    const { node_zhayan: burst, node_dog: dog } = this;
    burst.active = true;
    burst.setPosition(dog.x, dog.y + 50);
    tween(burst)
      .set({ scale: 0.5, opacity: 255 })
      .to(0.3, { scale: 1.4, opacity: 0 }, { easing: 'quadOut' })
      .set({ active: false })
      .start();
  }

  playSound(name: string): Promise<number | undefined> {
    return this.playEffect(name);
  }

  // ---- the way

  private updateLevelProgress(): void {
    const share = (x: number) => Math.min(1, Math.max(0, x / goal));
    const { length } = this.progressBar;
    this.progressBar.progress = share(this._maxX);
    this.node_dog_tou.x = length * (share(this.node_dog.x) - 0.5);
    if (this._maxX >= goal && this.node_end_gt.active) this.arrive();
  }

  private arrive(): void {
    this.node_end_gt.active = false;
    this.prize.active = true;
    void this.playSound('gt');
    const passTime = Math.floor(this._passTime);
    G_Playinfo.setData(property.pass_time_1008, passTime);
    G_Playinfo.save(property.pass_time_1008);
    levelController().reportIntegral(SCENE, `${passTime}`);
    this.scheduleOnce(() => void G.viewMsg.showForSure('levelWin_dog', { passTime }), JOY);
  }

  private checkMilestone(): void {
    const { node_n_gt: milestone, node_dog: dog } = this;
    if (!milestone.active || Math.abs(dog.x - milestone.x) > (dog.width + milestone.width) / 2) return;
    milestone.active = false;
    this.node_new_reword.active = true;
    void this.playSound('gt');
  }

  click_btn_close_new_reword(): void {
    this.node_new_reword.active = false;
  }

  // ---- back to the best place

  async click_btn_jump(): Promise<void> {
    if (this._isGamePause) return;
    await this.playVideo('888-看视频获得道具', { levelId: BUNDLE, name: 'dog_jum', reportName: 'dog_jum' });
    this.justTrack('视频获得提示_Wagtrek');
    this.justTrack('看视频获得提示', { id: BUNDLE });
    this._isGamePause = true;
    this.btn_jump.active = false;
    for (const spike of this.spikes) spike.reset(RESPITE);
    const start = this._cameraX;
    const way = this.cameraFor(this._maxX) - start;
    await this.whileOpen(
      tween(this.node_camera)
        .to(CAMERA_SECONDS, {}, { onUpdate: share => this.moveCamera(start + way * share) })
        .delay(0.5)
        .run(),
    );
    this._fightDog.fallTo(this._maxX);
    this._isGamePause = false;
  }
}
register({ level_fight_day_dog });
