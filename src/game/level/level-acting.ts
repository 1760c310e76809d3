/** What happens on the stage: people talk, in bubbles and aloud, and scripted beats run. */
import type { SpokenLine } from '#art/sound/lines';
import {
  bundles,
  clock,
  type Node,
  type Point,
  Rect,
  reportError,
  Skeleton,
  stopTweens,
  type TouchEvent,
  type TrackEntry,
} from '#engine';
import { Tap } from '../input/double-tap.ts';
import { frontmost } from '../input/in-front.ts';
import { faceOf } from '../parts/bubble-place.ts';
import { inTwoLines } from '../parts/in-two-lines.ts';
import { layStrip } from '../parts/lay-strip.ts';
import { popBubble, write } from '../parts/pop-bubble.ts';
import { Beat, type Script } from './beat.ts';
import { LevelServices } from './level-services.ts';
import { onceRead } from './once-seen.ts';
import { Turns } from './turn.ts';

/** One voice at a time. */
const VOICE = 'voice';

/** What has to be found can be seen through the words of a voice-over, which can still be read. */
const SEEN_THROUGH = 200;
/** Less of it than that is no loss. */
const HARDLY_COVERED = 0.25;

/** Around the place of a find. */
const HIT_SIZE = 120;

/** Between the taps of somebody who hurries. */
const HASTE_SECONDS = 0.8;

/** For one sign. */
const READING_SECONDS = 0.2;
/** Words that are tapped sooner have not been read: somebody still hurries through those before. */
const GLANCE_SECONDS = 1.5;
/** The shortest words stay that long, although the voice is done sooner: many play without sound. */
const LEAST_SECONDS = 2;
/** Whoever opens a level looks at its picture first, and only then at the first words. */
const FIRST_LOOK_SECONDS = 1.5;

interface Speech {
  line: SpokenLine;
  figure: Skeleton | null;
  pose: TrackEntry | null;
  /** What the figure did before. */
  rest: string;
  /** What it is about, if the player has just touched that. */
  about: Rect[];
  /** By `clock.uptime`. */
  saidAt: number;
  heardAt: number;
}

export abstract class LevelActing extends LevelServices {
  private speech: Speech | null = null;
  private hasStarted = false;
  /** The next line will be about that. */
  private subject: Rect[] = [];
  private readonly beats = new Set<Beat>();
  private readonly asides = new WeakSet<Beat>();
  /** The last tap that hurried what was said. */
  private hasty: Tap | null = null;
  /** By `clock.uptime`: the last find. */
  private searchedAt = Number.NEGATIVE_INFINITY;
  protected isEnding = false;
  readonly turns = new Turns(this);

  // ---- beats

  /** See beat.ts. */
  beat(script: Script): Beat {
    return this.perform(script, beat => this.closeInput(beat));
  }

  /** The same beside the play: the player goes on. */
  aside(script: Script): Beat {
    return this.perform(script, beat => this.asides.add(beat));
  }

  isBesidePlay(beat: Beat): boolean {
    return this.asides.has(beat);
  }

  /** Who talks beside the play does so in one scene. */
  protected breakOffTalks(): void {
    this.subject = [];
    for (const beat of this.beats) if (beat.isTalking && this.isBesidePlay(beat)) beat.cancel();
  }

  /** The beat that leads to `gameWin` or `gameLose`. The first one stands, and input stays closed after it. */
  ending(script: Script): void {
    if (this.isEnding) return;
    this.isEnding = true;
    this.closeInput(this.beats);
    this.beat(end => this.reachResult(end, script));
  }

  /** Also where something breaks on the way. */
  private async reachResult(end: Beat, script: Script): Promise<void> {
    try {
      await script(end);
    } catch (error) {
      reportError(error);
      this.gameLose();
    }
  }

  private perform(script: Script, prepare?: (beat: Beat) => void): Beat {
    const onEnd = (ended: Beat) => {
      this.beats.delete(ended);
      this.openInput(ended);
    };
    const beat = new Beat(this, onEnd, this.isEnding);
    this.beats.add(beat);
    prepare?.(beat);
    void beat.run(script);
    return beat;
  }

  /** True when nothing is left to decide after that turn: whoever leaves from then on has won. */
  wins(_turn: object): boolean {
    return false;
  }

  override openInput(who: object): boolean {
    const hadClosed = super.openInput(who);
    this.turns.goOn();
    return hadClosed;
  }

  /** An ending that breaks off has not been one: the next leads to the result. */
  cancelBeats(): void {
    for (const beat of this.beats) beat.cancel();
    this.isEnding = false;
    this.openInput(this.beats);
  }

  /** Nothing is left to be found. Taps at once are meant for a further find, and cut nothing short: it was not read yet. */
  endSearch(): void {
    this.searchedAt = clock.uptime();
  }

