/** A table that can turn, and a sea with stars in it. */
import { darker, Glow, lighter, type Picture, Prop, picture, Room, Shadow, scene } from '#art';

const cloth = '#c93a4c';

const diningRoom = scene(
  <Room place="living-room" horizon={0.66}>
    <Prop art="window-night" at={[375, 170]} size={[250, 250]} />
    <Prop art="potted-plant" stands={[66, 690]} size={170} />
    <Prop art="bouquet" at={[684, 560]} size={100} />
    <Prop art="vase" stands={[684, 694]} size={[90, 130]} />
  </Room>,
);

/** Stands before those who sit at it. */
const table = picture(
  640,
  380,
  <g transform="translate(320 110)">
    <Shadow at={[0, 236]} radius={270} height={60} />
    <path d="M-300 0q-4 130 24 214 138 50 276 50t276-50q28-84 24-214z" fill={darker(cloth, 0.16)} />
    {[-210, -120, -20, 90, 190].map(x => (
      <path d={`M${x} 60q10 90 ${-x * 0.05 - 4} 186h34q8-90-6-186z`} fill={darker(cloth, 0.3)} opacity=".5" />
    ))}
    <ellipse rx="302" ry="98" fill={lighter(cloth, 0.12)} />
    <ellipse rx="284" ry="89" fill="none" stroke="#f7c7a8" stroke-width="5" stroke-dasharray="14 10" />
  </g>,
);

const turntable = picture(
  460,
  150,
  <g transform="translate(230 70)">
    <ellipse cy="12" rx="222" ry="64" fill="#3a1420" opacity=".35" />
    <ellipse cy="6" rx="222" ry="64" fill="#8fb3c4" />
    <ellipse rx="222" ry="64" fill="#cfe6ee" />
    <path d="M-190-20Q-90-62 60-56-90-40-150 10z" fill="#ffffff" opacity=".6" />
  </g>,
);

/** The one with something in it that has not quite dissolved. */
const doctored = picture(
  100,
  130,
  <g>
    <Prop art="wine-glass" at={[50, 80]} size={98} />
    {[
      [44, 62, 6],
      [58, 52, 7],
      [46, 36, 8],
      [60, 20, 6],
      [44, 10, 5],
    ].map(([x, y, r]) => (
      <g>
        <circle cx={x} cy={y} r={r} fill="#d9b8ff" opacity=".85" />
        <circle cx={x! - 2} cy={y! - 2} r={r! / 3} fill="#ffffff" />
      </g>
    ))}
  </g>,
);

/** Scattered, and the same each time. */
const scatter = (index: number) => {
  const value = Math.sin(index * 127.1) * 43758.5;
  return value - Math.floor(value);
};
const stars = Array.from({ length: 80 }, (_, i) => ({
  x: scatter(i) * 750,
  y: 290 + scatter(i + 100) * 640,
  r: 2 + scatter(i + 200) * 4,
}));

/** What he had promised her. */
export const sea = scene(
  <g>
    <defs>
      <linearGradient id="deep" x2="0" y2="1">
        <stop stop-color="#2b6fa8" />
        <stop offset=".4" stop-color="#173f78" />
        <stop offset="1" stop-color="#0d1f4a" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="1210" fill="#141d44" />
    <Glow at={[590, 20]} radius={220} colour="#dfe9ff" strength={0.5} />
    <circle cx="590" cy="20" r="42" fill="#f6f1d8" />
    <path d={`M0 176${'q47-22 94 0t94 0'.repeat(4)}V1065H0z`} fill="url(#deep)" />
    <path
      d={`M0 176${'q47-22 94 0t94 0'.repeat(4)}`}
      fill="none"
      stroke="#a9d8f2"
      stroke-width="6"
      stroke-dasharray="70 40"
    />
    {stars.map(({ x, y, r }) => (
      <g>
        <circle cx={x} cy={y} r={r * 2.6} fill="#7fe3ff" opacity=".16" />
        <circle cx={x} cy={y} r={r} fill="#c9f6ff" />
      </g>
    ))}
    <path d="M0 900q120-50 260-14t260-8 230-6v193H0z" fill="#0b1736" />
    <Prop art="coral" at={[100, 900]} size={130} tint="#16305f" tinted={0.5} />
    <Prop art="coral" at={[664, 890]} size={110} tint="#16305f" tinted={0.5} />
    <Prop art="spiral-shell" at={[250, 924]} size={60} tint="#16305f" tinted={0.35} />
  </g>,
);

/** One came back in it. */
const boat = picture(
  250,
  170,
  <g>
    <Prop art="motor-boat" at={[130, 104]} size={230} tint="#101a3c" tinted={0.72} />
    <g fill="#101a3c">
      <circle cx="104" cy="44" r="17" />
      <path d="M78 104q0-44 26-44t26 44z" />
    </g>
  </g>,
);

export const ends = {
  'image/dining-room': diningRoom,
  'image/table': table,
  'image/turntable': turntable,
  'image/doctored': doctored,
  'image/sea': sea,
  'image/boat': boat,
} satisfies Record<string, Picture>;
