/** More house than anybody needs, by day and by night. */
import { Cloud, darker, Glow, Letters, lighter, Prop, Shadow, scene } from '#art';
import { places } from './plan.ts';

const hours = {
  day: {
    sky: ['#2f9fe8', '#8fd8f7', '#fff3c9'],
    cloud: '#ffffff',
    wall: '#f8cf4f',
    column: '#fff4cf',
    edge: '#e2932a',
    pane: '#8fdcf2',
    door: '#d8343f',
    lawn: '#7ccb4a',
    path: '#f4d691',
    hedge: '#3f9f4a',
    lamp: '#fff6c9',
  },
  night: {
    sky: ['#1c0f4a', '#5a1f8c', '#e0458f'],
    cloud: '#6f3aa6',
    wall: '#a8641f',
    column: '#ffd45a',
    edge: '#ff5fa8',
    pane: '#fff09a',
    door: '#ff3f6f',
    lawn: '#1f6a5c',
    path: '#b06a3a',
    hedge: '#174f4a',
    lamp: '#ffe95a',
  },
} as const;

type Hour = keyof typeof hours;
interface LitProps {
  hour: Hour;
}

const columns = [62, 190, 258, 382, 450, 578];

const Sky = ({ hour }: LitProps) => {
  const { sky, cloud } = hours[hour];
  return (
    <g>
      <defs>
        <linearGradient id="sky" x2="0" y2="1">
          <stop stop-color={sky[0]} />
          <stop offset=".55" stop-color={sky[1]} />
          <stop offset="1" stop-color={sky[2]} />
        </linearGradient>
      </defs>
      <rect y="-145" width="750" height="700" fill="url(#sky)" />
      {hour === 'night' &&
        Array.from({ length: 34 }, (_, i) => (
          <circle cx={(i * 286) % 750} cy={-140 + ((i * 97) % 330)} r={1.6 + (i % 3)} fill="#fff" opacity=".8" />
        ))}
      <Cloud x={210} y={-60} scale={0.9} colour={cloud} />
      <Cloud x={600} y={-96} scale={0.7} colour={cloud} />
      <Cloud x={690} y={250} scale={0.8} colour={cloud} />
    </g>
  );
};

/** The sun runs on it, as the master of the house likes. */
const Rail = () => (
  <g>
    <path
      d={`M${places.day[0]} ${places.day[1]}Q375-40 ${places.night[0]} ${places.night[1]}`}
      {...railStroke(12, '#b8701a')}
    />
    <path
      d={`M${places.day[0]} ${places.day[1]}Q375-40 ${places.night[0]} ${places.night[1]}`}
      {...railStroke(6, '#ffe27a')}
    />
    {([places.day, places.night] as const).map(([x, y], i) => (
      <g>
        <circle cx={x} cy={y} r="46" fill="#b8701a" />
        <circle cx={x} cy={y - 3} r="44" fill="#ffe27a" />
        <Letters at={[x, y - 2]} size={48} fill="#b8501a">
          {i ? '夜' : '昼'}
        </Letters>
      </g>
    ))}
  </g>
);
const railStroke = (width: number, colour: string) => ({
  fill: 'none',
  stroke: colour,
  'stroke-width': width,
  'stroke-linecap': 'round',
});

const Column = ({ x, hour }: LitProps & { x: number }) => {
  const { column, edge } = hours[hour];
  return (
    <g transform={`translate(${x} 0)`}>
      <rect x="-14" y="270" width="28" height="270" fill={column} />
      <rect x="4" y="270" width="10" height="270" fill={darker(column, 0.14)} />
      <path d="M-20 262h40l-8 22h-24zM-20 540h40v14h-40z" fill={edge} />
      <path d="M-20 262h40v8h-40z" fill={lighter(edge, 0.4)} />
    </g>
  );
};

const Pane = ({ x, y, hour }: LitProps & { x: number; y: number }) => {
  const { pane, edge } = hours[hour];
  return (
    <g transform={`translate(${x} ${y})`}>
      <path d="M-22 50V-16a22 22 0 0 1 44 0V50z" fill={edge} />
      <path d="M-15 44V-15a15 15 0 0 1 30 0V44z" fill={pane} />
      <path d="M0-30V44M-15 8h30" stroke={edge} stroke-width="4" />
    </g>
  );
};

