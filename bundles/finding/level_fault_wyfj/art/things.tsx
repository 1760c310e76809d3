/** Everything in this office that may be a reason to stay at home. */
import { darker, Letters, lighter, type Picture, Portrait, Prop, picture } from '#art';
import { employee } from './people.ts';

// ---- on the wall

/** One corner has come off; somebody looks out from behind it. */
const poster = picture(
  126,
  170,
  <g>
    <path d="M0 0h126v132l-36 38H0z" fill="#e8453c" />
    <path d="M10 10h106v118l-32 32H10z" fill="#f2635a" />
    {Array.from({ length: 10 }, (_, i) => (
      <path
        d="M0 0l-8-90h16z"
        fill="#ffd23c"
        opacity=".5"
        transform={`translate(58 74) rotate(${i * 36}) scale(.62)`}
      />
    ))}
    <Prop art="raised-fist" at={[62, 74]} size={82} />
    <Letters at={[52, 138]} size={36} fill="#fff3c0">
      奋斗
    </Letters>
    <path d="M126 132l-36 38-2-34z" fill="#fff6e2" />
    <path d="M126 132l-38 4 2 8z" fill="#3a2010" opacity=".15" />
  </g>,
);
const champion = picture(
  126,
  170,
  <g>
    <rect width="126" height="170" rx="4" fill="#34508a" />
    <rect x="7" y="7" width="112" height="156" rx="3" fill="#fff6e2" />
    <Portrait look={employee} feels="happy" at={[63, 72]} size={92} ground="#ffc23c" edge="#e8453c" />
    <Prop art="crown" at={[63, 24]} size={38} />
    <rect x="7" y="122" width="112" height="41" fill="#e8453c" />
    <Letters at={[63, 143]} size={27} fill="#fff3c0">
      销售冠军
    </Letters>
  </g>,
);

const Report = () => (
  <g>
    <path d="M4 6h92v116H4z" fill="#3a2010" opacity=".2" />
    <path d="M0 0h92v118H0z" fill="#fffdf6" />
    <path d="M0 0h92v25H0z" fill="#5cc4b0" />
    <Letters at={[46, 13]} size={19} fill="#fff">
      诊断报告
    </Letters>
    <rect x="12" y="32" width="68" height="52" rx="4" fill="#22304f" />
    <Prop art="skull" at={[46, 60]} size={42} />
    <path d="M28 48q2-22 18-20 18-2 19 20-6-10-18-10t-19 10z" fill="#cfe6f6" />
    <path d="M12 94h68M12 106h46" stroke="#c9bfae" stroke-width="5" />
    <circle cx="46" r="7" fill="#e8453c" />
  </g>
);
const report = picture(96, 124, <Report />);
const reportLarge = picture(
  520,
  640,
  <g>
    <rect x="8" y="12" width="512" height="628" rx="14" fill="#3a2010" opacity=".3" />
    <rect width="512" height="628" rx="14" fill="#fffdf6" />
    <path d="M0 14Q0 0 14 0h484q14 0 14 14v84H0z" fill="#5cc4b0" />
    <Letters at={[256, 50]} size={54} fill="#fff">
      诊断报告
    </Letters>
    <rect x="106" y="124" width="300" height="240" rx="12" fill="#22304f" />
    <Prop art="skull" at={[256, 262]} size={170} />
    <path d="M186 214q4-82 70-80 68-2 72 80-22-40-70-40t-72 40z" fill="#cfe6f6" />
    <Prop art="scissors" at={[350, 166]} size={74} turn={200} />
    <Letters at={[256, 420]} size={44}>
      部位：头
    </Letters>
    <Letters at={[256, 484]} size={44}>
      手术：剪短三厘米
    </Letters>
    <Letters at={[256, 556]} size={50} fill="#e8453c">
      建议：休息一天
    </Letters>
  </g>,
);

