/** The way to breakfast, past a pane that somebody knocks at. */
import { Card, darker, Letters, type Picture, picture, Room, scene } from '#art';

const hall = scene(
  <Room place="ward" horizon={0.66}>
    <rect x="46" y="-90" width="300" height="34" rx="10" fill="#ffffff" />
    <rect x="410" y="-90" width="300" height="34" rx="10" fill="#ffffff" />
    <rect x="30" y="108" width="372" height="334" rx="14" fill="#7fa9a6" />
    <rect x="20" y="440" width="392" height="24" rx="8" fill="#b7d3cf" />
    <g transform="translate(604 118)">
      <rect x="-104" y="-42" width="208" height="80" rx="12" fill="#3f8f6c" />
      <Letters at={[-22, -2]} size={46} fill="#ffffff">
        食堂
      </Letters>
      <path d="M50-2h34M70-18l16 16-16 16" fill="none" stroke="#ffffff" stroke-width="8" stroke-linecap="round" />
    </g>
    <ellipse cx="604" cy="616" rx="150" ry="18" fill="#2a1020" opacity=".14" />
    <path d="M0 700h750M0 800h750" stroke="#b4c6c1" stroke-width="4" />
  </Room>,
);

/** Behind it lies another corridor. */
const clear = picture(
  340,
  302,
  <g>
    <rect width="340" height="302" rx="6" fill="#d8efe6" />
    <path d="M0 230h340v72H0z" fill="#9fc7bd" />
    <rect x="250" y="60" width="70" height="170" fill="#86b5aa" />
    <rect x="268" y="84" width="34" height="44" fill="#e9fbff" />
  </g>,
);

const drops = Array.from({ length: 16 }, (_, i) => ({ x: 16 + ((i * 83) % 310), y: 20 + ((i * 47) % 190) }));

const fog = picture(
  340,
  302,
  <g>
    <rect width="340" height="302" rx="6" fill="#e6eff0" />
    <ellipse cx="170" cy="190" rx="74" ry="120" fill="#b4c6cb" opacity=".7" />
    <circle cx="170" cy="104" r="52" fill="#aab9c2" opacity=".7" />
    {drops.map(({ x, y }) => (
      <path d={`M${x} ${y}v${20 + (x % 34)}`} stroke="#ffffff" stroke-width="5" stroke-linecap="round" opacity=".8" />
    ))}
    <g fill="#9fb3bc" transform="translate(250 120) rotate(12)">
      <path d="M-22 6q-6 40 22 42t26-42q-24-14-48 0z" />
      {[-24, -9, 7, 21].map((x, i) => (
        <rect x={x - 6} y={[-26, -40, -40, -28][i]!} width="12" height="42" rx="6" />
      ))}
      <rect x="24" y="8" width="12" height="34" rx="6" transform="rotate(-42 30 24)" />
    </g>
  </g>,
);

/** For emergencies; whoever needs it breaks a pane. */
const hammerBox = picture(
  130,
  170,
  <g>
    <Card size={[126, 164]} radius={12} fill="#d8504a" />
    <rect x="12" y="44" width="102" height="108" rx="6" fill={darker('#d8504a', 0.5)} />
    <Letters at={[63, 23]} size={27} fill="#ffffff">
      安全锤
    </Letters>
  </g>,
);

const bin = picture(
  130,
  170,
  <g>
    <ellipse cx="65" cy="158" rx="62" ry="12" fill="#2a1020" opacity=".2" />
    <path d="M14 40h102l-10 118q-40 10-82 0z" fill="#6f8fa8" />
    <path d="M36 60l6 86M65 60v88M94 60l-6 86" stroke={darker('#6f8fa8', 0.2)} stroke-width="7" />
    <ellipse cx="65" cy="40" rx="56" ry="14" fill={darker('#6f8fa8', 0.44)} />
    <path d="M40 40l-8-30 34-8 30 12-4 28q-26 8-52-2z" fill="#fffaf0" />
    <path d="M46 18l34-4M48 28l32-4" stroke="#b3a795" stroke-width="4" />
  </g>,
);

export const inHall = {
  'image/hall': hall,
  'image/clear': clear,
  'image/fog': fog,
  'image/hammer-box': hammerBox,
  'image/bin': bin,
} satisfies Record<string, Picture>;
