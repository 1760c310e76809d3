/** Her flat, on a warm evening and after it. Where somebody has lain there is chalk. */
import { darker, Letters, type Picture, Portrait, Prop, picture, prop, Room, scene } from '#art';
import { blind } from './looks.ts';

const home = scene(
  <Room place="living-room" horizon={0.6}>
    <Prop art="window-night" at={[372, 170]} size={[200, 240]} />
    <Prop art="fridge" stands={[92, 574]} size={[150, 310]} />
    <Prop art="wooden-door" stands={[650, 562]} size={[170, 340]} />
    <ellipse cx="375" cy="760" rx="330" ry="120" fill="#b5625a" />
    <ellipse
      cx="375"
      cy="760"
      rx="304"
      ry="102"
      fill="none"
      stroke="#f2d3a0"
      stroke-width="7"
      stroke-dasharray="22 14"
    />
    <Prop art="sofa" stands={[376, 628]} size={[310, 170]} />
  </Room>,
);

const bathroom = scene(
  <Room place="bathroom" horizon={0.6}>
    <Prop art="bathroom-mirror" at={[262, 250]} size={[150, 190]} />
    <Prop art="washbasin" stands={[262, 600]} size={[180, 200]} />
    <Prop art="bathtub" stands={[552, 650]} size={[360, 230]} />
  </Room>,
);

type Limb = readonly [path: string, width: number];

/** Drawn round somebody: the edge of thick strokes is left. */
const chalk = (width: number, height: number, limbs: readonly Limb[], flat = 1): Picture => {
  const strokes = (more: number, colour: string) =>
    limbs.map(([path, thick]) => <path d={path} stroke={colour} stroke-width={thick + more} />);
  return picture(
    width,
    height,
    <g>
      <defs>
        <mask id="edge" maskUnits="userSpaceOnUse" x="0" y="0" width={width} height={height}>
          <g fill="none" stroke-linecap="round" stroke-linejoin="round" transform={`scale(1 ${flat})`}>
            {strokes(16, '#ffffff')}
            {strokes(0, '#000000')}
          </g>
        </mask>
      </defs>
      <rect width={width} height={height} fill="#ffffff" mask="url(#edge)" />
    </g>,
  );
};

const chalkGirl = chalk(
  250,
  150,
  [
    ['M52 100h.1', 62],
    ['M96 104L150 112', 52],
    ['M100 96L128 46 166 40', 20],
    ['M104 118L92 160 50 176', 20],
    ['M150 100L206 76 220 120', 24],
    ['M150 118L204 150 226 180', 24],
  ],
  0.74,
);
/** Towards the door. */
const chalkBoy = chalk(
  270,
  150,
  [
    ['M218 64h.1', 62],
    ['M170 84L120 104', 56],
    ['M176 72L196 24 240 16', 20],
    ['M166 100L200 140 246 134', 20],
    ['M118 92L64 76 30 40', 26],
    ['M118 112L78 150 24 158', 26],
  ],
  0.78,
);
const chalkDog = chalk(
  180,
  120,
  [
    ['M40 58h.1', 44],
    ['M24 66h-4', 22],
    ['M48 36l8-14', 14],
    ['M72 74L126 80', 42],
    ['M74 88L66 124M92 92L90 128M118 92L124 128M134 88L146 122', 13],
    ['M146 70L166 40', 11],
  ],
  0.86,
);
/** Nobody stands like that. */
const chalkStrange = chalk(230, 290, [
  ['M112 244h.1', 62],
  ['M112 200L116 130', 52],
  ['M98 190L40 210 26 264', 20],
  ['M128 190L190 206 206 262', 20],
  ['M106 122L56 90 90 36', 24],
  ['M126 122L176 92 200 30', 24],
]);

const number = (text: string): Picture =>
  picture(
    54,
    58,
    <g>
      <path d="M8 56L16 6h22l8 50z" fill={darker('#ffd04d', 0.25)} />
      <path d="M4 54L13 4h22l8 50z" fill="#ffd04d" />
      <Letters at={[24, 34]} size={32}>
        {text}
      </Letters>
    </g>,
  );

const fridgeInside = picture(
  230,
  330,
  <g>
    <path d="M150 14l76-14v316l-76 2z" fill="#b8ccd8" />
    <path d="M150 14l66-8v296l-66 8z" fill="#e6f0f5" />
    <rect x="2" y="8" width="150" height="310" rx="10" fill="#a9c0ce" />
    <rect x="14" y="22" width="126" height="284" rx="6" fill="#f7fcff" />
    {[92, 164, 236].map(y => (
      <path d={`M14 ${y}h126`} stroke="#a9c0ce" stroke-width="7" />
    ))}
    {[54, 126, 198, 270].map((y, i) => (
      <g>
        <Prop art={i % 2 ? 'meat-on-bone' : 'cut-of-meat'} at={[46, y]} size={58} />
        <Prop art={i % 2 ? 'cut-of-meat' : 'poultry-leg'} at={[106, y + 2]} size={58} />
      </g>
    ))}
    <rect x="158" y="110" width="56" height="62" fill="#ffe27a" />
    <Letters at={[186, 129]} size={21}>
      豆豆
    </Letters>
    <Letters at={[186, 154]} size={21}>
      的饭
    </Letters>
  </g>,
);

/** Who is photographed like that? */
const certificate = picture(
  600,
  400,
  <g>
    <rect x="10" y="12" width="590" height="388" rx="22" fill="#1a0e16" opacity=".3" />
    <rect width="590" height="388" rx="22" fill="#eef6f2" />
    <rect width="590" height="86" rx="22" fill="#2f8f7c" />
    <Letters at={[295, 45]} size={50} fill="#ffffff">
      盲人证
    </Letters>
    <rect x="34" y="116" width="190" height="236" fill="#a9cfe0" />
    <Portrait look={blind} at={[129, 234]} size={186} ground="#a9cfe0" />
    {['姓名：林晚', '视力：无', '导盲犬：豆豆', '有效期：长期'].map((line, i) => (
      <Letters at={[254, 146 + i * 60]} size={36} anchor="start">
        {line}
      </Letters>
    ))}
  </g>,
);

export const flat = {
  'image/home': home,
  'image/bathroom': bathroom,
  'image/chalk-girl': chalkGirl,
  'image/chalk-boy': chalkBoy,
  'image/chalk-dog': chalkDog,
  'image/chalk-strange': chalkStrange,
  'image/number-1': number('1'),
  'image/number-2': number('2'),
  'image/number-3': number('3'),
  'image/number-4': number('4'),
  'image/fridge-inside': fridgeInside,
  'image/certificate': certificate,
  'image/drop': picture(20, 28, <path d="M10 0q14 18 8 24-8 8-16 0-6-6 8-24z" fill="#d98a3c" />),
  'image/book': prop('open-book', 70),
} satisfies Record<string, Picture>;
