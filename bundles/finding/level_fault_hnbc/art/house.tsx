/** A house cut open: two storeys, in which nobody seems to be at home. */
import { Cloud, darker, field, Letters, lighter, Prop, Room, Shadow, scene, spare } from '#art';

/** Where the lower storey begins. */
const below = 424;

/**
 * "as const" keeps words such as 'dots' and 'planks' as exact values; otherwise they would widen
 * to plain strings, too loose for a property that takes certain names only. This place is used for
 * the upper storey, which is 400 high and sits at the top of the scene.
 */
const upstairs = {
  wall: { colour: '#d9c8f2', motif: 'dots', motifColour: '#eadffa' },
  floor: { kind: 'planks', colour: '#e0a877' },
  skirting: '#fff6e8',
} as const;

/**
 * Some of these colours are written out again elsewhere. The rim of the pit is a darker shade of
 * the tile colour '#f0a98f', and the table under the cake is made from '#ee7d5e', the colour of
 * the skirting. The card in the logo repeats wall, floor and skirting too. A change here has to be
 * carried to those places, or the hole no longer matches the floor around it.
 */
export const downstairs = {
  wall: {
    colour: '#ffe08f',
    motif: 'stripes',
    motifColour: '#ffd068',
    dado: { kind: 'boards', colour: '#fff4d6', height: 0.34 },
  },
  floor: { kind: 'tiles', colour: '#f0a98f' },
  skirting: '#ee7d5e',
} as const;

/** What is seen through the door of the toilet, 100 wide. */
const Toilet = () => (
  <g transform="translate(24 74)">
    <rect x="-10" y="-10" width="120" height="206" rx="5" fill="#3a2010" opacity=".14" />
    <rect x="-8" y="-12" width="116" height="204" rx="5" fill="#fff6e8" />
    <rect width="100" height="192" fill="#7cc7d6" />
    {[24, 48, 72, 96, 120, 144].map(y => (
      <path d={`M0 ${y}h100`} stroke="#a5dde7" stroke-width="3" />
    ))}
    {[25, 50, 75].map(x => (
      <path d={`M${x} 0v160`} stroke="#a5dde7" stroke-width="3" />
    ))}
    <path d="M0 160h100v32H0z" fill="#4d8ea6" />
    <Prop art="toilet" at={[50, 140]} size={74} />
  </g>
);

/**
 * Drawn from its own corner and then moved, so the glass, at 10, 10 inside, lies at 178, 66 in the
 * house and is 126 by 128 large. The gradient runs from top to bottom because x2 is 0 and y2 is 1.
 * Its id counts for the whole drawing, so no other gradient in the house may be called "sky". Hill
 * and cloud come after the sky, and the sill comes last to cover the lower edge of the frame.
 */
const Window = () => (
  <g transform="translate(168 56)">
    <defs>
      <linearGradient id="sky" x2="0" y2="1">
        <stop stop-color="#63bff2" />
        <stop offset="1" stop-color="#dff5ff" />
      </linearGradient>
    </defs>
    <rect x="-5" y="6" width="156" height="150" rx="6" fill="#3a2010" opacity=".15" />
    <rect x="-4" y="-2" width="154" height="150" rx="6" fill="#fffdf6" />
    <rect x="10" y="10" width="126" height="128" fill="url(#sky)" />
    <path d="M10 112q26-30 58-12 30-24 68-4v42H10z" fill="#8fca72" />
    <path d="M24 40q4-14 20-10 10-14 24 0 16 0 14 12z" fill="#fff" opacity=".9" />
    <rect x="-12" y="144" width="170" height="14" rx="4" fill="#fffdf6" />
    <rect x="-12" y="153" width="170" height="5" rx="2" fill="#d8c9b4" />
  </g>
);

/**
 * Feet, edge and top board are shades of this colour; the dark inside and the clothes have their
 * own. The front is 218 high on a back of 224, which leaves an edge of 6 below. The opening starts
 * at 360, 84 in the house. Each of the four hangers takes its colour by index, so a fifth would
 * need a fifth colour.
 */
const wood = '#b9764a';
/** Without its doors. */
const Wardrobe = () => (
  <g transform="translate(348 62)">
    <Shadow at={[78, 238]} radius={92} height={30} />
    <path d="M14 222h16v16H14zM126 222h16v16h-16z" fill={darker(wood, 0.4)} />
    <rect y="4" width="156" height="224" rx="8" fill={darker(wood, 0.28)} />
    <rect y="4" width="156" height="218" rx="8" fill={wood} />
    <rect x="-6" width="168" height="16" rx="6" fill={lighter(wood, 0.25)} />
    <rect x="12" y="22" width="132" height="184" rx="3" fill="#5a3424" />
    <path d="M14 36h128" stroke="#d8c9b4" stroke-width="5" />
    {[36, 60, 96, 122].map((x, index) => (
      <g>
        <path d={`M${x} 36v8l-13 9h26l-13-9`} fill="none" stroke="#d8c9b4" stroke-width="3" />
        <path d={`M${x - 13} 54h26l4 84h-34z`} fill={['#7b5aa0', '#a0506a', '#4f7a94', '#8a7a44'][index]} />
      </g>
    ))}
  </g>
);

/**
 * Covers the joint between the storeys. The upper room ends at 400 and the lower one begins at
 * 424, which would leave a gap of 24; this board runs from 396 to 428 and overlaps both by 4. It
 * has to be drawn after the rooms. Three layers of 32, 24 and 6 from the same top edge give the
 * shaded underside, the face and the bright rim.
 */
