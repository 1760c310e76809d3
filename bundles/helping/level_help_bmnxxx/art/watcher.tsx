/** The window, and who looks in: the neighbours' dog, who has never seen anybody bathe. */
import { darker, lighter, type Picture, Prop, picture } from '#art';

const [width, height] = [220, 250];
const wood = '#c9785f';

const sky = picture(
  width,
  height,
  <g>
    <rect width={width} height={height} fill="#86a9e6" />
    <circle cx="164" cy="52" r="20" fill="#fff2c4" />
    <path d="M0 176q60-44 116-12t104-18v104H0z" fill="#a9c4ee" />
    <path d="M0 208q70-28 130-6t90-12v60H0z" fill="#eaf4ff" />
    <path d="M40 178l20-60 20 60zM46 148l14-50 14 50z" fill="#5878b8" />
    <path d="M52 126l8-28 8 28-8-6z" fill="#fff" />
  </g>,
);

const frame = picture(
  width + 40,
  height + 50,
  <g transform="translate(20 16)">
    <path
      d={`M-14-10H${width + 14}V${height + 4}H-14zM6 10V${height - 14}H${width - 6}V10z`}
      fill="#7c3140"
      fill-rule="evenodd"
      opacity=".22"
      transform="translate(0 7)"
    />
    <path
      d={`M-14-14H${width + 14}V${height}H-14zM6 8V${height - 16}H${width - 6}V8z`}
      fill={wood}
      fill-rule="evenodd"
    />
    <path d={`M-14-14H${width + 14}v8H-14z`} fill={lighter(wood, 0.35)} />
    <rect x="-22" y={height - 12} width={width + 44} height="22" rx="6" fill={darker(wood, 0.22)} />
    <rect x="-22" y={height - 16} width={width + 44} height="18" rx="6" fill={lighter(wood, 0.14)} />
    <path d={`M-12 ${height - 14}q10-22 34-14 20-16 44-2 24-12 42 2 26-14 46 0 22-10 36 2 16-6 24 12z`} fill="#fff" />
  </g>,
);

/** Frosted: whoever stands behind it is a shape. */
const pane = picture(
  width - 12,
  height - 24,
  <g>
    <rect width={width - 12} height={height - 24} fill="#dcecfb" opacity=".32" />
    <g fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".85">
      <path d="M0 226C30 190 44 160 40 120M10 214q20-10 40-4M24 184q-14-14-14-32M34 160q18-6 30-20" />
      <path d="M208 0C190 30 168 44 140 44M196 18q-4 20 6 34M176 36q-14-12-14-28" />
      <path d="M208 226c-26-12-44-30-50-56M186 212q4-18 20-26M166 190q-16 2-28 14" />
    </g>
    <path d="M104 0v226M0 104h208" stroke={wood} stroke-width="12" />
    <path d="M101 0v226M0 101h208" stroke={lighter(wood, 0.3)} stroke-width="4" />
  </g>,
);

/** Swung to the side. */
const openPane = picture(
  64,
  height,
  <g>
    <path d="M60 6L4 26v206l56 12z" fill={darker(wood, 0.1)} />
    <path d="M52 20L12 34v84l40-2zM52 130l-40 2v84l40 10z" fill="#dcecfb" />
    <path d="M20 60l22-22M20 160l24-20" stroke="#fff" stroke-width="6" stroke-linecap="round" />
  </g>,
);

const broken = picture(
  width - 12,
  height - 24,
  <g fill="#dcecfb" stroke="#fff" stroke-width="4" stroke-linejoin="round" opacity=".92">
    <path d="M0 0h70L44 40 60 74 22 66 30 108 0 120z" />
    <path d="M208 0v96l-34-16 6 40-44-30 14-36-34-16L128 0z" />
    <path d="M0 226v-70l34 26 8-26 30 44 28-10 4 36z" />
    <path d="M208 226h-74l10-40 28 14 6-40 30 12z" />
  </g>,
);

const ears = 'M34 66C26 32 30 8 42 4c18 8 32 24 38 42zM146 66c8-34 4-58-8-62-18 8-32 24-38 42z';
const head = 'M90 30c44 0 68 32 68 70 0 44-30 74-68 74s-68-30-68-74c0-38 24-70 68-70z';

