/** The surface swings after every push, as one slope and as a hollow in the middle. Heights in halves of the tube's width. */

const MOST_SLOPE = 0.42;
const MOST_HOLLOW = 0.16;
const RIPPLES_PER_SECOND = 26;
const STILL = 0.002;

const within = (value: number, most: number): number => Math.min(most, Math.max(-most, value));

export class Slosh {
  slope = 0;
  hollow = 0;
  /** Small waves around the place where water falls in. */
  ripple = 0;
  phase = 0;
  private slopeSpeed = 0;
  private hollowSpeed = 0;

  /** By how much the tube has become faster: in units and degrees per second. */
  push(across: number, up: number, turn: number): void {
    this.slopeSpeed -= 0.0085 * across + 0.004 * turn;
    this.hollowSpeed += 0.003 * up;
  }

  pass(seconds: number): void {
    this.slopeSpeed += (-150 * this.slope - 3.4 * this.slopeSpeed) * seconds;
    this.slope += this.slopeSpeed * seconds;
    if (Math.abs(this.slope) > MOST_SLOPE) {
      this.slope = within(this.slope, MOST_SLOPE);
      this.slopeSpeed /= 2;
    }
    this.hollowSpeed += (-420 * this.hollow - 5.5 * this.hollowSpeed) * seconds;
    this.hollow = within(this.hollow + this.hollowSpeed * seconds, MOST_HOLLOW);
    this.phase = (this.phase + RIPPLES_PER_SECOND * seconds) % (2 * Math.PI);
  }

  get isStill(): boolean {
    const { slope, hollow, ripple, slopeSpeed, hollowSpeed } = this;
    return [slope, hollow, ripple, slopeSpeed / 10, hollowSpeed / 10].every(value => Math.abs(value) < STILL);
  }
}
