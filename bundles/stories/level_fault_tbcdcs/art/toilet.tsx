/** The toilet of an old house. What it holds is one thing by candle, and another by light. */
import { Card, darker, Letters, Person, type Picture, Prop, picture, Room, Shadow, scene } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { champion } from './looks.ts';

export const toilet = scene(
  <Room place="lavatory" horizon={0.6}>
    <ellipse cx="560" cy="60" rx="150" ry="60" fill="#6f7a52" opacity=".18" />
    <path
      d="M430 20l-12 40 20 34-16 40M438 94l30 8"
      fill="none"
      stroke="#8fa39a"
      stroke-width="6"
      stroke-linejoin="round"
    />
    <Prop art="cabin-door" stands={[116, 566]} size={[196, 370]} colour="#7a9c94" />
    <Prop art="cabin-door" stands={[318, 566]} size={[196, 370]} colour="#7a9c94" />
    <Prop art="washbasin" stands={[630, 650]} size={[190, 200]} />
    <Prop art="mirror" at={[630, 330]} size={170} />
    <Prop art="spider-web" at={[700, 10]} size={150} />
  </Room>,
);

const strands = Array.from({ length: 15 }, (_, i) => ({
  x: 12 + i * 8,
  bend: ((i * 37) % 17) - 8,
  end: 132 + ((i * 53) % 38),
}));

const Strands = ({ colour }: { colour: string }) => (
  <g>
    <path d="M8 16q60-22 120 0l4 96q-64 20-128 0z" fill={darker(colour, 0.1)} />
    {strands.map(({ x, bend, end }, i) => (
      <path
        d={`M${x} 12q${bend} ${end / 2} ${-bend / 2} ${end}`}
        fill="none"
        stroke={i % 2 ? colour : darker(colour, 0.22)}
        stroke-width="10"
        stroke-linecap="round"
      />
    ))}
  </g>
);

const hair = picture(140, 180, <Strands colour="#2a2430" />);
/** What it has been all the time. */
const mop = picture(
  140,
  330,
  <g>
    <path d="M70 0v160" stroke="#c98f5b" stroke-width="15" stroke-linecap="round" />
    <path d="M66 4v150" stroke="#e3b483" stroke-width="4" />
    <rect x="34" y="138" width="72" height="26" rx="10" fill="#4f8fc0" />
    <g transform="translate(2 148)">
      <Strands colour="#d8d2c2" />
    </g>
  </g>,
);

const notice = (above: string, below: string) =>
  picture(
    190,
    150,
    <g>
      <Card size={[184, 142]} radius={8} fill="#efe6cc" />
      <Letters at={[92, 28]} size={27} fill="#6d6250">
        {above}
      </Letters>
      <Letters at={[92, 71]} size={40} fill="#c23a32">
        禁止回头
      </Letters>
      <Letters at={[92, 116]} size={27} fill="#6d6250">
        {below}
      </Letters>
    </g>,
  );

/** Old paint has left two words. */
const halfNotice = notice('', '');
const wholeNotice = notice('刚拖完地', '再踩一遍！');

/** For jumping: it has handles. */
const rope = picture(
  130,
  190,
  <g fill="none" stroke-linecap="round">
    <circle cx="64" cy="12" r="8" fill="#8f9aa8" />
    <path
      d="M64 14C8 40-6 130 44 158M64 14c56 26 70 116 20 144M62 16q-36 60-4 112M68 16q34 60 6 110"
      stroke="#8d5a34"
      stroke-width="11"
    />
    <path
      d="M64 14C8 40-6 130 44 158M64 14c56 26 70 116 20 144M62 16q-36 60-4 112M68 16q34 60 6 110"
      stroke="#d9a86a"
      stroke-width="6"
      stroke-dasharray="9 5"
    />
    <path d="M44 154v28M84 154v28" stroke="#b9423a" stroke-width="15" />
  </g>,
);

const chalk = {
  fill: 'none',
  stroke: '#f4f7f2',
  'stroke-width': 6,
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
};

const graffiti = picture(
  150,
  170,
  <g>
    <g {...chalk}>
      <circle cx="74" cy="40" r="15" />
      <path d="M60 26l-12-8M88 26l12-8M74 56v34M74 90l-14 22M74 90l14 22M74 66l-26 8M74 66l26 8" />
      <path d="M48 74C10 0 138 0 100 74M48 74c-12 60 64 60 52 0" opacity=".75" />
    </g>
    <Letters at={[75, 148]} size={23} fill="#f4f7f2">
      桂花到此一跳
    </Letters>
  </g>,
);

