/** What only grandmother has. Each stands in a field 128 x 128, or hangs from its upper edge. */
import { darker, Letters, lighter } from '#art';
import type { Element } from '#engine/jsx-runtime';

export const steam = (
  <g fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".75">
    <path d="M44 30q-10-10 0-18t0-12" />
    <path d="M66 26q-10-10 0-16t0-12" />
    <path d="M88 30q-10-10 0-18t0-12" />
  </g>
);

const jar = (colour: string, fill: Element) => (
  <g>
    <path d="M24 40q0-12 14-14h52q14 2 14 14v70q0 14-14 14H38q-14 0-14-14z" fill="#d9edf0" />
    <path d="M29 54h70v54q0 12-12 12H41q-12 0-12-12z" fill={colour} />
    {fill}
    <path d="M33 44h9v68h-9z" fill="#fff" opacity=".55" />
    <rect x="30" y="8" width="68" height="22" rx="6" fill="#c14b3f" />
    <rect x="30" y="8" width="68" height="7" rx="3" fill="#e37c6a" />
  </g>
);

const bumps = (colour: string, size: number) => (
  <g fill={colour}>
    {[46, 64, 82].flatMap((x, column) => [66, 84, 102].map(y => <circle cx={x + (y % 4)} cy={y - column} r={size} />))}
  </g>
);

const bottle = (glass: string, cap: string, word: string) => (
  <g>
    <path d="M52 10h24v26q20 10 20 30v48q0 10-10 10H42q-10 0-10-10V66q0-20 20-30z" fill={glass} />
    <path d="M40 66q0-14 12-22v74h-6q-6 0-6-6z" fill="#fff" opacity=".22" />
    <rect x="49" y="2" width="30" height="18" rx="5" fill={cap} />
    <rect x="34" y="66" width="60" height="38" fill="#fff3d0" />
    <rect x="34" y="66" width="60" height="5" fill="#d6483f" />
    <Letters at={[64, 87]} size={28} fill="#a8322c">
      {word}
    </Letters>
  </g>
);

/** Of enamel, with a star. */
const mug = (colour: string, rim: string, star: string) => (
  <g>
    <path d="M94 58q24-2 22 20t-24 22" fill="none" stroke={darker(colour, 0.08)} stroke-width="10" />
    <path d="M18 36h80v76q0 12-12 12H30q-12 0-12-12z" fill={colour} />
    <path d="M82 36h16v76q0 12-12 12H74q8-4 8-14z" fill={darker(colour, 0.14)} />
    <rect x="14" y="30" width="88" height="11" rx="5" fill={rim} />
    <path d="M58 58l6 13 14 1-11 9 4 14-13-8-13 8 4-14-11-9 14-1z" fill={star} />
  </g>
);

/** A stack of bowls or plates: blue lines on white. */
const stack = (count: number, step: number, depth: number) => (
  <g>
    {Array.from({ length: count }, (_, index) => {
      const y = 124 - depth - index * step;
      return (
        <g>
          <path d={`M10 ${y}H118q-4 ${depth}-32 ${depth}H42q-28 0-32-${depth}z`} fill="#eef3f6" />
          <path d={`M14 ${y + 7}H114l-3 6H17z`} fill="#4f7fc0" />
          <path
            d={`M60 ${y + depth - 2}H86q28 0 32-${depth - 2}h-14q-6 ${depth - 4}-44 ${depth - 2}z`}
            fill="#b9c9d6"
          />
        </g>
      );
    })}
    <ellipse cx="64" cy={124 - depth - (count - 1) * step} rx="54" ry="7" fill="#fbfdfe" />
    <ellipse cx="64" cy={125 - depth - (count - 1) * step} rx="42" ry="4" fill="#cfdce6" />
  </g>
);

const ring = <circle cx="64" cy="8" r="6" fill="none" stroke="#8a8f9c" stroke-width="4" />;

