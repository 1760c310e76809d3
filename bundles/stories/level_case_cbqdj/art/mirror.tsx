/** What the mirror shows, and another one does not. */
import { darker, Person, type Picture, picture, scene, signpost } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { boy } from './looks.ts';

/**
 * The darker lower part repeats the glass's corners of 110 and ends at the same height: 720 + 158
 * + 110 = 988 = −68 + 1056. Resize both together.
 */
const glass = scene(
  <g>
    <rect y="-145" width="750" height="1210" fill="#6b4a34" />
    <rect x="50" y="-95" width="650" height="1110" rx="130" fill="#a97a4c" />
    <rect x="76" y="-68" width="598" height="1056" rx="110" fill="#9fcfe0" />
    <path d="M76 720h598v158q0 110-110 110H186q-110 0-110-110z" fill="#7fb0c4" />
    <path d="M120 640L420 60M150 760L620-20" stroke="#ffffff" stroke-width="34" opacity=".16" />
  </g>,
);

/**
 * Shows its children only inside the path `box`. The name becomes an element id, which must be
 * unique in the whole document, or `url(#…)` may find another clip.
 */
const Part = ({ name, box, children }: { name: string; box: string; children: Child }) => (
  <g>
    <defs>
      <clipPath id={name}>
        <path d={box} />
      </clipPath>
    </defs>
    <g clip-path={`url(#${name})`}>{children}</g>
  </g>
);

/**
 * Drawn twice with one pose, once solid and once at 0.32 opacity. The two clip paths share the
 * stepped edge from 196,240 to 180,440, so the halves meet without gap or overlap; change a corner
 * in both.
 */
const Reflected = () => (
  <Person look={boy} does={['surprised', { pose: { left: [62, 34, 'open'] } }]} height={660} at={[250, 680]} />
);

/** On his neck, under the scarf. */
const Plaster = () => (
  <g transform="translate(251 258) rotate(-12)">
    <ellipse rx="19" ry="9.5" fill="#7d3f7a" opacity=".6" />
    <rect x="-15" y="-5.5" width="30" height="11" rx="5.5" fill="#f0a883" stroke="#a8694a" stroke-width="1.5" />
    <rect x="-5.5" y="-4" width="11" height="8" rx="1.5" fill="#fbe9d2" />
  </g>
);

/** One hand is not quite there. */
const reflection = picture(
  500,
  700,
  <g>
    <Part name="there" box="M0 0h500v700H0V440h180V318l16-8V240H0z">
      <Reflected />
    </Part>
    <g opacity=".32">
      <Part name="gone" box="M0 240h196v70l-16 8v122H0z">
        <Reflected />
      </Part>
    </g>
    <Plaster />
  </g>,
);

/**
 * The blue line follows just the upper and lower edges, and the sides stay open.
 */
const torn = picture(
  90,
  80,
  <g>
    <path d="M8 20l20-12 18 10 20-10 16 16-8 22 8 18-22 10-18-8-18 8-16-14 6-18z" fill="#f1d2b8" />
    <path d="M8 20l20-12 18 10 20-10 16 16M10 60l16 14 18-8 18 8 22-10" fill="none" stroke="#274f91" stroke-width="7" />
  </g>,
);

/**
 * The same 90 by 80 as the torn piece, so it can take its place. Laid on top it would not cover
 * it: it spans 12 to 78, the tear 8 to 82.
 */
const patched = picture(
  90,
  80,
  <g>
    <rect x="12" y="10" width="66" height="60" rx="8" fill="#f2c14e" />
    <rect
      x="18"
      y="16"
      width="54"
      height="48"
      rx="5"
      fill="none"
      stroke="#ffffff"
      stroke-width="4"
      stroke-dasharray="9 6"
    />
  </g>,
);

/** Half of a red scarf. */
const scarf = picture(
  150,
  120,
  <g fill="#e0443e">
    <path d="M16 10q60 12 118 0l-8 28q-50 30-102 0z" />
    <path d="M66 40l-30 58 22-6 8 14 12-60z" fill={darker('#e0443e', 0.14)} />
    <path d="M84 40l10 34 12-8 8 12 4-26-22-16z" />
  </g>,
);

/**
 * The scarf is separate from the reflection, which already has the plaster painted on its neck, so
 * taking the scarf away is enough to reveal it.
 */
export const inMirror = {
  'image/glass': glass,
  'image/reflection': reflection,
  'image/torn': torn,
  'image/patched': patched,
  'image/scarf': scarf,
  'image/on': signpost('去院子'),
} satisfies Record<string, Picture>;
