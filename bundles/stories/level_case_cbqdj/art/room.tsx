/** The living room has become a studio. */
import { Card, Cropped, Letters, Person, type Picture, Prop, picture, Room, Shadow, scene, signpost } from '#art';
import { boy } from './looks.ts';

const room = scene(
  <Room place="living-room">
    <Prop art="closed-curtains" at={[360, 200]} size={[250, 270]} />
    <Prop art="dresser" stands={[120, 620]} size={[220, 180]} />
    <Prop art="rug" at={[330, 770]} size={[560, 170]} />
  </Room>,
);

const photo = picture(
  130,
  170,
  <g>
    <rect width="130" height="160" rx="8" fill="#3a3230" />
    <rect x="12" y="12" width="106" height="136" fill="#e6e2da" />
    <Cropped at={[12, 12]} size={[106, 136]}>
      <Person look={boy} does={['happy']} height={250} at={[65, 256]} />
    </Cropped>
    <path d="M0 0h52L0 52zM130 0H78l52 52z" fill="#1d1a1c" />
    <path d="M40 160h50l8 10H32z" fill="#2a2422" />
  </g>,
);

const award = picture(
  170,
  120,
  <g>
    <Card size={[166, 114]} radius={6} fill="#f2c14e" />
    <rect x="9" y="9" width="148" height="96" fill="#fff6dc" />
    <Letters at={[83, 36]} size={34} fill="#d8504a">
      奖 状
    </Letters>
    <Letters at={[83, 72]} size={18}>
      作文《我的妈妈》
    </Letters>
  </g>,
);

const paper = picture(
  100,
  80,
  <g transform="rotate(10 50 40)">
    <path d="M6 14l80-8 8 56-82 8z" fill="#fffaf0" stroke="#cfc4b0" stroke-width="3" />
    <path d="M20 26l58-6M22 38l58-6M24 50l34-4" stroke="#8d8378" stroke-width="4" />
    <circle cx="76" cy="52" r="9" fill="none" stroke="#d8504a" stroke-width="4" />
  </g>,
);

const verdict = picture(
  560,
  700,
  <g>
    <rect x="8" y="12" width="552" height="688" fill="#1a0e16" opacity=".26" />
    <rect width="550" height="684" fill="#fffaf0" />
    <Letters at={[275, 80]} size={60}>
      判 决 书
    </Letters>
    {['小宇跟继父一起生活。', '亲生父亲住在外地，', '一年以内不能见面。'].map((text, i) => (
      <Letters at={[275, 190 + i * 70]} size={42}>
        {text}
      </Letters>
    ))}
    <path d="M40 400h470" stroke="#cfc4b0" stroke-width="4" stroke-dasharray="12 9" />
    <Letters at={[275, 460]} size={40} fill="#4f8fd0" turn={-3}>
      小宇，等着爸爸！
    </Letters>
    <Letters at={[275, 522]} size={40} fill="#4f8fd0" turn={-3}>
      我每天都在找你。
    </Letters>
    <circle cx="420" cy="600" r="50" fill="none" stroke="#d8504a" stroke-width="6" />
    <Prop art="balance-scale" at={[420, 600]} size={56} />
  </g>,
);

const tripod = picture(
  150,
  300,
  <g>
    <Shadow at={[75, 290]} radius={70} height={18} />
    <path
      d="M75 150v90M75 200L20 288M75 200l55 88M75 200v92"
      stroke="#3a3f4c"
      stroke-width="9"
      stroke-linecap="round"
    />
    <circle cx="75" cy="74" r="66" fill="none" stroke="#fff3c9" stroke-width="14" />
    <rect x="48" y="28" width="54" height="96" rx="9" fill="#20242c" />
    <rect x="53" y="36" width="44" height="78" rx="4" fill="#7fd0f2" />
    <circle cx="64" cy="48" r="5" fill="#ee4a46" />
    <path d="M60 104q15-34 30 0z" fill="#ffffff" opacity=".8" />
  </g>,
);

const mirror = picture(
  180,
  380,
  <g>
    <Shadow at={[90, 370]} radius={80} height={20} />
    <rect x="10" y="4" width="160" height="360" rx="80" fill="#8a5a34" />
    <rect x="24" y="18" width="132" height="332" rx="66" fill="#a9d6e6" />
    <path d="M44 250L136 90M44 300l60-104" stroke="#ffffff" stroke-width="14" opacity=".5" />
  </g>,
);

const ball = picture(
  80,
  70,
  <g>
    <ellipse cx="40" cy="60" rx="34" ry="8" fill="#2a1020" opacity=".24" />
    <path d="M10 36L24 12l24-6 22 18 4 22-20 16-28 2z" fill="#fffaf0" />
    <path d="M24 12l12 22-26 2M48 6L36 34l36 12M36 34l-10 28" fill="none" stroke="#cfc4b0" stroke-width="4" />
  </g>,
);

export const inRoom = {
  'image/room': room,
  'image/photo': photo,
  'image/award': award,
  'image/paper': paper,
  'image/verdict': verdict,
  'image/tripod': tripod,
  'image/mirror': mirror,
  'image/ball': ball,
  'image/away': signpost('走房门', { colour: '#c98f5b' }),
} satisfies Record<string, Picture>;
