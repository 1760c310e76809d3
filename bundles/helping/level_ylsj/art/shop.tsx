/** A repairer's shop in the evening. The customer stands behind the bench. */
import { darker, lighter, Prop, picture, Room, Shadow, scene } from '#art';

const wood = '#c08a55';

const Shelf = ({ x, y, width }: { x: number; y: number; width: number }) => (
  <g>
    <rect x={x} y={y} width={width} height="15" rx="4" fill={darker(wood, 0.2)} />
    <rect x={x} y={y} width={width} height="9" rx="4" fill={wood} />
  </g>
);

export const shop = scene(
  <Room place="shop">
    <Shelf x={568} y={462} width={200} />
    <Shelf x={568} y={614} width={200} />
    <Prop art="telephone" at={[626, 426]} size={78} />
    <Prop art="radio" at={[708, 428]} size={80} />
    <Prop art="toolbox" at={[640, 574]} size={88} />
    <Prop art="video-game" at={[716, 586]} size={66} />
  </Room>,
);

export const bench = picture(
  780,
  340,
  <g>
    <rect width="780" height="340" fill={darker(wood, 0.22)} />
    <rect width="780" height="236" fill={wood} />
    <rect width="780" height="12" fill={lighter(wood, 0.35)} />
    <path d="M0 74H780M0 150H780" stroke={darker(wood, 0.12)} stroke-width="4" />
    <rect x="216" y="8" width="386" height="206" rx="18" fill="#3f8f7d" />
    <rect
      x="226"
      y="18"
      width="366"
      height="186"
      rx="12"
      fill="none"
      stroke="#8fd0bd"
      stroke-width="4"
      stroke-dasharray="12 8"
    />
    <Shadow at={[423, 148]} radius={176} height={44} opacity={0.36} />
  </g>,
);
