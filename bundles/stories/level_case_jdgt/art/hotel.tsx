/** Rooms for four, in which one person's things lie. */
import { darker, Letters, type Picture, Prop, picture, Room, Shadow, scene } from '#art';

const bedroom = scene(
  <Room place="hotel">
    <Prop art="luggage" at={[690, 760]} size={130} />
    <Prop art="rug" at={[330, 800]} size={[600, 170]} />
  </Room>,
);

const shard = (points: string) => <path d={`M${points}z`} fill="#dff4ff" opacity=".9" />;

const broken = picture(
  240,
  260,
  <g>
    <path d="M30 30l60 20 40-26 50 30 30 60-26 44 20 50-66 20-60-14-50 8-10-70 22-40z" fill="#131a33" />
    <path
      d="M30 30L10 8M130 24l6-22M180 54l40-34M210 114l26 4M204 208l28 30M138 228l-8 26M78 214l-20 34M28 152L4 160"
      stroke="#dff4ff"
      stroke-width="5"
    />
    {shard('60 248l16-22 14 24')}
    {shard('150 250l10-26 20 22')}
  </g>,
);

const drawers = picture(
  150,
  170,
  <g>
    <Shadow at={[75, 162]} radius={72} height={16} />
    <rect x="8" y="12" width="134" height="146" rx="8" fill="#8a5a3c" />
    <rect width="150" height="18" rx="6" fill="#a9744e" />
    {[28, 92].map(y => (
      <g>
        <rect x="18" y={y} width="114" height="56" rx="5" fill="#a06a46" />
        <circle cx="75" cy={y + 28} r="6" fill="#f2c14e" />
      </g>
    ))}
  </g>,
);

const drawer = picture(
  126,
  60,
  <g>
    <path d="M4 0h118l-8 30H12z" fill="#4a2c1e" />
    <rect y="28" width="126" height="32" rx="5" fill="#b47c54" />
    <circle cx="63" cy="44" r="6" fill="#f2c14e" />
  </g>,
);

const cable = (isCut: boolean) =>
  picture(
    190,
    70,
    <g fill="none" stroke="#20242c" stroke-width="7" stroke-linecap="round">
      {isCut ? (
        <g>
          <path d="M186 12q-30 46-62 34" />
          <path d="M78 40q-30 20-60-14" />
          <path d="M112 40l10-16M114 52l-4 14M90 46l-8 14M88 34l-4-14" stroke="#ffd75a" stroke-width="5" />
        </g>
      ) : (
        <path d="M186 12q-40 64-94 28T18 26" />
      )}
      <rect x="2" y="10" width="20" height="28" rx="4" fill="#f4f0ea" stroke="#c4bcae" stroke-width="3" />
    </g>,
  );

const show = picture(
  188,
  108,
  <g>
    <rect width="188" height="108" rx="4" fill="#8fd8f5" />
    <path d="M0 76q50-30 94-8t94-10v50H0z" fill="#7bbf5a" />
    <Prop art="wolf" at={[66, 62]} size={66} />
    <Prop art="ewe" at={[140, 74]} size={50} />
  </g>,
);

const entrance = scene(
  <Room place="hotel">
    <g transform="translate(634 130)">
      <rect x="-106" y="-36" width="212" height="72" rx="10" fill="#5f3424" />
      <Letters at={[0, -2]} size={31} fill="#f2c14e">
        1408 四人间
      </Letters>
    </g>
    <Prop art="doormat" at={[390, 690]} size={[250, 70]} />
    <Prop art="slippers" at={[120, 760]} size={110} />
  </Room>,
);

const face = picture(
  560,
  560,
  <g transform="translate(280 280)">
    <circle r="276" fill={darker('#f2c14e', 0.3)} />
    <circle r="262" fill="#f2c14e" />
    <circle r="236" fill="#fffaf0" />
    {['12', '1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11'].map((hour, i) => (
      <Letters
        at={[194 * Math.sin((i * Math.PI) / 6), -194 * Math.cos((i * Math.PI) / 6)]}
        size={54}
        fill={hour === '9' ? '#c23a32' : '#3a2c28'}
      >
        {hour}
      </Letters>
    ))}
  </g>,
);

const hand = (length: number, width: number, colour: string) =>
  picture(
    width,
    length,
    <g>
      <path
        d={`M${width / 2} 0L${width} ${length * 0.2}L${width * 0.7} ${length}H${width * 0.3}L0 ${length * 0.2}z`}
        fill={colour}
      />
    </g>,
  );

