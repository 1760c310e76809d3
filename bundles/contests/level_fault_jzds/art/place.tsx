/** The tea house in the lane, one evening: a table, and a board that notes come running over. */
import { darker, lighter, Prop, picture, Room, scene, sceneSize, spare } from '#art';
import { EDGE, TRACK } from '../measures.ts';

const WOOD = '#9a5a36';
const CLOTH = '#2f7d6b';
const GOLD = '#f4c35a';

const Sign = () => (
  <g>
    <rect x="300" y="8" width="150" height="150" rx="75" fill={darker(WOOD, 0.3)} />
    <rect x="310" y="18" width="130" height="130" rx="65" fill="#fff1d6" />
    <text x="375" y="114" font-size="88" text-anchor="middle" fill="#b3323c">
      茶
    </text>
  </g>
);

const Shelf = ({ x, things }: { x: number; things: readonly Parameters<typeof Prop>[0]['art'][] }) => (
  <g>
    {things.map((art, i) => (
      <Prop art={art} stands={[x - 62 + i * 62, 190]} size={54} />
    ))}
    <rect x={x - 100} y="190" width="200" height="16" rx="4" fill={WOOD} />
    <path d={`M${x - 76} 206v18M${x + 76} 206v18`} stroke={darker(WOOD, 0.3)} stroke-width="8" />
  </g>
);

export const teaHouse = scene(
  <Room place="restaurant" horizon={0.62}>
    <Sign />
    <Shelf x={125} things={['teapot', 'amphora', 'honey-pot']} />
    <Shelf x={625} things={['trophy', 'teapot', 'framed-picture']} />
    {[66, 166, 266].map(x => (
      <g>
        <path d={`M${x} -${spare}V-80`} stroke={darker(WOOD, 0.4)} stroke-width="5" />
        <Prop art="red-paper-lantern" at={[x, -34]} size={110} />
      </g>
    ))}
  </Room>,
);

const TOP = 26;

/** The landlord's own pattern. */
const Paw = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`} fill={lighter(CLOTH, 0.14)}>
    <ellipse rx="15" ry="12" />
    {[-18, -7, 7, 18].map((toe, i) => (
      <circle cx={toe} cy={i % 3 ? -19 : -11} r="5.5" />
    ))}
  </g>
);

/** From its edge to the lower end of the picture. */
export const table = picture(
  sceneSize.width,
  sceneSize.height - spare - EDGE,
  <g>
    <rect y={TOP} width="750" height="480" fill={CLOTH} />
    <path
      d={Array.from({ length: 16 }, (_, i) => `M${i * 50 + 4} ${TOP}q10 230-4 480`).join('')}
      stroke={darker(CLOTH, 0.12)}
      stroke-width="7"
      fill="none"
    />
    <path
      d={`M0 ${TOP}h750v42${Array.from({ length: 15 }, () => 'q-25 34-50 0').join('')}z`}
      fill={lighter(CLOTH, 0.14)}
    />
    <path
      d={`M750 ${TOP + 42}${Array.from({ length: 15 }, () => 'q-25 34-50 0').join('')}`}
      fill="none"
      stroke={GOLD}
      stroke-width="5"
    />
    <rect y={TRACK - EDGE - 66} width="750" height="132" fill={darker(CLOTH, 0.42)} />
    <path d={`M0 ${TRACK - EDGE - 66}h750M0 ${TRACK - EDGE + 66}h750`} stroke={GOLD} stroke-width="6" />
    {Array.from({ length: 8 }, (_, i) => (
      <Paw at={[i * 104 + 10, 330 + (i % 2) * 60]} />
    ))}
    <rect width="750" height={TOP} rx="8" fill={WOOD} />
    <rect width="750" height="9" rx="4" fill={lighter(WOOD, 0.35)} />
    <rect y={TOP} width="750" height="12" fill={darker(CLOTH, 0.5)} opacity=".35" />
  </g>,
);
