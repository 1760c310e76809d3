/** The shop's kitchen, early in the morning. */
import { darker, Letters, lighter, type Picture, Prop, picture, Room, Shadow, scene, WindowLight } from '#art';

const room = {
  wall: {
    colour: '#e6f3ee',
    motif: 'tiles',
    motifColour: '#ffffff',
    dado: { kind: 'tiles', colour: '#8ccfc0', height: 0.46 },
  },
  floor: { kind: 'tiles', colour: '#c6d8dc' },
  skirting: '#5fa595',
} as const;

/** The key was pressed into it. */
const Soap = () => (
  <g>
    <ellipse cx="2" cy="34" rx="98" ry="20" fill="#2f6a60" opacity=".25" />
    <rect x="-92" y="-38" width="184" height="76" rx="26" fill={darker('#f59ab8', 0.2)} />
    <rect x="-92" y="-44" width="184" height="74" rx="26" fill="#f7a9c2" />
    <rect x="-80" y="-38" width="160" height="10" rx="5" fill="#fcd3e0" />
    <g fill="none" stroke="#b8587c" stroke-width="11" stroke-linecap="round">
      <circle cx="-42" cy="-4" r="15" />
      <path d="M-26-4h76M32-4v15M48-4v17" />
    </g>
  </g>
);

export const kitchen: Picture = scene(
  <Room place={room} horizon={0.58}>
    <Prop art="window-day" at={[380, 260]} size={[190, 210]} />
    <Prop art="wall-cabinet" at={[130, 220]} size={[220, 120]} colour="#f4c06a" />
    <Prop art="cooker-hood" at={[650, 236]} size={[170, 130]} />
    <Prop art="kitchen-counter" stands={[180, 580]} size={[330, 190]} />
    <Prop art="kitchen-sink" stands={[440, 580]} size={[170, 200]} />
    <Prop art="stove" stands={[640, 584]} size={[180, 190]} />
    <Prop art="pot-of-food" at={[640, 374]} size={92} />
    <Prop art="garlic" at={[90, 384]} size={54} />
    <Prop art="leafy-green" at={[170, 376]} size={74} />
    <WindowLight at={[400, 600]} width={240} height={230} />
    <g transform="translate(0 32)">
      <Shadow at={[150, 862]} radius={130} height={30} />
      <path d="M62 780l-14 82M238 780l14 82" stroke="#8a5c3a" stroke-width="16" stroke-linecap="round" />
      <rect x="32" y="760" width="236" height="28" rx="9" fill={darker('#c98a55', 0.2)} />
      <rect x="32" y="758" width="236" height="20" rx="9" fill={lighter('#c98a55', 0.25)} />
      <g transform="translate(142 728)">
        <Soap />
      </g>
      <Prop art="key" at={[232, 706]} size={62} />
    </g>
  </Room>,
);

/** Looks out from behind a small back. */
export const recipe: Picture = picture(
  120,
  130,
  <g transform="rotate(12 60 65)">
    <path d="M18 12l84-4 4 104-86 6z" fill="#b98a4e" />
    <path d="M14 8l84-4 4 104-86 6z" fill="#f2dca6" />
    <Letters at={[57, 38]} size={40} fill="#a8323f">
      秘方
    </Letters>
    <path d="M28 70h60M28 88h48" stroke="#a5854e" stroke-width="6" stroke-linecap="round" />
  </g>,
);
