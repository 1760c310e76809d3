/** What the glass shows otherwise than the eye: each thing as it looks, and as it is. */
import { Cropped, darker, Letters, lighter, type Picture, Portrait, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { propMan } from './looks.ts';
import { room } from './room.tsx';

// ---- the planter, and who looks out of it

const planter = picture(
  130,
  140,
  <g>
    <Prop art="herb" at={[36, 44]} size={72} turn={-26} />
    <Prop art="herb" at={[96, 44]} size={72} turn={26} />
    <Prop art="security-camera" at={[62, 52]} size={92} />
    <Prop art="herb" at={[104, 66]} size={56} turn={50} />
    <path d="M22 78h88l-14 54H36z" fill="#a9502f" />
    <path d="M22 78h88l-4 16H26z" fill="#d9764c" />
    <path d="M36 94h14l6 38H42z" fill="#fff" opacity=".2" />
  </g>,
);

// ---- the fan

const fan = (inside: Child) =>
  picture(
    124,
    124,
    <g>
      <circle cx="62" cy="65" r="59" fill="#20423f" opacity=".5" />
      <circle cx="62" cy="61" r="59" fill="#b9a877" />
      <circle cx="62" cy="60" r="57" fill="#efe6cf" />
      <circle cx="62" cy="61" r="46" fill="#173634" />
      {inside}
    </g>,
  );
const blades = fan(
  <g>
    {[0, 90, 180, 270].map(turn => (
      <path d="M62 61q-4-34 18-40 18 10 4 26-8 8-22 14z" fill="#8fb0a8" transform={`rotate(${turn} 62 61)`} />
    ))}
    <circle cx="62" cy="61" r="10" fill="#efe6cf" />
  </g>,
);
const eye = fan(
  <g>
    <path d="M18 62q44-50 88 0-44 46-88 0z" fill="#fff" />
    <circle cx="62" cy="61" r="21" fill="#6d4a2f" />
    <circle cx="62" cy="61" r="11" fill="#1d1512" />
    <circle cx="69" cy="53" r="6" fill="#fff" />
    <path d="M18 62q44-50 88 0" fill="none" stroke="#e2a98a" stroke-width="9" stroke-linecap="round" />
  </g>,
);

// ---- the newspaper

const newspaper = (photo: Child, headline: string) =>
  picture(
    176,
    128,
    <g transform="translate(88 64) rotate(-7) translate(-78 -52)">
      <rect x="3" y="6" width="156" height="104" rx="3" fill="#12302f" opacity=".35" />
      <rect width="156" height="104" rx="3" fill="#f2ecdb" />
      <Letters at={[78, 14]} size={20} fill="#2b2320">
        {headline}
      </Letters>
      <path d="M8 28h140" stroke="#2b2320" stroke-width="3" />
      {photo}
      <path
        d="M92 42h56M92 54h56M92 66h44M92 78h56M92 90h36"
        stroke="#a79f8c"
        stroke-width="5"
        stroke-linecap="round"
      />
    </g>,
  );

const weather = newspaper(
  <g>
    <rect x="8" y="36" width="74" height="60" fill="#cfe0ea" />
    <Prop art="sun-behind-cloud" at={[45, 66]} size={52} />
  </g>,
  '今日晴转多云',
);
const crime = newspaper(
  <g>
    <Cropped at={[8, 36]} size={[74, 60]}>
      <g transform="translate(8 24) scale(.1)">{room.drawing}</g>
    </Cropped>
    <rect x="8" y="36" width="74" height="60" fill="none" stroke="#d9362f" stroke-width="4" />
  </g>,
  '浴室谜案!',
);

// ---- the washing machine

const stowaway = picture(
  92,
  92,
  <g>
    <defs>
      <clipPath id="porthole">
        <circle cx="46" cy="46" r="43" />
      </clipPath>
    </defs>
    <g clip-path="url(#porthole)">
      <rect width="92" height="92" fill="#3f5d78" />
      <Portrait look={propMan} feels="surprised" at={[46, 50]} size={96} />
      <path
        d="M10 34a40 40 0 0 1 26-24"
        fill="none"
        stroke="#fff"
        stroke-width="7"
        stroke-linecap="round"
        opacity=".7"
      />
    </g>
  </g>,
);

// ---- the fire

const steel = '#9fb2b8';
const fireBowl = picture(
  150,
  80,
  <g>
    <ellipse cx="75" cy="20" rx="72" ry="18" fill={darker(steel, 0.5)} />
    <path d="M3 20h144q-4 56-44 56H47Q7 76 3 20z" fill={darker(steel, 0.14)} />
    <path d="M3 20q72 34 144 0-3 34-24 46Q70 52 14 48 4 36 3 20z" fill={lighter(steel, 0.2)} />
    <path d="M3 20q0 18 72 18t72-18" fill="none" stroke="#eef5f6" stroke-width="6" stroke-linecap="round" />
  </g>,
);

/** Money for the dead, as it is burnt for them. */
const note = picture(
  74,
  44,
  <g>
    <rect width="74" height="44" rx="4" fill="#f3d27a" />
    <rect x="5" y="5" width="64" height="34" rx="3" fill="none" stroke="#b8503c" stroke-width="3" />
    <Letters at={[37, 21]} size={24} fill="#b8503c">
      冥币
    </Letters>
  </g>,
);

// ---- the trolley

const sheet = '#f4f1e6';
const lump = 'M14 104q0-58 46-62 34-4 44 26 40-24 96-10 66-10 118 16 14 14 12 30';
const hem = `q-20 20-40 0${'t-40 0'.repeat(6)}-36 0`;
/** Somebody sleeps under the sheet. */
const trolley = picture(
  376,
  230,
  <g>
    <Prop art="stretcher" at={[188, 138]} size={[360, 180]} colour="#dfe6e4" />
    <g>
      <Prop art="socks" at={[330, 70]} size={64} />
      <path d="M330 92l16 30" stroke="#7a5a3a" stroke-width="3" />
      <g transform="translate(10 4) rotate(12 346 138)">
        <rect x="318" y="120" width="54" height="36" rx="4" fill="#fff3d6" />
        <Letters at={[345, 137]} size={20} fill="#b8503c">
          一号
        </Letters>
      </g>
    </g>
    <path d={`${lump}v58${hem}z`} fill={darker(sheet, 0.14)} />
    <path d={`${lump}v48${hem}z`} fill={sheet} />
    <path
      d="M104 62q8 12 4 28M196 54q-8 22 2 38M262 60q6 16-2 32"
      fill="none"
      stroke={darker(sheet, 0.16)}
      stroke-width="6"
      stroke-linecap="round"
    />
    <Letters at={[176, 124]} size={34} fill="#4f8783">
      太平间专用
    </Letters>
  </g>,
);

export const things = {
  'image/planter': planter,
  'image/fan': blades,
  'image/eye': eye,
  'image/newspaper': weather,
  'image/newspaper-odd': crime,
  'image/stowaway': stowaway,
  'image/fire-bowl': fireBowl,
  'image/note': note,
  'image/trolley': trolley,
} satisfies Record<string, Picture>;
