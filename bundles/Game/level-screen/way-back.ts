/**
 * Whoever has lost a story and tries again need not hear and do everything again: the new level plays by itself, unseen and
 * as fast as the device can, up to the decision that lost it. What the player had done before happens again, touch by touch.
 */
import { G } from '#core';
import { FRAME_RATE, loop, type Node, type Point, REPEATED, THUMB_ROLLS, touches } from '#engine';
import { random } from '#engine/random';
import type { levelBase } from '#game';
import { type Decision, farther, lostDecision } from './lost-decision.ts';
import { type PlayedTouch, placeOf, thingsLeft } from './played-touches.ts';
import { find } from './touched.ts';

/** Nobody has to wait as long as he has thought. */
const LONGEST_PAUSE = 5 * FRAME_RATE;
/** When nothing has happened for so long, something came otherwise than before: the player begins anew. */
const LONGEST_STANDSTILL = 60 * FRAME_RATE;
/** Whoever loses there more often may have gone wrong before: each loss leads one step farther back. */
const PATIENCE = 2;

/** How far a story has come. */
type Standing = Pick<PlayedTouch, 'begun' | 'turn' | 'left'>;
const start: Standing = { begun: 0, turn: 0, left: 0 };

export class WayBack {
  private levelId = '';
  private lost: Decision | null = null;
  private losses = 0;
  private seed = 0;
  /** Going back before this turn would undo what he had found. */
  private first = 1;

  /** All that he had done when he lost. */
  private played: readonly PlayedTouch[] = [];

  /** The level that plays by itself, how far, and what still has to happen in it. */
  private level: levelBase | null = null;
  private goal: Standing = start;
  private rest: PlayedTouch[] = [];
  private pause = 0;
  private standstill = 0;
  /** Of the touch that happens now: frames since it began, and how many of its moments are over. */
  private frame = 0;
  private moments = 0;
  /** How far what it began on lies from where it lay. */
  private shift: Point = { x: 0, y: 0 };

  constructor(
    private readonly cover: Node,
    private readonly beginAnew: () => void,
  ) {}

  get isUnderWay(): boolean {
    return !!this.level;
  }

  /** The player has won or left: next time he begins at the beginning. */
  forget(): void {
    this.arrive();
    this.lost = null;
    this.losses = 0;
  }

  /** What chance decides as a level begins comes as it came when that level was lost. */
  seedFor(levelId: string): number {
    if (!this.lost || levelId !== this.levelId) this.seed = random() * 2 ** 32;
    return this.seed;
  }

  noteLoss(level: levelBase, played: readonly PlayedTouch[], isTimeUp: boolean): void {
    const lost = lostDecision(level, played, isTimeUp);
    const isNoFarther = !!lost && !!this.lost && lost.before.length <= this.lost.before.length;
    this.losses = isNoFarther && level.getLevelId() === this.levelId ? this.losses + 1 : 1;
    this.levelId = level.getLevelId();
    this.lost = lost;
    this.first = lost ? level.turns.firstAfterSearch(lost.turn) : 1;
    this.played = [...played];
  }

  /** Resolves when the player can go on. */
  async take(level: levelBase): Promise<void> {
    if (!this.lost || level.getLevelId() !== this.levelId) return this.forget();
    const { turn, before, work } = farther(this.lost, this.losses - PATIENCE, this.first);
    this.level = level;
    const next = this.played[before.length];
    this.goal = next?.begun === turn ? next : { ...start, begun: turn };
    this.rest = [...before];
    this.pause = this.standstill = this.frame = this.moments = 0;
    const volume = G.audio.getEffectsVolume();
    G.audio.setEffectsVolume(0);
    touches.areFingersIdle = this.cover.active = true;
    await loop.hurryUntil(() => !this.isUnderWay);
    touches.areFingersIdle = this.cover.active = false;
    G.audio.setEffectsVolume(volume);
    if (work && this.lost) level.goOnWith(work);
  }

  /** One frame, in which the level takes touches or not. */
  pass(isOpen: boolean): void {
    const { level, rest } = this;
    const [next] = rest;
    this.standstill += 1;
    if (this.standstill > LONGEST_STANDSTILL) this.beginAnew();
    else if (this.moments) this.repeat(next!);
    else if (!isOpen) level!.hurryTalk();
    else if (!this.isAsBefore(next ?? this.goal)) return;
    else if (!next) this.arrive();
    else if (++this.pause >= Math.min(next.pause, LONGEST_PAUSE)) this.repeat(next);
  }

  /** The same turn, and as much found in it. A touch between two turns was for nobody in particular. */
  private isAsBefore({ begun, turn, left }: Standing): boolean {
    const { turns } = this.level!;
    if (!turn) return turns.begun >= begun;
    return turns.begun === begun && turns.presentNumber === turn && thingsLeft(this.level!) === left;
  }

  /** What of the touch falls into this frame. */
  private repeat(touch: PlayedTouch): void {
    const { way, touched } = touch;
    if (!this.moments) {
      const lay = placeOf(way[0]!, this.level!);
      const lies = touched ? find(touched, lay, this.level!.node) : lay;
      this.shift = { x: lies.x - lay.x, y: lies.y - lay.y };
    }
    for (; this.moments < way.length && way[this.moments]!.frame <= this.frame; this.moments++) {
      const { x, y } = this.placeNow(touch, this.moments);
      if (this.moments) touches.move(REPEATED, x, y);
      else touches.down(REPEATED, x, y);
    }
    this.frame += 1;
    if (this.moments < way.length) return;
    const { x, y } = this.placeNow(touch, way.length - 1);
    touches.up(REPEATED, x, y);
    this.rest.shift();
    this.pause = this.standstill = this.frame = this.moments = 0;
  }

  /** A tap goes where the thing lies now. A drag only begins there: it ends where it ended. */
  private placeNow({ way }: PlayedTouch, moment: number): Point {
    const { x, y } = placeOf(way[moment]!, this.level!);
    const [start, end] = [way[0]!, way.at(-1)!].map(at => placeOf(at, this.level!)) as [Point, Point];
    const isTap = Math.hypot(end.x - start.x, end.y - start.y) < THUMB_ROLLS;
    const share = isTap ? 1 : 1 - moment / (way.length - 1);
    return { x: x + this.shift.x * share, y: y + this.shift.y * share };
  }

  private arrive(): void {
    this.level = null;
  }
}