const Badge = () => (
  <g>
    <path d="M22 0l14 34M58 0L44 34" stroke="#34508a" stroke-width="8" />
    <rect x="2" y="32" width="78" height="92" rx="8" fill="#3a2010" opacity=".2" />
    <rect y="28" width="78" height="92" rx="8" fill="#fff" />
    <path d="M0 36q0-8 8-8h62q8 0 8 8v12H0z" fill="#34508a" />
    <rect x="13" y="54" width="52" height="42" rx="4" fill="#bfe3f5" />
    <Prop art="baby" at={[39, 76]} size={40} />
    <Letters at={[39, 108]} size={19}>
      001号
    </Letters>
  </g>
);
const badge = picture(82, 124, <Badge />);
const badgeLarge = picture(
  440,
  640,
  <g>
    <path d="M120 0l80 150M320 0l-80 150" stroke="#34508a" stroke-width="34" />
    <rect x="8" y="142" width="432" height="498" rx="34" fill="#3a2010" opacity=".3" />
    <rect y="132" width="432" height="498" rx="34" fill="#fff" />
    <path d="M0 166q0-34 34-34h364q34 0 34 34v56H0z" fill="#34508a" />
    <Letters at={[216, 178]} size={46} fill="#fff">
      工牌 001号
    </Letters>
    <rect x="96" y="246" width="240" height="196" rx="14" fill="#bfe3f5" />
    <Prop art="baby" at={[216, 348]} size={180} />
    <Letters at={[216, 492]} size={44}>
      姓名：苗予禾
    </Letters>
    <Letters at={[216, 562]} size={42} fill="#e8453c">
      入职：出生当天
    </Letters>
  </g>,
);

const switchBox = picture(
  130,
  150,
  <g>
    <rect x="4" y="6" width="126" height="144" rx="10" fill="#3a2010" opacity=".2" />
    <rect width="126" height="144" rx="10" fill="#6f7f96" />
    <rect width="126" height="138" rx="10" fill="#a9b8cb" />
    <rect x="10" y="44" width="106" height="84" rx="6" fill="#3d4a61" />
    <Prop art="high-voltage" at={[30, 24]} size={32} />
    <Letters at={[78, 24]} size={28}>
      电闸
    </Letters>
    {[40, 86].map(x => (
      <rect x={x - 5} y="54" width="10" height="64" rx="5" fill="#1d2636" />
    ))}
  </g>,
);
const lever = picture(
  40,
  30,
  <g>
    <rect y="4" width="40" height="26" rx="8" fill="#a02a24" />
    <rect width="40" height="25" rx="8" fill="#f2635a" />
  </g>,
);

// ---- furniture

const steel = '#5fa08f';
const Cabinet = ({ isOpen }: { isOpen?: boolean }) => (
  <g>
    <rect x="10" y="218" width="130" height="14" fill={darker(steel, 0.5)} />
    <rect width="150" height="222" rx="8" fill={darker(steel, 0.28)} />
    <rect width="150" height="216" rx="8" fill={steel} />
    {isOpen ? (
      <g>
        <rect x="10" y="10" width="130" height="196" rx="4" fill={darker(steel, 0.6)} />
        <rect x="10" y="112" width="130" height="9" fill={lighter(steel, 0.2)} />
        {['#e8453c', '#ffc23c', '#4fa3e3', '#8d6be0', '#ff9a3d'].map((colour, i) => (
          <rect x={18 + i * 23} y={134 + (i % 2) * 6} width="20" height={72 - (i % 2) * 6} rx="3" fill={colour} />
        ))}
      </g>
    ) : (
      <g>
        {[10, 78].map(x => (
          <g>
            <rect x={x} y="10" width="62" height="196" rx="5" fill={lighter(steel, 0.16)} />
            <path d={`M${x + 14} 28h34M${x + 14} 38h34M${x + 14} 48h34`} stroke={darker(steel, 0.2)} stroke-width="4" />
          </g>
        ))}
        <rect x="62" y="96" width="7" height="34" rx="3" fill="#fff3d6" />
        <rect x="81" y="96" width="7" height="34" rx="3" fill="#fff3d6" />
      </g>
    )}
  </g>
);
const cabinet = picture(150, 232, <Cabinet />);
const cabinetOpen = picture(
  206,
  232,
  <g transform="translate(28 0)">
    <Cabinet isOpen />
    <path d="M0 4l-28-4v226l28-8z" fill={lighter(steel, 0.2)} />
    <path d="M150 4l28-4v226l-28-8z" fill={darker(steel, 0.12)} />
  </g>,
);

