/**
 * A picture story as a table. In each scene its people are first put where they belong; then what is doubtful about it can
 * be tapped:
 *
 *     override levelCfg = {
 *       1: { plot: '公园里，他们第一次见面。', drag: ['boy', 'girl'], doubtfulPointMsg: ['他为什么一直看表？'] },
 *     };
 *
 * The child "1" of `bgRoot` is the first scene. A story that branches between its pictures has a `tell` of its own, with
 * `play` and `turnOver`; one with scenes of another kind is told with the turns `place` and `doubt`.
 */
import type { SpokenLine } from '#art/sound/lines';
import { type Node, ref } from '#engine';
import { type Beat, closingSeconds } from '#game';
import type { Drop } from '../drops.ts';
import { type DoubtTable, doubt } from '../told/doubt.ts';
import { placing } from '../told/place.ts';
import { ToldLevel } from '../told/told-level.ts';
import { Caption } from './caption.ts';

export interface PlotScene {
  /** Stands there while people are placed. */
  plot: string;
  /** Who is offered. */
  drag: string[];
  /** What is thought of each doubtful point. */
  doubtfulPointMsg: DoubtTable;
  /** And of people and things that only look so, by the names of their nodes: whoever suspects them loses no time. */
  innocent?: Record<string, string>;
  /** Said when everybody is there, and what is heard with it. */
  line?: SpokenLine;
  sound?: string;
  /** What else people can be dropped on. These rows are tried before everybody's own place. */
  drops?: Drop[];
  /** In a level whose hints stand in `levelTipCfg`: the row about each place and each doubtful point, by their names. */
  tips?: Readonly<Record<string, number>>;
}

export abstract class PlotLevel extends ToldLevel {
  override missSounds = false;

  /** By number, from 1. */
  abstract levelCfg: Record<number, PlotScene>;

  targetLabel = ref(Caption);

  /** Stands before the count. */
  countCaption = '可疑点：';
  placeSound = 'fang';
  pointSound = 'quan';

  sceneIndex = 1;
  private lastPoint = 0;

  private get isLastScene(): boolean {
    return !this.levelCfg[this.sceneIndex + 1];
  }

  protected override async tell(story: Beat): Promise<void> {
    await this.play(story);
    if (this.isLastScene) return this.finish();
    await this.lastWord(this.lastPoint, story);
    await this.turnOver(story);
    return this.tell(story);
  }

  /** To the next picture. */
  protected async turnOver(beat: Beat): Promise<void> {
    this.sceneIndex++;
    await this.changeScene(beat, `${this.sceneIndex}`, { seconds: [0, 0.5, 0.6] });
  }

  /** The present picture: its people, and then what is doubtful about it. */
  protected async play(story: Beat): Promise<void> {
    const hint = this.sceneIndex;
    const { plot, drag, drops = [], line, sound = '', ...points } = this.levelCfg[hint]!;
    this.targetLabel.say(plot);
    const others = drops.map(({ prop, ...row }) => ({ piece: prop, ...row, ends: undefined }));
    // Whoever has a place of another name is at home nowhere else.
    const homes = drag.filter(piece => !drops.some(({ prop }) => prop === piece)).map(piece => ({ piece }));
    await story.turn(placing([...others, ...homes], { hint, sound: this.placeSound }));
    this.targetLabel.hide();
    void this.playEffect(sound);
    if (line) await this.open(line, story);
    await this.doubt(story, points);
  }

  /** Whoever is there needs no hint any more. */
  override reveal(place: Node): void {
    super.reveal(place);
    this.dropTip(place.name);
  }

  private dropTip(name: string | number): void {
    const row = this.levelCfg[this.sceneIndex]?.tips?.[name];
    if (row) this.removeTip(row);
  }

  private doubt(story: Beat, { doubtfulPointMsg, innocent }: Pick<PlotScene, 'doubtfulPointMsg' | 'innocent'>) {
    let left = Object.keys(doubtfulPointMsg).length;
    const onFind = (id: number) => {
      left--;
      this.lastPoint = id;
      if (!left && this.isLastScene) this.keepWin();
      this.onDoubt(id);
    };
    const onSeen = (id: number) => this.dropTip(id);
    const { countCaption: caption, pointSound: sound, sceneIndex: hint, isLastScene: isLast } = this;
    return story.turn(doubt(doubtfulPointMsg, { innocent, onFind, onSeen, caption, sound, hint, isLast }));
  }

  /** The scene's own line: the player can look about while it is heard. */
  protected async open(line: SpokenLine, _beat: Beat): Promise<void> {
    this.speak(line);
  }

  /** What the scene does about it. */
  protected onDoubt(_id: number): void {}

  /** What still happens after the last point and its remark, before the story goes on. */
  protected async lastWord(_id: number, _beat: Beat): Promise<void> {}

  private finish(): void {
    this.ending(async end => {
      await this.lastWord(this.lastPoint, end);
      this.gameWin(closingSeconds);
    });
  }
}
