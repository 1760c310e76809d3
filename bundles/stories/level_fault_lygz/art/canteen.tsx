/** Breakfast, in silence. */
import { Card, darker, Letters, lighter, type Picture, picture, Room, Shadow, scene } from '#art';

const steel = '#b9c7cf';

const canteen = scene(
  <Room place="kitchen" horizon={0.62}>
    <g transform="translate(258 92)">
      <rect x="-190" y="-54" width="380" height="100" rx="14" fill="#fffaf0" />
      <rect x="-190" y="-54" width="380" height="100" rx="14" fill="none" stroke="#d8504a" stroke-width="7" />
      <Letters at={[0, -4]} size={52} fill="#d8504a">
        请保持安静
      </Letters>
    </g>
    <path d="M0 640h436l-14 14H0z" fill="#2a1020" opacity=".2" />
  </Room>,
);

const counter = picture(
  460,
  230,
  <g>
    <rect y="14" width="452" height="214" fill={steel} />
    <path d="M0 80h452M0 150h452M150 24v204M300 24v204" stroke={darker(steel, 0.14)} stroke-width="5" />
    <rect width="460" height="30" rx="8" fill={lighter(steel, 0.46)} />
  </g>,
);

const vent = picture(
  170,
  120,
  <g>
    <Card size={[166, 114]} radius={8} fill={steel} />
    <rect x="12" y="12" width="142" height="90" rx="4" fill="#3a4a52" />
    <path d="M12 28h142M12 46h142M12 64h142M12 82h142" stroke={lighter(steel, 0.2)} stroke-width="8" />
  </g>,
);

const ventOpen = picture(
  170,
  160,
  <g>
    <rect width="166" height="114" rx="8" fill={steel} />
    <rect x="12" y="12" width="142" height="90" rx="4" fill="#182026" />
    <path d="M40 12h86l28 90H12z" fill="#28343b" />
    <path d="M14 104h138l10 50H26z" fill={darker(steel, 0.1)} />
    <path d="M22 116h134M24 130h136M26 144h136" stroke={lighter(steel, 0.3)} stroke-width="6" />
  </g>,
);

const cart = picture(
  250,
  230,
  <g>
    <Shadow at={[125, 220]} radius={116} height={24} />
    <path d="M22 10v190M228 10v190" stroke={darker(steel, 0.3)} stroke-width="12" stroke-linecap="round" />
    <rect x="10" y="56" width="230" height="24" rx="8" fill={lighter(steel, 0.2)} />
    <rect x="16" y="156" width="218" height="22" rx="8" fill={steel} />
    <path d="M40 54q0-46 46-46t46 46z" fill="#dfe8ec" />
    <circle cx="86" cy="8" r="8" fill="#8fa0aa" />
    <path d="M148 26h70l-8 30h-54z" fill="#f0c86a" />
    <path d="M150 26q34-22 66 0z" fill="#ffffff" />
    <circle cx="30" cy="208" r="14" fill="#4a5560" />
    <circle cx="220" cy="208" r="14" fill="#4a5560" />
  </g>,
);

const table = picture(
  430,
  220,
  <g>
    <path d="M44 60l-14 150M386 60l14 150" stroke="#7c8b95" stroke-width="16" stroke-linecap="round" />
    <path d="M40 6h350l36 62H4z" fill="#8fc3b4" />
    <path d="M4 68h422v18H4z" fill={darker('#8fc3b4', 0.26)} />
  </g>,
);

const boxed = picture(
  150,
  96,
  <g>
    <rect x="4" y="74" width="142" height="20" rx="9" fill="#2a1020" opacity=".2" />
    <path d="M8 34h134l-12 54H20z" fill="#e8dcc6" />
    <path d="M2 20q74-30 146 0v18H2z" fill="#fffaf0" />
    <Letters at={[75, 62]} size={26} fill="#b0603a">
      爱心盒饭
    </Letters>
  </g>,
);

export const inCanteen = {
  'image/canteen': canteen,
  'image/counter': counter,
  'image/vent': vent,
  'image/vent-open': ventOpen,
  'image/cart': cart,
  'image/table': table,
  'image/boxed': boxed,
} satisfies Record<string, Picture>;