const Landing = () => (
  <g>
    <rect y="396" width="750" height="32" fill={darker('#c98a58', 0.35)} />
    <rect y="396" width="750" height="24" fill="#c98a58" />
    <rect y="396" width="750" height="6" fill="#eabb8a" />
    {[60, 210, 360, 510, 660].map(x => (
      <path d={`M${x} 404v14`} stroke={darker('#c98a58', 0.25)} stroke-width="3" />
    ))}
  </g>
);

/** Where the screen hangs. */
const Bracket = () => (
  <g>
    <rect x="213" y="500" width="40" height="40" rx="5" fill="#8b7a90" />
    <path d="M221 508l24 24M245 508l-24 24" stroke="#6c5c72" stroke-width="5" />
  </g>
);

/** Thirty people need room. */
const Pit = () => (
  <g transform="translate(285 848)">
    <path d="M-96-50H96l14 102h-220z" fill={darker('#f0a98f', 0.35)} />
    <path d="M-90-44H90l12 90h-204z" fill="#4a2a38" />
    <path d="M-90-44H90l2 14H-92z" fill="#2f1a26" />
  </g>
);

/** With a candle for each ten years. */
const Cake = () => (
  <g>
    <Shadow at={[690, 702]} radius={62} height={24} />
    <path d="M646 640h10l-4 62h-9zM724 640h10l3 62h-9z" fill={darker('#ee7d5e', 0.3)} />
    <rect x="632" y="626" width="116" height="18" rx="7" fill={darker('#ee7d5e', 0.2)} />
    <rect x="632" y="624" width="116" height="14" rx="7" fill="#ee7d5e" />
    <ellipse cx="690" cy="624" rx="50" ry="8" fill="#fffdf6" />
    <rect x="648" y="586" width="84" height="38" rx="8" fill="#fff1d6" />
    <path
      d="M648 596q0-10 10-10h64q10 0 10 10v8q-7 10-14 0-7 12-14 0-7 10-14 0-7 12-14 0-7 10-14 0-7 8-14 0z"
      fill="#ef6f9c"
    />
    <rect x="664" y="560" width="52" height="28" rx="7" fill="#fff1d6" />
    <path d="M664 568q0-8 8-8h36q8 0 8 8v4q-6 9-13 0-6 9-13 0-6 9-13 0-7 9-13 0z" fill="#ef6f9c" />
    {(['8', '0'] as const).map((digit, index) => (
      <Letters at={[679 + index * 22, 546]} size={30} fill="#d8382f" edge="#fff" edgeWidth={6}>
        {digit}
      </Letters>
    ))}
  </g>
);

/** Its upper end is on high phones only. */
const Roof = () => (
  <g>
    <rect y={-spare} width="750" height={spare} fill="#8fd3f4" />
    <Cloud x={120} y={-92} scale={0.5} colour="#ffffff" />
    <Cloud x={620} y={-104} scale={0.4} colour="#ffffff" />
    <rect x="548" y="-132" width="56" height="90" fill="#c9705a" />
    <rect x="540" y="-140" width="72" height="18" rx="4" fill="#e08a70" />
    <path d="M0 0L130-92H620L750 0z" fill="#d8604f" />
    {[0, 1, 2, 3].map(row => (
      <path
        d={`M${130 - row * 32} ${-70 + row * 23}${'q16 20 32 0'.repeat(Math.round((490 + row * 64) / 32))}`}
        fill="none"
        stroke="#b84a3d"
        stroke-width="5"
      />
    ))}
    <rect y="-12" width="750" height="16" fill="#fff6e8" />
  </g>
);

/** What the house stands on. */
const Ground = () => (
  <g transform={`translate(0 ${field.height})`}>
    <rect width="750" height={spare} fill="#9a6a48" />
    <rect width="750" height="22" fill="#d9c8b4" />
    <rect y="20" width="750" height="6" fill="#3a2010" opacity=".2" />
    {[
      [80, 70, 26],
      [230, 104, 18],
      [420, 62, 20],
      [560, 108, 28],
      [690, 60, 16],
    ].map(([x, y, r]) => (
      <ellipse cx={x} cy={y} rx={r} ry={r! * 0.6} fill="#7f5338" />
    ))}
    <Prop art="bone" at={[330, 84]} size={54} turn={-20} />
  </g>
);

/**
 * The order is the depth: rooms first, then the lamp, then the landing over its upper end, then
 * what stands in front. The lower room takes what the field has left under below, so it ends where
 * Ground begins. Lamp, bracket, pit and cake are placed from the top of the scene and do not move
 * along when below changes. Roof lies above y 0 and widens downwards: row 2 starts at 66 and gets
 * 618 / 32, rounded to 19, waves of 32.
 */
export const house = scene(
  <g>
    <Roof />
    <Ground />
    <Room place={upstairs} width={750} height={400} horizon={0.66}>
      <Toilet />
      <Window />
      <Wardrobe />
      <Prop art="framed-picture" at={[634, 100]} size={104} />
      <Prop art="sofa" stands={[634, 352]} size={[220, 130]} colour="#5fb7a5" />
      <Prop art="rug" at={[404, 352]} size={[190, 54]} colour="#ef8fa8" />
      <Prop art="bedside-table" stands={[262, 354]} size={[92, 84]} colour="#c98a58" />
    </Room>
    <g transform={`translate(0 ${below})`}>
      <Room place={downstairs} width={750} height={field.height - below} horizon={0.52} />
    </g>
    <Prop art="ceiling-lamp" at={[400, 462]} size={[84, 76]} colour="#ef6f9c" />
    <Landing />
    <Bracket />
    <Pit />
    <Cake />
  </g>,
);