export const things: Record<string, Element> = {
  steamer: (
    <g>
      {steam}
      {[96, 70, 44].map(y => (
        <g>
          <rect x="8" y={y} width="112" height="28" rx="7" fill="#c98d45" />
          <rect x="8" y={y} width="112" height="8" rx="4" fill="#f0c37c" />
          <path d={`M30 ${y + 8}v19M52 ${y + 8}v19M76 ${y + 8}v19M98 ${y + 8}v19`} stroke="#a66e30" stroke-width="4" />
        </g>
      ))}
      <path d="M12 45q52-26 104 0z" fill="#e0aa60" />
      <path d="M54 34q10-12 20 0z" fill="#a66e30" />
    </g>
  ),
  thermos: (
    <g>
      <path d="M96 40q24 6 20 34-2 18-20 22" fill="none" stroke="#8f3a35" stroke-width="8" />
      <rect x="28" y="34" width="70" height="90" rx="12" fill="#d8423f" />
      <rect x="34" y="38" width="12" height="80" rx="6" fill="#f07d70" />
      <path d="M34 36q0-12 16-14h26q16 2 16 14z" fill="#cfd8dd" />
      <rect x="48" y="4" width="30" height="20" rx="6" fill="#f4dca6" />
      <g fill="#ffc0cc">
        <circle cx="58" cy="74" r="11" />
        <circle cx="74" cy="74" r="11" />
        <circle cx="66" cy="62" r="11" />
        <circle cx="66" cy="84" r="11" />
      </g>
      <circle cx="66" cy="74" r="8" fill="#ffe07a" />
      <path d="M50 94q-12-2-10 10 10 2 14-8zM80 94q14-4 12 10-10 0-14-8z" fill="#5fa95c" />
      <rect x="26" y="114" width="74" height="10" rx="5" fill="#a9b6bd" />
    </g>
  ),
  mug: mug('#f7faf9', '#3f72b5', '#dd4940'),
  cup: mug('#f6c65a', '#b5652f', '#fff3d0'),
  crock: (
    <g>
      <path d="M34 34h60q26 14 26 46 0 30-22 44H30Q8 110 8 80q0-32 26-46z" fill="#8b5638" />
      <path d="M30 44Q16 58 16 82q0 18 10 30 6-50 16-72z" fill="#b97b53" />
      <path d="M28 36q0-16 36-16t36 16z" fill="#6f4029" />
      <rect x="52" y="8" width="24" height="14" rx="7" fill="#6f4029" />
      <g transform="rotate(45 66 82)">
        <rect x="46" y="62" width="40" height="40" fill="#d9433a" />
      </g>
      <Letters at={[66, 81]} size={32} fill="#ffdf7a">
        福
      </Letters>
    </g>
  ),
  pickles: jar('#a9c45d', bumps('#7fa341', 8)),
  beans: jar('#c6563f', bumps('#9d3a2c', 7)),
  dates: jar('#e7b45a', bumps('#b5562c', 9)),
  soy: bottle('#4b2a20', '#d6483f', '酱'),
  vinegar: bottle('#7a4a26', '#f0c24c', '醋'),
  oil: bottle('#eab63c', '#5aa257', '油'),
  bowls: stack(4, 17, 30),
  plates: stack(6, 9, 15),
  chopstick: (
    <g>
      <path d="M44 66L30 4M56 66L50 0M66 66V2M76 66L84 0M86 66L102 6" stroke="#a4562f" stroke-width="7" />
      <path d="M28 54h74l-6 62q-1 8-9 8H43q-8 0-9-8z" fill="#7fb7c9" />
      <path d="M28 54h74l-1 10H29z" fill="#b5dce6" />
      <path d="M46 84q18-16 36 0-18 18-36 0z" fill="#f6fbfc" />
    </g>
  ),
  rice: (
    <g>
      <path d="M34 34q-30 30-26 66 2 24 22 24h70q20 0 20-24 0-38-26-66z" fill="#eadfc4" />
      <path d="M34 34q-30 30-26 66 2 24 22 24h10q-18-44 8-90z" fill="#f8f1de" />
      <path d="M26 8q16 12 38 2 22 10 38-2-2 16-10 26H36Q28 24 26 8z" fill="#dccdaa" />
      <rect x="32" y="30" width="64" height="9" rx="4" fill="#c2503f" />
      <Letters at={[66, 82]} size={56} fill="#c2503f">
        米
      </Letters>
    </g>
  ),
  redfish: (
    <g>
      <ellipse cx="64" cy="104" rx="62" ry="19" fill="#c2d2dc" />
      <ellipse cx="64" cy="100" rx="62" ry="18" fill="#f8fbfc" />
      <path d="M14 94q24-34 66-22 14 4 20 14l20-14q-4 16 2 32l-22-8q-34 26-70 12z" fill="#b8512d" />
      <path d="M20 92q24-26 58-16l8 6q-30-6-62 14z" fill="#e08347" />
      <path d="M50 78l8 20M64 76l8 20M78 78l6 16" stroke="#7f3119" stroke-width="4" />
      <circle cx="27" cy="92" r="4" fill="#fff" />
      <path d="M40 70l14-8M62 64l16-4M84 72l12-8" stroke="#58a54c" stroke-width="6" stroke-linecap="round" />
    </g>
  ),
  basin: (
    <g>
      <path d="M4 66H124q-6 58-34 58H38Q10 124 4 66z" fill="#f4f8f7" />
      <path d="M84 66h40q-6 58-34 58H66q18-12 18-58z" fill="#cddbdd" />
      <ellipse cx="64" cy="66" rx="60" ry="13" fill="#3f72b5" />
      <ellipse cx="64" cy="66" rx="53" ry="9" fill="#bfe2ee" />
      <g fill="#e56a78">
        <circle cx="54" cy="98" r="9" />
        <circle cx="66" cy="98" r="9" />
        <circle cx="60" cy="89" r="9" />
      </g>
      <path d="M38 102q8-12 14 0zM70 102q8-12 14 0z" fill="#5fa95c" />
      <circle cx="36" cy="60" r="9" fill="#fff" opacity=".9" />
      <circle cx="48" cy="56" r="12" fill="#fff" opacity=".9" />
      <circle cx="61" cy="60" r="8" fill="#fff" opacity=".9" />
    </g>
  ),
  tap: (
    <g>
      <path d="M78 122V44q0-26-26-26T26 46v14" fill="none" stroke="#93a2ad" stroke-width="15" />
      <path d="M75 122V44q0-23-23-23T29 46v14" fill="none" stroke="#dbe5ea" stroke-width="6" />
      <rect x="62" y="108" width="32" height="16" rx="5" fill="#93a2ad" />
      <path d="M78 58h26" stroke="#93a2ad" stroke-width="10" stroke-linecap="round" />
      <circle cx="106" cy="58" r="9" fill="#d6483f" />
      <path d="M26 70q-7 12 0 15 7-3 0-15z" fill="#7cc7e6" />
    </g>
  ),
  pan: (
    <g>
      {ring}
      <rect x="57" y="10" width="14" height="46" rx="6" fill="#6b4636" />
      <circle cx="64" cy="86" r="39" fill="#3d434e" />
      <circle cx="64" cy="86" r="31" fill="#565e6b" />
      <path d="M42 78q6-18 26-18" fill="none" stroke="#8b95a4" stroke-width="6" stroke-linecap="round" />
    </g>
  ),
  wok: (
    <g>
      {ring}
      <path d="M56 12h16v14H56z" fill="#6b4636" />
      <circle cx="64" cy="74" r="50" fill="#2f343d" />
      <circle cx="64" cy="74" r="42" fill="#454c58" />
      <circle cx="64" cy="78" r="26" fill="#3a404b" />
      <path d="M34 64q6-20 28-22" fill="none" stroke="#7c8696" stroke-width="7" stroke-linecap="round" />
    </g>
  ),
  ladle: (
    <g>
      {ring}
      <rect x="59" y="12" width="10" height="74" rx="5" fill="#a9b3bd" />
      <path d="M34 84h60q0 36-30 36T34 84z" fill="#c9d2d9" />
      <path d="M34 84h60v8H34z" fill="#8d98a3" />
    </g>
  ),
  skimmer: (
    <g>
      {ring}
      <rect x="59" y="12" width="10" height="58" rx="5" fill="#b87a43" />
      <circle cx="64" cy="92" r="32" fill="#d8b45c" />
      <path d="M42 76l44 32M86 76l-44 32M64 62v60M34 92h60" stroke="#9a7430" stroke-width="4" />
    </g>
  ),
  saltfish: (
    <g>
      <path d="M64 0v16" stroke="#caa878" stroke-width="5" />
      <path d="M44 6l20 14L84 6l-8 26q18 30 6 62l-18 28-18-28q-12-32 6-62z" fill="#a99478" />
      <path d="M52 40q-10 28 0 52l10 18V30z" fill="#d2bf9f" />
      <path d="M54 58h20M54 72h20M56 86h16" stroke="#8a755a" stroke-width="4" />
      <circle cx="72" cy="102" r="4" fill="#4a3a2c" />
    </g>
  ),
  herbs: (
    <g>
      <path d="M64 0v20" stroke="#caa878" stroke-width="5" />
      <path d="M64 22Q26 60 30 112q22 16 68 0 4-52-34-90z" fill="#5d8f4e" />
      <path d="M64 30Q40 66 44 114M64 30v90M64 30q24 36 20 84" fill="none" stroke="#8fbe72" stroke-width="6" />
      <rect x="52" y="18" width="24" height="16" rx="5" fill="#d9b574" />
    </g>
  ),
  sausages: (
    <g>
      <path d="M36 0L64 6 92 0" fill="none" stroke="#caa878" stroke-width="5" />
      {[30, 54, 78].map((x, index) => (
        <g>
          <rect x={x} y={6 + index * 4} width="19" height="104" rx="9" fill={darker('#b03a35', index * 0.06)} />
          <path d={`M${x + 6} ${20 + index * 4}v74`} stroke={lighter('#b03a35', 0.4)} stroke-width="4" opacity=".7" />
        </g>
      ))}
    </g>
  ),
  bacon: (
    <g>
      <path d="M64 0v20" stroke="#caa878" stroke-width="5" />
      <path d="M38 16h52l6 96q-30 14-62 0z" fill="#8f3d2c" />
      <path d="M50 16h12l-2 102H48zM74 16h8l6 98-10 2z" fill="#f0c9a0" />
    </g>
  ),
};