  /** Whoever has read a line need not wait for its end. */
  protected override touchInVain(event: TouchEvent): void {
    this.hasty = new Tap(event.location);
    if (clock.uptime() - this.searchedAt < GLANCE_SECONDS * 1000) return;
    this.turns.present?.hurry?.(event);
    for (const beat of this.beats) if (this.isClosedBy(beat)) beat.hurry();
  }

  /** A thumb that taps on in the same place has not seen yet that nothing more is said. */
  protected isStillHasty(point: Point): boolean {
    const isHasty = !!this.hasty?.isRepeatedAt(point, HASTE_SECONDS);
    if (isHasty) this.hasty = new Tap(point);
    return isHasty;
  }

  // ---- lines

  /**
   * Says a line aloud, with its bubble for at least as long; whoever speaks still breaks off. The figure of the speaker "girl" is
   * the node "sk_girl": it takes the line's pose, and then goes on with what it did. Tells the seconds.
   */
  speak(said: SpokenLine): number {
    const line = { ...said, text: said.text || this.getLevelLang(said.clip) };
    const { clip, text, who = line.speaker, pose = 'shuohua', seconds = this.voiceSeconds(line), stays } = line;
    if (this.hasLastWord) return seconds;
    this.fallSilent();
    const figure = this.figureOf(who);
    const rest = figure?.track?.loop ? figure.current : figure?.track?.follower || figure?.animation || '';
    const saidAt = clock.uptime();
    const heardAt = saidAt + seconds * 1000;
    this.speech = { line, figure, rest, pose: figure?.play(pose) ?? null, about: this.subject, saidAt, heardAt };
    this.subject = [];
    void this.playEffect(clip, VOICE);
    const shown = line.seconds ?? (stays ? seconds : Math.max(seconds, LEAST_SECONDS));
    const firstLook = this.hasStarted ? 0 : FIRST_LOOK_SECONDS;
    this.showTalkMsg(who, text, shown + firstLook, () => this.fallSilent(), stays);
    return seconds;
  }

  /** An ending is saying something: whoever began before it does not talk over that. */
  private get hasLastWord(): boolean {
    return [...this.beats].some(beat => beat.isEnding && beat.isHeard);
  }

  /** Until the present line has been heard: a time limit begins only then. */
  get secondsToHear(): number {
    return Math.max(0, (this.speech?.heardAt ?? 0) - clock.uptime()) / 1000;
  }

  /** What is said to a tap on things that are nothing else, by the names of their nodes. */
  reactions: Record<string, SpokenLine> = {};

  /** True when something there has an answer. */
  protected react(point: Point): boolean {
    const thing = this.meantBy(point, this.answering);
    if (thing) this.speakAbout(thing, this.reactions[thing.name]!);
    return !!thing;
  }

  protected speakAbout(thing: Node, line: SpokenLine): void {
    this.talkAbout(thing);
    this.speak(line);
  }

  /** The words of the next line leave it free. */
  protected talkAbout(thing: Node): void {
    this.subject = [thing.worldBox()];
  }

  override showHit(place: Point): void {
    super.showHit(place);
    this.subject = [new Rect(place.x - HIT_SIZE / 2, place.y - HIT_SIZE / 2, HIT_SIZE, HIT_SIZE)];
  }

  /** What has a reaction. */
  protected get answering(): Node[] {
    return Object.keys(this.reactions).flatMap(name => this.node.find(name) ?? []);
  }

  /** Of several things, the one that a finger there takes. */
  protected meantBy(point: Point, things: readonly Node[]): Node | undefined {
    return frontmost(
      things.filter(thing => this.isHit(thing, point)),
      point,
    );
  }

  isHit(node: Node, point: Point): boolean {
    return node.isActive && node.worldBoxWithChildren().contains(point);
  }

  protected figureOf(who: string): Skeleton | null {
    return this.onStage(`sk_${who}`)?.getComponent(Skeleton) ?? null;
  }

  /** The scenes of a story can have people and bubbles of the same names: those of the scene that is shown count. */
  private onStage(name: string): Node | null {
    const all: Node[] = [];
    this.node.walk(node => node.name === name && all.push(node));
    return all.find(node => node.parent?.isActive) ?? all[0] ?? null;
  }

  /** Ends what is said, or that line alone. False when it was not said. */
  hush(line = this.speech?.line): boolean {
    if (!line || this.speech?.line.clip !== line.clip) return false;
    this.fallSilent();
    this.hideTalk();
    return true;
  }

  private fallSilent(): void {
    this.stopEffect('', VOICE);
    const { speech } = this;
    this.speech = null;
    // It may have been given something else to do meanwhile.
    if (speech?.figure && speech.figure.track === speech.pose) speech.figure.play(speech.rest);
  }

  /** Without a voice nobody could read the words: that is a fault of the level, and no reason to break it. */
  private voiceSeconds({ clip, text }: SpokenLine): number {
    const seconds = this.lengthOf(clip);
    if (!seconds) reportError(new Error(`${this.getLevelId()} has no sound "audio/${clip}" for "${text}"`));
    return seconds || text.length * READING_SECONDS;
  }

