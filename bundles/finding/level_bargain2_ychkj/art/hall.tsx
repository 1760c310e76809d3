/** The concert, and the barn that it is in. */
import { darker, far, Glow, lighter, Prop, Shadow, scene } from '#art';

const Boards = ({ colour }: { colour: string }) => (
  <g>
    <path d="M0 396h750v60H0z" fill={colour} />
    <path d="M0 396h750v6H0z" fill={lighter(colour, 0.35)} />
    {[90, 190, 290, 460, 560, 660].map(x => (
      <path d={`M${x} 402L${375 + (x - 375) * 1.12} 456`} stroke={darker(colour, 0.2)} stroke-width="4" />
    ))}
  </g>
);

const Beam = ({ x, to, colour }: { x: number; to: number; colour: string }) => (
  <path d={`M${x - 16} 150h32L${to + 110} 440h-220z`} fill={colour} opacity=".2" />
);

const folds = Array.from({ length: 13 }, (_, i) => i * 60);

/** The way to the best seat, under coloured light. */
const Aisle = () => (
  <g>
    <path d="M296 496h158l150 570H146z" fill="#8f2160" />
    <path d="M306 496h138l136 570H170z" fill="#b52a6e" />
    <path d="M296 496h10L170 1066h-24zM444 496h10l150 570h-24z" fill="#ffc23c" />
    <g fill="#8f2160" opacity=".5">
      {[600, 700, 820, 960].map((y, index) => (
        <path
          d={`M375 ${y}l${22 + index * 5} ${13 + index * 3}-${22 + index * 5} ${13 + index * 3}-${22 + index * 5}-${13 + index * 3}z`}
        />
      ))}
    </g>
    <ellipse cx="150" cy="790" rx="190" ry="62" fill="#7fe3ff" opacity=".16" />
    <ellipse cx="150" cy="790" rx="130" ry="40" fill="#7fe3ff" opacity=".16" />
    <ellipse cx="610" cy="810" rx="190" ry="62" fill="#ffe27a" opacity=".16" />
    <ellipse cx="610" cy="810" rx="130" ry="40" fill="#ffe27a" opacity=".16" />
  </g>
);

/** Backs of the chairs before us: nobody has come for them yet. */
const FreeSeats = () => (
  <g>
    {[-10, 122, 254, 496, 628, 760].map(x => (
      <g transform={`translate(${x} 900)`}>
        <path d="M-60 180V36Q-60 0-24 0h48q36 0 36 36v144z" fill="#24104a" />
        <path d="M-50 180V40q0-30 30-30h40q30 0 30 30v140z" fill="#54216f" />
        <path d="M-42 40q2-22 24-22h36q18 0 22 14-40-10-82 8z" fill="#8a3f9e" />
        <circle cy="62" r="15" fill="#ffc23c" opacity=".85" />
      </g>
    ))}
  </g>
);

/** Velvet, lights and a thousand seats. */
export const hall = scene(
  <g>
    <defs>
      <linearGradient id="dusk" x2="0" y2="1">
        <stop stop-color="#2a1457" />
        <stop offset="1" stop-color="#7a2f9c" />
      </linearGradient>
      <linearGradient id="floor" x2="0" y2="1">
        <stop stop-color="#5a2c8c" />
        <stop offset="1" stop-color="#24104a" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="560" fill="url(#dusk)" />
    {folds.map(x => (
      <path d={`M${x} -145h26v545h-30z`} fill="#ffffff" opacity=".06" />
    ))}
    <path d={`M0-145h750v56${'q-46.9 60-93.75 0'.repeat(8)}z`} fill="#b52a6e" />
    <path d={`M750-89${'q-46.9 60-93.75 0'.repeat(8)}`} fill="none" stroke="#ffc23c" stroke-width="8" />
    <Glow at={[375, 300]} radius={360} colour="#ff7ad9" strength={0.55} />
    <path d="M30 70h690" stroke="#4c3a86" stroke-width="13" />
    <path d="M30 64h690" stroke="#8d76d6" stroke-width="5" />
    <Beam x={88} to={300} colour="#7fe3ff" />
    <Beam x={662} to={450} colour="#ffe27a" />
    <Boards colour="#b0568c" />
    <path d="M0 452h750v44H0z" fill="#3a1b66" />
    {folds.map(x => (
      <circle cx={x + 15} cy="474" r="8" fill="#ffe27a" />
    ))}
    <rect y="496" width="750" height="570" fill="url(#floor)" />
    <path d="M0 640h750M0 820h750" stroke="#5a3389" stroke-width="5" opacity=".6" />
    <Aisle />
    <FreeSeats />
  </g>,
);

const Crack = ({ at: [x, y] }: { at: [number, number] }) => (
  <path
    d={`M${x} ${y}l14 26-10 18 18 30-8 20`}
    fill="none"
    stroke="#9a6a3a"
    stroke-width="6"
    stroke-linecap="round"
    stroke-linejoin="round"
  />
);

/** Where it grows already. */
const Rot = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M-38-34l30-12 34 10 14 28-10 34-34 14-30-12-10-30z" fill="#a9763f" />
    <path d="M-28-24l24-8 26 8 8 22-8 24-24 10-24-10-6-24z" fill="#7f5730" />
    <Prop art="mushroom" at={[-8, 4]} size={44} />
    <Prop art="seedling" at={[20, 14]} size={36} />
  </g>
);

/** Mud and straw: good for the air, says he. */
export const barn = far(
  scene(
    <g>
      <rect y="-145" width="750" height="560" fill="#d9ac6a" />
      <path d="M0 300q90-30 190 0t190 0 190 0 180-4v110H0z" fill="#c79553" />
      {[40, 150, 262, 470, 590, 700].map((x, i) => (
        <g stroke="#f0cf8a" stroke-width="5" stroke-linecap="round">
          <path
            d={`M${x} ${120 + (i % 3) * 70}l24 8M${x + 20} ${220 + (i % 2) * 60}l-20 12M${x - 12} ${20 + i * 22}l22-6`}
          />
        </g>
      ))}
      <Rot at={[200, 176]} />
      <Crack at={[520, 210]} />
      <Crack at={[140, 240]} />
      <path d="M0-145h750v40H0z" fill="#8a5a34" />
      <path d="M0-60h750v26H0z" fill="#8a5a34" />
      <path d="M110-145v130M640-145v130" stroke="#a9744a" stroke-width="26" />
      <path d="M0 60h750v18H0z" fill="#a9744a" />
      <path d="M0 60h750v6H0z" fill="#c8935c" />
      <Boards colour="#b98a58" />
      <path d="M0 452h750v44H0z" fill="#8a5f38" />
      {[20, 130, 240, 350, 460, 570, 680].map(x => (
        <Prop art="sheaf-of-rice" at={[x, 474]} size={46} />
      ))}
      <rect y="496" width="750" height="570" fill="#b98f5c" />
      <path d="M0 560q180-30 380 6t370-10v510H0z" fill="#a97f4e" />
      <Shadow at={[560, 900]} radius={40} />
      <Prop art="hatching-chick" stands={[560, 900]} size={64} />
    </g>,
  ),
);
