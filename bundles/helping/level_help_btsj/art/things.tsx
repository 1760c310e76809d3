/** What keeps her awake, and what helps against it. */
import { darker, lighter, Person, type Picture, picture } from '#art';

const cotton = '#f5a3b8';
const skin = '#f4c9a8';
const wood = '#d98e6a';

/** Covers her from the chest down. */
const quilt = picture(
  480,
  260,
  <g>
    <path d="M34 20Q240-6 446 20 474 120 478 236 240 268 2 236 6 120 34 20z" fill={darker(cotton, 0.22)} />
    <path d="M34 16Q240-10 446 16 474 116 476 226 240 256 4 226 6 116 34 16z" fill={cotton} />
    <path d="M34 16Q240-10 446 16l8 44Q240 34 26 60z" fill="#fff6ee" />
    <path d="M26 60Q240 34 454 60" fill="none" stroke="#ecd6dc" stroke-width="6" />
    <path
      d="M142 52q-14 90-16 180M240 46v194M338 52q14 90 16 180M18 112q222-26 444 0M10 172q230-26 460 0"
      fill="none"
      stroke={darker(cotton, 0.12)}
      stroke-width="5"
    />
    {[
      [82, 92],
      [190, 84],
      [292, 84],
      [400, 92],
      [70, 148],
      [184, 140],
      [298, 140],
      [412, 148],
      [64, 206],
      [180, 200],
      [300, 200],
      [418, 206],
    ].map(([x, y]) => (
      <path d="M0-4q7-9 13-1 4 9-13 19-17-10-13-19 6-8 13 1z" transform={`translate(${x} ${y})`} fill="#fff0f3" />
    ))}
  </g>,
);

const bedFoot = picture(
  470,
  92,
  <g>
    <path d="M22 76h30v16H22zM418 76h30v16h-30z" fill={darker(wood, 0.4)} />
    <rect x="0" y="10" width="470" height="70" rx="16" fill={darker(wood, 0.26)} />
    <rect x="0" y="4" width="470" height="68" rx="16" fill={wood} />
    <rect x="18" y="20" width="434" height="38" rx="10" fill={darker(wood, 0.1)} />
    <rect x="10" y="6" width="450" height="7" rx="3.5" fill={lighter(wood, 0.4)} />
  </g>,
);

const Toes = ({ x, turn }: { x: number; turn: number }) => (
  <g transform={`translate(${x} 66) rotate(${turn})`}>
    {[
      [-19, -42, 8],
      [-7, -49, 7],
      [4, -50, 7],
      [14, -46, 6],
      [22, -39, 6],
    ].map(([cx, cy, r]) => (
      <circle cx={turn < 0 ? -cx! : cx} cy={cy} r={r} fill={skin} />
    ))}
    <path d="M-25-34Q0-48 26-32 28 0 20 30H-20Q-28 0-25-34z" fill={skin} />
    <ellipse cy="-18" rx="17" ry="9" fill="#f7b79c" />
    <ellipse cy="20" rx="12" ry="9" fill="#f7b79c" />
  </g>
);

const Bite = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <circle r="8" fill="#ee5f5b" opacity=".45" />
    <circle r="4.5" fill="#e2403c" />
  </g>
);

/** Two soles that look out from under the quilt. */
const feet = (isBitten: boolean) =>
  picture(
    130,
    104,
    <g>
      <Toes x={36} turn={-8} />
      <Toes x={94} turn={8} />
      {isBitten && (
        <g>
          <Bite at={[30, 76]} />
          <Bite at={[100, 50]} />
          <Bite at={[88, 84]} />
          <Bite at={[48, 46]} />
        </g>
      )}
    </g>,
  );

const Calf = ({ x, turn }: { x: number; turn: number }) => (
  <g transform={`translate(${x} 0) rotate(${turn})`}>
    <path d="M-21-6H21Q24 50 15 108H-15Q-24 50-21-6z" fill={skin} />
    <path d="M-17 100H17q8 26 6 38-2 12-23 12t-23-12q-2-12 6-38z" fill={lighter(skin, 0.06)} />
    <path d="M-13 146v-9M-4 149v-10M5 149v-10M14 146v-9" stroke={darker(skin, 0.2)} stroke-width="3" />
  </g>
);

/** Out of the bed, where everybody who buzzes finds them. */
const legs = picture(
  150,
  156,
  <g>
    <Calf x={44} turn={5} />
    <Calf x={106} turn={-5} />
    <Bite at={[40, 44]} />
    <Bite at={[104, 72]} />
    <Bite at={[112, 30]} />
    <Bite at={[34, 92]} />
    <path d="M2 22Q8-4 44 2q30-8 62 0 38-6 42 20-16 10-40 2-32 12-64 0-24 8-42-2z" fill={darker(cotton, 0.16)} />
    <path d="M2 16Q10-6 44 0q30-8 62 0 36-4 42 16-18 8-40 0-32 12-64 0-24 8-42 0z" fill={cotton} />
  </g>,
);

const Spiral = ({ colour }: { colour: string }) => (
  <path
    d="M60 40c10-6 22 0 20 8s-22 12-36 6-16-22 4-30 52-4 56 14-18 32-52 32-50-20-46-36"
    fill="none"
    stroke={colour}
    stroke-width="10"
    stroke-linecap="round"
  />
);

