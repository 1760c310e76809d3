/** A poor hut in winter, with all that can be made better in it. */
import { Card, darker, Hut, Letters, lighter, type Picture, Prop, picture, Shadow, scene } from '#art';

const iron = '#5a6070';
const wood = '#9a6a42';
const sheet = '#eef0e6';
const wet = '#7fa9c4';

const inside = scene(
  <g>
    <Hut outside="#b9d2ea" />
    <path d="M676-145h34V520h-34z" fill={iron} />
    <path d="M676-145h9V520h-9z" fill={lighter(iron, 0.25)} />
    <path d="M668 120h50v16h-50z" fill={darker(iron, 0.3)} />
  </g>,
);

const openWindow = picture(
  220,
  220,
  <g>
    <Card size={[212, 206]} radius={8} fill={wood} />
    <rect x="16" y="16" width="180" height="172" fill="#4c6796" />
    <path d="M16 140q46-40 92-12 46-28 88 8v52H16z" fill="#e4eefa" />
    <path d="M106 16v60M16 102h44M160 102h36" stroke={wood} stroke-width="10" />
    <path d="M22 22h34l-18 46-16-12zM190 22v54l-34-18z" fill="#cfe8f8" opacity=".8" />
    <path d="M0 186q20-22 54-10 40-14 70 2 44-12 88 8v20H0z" fill="#ffffff" />
  </g>,
);

const bed = picture(
  370,
  250,
  <g>
    <Shadow at={[186, 240]} radius={184} height={18} />
    <path d="M8 20h20v222H8zM342 20h20v222h-20z" fill={darker(wood, 0.2)} />
    <path d="M8 20h9v222H8zM342 20h9v222h-9z" fill={wood} />
    <path d="M30 40h310v60H30z" fill={darker(wood, 0.1)} />
    <path d="M26 86h318l8 62H18z" fill={lighter(sheet, 0.4)} />
    <path d="M18 146h334v62q-28 14-56 2-28 14-56 0-28 14-56 0-28 14-56 0-28 14-56 0-28 8-54-2z" fill={sheet} />
    <path d="M74 150v56M130 150v58M240 150v58M296 150v56" stroke={darker(sheet, 0.1)} stroke-width="5" />
  </g>,
);

const wetSheet = picture(
  330,
  120,
  <g fill={wet} opacity=".75">
    <path d="M6 14h318l4 46H2z" opacity=".6" />
    <path d="M2 60h326v44q-20 18-34 0-10 26-26 0-28 10-50-2-12 26-28 2-30 8-56-2-14 24-30 0-26 12-48 0-12 22-26 0-14 6-28-2z" />
  </g>,
);

const puddle = picture(
  560,
  120,
  <g>
    <path
      d="M20 66q30-50 130-44 80-34 170-4 120-20 200 26 40 42-60 54-90 30-190 8-110 22-170-2-90 2-80-38z"
      fill="#8fc0dc"
      opacity=".8"
    />
    <path
      d="M90 54q60-22 130-12M330 74q60-16 120 0"
      fill="none"
      stroke="#e4f5ff"
      stroke-width="7"
      stroke-linecap="round"
    />
  </g>,
);

const stove = picture(
  170,
  230,
  <g>
    <Shadow at={[86, 222]} radius={90} height={16} />
    <path d="M24 190l-8 36h20l8-36zM146 190l8 36h-20l-8-36z" fill={darker(iron, 0.4)} />
    <rect x="8" y="20" width="154" height="180" rx="16" fill={darker(iron, 0.25)} />
    <rect x="8" y="20" width="154" height="170" rx="16" fill={iron} />
    <rect width="170" height="28" rx="10" fill={lighter(iron, 0.2)} />
    <rect x="26" y="60" width="118" height="106" rx="14" fill={darker(iron, 0.5)} />
    <rect x="34" y="68" width="102" height="90" rx="10" fill="#261a24" />
  </g>,
);

const logs = picture(
  96,
  54,
  <g>
    <rect x="4" y="28" width="88" height="20" rx="8" fill="#a97347" />
    <rect x="10" y="12" width="80" height="20" rx="8" transform="rotate(-9 50 22)" fill="#c58a56" />
  </g>,
);

