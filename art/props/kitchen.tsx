/*
 * Draws the furniture and machines of a kitchen as SVG. Each entry pairs a box size and a default
 * colour with a `draw` that paints from the colour it is handed, making edges and shadows of it
 * with `darker` and `lighter`, while details such as glass and buttons keep fixed colours. Later
 * shapes cover earlier ones, so the order inside a `draw` is the order of depth. `drawnProps`
 * spreads the entries among other groups, so their names must not recur there.
 */
import { darker, lighter } from '../palette.ts';
import { Block, Front, Handle } from './shapes.tsx';

export const kitchenThings = {
  'kitchen-counter': {
    width: 360,
    height: 200,
    colour: '#f2b768',
    // Fronts are 104 wide at steps of 114, which leaves gaps of 10. The third door has its handle
    // at the left (242 + 16 = 258), the others at the right (128 + 88 = 216), so the last two look
    // like a pair. The worktop comes last to cover the body's upper edge.
    draw: (colour: string) => (
      <g>
        <rect x="8" y="184" width="344" height="16" fill={darker(colour, 0.55)} />
        <Block x={4} y={16} width={352} height={172} colour={colour} radius={4} />
        {[14, 128, 242].map((x, i) => (
          <g>
            <Front x={x} y={32} width={104} height={36} colour={colour} />
            <Front x={x} y={74} width={104} height={104} colour={colour} />
            <Handle x={x + 52} y={50} />
            <Handle x={i === 2 ? x + 16 : x + 88} y={104} long />
          </g>
        ))}
        <Block x={0} y={4} width={360} height={20} colour="#e9e3da" radius={5} />
      </g>
    ),
  },
  'kitchen-sink': {
    width: 200,
    height: 250,
    colour: '#f2b768',
    // The tap is two nearly equal curves, 11 wide and dark, then 5 wide and light, which together
    // read as a round pipe; its foot goes under the worktop painted later. The basin ends at 60 +
    // 26 + 14 = 100, above the doors that start at 112.
    draw: (colour: string) => (
      <g>
        <path d="M96 54V26q0-20 22-20t22 18v10" fill="none" stroke="#97a7b2" stroke-width="11" stroke-linecap="round" />
        <path d="M94 54V26q0-20 22-20t22 18v6" fill="none" stroke="#d3dee5" stroke-width="5" stroke-linecap="round" />
        <rect x="8" y="234" width="184" height="16" fill={darker(colour, 0.55)} />
        <Block x={4} y={66} width={192} height={172} colour={colour} radius={4} />
        <Front x={14} y={112} width={84} height={116} colour={colour} />
        <Front x={102} y={112} width={84} height={116} colour={colour} />
        <Handle x={86} y={150} long />
        <Handle x={114} y={150} long />
        <Block x={0} y={54} width={200} height={20} colour="#e9e3da" radius={5} />
        <path d="M22 60h156v26q0 14-14 14H36q-14 0-14-14z" fill="#aebcc6" />
        <path d="M28 60h144v22q0 12-12 12H40q-12 0-12-12z" fill="#d8e2e8" />
      </g>
    ),
  },
  'wall-cabinet': {
    width: 300,
    height: 130,
    colour: '#f2b768',
    // Doors of 92 at steps of 96 leave 4 between them. Handles sit 14 from a door's edge, at the
    // left on the third and at the right on the others.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={300} height={130} colour={colour} radius={6} />
        {[8, 104, 200].map((x, i) => (
          <g>
            <Front x={x} y={10} width={92} height={106} colour={colour} />
            <Handle x={i === 2 ? x + 14 : x + 78} y={88} long />
          </g>
        ))}
      </g>
    ),
  },
  fridge: {
    width: 170,
    height: 350,
    colour: '#d7e7ee',
    // The note and its writing are turned by the same -5 degrees about the note's middle, 56 + 20
    // = 76 and 154 + 24 = 178, so the three must move together.
    draw: (colour: string) => (
      <g>
        <rect x="14" y="336" width="142" height="14" fill="#5a6870" />
        <Block x={0} y={0} width={170} height={342} colour={colour} radius={18} />
        <path d="M0 118h170v5H0z" fill={darker(colour, 0.3)} />
        <path d="M14 16h14v88H14zM14 138h14v170H14z" fill="#fff" opacity=".6" />
        <rect x="138" y="52" width="10" height="50" rx="5" fill={darker(colour, 0.4)} />
        <rect x="138" y="140" width="10" height="74" rx="5" fill={darker(colour, 0.4)} />
        <rect x="56" y="154" width="40" height="48" rx="2" fill="#ffe58a" transform="rotate(-5 76 178)" />
        <path d="M62 168h26M62 178h26M62 188h16" stroke="#b58a3a" stroke-width="3" transform="rotate(-5 76 178)" />
        <circle cx="74" cy="154" r="6" fill="#ee5f5b" />
      </g>
    ),
  },
  stove: {
    width: 180,
    height: 220,
    colour: '#e8ebee',
    // Burners are painted before the body, which hides their lowest 2 units. The glints are shaped
    // to end at the window's edges, 26 to 154 by 98 to 178, since nothing clips them.
    draw: (colour: string) => (
      <g>
        <path d="M30 20q0-8 10-8h30q10 0 10 8z" fill="#4a5058" />
        <path d="M100 20q0-8 10-8h30q10 0 10 8z" fill="#4a5058" />
        <Block x={0} y={18} width={180} height={196} colour={colour} radius={8} />
        <rect x="8" y="28" width="164" height="34" rx="5" fill={darker(colour, 0.1)} />
        {[30, 62, 118, 150].map(x => (
          <g>
            <circle cx={x} cy="45" r="11" fill="#4a5058" />
            <rect x={x - 2} y="35" width="4" height="11" rx="2" fill="#fff" />
          </g>
        ))}
        <rect x="14" y="76" width="152" height="116" rx="10" fill="#3c424b" />
        <rect x="26" y="98" width="128" height="80" rx="6" fill="#5b4036" />
        <path d="M26 150l52-52h30l-80 80h-2zM90 178l64-64v16l-48 48z" fill="#fff" opacity=".1" />
        <rect x="26" y="82" width="128" height="8" rx="4" fill="#c9d0d6" />
      </g>
    ),
  },
  'cooker-hood': {
    width: 200,
    height: 150,
    colour: '#cfd8de',
    // The parts overlap so that no gap shows: the flare starts at 78 and the chimney ends at 84,
    // the bar starts at 122 and the flare ends at 126.
    draw: (colour: string) => (
      <g>
        <Block x={70} y={0} width={60} height={84} colour={colour} radius={2} />
        <path d="M66 78h68l62 48H4z" fill={lighter(colour, 0.2)} />
        <path d="M66 78h26l-44 48H4z" fill="#fff" opacity=".5" />
        <Block x={0} y={122} width={200} height={26} colour={darker(colour, 0.08)} radius={5} />
        <circle cx="160" cy="134" r="5" fill="#5cc46a" />
        <circle cx="176" cy="134" r="5" fill="#ee5f5b" />
      </g>
    ),
  },
  microwave: {
    width: 150,
    height: 92,
    colour: '#f08a6c',
    // The glint's lower left corner follows the window's radius of 8, so a new radius needs a new
    // path.
    draw: (colour: string) => (
      <g>
        <rect x="12" y="84" width="20" height="8" fill="#4a4038" />
        <rect x="118" y="84" width="20" height="8" fill="#4a4038" />
        <Block x={0} y={0} width={150} height={88} colour={colour} radius={12} />
        <rect x="12" y="14" width="90" height="58" rx="8" fill="#3c424b" />
        <path d="M12 56l42-42h20L22 72h-2q-8 0-8-8z" fill="#fff" opacity=".14" />
        <rect x="112" y="16" width="28" height="14" rx="3" fill="#b9f0c4" />
        <g fill="#fff" opacity=".85">
          <circle cx="119" cy="42" r="4" />
          <circle cx="133" cy="42" r="4" />
          <circle cx="119" cy="56" r="4" />
          <circle cx="133" cy="56" r="4" />
        </g>
      </g>
    ),
  },
  'rice-cooker': {
    width: 110,
    height: 96,
    colour: '#fff3ea',
    // The colour reaches just the pot. In the lid, `t` mirrors the first curve's control point, so
    // the right half matches the left.
    draw: (colour: string) => (
      <g>
        <path d="M4 40h102l-6 42q-2 14-16 14H26q-14 0-16-14z" fill={darker(colour, 0.14)} />
        <path d="M4 40h102l-5 34H9z" fill={colour} />
        <path d="M8 40q4-34 47-34t47 34z" fill="#ee8f8a" />
        <path d="M18 34q8-20 30-22-16 8-20 22z" fill="#fff" opacity=".5" />
        <rect x="42" y="2" width="26" height="9" rx="4" fill="#b8605c" />
        <rect x="38" y="52" width="34" height="24" rx="7" fill="#5b4a44" />
        <circle cx="55" cy="64" r="6" fill="#ffc23c" />
      </g>
    ),
  },
};