const coil = picture(
  128,
  104,
  <g>
    <ellipse cx="62" cy="92" rx="56" ry="11" fill="#2a1f4a" opacity=".22" />
    <ellipse cx="62" cy="86" rx="54" ry="14" fill="#8d97a8" />
    <ellipse cx="62" cy="82" rx="54" ry="14" fill="#c9d1dc" />
    <path d="M60 82V48" stroke="#8d97a8" stroke-width="6" />
    <g transform="translate(0 4)">
      <Spiral colour="#2f6b48" />
    </g>
    <Spiral colour="#4f9f6c" />
  </g>,
);

/** Egg boxes of foam, over the whole wall. */
const foam = picture(
  400,
  262,
  <g>
    <rect y="6" width="400" height="256" rx="14" fill="#3a3358" opacity=".3" />
    <rect width="400" height="254" rx="14" fill="#c99a2e" />
    {Array.from({ length: 40 }, (_, i) => {
      const [x, y] = [(i % 8) * 49 + 4, Math.floor(i / 8) * 49 + 5];
      return (
        <g transform={`translate(${x} ${y})`}>
          <rect width="46" height="46" rx="13" fill="#e9b83f" />
          <path d="M8 26q2-16 18-18" fill="none" stroke="#ffe28a" stroke-width="7" stroke-linecap="round" />
          <circle cx="29" cy="30" r="6" fill="#c99a2e" />
        </g>
      );
    })}
  </g>,
);

/** Somebody with spread arms went through here. */
const ceilingHole = picture(
  230,
  124,
  <g>
    <path
      d="M96 6q20-10 38 0 12 14 2 30l52-18 30-4 6 16-26 14-48 22 2 26 26 26-24 6-36-14-36 14-26-6 28-26 2-26-50-20-28-16 6-16 32 4 52 18q-14-16-2-30z"
      fill="#b9a990"
    />
    <path
      d="M100 14q16-8 30 0 8 12-2 28l2 6 58-20 20-2-18 12-54 24 2 30 18 18-36-12-38 12 20-18 2-30-54-22-22-14 24 2 56 20 2-6q-18-16-10-28z"
      fill="#26306a"
    />
    <circle cx="76" cy="46" r="2.5" fill="#fff" />
    <circle cx="140" cy="92" r="2.5" fill="#fff" />
    <circle cx="114" cy="32" r="3" fill="#ffe9a8" />
  </g>,
);

const BREACH =
  'M34 120l24-44-10-24 44-6 30-24 42 20 44-18 26 26 48 8-8 38 28 30-26 28 8 34-46 4-26 28-42-14-52 14-30-26-46-6 6-36z';

/** Behind it somebody has waited for a fourth player. */
const wallHole = picture(
  330,
  236,
  <g>
    <defs>
      <clipPath id="breach">
        <path d={BREACH} />
      </clipPath>
    </defs>
    <path
      d="M14 120L42 70 30 40l54-6 34-28 44 20 50-20 30 30 60 8-12 44 34 36-30 34 10 44-54 4-30 34-48-16-56 16-34-30-56-6 6-44z"
      fill="#8e8aa8"
    />
    <path d={BREACH} fill="#ffdf9c" />
    <g clip-path="url(#breach)">
      <Person look="auntie" does={['wave', 'happy']} seconds={0.3} height={250} at={[112, 300]} />
      <Person look="oldMan" does="happy" height={236} at={[226, 306]} />
      <path d="M40 168h250l20 30H24z" fill="#2f8f66" />
      <path d="M24 196h290v50H24z" fill="#8a5a3a" />
      {[64, 94, 124, 154, 184, 214, 244].map(x => (
        <g>
          <rect x={x} y="156" width="24" height="30" rx="4" fill="#4fae82" />
          <rect x={x} y="154" width="24" height="25" rx="4" fill="#fffaf0" />
        </g>
      ))}
    </g>
  </g>,
);

const shout = picture(
  260,
  150,
  <g>
    <path
      d="M12 74l26-16-14-26 38 2 8-26 34 16 26-20 22 20 34-16 8 26 38-4-12 26 34 18-32 18 16 26-40-2-8 24-34-14-18 30-10-28-28 12-10-24-38 4 14-28z"
      fill="#4b4a72"
    />
    <path
      d="M24 74l24-14-12-20 32 2 8-22 32 14 22-16 20 16 32-14 8 22 32-4-10 22 28 14-28 16 14 20-34-2-8 20-32-12-16 24-8-24-28 12-10-20-32 2 12-22z"
      fill="#fffaf0"
    />
  </g>,
);

/** What is left of the chair. */
const spring = picture(
  90,
  130,
  <g fill="none" stroke-linecap="round">
    <path d="M12 122h66L12 102h66L14 82h62L16 62h58L18 42h54L22 26h46" stroke="#6d7588" stroke-width="11" />
    <path d="M12 120h66L12 100h66L14 80h62L16 60h58L18 40h54L22 24h46" stroke="#c3cad6" stroke-width="6" />
    <rect x="10" y="6" width="70" height="16" rx="8" fill="#e2515c" />
  </g>,
);

export const things: Record<string, Picture> = {
  'image/quilt': quilt,
  'image/bed-foot': bedFoot,
  'image/bitten-feet': feet(true),
  'image/feet': feet(false),
  'image/legs': legs,
  'image/coil': coil,
  'image/foam': foam,
  'image/ceiling-hole': ceilingHole,
  'image/wall-hole': wallHole,
  'image/shout': shout,
  'image/spring': spring,
};
