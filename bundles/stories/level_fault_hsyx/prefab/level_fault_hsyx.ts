/**
 * After the exams three friends want to go out to sea. Two sail. In the evening they call for help, each warns of the
 * other, and the yacht tells the truth.
 */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, ChoicePanel, choose, readOut, search, ToldLevel, ToucheDirectionExtension } from '#kit';
import { inRoom, lines, onBoyfriend, onFriend } from '../lines.ts';

const LEAK = 4;
const NEWS = 5;
const FISH = 14;
const UNDER_WATER = 300;
/** So far along the pier nobody is seen any more. */
const PIER = 620;

export class Plorq_Level70 extends ToldLevel {
  /** Nothing costs time here. */
  override missSounds = false;
  override reactions = {
    weatherBoard: lines.tianqi,
    ship: lines.haiou,
    hotelClock: lines.wudian,
    sk_phone: lines.bohao,
    bg1_qingtian: lines.haijing,
    yachtClock: lines.sandian,
    porthole: lines.men,
    bubbles: lines.paopao,
  };

  bg0_roleRoot = ref(Node);
  ship = ref(Node);
  bg0_selectUI = ref(ChoicePanel);
  bg0_camera = ref(Node);
  photo = ref(Node);
  flash = ref(Node);

  /** The weather before the first sign of the storm, and after it. */
  bg1_qingtian = ref(Node);
  bg1_dalei = ref(Node);
  /** What is on television. */
  bg1_tv_bad = ref(Node);
  bg1_tv_normal = ref(Node);

  friend = ref(Skeleton);
  boyfriend = ref(Skeleton);
  /** He, and the fin that never leaves his side. */
  inWater = ref(Node);
  strangeWater = ref(Node);
  bubbles = ref(Node);
  bg3_touche_Role = ref(ToucheDirectionExtension);
  /** Whoever is seen at sea, and what came with them. */
  apparitions = ref(Node);
  waves = ref(Node);
  rescuer = ref(Node);
  bg3_SelectUI = ref(ChoicePanel);

  private readonly onBoyfriend = search(onBoyfriend);

  /** What the papers write in the end. */
  sunk = ref(Node);
  withHim = ref(Node);
  withHer = ref(Node);
  saved = ref(Node);

  protected override async tell(story: Beat): Promise<void> {
    await this.departure(story);
    if ((await story.turn(choose(this.bg0_selectUI))) === 'bg0_select_yes') return this.sailAlong();
    await this.farewell(story);
    await this.hotelRoom(story);
    await this.rescue(story);
    await this.friendOnBoard(story);
    await this.boyfriendInWater(story);
    const trusted = await story.turn(choose(this.bg3_SelectUI));
    if (trusted === 'bg3_btn_nanyou') this.trustHim();
    else if (trusted === 'bg3_btn_guimi') this.trustHer();
    else this.lookAtYacht();
  }

  // ---- noon at the pier

  private async departure(story: Beat): Promise<void> {
    void story.sound('wave');
    await story.say(lines.me1);
    await this.walk(story, { from: -PIER, to: 0 });
    await story.say(lines.gf1);
    await story.say(lines.boy1);
  }

  private async farewell(story: Beat): Promise<void> {
    await story.say(lines.me4);
    for (const who of ['woman', 'youth']) this.figureOf(who)!.play('huishou');
    await this.playCameraAnim(story);
    await this.walk(story, { from: 0, to: PIER });
    void story.sound('wave');
    void story.move(this.ship, 2.4, { x: this.ship.x + 800 }, { easing: 'quadIn' });
    await story.say(lines.me5);
  }

  /** Both of them, along the pier. */
  private async walk(story: Beat, { from, to }: { from: number; to: number }): Promise<void> {
    this.bg0_roleRoot.x = from;
    this.bg0_roleRoot.active = true;
    const both = ['woman', 'youth'].map(who => this.figureOf(who)!);
    for (const figure of both) figure.play('zou');
    await story.move(this.bg0_roleRoot, 1.3, { x: to });
    for (const figure of both) figure.play('daiji');
    this.bg0_roleRoot.active = to === 0;
  }

  private async playCameraAnim(story: Beat): Promise<void> {
    await story.move(this.bg0_camera, 0.5, { y: 0 }, { easing: 'backOut' });
    await story.wait(0.4);
    void story.sound('camera');
    await this.lightUp(story, () => {
      this.photo.active = true;
    });
    await story.wait(1.6);
    await story.move(this.bg0_camera, 0.5, { y: -1100 }, { easing: 'quadIn' });
  }

