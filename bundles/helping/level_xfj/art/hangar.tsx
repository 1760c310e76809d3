/** The hall in which the plane is built. Its gate stands open. */
import { Cropped, darker, mix, Prop, Shadow, Sky, scene } from '#art';

const wall = '#c2cfd6';
const floor = '#c9bfae';
const beam = '#e08b4b';

/** Where the floor begins, and where the plane stands. */
const EDGE = 560;
const STAND = 712;

const Sawhorse = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <Shadow at={[0, STAND]} radius={62} />
    <path d={`M-24 640L-48 ${STAND}M24 640L48 ${STAND}`} stroke="#8a5a34" stroke-width="11" stroke-linecap="round" />
    <path d="M-36 676H36" stroke="#8a5a34" stroke-width="8" />
    <rect x="-52" y="630" width="104" height="16" rx="5" fill="#b9804c" />
  </g>
);

export const hangar = scene(
  <g>
    <rect x="-10" y="-150" width="770" height="730" fill={wall} />
    {Array.from({ length: 26 }, (_, i) => (
      <rect x={i * 30} y="-150" width="12" height="720" fill={darker(wall, 0.06)} />
    ))}
    {[-70, 16].map(y => (
      <path d={`M-10 ${y}H760`} stroke={beam} stroke-width="14" />
    ))}
    <path
      d={`M-20 16${Array.from({ length: 14 }, (_, i) => `l29 ${i % 2 ? 86 : -86}l29 ${i % 2 ? -86 : 86}`).join('')}`}
      fill="none"
      stroke={darker(beam, 0.12)}
      stroke-width="8"
    />
    <g>
      <Cropped at={[96, 300]} size={[558, EDGE - 300]}>
        <g transform="translate(96 260)">
          <Sky width={558} height={300} />
        </g>
        <path d="M90 500Q240 440 420 492T660 470V570H90z" fill="#a9d88c" />
        <path d="M90 528H660V570H90z" fill="#86c95c" />
        <path d={`M330 520H420L500 ${EDGE}H250z`} fill="#8e969f" />
        <path d={`M375 522V${EDGE}`} stroke="#fff" stroke-width="5" stroke-dasharray="12 9" />
      </Cropped>
      <path d={`M88 ${EDGE}V292H662V${EDGE}`} fill="none" stroke={beam} stroke-width="16" />
    </g>
    <rect x="-10" y={EDGE} width="770" height="520" fill={floor} />
    <rect x="-10" y={EDGE} width="770" height="10" fill={darker(floor, 0.2)} />
    <path d={`M96 ${EDGE + 8}H654L750 1070H0z`} fill={mix(floor, '#fff3cf', 0.45)} />
    <path d="M-10 646H760M-10 780H760M-10 940H760" stroke={darker(floor, 0.09)} stroke-width="4" />
    <path
      d={`M60 770H690`}
      stroke="#ffc23c"
      stroke-width="13"
      stroke-dasharray="46 26"
      stroke-linecap="round"
      opacity=".8"
    />
    <ellipse cx="370" cy={STAND} rx="300" ry="22" fill="#3a2010" opacity=".16" />
    <Sawhorse x={250} />
    <Sawhorse x={470} />
    <Prop art="toolbox" stands={[520, 884]} size={110} />
    <Prop art="ladder" stands={[704, 700]} size={210} />
  </g>,
);
