/** The guard's room, and what he can see from there. */
import {
  Card,
  Cropped,
  darker,
  Letters,
  lighter,
  Person,
  type Picture,
  Prop,
  picture,
  Room,
  Shadow,
  scene,
} from '#art';
import { doll } from './people.ts';

const steel = '#8b95a8';

const Sign = ({
  at: [x, y],
  width = 150,
  children,
}: {
  at: readonly [number, number];
  width?: number;
  children: string;
}) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x={-width / 2} y="-34" width={width} height="68" rx="9" fill="#2f6a8c" />
    <rect
      x={6 - width / 2}
      y="-28"
      width={width - 12}
      height="56"
      rx="6"
      fill="none"
      stroke="#cfe9f4"
      stroke-width="4"
    />
    <Letters at={[0, 1]} size={34} fill="#ffffff">
      {children}
    </Letters>
  </g>
);

// ---- where the monitors lead

export const storage: Picture = scene(
  <Room place="cellar">
    <path d="M375-145v75" stroke="#5d6673" stroke-width="5" />
    <Prop art="bare-bulb" at={[375, 20]} />
    <Prop art="wooden-door" stands={[606, 630]} size={[200, 370]} />
    <Prop art="display-shelf" stands={[110, 620]} />
    <Prop art="brick-pile" stands={[432, 642]} size={140} />
    <Prop art="paint-bucket" stands={[696, 700]} size={84} />
  </Room>,
);

export const corridor: Picture = scene(
  <Room place="hotel">
    <Prop art="window-night" at={[375, 290]} size={[300, 330]} />
    <Sign at={[640, 130]}>3楼</Sign>
    <Prop art="bedside-table" stands={[640, 640]} />
  </Room>,
);

export const liftHall: Picture = scene(
  <Room place="office">
    <rect x="196" y="120" width="358" height="520" rx="8" fill={darker(steel, 0.3)} />
    <rect x="215" y="170" width="320" height="470" fill="#cbb79a" />
    <path d="M215 170h320l-40 40H255zM215 640h320l-40-40H255z" fill="#a58f72" />
    <path d="M215 170l40 40v390l-40 40zM535 170l-40 40v390l40 40z" fill="#b8a384" />
    <Prop art="potted-plant" stands={[90, 690]} size={150} />
  </Room>,
);

export const doorway: Picture = scene(
  <Room place="corridor">
    <Prop art="doormat" at={[375, 700]} size={[260, 80]} />
    <Prop art="fire-extinguisher" stands={[70, 640]} size={110} />
  </Room>,
);

const Her = ({ height, at }: { height: number; at: readonly [number, number] }) => (
  <Person look={doll} does={['wave', 'glad']} height={height} at={at} />
);

const Monitor = ({ x, y, number }: { x: number; y: number; number: number }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x="-164" y="-110" width="328" height="232" rx="18" fill="#2b3148" />
    <rect x="-158" y="-104" width="316" height="208" rx="14" fill="#414a68" />
    <rect x="-145" y="-90" width="290" height="180" rx="10" fill="#10142a" />
    <path d="M-130-76h90L-96 76h-34z" fill="#fff" opacity=".06" />
    <Letters at={[0, 111]} size={20} fill="#cfd8f0">
      {`${number}号`}
    </Letters>
  </g>
);

export const watchRoom: Picture = scene(
  <Room place="police" horizon={0.66}>
    <rect x="16" y="46" width="718" height="502" rx="20" fill="#1f2540" opacity=".5" />
    {[0, 1, 2, 3].map(i => (
      <Monitor x={199 + (i % 2) * 352} y={172 + Math.floor(i / 2) * 250} number={i + 1} />
    ))}
    <Shadow at={[375, 800]} radius={360} height={40} />
    <path d="M40 640h500v40H40zM60 680h26v130H60zM494 680h26v130h-26z" fill="#a9683f" />
    <path d="M40 640h500v12H40z" fill={lighter('#a9683f', 0.3)} />
    <Prop art="keyboard" at={[290, 622]} size={[150, 70]} />
    <Prop art="hot-beverage" at={[430, 606]} size={76} />
    <Prop art="wall-socket" at={[650, 730]} size={110} />
  </Room>,
);

const Plug = () => (
  <g>
    <path d="M-30 16h60v34q0 16-16 16h-28q-16 0-16-16z" fill="#c9781c" />
    <path d="M-30 10h60v34q0 16-16 16h-28q-16 0-16-16z" fill="#ffb52e" />
    <path d="M-18 22v18M0 22v18M18 22v18" stroke="#c9781c" stroke-width="6" stroke-linecap="round" />
  </g>
);

