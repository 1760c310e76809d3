/** What people take in their hands to get something done. */
import { darker, lighter } from '../palette.ts';

/**
 * Spread first in an entry, so a width or height written after it would win. Every entry below
 * takes this size except the fish spear, which sets its own.
 */
const square = { width: 128, height: 128 };

/**
 * Transforms apply from right to left: the card is shifted so that a point just below the middle
 * of its bottom edge sits at the origin, turned there, then moved to 64 112. Cards with different
 * turns therefore fan out from one shared point. With turn 0 the card covers x 35 to 93 and y 24
 * to 110. The sign is drawn twice, at half size in the corner and at 1.25 in the middle.
 */
const Card = ({ turn, sign, colour }: { turn: number; sign: string; colour: string }) => (
  <g transform={`translate(64 112) rotate(${turn}) translate(-29 -88)`}>
    <rect y="2" width="58" height="84" rx="8" fill="#d9c9b4" />
    <rect width="58" height="83" rx="8" fill="#fffaf0" />
    <path d={sign} transform="translate(13 16) scale(.5)" fill={colour} />
    <path d={sign} transform="translate(29 42) scale(1.25)" fill={colour} />
  </g>
);
/**
 * The suit signs are centred near the origin, because Card scales them before moving them into
 * place. A sign drawn from its top left corner would slide to the right and down as its scale
 * grew.
 */
const heart = 'M0 15C-20 0-15-15-7-15-2-15 0-11 0-9 0-11 2-15 7-15 15-15 20 0 0 15z';
/**
 * Runs from y -16 to 17, which at scale 1.25 around y 42 is 22 to 63.25, well inside the card's
 * height of 83.
 */
const spade = 'M0-16C17-2 17 10 9 11 4 12 2 9 1 7L5 17H-5L-1 7C-2 9-4 12-9 11-17 10-17-2 0-16z';
/**
 * It is 26 wide, so the large copy takes 32.5 of the card's 58.
 */
const diamond = 'M0-17L13 0 0 17-13 0z';

/**
 * Drawn around x 0, so the x given is the centre line, and the ellipses can leave out cx. The
 * widest part reaches 28 to either side: at 36 and 92 the two barrels meet exactly at 64. A
 * different spacing opens a gap or makes them overlap.
 */
const Eyepiece = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <rect x="-15" y="18" width="30" height="20" rx="7" fill="#2f3547" />
    <path d="M-17 36h34l9 60h-52z" fill="#4a5472" />
    <path d="M-17 36h9l-5 60h-13z" fill="#6a7699" />
    <ellipse cy="98" rx="28" ry="15" fill="#2f3547" />
    <ellipse cy="97" rx="21" ry="10" fill="#7fc4ea" />
    <path d="M-13 96q4-6 13-6" fill="none" stroke="#e6f7ff" stroke-width="4" stroke-linecap="round" />
  </g>
);

/**
 * Many of these shapes are painted twice, first in a darker tone and then in the plain colour, a
 * little shorter or higher. The strip left showing is the shaded edge, so both copies need the
 * same change when a shape is altered.
 */