  private async lightUp(beat: Beat, change: () => void): Promise<void> {
    this.flash.opacity = 255;
    change();
    await beat.move(this.flash, 0.6, { opacity: 0 });
  }

  // ---- five o'clock at the hotel

  private async hotelRoom(story: Beat): Promise<void> {
    await this.changeScene(story, 'hotel');
    this.speak(lines.wuguai);
    await story.turn(search(inRoom, id => this.onFind(id)));
    await story.sound('ring');
    void story.sound('electric');
    await story.say(lines.gf2);
    await story.say(lines.me9);
  }

  private onFind(id: number): void {
    if (id === NEWS) {
      this.bg1_tv_bad.active = false;
      this.bg1_tv_normal.active = true;
    }
    if (id === NEWS || id === LEAK) this.typhoonComes();
  }

  private typhoonComes(): void {
    if (this.bg1_dalei.active) return;
    this.bg1_qingtian.active = false;
    this.bg1_dalei.active = true;
    void this.playEffect('storm');
  }

  // ---- night at sea

  private async rescue(story: Beat): Promise<void> {
    await this.changeScene(story, 'storm');
    void story.sound('storm');
    void this.playEffect('rain', 'rain', true);
    await story.say(lines.me10);
    await this.changeScene(story, 'deck');
  }

  private async friendOnBoard(story: Beat): Promise<void> {
    await story.say(lines.gf8);
    this.speak(lines.taguai);
    await story.turn(search(onFriend));
  }

  private async boyfriendInWater(story: Beat): Promise<void> {
    this.bubbles.active = false;
    this.inWater.active = true;
    this.strangeWater.active = true;
    void story.sound('water');
    const { node } = this.boyfriend;
    node.y -= UNDER_WATER;
    await story.move(node, 0.7, { y: node.y + UNDER_WATER }, { easing: 'backOut' });
    await story.say(lines.boy2);
    this.speak(lines.yeguai);
    await story.turn(this.onBoyfriend);
    await story.say(lines.boy7);
    await story.say(lines.gf9);
  }

  override initOne(): void {
    super.initOne();
    this.bg3_touche_Role.init(() => !this.onBoyfriend.found.has(FISH), this);
    for (const figure of [this.friend, this.boyfriend]) figure.followAll();
  }

  /** A tap on it is an answer that nobody understands. */
  mumble(): void {
    this.speak(lines.yu);
  }

  bg3TouchReleCb(): void {
    this.onBoyfriend.find(FISH);
    void this.playEffect('water');
    this.aside(async beat => {
      await beat.move(this.bg3_touche_Role.node, 0.5, { y: -420, angle: 200 }, { easing: 'quadIn' });
      this.bg3_touche_Role.node.active = false;
    });
  }

  // ---- the ends

  private sailAlong(): void {
    this.ending(async end => {
      await end.say(lines.me2);
      this.sunk.active = true;
      void end.sound('storm');
      await end.sound('boy9');
      void end.sound('wave');
      await end.sound('me3');
      void end.sound('v2');
      await readOut(end, this.sunk, 1);
      this.gameLose(3);
    });
  }

  private trustHim(): void {
    this.ending(async end => {
      await end.say(lines.gf10);
      await end.move(this.friend.node, 0.6, { opacity: 0 });
      await end.say(lines.boy10);
      await this.goUnder(end, this.withHim);
    });
  }

  private trustHer(): void {
    this.ending(async end => {
      await end.say(lines.boy8);
      this.strangeWater.active = false;
      await end.move(this.inWater, 0.6, { opacity: 0 });
      await end.say(lines.gf11);
      await this.goUnder(end, this.withHer);
    });
  }

  private async goUnder(end: Beat, news: Node): Promise<void> {
    void end.sound('storm');
    await end.move(this.waves, 1.6, { y: 1000 }, { easing: 'quadIn' });
    void end.sound('v3');
    await readOut(end, news);
    this.gameLose(1.5);
  }

  /** A flash of lightning, and nobody is there. */
  private lookAtYacht(): void {
    this.keepWin();
    this.ending(async end => {
      void end.sound('storm');
      await this.lightUp(end, () => {
        this.apparitions.active = false;
        this.strangeWater.active = false;
        this.rescuer.active = true;
      });
      await end.wait(1);
      await end.say(lines.v1);
      void end.sound('v4');
      await readOut(end, this.saved);
      this.gameWin(1.5);
    });
  }
}
register({ Plorq_Level70 });