/** All screens hang on it. */
export const plugIn: Picture = picture(
  130,
  250,
  <g>
    <path d="M96 0q30 70-4 110-28 34-26 62" fill="none" stroke="#ffb52e" stroke-width="12" stroke-linecap="round" />
    <g transform="translate(65 160)">
      <Plug />
    </g>
  </g>,
);

export const plugOut: Picture = picture(
  210,
  110,
  <g>
    <Shadow at={[100, 92]} radius={90} />
    <path d="M206 4q-10 70-60 50t-74 14" fill="none" stroke="#ffb52e" stroke-width="12" stroke-linecap="round" />
    <g transform="translate(78 64) rotate(96)">
      <path d="M-12 60v26M12 60v26" stroke="#dfe6ec" stroke-width="9" stroke-linecap="round" />
      <Plug />
    </g>
  </g>,
);

export const note: Picture = picture(
  150,
  110,
  <g transform="rotate(-4 75 55)">
    <Card at={[5, 5]} size={[136, 92]} fill="#fff3a0" />
    <Letters at={[73, 34]} size={31} fill="#5b3a29">
      谁问都说
    </Letters>
    <Letters at={[73, 72]} size={40} fill="#d8434f">
      不行！
    </Letters>
  </g>,
);

// ---- what is wrong there

const crate = '#b07a4a';

export const crateShut: Picture = picture(
  220,
  200,
  <g>
    <Shadow at={[110, 188]} radius={106} />
    <rect x="8" y="20" width="204" height="168" rx="8" fill={crate} />
    <path d="M8 62h204M8 104h204M8 146h204" stroke={darker(crate, 0.25)} stroke-width="6" />
    <path d="M26 20v168M194 20v168" stroke={darker(crate, 0.15)} stroke-width="18" />
    <Letters at={[110, 84]} size={40} fill="#5a2f1c">
      易碎
    </Letters>
    <Prop art="doll" at={[110, 142]} size={64} />
  </g>,
);

export const crateOpen: Picture = picture(
  220,
  200,
  <g>
    <Shadow at={[110, 188]} radius={106} />
    <rect x="8" y="20" width="204" height="168" rx="8" fill={darker(crate, 0.2)} />
    <rect x="28" y="40" width="164" height="130" rx="6" fill={darker(crate, 0.6)} />
    <path d="M40 168q10-40 34-30 10-24 38-10 30-16 40 12 26 0 28 28z" fill="#e8c98a" />
    <Prop art="ribbon" at={[110, 128]} size={44} />
  </g>,
);

export const childsDrawing: Picture = picture(
  150,
  130,
  <g transform="rotate(3 75 65)">
    <rect x="6" y="6" width="138" height="118" fill="#fffdf0" />
    {[0, 1, 2, 3].map(i => (
      <rect x={18 + i * 28} y="18" width="24" height="20" fill="none" stroke="#4f86c4" stroke-width="4" />
    ))}
    <circle cx="56" cy="62" r="13" fill="none" stroke="#3a4466" stroke-width="5" />
    <path d="M56 75v26M38 86h36M56 101l-12 16M56 101l12 16M42 52h28" stroke="#3a4466" stroke-width="5" fill="none" />
    <circle cx="108" cy="72" r="10" fill="none" stroke="#e0557a" stroke-width="5" />
    <path d="M108 82l-14 26h28zM100 108v10M116 108v10" stroke="#e0557a" stroke-width="5" fill="none" />
  </g>,
);

export const steps: Picture = picture(
  170,
  110,
  <g fill="#c79a86">
    {[0, 1, 2, 3, 4].map(i => (
      <g transform={`translate(${18 + i * 33} ${84 - i * 13 - (i % 2) * 16}) rotate(50)`}>
        <ellipse rx="8" ry="12" />
        <circle cy="18" r="6" />
      </g>
    ))}
  </g>,
);

export const shoeInPot: Picture = picture(
  110,
  140,
  <g>
    <Shadow at={[55, 130]} radius={44} />
    <path d="M18 70h74l-10 60H28z" fill="#c9704a" />
    <rect x="12" y="62" width="86" height="18" rx="6" fill="#e08a5c" />
    <g transform="rotate(-66 56 40)">
      <Prop art="flat-shoe" at={[60, 38]} size={70} />
    </g>
  </g>,
);

