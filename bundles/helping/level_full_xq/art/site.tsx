/** A gorge between a big town and the village of quilts. The railway ends on both sides. */
import { darker, Letters, lighter, mix, Prop, Sky, scene, Tufts } from '#art';

const rock = '#b98d68';
const grass = '#86c95c';

/** The upper edge of the rails, and of the rock. */
const RAIL = 430;
const GROUND = 470;

const patches = ['#f08f86', '#f6c667', '#7fc3b4', '#8fb4e8', '#c9a1e0', '#f3e5c8'];

/** Hills like quilts that are hung out in the sun. */
const QuiltHill = ({ at: [x, y], width, height }: { at: [x: number, y: number]; width: number; height: number }) => {
  const id = `hill${x}`;
  const cell = 46;
  return (
    <g transform={`translate(${x} ${y})`}>
      <defs>
        <clipPath id={id}>
          <path d={`M0 ${height}Q${width * 0.2} 0 ${width * 0.5} 0T${width} ${height}z`} />
        </clipPath>
      </defs>
      <g clip-path={`url(#${id})`}>
        {Array.from({ length: Math.ceil(width / cell) * Math.ceil(height / cell) }, (_, i) => {
          const column = i % Math.ceil(width / cell);
          const row = Math.floor(i / Math.ceil(width / cell));
          const colour = mix(patches[(column * 2 + row * 3) % patches.length]!, '#cfe8f2', 0.36);
          return (
            <g transform={`translate(${column * cell} ${row * cell})`}>
              <rect width={cell} height={cell} fill={colour} />
              <rect
                x="5"
                y="5"
                width={cell - 10}
                height={cell - 10}
                fill="none"
                stroke="#fff"
                stroke-opacity=".7"
                stroke-width="2.5"
                stroke-dasharray="6 5"
              />
            </g>
          );
        })}
      </g>
    </g>
  );
};

const Cliff = ({ x, width }: { x: number; width: number }) => (
  <g transform={`translate(${x} 0)`}>
    <path d={`M0 ${GROUND}h${width}l-8 70 10 60-14 80H8L-4 600l10-60z`} fill={rock} />
    <path d={`M${width - 30} ${GROUND}h30l-8 70 10 60-14 80h-30l12-80-10-60z`} fill={darker(rock, 0.16)} />
    <path
      d={`M14 ${GROUND + 60}h34M${width - 70} ${GROUND + 110}h26M26 ${GROUND + 150}h40`}
      stroke={darker(rock, 0.25)}
      stroke-width="6"
      stroke-linecap="round"
    />
    <rect x="-6" y={GROUND - 4} width={width + 12} height="22" rx="9" fill={darker(grass, 0.18)} />
    <rect x="-6" y={GROUND - 8} width={width + 12} height="18" rx="9" fill={grass} />
  </g>
);

/** As far as the railway has come. */
const Track = ({ x }: { x: number }) => (
  <g transform={`translate(${x} ${RAIL})`}>
    <path d="M0 36l8-22h110l8 22z" fill="#8f8a86" />
    {[10, 41, 72, 103].map(left => (
      <rect x={left} y="7" width="20" height="12" rx="3" fill="#7d5230" />
    ))}
    <rect y="-2" width="126" height="10" rx="3" fill="#5b6470" />
    <rect y="-2" width="126" height="5" rx="2.5" fill="#b5bdc7" />
  </g>
);

const Trough = () => (
  <g transform="translate(-74 0)">
    <ellipse cx="592" cy="900" rx="130" ry="22" fill="#3a2010" opacity=".2" />
    <path d="M480 846h224l-16 52H496z" fill="#8a5a34" />
    <path d="M480 846h224l-4 14H484z" fill="#5f3b20" />
    <path d="M470 838h244v12H470z" fill="#c08a52" />
  </g>
);

const water = '#5fb6d9';

export const site = scene(
  <g>
    <g transform="translate(0 -145)">
      <Sky width={750} height={800} />
    </g>
    <QuiltHill at={[-170, 250]} width={520} height={330} />
    <QuiltHill at={[250, 320]} width={400} height={260} />
    <QuiltHill at={[500, 270]} width={460} height={310} />
    <rect x="-10" y="560" width="770" height="110" fill={mix(grass, '#cfe8f2', 0.3)} />
    <rect x="-10" y="626" width="770" height="200" fill={water} />
    <rect x="-10" y="626" width="770" height="14" fill={lighter(water, 0.5)} />
    {Array.from({ length: 14 }, (_, i) => (
      <path
        d={`M${(i * 0.618034 * 760) % 760} ${662 + ((i * 47) % 110)}q16-9 32 0t32 0`}
        fill="none"
        stroke={lighter(water, 0.45)}
        stroke-width="5"
        stroke-linecap="round"
      />
    ))}
    <Cliff x={-14} width={126} />
    <Cliff x={638} width={126} />
    {[64, 686].map(x => (
      <path d={`M${x}-145V14`} stroke="#8a5a34" stroke-width="6" />
    ))}
    <rect x="694" y="300" width="11" height="164" rx="4" fill="#4b5460" />
    <Track x={-16} />
    <Track x={640} />
    <g transform="translate(66 262) scale(.94)">
      <rect x="-5" y="0" width="10" height="208" fill="#7a5234" />
      <rect x="-50" y="-26" width="100" height="52" rx="8" fill="#7a5234" />
      <rect x="-45" y="-21" width="90" height="42" rx="5" fill="#fff6e0" />
      <Letters at={[0, 0]} size={30}>
        棉被站
      </Letters>
    </g>
    <path d="M-10 800Q120 770 300 792T760 786V1070H-10z" fill={darker(grass, 0.16)} />
    <path d="M-10 812Q120 782 300 804T760 798V1070H-10z" fill={grass} />
    <Tufts width={750} from={846} to={1060} colour={darker(grass, 0.14)} />
    <path d="M344 836Q540 796 770 826V930Q520 956 354 900z" fill="#e6cf9c" />
    <Trough />
    <Prop art="traffic-cone" stands={[262, 872]} size={74} />
  </g>,
);
