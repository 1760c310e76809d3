/*
 * Keeps a table of small SVG drawings, each entry giving its box, a colour and a draw function
 * that turns a tint into one group. Two entries are built by couplet, which is called while the
 * table is being set up and so has to be defined above it. Draw uses the tint it is handed and
 * does not look at the entry's own colour or size, so the literals inside must be changed by hand
 * along with the box. Depth mostly comes from repetition: a darker outline goes down first and a
 * slightly shifted or smaller one in the tint goes over it. Later elements cover earlier ones, so
 * moving a line can expose a joint.
 */
import { darker, lighter } from '../palette.ts';
import { letterFont } from '../text.tsx';
import { Block } from './shapes.tsx';

/** One half of the verse beside a front door; the first half hangs on the right. */
const couplet = (verse: string) => ({
  width: 64,
  height: 250,
  colour: '#e0433b',
  // Spreading the verse splits it by code points, so a letter outside the basic plane is not torn
  // in two. Letters stand one below the other on baselines 42, 79 and so on; the sixth is at 42 +
  // 5 * 37 = 227, inside the gold frame that ends at 240. A seventh would land at 264, below the
  // sheet, because the height does not grow with the verse.
  draw: (colour: string) => (
    <g>
      <rect x="4" y="5" width="60" height="245" rx="3" fill="#3a2010" opacity=".18" />
      <rect width="60" height="245" rx="3" fill={colour} />
      <rect x="5" y="5" width="50" height="235" fill="none" stroke="#ffcf5c" stroke-width="3" />
      {[...verse].map((letter, i) => (
        <text x="30" y={42 + i * 37} font-family={letterFont} font-size="33" text-anchor="middle" fill="#ffd978">
          {letter}
        </text>
      ))}
    </g>
  ),
});

