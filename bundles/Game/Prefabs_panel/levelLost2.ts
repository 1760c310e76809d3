/** The level is lost, and the player goes down in the ranking. */
import { register } from '#engine';
import { LossScreen, withRanking } from '#game';

export class levelLost2 extends withRanking(LossScreen) {}
register({ levelLost2 });
