/** Bathrooms, and what is wheeled about in hospitals. */
import { darker, lighter } from '../palette.ts';
import { Block, Front, Handle } from './shapes.tsx';

/**
 * Each entry pairs a box, `width` by `height`, with a `colour` and a `draw` that paints within
 * that box from its top left corner, y running down. `draw` doesn't look at its entry's own
 * `colour`; the caller has to hand one in. Only shapes built from that argument change with it,
 * and the hex values written into the shapes stay as they are. SVG paints in document order, so
 * moving a line up or down changes what covers what.
 */
export const bathroomThings = {
  bathtub: {
    width: 330,
    height: 160,
    colour: '#fdfefe',
    // Feet and tap come first so that the body and the rim hide the ends where they join. The same
    // outline is then filled twice, the dark one 108 deep and the front one 98, which leaves a
    // shaded edge 10 high along the bottom. The bubbles are `[x, y, r]` and come last, over the
    // rim; `[88, 22, 22]` runs from y 0 to 44, so it just touches the top of the box.
    draw: (colour: string) => (
      <g>
        <path d="M52 148l-12 12M278 148l12 12" stroke="#c9a04a" stroke-width="14" stroke-linecap="round" />
        <path d="M292 34V12q0-10-12-10h-14" fill="none" stroke="#97a7b2" stroke-width="10" stroke-linecap="round" />
        <path d="M14 44h302q2 108-70 108H84Q12 152 14 44z" fill={darker(colour, 0.16)} />
        <path d="M14 44h302q0 98-70 98H84q-72 0-70-98z" fill={colour} />
        <path d="M34 58q4 54 36 70" fill="none" stroke="#d3e6ee" stroke-width="9" stroke-linecap="round" />
        <Block x={0} y={32} width={330} height={22} colour={colour} radius={11} />
        {[
          [60, 30, 17],
          [88, 22, 22],
          [120, 28, 18],
          [148, 24, 14],
        ].map(([x, y, r]) => (
          <circle cx={x} cy={y} r={r} fill="#e3f5fb" />
        ))}
      </g>
    ),
  },
  toilet: {
    width: 130,
    height: 190,
    colour: '#fdfefe',
    // The bowl is built from behind: foot, bowl, tank, seat back, then three ellipses. The dark
    // ellipse reaches down to 129 and the coloured one to 124, so 5 units of shadow show below the
    // rim, while at the top the coloured one covers it.
    draw: (colour: string) => (
      <g>
        <path d="M42 128h46l8 58H34z" fill={darker(colour, 0.16)} />
        <path d="M14 108q0 44 51 44t51-44z" fill={darker(colour, 0.08)} />
        <Block x={18} y={0} width={94} height={74} colour={colour} radius={12} />
        <rect x="52" y="10" width="26" height="11" rx="5.5" fill="#b9c9d3" />
        <rect x="22" y="64" width="86" height="40" rx="16" fill={lighter(colour, 0.4)} />
        <ellipse cx="65" cy="108" rx="55" ry="21" fill={darker(colour, 0.2)} />
        <ellipse cx="65" cy="104" rx="55" ry="20" fill={colour} />
        <ellipse cx="65" cy="105" rx="36" ry="11" fill="#9fcfe2" />
      </g>
    ),
  },
  /** Standing open; it turns about its lower edge. */
  'toilet-lid': {
    width: 104,
    height: 94,
    colour: '#fdfefe',
    // The outer shape stands on y 94, the full `height`, so a turn about the lower edge of the box
    // leaves it standing on its hinge. `T` mirrors the control point before it: (0, 2) about (52,
    // 2) gives (104, 2), which makes both halves match around the middle of the 104 wide box.
    draw: (colour: string) => (
      <g>
        <path d="M12 94Q0 2 52 2T92 94z" fill={darker(colour, 0.2)} />
        <path d="M14 90Q4 6 52 6T90 90z" fill={colour} />
        <path d="M26 76Q20 20 52 20T78 76z" fill={darker(colour, 0.06)} />
      </g>
    ),
  },
  'shower-curtain': {
    width: 260,
    height: 380,
    colour: '#8fd0dc',
    // Six strips of 43.3 make 259.8, so they fill the 260 width; changing the number of strips
    // means changing that step too. Odd strips take the plain colour and their drops sit 46 lower,
    // nearly half of the 100 between rows, so that neighbours are staggered. The lowest drop ends
    // at 270 + 46 + 28 = 344, above the hem that starts at 362.
    draw: (colour: string) => (
      <g>
        <rect width="260" height="12" rx="6" fill="#a9b8c1" />
        {[0, 1, 2, 3, 4, 5].map(i => (
          <g>
            <circle cx={22 + i * 43} cy="12" r="7" fill="none" stroke="#7f919b" stroke-width="4" />
            <path d={`M${i * 43.3} 18h43.3v344q-21 16-43.3 0z`} fill={i % 2 ? colour : lighter(colour, 0.18)} />
            {[70, 170, 270].map((y, row) => (
              <path
                d={`M${i * 43.3 + 21} ${y + (i % 2) * 46}q13 18 0 28-13-10 0-28z`}
                fill="#fff"
                opacity={row % 2 ? 0.5 : 0.75}
              />
            ))}
          </g>
        ))}
      </g>
    ),
  },
  'water-heater': {
    width: 190,
    height: 110,
    colour: '#f6f8fa',
    // The pipes start at y 90, under the tank that ends at 94, so they must be drawn before it.
    // The display is one line of 22 with dashes of 9 and gaps of 4: 9 + 4 + 9 uses it up exactly
    // and leaves two even bars.
    draw: (colour: string) => (
      <g>
        <path d="M60 90v20M126 90v20" stroke="#b9793c" stroke-width="8" />
        <Block x={0} y={0} width={190} height={94} colour={colour} radius={44} />
        <rect x="120" y="34" width="42" height="22" rx="5" fill="#33405a" />
        <path d="M130 45h22" stroke="#ff9f6b" stroke-width="8" stroke-dasharray="9 4" />
        <circle cx="40" cy="46" r="9" fill="#ee5f5b" />
      </g>
    ),
  },
  'laundry-basket': {
    width: 140,
    height: 150,
    colour: '#e3b46f',
    // The washing is drawn before the basket, whose rim from 34 to 51 hides the flat lower edges
    // of the clothes. Each woven line is shortened by a tenth of its drop at both ends, to follow
    // the narrowing sides: at y 64 it runs from 20 to 120, at y 112 from 24.8 to 115.2.
    draw: (colour: string) => (
      <g>
        <path d="M20 44q6-36 34-28 14-22 38-6 26-4 26 36z" fill="#f08f9c" />
        <path d="M64 42q4-28 34-24 20 4 18 28z" fill="#8fc4ee" />
        <path d="M8 42h124l-14 104H22z" fill={darker(colour, 0.22)} />
        <path d="M8 42h124l-13 96H21z" fill={colour} />
        {[64, 88, 112].map(y => (
          <path
            d={`M${20 + (y - 64) * 0.1} ${y}H${120 - (y - 64) * 0.1}`}
            stroke={darker(colour, 0.22)}
            stroke-width="9"
            stroke-dasharray="13 9"
          />
        ))}
        <Block x={2} y={34} width={136} height={17} colour={colour} radius={8} />
      </g>
    ),
  },
  stretcher: {
    width: 360,
    height: 180,
    colour: '#f4f8fa',
    // Wheels go over the lower ends of the crossed legs, and the deck goes over their upper ends.
    // `colour` reaches only the sheet and its folds; the deck and the legs keep their fixed greys.
    draw: (colour: string) => (
      <g>
        <path d="M70 70l210 82M280 70L70 152" stroke="#8fa0ac" stroke-width="9" />
        {[60, 292].map(x => (
          <g>
            <circle cx={x} cy="162" r="17" fill="#4d5a63" />
            <circle cx={x} cy="162" r="7" fill="#c9d5dc" />
          </g>
        ))}
        <Block x={6} y={54} width={348} height={20} colour="#b9c6cf" radius={9} />
        <path d="M20 56q-6-34 40-34 12-22 42-14 40 0 60 22 80-6 124 2 60 0 54 24z" fill={darker(colour, 0.12)} />
        <path d="M22 54q-4-32 40-32 12-22 40-14 40 0 60 22 80-6 122 2 52 2 50 22z" fill={colour} />
        <path
          d="M66 22q40 22 96 8M200 30q10 14 8 24M286 54l-8 34M60 54l6 40"
          fill="none"
          stroke={darker(colour, 0.16)}
          stroke-width="6"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  washbasin: {
    width: 210,
    height: 200,
    colour: '#9fc7b4',
    // `colour` paints the cabinet alone. The doors and handles are set out around x 105, half the
    // width, with the handles at 92 and 118, 13 to either side. The basin comes after the cabinet
    // because it hangs over its top, from 36 down to 86 where the cabinet starts at 70, and it
    // also hides the foot of the tap.
    draw: (colour: string) => (
      <g>
        <path d="M98 38V18q0-12 14-12t14 12" fill="none" stroke="#97a7b2" stroke-width="10" stroke-linecap="round" />
        <path d="M97 38V18q0-12 14-12" fill="none" stroke="#dbe5ea" stroke-width="4" stroke-linecap="round" />
        <Block x={16} y={70} width={178} height={126} colour={colour} radius={6} />
        <Front x={26} y={92} width={76} height={92} colour={colour} />
        <Front x={108} y={92} width={76} height={92} colour={colour} />
        <Handle x={92} y={120} />
        <Handle x={118} y={120} />
        <path d="M0 36h210v16q0 34-40 34H40Q0 86 0 52z" fill="#d5dfe4" />
        <path d="M0 36h210v12q0 30-40 30H40Q0 78 0 48z" fill="#fff" />
        <ellipse cx="105" cy="42" rx="84" ry="9" fill="#c5d6de" />
      </g>
    ),
  },
  'bathroom-mirror': {
    width: 170,
    height: 200,
    colour: '#ffffff',
    // The corners of both glints lie on the edges of the glass, x 10 and 160, y 10 and 184. That
    // keeps them off the frame without a clip path, so resizing the glass means moving these
    // points as well.
    draw: (colour: string) => (
      <g>
        <rect y="5" width="170" height="195" rx="30" fill={darker(colour, 0.25)} />
        <rect width="170" height="194" rx="30" fill={colour} />
        <rect x="10" y="10" width="150" height="174" rx="22" fill="#bfe0ea" />
        <path d="M10 130L110 10h30L10 166zM40 184L160 40v22L58 184z" fill="#fff" opacity=".45" />
      </g>
    ),
  },
  'shower-cabin': {
    width: 220,
    height: 400,
    colour: '#b9dde8',
    // The glare is painted after the pipe and the water, which puts them behind the glass. The
    // frame follows and covers the ends of the glare, and the tray comes last to cover the feet of
    // the posts, which run to 390 while it starts at 374.
    draw: (colour: string) => (
      <g>
        <rect x="8" y="14" width="204" height="366" fill={colour} opacity=".35" />
        <path d="M172 60v230M172 60q0-22-30-22t-30 18" fill="none" stroke="#9fb0ba" stroke-width="8" />
        <path d="M84 60q28-16 56 0l6 12H78z" fill="#c9d5dc" />
        <path
          d="M92 82l-8 50M112 82v60M132 82l8 50"
          stroke="#fff"
          stroke-width="5"
          stroke-dasharray="12 10"
          stroke-linecap="round"
        />
        <path d="M8 220L150 14h40L8 280z" fill="#fff" opacity=".3" />
        <rect x="104" y="14" width="8" height="366" fill="#dfe8ec" />
        <rect x="118" y="180" width="9" height="60" rx="4" fill="#8b9aa4" />
        <Block x={0} y={0} width={220} height={16} colour="#dfe8ec" radius={4} />
        <Block x={0} y={0} width={12} height={390} colour="#dfe8ec" radius={4} />
        <Block x={208} y={0} width={12} height={390} colour="#dfe8ec" radius={4} />
        <Block x={0} y={374} width={220} height={26} colour="#f5f9fb" radius={6} />
      </g>
    ),
  },
  'washing-machine': {
    width: 170,
    height: 200,
    colour: '#f4f7f9',
    // The water is closed by an arc of radius 43, the same as the dark glass, so its lower edge
    // follows the round door. If the radius of the glass changes, the arc and its end points must
    // change with it.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={170} height={198} colour={colour} radius={10} />
        <rect x="8" y="10" width="154" height="32" rx="5" fill={darker(colour, 0.08)} />
        <rect x="16" y="17" width="46" height="18" rx="4" fill={lighter(colour, 0.5)} />
        <circle cx="112" cy="26" r="11" fill="#6f8ba0" />
        <circle cx="144" cy="26" r="6" fill="#5cc46a" />
        <circle cx="85" cy="118" r="60" fill="#b7c5ce" />
        <circle cx="85" cy="116" r="56" fill="#dfe7ec" />
        <circle cx="85" cy="117" r="43" fill="#3f5d78" />
        <path d="M44 128q20-14 42 0t41-2a43 43 0 0 1-83 2z" fill="#7fc3e8" />
        <path
          d="M54 104a34 34 0 0 1 30-22"
          fill="none"
          stroke="#fff"
          stroke-width="7"
          stroke-linecap="round"
          opacity=".6"
        />
      </g>
    ),
  },
  'towel-rail': {
    width: 170,
    height: 130,
    colour: '#f59aa8',
    // The towel starts at y 8, the top of the rail, and is drawn after it, so it seems to hang
    // over. The white stripe uses the same 12 deep curve as the hem and therefore runs parallel to
    // it.
    draw: (colour: string) => (
      <g>
        <rect y="8" width="170" height="8" rx="4" fill="#9fb0ba" />
        <rect width="12" height="24" rx="4" fill="#c9d5dc" />
        <rect x="158" width="12" height="24" rx="4" fill="#c9d5dc" />
        <path d="M36 8h98v112q-49 12-98 0z" fill={colour} />
        <path d="M36 8h98v14H36z" fill={lighter(colour, 0.4)} />
        <path d="M36 92q49 12 98 0v10q-49 12-98 0z" fill="#fff" opacity=".7" />
        <path d="M60 30v48M108 30v48" stroke={darker(colour, 0.12)} stroke-width="4" stroke-linecap="round" />
      </g>
    ),
  },
  /** Out of a burst pipe. */
  gush: {
    width: 150,
    height: 250,
    colour: '#7cc8ee',
    // The group sets `fill="none"` because an open path would otherwise be filled in black; the
    // first path overrides it with its own fill. The wide side jets go down before their thin
    // highlights, which would vanish underneath them.
    draw: (colour: string) => (
      <g stroke-linecap="round" fill="none">
        <path d="M54 246Q62 130 44 40Q40 10 75 6t31 34Q88 130 96 246z" fill={colour} />
        <path d="M68 240Q74 120 62 44M84 240Q80 130 90 60" stroke={lighter(colour, 0.7)} stroke-width="7" />
        <path d="M48 40Q16 20 10 92M102 40Q134 20 140 92" stroke={colour} stroke-width="17" />
        <path d="M44 32Q22 30 18 74M106 32Q128 30 132 74" stroke={lighter(colour, 0.8)} stroke-width="5" />
      </g>
    ),
  },
};
