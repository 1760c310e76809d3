/** What hangs and stands in a bathroom, in good order and otherwise. */
import { darker, lighter, type Picture, picture } from '#art';

const china = '#fff6ec';
const brass = '#e0aa45';

// ---- the heater: four lamps that should glow

const Lamp = ({ at: [x, y], isOn }: { at: [number, number]; isOn: boolean }) => (
  <g transform={`translate(${x} ${y})`}>
    <circle r="34" fill={isOn ? '#c8691f' : '#7f8694'} />
    <circle r="29" fill={isOn ? '#ffb43d' : '#a9b0bc'} />
    <circle r="19" fill={isOn ? '#ffe28a' : '#c3c9d2'} />
    <path d="M-12-10q6-9 16-9" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" />
    {!isOn && <path d="M-8 4l6 8 6-10 6 8" fill="none" stroke="#6d7482" stroke-width="4" />}
  </g>
);

const heater = (isOn: boolean) =>
  picture(
    240,
    130,
    <g>
      <rect y="8" width="240" height="122" rx="26" fill="#7c3140" opacity=".24" />
      <rect width="240" height="120" rx="26" fill={darker(china, 0.14)} />
      <rect width="240" height="112" rx="26" fill={china} />
      <Lamp at={[44, 56]} isOn={isOn} />
      <Lamp at={[196, 56]} isOn={isOn} />
      <rect x="86" y="22" width="68" height="68" rx="14" fill={darker(china, 0.12)} />
      <path d="M96 36h48M96 50h48M96 64h48M96 78h48" stroke="#a98f88" stroke-width="7" stroke-linecap="round" />
      {!isOn && <path d="M150 4l-16 26 14 10-20 26" fill="none" stroke="#8a7a7a" stroke-width="5" />}
    </g>,
  );

// ---- the shower

const Pipe = ({ d }: { d: string }) => (
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d={d} stroke={darker(brass, 0.28)} stroke-width="16" transform="translate(0 4)" />
    <path d={d} stroke={brass} stroke-width="14" />
    <path d={d} stroke={lighter(brass, 0.5)} stroke-width="4" transform="translate(-2 -2)" />
  </g>
);

const Tap = () => (
  <g>
    <rect x="112" y="214" width="84" height="44" rx="20" fill={darker(brass, 0.28)} />
    <rect x="112" y="208" width="84" height="44" rx="20" fill={brass} />
    <circle cx="128" cy="230" r="13" fill="#ee5f5b" />
    <circle cx="180" cy="230" r="13" fill="#4fa3e3" />
  </g>
);

const Head = () => (
  <g>
    <path d="M-34 18q4-36 34-36t34 36z" fill={brass} />
    <rect x="-40" y="14" width="80" height="15" rx="7" fill={darker(brass, 0.2)} />
    <path d="M-24-2q6-10 18-12" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" />
  </g>
);

const shower = (isWhole: boolean) =>
  picture(
    210,
    270,
    <g>
      <Pipe d="M154 214V46Q154 20 128 20H76Q48 20 48 44" />
      <g transform={isWhole ? 'translate(48 58)' : 'translate(50 62) rotate(24)'}>
        <Head />
      </g>
      <Tap />
      {!isWhole && <path d="M148 156l12-8-4 14 10 4-12 6" fill="#5b4a3a" stroke="#5b4a3a" stroke-width="3" />}
    </g>,
  );

/** From a hole in the pipe. */
const leak = picture(
  120,
  130,
  <g fill="none" stroke-linecap="round">
    <path d="M8 30Q60-8 92 40T108 126" stroke="#7cc8ee" stroke-width="15" />
    <path d="M8 36Q52 20 70 58T78 120" stroke="#a5dcf6" stroke-width="11" />
    <path d="M12 28Q58 0 88 44" stroke="#fff" stroke-width="5" />
  </g>,
);

const rain = picture(
  120,
  330,
  <g stroke-linecap="round" stroke-width="6">
    {[10, 30, 50, 70, 90, 110].map((x, i) => (
      <path
        d={`M${60 + (x - 60) * 0.55} 4L${x} 326`}
        stroke={i % 2 ? '#a5dcf6' : '#d6f0fd'}
        stroke-dasharray={i % 2 ? '30 16' : '20 18'}
      />
    ))}
  </g>,
);

// ---- toilets

const Tank = () => (
  <g>
    <rect x="24" y="8" width="104" height="84" rx="12" fill={darker(china, 0.14)} />
    <rect x="24" y="4" width="104" height="80" rx="12" fill={china} />
    <rect x="16" width="120" height="20" rx="9" fill={lighter(china, 0.6)} />
    <circle cx="76" cy="40" r="9" fill={brass} />
  </g>
);