const mumsRoom = scene(
  <Room place="hotel">
    <Prop art="window-night" at={[210, 200]} size={[190, 210]} />
    <Prop art="double-bed" stands={[190, 700]} size={[380, 200]} colour="#9d5f9c" />
    <Prop art="bedside-table" stands={[648, 650]} size={[150, 150]} />
    <Prop art="rug" at={[400, 820]} size={[620, 160]} />
  </Room>,
);

const cushion = picture(
  230,
  90,
  <g>
    <ellipse cx="115" cy="76" rx="112" ry="14" fill="#2a1020" opacity=".24" />
    <path d="M10 50q-14-40 26-40h158q40 0 26 40 12 36-26 34H36Q-2 86 10 50z" fill="#e8b04a" />
    <path d="M26 30q90-24 178 0" fill="none" stroke="#fff1c9" stroke-width="6" stroke-linecap="round" />
    <Letters at={[115, 56]} size={32} fill="#7a4a1c">
      爸爸的座位
    </Letters>
  </g>,
);

const food = picture(
  130,
  80,
  <g>
    <ellipse cx="65" cy="70" rx="62" ry="10" fill="#2a1020" opacity=".24" />
    <path d="M4 30h122l-14 42H18z" fill="#5f9bd0" />
    <ellipse cx="65" cy="30" rx="61" ry="14" fill="#8a5a34" />
    <path d="M24 28q14-18 30-4 14-18 30 0 14-12 22 4" fill="#b98550" />
    <Letters at={[65, 52]} size={22} fill="#ffffff">
      猪猪
    </Letters>
  </g>,
);

/** Today's dish. */
const menu = picture(
  210,
  170,
  <g>
    <ellipse cx="105" cy="146" rx="102" ry="20" fill="#e9eef1" />
    <g transform="rotate(-4 105 80)">
      <rect x="32" y="6" width="150" height="134" rx="6" fill="#fffaf0" />
      <Letters at={[106, 34]} size={27} fill="#c23a32">
        今晚主菜
      </Letters>
      <Letters at={[106, 76]} size={31}>
        1408房
      </Letters>
      <Letters at={[106, 112]} size={28}>
        那位先生
      </Letters>
    </g>
  </g>,
);

const cover = picture(
  220,
  150,
  <g>
    <circle cx="110" cy="14" r="13" fill="#aebcc5" />
    <path d="M12 134Q12 22 110 22t98 112z" fill="#cfd9df" />
    <path d="M36 118Q40 46 100 38" fill="none" stroke="#ffffff" stroke-width="12" stroke-linecap="round" />
    <rect y="130" width="220" height="18" rx="9" fill="#aebcc5" />
  </g>,
);

const trolley = picture(
  270,
  220,
  <g>
    <Shadow at={[135, 212]} radius={120} height={18} />
    <path d="M26 20v180M244 20v180" stroke="#b98a3c" stroke-width="12" />
    <rect y="6" width="270" height="26" rx="8" fill="#fffaf0" />
    <path d="M6 30h258l-14 54q-20-16-38 0t-40 0-40 0-40 0-40 0-34 0z" fill="#f1e9dc" />
    <rect x="14" y="156" width="242" height="18" rx="6" fill="#d9a84c" />
  </g>,
);

const antidote = picture(
  80,
  120,
  <g>
    <rect x="26" y="2" width="28" height="20" rx="5" fill="#8a5a34" />
    <path d="M28 20h24v20q22 10 22 34v32q0 10-10 10H16q-10 0-10-10V74q0-24 22-34z" fill="#6fc79a" />
    <rect x="12" y="62" width="56" height="34" rx="4" fill="#fffaf0" />
    <Letters at={[40, 79]} size={23} fill="#2f7a54">
      解药
    </Letters>
  </g>,
);

export const hotel = {
  'image/bedroom': bedroom,
  'image/broken': broken,
  'image/drawers': drawers,
  'image/drawer': drawer,
  'image/cable': cable(false),
  'image/cable-cut': cable(true),
  'image/show': show,
  'image/entrance': entrance,
  'image/clock-face': face,
  'image/hour-hand': hand(130, 30, '#3a2c28'),
  'image/minute-hand': hand(200, 26, '#c23a32'),
  'image/mums-room': mumsRoom,
  'image/cushion': cushion,
  'image/food': food,
  'image/menu': menu,
  'image/cover': cover,
  'image/trolley': trolley,
  'image/antidote': antidote,
} satisfies Record<string, Picture>;
