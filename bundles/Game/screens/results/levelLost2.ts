/** The level is lost, and the player goes down in the ranking. */
import { register } from '#engine';
import { levelLost } from './levelLost.ts';
import { withRanking } from './with-ranking.ts';

export class levelLost2 extends withRanking(levelLost) {}
register({ levelLost2 });
