/**
 * Chalk on the floor of a blind woman's flat, and a detective who asks her why. She tells him a story about guests who
 * laughed at her. It is only a story, since she cannot see.
 */
import { Node, ref, register, Skeleton } from '#engine';
import { type Beat, behindBlack, either, follow, type Rule, type SpokenLine, search, ToldLevel } from '#kit';
import { afterDark, inFlat, inHiding, inMockery, lines, oneMore, onVisit } from '../lines.ts';

const IN_BATHROOM = 7;

export class Plorq_Level69 extends ToldLevel {
  /** Nothing costs time here. */
  override missSounds = false;
  override reactions = {
    window: lines.chuang,
    book: lines.shafa,
    foam: lines.yugang,
    sk_woman: lines.sange,
    filming: lines.zhibo,
    darkness: lines.taihei,
    shadow: lines.yingzi,
    silence: lines.jinlai,
  };

  ketingNode = ref(Node);
  wcNode = ref(Node);
  /** Where the clues of both rooms are. */
  inFlat = ref(Node);
  private readonly doors: Rule[] = [
    { on: 'chumenBtn', does: (_, beat) => this.goTo(beat, this.ketingNode) },
    { on: 'menBtn', does: (_, beat) => this.goTo(beat, this.wcNode) },
  ];

  private readonly lastSearch = search(inHiding);
  playerSpine = ref(Skeleton);
  asked = ref(Node);
  blackAnimNode = ref(Node);

  protected override async tell(story: Beat): Promise<void> {
    void story.sound('can');
    this.speak(lines.canlie);
    await this.searchFlat(story);

    await this.question(story, [lines.zuo, lines.shuohua, lines.wozhidao, lines.wozhidao1, lines.wozhidao2]);
    await this.changeScene(story, 'visit', { caption: '几天前' });
    await story.turn(search(onVisit, id => this.onFind(id)));

    await this.question(story, [lines.liyou, lines.natian, lines.natian1, lines.natian2]);
    void story.sound('xiao');
    this.enter('mockery');
    await story.turn(search(inMockery));

    await this.question(story, [lines.haizi, lines.haizi1, lines.haizi2]);
    this.enter('mockery');
    await story.say(lines.haohaoxiao);
    await this.flicker(story, 'dark', lines.heip);
    await story.turn(search(afterDark));
    await this.flicker(story, 'darker', lines.heip1);
    await story.turn(search(oneMore));
    await this.flicker(story, 'hiding', lines.heip2);
    await story.turn(this.lastSearch);

    await this.question(story, [lines.chengren, lines.gushi, lines.gushi1, lines.gushi2]);
    this.openEyes();
  }

  override wins(turn: object): boolean {
    return turn === this.lastSearch;
  }

  // ---- the flat

  private async searchFlat(story: Beat): Promise<void> {
    const turn = either(follow({ taps: this.doors }), search(inFlat));
    const searched = story.turn(turn);
    this.showSpots();
    await searched;
  }

  private async goTo(beat: Beat, room: Node): Promise<void> {
    void beat.sound('men');
    const change = () => {
      for (const other of [this.ketingNode, this.wcNode]) other.active = other === room;
      this.showSpots();
    };
    await behindBlack(beat, this.blackAnimNode, change, { seconds: [0.1, 0.3, 0.3] });
  }

  /** Only what is in the room that is shown can be found. */
  private showSpots(): void {
    for (const spot of this.inFlat.children) {
      spot.active = (Number(spot.name) === IN_BATHROOM) === this.wcNode.active;
    }
  }

  // ---- the questions

  private async question(story: Beat, said: readonly SpokenLine[]): Promise<void> {
    await this.changeScene(story, 'police', { caption: '审讯室' });
    void story.sound('pai');
    for (const line of said) await story.say(line);
  }

  // ---- the story

  private onFind(id: number): void {
    if (id === 11) void this.playEffect('goujiao');
  }

  /** The light goes out, comes back, goes out; then somebody is missing. */
  private async flicker(story: Beat, scene: string, scared: SpokenLine): Promise<void> {
    void story.sound('deng');
    for (const black of [0.2, 0.12]) {
      await behindBlack(story, this.blackAnimNode, () => {}, { seconds: [0.2, black, 0.2] });
    }
    await this.changeScene(story, scene, { says: scared, seconds: [0.1, 1, 0.2], keepsSounds: true });
    void story.sound('dao');
  }

  /** Those of somebody who cannot see. */
  private openEyes(): void {
    this.ending(async end => {
      void end.move(this.asked, 1.4, { scale: 1.7, y: -160 }, { easing: 'sineInOut' });
      await end.wait(1.2);
      void end.sound('zhengyan');
      this.playerSpine.play('zhengyan', false);
      this.gameWin(2.8);
    });
  }
}
register({ Plorq_Level69 });