  /** Seconds of the level's own sound, also while the player has switched sounds off: texts still have to be read. */
  lengthOf(clip: string): number {
    return bundles.get(this.getLevelId())?.clip(`audio/${clip}`)?.seconds ?? 0;
  }

  // ---- bubbles

  /** Where people talk, it has a speech bubble for each of them, with a label "msg". */
  private get talkNode(): Node | null {
    const bubbles = this.onStage('talkNode');
    // Those of another scene say nothing where there is somebody to speak for it.
    return bubbles?.parent?.isActive || !this.voiceOver ? bubbles : null;
  }

  /** For whoever has no bubble, since they are not in the picture; with a label "msg" as well. */
  private get voiceOver(): Node | null {
    return this.node.find('voiceOver');
  }

  protected get isTalking(): boolean {
    return !!this.talkNode?.active || !!this.voiceOver?.active;
  }

  protected hideTalk(): void {
    for (const words of [this.talkNode, this.voiceOver]) if (words) words.active = false;
  }

  /** Whoever taps words beside the play has read them, and misses nothing. False when there are none. */
  protected tapWords(point: Point): boolean {
    const shapes = this.talkNode?.children.map(bubble => bubble.child('shape')) ?? [];
    const isMeant = [...shapes, this.voiceOver].some(words => words?.isActive && words.worldBox().contains(point));
    if (isMeant && this.canBePutAway) this.hush();
    return isMeant;
  }

  private get canBePutAway(): boolean {
    const { speech } = this;
    return !!speech && !speech.line.stays && clock.uptime() - speech.saidAt > GLANCE_SECONDS * 1000;
  }

  /** What no bubble may cover: faces, and in levels of finding what is still to be found. */
  protected keepFree(): Rect[] {
    return this.faces(this.figures);
  }

  private get figures(): Skeleton[] {
    const { voiceOver } = this;
    const figures = this.node.getComponentsInChildren(Skeleton);
    return figures.filter(({ node }) => node.isActive && !isUnseen(node) && !(voiceOver && node.isBelow(voiceOver)));
  }

  /** Whether a bubble points at it. */
  protected canBeSeen(figure: Skeleton): boolean {
    return figure.node.isActive;
  }

  private faces(figures: Skeleton[]): Rect[] {
    return figures.map(faceOf).filter(face => face !== null);
  }

  /** What can be seen around it. */
  private stageOf(bubble: Node): Rect {
    let stage = bubble;
    while (stage.parent && stage !== this.node && !stage.clips) stage = stage.parent;
    return stage.worldBox();
  }

  /** In the bubble of that speaker, or as a voice-over; a later one takes its place. */
  showTalkMsg(speaker: string, text: string, seconds = 1.5, then?: () => void, stays = false): void {
    const words = this.showWords(speaker, text);
    stopTweens(words);
    onceRead(words, seconds, () => {
      words.active = stays;
      then?.();
    });
  }

  /** Tells what holds them. */
  private showWords(speaker: string, text: string): Node {
    const bubble = this.talkNode?.child(speaker);
    const words = bubble ? this.talkNode : this.voiceOver;
    if (!words) throw new Error(`"${this.node.name}" has no bubble "${speaker}" for "${text}"`);
    this.hideTalk();
    words.active = true;
    if (bubble) this.fillBubble(bubble, text);
    else this.fillVoiceOver(inTwoLines(text));
    return words;
  }

  /** What is said as the level opens was laid out before its picture had the size that the phone leaves it. */
  override start(): void {
    this.hasStarted = true;
    if (!this.speech) return;
    const { text, speaker, who = speaker } = this.speech.line;
    this.showWords(who, text);
  }

  private fillVoiceOver(text: string): void {
    write(this.voiceOver!, text);
    this.layVoiceOver();
  }

  /** Also when the player begins to search while somebody still speaks. */
  layVoiceOver(isTurn = !this.isInputClosed): void {
    const { voiceOver: words } = this;
    if (!words?.active) return;
    const covered = layStrip(words, [...this.keepFree(), ...(this.speech?.about ?? [])]);
    words.opacity = covered > HARDLY_COVERED && isTurn ? SEEN_THROUGH : 255;
  }

  private fillBubble(bubble: Node, text: string): void {
    for (const other of bubble.parent!.children) other.active = other === bubble;
    const figure = this.figureOf(bubble.name);
    const speaker = figure && this.canBeSeen(figure) ? faceOf(figure) : null;
    const others = this.faces(this.figures.filter(other => other !== figure));
    popBubble(bubble, inTwoLines(text), this.keepFree(), this.stageOf(bubble), { speaker, others }).start();
  }
}

/** Of such a figure only the shadow is seen. */
function isUnseen(figure: Node): boolean {
  for (let node: Node | null = figure; node; node = node.parent) if (node.opacity === 0) return true;
  return false;
}