const Box = ({ children }: { children: Child }) => (
  <g>
    <Shadow at={[90, 146]} radius={94} height={32} />
    <path d="M14 62h152l-8 84H22z" fill={darker('#c99a62', 0.4)} />
    {children}
    <path d="M8 78h164l-12 70H20z" fill="#c99a62" />
    <path d="M8 78h164l-2 13H10z" fill="#dfb680" />
    <Letters at={[90, 120]} size={24} fill="#8a5f34">
      轻拿轻放
    </Letters>
  </g>
);

const box = picture(180, 160, <Box>{null}</Box>);

/** Somebody small, in a blanket. */
const bundle = picture(
  130,
  120,
  <g>
    <path d="M10 118q-8-70 32-98 24-20 48 0 42 28 30 98z" fill="#6f7fa8" />
    <path d="M30 96q-4-50 34-66 40 16 36 66-34 18-70 0z" fill="#1a1626" />
    <ellipse cx="52" cy="66" rx="9" ry="11" fill="#ffe27a" />
    <ellipse cx="80" cy="66" rx="9" ry="11" fill="#ffe27a" />
    <path d="M48 82q-8 12 0 16 8-4 0-16zM84 82q-8 12 0 16 8-4 0-16z" fill="#8fd0f2" />
  </g>,
);

const kittens = picture(
  180,
  160,
  <Box>
    <path d="M26 80q10-34 64-34t64 34z" fill="#6f7fa8" />
    <Prop art="crying-cat" at={[62, 48]} size={72} />
    <Prop art="grinning-cat" at={[120, 52]} size={66} />
  </Box>,
);

/** The school's paper, before anybody here was born. */
const oldPaper = picture(
  560,
  700,
  <g>
    <path d="M8 18L548 8l8 680L14 694z" fill="#1a0e16" opacity=".3" />
    <path d="M0 10L540 0l10 676L8 688z" fill="#e6dcc0" />
    <Letters at={[272, 62]} size={58} fill="#4a463f">
      校园晚报
    </Letters>
    <path d="M34 104h476" stroke="#8f897c" stroke-width="5" />
    <Letters at={[272, 140]} size={33} fill="#4a463f">
      一分钟208下！跳绳冠军王桂花
    </Letters>
    <rect x="120" y="176" width="310" height="330" fill="#c9c2ae" />
    <defs>
      <clipPath id="champion">
        <rect x="120" y="176" width="310" height="330" />
      </clipPath>
    </defs>
    <g clip-path="url(#champion)">
      <path d="M150 470C40 80 510 80 400 470" fill="none" stroke="#6d675b" stroke-width="9" />
      <Person look={champion} does={['cheer']} height={300} at={[275, 500]} />
    </g>
    {[536, 566, 596, 626].map((y, i) => (
      <path d={`M44 ${y}h${i === 3 ? 250 : 460}`} stroke="#a8a08c" stroke-width="9" />
    ))}
    <Letters at={[420, 632]} size={25} fill="#6d675b">
      一九八九年
    </Letters>
  </g>,
);

/** Before and behind whoever looks into it. */
const glass = picture(
  500,
  640,
  <g>
    <ellipse cx="250" cy="326" rx="248" ry="312" fill="#5b4030" />
    <ellipse cx="250" cy="318" rx="248" ry="312" fill="#8a6440" />
    <ellipse cx="250" cy="318" rx="214" ry="278" fill="#4f6672" />
  </g>,
);

const cracks = picture(
  430,
  560,
  <g fill="none" stroke="#e6f4f8" stroke-linejoin="round">
    <path d="M330 60l-60 130 90 60-110 30 30 160M270 190L140 150M250 280l-90 80" stroke-width="5" opacity=".8" />
    <path d="M60 150Q110 60 190 36" stroke-width="18" stroke-linecap="round" opacity=".35" />
  </g>,
);

export const inTheToilet = {
  'image/toilet': toilet,
  'image/hair': hair,
  'image/mop': mop,
  'image/half-notice': halfNotice,
  'image/whole-notice': wholeNotice,
  'image/rope': rope,
  'image/graffiti': graffiti,
  'image/box': box,
  'image/bundle': bundle,
  'image/kittens': kittens,
  'image/old-paper': oldPaper,
  'image/glass': glass,
  'image/cracks': cracks,
} satisfies Record<string, Picture>;