const Desk = ({ width, height, colour }: { width: number; height: number; colour: string }) => (
  <g>
    <rect x="12" y="12" width={width - 24} height={height - 12} rx="6" fill={darker(colour, 0.3)} />
    <rect x="12" y="12" width={width - 24} height={height - 18} rx="6" fill={colour} />
    <rect x="28" y="36" width={width - 56} height={height - 62} rx="8" fill={lighter(colour, 0.14)} />
    <rect width={width} height="24" rx="8" fill={darker(colour, 0.25)} />
    <rect width={width} height="19" rx="8" fill={lighter(colour, 0.3)} />
  </g>
);
const bossDesk = picture(
  250,
  150,
  <g>
    <Desk width={250} height={150} colour="#9a4a34" />
    <rect x="76" y="62" width="98" height="48" rx="6" fill="#ffd23c" />
    <Letters at={[125, 87]} size={34} fill="#7a2a1c">
      老板
    </Letters>
  </g>,
);
const desk = picture(236, 128, <Desk width={236} height={128} colour="#e0a05c" />);

const monitor = picture(
  126,
  108,
  <g>
    <path d="M52 82h22l7 20H45z" fill="#4b5680" />
    <rect x="34" y="99" width="58" height="9" rx="4" fill="#5d699a" />
    <rect width="126" height="86" rx="9" fill="#2d3558" />
    <rect x="7" y="7" width="112" height="70" rx="4" fill="#eaf3ff" />
    <Letters at={[63, 26]} size={22} fill="#e8453c">
      第99版
    </Letters>
    <path d="M18 44h90M18 56h90M18 68h52" stroke="#a9b8d6" stroke-width="6" />
  </g>,
);

const keys = (y: number, count: number) =>
  Array.from({ length: count }, (_, i) => <rect x={9 + i * 14} y={y} width="11" height="8" rx="2" fill="#fff" />);
const Keyboard = () => (
  <g>
    <rect y="4" width="128" height="38" rx="7" fill="#3d4a61" />
    <rect width="128" height="37" rx="7" fill="#5d6b86" />
    {keys(7, 8)}
    {keys(19, 8)}
  </g>
);
/** From the desk down to the floor. */
const cable = (d: string) => (
  <g>
    <path d={d} fill="none" stroke="#7a1f1a" stroke-width="14" stroke-linecap="round" />
    <path d={d} fill="none" stroke="#f2635a" stroke-width="9" stroke-linecap="round" />
  </g>
);
const wired = picture(
  150,
  160,
  <g>
    {cable('M30 36Q4 70 40 92t30 36 66 14')}
    <g transform="translate(16 0)">
      <Keyboard />
    </g>
  </g>,
);
const cut = picture(
  150,
  160,
  <g>
    {cable('M30 36Q12 56 24 74')}
    {cable('M62 120q10 22 74 22')}
    <path
      d="M20 80l-4 10M28 80l2 11M60 114l-8-6M66 112l-2-10"
      stroke="#f0b04a"
      stroke-width="5"
      stroke-linecap="round"
    />
    <g transform="translate(16 0)">
      <Keyboard />
    </g>
  </g>,
);

// ---- tools

const spike = (x: number, y: number, turn: number) => (
  <path d="M-8 0L0-20 8 0z" fill="#dfe5ef" transform={`translate(${x} ${y}) rotate(${turn})`} />
);
/** Foam, as the law demands. */
const club = picture(
  84,
  170,
  <g>
    <rect x="33" y="96" width="18" height="72" rx="8" fill="#8a5f45" />
    <path d="M33 120h18M33 134h18M33 148h18" stroke="#5f3d2b" stroke-width="5" />
    {[22, 46, 70].map(y => [spike(20, y, -90), spike(64, y, 90)])}
    {spike(30, 14, -24)}
    {spike(54, 14, 24)}
    <path d="M42 6q26 0 26 34l-8 58q-2 8-10 8H34q-8 0-10-8L16 40Q16 6 42 6z" fill="#5d6478" />
    <path d="M34 12q-12 6-11 28l7 52h7l-5-56q0-16 8-24z" fill="#8f97ab" />
    {[spike(42, 40, 0), spike(42, 66, 0), spike(42, 92, 0)]}
  </g>,
);

const clip = picture(
  90,
  96,
  <g>
    <path d="M30 46Q16 6 32 6q14 0 12 34M60 46Q74 6 58 6 44 6 46 40" fill="none" stroke="#8f97ab" stroke-width="8" />
    <path d="M18 44h54l14 46H4z" fill="#1f2a44" />
    <path d="M20 40h50l13 44H7z" fill="#e8453c" />
    <path d="M22 44h46l3 10H19z" fill="#ff8f80" />
  </g>,
);