const Bowl = () => (
  <g>
    <path d="M50 148h52l14 62q0 8-8 8H44q-8 0-8-8z" fill={darker(china, 0.18)} />
    <path d="M12 122q0 54 64 54t64-54z" fill={darker(china, 0.08)} />
  </g>
);

const Foam = () => (
  <g>
    {[
      [46, 120, 13],
      [66, 114, 16],
      [90, 116, 15],
      [108, 121, 11],
    ].map(([x, y, r]) => (
      <circle cx={x} cy={y} r={r} fill="#fff" stroke="#c7e3f4" stroke-width="3" />
    ))}
  </g>
);

const toilet = (lid: 'closed' | 'open' | 'none') =>
  picture(
    152,
    220,
    <g>
      <Tank />
      {lid === 'open' && (
        <g>
          <path d="M18 112Q14 34 76 34t58 78z" fill="#d97f8c" />
          <path d="M28 110Q26 46 76 46t48 64z" fill="#f2a3ad" />
        </g>
      )}
      <Bowl />
      <ellipse cx="76" cy="118" rx="68" ry="24" fill={lighter(china, 0.5)} />
      {lid === 'closed' ? (
        <g>
          <ellipse cx="76" cy="114" rx="69" ry="25" fill="#d97f8c" />
          <ellipse cx="76" cy="108" rx="69" ry="25" fill="#f2a3ad" />
          <ellipse cx="76" cy="106" rx="48" ry="15" fill="none" stroke="#fbd0d5" stroke-width="5" />
        </g>
      ) : (
        <g>
          <ellipse cx="76" cy="119" rx="48" ry="15" fill="#6fb8d6" />
          {lid === 'open' && <Foam />}
        </g>
      )}
    </g>,
  );

const brokenToilet = picture(
  152,
  220,
  <g>
    <path d="M62 12q14-20 28 0l10 130H52z" fill="#8fd0ee" />
    <path
      d="M44 40q-34-6-36 50M104 34q36-2 38 54"
      fill="none"
      stroke="#8fd0ee"
      stroke-width="12"
      stroke-linecap="round"
    />
    <path d="M72 20v110M82 30v96" stroke="#fff" stroke-width="6" stroke-linecap="round" />
    <path d="M10 214l18-52 30 12 14-40 24 34 26-20 20 66z" fill={darker(china, 0.16)} />
    <path d="M10 214l16-44 28 12 16-34 22 30 26-16 16 52z" fill={china} />
    <path d="M18 150l16-16 10 20zM112 126l20 6-12 16z" fill={china} />
  </g>,
);

// ---- the brush

const Brush = ({ foamy = false }: { foamy?: boolean }) => (
  <g>
    <rect x="37" y="2" width="16" height="112" rx="8" fill="#3f9f8f" />
    <rect x="40" y="6" width="5" height="100" rx="2.5" fill="#8fd8c8" />
    <rect x="18" y="104" width="54" height="56" rx="20" fill="#fdfefe" />
    <path
      d="M22 118h46M20 130h50M22 142h46M32 106v52M45 104v56M58 106v52"
      stroke="#c3d3dc"
      stroke-width="5"
      stroke-linecap="round"
    />
    {foamy &&
      [
        [20, 112, 15],
        [45, 100, 17],
        [70, 114, 16],
        [18, 142, 16],
        [44, 134, 20],
        [72, 144, 15],
        [46, 160, 14],
      ].map(([x, y, r]) => <circle cx={x} cy={y} r={r} fill="#fff" stroke="#b9dcf2" stroke-width="3" />)}
  </g>
);

const holder = picture(
  96,
  84,
  <g>
    <ellipse cx="48" cy="74" rx="46" ry="10" fill="#7c3140" opacity=".25" />
    <path d="M14 10h68l-8 62q-26 10-52 0z" fill="#d97f8c" />
    <path d="M22 14h14l4 56q-8-1-12-3z" fill="#f7bcc3" />
    <ellipse cx="48" cy="11" rx="34" ry="9" fill="#a8505f" />
  </g>,
);

export const fittings: Record<string, Picture> = {
  'image/heater-off': heater(false),
  'image/heater-on': heater(true),
  'image/shower': shower(true),
  'image/bad-shower': shower(false),
  'image/leak': leak,
  'image/rain': rain,
  'image/toilet': toilet('none'),
  'image/closed-toilet': toilet('closed'),
  'image/open-toilet': toilet('open'),
  'image/broken-toilet': brokenToilet,
  'image/brush-holder': holder,
  'image/brush': picture(90, 178, <Brush />),
  'image/foamy-brush': picture(90, 178, <Brush foamy />),
};