const House = ({ hour }: LitProps) => {
  const { wall, edge, door, column, lamp } = hours[hour];
  return (
    <g>
      <rect x="40" y="244" width="560" height="306" fill={wall} />
      <rect x="40" y="244" width="560" height="26" fill={darker(wall, 0.16)} />
      <path d="M206 300h228v250H206z" fill={darker(wall, 0.12)} />
      {[224, 416].map(x => (
        <Pane x={x} y={376} hour={hour} />
      ))}
      {[138, 504].map(x => (
        <Pane x={x} y={472} hour={hour} />
      ))}
      <path d="M262 550V400a58 58 0 0 1 116 0v150z" fill={edge} />
      <path d="M272 550V402a48 48 0 0 1 96 0v148z" fill={door} />
      <path d="M320 356v194" stroke={darker(door, 0.3)} stroke-width="4" />
      <circle cx="308" cy="462" r="6" fill={lamp} />
      <circle cx="332" cy="462" r="6" fill={lamp} />
      {columns.map(x => (
        <Column x={x} hour={hour} />
      ))}
      <rect x="28" y="232" width="584" height="32" rx="6" fill={edge} />
      <rect x="28" y="232" width="584" height="12" rx="6" fill={lighter(edge, 0.4)} />
      <path d="M170 236L320 132l150 104z" fill={edge} />
      <path d="M200 232L320 150l120 82z" fill={column} />
      <path d="M48 232v-14a50 50 0 0 1 100 0v14z" fill={lighter(wall, 0.2)} />
      <Prop art="gem-stone" at={[98, 158]} size={40} />
      <path d="M70 232v-14a28 50 0 0 1 20-44 40 60 0 0 0-6 44v14z" fill="#fff" opacity=".4" />
      <path d="M440 232l14-30h140l14 30z" fill="#5f6a78" />
      <path d="M454 202h140l4 9H450z" fill="#8f9aa8" />
      <Letters at={[482, 219]} size={24} fill="#fff">
        H
      </Letters>
      <Letters at={[566, 219]} size={24} fill="#fff">
        H
      </Letters>
      {hour === 'night' && columns.map(x => <Glow at={[x, 256]} radius={46} colour="#ff8fd0" strength={0.7} />)}
    </g>
  );
};

const GardenWall = ({ hour }: LitProps) => {
  const { edge, hedge } = hours[hour];
  return (
    <g>
      <rect x="600" y="446" width="150" height="110" fill={hedge} />
      <path d="M600 452q15-20 30 0t30 0 30 0 30 0 30 0v30H600z" fill={lighter(hedge, 0.14)} />
      <path d="M612 556V470M650 556V470M688 556V470M726 556V470M600 500h150" stroke={edge} stroke-width="8" />
      {[612, 650, 688, 726].map(x => (
        <path d={`M${x - 8} 470l8-18 8 18z`} fill={edge} />
      ))}
      <path d="M0 470q20-20 40 0v90H0z" fill={hedge} />
    </g>
  );
};

const Ground = ({ hour }: LitProps) => {
  const { lawn, path, door, lamp } = hours[hour];
  return (
    <g>
      <rect y="548" width="750" height="520" fill={lawn} />
      {[0, 1, 2, 3].map(i => (
        <path d={`M0 ${600 + i * 120}h750v60H0z`} fill={lighter(lawn, 0.1)} />
      ))}
      <path d="M240 548h160l170 520H70z" fill={path} />
      <path d="M268 548h104l96 520H172z" fill={door} />
      <path d="M276 548h8l-86 520h-14zM356 548h8l92 520h-14z" fill={lamp} />
      <g>
        {[212, 428].map(x => (
          <Prop art="stone-lion" stands={[x, 606]} size={96} colour="#f2b632" flip={x > 300} />
        ))}
      </g>
    </g>
  );
};

const villa = (hour: Hour) =>
  scene(
    <g>
      <Sky hour={hour} />
      <Rail />
      <House hour={hour} />
      <Ground hour={hour} />
      <GardenWall hour={hour} />
      <Shadow at={places.tree} radius={70} height={26} opacity={0.36} />
      {hour === 'night' && (
        <g>
          <Glow at={[352, 680]} radius={260} colour="#ffd45a" strength={0.4} />
          <Glow at={[96, 560]} radius={170} colour="#fff09a" strength={0.5} />
        </g>
      )}
    </g>,
  );

export const day = villa('day');
export const night = villa('night');