/** Over the eyes of the portrait, as long as nobody looks. */
export const lids: Picture = picture(
  34,
  14,
  <g>
    <path d="M0 0h34v14H0z" fill="#f0c8a8" />
    <path d="M2 6q5 5 10 0M22 6q5 5 10 0" fill="none" stroke="#3a2010" stroke-width="2.5" stroke-linecap="round" />
  </g>,
);

export const puddles: Picture = picture(
  200,
  90,
  <g>
    {[
      [30, 24, 15],
      [74, 44, 19],
      [122, 34, 14],
      [160, 62, 24],
    ].map(([x, y, r]) => (
      <g>
        <ellipse cx={x} cy={y} rx={r} ry={r! * 0.55} fill="#7fc4ea" />
        <ellipse cx={x! - 4} cy={y! - 3} rx={r! * 0.4} ry={r! * 0.16} fill="#fff" opacity=".8" />
      </g>
    ))}
  </g>,
);

export const withRibbon: Picture = picture(
  110,
  150,
  <g>
    <Shadow at={[55, 140]} radius={40} />
    <Prop art="fire-extinguisher" at={[55, 80]} size={130} />
    <Prop art="ribbon" at={[60, 66]} size={60} />
  </g>,
);

export const outside: Picture = picture(230, 260, <Her height={270} at={[115, 300]} />);

export const floorNumber: Picture = picture(
  190,
  60,
  <g>
    <rect width="190" height="60" rx="9" fill="#1c2030" />
    <Letters at={[95, 31]} size={46} fill="#ff6a4d">
      7008
    </Letters>
  </g>,
);

export const buttons: Picture = picture(
  90,
  190,
  <g>
    <rect width="90" height="190" rx="12" fill={darker(steel, 0.1)} />
    <rect x="6" y="6" width="78" height="178" rx="9" fill={lighter(steel, 0.3)} />
    {[0, 1, 2, 3, 4, 5, 6, 7].map(i => (
      <circle
        cx={27 + (i % 2) * 36}
        cy={32 + Math.floor(i / 2) * 42}
        r="14"
        fill="#ffb43c"
        stroke="#fff3c4"
        stroke-width="5"
      />
    ))}
  </g>,
);

export const outOfUse: Picture = picture(
  150,
  130,
  <g>
    <rect width="150" height="130" rx="9" fill="#ffd02e" />
    <rect x="8" y="8" width="134" height="114" rx="6" fill="none" stroke="#23263a" stroke-width="5" />
    <Letters at={[75, 44]} size={36} fill="#23263a">
      停用
    </Letters>
    <Letters at={[75, 88]} size={30} fill="#23263a">
      三个月
    </Letters>
  </g>,
);

export const mirror: Picture = picture(
  150,
  200,
  <g>
    <rect width="150" height="200" rx="12" fill="#8a6a4a" />
    <rect x="8" y="8" width="134" height="184" rx="8" fill="#bcd8e4" />
    <Cropped at={[8, 8]} size={[134, 184]} radius={8}>
      <Her height={200} at={[75, 226]} />
      <path d="M20 8h40L8 120V40z" fill="#fff" opacity=".35" />
    </Cropped>
  </g>,
);

export const liftLeaf: Picture = picture(
  160,
  470,
  <g>
    <rect width="160" height="470" fill={steel} />
    <path d="M14 0h30v470H14zM60 0h10v470H60z" fill={lighter(steel, 0.45)} opacity=".7" />
    <path d="M0 0h5v470H0zM155 0h5v470h-5z" fill={darker(steel, 0.3)} />
  </g>,
);

export const plate: Picture = picture(
  190,
  80,
  <Sign at={[95, 40]} width={186}>
    监控室
  </Sign>,
);

export const taped: Picture = picture(
  150,
  130,
  <g>
    <Prop art="security-camera" at={[75, 60]} size={140} />
    <g transform="rotate(-18 34 74)">
      <rect x="2" y="58" width="70" height="30" fill="#ff9db4" />
      <Letters at={[37, 74]} size={22} fill="#ffffff">
        嘻嘻
      </Letters>
    </g>
  </g>,
);

export const writing: Picture = picture(
  180,
  150,
  <g transform="rotate(-5 90 75)">
    <Letters at={[90, 44]} size={56} fill="#d8436f">
      她怕
    </Letters>
    <Letters at={[90, 106]} size={60} fill="#d8436f">
      断电
    </Letters>
  </g>,
);
