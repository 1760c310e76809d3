/** What uses power, and what gets along without. */
import { darker, lighter, type Picture, picture } from '#art';

const cup = '#e8543f';

const noodles = (isSoft: boolean) =>
  picture(
    110,
    104,
    <g>
      <path d="M10 26h90l-14 72q-31 10-62 0z" fill={darker(cup, 0.2)} />
      <path d="M10 24h90l-14 70q-31 10-62 0z" fill={cup} />
      <path d="M15 50h80l-5 24H20z" fill="#fff1d6" />
      <path d="M40 62q6-12 15 0t15 0" fill="none" stroke={cup} stroke-width="5" stroke-linecap="round" />
      <ellipse cx="55" cy="25" rx="46" ry="14" fill="#fff8ea" />
      <ellipse cx="55" cy="26" rx="39" ry="10" fill={isSoft ? '#e08a3a' : '#b9a68a'} />
      <path
        d={
          isSoft
            ? 'M22 26q8-8 16 0t16 0 16 0 16 0M30 31q8-6 16 0t16 0 14 0'
            : 'M24 20l60 12M22 28l50-10M36 34l44-14M30 17l40 18'
        }
        fill="none"
        stroke="#ffe08a"
        stroke-width="5"
        stroke-linecap="round"
      />
      {isSoft && <circle cx="70" cy="23" r="6" fill="#6fbf5a" />}
    </g>,
  );

const pan = (isDone: boolean) => {
  const meat = isDone ? '#b5622e' : '#f19a98';
  const leaf = isDone ? '#5d9a3c' : '#a8dc7c';
  return picture(
    150,
    84,
    <g>
      <path d="M112 40l34-16 4 9-34 18z" fill="#5a3a2a" />
      <path d="M4 34h112q-2 44-56 46Q6 78 4 34z" fill="#2d3240" />
      <path d="M14 50q8 22 44 24" fill="none" stroke="#596177" stroke-width="5" stroke-linecap="round" />
      <ellipse cx="60" cy="34" rx="56" ry="16" fill="#4a5164" />
      <ellipse cx="60" cy="35" rx="49" ry="12" fill="#1f2330" />
      <path d="M22 30q10-16 24-6 10-14 24-2 14-10 28 8-6 14-38 14T22 30z" fill={leaf} />
      <path d="M34 28q8-8 16 0-2 10-12 8zM58 26q10-8 18 2-6 10-16 6zM46 36q10-6 16 2-8 8-16 4z" fill={meat} />
      <circle cx="84" cy="34" r="5" fill="#f0b43c" />
    </g>,
  );
};

const tower = picture(
  90,
  130,
  <g>
    <rect x="2" y="4" width="86" height="126" rx="10" fill="#252a3c" />
    <rect x="2" y="2" width="86" height="122" rx="10" fill="#47506c" />
    <rect x="14" y="14" width="62" height="10" rx="4" fill="#2c3349" />
    <circle cx="45" cy="62" r="26" fill="#2c3349" />
    <circle cx="45" cy="62" r="20" fill="#58d0c8" />
    <path
      d="M45 62l4-18q12 2 14 12zM45 62l17 8q-6 12-16 12zM45 62l-12 14q-10-8-8-18zM45 62l-16-10q6-10 14-10z"
      fill="#24695f"
    />
    <g fill="#8fe6df">
      <rect x="18" y="102" width="22" height="5" rx="2.5" />
      <rect x="18" y="111" width="22" height="5" rx="2.5" />
    </g>
    <circle cx="68" cy="108" r="6" fill="#ffd34a" />
  </g>,
);

const tablet = (isCharged: boolean) =>
  picture(
    130,
    96,
    <g>
      <rect y="4" width="130" height="92" rx="12" fill="#1f2433" />
      <rect width="130" height="90" rx="12" fill="#4a5a86" />
      <rect x="10" y="9" width="110" height="72" rx="6" fill={isCharged ? '#dff6ff' : '#20263a'} />
      <rect
        x="38"
        y="28"
        width="50"
        height="32"
        rx="7"
        fill="none"
        stroke={isCharged ? '#3a9c58' : '#e2515c'}
        stroke-width="6"
      />
      <rect x="90" y="38" width="7" height="12" rx="3" fill={isCharged ? '#3a9c58' : '#e2515c'} />
      <rect x="44" y="34" width={isCharged ? 38 : 8} height="20" rx="3" fill={isCharged ? '#5fcf7c' : '#e2515c'} />
    </g>,
  );

