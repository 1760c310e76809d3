/** The tube's form, in units of the design, and what the water in it does when the tube leans. */

export const tube = { width: 108, height: 232, inner: 92, floor: 22, unit: 48 } as const;

/** The water is reckoned in halves of the inner width: small numbers, which the coarse ones of phones can hold. */
export const HALF = tube.inner / 2;
export const LIP = (tube.height - 4 - tube.floor) / HALF;

/** At so many degrees the water of 0, 1, … units reaches the lip. */
export const tiltAngles = [90, 78, 62, 45, 0] as const;

/** How much of a unit, counted from the bottom, a leaning tube holds: all of it until it leans as far as the next one. */
const heldOf = (unit: number, tilt: number): number => {
  const [gone, full] = [tiltAngles[unit]!, tiltAngles[unit + 1]!];
  return Math.min(1, Math.max(0, (gone - tilt) / (gone - full)));
};

export const heldAt = (tilt: number): number =>
  [0, 1, 2, 3].reduce((units, unit) => units + heldOf(unit, Math.abs(tilt)), 0);

/** How far a tube with so many units can lean before it runs over. */
export function mostTilt(units: number): number {
  const whole = Math.min(3, Math.floor(units));
  return tiltAngles[whole]! + (tiltAngles[whole + 1]! - tiltAngles[whole]!) * (units - whole);
}

/** How high an area of water stands above the middle of the floor, in a tube that leans by an angle with this sine and cosine. */
export function levelOf(area: number, sin: number, cos: number): number {
  const upright = (area / 2) * cos;
  return upright >= sin ? upright : Math.sqrt(2 * sin * cos * area) - sin;
}

export function areaBelow(level: number, sin: number, cos: number): number {
  if (level >= sin) return (2 * level) / cos;
  return Math.max(0, level + sin) ** 2 / (2 * sin * cos);
}
