/** The level is lost. For modes without a ranking. */
import { register } from '#engine';
import { LossScreen } from '#game';

export class levelLost extends LossScreen {}
register({ levelLost });