export const tools = {
  drill: {
    ...square,
    colour: '#f0a13a',
    // Parts overlap to hide their joins: the chuck covers the end of the bit, the body covers the
    // top of the grip, and the battery covers its foot. The darker body is 46 high against 40,
    // leaving a shaded strip of 6.
    draw: (colour: string) => (
      <g>
        <path d="M2 42h26v6H2l-2-3z" fill="#b9c2cc" />
        <path d="M6 42l5 6M14 42l5 6M22 42l5 6" stroke="#7f8b99" stroke-width="3" />
        <path d="M26 32h16v26H26q-4-13 0-26z" fill="#4a5060" />
        <path d="M66 62h32l-6 46H70z" fill={darker(colour, 0.3)} />
        <path d="M66 62h18l-4 46H70z" fill={colour} />
        <rect x="40" y="22" width="76" height="46" rx="16" fill={darker(colour, 0.25)} />
        <rect x="40" y="22" width="76" height="40" rx="16" fill={colour} />
        <rect x="50" y="27" width="48" height="8" rx="4" fill={lighter(colour, 0.4)} />
        <path d="M98 36h10M98 44h10M98 52h10" stroke={darker(colour, 0.4)} stroke-width="4" stroke-linecap="round" />
        <path d="M60 66h8l-2 16q-8-2-6-16z" fill="#4a5060" />
        <rect x="60" y="104" width="44" height="20" rx="6" fill="#3a4050" />
        <rect x="60" y="104" width="44" height="7" rx="3.5" fill="#5a6378" />
      </g>
    ),
  },
  'adhesive-tape': {
    ...square,
    colour: '#e8b04e',
    // The loose end goes first, so the roll covers where it begins. Its torn edge steps by -4, 5,
    // -5 and 4, which add up to nothing, so it returns to y 112 before the straight run back. The
    // hole is an opaque disc, not a cut-out; whatever lies behind the tape does not show through.
    draw: (colour: string) => (
      <g>
        <path d="M60 92h60v20l-7-4-7 5-7-5-7 4H60z" fill={lighter(colour, 0.28)} />
        <circle cx="58" cy="62" r="52" fill={darker(colour, 0.28)} />
        <circle cx="58" cy="60" r="51" fill={colour} />
        <circle cx="58" cy="60" r="42" fill="none" stroke={lighter(colour, 0.3)} stroke-width="5" />
        <circle cx="58" cy="60" r="29" fill="#a8774a" />
        <circle cx="58" cy="61" r="24" fill="#fff4e0" />
        <path d="M36 66a24 24 0 0 1 44-12 26 26 0 0 0-44 12z" fill="#7a5236" />
      </g>
    ),
  },
  matches: {
    ...square,
    colour: '#d8503f',
    // The sticks end at y 60 to 62, behind the tray that starts at 52. Each head sits on the tip
    // of its stick and is turned to match its lean, so a moved stick needs its head's centre and
    // angle changed as well. Only the box takes the colour.
    draw: (colour: string) => (
      <g>
        <g stroke="#eecb94" stroke-width="7" stroke-linecap="round">
          <path d="M44 62L30 20M60 60L58 14M76 62L86 18" />
        </g>
        <g fill="#b8322c">
          <ellipse cx="29" cy="17" rx="7" ry="9" transform="rotate(-18 29 17)" />
          <ellipse cx="58" cy="12" rx="7" ry="9" />
          <ellipse cx="87" cy="15" rx="7" ry="9" transform="rotate(14 87 15)" />
        </g>
        <rect x="20" y="52" width="84" height="20" rx="4" fill="#e9d3a8" />
        <rect x="10" y="62" width="104" height="60" rx="7" fill={darker(colour, 0.35)} />
        <rect x="10" y="62" width="104" height="46" rx="7" fill={colour} />
        <rect x="10" y="106" width="104" height="12" fill="#5b4038" />
        <circle cx="62" cy="85" r="17" fill="#ffd86b" />
        <path d="M62 72c10 9 10 22 0 25-10-3-9-12-4-16 2 3 4 2 4-9z" fill="#ee6a3a" />
      </g>
    ),
  },
  'burning-match': {
    ...square,
    colour: '#eecb94',
    // Here the colour tints the wood, while flame and head stay fixed. The charred head is painted
    // last to cover the tip of the stick and overlap the foot of the flames.
    draw: (colour: string) => (
      <g>
        <path d="M60 60L34 122" stroke={darker(colour, 0.2)} stroke-width="10" stroke-linecap="round" />
        <path d="M58 60L33 120" stroke={colour} stroke-width="7" stroke-linecap="round" />
        <path d="M66 2c24 24 24 52 2 62-26-4-30-30-14-42 2 8 8 8 12-20z" fill="#ff9a3d" />
        <path d="M66 28c12 12 12 26 1 32-13-3-14-16-6-22 2 3 4 2 5-10z" fill="#ffe27a" />
        <ellipse cx="61" cy="58" rx="8" ry="10" transform="rotate(22 61 58)" fill="#5b3a34" />
      </g>
    ),
  },
  binoculars: {
    ...square,
    colour: '#4a5472',
    // Takes no colour, since the barrels have fixed fills; a caller that passes one gets the same
    // picture. The barrels go over the ends of the bridge and leave the round knob visible between
    // them.
    draw: () => (
      <g>
        <rect x="48" y="44" width="32" height="22" rx="6" fill="#2f3547" />
        <circle cx="64" cy="48" r="9" fill="#8d97b5" />
        <Eyepiece x={36} />
        <Eyepiece x={92} />
      </g>
    ),
  },
  /** As somebody looks through them at us. */
  'binoculars-from-front': {
    ...square,
    colour: '#4a5472',
    // The barrels are centred at 34 and 94, equally far from the middle at 64. With a radius of 32
    // they overlap by 4 there, and the right one lies on top. The colour shows only as the ring
    // between radius 23 and 31.
    draw: (colour: string) => (
      <g>
        <rect x="46" y="50" width="36" height="22" rx="6" fill="#2f3547" />
        {[34, 94].map(x => (
          <g>
            <circle cx={x} cy="66" r="32" fill="#2f3547" />
            <circle cx={x} cy="63" r="31" fill={colour} />
            <circle cx={x} cy="63" r="23" fill="#2f3547" />
            <circle cx={x} cy="63" r="20" fill="#7fc4ea" />
            <path
              d={`M${x - 12} 60a13 13 0 0 1 12-11`}
              fill="none"
              stroke="#e6f7ff"
              stroke-width="5"
              stroke-linecap="round"
            />
          </g>
        ))}
      </g>
    ),
  },
  'playing-cards': {
    ...square,
    colour: '#d8434f',
    // Order sets the overlap: the left card is at the back and the right one in front. The spade
    // keeps its dark fill whatever colour is passed; the heart and the diamond follow it.
    draw: (colour: string) => (
      <g>
        <Card turn={-26} sign={spade} colour="#3a3a48" />
        <Card turn={0} sign={heart} colour={colour} />
        <Card turn={26} sign={diamond} colour={colour} />
      </g>
    ),
  },
  'fly-swatter': {
    ...square,
    colour: '#5cc4b0',
    // The swatter is drawn upright and the whole group is then turned about the centre of the
    // square. That is why y may start at -10: after the turn the top middle of the paddle lies
    // near 14 9, and the handle's end at 64 128 moves to about 107 112.
    draw: (colour: string) => (
      <g transform="rotate(-42 64 64)">
        <path d="M64 62v66" stroke={darker(colour, 0.35)} stroke-width="9" stroke-linecap="round" />
        <rect x="34" y="-8" width="60" height="74" rx="14" fill={darker(colour, 0.3)} />
        <rect x="34" y="-10" width="60" height="72" rx="14" fill={colour} />
        <path
          d="M46 0v52M58 0v52M70 0v52M82 0v52M42 8h44M42 20h44M42 32h44M42 44h44"
          stroke={darker(colour, 0.3)}
          stroke-width="4"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  /** For large fish. */
  'fish-spear': {
    width: 60,
    height: 300,
    colour: '#b9c6cf',
    // The colour is for the metal; the shaft has fixed wood tones. The pale strokes lie 2 units
    // left of the prongs' centres to read as a shine, and the binding comes last to hide where the
    // fork meets the shaft.
    draw: (colour: string) => (
      <g>
        <path d="M30 76v220" stroke="#7a4f30" stroke-width="13" stroke-linecap="round" />
        <path d="M27 84v206" stroke="#b98352" stroke-width="5" stroke-linecap="round" />
        <path d="M10 18v34q0 22 20 22t20-22V18M30 8v70" fill="none" stroke={darker(colour, 0.3)} stroke-width="9" />
        <path d="M2 26L10 2l8 24zM22 20L30 0l8 20zM42 26L50 2l8 24z" fill={darker(colour, 0.3)} />
        <path d="M8 22v30M28 14v60M48 22v30" stroke={colour} stroke-width="4" />
        <rect x="20" y="74" width="20" height="14" rx="4" fill="#d8653b" />
      </g>
    ),
  },
  towel: {
    ...square,
    colour: '#f58bb0',
    // The coloured part stops at y 92, so the darker shape beneath shows down to 116 as the lower
    // fold. The last band, 92 to 98, is a middle tone that softens the step between them.
    draw: (colour: string) => (
      <g>
        <path d="M14 30Q12 14 28 12H98q16 0 16 16v76q0 12-12 12H26q-12 0-12-12z" fill={darker(colour, 0.24)} />
        <path d="M14 28Q14 12 30 12H98q16 0 16 16v64H14z" fill={colour} />
        <path d="M14 66h100v10H14zM14 82h100v5H14z" fill="#fff4e6" />
        <path
          d="M26 20h60q10 0 10 8"
          fill="none"
          stroke={lighter(colour, 0.45)}
          stroke-width="6"
          stroke-linecap="round"
        />
        <path d="M14 92h100v6H14z" fill={darker(colour, 0.12)} />
      </g>
    ),
  },
  'spray-can': {
    ...square,
    colour: '#4fa3e3',
    // The dome runs down to y 40, behind a body that starts at 36, so no gap shows. The
    // translucent highlight has to follow the label, because it crosses both the label and the
    // can.
    draw: (colour: string) => (
      <g>
        <rect x="50" y="4" width="24" height="16" rx="5" fill="#f4f0ea" />
        <rect x="46" y="8" width="8" height="6" rx="3" fill="#5b6478" />
        <path d="M38 36q0-18 24-18t24 18v4H38z" fill="#cfd6de" />
        <rect x="32" y="36" width="60" height="88" rx="10" fill={darker(colour, 0.3)} />
        <rect x="32" y="36" width="60" height="84" rx="10" fill={colour} />
        <rect x="32" y="56" width="60" height="40" fill="#fff8ea" />
        <path d="M62 62v28M48 76h28" stroke="#ee5f5b" stroke-width="9" stroke-linecap="round" />
        <rect x="38" y="42" width="7" height="72" rx="3.5" fill="#fff" opacity=".4" />
      </g>
    ),
  },
  'welding-gun': {
    ...square,
    colour: '#e8623f',
    // The outer translate moves everything by 4, so a point at 2 18 appears at 6 22. The curved
    // stroke at the trigger ends inside the grip in the same grey, which hides its end.
    draw: (colour: string) => (
      <g transform="translate(4 4)">
        <path d="M18 40q-20-6-16-22 10 8 22 4z" fill="#6fd3ff" />
        <path d="M30 34L6 22l18 20z" fill="#fff3b0" />
        <path d="M26 30l30 12-6 14-30-14z" fill="#c9d1da" />
        <path d="M48 36h52q14 0 14 14v10q0 10-12 10H52q-12-8-12-18z" fill={colour} />
        <path d="M48 36h52q12 0 14 10H44z" fill={lighter(colour, 0.25)} />
        <path d="M72 68h28l8 38q0 8-10 8H84q-8 0-9-8z" fill="#3f4656" />
        <path d="M62 70q2 16 16 16" fill="none" stroke="#3f4656" stroke-width="7" />
      </g>
    ),
  },
  'spray-paint': {
    ...square,
    colour: '#ee5f5b',
    // Drops and can share the colour, so they change together. The wave takes two steps of 31 to
    // cross the can's width of 62; the t command mirrors the control point, turning the first rise
    // into a matching dip.
    draw: (colour: string) => (
      <g>
        <g fill={colour}>
          <circle cx="14" cy="16" r="9" />
          <circle cx="8" cy="36" r="5" />
          <circle cx="28" cy="30" r="6" />
          <circle cx="30" cy="8" r="5" />
        </g>
        <rect x="54" y="8" width="26" height="20" rx="5" fill="#fff8ea" />
        <rect x="48" y="13" width="10" height="8" rx="3" fill="#5b6478" />
        <path d="M42 46q0-20 25-20t25 20v4H42z" fill="#cfd6de" />
        <rect x="36" y="46" width="62" height="78" rx="10" fill={darker(colour, 0.25)} />
        <rect x="36" y="46" width="62" height="74" rx="10" fill={colour} />
        <path d="M36 84q16-14 31 0t31 0v22H36z" fill="#ffd04d" />
        <rect x="42" y="52" width="7" height="60" rx="3.5" fill="#fff" opacity=".4" />
      </g>
    ),
  },
  'oil-can': {
    ...square,
    colour: '#f4b53a',
    // Spout and handle are painted before the body, which hides their inner ends. The drop's arc
    // has a horizontal radius of 16, half of its 32 wide span, so it closes as an exact half
    // ellipse centred on the body at x 72.
    draw: (colour: string) => (
      <g>
        <path d="M14 34L4 28l4-8 14 8z" fill="#8b94a3" />
        <path d="M12 24l34 28v18L8 32z" fill="#b6bfca" />
        <path d="M96 62q26-2 24 22t-26 22" fill="none" stroke="#5b6478" stroke-width="9" />
        <path d="M58 44q0-16 14-16t14 16z" fill="#5b6478" />
        <path d="M42 52q0-10 12-10h36q12 0 12 10v62q0 10-12 10H54q-12 0-12-10z" fill={darker(colour, 0.25)} />
        <path d="M42 52q0-10 12-10h36q12 0 12 10v58q0 10-12 10H54q-12 0-12-10z" fill={colour} />
        <path d="M72 62q16 20 16 30a16 15 0 0 1-32 0q0-10 16-30z" fill="#5a4020" />
        <path d="M64 92q0 8 7 10" fill="none" stroke="#c99b4a" stroke-width="4" stroke-linecap="round" />
      </g>
    ),
  },
  'safety-helmet': {
    ...square,
    colour: '#ffc23c',
    // The t command mirrors the left half of the dome about x 64, so one curve shapes both sides.
    // The brim is painted last to cover the flat bottoms of dome and ridge at y 86, and it reaches
    // 10 units further out on each side.
    draw: (colour: string) => (
      <g>
        <path d="M16 86q-4-62 48-62t48 62z" fill={colour} />
        <path d="M26 80q0-40 26-48" fill="none" stroke={lighter(colour, 0.5)} stroke-width="7" stroke-linecap="round" />
        <path d="M54 24q10-4 20 0l3 62H51z" fill={lighter(colour, 0.35)} />
        <path d="M6 92q0-10 12-12 46-10 92 0 12 2 12 12t-12 8q-46-10-92 0-12 2-12-8z" fill={darker(colour, 0.2)} />
      </g>
    ),
  },
};
