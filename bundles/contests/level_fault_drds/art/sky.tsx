/** Where quarrels of the day are fought again: a bed on the clouds. */
import { Cloud, Disc, type Picture, Prop, picture, scene, sceneSize, spare } from '#art';

const specks = Array.from({ length: 46 }, (_, i) => ({
  x: (i * 0.618034 * sceneSize.width) % sceneSize.width,
  y: ((i * 97) % 89) * 8 - spare,
  radius: 1.4 + (i % 4) * 0.7,
}));

const Bank = ({ y, colour, shift }: { y: number; colour: string; shift: number }) => (
  <g>
    {[0, 1, 2, 3, 4, 5].map(i => (
      <Cloud x={i * 150 + shift} y={y + (i % 2) * 26} scale={1.9} colour={colour} />
    ))}
  </g>
);

export const sky = scene(
  <g>
    <defs>
      <linearGradient id="dream" x2="0" y2="1">
        <stop stop-color="#1c1c52" />
        <stop offset=".45" stop-color="#4d3f8f" />
        <stop offset=".8" stop-color="#c98bb8" />
      </linearGradient>
    </defs>
    <rect y={-spare} width={sceneSize.width} height={sceneSize.height} fill="url(#dream)" />
    <g fill="#fff" opacity=".7">
      {specks.map(({ x, y, radius }) => (
        <circle cx={x} cy={y} r={radius} />
      ))}
    </g>
    <Disc x={610} y={180} radius={58} colour="#ffe9a8" />
    <Bank y={640} colour="#a58ac9" shift={-40} />
    <Bank y={740} colour="#d8b9e0" shift={20} />
    <Prop art="double-bed" at={[196, 700]} size={[380, 220]} />
    <Bank y={850} colour="#f6e4f4" shift={-30} />
    <rect y="900" width="750" height="170" fill="#f6e4f4" />
    <rect y="1010" width="750" height="60" fill="#fdf4fb" />
    <Bank y={990} colour="#fdf4fb" shift={40} />
  </g>,
);

/** Lies over whoever sleeps. */
export const quilt: Picture = picture(
  250,
  90,
  <g>
    <path d="M14 84Q0 40 26 22q90-30 196-4 26 20 18 66z" fill="#7f9fe0" />
    <path d="M14 84Q0 40 26 22q20-8 44-12-22 30-12 74z" fill="#f4f6ff" />
    <path d="M100 14q-12 34-6 70M150 10q-10 36-4 74M196 14q-8 34-2 70" fill="none" stroke="#6685c9" stroke-width="5" />
  </g>,
);

const feather = (turn: number) => (
  <path
    d="M0-30Q12-52 4-84-14-60 0-30"
    fill="#ffffff"
    stroke="#cfd6ea"
    stroke-width="2"
    transform={`rotate(${turn})`}
  />
);

export const feathers: Picture = picture(
  200,
  200,
  <g transform="translate(100 100)">{[8, 52, 100, 140, 190, 236, 280, 322].map(feather)}</g>,
);