/** Black and white, and not the brightest. */
const Husky = ({ mood }: { mood: 'nosy' | 'loving' }) => (
  <g>
    <path d={ears} fill="#4f5b73" />
    <path d="M42 52c-4-18-2-30 4-36 10 8 16 16 20 26zM138 52c4-18 2-30-4-36-10 8-16 16-20 26z" fill="#f7b9b4" />
    <path d={head} fill="#4f5b73" />
    <path
      d="M90 78c6-18 20-28 36-26 18 4 26 26 26 50 0 42-28 68-62 68s-62-26-62-68c0-24 8-46 26-50 16-2 30 8 36 26z"
      fill="#fff"
    />
    <path
      d="M50 66q12-10 26-2M130 66q-12-10-26-2"
      stroke="#4f5b73"
      stroke-width="7"
      fill="none"
      stroke-linecap="round"
    />
    {mood === 'nosy' ? (
      <g>
        <circle cx="62" cy="94" r="16" fill="#8fd6f5" />
        <circle cx="118" cy="94" r="16" fill="#8fd6f5" />
        <circle cx="69" cy="96" r="7" fill="#22304a" />
        <circle cx="111" cy="96" r="7" fill="#22304a" />
        <circle cx="66" cy="92" r="3" fill="#fff" />
        <circle cx="108" cy="92" r="3" fill="#fff" />
      </g>
    ) : (
      <g fill="#ee4f63">
        <path d="M62 112c-26-16-22-36-10-36 6 0 9 4 10 8 1-4 4-8 10-8 12 0 16 20-10 36z" />
        <path d="M118 112c-26-16-22-36-10-36 6 0 9 4 10 8 1-4 4-8 10-8 12 0 16 20-10 36z" />
      </g>
    )}
    <path d="M74 116q16-10 32 0 0 16-16 18-16-2-16-18z" fill="#2b3040" />
    <path
      d="M90 134v8M64 140q14 14 26 2 12 12 26-2"
      fill="none"
      stroke="#2b3040"
      stroke-width="6"
      stroke-linecap="round"
    />
    <path d="M84 147h24q4 32-12 32t-12-32z" fill="#f2768a" />
    <path d="M96 150v18" stroke="#d4566c" stroke-width="4" stroke-linecap="round" />
  </g>
);

const Paws = () => (
  <g>
    {[34, 146].map(x => (
      <g>
        <rect x={x - 22} y="176" width="44" height="34" rx="17" fill="#fff" />
        <path d={`M${x - 7} 196v12M${x + 7} 196v12`} stroke="#c9d3e2" stroke-width="4" stroke-linecap="round" />
      </g>
    ))}
  </g>
);

const watcher = (mood: 'nosy' | 'loving') =>
  picture(
    180,
    214,
    <g>
      <Husky mood={mood} />
      <Paws />
    </g>,
  );

/** He might be a man in a strange hat. */
const shade = picture(
  180,
  214,
  <g fill="#1d2a55">
    <path d={ears} />
    <path d={head} />
    <path d="M40 150h100l34 64H6z" />
  </g>,
);

/** What brings every dog to his feet. */
const photo = picture(
  104,
  116,
  <g>
    <rect x="2" y="6" width="100" height="110" rx="7" fill="#7c3140" opacity=".22" />
    <rect width="100" height="110" rx="7" fill="#fffdf8" />
    <rect x="9" y="9" width="82" height="76" rx="4" fill="#9fdcf0" />
    <Prop art="cat-face" at={[50, 49]} size={66} />
    <path d="M30 97h40" stroke="#f08a98" stroke-width="5" stroke-linecap="round" />
  </g>,
);

export const watching: Record<string, Picture> = {
  'image/sky': sky,
  'image/window-frame': frame,
  'image/pane': pane,
  'image/open-pane': openPane,
  'image/broken-pane': broken,
  'image/dog': watcher('nosy'),
  'image/dog-in-love': watcher('loving'),
  'image/shade': shade,
  'image/photo': photo,
};
