/**
 * Whoever has lost a story and tries again need not hear and do everything again: the new level plays by itself, unseen and
 * as fast as the device can, up to the decision that lost it. What the player had done before happens again, touch by touch.
 */
import { G } from '#core';
import { FRAME_RATE, loop, type Node, type Point, REPEATED, touches } from '#engine';
import type { levelBase } from '#game';
import { trayAt } from '#game/input/slide-tray';
import { type Decision, farther, lostDecision } from './lost-decision.ts';
import { type PlayedTouch, placeOf } from './played-touches.ts';

/** Nobody has to wait as long as he has thought. */
const LONGEST_PAUSE = 5 * FRAME_RATE;
/** When nothing has happened for so long, something came otherwise than before: the player goes on from there. */
const LONGEST_STANDSTILL = 60 * FRAME_RATE;
/** Whoever loses there more often may have gone wrong before: each loss leads one step farther back. */
const PATIENCE = 2;

export class WayBack {
  private levelId = '';
  private lost: Decision | null = null;
  private losses = 0;

  /** The level that plays by itself, up to which of its turns, and what still has to happen in it. */
  private level: levelBase | null = null;
  private turn = 0;
  private rest: PlayedTouch[] = [];
  private pause = 0;
  private standstill = 0;
  /** Of the touch that happens now: frames since it began, and how many of its moments are over. */
  private frame = 0;
  private moments = 0;

  constructor(private readonly cover: Node) {}

  get isUnderWay(): boolean {
    return !!this.level;
  }

  /** The player has won or left: next time he begins at the beginning. */
  forget(): void {
    this.lost = null;
    this.losses = 0;
  }

  noteLoss(level: levelBase, played: readonly PlayedTouch[], isTimeUp: boolean): void {
    const lost = lostDecision(level, played, isTimeUp);
    const isNoFarther = !!lost && !!this.lost && lost.before.length <= this.lost.before.length;
    this.losses = isNoFarther && level.getLevelId() === this.levelId ? this.losses + 1 : 1;
    this.levelId = level.getLevelId();
    this.lost = lost;
  }

  /** Resolves when the player can go on. */
  async take(level: levelBase): Promise<void> {
    if (!this.lost || level.getLevelId() !== this.levelId) return this.forget();
    const { turn, before } = farther(this.lost, this.losses - PATIENCE);
    this.level = level;
    this.turn = turn;
    this.rest = [...before];
    this.pause = this.standstill = this.frame = this.moments = 0;
    const volume = G.audio.getEffectsVolume();
    G.audio.setEffectsVolume(0);
    touches.areFingersIdle = this.cover.active = true;
    await loop.hurryUntil(() => !this.isUnderWay);
    touches.areFingersIdle = this.cover.active = false;
    G.audio.setEffectsVolume(volume);
  }

  /** One frame, in which the level takes touches or not. */
  pass(isOpen: boolean): void {
    const { level, rest } = this;
    const [next] = rest;
    this.standstill += 1;
    if (this.standstill > LONGEST_STANDSTILL) this.arrive();
    else if (this.moments) this.repeat(next!);
    else if (!isOpen) level!.hurryTalk();
    else if (level!.turns.begun < (next?.begun ?? this.turn)) return;
    else if (!next) this.arrive();
    else if (++this.pause >= Math.min(next.pause, LONGEST_PAUSE)) this.repeat(next);
  }

  /** What of the touch falls into this frame. */
  private repeat({ way, slid }: PlayedTouch): void {
    if (!this.moments && slid !== undefined) this.slideTray(placeOf(way[0]!, this.level!), slid);
    for (; this.moments < way.length && way[this.moments]!.frame <= this.frame; this.moments++) {
      const { x, y } = placeOf(way[this.moments]!, this.level!);
      if (this.moments) touches.move(REPEATED, x, y);
      else touches.down(REPEATED, x, y);
    }
    this.frame += 1;
    if (this.moments < way.length) return;
    const { x, y } = placeOf(way.at(-1)!, this.level!);
    touches.up(REPEATED, x, y);
    this.rest.shift();
    this.pause = this.standstill = this.frame = this.moments = 0;
  }

  private slideTray(place: Point, x: number): void {
    const tray = trayAt(place);
    tray?.stop();
    if (tray) tray.offset = { ...tray.offset, x };
  }

  arrive(): void {
    this.level = null;
  }
}