const cable = picture(
  110,
  110,
  <g fill="none" stroke-linecap="round">
    <path
      d="M26 30q44-30 62 4 14 34-22 46-38 8-36-20 8-24 34-14 18 14 4 30-20 14-40 22"
      stroke="#a8b0c4"
      stroke-width="11"
    />
    <path
      d="M26 28q44-30 62 4 14 34-22 46-38 8-36-20 8-24 34-14 18 14 4 30-20 14-40 22"
      stroke="#ffffff"
      stroke-width="7"
    />
    <path d="M26 29L12 37" stroke="#6d7990" stroke-width="15" />
    <path d="M28 98l-14 5" stroke="#6d7990" stroke-width="15" />
  </g>,
);

const hoseColour = '#6fb7d8';

const hose = picture(
  116,
  110,
  <g fill="none" stroke-linecap="round">
    <path d="M18 92q-16-60 36-70t46 34-40 36-24-34 34-12" stroke={darker(hoseColour, 0.3)} stroke-width="24" />
    <path d="M18 90q-16-60 36-70t46 34-40 36-24-34 34-12" stroke={hoseColour} stroke-width="17" />
    <path
      d="M18 90q-16-60 36-70t46 34-40 36-24-34 34-12"
      stroke={lighter(hoseColour, 0.5)}
      stroke-width="17"
      stroke-dasharray="3 11"
      stroke-linecap="butt"
    />
  </g>,
);

/** From the wall over her head. */
const DUCT = 'M222 40Q250 130 170 120 60 104 60 210';
const duct = picture(
  270,
  270,
  <g fill="none">
    <path d={DUCT} stroke={darker(hoseColour, 0.3)} stroke-width="48" stroke-linecap="round" />
    <path d={DUCT} stroke={hoseColour} stroke-width="38" stroke-linecap="round" />
    <path d={DUCT} stroke={lighter(hoseColour, 0.45)} stroke-width="38" stroke-dasharray="5 16" />
    <ellipse cx="60" cy="222" rx="30" ry="12" fill="#24566e" stroke={lighter(hoseColour, 0.5)} stroke-width="7" />
  </g>,
);

const hole = picture(
  70,
  70,
  <g>
    <path d="M35 2l12 10 16 2 2 16 4 10-12 10-4 14-16-2-12 6-8-12-14-6 4-14-4-14 14-6z" fill="#cdb98f" />
    <circle cx="35" cy="36" r="20" fill="#3f4a66" />
    <path d="M19 30q6-14 22-12" fill="none" stroke="#202842" stroke-width="6" stroke-linecap="round" />
  </g>,
);

const lead = '#e0594c';
const LEAD = 'M10 176Q4 120 60 124T96 20';
const wire = (isWhole: boolean) =>
  picture(
    130,
    190,
    <g fill="none" stroke-linecap="round">
      {isWhole ? (
        <g>
          <path d={LEAD} stroke={darker(lead, 0.35)} stroke-width="13" />
          <path d={LEAD} stroke={lead} stroke-width="8" />
        </g>
      ) : (
        <g>
          <path d="M10 176Q4 130 34 126M78 96Q98 70 96 20" stroke={darker(lead, 0.35)} stroke-width="13" />
          <path d="M10 176Q4 130 34 126M78 96Q98 70 96 20" stroke={lead} stroke-width="8" />
          <path d="M38 122l10-6M40 128l12 2M74 100l-8 8M80 102l0 12" stroke="#f2b84a" stroke-width="4" />
        </g>
      )}
      <rect x="84" y="4" width="26" height="30" rx="7" fill="#fff6ea" stroke="#c9b49a" stroke-width="4" />
    </g>,
  );

const BOLT = 'M96 0L28 300h54L20 560l22-4-26 144 130-210-44 6 60-180h-52L170 0z';
const bolt = picture(
  190,
  700,
  <g>
    <path d={BOLT} fill="#ffd23a" stroke="#fff6c4" stroke-width="14" stroke-linejoin="round" />
    <path d="M110 20L60 278h50L60 520" fill="none" stroke="#fffbe4" stroke-width="14" stroke-linejoin="round" />
  </g>,
);

export const things: Record<string, Picture> = {
  'image/dry-noodles': noodles(false),
  'image/soft-noodles': noodles(true),
  'image/raw-pan': pan(false),
  'image/done-pan': pan(true),
  'image/tower': tower,
  'image/flat-tablet': tablet(false),
  'image/full-tablet': tablet(true),
  'image/cable': cable,
  'image/hose': hose,
  'image/duct': duct,
  'image/hole': hole,
  'image/wire': wire(true),
  'image/cut-wire': wire(false),
  'image/bolt': bolt,
};