const bottle = picture(
  92,
  132,
  <g>
    <path d="M34 112h24v18H34z" fill="#3f8fc4" />
    <path d="M4 18Q4 4 18 4h56q14 0 14 14v70q0 12-12 20L60 118H32l-16-10Q4 100 4 88z" fill="#5fb8ea" />
    <path d="M12 30h68v56q0 8-8 14l-14 10H34L20 100q-8-6-8-14z" fill="#a5dcf8" />
    <path d="M4 44h84v9H4zM4 70h84v9H4z" fill="#3f9ad6" opacity=".5" />
    <path d="M20 14v72" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".7" />
  </g>,
);

const bagOpen = picture(
  130,
  130,
  <g>
    <Prop art="yen-banknote" at={[44, 34]} size={70} turn={-30} />
    <Prop art="yen-banknote" at={[86, 30]} size={70} turn={26} />
    <path d="M36 52h58q30 30 30 54 0 22-59 22T6 106q0-24 30-54z" fill="#c9883f" />
    <path d="M38 56h54q26 28 26 48 0 18-53 18t-53-18q0-20 26-48z" fill="#e6a95a" />
    <ellipse cx="65" cy="54" rx="32" ry="10" fill="#7a4a20" />
    <Letters at={[65, 92]} size={40} fill="#7a4a20">
      ¥
    </Letters>
  </g>,
);

/** A whole bottle is in there. */
const belly = picture(
  112,
  104,
  <g>
    <ellipse cx="56" cy="54" rx="55" ry="49" fill={darker(employee.colour, 0.16)} />
    <ellipse cx="56" cy="50" rx="54" ry="48" fill={employee.colour} />
    <path d="M56 8v84" stroke={darker(employee.colour, 0.1)} stroke-width="4" />
    <path d="M20 36Q28 16 46 12" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" />
    <circle cx="56" cy="58" r="5" fill={employee.trim} />
  </g>,
);

// ---- the message

const phone = picture(
  440,
  740,
  <g>
    <rect x="6" y="10" width="434" height="730" rx="54" fill="#15131f" />
    <rect width="434" height="728" rx="54" fill="#34314a" />
    <rect x="20" y="20" width="394" height="688" rx="38" fill="#eef3ea" />
    <path d="M20 112V58q0-38 38-38h318q38 0 38 38v54z" fill="#5cc46a" />
    <Letters at={[217, 72]} size={46} fill="#fff">
      老妈
    </Letters>
    <Prop art="older-person" at={[74, 196]} size={72} />
  </g>,
);
const voiceMail = picture(
  280,
  96,
  <g>
    <path d="M6 44l18-12v26z" fill="#fff" />
    <rect x="18" width="262" height="92" rx="24" fill="#fff" />
    <circle cx="66" cy="46" r="28" fill="#5cc46a" />
    <path d="M58 30l24 16-24 16z" fill="#fff" />
    <Letters at={[184, 46]} size={38}>
      语音 3秒
    </Letters>
  </g>,
);
const good = picture(
  370,
  300,
  <g>
    <rect width="370" height="96" rx="24" fill="#fff" />
    <Letters at={[185, 47]} size={36}>
      妈给你生了个弟弟！
    </Letters>
    <Prop art="baby" at={[185, 200]} size={170} />
  </g>,
);

export const things = {
  'image/poster': poster,
  'image/champion': champion,
  'image/report': report,
  'image/report-large': reportLarge,
  'image/badge': badge,
  'image/badge-large': badgeLarge,
  'image/switch-box': switchBox,
  'image/lever': lever,
  'image/cabinet': cabinet,
  'image/cabinet-open': cabinetOpen,
  'image/boss-desk': bossDesk,
  'image/desk': desk,
  'image/monitor': monitor,
  'image/wired': wired,
  'image/cut': cut,
  'image/club': club,
  'image/clip': clip,
  'image/bottle': bottle,
  'image/bag-open': bagOpen,
  'image/belly': belly,
  'image/phone': phone,
  'image/voice-mail': voiceMail,
  'image/good-news': good,
} satisfies Record<string, Picture>;
