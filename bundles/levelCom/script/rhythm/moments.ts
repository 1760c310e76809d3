/** What flashes up at a hit, and makes way for the next one. */
import { Component, register, Skeleton } from '#engine';
import type { Verdict } from './judgement.ts';
import type { RhythmLevel } from './rhythm-level.ts';

const SECONDS = 0.5;

export class FaGuanItem extends Component {
  init(level: RhythmLevel): void {
    this.getComponent(Skeleton)!.play('animation', false);
    this.scheduleOnce(() => level.putBack(this), SECONDS);
  }
}

/** Tells how good it was. */
export class MusicWenZiItem extends Component {
  init(skin: Verdict, level: RhythmLevel): void {
    const figure = this.getComponent(Skeleton)!;
    figure.skin = skin;
    figure.play('1', false);
    this.scheduleOnce(() => level.putBack(this), SECONDS);
  }
}
register({ FaGuanItem, MusicWenZiItem });
