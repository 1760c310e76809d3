/**
 * What is not right in the bathroom, most of it twice: as the eye has it, which has to look closely, and as the glass
 * shows it.
 */
import { Cropped, darker, Letters, lighter, Person, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { diver } from './looks.ts';
import { room } from './room.tsx';

// ---- the planter, and who looks out of it

const Pot = () => (
  <g>
    <path d="M22 78h88l-14 54H36z" fill="#a9502f" />
    <path d="M22 78h88l-4 16H26z" fill="#d9764c" />
    <path d="M36 94h14l6 38H42z" fill="#fff" opacity=".2" />
  </g>
);
/** Only its lens looks out. */
const planter = picture(
  130,
  140,
  <g>
    <Prop art="herb" at={[36, 44]} size={72} turn={-26} />
    <Prop art="herb" at={[96, 44]} size={72} turn={26} />
    <Prop art="herb" at={[66, 36]} size={76} />
    <circle cx="64" cy="60" r="12" fill="#31424a" />
    <circle cx="64" cy="60" r="7.5" fill="#0e1a22" />
    <circle cx="61" cy="57" r="2.6" fill="#8fd0f0" />
    <Prop art="herb" at={[44, 70]} size={50} turn={-34} />
    <Prop art="herb" at={[90, 70]} size={50} turn={40} />
    <Pot />
  </g>,
);
/** In disguise, as it thinks. */
const spy = picture(
  130,
  140,
  <g>
    <Prop art="herb" at={[30, 52]} size={60} turn={-50} />
    <Prop art="herb" at={[106, 62]} size={56} turn={50} />
    <Prop art="security-camera" at={[66, 46]} size={104} />
    <Prop art="sunglasses" at={[36, 46]} size={54} turn={-10} />
    <Pot />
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
const dark = fan(null);
const blades = picture(
  92,
  92,
  <g>
    {[0, 90, 180, 270].map(turn => (
      <path d="M46 46q-4-34 18-40 18 10 4 26-8 8-22 14z" fill="#8fb0a8" transform={`rotate(${turn} 46 46)`} />
    ))}
  </g>,
);
const cap = picture(
  48,
  48,
  <g>
    <circle cx="24" cy="25" r="22" fill="#12302f" opacity=".5" />
    <circle cx="24" cy="24" r="22" fill="#b9a877" />
    <circle cx="24" cy="24" r="19" fill="#d9cca4" />
    <path d="M7 24h34" stroke="#6d5f3a" stroke-width="4" stroke-linecap="round" />
  </g>,
);
/** Behind what seems to be the slot of a screw. */
const hub = picture(
  44,
  34,
  <g>
    <path d="M1 17q21-32 42 0-21 32-42 0z" fill="#efe6cf" />
    <path d="M4 17q18-25 36 0-18 25-36 0z" fill="#fff" />
    <circle cx="22" cy="17" r="9" fill="#6d4a2f" />
    <circle cx="22" cy="17" r="5" fill="#1d1512" />
    <circle cx="25" cy="14" r="2.4" fill="#fff" />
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

const newspaper = (headline: string, photo: Child) =>
  picture(
    196,
    148,
    <g transform="translate(98 74) rotate(-7) translate(-88 -62)">
      <rect x="3" y="6" width="176" height="124" rx="3" fill="#12302f" opacity=".35" />
      <rect width="176" height="124" rx="3" fill="#f2ecdb" />
      <Letters at={[88, 15]} size={22} fill="#2b2320">
        {headline}
      </Letters>
      <path d="M8 30h160" stroke="#2b2320" stroke-width="3" />
      <Cropped at={[8, 38]} size={[98, 78]}>
        {photo}
      </Cropped>
      <path
        d="M116 44h52M116 57h52M116 70h38M116 83h52M116 96h52M116 109h30"
        stroke="#a79f8c"
        stroke-width="5"
        stroke-linecap="round"
      />
    </g>,
  );
const thisRoom = <g transform="translate(8 20) scale(.131)">{room.drawing}</g>;

const pale = newspaper(
  '今日要闻',
  <g>
    {thisRoom}
    <rect x="8" y="38" width="98" height="78" fill="#d8cfb8" opacity=".5" />
  </g>,
);
const crime = newspaper(
  '浴室谜案!',
  <g>
    {thisRoom}
    <rect x="8" y="38" width="98" height="78" fill="none" stroke="#d9362f" stroke-width="10" />
  </g>,
);

// ---- the washing machine

const porthole = (inside: Child) =>
  picture(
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
        {inside}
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
/** Among the washing somebody breathes. */
const washing = porthole(
  <g>
    <path d="M50 52V26q0-11 11-11" fill="none" stroke="#2f6fc4" stroke-width="7" stroke-linecap="round" />
    <path d="M58 15h7" stroke="#f2a33a" stroke-width="7" stroke-linecap="round" />
    <path d="M0 44q23-8 46 0t46 0v50H0z" fill="#4b93c9" />
    <Prop art="t-shirt" at={[26, 66]} size={44} turn={-30} />
    <Prop art="jeans" at={[66, 70]} size={46} turn={56} />
    <path d="M0 44q23-8 46 0t46 0v50H0z" fill="#4b93c9" opacity=".45" />
    <path d="M0 44q23-8 46 0t46 0v6q-23 8-46 0T0 50z" fill="#8cc4ea" />
    <circle cx="34" cy="38" r="4" fill="#d8f0fb" />
    <circle cx="42" cy="33" r="2.6" fill="#d8f0fb" />
  </g>,
);
const stowaway = porthole(
  <g>
    <Person look={diver} does={{ pose: { face: 'surprised' } }} height={260} at={[46, 266]} shadow={false} />
    <Prop art="diving-mask" at={[50, 42]} size={66} />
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

/** It has almost gone out, and a corner of what was burnt is left. */
const embers = picture(
  150,
  100,
  <g>
    <g transform="translate(0 20)">{fireBowl.drawing}</g>
    <ellipse cx="75" cy="42" rx="56" ry="11" fill="#3a2320" />
    <path
      d="M38 42l10-5 9 6M72 46l12-6 10 6"
      fill="none"
      stroke="#d9582f"
      stroke-width="5"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
    <g transform="rotate(16 112 30)">
      <path d="M94 14h36v26l-8-3-7 5-9-5-12 4z" fill="#5a3420" />
      <path d="M94 14h36v20l-8-3-7 5-9-5-12 4z" fill="#f3d27a" />
      <path d="M99 28v-9h26v8" fill="none" stroke="#b8503c" stroke-width="3" />
    </g>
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
const Stretcher = () => <Prop art="stretcher" at={[188, 138]} size={[360, 180]} colour="#dfe6e4" />;
const Feet = () => (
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
);
const Cloth = ({ colour, children }: { colour: string; children?: Child }) => (
  <g>
    <path d={`${lump}v58${hem}z`} fill={darker(colour, 0.14)} />
    <path d={`${lump}v48${hem}z`} fill={colour} />
    <path
      d="M104 62q8 12 4 28M196 54q-8 22 2 38M262 60q6 16-2 32"
      fill="none"
      stroke={darker(colour, 0.16)}
      stroke-width="6"
      stroke-linecap="round"
    />
    {children}
  </g>
);
/** So much washing, and two of the socks have feet in them. */
const laundry = picture(
  376,
  230,
  <g>
    <Stretcher />
    <Feet />
    <Prop art="t-shirt" at={[196, 44]} size={92} turn={-14} />
    <Prop art="jeans" at={[262, 62]} size={92} turn={74} />
    <Cloth colour="#f0a8a0" />
    <Prop art="towel" at={[96, 50]} size={96} turn={-5} />
    <Prop art="running-shirt" at={[196, 108]} size={84} turn={18} />
  </g>,
);
/** Somebody sleeps under the sheet. */
const trolley = picture(
  376,
  230,
  <g>
    <Stretcher />
    <Feet />
    <Cloth colour={sheet}>
      <Letters at={[176, 124]} size={34} fill="#4f8783">
        太平间专用
      </Letters>
    </Cloth>
  </g>,
);

export const things = {
  'image/planter': planter,
  'image/spy': spy,
  'image/fan': dark,
  'image/blades': blades,
  'image/cap': cap,
  'image/hub': hub,
  'image/eye': eye,
  'image/newspaper': pale,
  'image/newspaper-odd': crime,
  'image/washing': washing,
  'image/stowaway': stowaway,
  'image/fire-bowl': fireBowl,
  'image/embers': embers,
  'image/note': note,
  'image/laundry': laundry,
  'image/trolley': trolley,
} satisfies Record<string, Picture>;
