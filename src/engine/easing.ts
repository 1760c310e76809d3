/** How a change spreads over its time: from 0 to 1, both ends exact. */
export type Ease = (progress: number) => number;

const OVERSHOOT = 1.70158;

/**
 * Dips below 0 before it rises: at t = 0.5 it is about -0.088.
 */
const backIn: Ease = t => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT);
/**
 * Four arcs of one parabola, each meeting the next at 1. The first rises from 0; the later ones
 * sink only to 0.75, 0.9375 and 0.984375.
 */
const bounceOut: Ease = t => {
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
};
/**
 * Swings around 1 ever more weakly. At t = 1 a rest of about 0.0005 is left, which `easing` cuts
 * off.
 */
const elasticOut: Ease = t => 2 ** (-10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) + 1;

const ins = {
  quad: (t: number) => t ** 2,
  cubic: (t: number) => t ** 3,
  quart: (t: number) => t ** 4,
  quint: (t: number) => t ** 5,
  sine: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  expo: (t: number) => 2 ** (10 * (t - 1)),
  circ: (t: number) => 1 - Math.sqrt(1 - t * t),
  back: backIn,
  bounce: (t: number) => 1 - bounceOut(1 - t),
  elastic: (t: number) => 1 - elasticOut(1 - t),
} satisfies Record<string, Ease>;

type Family = keyof typeof ins;
export type EasingName = 'linear' | 'fade' | 'smooth' | `${Family}${'In' | 'Out' | 'InOut'}`;

const named = new Map<string, Ease>([
  ['linear', t => t],
  ['smooth', t => t * t * (3 - 2 * t)],
  ['fade', t => t * t * t * (t * (6 * t - 15) + 10)],
]);
for (const [family, easeIn] of Object.entries(ins)) {
  // The same curve turned by half a turn: quad gives 0.25 at 0.5 on the way in and 0.75 on the way
  // out.
  const easeOut: Ease = t => 1 - easeIn(1 - t);
  named.set(`${family}In`, easeIn);
  named.set(`${family}Out`, easeOut);
  // Each half runs one curve at double speed and half height: quadInOut is 0.125 at 0.25 and 0.875
  // at 0.75.
  named.set(`${family}InOut`, t => (t < 0.5 ? easeIn(2 * t) / 2 : 0.5 + easeOut(2 * t - 1) / 2));
}

export function easing(ease: EasingName | Ease = 'linear'): Ease {
  const curve = typeof ease === 'function' ? ease : named.get(ease);
  if (!curve) throw new Error(`No easing is called ${ease}`);
  // The ends are set here, since some curves miss them: `expo` starts at about 0.001. Progress
  // outside 0 to 1 is held at the ends, where `circ` would otherwise yield NaN beyond 1. Functions
  // of the caller's own are bounded the same way.
  return t => (t <= 0 ? 0 : t >= 1 ? 1 : curve(t));
}