const basin = (water: string, ice: boolean) =>
  picture(
    150,
    110,
    <g>
      <ellipse cx="75" cy="34" rx="72" ry="26" fill="#c98b52" />
      <path d="M3 34q2 52 20 66 52 16 104 0 18-14 20-66-20 28-72 28T3 34z" fill="#b57641" />
      <path d="M10 62q60 30 130 0M18 88q56 22 114 0" fill="none" stroke="#7c858f" stroke-width="7" />
      <ellipse cx="75" cy="34" rx="58" ry="18" fill={water} />
      {ice && (
        <g fill="#f2fbff" stroke="#9fd0ea" stroke-width="3" stroke-linejoin="round">
          <path d="M40 14l24-4 6 20-24 6z" />
          <path d="M82 22l26-6 6 18-26 8z" />
        </g>
      )}
    </g>,
  );

const exam = picture(
  120,
  140,
  <g transform="rotate(4 60 70)">
    <Card at={[8, 6]} size={[100, 122]} radius={4} fill="#ffffff" />
    <path d="M20 66h76M20 82h60M20 98h70M20 114h46" stroke="#b9c2cc" stroke-width="6" />
    <Letters at={[58, 36]} size={46} fill="#e0343c">
      28
    </Letters>
    <path d="M34 58q24 7 50 0" fill="none" stroke="#e0343c" stroke-width="4" />
  </g>,
);

const tape = picture(
  216,
  384,
  <g fill="#f7e3a8" stroke="#cfa94e" stroke-width="3">
    <path d="M0 2h216v26H0zM0 352h216v28H0zM2 0h26v382H2zM188 0h26v382h-26z" />
    <path d="M8 180l200-50v26L8 206z" />
  </g>,
);

const iceBlock = picture(
  190,
  330,
  <g>
    <path
      d="M20 40l60-34 80 20 24 90-8 190-70 20-90-12-10-150z"
      fill="#bfe4fb"
      opacity=".55"
      stroke="#ffffff"
      stroke-width="6"
    />
    <path d="M48 60l-10 110M150 60l10 90M70 280l50 6" stroke="#ffffff" stroke-width="9" stroke-linecap="round" />
  </g>,
);

/** The mercury is a child of its node. */
const tube = picture(
  80,
  260,
  <g>
    <rect x="4" y="2" width="74" height="258" rx="20" fill="#2a1020" opacity=".2" />
    <rect width="74" height="254" rx="20" fill="#fff6e2" stroke="#b98a54" stroke-width="6" />
    {[0, 1, 2, 3, 4, 5, 6].map(i => (
      <path d={`M50 ${28 + i * 27}h14`} stroke="#8a6a4c" stroke-width="4" />
    ))}
    <rect x="22" y="18" width="20" height="190" rx="10" fill="#d9dfe4" />
    <circle cx="32" cy="218" r="21" fill="#e0343c" />
  </g>,
);
const mercury = picture(14, 190, <rect width="14" height="190" rx="7" fill="#e0343c" />);

const drain = picture(
  150,
  70,
  <g>
    <ellipse cx="75" cy="38" rx="72" ry="30" fill="#6b5138" />
    <ellipse cx="75" cy="36" rx="58" ry="22" fill="#241a1c" />
  </g>,
);

const boards = picture(
  120,
  110,
  <g>
    <Prop art="nailed-board" at={[60, 36]} size={[118, 40]} />
    <Prop art="nailed-board" at={[60, 74]} size={[118, 40]} />
  </g>,
);

export const hut = {
  'image/hut': inside,
  'image/window': openWindow,
  'image/bed': bed,
  'image/wet-sheet': wetSheet,
  'image/puddle': puddle,
  'image/stove': stove,
  'image/logs': logs,
  'image/basin': basin('#8fd0f0', true),
  'image/hot-basin': basin('#bfe9f2', false),
  'image/exam': exam,
  'image/tape': tape,
  'image/ice': iceBlock,
  'image/tube': tube,
  'image/mercury': mercury,
  'image/drain': drain,
  'image/boards': boards,
} satisfies Record<string, Picture>;
