/** In the evening, while a suitcase is packed. */
import { Card, darker, Letters, type Picture, Prop, picture, Room, Shadow, scene } from '#art';

const room = {
  wall: {
    colour: '#fdeccb',
    motif: 'dots',
    motifColour: '#f8deb0',
    dado: { kind: 'tiles', colour: '#9fd0c4', height: 0.34 },
  },
  floor: { kind: 'checker', colour: '#f3e3c4', other: '#dba37c' },
  skirting: '#ffffff',
} as const;

/** Open, with nothing in it that needs cooling. */
const Fridge = () => (
  <g transform="translate(664 600)">
    <Shadow at={[0, 0]} radius={110} height={34} />
    <rect x="-76" y="-352" width="152" height="350" rx="14" fill="#9cc4d6" />
    <rect x="-62" y="-338" width="124" height="322" rx="8" fill="#f2fcff" />
    {[-250, -168, -92].map(y => (
      <rect x="-62" y={y} width="124" height="8" fill="#a9d2e2" />
    ))}
    <Prop art="slippers" at={[-4, -276]} size={74} />
    <Prop art="gloves" at={[0, -204]} size={60} />
    <Prop art="scarf" at={[0, -128]} size={62} />
    <path d="M-76-352h-34l-30 24v318l30 10h34z" fill={darker('#9cc4d6', 0.14)} />
    <path d="M-84-338l-44 18v300l44 8z" fill="#dff1f7" />
  </g>
);

/** Its lower end is hurt, or hidden. */
const Globe = () => (
  <g transform="translate(100 452)">
    <path d="M-40 118h80M0 118V96" stroke="#8a5c3a" stroke-width="14" stroke-linecap="round" />
    <path d="M-8-92A92 92 0 1 1-30 88" fill="none" stroke="#b9794a" stroke-width="10" transform="rotate(16)" />
    <Prop art="globe-showing-asia-australia" at={[0, 0]} size={160} />
    <g transform="translate(-2 60) rotate(-8)">
      <rect x="-52" y="-17" width="104" height="34" rx="17" fill="#a8683c" opacity=".35" />
      <rect x="-52" y="-20" width="104" height="34" rx="17" fill="#f5c49a" />
      <rect x="-18" y="-20" width="36" height="34" fill="#fbe3cc" />
      <path
        d="M-38-8v0M-38 4v0M-28-2v0M38-8v0M38 4v0M28-2v0"
        stroke="#c98a5c"
        stroke-width="6"
        stroke-linecap="round"
      />
    </g>
  </g>
);

export const home: Picture = scene(
  <Room place={room} horizon={0.6}>
    <Prop art="window-night" at={[520, 230]} size={[160, 180]} />
    <Prop art="kitchen-counter" stands={[150, 640]} size={[290, 160]} colour="#e8b070" />
    <Globe />
    <Fridge />
  </Room>,
);

const Johns = ({ scale, colour }: { scale: number; colour: string }) => (
  <path
    d="M-34-40h68l6 96h-28l-12-64-12 64h-28z"
    transform={`scale(${scale})`}
    fill={colour}
    stroke={darker(colour, 0.3)}
    stroke-width="5"
    stroke-linejoin="round"
  />
);

/** For one traveller? */
export const suitcase: Picture = picture(
  270,
  210,
  <g>
    <Shadow at={[135, 194]} radius={124} />
    <path d="M22 30q0-16 16-16h194q16 0 16 16l10 70H12z" fill="#4a86b8" />
    <path d="M34 36q0-10 10-10h182q10 0 10 10l8 56H26z" fill="#cfe4f2" />
    <rect x="10" y="96" width="250" height="96" rx="14" fill={darker('#4a86b8', 0.12)} />
    <g transform="translate(92 76)">
      <Johns scale={1.15} colour="#e5484f" />
    </g>
    <g transform="translate(184 84)">
      <Johns scale={0.82} colour="#f07f8e" />
    </g>
    <rect x="10" y="112" width="250" height="80" rx="14" fill="#4a86b8" />
    <path d="M110 112v-8h50v8M60 112v80M210 112v80" fill="none" stroke={darker('#4a86b8', 0.35)} stroke-width="9" />
    <Letters at={[135, 152]} size={32} fill="#ffffff">
      秋裤
    </Letters>
  </g>,
);

export const offer: Picture = picture(
  130,
  150,
  <g transform="rotate(3 65 75)">
    <Card at={[10, 8]} size={[108, 130]} />
    <path d="M46 0h36v18H46z" fill="#f7a9c2" />
    <Letters at={[64, 42]} size={25} fill="#d8434f">
      录用通知
    </Letters>
    <path d="M26 66h76M26 84h76M26 102h44" stroke="#b9b0a4" stroke-width="6" />
    <circle cx="94" cy="114" r="15" fill="none" stroke="#d8434f" stroke-width="5" />
  </g>,
);

/** Rings without a sound, and not for the first time. */
export const phoneOnStool: Picture = picture(
  150,
  170,
  <g>
    <Shadow at={[75, 156]} radius={62} />
    <path d="M38 88l-10 66M112 88l10 66" stroke="#8a5c3a" stroke-width="13" stroke-linecap="round" />
    <rect x="18" y="70" width="114" height="24" rx="9" fill="#c98a55" />
    <g transform="rotate(-6 75 46)">
      <rect x="40" y="2" width="70" height="74" rx="11" fill="#2b2a3a" />
      <rect x="47" y="10" width="56" height="58" rx="5" fill="#9fe0b0" />
      <rect x="52" y="17" width="36" height="14" rx="6" fill="#ffffff" />
      <rect x="62" y="38" width="36" height="14" rx="6" fill="#3f9f58" />
    </g>
  </g>,
);