/** Things that fit into a hand or hang on a wall. */
export const smallThings = {
  /** A magnifying glass without its glass: what lies under it is seen. */
  lens: {
    width: 300,
    height: 370,
    colour: '#f2b13c',
    // The rings have no fill, which is what keeps the middle open. The handle is painted before
    // them so that the rim covers its round upper end; set closer to the centre, that end would
    // show in the opening. The dark ring lies 4 lower and is 4 wider than the tinted one, so it
    // appears mainly along the lower edge.
    draw: (colour: string) => (
      <g>
        <path d="M226 236l54 96" stroke={darker(colour, 0.5)} stroke-width="40" stroke-linecap="round" />
        <path d="M230 244l48 84" stroke="#a5573c" stroke-width="28" stroke-linecap="round" />
        <path d="M230 238l44 78" stroke="#d98a5e" stroke-width="7" stroke-linecap="round" />
        <circle cx="136" cy="140" r="124" fill="none" stroke={darker(colour, 0.35)} stroke-width="22" />
        <circle cx="136" cy="136" r="124" fill="none" stroke={colour} stroke-width="18" />
        <circle cx="136" cy="136" r="129" fill="none" stroke={lighter(colour, 0.55)} stroke-width="4" />
        <path
          d="M52 100q18-44 62-54"
          fill="none"
          stroke="#fff"
          stroke-width="10"
          stroke-linecap="round"
          opacity=".75"
        />
      </g>
    ),
  },
  /** Candied, on a stick. */
  haws: {
    width: 44,
    height: 126,
    colour: '#c9282b',
    // The balls are 25 apart while two neighbouring radii add up to more than 31, so they overlap
    // and each is painted over the one above. Radii shrink by half a unit from 17 to 15.5 going
    // down. The stick comes first and shows at the top, at the bottom and not between the balls.
    draw: (colour: string) => (
      <g>
        <path d="M22 5v116" stroke="#d9a866" stroke-width="7" stroke-linecap="round" />
        {[21, 46, 71, 95].map((y, index) => (
          <g>
            <circle cx="22" cy={y} r={17 - index * 0.5} fill={colour} />
            <circle cx="17" cy={y - 5} r="10" fill={lighter(colour, 0.2)} />
            <ellipse cx="14" cy={y - 8} rx="4" ry="3" fill="#fff" opacity=".85" />
          </g>
        ))}
      </g>
    ),
  },
  /** For badminton, without the shuttlecock. */
  racket: {
    width: 100,
    height: 240,
    colour: '#3f8fd8',
    // The strings have lengths written out to fit the oval, from 8 to 112 in the middle but 20 to
    // 100 at the sides, and the rim is painted after them to tidy their ends. The face is filled
    // at 30 percent, so what lies behind it shines through. The dark rim is wider and one unit
    // lower than the tinted one: it shows 2.5 units at the bottom and half a unit at the top.
    draw: (colour: string) => (
      <g>
        <path d="M50 112v70" stroke="#8b929c" stroke-width="7" />
        <ellipse cx="50" cy="60" rx="40" ry="52" fill="#ffffff" fill-opacity=".3" />
        <path
          d="M26 20v80M38 12v96M50 8v104M62 12v96M74 20v80M14 38h72M11 52h78M11 66h78M14 80h72M22 94h56"
          stroke="#f4f7fa"
          stroke-width="2.5"
        />
        <ellipse cx="50" cy="60" rx="42" ry="54" fill="none" stroke={darker(colour, 0.2)} stroke-width="9" />
        <ellipse cx="50" cy="59" rx="42" ry="54" fill="none" stroke={colour} stroke-width="6" />
        <path d="M50 182v46" stroke="#3a3f4c" stroke-width="15" stroke-linecap="round" />
        <path d="M44 192l12 6M44 206l12 6M44 220l12 6" stroke="#5d6474" stroke-width="3" />
      </g>
    ),
  },
  /** For hot water, as every grandmother has one. */
  thermos: {
    width: 110,
    height: 116,
    colour: '#e2515c',
    // The handle is painted before the body, which covers both its ends. The flower sits in a
    // translated group, so a plain rotate turns each petal about the flower's own centre. Five
    // petals at steps of 72 degrees close the circle; each has its centre at -11 and a radius of
    // 11, so its inner tip touches the centre and the yellow disc hides the meeting point.
    draw: (colour: string) => (
      <g>
        <path d="M30 20q0-14 20-14t20 14v12H30z" fill="#c9a05a" />
        <rect x="36" y="4" width="28" height="16" rx="6" fill="#8a5a3a" />
        <path d="M80 46q22 2 20 28t-20 26" fill="none" stroke={darker(colour, 0.22)} stroke-width="9" />
        <path d="M22 44q2-16 28-16t28 16l4 66q-32 12-64 0z" fill={darker(colour, 0.22)} />
        <path d="M24 46q2-15 26-15t26 15l3 58q-29 10-58 0z" fill={colour} />
        <path d="M32 50q0 24 2 44" stroke="#f7a5a5" stroke-width="7" stroke-linecap="round" fill="none" />
        <g transform="translate(54 74)">
          {[0, 72, 144, 216, 288].map(turn => (
            <ellipse cy="-11" rx="9" ry="11" fill="#ffd0d6" transform={`rotate(${turn})`} />
          ))}
          <circle r="6" fill="#ffc23c" />
        </g>
      </g>
    ),
  },
  /** Against what itches in summer. */
  'floral-water': {
    width: 90,
    height: 120,
    colour: '#58c18d',
    // The label spans x 18 to 72, the full width of the bottle, and must be changed with it. The
    // flower is moved to 45 81, which is the middle of the label: 18 + 54 / 2 and 62 + 38 / 2. The
    // darker outline ends at 116 and the tinted one at 112, which leaves a rim of 4 below.
    draw: (colour: string) => (
      <g>
        <rect x="34" y="4" width="22" height="20" rx="5" fill="#e9c04a" />
        <path d="M34 22h22v12q16 8 16 26v46q0 10-10 10H28q-10 0-10-10V60q0-18 16-26z" fill={darker(colour, 0.3)} />
        <path d="M34 22h22v12q16 8 16 24v44q0 10-10 10H28q-10 0-10-10V58q0-16 16-24z" fill={colour} />
        <rect x="18" y="62" width="54" height="38" fill="#fff6dc" />
        <g transform="translate(45 81)">
          {[0, 72, 144, 216, 288].map(turn => (
            <ellipse cy="-8" rx="6" ry="8" fill="#f58bb0" transform={`rotate(${turn})`} />
          ))}
          <circle r="4.5" fill="#ffc23c" />
        </g>
        <path d="M26 50q0-10 8-14" fill="none" stroke="#d5f5e2" stroke-width="6" stroke-linecap="round" />
      </g>
    ),
  },
  'down-jacket': {
    width: 110,
    height: 110,
    colour: '#e8543f',
    // Sleeves go first so that the body covers where they join. The seams are 18 apart and grow
    // from 56 to 60 in width because the body widens downwards. The yellow collar follows the zip
    // to cover its upper end; collar and flap share a fixed yellow, the flap in a darker tone, and
    // do not follow the tint.
    draw: (colour: string) => (
      <g>
        <path d="M30 30L6 84l20 10 14-28zM80 30l24 54-20 10-14-28z" fill={darker(colour, 0.18)} />
        <path d="M28 26q27-14 54 0l4 76q-31 8-62 0z" fill={colour} />
        <path
          d="M27 48q28 8 56 0M26 66q29 8 58 0M25 84q30 8 60 0"
          fill="none"
          stroke={darker(colour, 0.25)}
          stroke-width="5"
        />
        <path
          d="M36 42h12M34 60h12M62 42h12M64 60h10"
          stroke={lighter(colour, 0.4)}
          stroke-width="5"
          stroke-linecap="round"
        />
        <path d="M55 24v80" stroke={darker(colour, 0.35)} stroke-width="5" />
        <path d="M30 26q25 18 50 0l4-12q-29-12-58 0z" fill="#ffd36b" />
        <path d="M62 28l16-3 4 36-15 3z" fill={darker('#ffd36b', 0.1)} />
      </g>
    ),
  },
  /** Says no date, so it is right every day. */
  'ticked-calendar': {
    width: 120,
    height: 120,
    colour: '#e8605c',
    // The tint reaches the header and, darkened, the two rings; the page stays cream. The header
    // repeats the page's corner radius of 14 and its width (14 + 72 + 14 = 100), so no cream shows
    // at the upper corners. The darker sheet below ends 6 lower, at 114 against 108, and gives the
    // page its thickness.
    draw: (colour: string) => (
      <g>
        <rect x="10" y="20" width="100" height="94" rx="14" fill={darker('#fffaf0', 0.18)} />
        <rect x="10" y="16" width="100" height="92" rx="14" fill="#fffaf0" />
        <path d="M10 46V30q0-14 14-14h72q14 0 14 14v16z" fill={colour} />
        <path d="M36 8v18M84 8v18" stroke={darker(colour, 0.35)} stroke-width="9" stroke-linecap="round" />
        <path
          d="M38 76l15 15 31-32"
          fill="none"
          stroke="#3fae5f"
          stroke-width="13"
          stroke-linecap="round"
          stroke-linejoin="round"
        />
      </g>
    ),
  },
  tablet: {
    width: 130,
    height: 94,
    colour: '#4a5a86',
    // Both rectangles have the same width, but the dark one ends at 94 and the tinted one at 88,
    // so the edge shows below and not at the sides. Attributes left out, such as x, count as 0 in
    // SVG.
    draw: (colour: string) => (
      <g>
        <rect y="4" width="130" height="90" rx="12" fill={darker(colour, 0.4)} />
        <rect width="130" height="88" rx="12" fill={colour} />
        <path d="M12 70L40 12h26L36 70z" fill={lighter(colour, 0.25)} />
        <circle cx="114" cy="14" r="5" fill={darker(colour, 0.5)} />
      </g>
    ),
  },
  kettle: {
    width: 120,
    height: 110,
    colour: '#e8605c',
    // The spout is painted before the body because its root lies inside the body's outline and
    // would otherwise show as a patch on the front. The lid and its knob come last, on top of the
    // body's highlight. The darker body reaches down to 108, well below the tinted one, and forms
    // the shaded base.
    draw: (colour: string) => (
      <g>
        <path d="M34 34q0-30 30-30t30 30" fill="none" stroke="#5b4a44" stroke-width="9" stroke-linecap="round" />
        <path d="M26 60L4 40q-4-6 4-8l8 2 24 20z" fill={darker(colour, 0.2)} />
        <path d="M28 52q4-24 36-24t36 24l10 44q2 12-12 12H30q-14 0-12-12z" fill={darker(colour, 0.22)} />
        <path d="M28 50q4-22 36-22t36 22l9 40q-44 12-90 0z" fill={colour} />
        <path d="M36 56q4-12 14-14-8 16-10 36-8 0-8-8z" fill="#fff" opacity=".5" />
        <path d="M44 32q20-10 40 0z" fill={darker(colour, 0.3)} />
        <circle cx="64" cy="24" r="7" fill="#5b4a44" />
      </g>
    ),
  },
  vase: {
    width: 90,
    height: 130,
    colour: '#6fa8d8',
    // The two outlines share the neck and part ways lower down: the dark one goes on to the right
    // and below, so the shade falls on that side. The white band has the same bend above and
    // below, which makes it seem to run round the belly. The dark mouth is last and spans 28 to
    // 62, exactly the neck's width, so both have to change together.
    draw: (colour: string) => (
      <g>
        <path d="M28 6q17-6 34 0l-4 26c34 20 36 60 14 92q-27 8-54 0C-4 92-2 52 32 32z" fill={darker(colour, 0.2)} />
        <path d="M28 6q17-6 34 0l-4 26c28 18 30 54 10 84-24 6-40 4-54-4C-2 86 2 50 32 32z" fill={colour} />
        <path d="M8 64q37 16 74 0v12q-37 16-74 0z" fill="#fff" opacity=".75" />
        <path d="M22 44q-12 12-11 30" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6" />
        <ellipse cx="45" cy="6" rx="17" ry="5" fill={darker(colour, 0.45)} />
      </g>
    ),
  },
  doll: {
    width: 110,
    height: 150,
    colour: '#f0819a',
    // Hair is painted in two parts, one behind the head and the fringe over it. Legs and arms
    // precede the dress, which hides their upper ends. The pale hem ends in the same corners as
    // the dress, 20 124 and 90 124, with the same curve between them, so a new dress shape needs a
    // new hem. The bow uses the tint too and therefore matches the dress.
    draw: (colour: string) => (
      <g>
        <path d="M20 44Q18 4 55 4t35 40q4 22 10 34H10q8-12 10-34z" fill="#7a4a32" />
        <path d="M42 118v24M68 118v24" stroke="#f7d3b8" stroke-width="12" stroke-linecap="round" />
        <path d="M38 144h12M62 144h12" stroke="#5b3a29" stroke-width="10" stroke-linecap="round" />
        <path d="M32 84L14 104M78 84l18 20" stroke="#f7d3b8" stroke-width="11" stroke-linecap="round" />
        <path d="M38 74h34l18 50q-35 12-70 0z" fill={colour} />
        <path d="M23 114q32 12 64 0l3 10q-35 12-70 0z" fill={lighter(colour, 0.6)} />
        <circle cx="55" cy="46" r="28" fill="#fbdcc4" />
        <path d="M27 42q10-20 28-20t28 20Q66 34 55 34T27 42z" fill="#7a4a32" />
        <circle cx="44" cy="50" r="4" fill="#3a2010" />
        <circle cx="66" cy="50" r="4" fill="#3a2010" />
        <circle cx="36" cy="58" r="5" fill="#f7a6a0" />
        <circle cx="74" cy="58" r="5" fill="#f7a6a0" />
        <path d="M49 60q6 6 12 0" fill="none" stroke="#b8605c" stroke-width="3.5" stroke-linecap="round" />
        <path d="M70 16l18-8v20zM70 16L54 8v20z" fill={darker(colour, 0.08)} />
      </g>
    ),
  },
  'ice-lolly': {
    width: 70,
    height: 150,
    colour: '#f58aa8',
    // The stick starts at 96 and the ice reaches down to 112, so painting the ice later hides 16
    // units of wood. The tinted shape is narrower and shorter than the dark one, 65 against 70 and
    // 106 against 112, which puts the shade at the right and below.
    draw: (colour: string) => (
      <g>
        <rect x="26" y="96" width="18" height="54" rx="8" fill="#c9955c" />
        <rect x="26" y="96" width="10" height="54" rx="5" fill="#ecc48d" />
        <path d="M0 36Q0 0 35 0t35 36v62q0 14-14 14H14Q0 112 0 98z" fill={darker(colour, 0.16)} />
        <path d="M0 36Q0 0 35 0q28 0 30 36v58q0 12-12 12H14Q0 106 0 94z" fill={colour} />
        <path d="M22 30v54M43 30v54" stroke={darker(colour, 0.12)} stroke-width="8" stroke-linecap="round" />
        <path d="M9 40q1-22 14-28" fill="none" stroke={lighter(colour, 0.6)} stroke-width="7" stroke-linecap="round" />
      </g>
    ),
  },
  safe: {
    width: 150,
    height: 150,
    colour: '#71879b',
    // The feet start 4 units above the body's lower edge and are painted first, so they seem to
    // stand under it. The marks on the dial run from radius 16 to 24 about 66 70, clear of the
    // knob at 11 and the dial's rim at 28. They have a fixed colour and stay the same under
    // another tint.
    draw: (colour: string) => (
      <g>
        <rect x="14" y="138" width="26" height="12" rx="3" fill="#39434d" />
        <rect x="110" y="138" width="26" height="12" rx="3" fill="#39434d" />
        <Block x={0} y={0} width={150} height={142} colour={colour} radius={14} />
        <Block x={16} y={16} width={118} height={108} colour={lighter(colour, 0.12)} radius={8} />
        <circle cx="66" cy="72" r="30" fill={darker(colour, 0.45)} />
        <circle cx="66" cy="70" r="28" fill="#dfe6eb" />
        <path
          d="M66 46v8M66 86v8M42 70h8M82 70h8M49 53l6 6M77 81l6 6M49 87l6-6M77 59l6-6"
          stroke="#71879b"
          stroke-width="4"
        />
        <circle cx="66" cy="70" r="11" fill="#f4cf6b" />
        <rect x="108" y="54" width="12" height="36" rx="6" fill="#f4cf6b" />
      </g>
    ),
  },
  'air-conditioner': {
    width: 260,
    height: 86,
    colour: '#fafcfd',
    // The figures on the display are strokes of a path, a 1 and a 2, so they need no font. They
    // lie within the dark panel that spans 190 to 234 and 20 to 38; the slot and its two lines
    // likewise follow the body, or it would cover them.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={260} height={82} colour={colour} radius={16} />
        <rect x="16" y="54" width="228" height="14" rx="6" fill="#8fa2af" />
        <path d="M20 58h220M20 63h220" stroke="#dfe8ed" stroke-width="2.5" />
        <rect x="190" y="20" width="44" height="18" rx="4" fill="#3a4d5c" />
        <path d="M200 24v10M208 24h8v5h-8v5h8" stroke="#8df0b5" stroke-width="3" fill="none" />
        <path d="M14 12h120" stroke={darker(colour, 0.08)} stroke-width="4" stroke-linecap="round" />
      </g>
    ),
  },
  'electric-fan': {
    width: 140,
    height: 220,
    colour: '#69b9d6',
    // One blade is drawn upwards from the hub and repeated at 0, 120 and 240 degrees. The rotation
    // names 70 70 as its centre because there is no shifted group here; without it the blades
    // would swing about the corner of the picture. The guard's spokes are about 61 long, the
    // radius of the pale disc, so they end at the casing, and the hub is painted last over the
    // point where all of them cross.
    draw: (colour: string) => (
      <g>
        <rect x="64" y="120" width="12" height="80" fill="#b7c8d1" />
        <Block x={30} y={196} width={80} height={22} colour={colour} radius={11} />
        <circle cx="70" cy="70" r="68" fill={darker(colour, 0.2)} />
        <circle cx="70" cy="70" r="61" fill="#eef7fa" />
        {[0, 120, 240].map(turn => (
          <path
            d="M70 70C50 50 48 22 76 16c24 2 22 34-6 54z"
            fill={lighter(colour, 0.25)}
            transform={`rotate(${turn} 70 70)`}
          />
        ))}
        <g fill="none" stroke={colour} stroke-width="2.5" opacity=".7">
          <circle cx="70" cy="70" r="46" />
          <circle cx="70" cy="70" r="30" />
          <path d="M70 9v122M9 70h122M27 27l86 86M113 27l-86 86" />
        </g>
        <circle cx="70" cy="70" r="14" fill={colour} />
        <circle cx="66" cy="66" r="5" fill="#fff" opacity=".6" />
      </g>
    ),
  },
  'remote-control': {
    width: 50,
    height: 130,
    colour: '#434a57',
    // The nine small buttons are coloured by row, so the colour list needs one entry for each row;
    // a fourth row would get no colour. Rows lie at 80, 94 and 108, and the columns at 13, 25 and
    // 37 are centred on the middle of the body at 25.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={50} height={130} colour={colour} radius={14} />
        <circle cx="25" cy="20" r="8" fill="#ee5f5b" />
        <circle cx="25" cy="50" r="14" fill={lighter(colour, 0.3)} />
        <circle cx="25" cy="50" r="6" fill={colour} />
        {[0, 1, 2].flatMap(row =>
          [13, 25, 37].map(x => (
            <circle cx={x} cy={80 + row * 14} r="4.2" fill={['#fff', '#ffd75e', '#8fd0f0'][row]!} />
          )),
        )}
      </g>
    ),
  },
  crowbar: {
    width: 150,
    height: 44,
    colour: '#d8554d',
    // Shade and bar use the same path, once moved down by 4 and once in place, so a change to the
    // bend has to be made in both. The grey claw is painted last and covers the round end of the
    // bar at 8 30.
    draw: (colour: string) => (
      <g>
        <path
          d="M8 30q-4-22 20-22h108"
          fill="none"
          stroke={darker(colour, 0.3)}
          stroke-width="14"
          stroke-linecap="round"
          transform="translate(0 4)"
        />
        <path d="M8 30q-4-22 20-22h108" fill="none" stroke={colour} stroke-width="13" stroke-linecap="round" />
        <path d="M30 5h100" stroke={lighter(colour, 0.4)} stroke-width="3.5" stroke-linecap="round" />
        <path d="M2 30h13l-3 13H6z" fill="#8b929c" />
      </g>
    ),
  },
  'medicine-bottle': {
    width: 80,
    height: 120,
    colour: '#f2974b',
    // The body starts at 26 and is painted over the cap, which ends at 28, so no gap opens between
    // them. The label is exactly as wide as the body, 2 to 78, and looks wrapped round it. Both
    // strokes of the cross are 22 long and meet at 40 67.
    draw: (colour: string) => (
      <g>
        <Block x={10} y={0} width={60} height={28} colour="#f6f8fa" radius={7} />
        <path d="M22 6v14M32 6v14M42 6v14M52 6v14" stroke="#c7d1d8" stroke-width="3" />
        <Block x={2} y={26} width={76} height={94} colour={colour} radius={14} />
        <rect x="2" y="48" width="76" height="46" fill="#fffdf8" />
        <path d="M40 56v22M29 67h22" stroke="#ee5f5b" stroke-width="8" stroke-linecap="round" />
        <path d="M14 86h52" stroke="#cbbba8" stroke-width="3" />
      </g>
    ),
  },
  diary: {
    width: 110,
    height: 130,
    colour: '#8f6ac9',
    // The layers go from back to front: back cover, pages, front cover, spine. The front cover
    // ends at 116, so the pages show as a strip down to 124 and the back cover as a rim down to
    // 130. The clasp begins on the front cover and reaches 6 units past its edge at 104, which
    // makes it seem to close over the pages.
    draw: (colour: string) => (
      <g>
        <rect x="6" y="6" width="104" height="124" rx="10" fill={darker(colour, 0.35)} />
        <rect x="10" y="112" width="94" height="12" rx="3" fill="#fff6e2" />
        <rect width="104" height="116" rx="10" fill={colour} />
        <rect width="18" height="116" rx="8" fill={darker(colour, 0.18)} />
        <rect x="32" y="24" width="58" height="34" rx="5" fill="#fff6e2" />
        <path d="M40 36h42M40 46h28" stroke="#b79f86" stroke-width="4" stroke-linecap="round" />
        <rect x="90" y="60" width="20" height="22" rx="5" fill="#f4cf6b" />
        <circle cx="99" cy="70" r="4" fill="#8a6a2f" />
      </g>
    ),
  },
  wallet: {
    width: 130,
    height: 96,
    colour: '#9a5d3b',
    // The notes come first, so the wallet's body, which starts at y 20, hides their lower part and
    // they seem to stick out. Both turn by the same angle about the same point, 64 20, which keeps
    // the pale inner sheet in line with the outer one. The flap ends at 130, flush with the right
    // edge.
    draw: (colour: string) => (
      <g>
        <path d="M20 6h88v30H20z" fill="#8fcf93" transform="rotate(-5 64 20)" />
        <path d="M28 12h76v20H28z" fill="#bfe6c0" transform="rotate(-5 64 20)" />
        <Block x={0} y={20} width={130} height={76} colour={colour} radius={12} />
        <path d="M8 32h114M8 82h114" stroke={lighter(colour, 0.35)} stroke-width="3" stroke-dasharray="8 6" />
        <Block x={86} y={44} width={44} height={26} colour={lighter(colour, 0.14)} radius={10} />
        <circle cx="102" cy="56" r="6" fill="#f4cf6b" />
      </g>
    ),
  },
  'rope-coil': {
    width: 130,
    height: 100,
    colour: '#d8ab6c',
    // Fill and line ends are set on the outer group and inherited, so the ellipses stay open
    // rings. The loops are painted from the lowest up, at 66, 52 and 38, and each lies over the
    // one beneath it. Within a loop the dark ring is wider and 2 lower than the tinted one, which
    // leaves a shaded underside. The loose end comes last to hang in front.
    draw: (colour: string) => (
      <g fill="none" stroke-linecap="round">
        {[0, 1, 2].map(i => (
          <g>
            <ellipse cx="60" cy={66 - i * 14} rx="52" ry="22" stroke={darker(colour, 0.3)} stroke-width="15" />
            <ellipse cx="60" cy={64 - i * 14} rx="52" ry="22" stroke={colour} stroke-width="12" />
            <ellipse
              cx="60"
              cy={64 - i * 14}
              rx="52"
              ry="22"
              stroke={darker(colour, 0.16)}
              stroke-width="12"
              stroke-dasharray="3 11"
            />
          </g>
        ))}
        <path d="M110 46q18 20 8 44" stroke={colour} stroke-width="12" />
      </g>
    ),
  },
  slippers: {
    width: 130,
    height: 80,
    colour: '#f28ba3',
    // One slipper is drawn and repeated 64 to the right. Sole, lining and upper are stacked in
    // this order, and the upper follows the very same toe curve as the sole, from 60 62 round to 8
    // 62. A change to one of these curves must go into the other, or the sole will peep out at the
    // front.
    draw: (colour: string) => (
      <g>
        {[0, 64].map(x => (
          <g transform={`translate(${x} 0)`}>
            <path d="M10 30q4-28 24-28t24 28l2 32q0 18-26 18T8 62z" fill={darker(colour, 0.28)} />
            <path d="M12 30q4-24 22-24t22 24l1 28q0 16-23 16T11 58z" fill={lighter(colour, 0.45)} />
            <path d="M9 44q25-20 50 0l1 18q0 18-26 18T8 62z" fill={colour} />
            <circle cx="34" cy="56" r="8" fill="#fff" opacity=".85" />
          </g>
        ))}
      </g>
    ),
  },
  iron: {
    width: 140,
    height: 100,
    colour: '#5aa9dd',
    // Both ends of the handle, at 42 44 and 120 44, lie inside the body's outline and vanish
    // because the body is painted afterwards. The metal plate starts at 80 and covers the body's
    // lower edge at 82; the bright strip on it is 6 high and marks its upper side.
    draw: (colour: string) => (
      <g>
        <path
          d="M42 44q4-34 40-34h20q18 0 18 34"
          fill="none"
          stroke={darker(colour, 0.3)}
          stroke-width="15"
          stroke-linecap="round"
        />
        <path d="M2 82q10-46 66-46h52q14 0 16 46z" fill={colour} />
        <path d="M20 62q18-18 50-18h20q-34 4-54 24z" fill="#fff" opacity=".45" />
        <path d="M0 80h140q0 16-10 16H8Q-2 96 0 80z" fill="#b9c6cf" />
        <path d="M4 80h134v6H2z" fill="#e6edf1" />
        <circle cx="104" cy="62" r="9" fill="#fff" />
        <circle cx="104" cy="62" r="4" fill="#ee5f5b" />
      </g>
    ),
  },
  portrait: {
    width: 120,
    height: 150,
    colour: '#a06b3f',
    // The tint reaches the frame alone; the picture within keeps its colours. The shoulders end at
    // 131, the lower edge of the background (15 + 116), so they look cut off by the frame. The
    // head's lowest point is 68 + 24 = 92, where the neck begins, and the hair follows the head
    // because it has to overlap the forehead.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={120} height={150} colour={colour} radius={8} />
        <rect x="10" y="10" width="100" height="126" rx="3" fill="#f4cf6b" />
        <rect x="15" y="15" width="90" height="116" fill="#b9cfc4" />
        <path d="M22 131q2-38 38-38t38 38z" fill="#4b4f63" />
        <path d="M50 92h20v14q-10 8-20 0z" fill="#e2b596" />
        <path d="M50 96l10 12 10-12 6 6-16 18-16-18z" fill="#fff" />
        <circle cx="60" cy="68" r="24" fill="#f0c8a8" />
        <path d="M35 66Q32 38 60 38t25 28q-4-12-14-14-18 2-36 14z" fill="#5d5a60" />
        <circle cx="51" cy="70" r="3" fill="#3a2010" />
        <circle cx="69" cy="70" r="3" fill="#3a2010" />
        <path d="M54 81h12" stroke="#a4705a" stroke-width="3" stroke-linecap="round" />
      </g>
    ),
  },
  poster: {
    width: 120,
    height: 160,
    colour: '#f0b14a',
    // The shadow is the sheet's outline moved by about 2 and 4, with the same bulging lower edge.
    // The strip of tape starts at y -4, above the box, so a viewer that clips to the box cuts it.
    // It turns about its own centre, 60 2, and is last because it holds the paper from the front.
    draw: (colour: string) => (
      <g>
        <path d="M4 6h112l4 150q-60 8-120 0z" fill="#3a2010" opacity=".18" />
        <path d="M2 2h114l2 148q-58 8-116 0z" fill={colour} />
        <circle cx="60" cy="62" r="34" fill={lighter(colour, 0.5)} />
        <path d="M60 34l8 18 20 2-15 13 5 20-18-11-18 11 5-20-15-13 20-2z" fill="#ee5f5b" />
        <path d="M22 112h76M32 126h56" stroke="#fff" stroke-width="8" stroke-linecap="round" />
        <rect x="46" y="-4" width="28" height="12" fill="#fff" opacity=".7" transform="rotate(-4 60 2)" />
      </g>
    ),
  },
  chandelier: {
    width: 240,
    height: 190,
    colour: '#e9b84c',
    // The four x values are where the arms of the path above end, so a candle cannot be moved
    // without its arm. The holder is painted after the candle and covers its foot as well as the
    // arm's tip. Each flame closes on itself between y 46 and 70 and stands on the candle's top,
    // in front of a glow at 40 percent. The drop hangs down to 190, the full height of the box.
    draw: (colour: string) => (
      <g>
        <rect x="116" width="8" height="84" fill={darker(colour, 0.2)} />
        <path
          d="M120 150C60 160 26 140 24 100M120 150c60 10 94-10 96-50M120 150c-30 0-44-20-44-54M120 150c30 0 44-20 44-54"
          fill="none"
          stroke={colour}
          stroke-width="9"
          stroke-linecap="round"
        />
        {[24, 76, 164, 216].map(x => (
          <g>
            <circle cx={x} cy="62" r="26" fill="#fff0ae" opacity=".4" />
            <path d={`M${x - 7} 98V70q7-22 14 0v28z`} fill="#fff8dc" />
            <path d={`M${x} 46q12 14 0 24-12-10 0-24z`} fill="#ffb23e" />
            <Block x={x - 14} y={94} width={28} height={10} colour={colour} radius={5} />
          </g>
        ))}
        <circle cx="120" cy="92" r="15" fill={colour} />
        <circle cx="120" cy="150" r="20" fill={darker(colour, 0.1)} />
        <circle cx="114" cy="144" r="7" fill="#fff" opacity=".6" />
        <path d="M120 168l9 12-9 10-9-10z" fill="#bfe6f3" />
      </g>
    ),
  },
  'light-switch': {
    width: 60,
    height: 60,
    colour: '#ffffff',
    // The light rectangle covers the upper half of the rocker, 12 to 30, and leaves the lower half
    // dark, which makes it look tilted. The green dot sits at 39, midway between 30 and the
    // rocker's end at 48.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={60} height={60} colour={colour} radius={10} />
        <rect x="17" y="10" width="26" height="38" rx="5" fill={darker(colour, 0.2)} />
        <rect x="19" y="12" width="22" height="18" rx="3" fill={lighter(colour, 0.6)} />
        <circle cx="30" cy="39" r="3" fill="#5cc46a" />
      </g>
    ),
  },
  'wall-socket': {
    width: 60,
    height: 60,
    colour: '#ffffff',
    // All slots are strokes of one path and mirror each other about x 30, the middle of the plate:
    // 22 and 38 above, 18 and 42 below. An edit on one side needs its counterpart on the other.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={60} height={60} colour={colour} radius={10} />
        <path
          d="M22 16v9M38 16v9M30 32v10M18 36l5 8M42 36l-5 8"
          stroke="#5b5560"
          stroke-width="5"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  'security-camera': {
    width: 130,
    height: 100,
    colour: '#eef2f5',
    // Body, lens hood, lens and lamp are drawn level and tilted together by -12 degrees about 50
    // 62, so their coordinates can be changed as if the camera were straight. The bracket is
    // painted first and its arm ends at 74 48, behind the body. The hood starts at x -6 and so
    // reaches past the left edge of the box.
    draw: (colour: string) => (
      <g>
        <path d="M100 8v40H74" fill="none" stroke="#94a4af" stroke-width="10" />
        <rect x="94" y="0" width="26" height="34" rx="5" fill="#b9c6cf" />
        <g transform="rotate(-12 50 62)">
          <Block x={2} y={42} width={94} height={42} colour={colour} radius={12} />
          <rect x="-6" y="46" width="24" height="34" rx="8" fill="#3c424b" />
          <circle cx="5" cy="63" r="9" fill="#5f86a8" />
          <circle cx="2" cy="60" r="3" fill="#fff" />
          <circle cx="78" cy="54" r="4" fill="#ee5f5b" />
        </g>
      </g>
    ),
  },
  mop: {
    width: 90,
    height: 290,
    colour: '#78bde0',
    // Subtracting 2.5, the middle of the indices 0 to 5, makes the strands lean evenly to both
    // sides. The first is M26 232q-22.5 24 -25 46 and ends at x 1, the last starts at 66 and ends
    // at 91. At the top they are 8 apart with a stroke of 12 and so leave no gaps; at the bottom
    // they are 18 apart. Two alternating tones keep overlapping strands distinct.
    draw: (colour: string) => (
      <g>
        <rect x="40" width="10" height="226" rx="5" fill="#c98b55" />
        <rect x="40" width="4" height="226" rx="2" fill="#e2ae7c" />
        <Block x={22} y={212} width={46} height={20} colour={colour} radius={7} />
        {[0, 1, 2, 3, 4, 5].map(i => (
          <path
            d={`M${26 + i * 8} 232q${(i - 2.5) * 9} 24 ${(i - 2.5) * 10} 46`}
            fill="none"
            stroke={i % 2 ? '#fffaf0' : '#e4dccf'}
            stroke-width="12"
            stroke-linecap="round"
          />
        ))}
      </g>
    ),
  },
  'paper-note': {
    width: 110,
    height: 120,
    colour: '#fffaf0',
    // The sheet lacks its lower right corner: its outline runs straight from 108 86 to 82 112. The
    // darker triangle uses these same two points and folds inwards to 84 88, so it reads as the
    // corner turned over. When the cut is moved, both shapes need the new points.
    draw: (colour: string) => (
      <g>
        <path d="M4 8l102-4 4 88-26 26-78 2z" fill="#3a2010" opacity=".16" />
        <path d="M2 4l102-4 4 86-26 26-78 2z" fill={colour} />
        <path d="M108 86l-24 2-2 24z" fill={darker(colour, 0.16)} />
        <path
          d="M16 24l74-3M17 42l74-3M18 60l72-3M19 78l48-2"
          stroke="#8c7563"
          stroke-width="4.5"
          stroke-linecap="round"
          opacity=".7"
        />
      </g>
    ),
  },
  'door-couplet': couplet('岁岁平安如意'),
  'second-door-couplet': couplet('年年吉庆有余'),
  'lucky-sign': {
    width: 110,
    height: 110,
    colour: '#e0433b',
    // The diamond is written as a path and not as a turned square, so the letter needs no turning
    // back and stays upright. The y of SVG text is its baseline, so 74 with a size of 54 is what
    // brings the letter near the middle at 55.
    draw: (colour: string) => (
      <g>
        <path d="M55 0l55 55-55 55L0 55z" fill={colour} />
        <path d="M55 9l46 46-46 46L9 55z" fill="none" stroke="#ffcf5c" stroke-width="4" />
        <text x="55" y="74" font-family={letterFont} font-size="54" text-anchor="middle" fill="#ffd978">
          福
        </text>
      </g>
    ),
  },
  talisman: {
    width: 64,
    height: 140,
    colour: '#ffd766',
    // The lower edge is a zigzag in both layers, with the dark one up to 7 units lower so that its
    // teeth show under the tinted ones. The signs are strokes of one path with a fixed red, so
    // unlike the letter on the lucky sign they do not depend on a font.
    draw: (colour: string) => (
      <g>
        <path d="M2 0h58l4 136-14-6-12 8-12-8-12 8-12-8z" fill={darker(colour, 0.2)} />
        <path d="M0 0h58l3 130-13-6-11 7-12-7-12 7-12-6z" fill={colour} />
        <path
          d="M29 14v16M15 30h28M18 44h24l-12 16M14 66q16-10 30 0t-6 18-20-4M29 84v28M16 100l13 12 13-12"
          fill="none"
          stroke="#d8433b"
          stroke-width="5"
          stroke-linecap="round"
          stroke-linejoin="round"
        />
      </g>
    ),
  },
  raft: {
    width: 280,
    height: 80,
    colour: '#c08a52',
    // Each log is 4 longer at both ends than the one behind it, which gives the impression of
    // depth: the first spans 12 to 268, the last 0 to 280. Rows are 16 apart but logs are 20 high,
    // so each covers the lower 4 units of the one before, and the full dark edge shows on the last
    // alone. The bindings spread outwards in the same way and come last, across all logs.
    draw: (colour: string) => (
      <g>
        {[0, 1, 2, 3].map(i => (
          <g>
            <rect x={12 - i * 4} y={8 + i * 16} width={256 + i * 8} height="20" rx="10" fill={darker(colour, 0.25)} />
            <rect x={12 - i * 4} y={8 + i * 16} width={256 + i * 8} height="15" rx="7.5" fill={colour} />
            <ellipse cx={20 - i * 4} cy={16 + i * 16} rx="6" ry="7" fill={lighter(colour, 0.45)} />
          </g>
        ))}
        <path d="M62 4l-6 72M218 4l6 72" stroke="#f0dcb4" stroke-width="10" />
      </g>
    ),
  },
  swing: {
    width: 240,
    height: 270,
    colour: '#ee7c5a',
    // The beam is painted over the upper ends of the four legs, which start in pairs at 40 and
    // 200. The ropes run down to 194 and the seat begins at 190, so painting the seat afterwards
    // hides their ends. It reaches 12 past each rope, from 76 to 164, and keeps its own blue
    // whatever the tint.
    draw: (colour: string) => (
      <g>
        <path
          d="M40 10L10 264M40 10l24 254M200 10l30 254M200 10l-24 254"
          stroke={darker(colour, 0.12)}
          stroke-width="11"
          stroke-linecap="round"
        />
        <path d="M30 12h180" stroke={colour} stroke-width="13" stroke-linecap="round" />
        <path d="M88 14v180M152 14v180" stroke="#8b929c" stroke-width="5" stroke-dasharray="9 4" />
        <Block x={76} y={190} width={88} height={16} colour="#4fa3e3" radius={6} />
      </g>
    ),
  },
};
