/** What the lavatory needs, and what it has too much of. */
import { darker, Letters, type Picture, Prop, picture } from '#art';

const ink = '#5b6470';

/** A whole page, read to the last advertisement. */
const News = () => (
  <g>
    <path d="M6 10l228-6 4 186-116 8L4 194z" fill="#c9c6bc" />
    <path d="M6 6l228-4 2 184-114 8L6 188z" fill="#f7f3e6" />
    <rect x="22" y="18" width="196" height="26" fill={ink} />
    <path d="M122 52v134" stroke="#d6d1c2" stroke-width="4" />
    <rect x="24" y="56" width="84" height="58" fill="#b9c4ca" />
    <Prop art="pig-face" at={[66, 86]} size={50} />
    <path
      d="M24 126h84M24 140h84M24 154h84M24 168h60M136 60h84M136 74h84M136 88h70M136 108h84M136 122h84M136 136h84M136 150h50"
      stroke="#9aa0a5"
      stroke-width="5"
    />
  </g>
);

const tape = (
  <g fill="#f3cf85" opacity=".92">
    <path d="M-10 16L30-14l14 18L4 34zM196-14l46 34-12 18-46-34zM-8 172l14-18 40 30-14 18zM196 196l40-32 14 18-40 32z" />
  </g>
);

const stain = picture(
  130,
  60,
  <g>
    <path d="M6 34Q2 14 34 14 52 0 76 8q46-6 48 20 2 22-36 22-26 12-46 2Q10 54 6 34z" fill="#8a7a4c" opacity=".75" />
    <path d="M30 30q14-10 30-6" stroke="#c0b27c" stroke-width="6" stroke-linecap="round" fill="none" />
  </g>,
);

const cork = picture(
  84,
  100,
  <g>
    <path d="M10 14h64L62 90q-20 8-40 0z" fill="#a8713f" />
    <path d="M10 14h58L56 88q-18 6-32 0z" fill="#d39a5e" />
    <ellipse cx="42" cy="14" rx="32" ry="11" fill="#eabd85" />
    <path d="M26 40l8 4M46 56l9-3M34 72l7 3M52 34l6 4" stroke="#a8713f" stroke-width="5" stroke-linecap="round" />
  </g>,
);

const dirtyBrush = picture(
  110,
  110,
  <g>
    <Prop art="toothbrush" at={[55, 55]} size={104} />
    <path d="M8 10q14-10 26 2 14 4 8 16-12 12-24 4Q2 28 8 10z" fill="#8a7a4c" />
    <circle cx="44" cy="8" r="5" fill="#8a7a4c" />
  </g>,
);

const closed = picture(
  96,
  60,
  <g>
    <rect x="3" y="5" width="90" height="52" rx="6" fill={darker('#f4c542', 0.3)} />
    <rect x="3" y="3" width="90" height="50" rx="6" fill="#f4c542" />
    <Letters at={[48, 28]} size={30} fill="#5a3d12">
      停用
    </Letters>
  </g>,
);

export const things: Record<string, Picture> = {
  'image/news': picture(240, 200, <News />),
  'image/taped': picture(
    240,
    200,
    <g>
      <News />
      {tape}
    </g>,
  ),
  'image/stain': stain,
  'image/cork': cork,
  'image/dirty-brush': dirtyBrush,
  'image/closed': closed,
};
