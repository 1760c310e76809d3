/** The community hall on the evening of the gala. */
import { darker, lighter, Prop, scene, sceneSize, spare } from '#art';
import { TRACK } from '../measures.ts';

const WALL = '#4b3d7c';
const WOOD = '#b9733f';
const GOLD = '#f4c35a';
const RED = '#a92f45';

const FLOOR = 500;
const EDGE = 694;

const Beam = ({ x, lean, colour }: { x: number; lean: number; colour: string }) => (
  <path
    d={`M${x - 16}-40L${x + lean - 120} ${EDGE - 40}H${x + lean + 120}L${x + 16}-40z`}
    fill={colour}
    opacity=".16"
  />
);

const Wall = () => (
  <g>
    <rect y={-spare} width="750" height={FLOOR + spare} fill={WALL} />
    {Array.from({ length: 24 }, (_, i) => (
      <circle
        cx={(i * 173) % 750}
        cy={-60 + ((i * 97) % 480)}
        r={3 + (i % 3) * 2}
        fill={i % 2 ? GOLD : '#ffffff'}
        opacity=".5"
      />
    ))}
    <rect x="120" y="102" width="510" height="82" rx="14" fill={GOLD} />
    <rect x="129" y="110" width="492" height="66" rx="9" fill={RED} />
    <text x="375" y="162" font-size="50" letter-spacing="10" text-anchor="middle" fill="#fff1d6">
      社区联欢晚会
    </text>
  </g>
);

const Boards = () => (
  <g>
    <rect y={FLOOR} width="750" height={EDGE - FLOOR} fill={WOOD} />
    <path
      d={Array.from({ length: 13 }, (_, i) => `M${i * 62} ${FLOOR}L${375 + (i * 62 - 375) * 1.35} ${EDGE}`).join('')}
      stroke={darker(WOOD, 0.18)}
      stroke-width="4"
    />
    <rect y={FLOOR} width="750" height="18" fill={darker(WOOD, 0.45)} opacity=".45" />
    <ellipse cx="375" cy="630" rx="250" ry="52" fill="#fff3b8" opacity=".42" />
  </g>
);

/** Of the stage, with the band of the notes; under it sits the audience. */
const Front = () => (
  <g>
    <rect y={EDGE} width="750" height={sceneSize.height} fill="#241b3d" />
    <rect y={EDGE} width="750" height="160" fill={darker(RED, 0.45)} />
    <rect y={EDGE} width="750" height="14" fill={lighter(WOOD, 0.35)} />
    {[TRACK - 64, TRACK + 64].map(y =>
      Array.from({ length: 16 }, (_, i) => <circle cx={i * 50 + 0.5} cy={y} r="6" fill={i % 2 ? GOLD : '#fff6d8'} />),
    )}
  </g>
);

export const stage = scene(
  <g>
    <Wall />
    <Boards />
    <Beam x={150} lean={170} colour="#ffd84d" />
    <Beam x={600} lean={-170} colour="#ff9ad0" />
    <Beam x={375} lean={0} colour="#ffffff" />
    <Prop art="stage-curtain" at={[375, 200 - spare + 60]} size={[750, 640]} />
    {[150, 375, 600].map(x => (
      <Prop art="spotlight" at={[x, -10]} size={70} />
    ))}
    <Prop art="loudspeaker-box" stands={[44, 640]} size={120} />
    <Prop art="loudspeaker-box" stands={[706, 640]} size={120} />
    <Front />
  </g>,
);
