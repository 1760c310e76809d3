/** The child's room, seen a little from above. */
import { darker, Letters, lighter, type Picture, Prop, picture, prop, Room, scene } from '#art';

const wood = '#c98a55';

export const room: Picture = scene(
  <Room place="kids-room" horizon={0.36}>
    <ellipse cx="400" cy="700" rx="250" ry="130" fill="#ffd98a" />
    <ellipse cx="400" cy="696" rx="226" ry="112" fill="#ffe8b8" />
    <rect x="560" y="62" width="176" height="12" rx="4" fill={wood} />
    <path d="M580 74h12v10zM704 74h12l-12 10z" fill={darker(wood, 0.3)} />
    <Prop art="wall-shelf" at={[652, 140]} size={[196, 110]} />
    <Prop art="doormat" at={[616, 386]} size={[140, 60]} />
    <Prop art="basket" stands={[694, 440]} size={84} />
    <Prop art="double-bed" stands={[182, 690]} size={[340, 180]} colour="#fff3dc" />
    <Prop art="school-desk" stands={[628, 610]} size={[230, 150]} />
  </Room>,
);

const Wardrobe = ({ open }: { open?: boolean }) => (
  <g>
    <rect width="200" height="310" rx="12" fill={darker(wood, 0.3)} />
    <rect width="200" height="302" rx="12" fill={wood} />
    <rect x="12" y="18" width="176" height="216" fill={darker(wood, 0.55)} />
    <path d="M12 44h176" stroke="#d5e2ea" stroke-width="8" />
    <rect x="12" y="244" width="176" height="46" rx="5" fill={lighter(wood, 0.16)} />
    <circle cx="100" cy="266" r="6" fill="#ffe08a" />
    {open && <rect x="170" y="18" width="22" height="216" rx="4" fill={lighter(wood, 0.2)} />}
  </g>
);

const Messy = ({ colour }: { colour: string }) => (
  <g>
    <path
      d="M8 92Q-10 56 26 48 30 8 68 20 92-8 118 18 156 8 154 46 182 66 158 92 84 110 8 92z"
      fill={darker(colour, 0.25)}
    />
    <path d="M14 82Q0 54 32 50 36 18 68 28 92 4 114 26 146 20 146 50 170 66 148 82 84 96 14 82z" fill={colour} />
    <path
      d="M48 52q22-10 30 14M98 34q-6 26 18 36"
      fill="none"
      stroke={darker(colour, 0.3)}
      stroke-width="6"
      stroke-linecap="round"
    />
  </g>
);

/** A plan hangs rolled up over what he likes better. */
const Scroll = ({ down }: { down?: boolean }) => (
  <g>
    <rect x="10" y="12" width="120" height="170" rx="6" fill="#5b4a9c" />
    <Prop art="alien-monster" at={[70, 84]} size={82} />
    <Letters at={[70, 150]} size={26} fill="#ffe08a">
      通宵打怪
    </Letters>
    {down && (
      <g>
        <rect x="4" y="10" width="132" height="182" rx="4" fill="#fff8e6" />
        <Letters at={[70, 46]} size={30} fill="#a8323f">
          学习计划
        </Letters>
        <path d="M24 84h92M24 112h92M24 140h60" stroke="#8f8a98" stroke-width="6" stroke-linecap="round" />
      </g>
    )}
    <rect x="0" y={down ? 186 : 2} width="140" height="20" rx="10" fill="#d8653b" />
    <rect x="0" y="0" width="140" height="14" rx="7" fill={wood} />
  </g>
);

export const things = {
  'image/wardrobe': picture(200, 310, <Wardrobe />),
  'image/wardrobe-open': picture(200, 310, <Wardrobe open />),
  'image/wardrobe-door': picture(
    176,
    216,
    <g>
      <rect width="176" height="216" rx="6" fill={darker(wood, 0.2)} />
      <rect x="5" y="4" width="166" height="204" rx="6" fill={lighter(wood, 0.14)} />
      <rect x="20" y="20" width="136" height="172" rx="6" fill={wood} />
      <rect x="30" y="86" width="12" height="50" rx="6" fill="#ffe08a" />
    </g>,
  ),
  'image/messy-blue': picture(170, 104, <Messy colour="#5f9bd8" />),
  'image/messy-pink': picture(170, 104, <Messy colour="#f58bb0" />),
  'image/folded-blue': prop('quilt', [130, 66], { colour: '#5f9bd8' }),
  'image/folded-pink': prop('quilt', [130, 66], { colour: '#f58bb0' }),
  'image/scroll': picture(140, 210, <Scroll />),
  'image/scroll-down': picture(140, 210, <Scroll down />),
  'image/bin-bag': picture(
    90,
    80,
    <g>
      <path d="M8 26L22 8h46l14 18-6 48H14z" fill="#2f6b57" />
      <path d="M12 28L24 12h42l12 16-6 40H18z" fill="#4fa884" />
      <Letters at={[45, 42]} size={20} fill="#ffffff">
        垃圾袋
      </Letters>
    </g>,
  ),
} satisfies Record<string, Picture>;
