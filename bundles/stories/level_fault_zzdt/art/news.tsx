/** What is seen on television in the evening. */
import { Cropped, darker, Letters, Person, type Picture, Prop, picture, Room } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { checker, rider, traveller, unmasked } from './looks.ts';

const width = 560;
const height = 460;

const Wig = ({ at: [x, y], turn = 0 }: { at: readonly [number, number]; turn?: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <path d="M-46 30q-16-72 46-76 62 4 46 76-10-14-18-34-30 14-56 0-8 20-18 34z" fill="#6b2f3d" />
    <path d="M-24-20q20-22 44-14" fill="none" stroke="#9a5a68" stroke-width="8" stroke-linecap="round" />
  </g>
);

const television = (headline: string, content: Child): Picture =>
  picture(
    width,
    height,
    <g>
      <rect width={width} height="440" rx="30" fill="#2b3246" />
      <rect x="180" y="438" width="200" height="22" rx="8" fill="#1d2233" />
      <Cropped at={[26, 26]} size={[508, 384]} radius={16}>
        {content}
        <rect x="26" y="344" width="508" height="66" fill="#c8343c" />
        <rect x="26" y="344" width="110" height="66" fill={darker('#c8343c', 0.35)} />
        <Letters at={[81, 378]} size={36} fill="#ffffff">
          新闻
        </Letters>
        <Letters at={[336, 378]} size={38} fill="#ffffff">
          {headline}
        </Letters>
      </Cropped>
    </g>,
  );

const Hall = ({ children }: { children: Child }) => (
  <g transform="translate(26 26)">
    <Room place="station" width={508} height={384} horizon={0.5}>
      {children}
    </Room>
  </g>
);

const Platform = ({ children }: { children: Child }) => (
  <g transform="translate(26 26)">
    <rect width="508" height="384" fill="#1f2c52" />
    <circle cx="430" cy="58" r="26" fill="#fff3bf" />
    <path d="M0 214h508v60H0z" fill="#2c3a5e" />
    <path d="M0 262h508v130H0z" fill="#77849a" />
    <path d="M0 262h508v12H0z" fill="#ffc23c" />
    {children}
  </g>
);

/** With somebody who waves. */
const Carriage = () => (
  <g>
    <rect x="-10" y="84" width="316" height="160" fill="#e6edf2" />
    <rect x="-10" y="204" width="316" height="40" fill="#1f87c4" />
    {[20, 118, 216].map(x => (
      <rect x={x} y="112" width="70" height="62" rx="10" fill="#ffe9ac" />
    ))}
    <Cropped at={[118, 112]} size={[70, 62]} radius={10}>
      <Person look={unmasked} does={['wave', 'sly']} height={180} at={[146, 294]} shadow={false} />
    </Cropped>
  </g>
);

export const reports = {
  'image/wig': picture(110, 120, <Wig at={[55, 60]} />),
  'image/news-chaos': television(
    '检票口大混乱',
    <Hall>
      <Person look={unmasked} does={['run', 'sly']} height={170} at={[452, 262]} />
      <Person look={traveller} does={['talkAngry']} height={230} at={[330, 330]} />
      <Person look={checker} does={['handsUp', 'nervous']} height={220} at={[210, 326]} />
      <Person look={rider} does={['talkAngry']} height={230} at={[90, 332]} />
    </Hall>,
  ),
  'image/news-away': television(
    '歹徒仍在逃',
    <Platform>
      <Carriage />
      <Prop art="high-speed-train" at={[404, 170]} size={200} flip />
      <Wig at={[130, 286]} turn={-16} />
    </Platform>,
  ),
  'image/news-escape': television(
    '歹徒掀翻检票口',
    <Hall>
      <g transform="translate(130 286) rotate(72)">
        <rect x="-40" y="-90" width="80" height="180" rx="14" fill="#9fb0be" />
        <rect x="-26" y="-74" width="50" height="40" rx="7" fill="#22344a" />
      </g>
      <Wig at={[250, 110]} turn={28} />
      <Person look={unmasked} does={['run', 'angry']} height={250} at={[390, 330]} />
    </Hall>,
  ),
  'image/news-caught': television(
    '歹徒落网！',
    <Platform>
      <Prop art="police-car" at={[420, 226]} size={170} />
      <Person look="policeman" does={['hips', 'proud']} height={240} at={[110, 336]} />
      <Person look={unmasked} does={['handsUp', 'sad']} height={236} at={[240, 338]} />
      <Wig at={[336, 284]} turn={10} />
    </Platform>,
  ),
} satisfies Record<string, Picture>;
