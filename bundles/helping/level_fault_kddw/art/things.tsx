/** What a baby gets, and a word that has come loose. */
import { darker, Letters, type Picture, Prop, picture } from '#art';

const bag = picture(
  100,
  116,
  <g>
    <path d="M12 12h76l6 92q-44 14-88 0z" fill="#b9d4e6" />
    <path d="M12 8h76l6 90q-44 14-88 0z" fill="#ffffff" />
    <path d="M12 8h76v14H12z" fill="#5fa8dc" />
    <path d="M20 12v7M32 12v7M44 12v7M56 12v7M68 12v7M80 12v7" stroke="#dff1fb" stroke-width="3" />
    <path d="M18 66q14-16 22 0t-8 22-14-22zM62 30q16-4 20 10t-14 12-6-22zM66 74q14-4 18 8t-14 10z" fill="#4a4658" />
    <Letters at={[50, 62]} size={34} fill="#2f7fb8" edge="#ffffff" edgeWidth={7}>
      奶
    </Letters>
  </g>,
);

const can = '#e8474c';

const drink = picture(
  90,
  116,
  <g>
    <rect x="12" y="8" width="66" height="104" rx="12" fill={darker(can, 0.25)} />
    <rect x="12" y="6" width="66" height="100" rx="12" fill={can} />
    <path d="M12 36h66v42H12z" fill="#fff3dc" />
    <ellipse cx="45" cy="12" rx="32" ry="9" fill="#c9d1dc" />
    <ellipse cx="45" cy="11" rx="24" ry="6" fill="#9aa6b8" />
    <path d="M20 24v76" stroke="#fff" stroke-width="6" opacity=".4" />
    <Letters at={[45, 57]} size={32} fill={can}>
      甜
    </Letters>
  </g>,
);

const mixture = picture(
  120,
  120,
  <g>
    <Prop art="glass-of-milk" at={[60, 62]} size={112} />
    <Prop art="pill" at={[84, 36]} size={46} />
    <path d="M22 22l8 10M96 92l10 8M14 50l12 2" stroke="#ffd34a" stroke-width="6" stroke-linecap="round" />
  </g>,
);

const word = picture(
  92,
  84,
  <g>
    <rect y="6" width="92" height="78" rx="12" fill="#c78a2c" />
    <rect width="92" height="76" rx="12" fill="#ffd34a" />
    <Letters at={[46, 39]} size={60} fill="#8a3b2a">
      幼
    </Letters>
    <circle cx="12" cy="11" r="4" fill="#8a5a1c" />
  </g>,
);

const lion = picture(
  150,
  230,
  <g>
    <Prop art="stone-lion" at={[75, 112]} size={[150, 222]} />
    <rect x="42" y="160" width="66" height="56" rx="8" fill="#f4efe2" stroke="#7a8090" stroke-width="5" />
    <Letters at={[75, 189]} size={46} fill="#c8413a">
      狮
    </Letters>
  </g>,
);

const splash = picture(
  230,
  170,
  <g>
    <path
      d="M112 34q12-40 24 0 8 26 34 2 34-22 14 18-8 20 26 20 28 10-10 24-14 12 10 28 6 24-36 4-22-10-32 16-18 30-34 0-10-24-36-8-42 12-26-14 16-16-14-24-32-14 4-24 28-2 8-26-16-42 22-20 36 14 32-8z"
      fill="#ffffff"
      stroke="#cfe3f2"
      stroke-width="6"
    />
    <circle cx="30" cy="26" r="9" fill="#ffffff" />
    <circle cx="206" cy="34" r="11" fill="#ffffff" />
    <circle cx="214" cy="132" r="7" fill="#ffffff" />
  </g>,
);

export const things: Record<string, Picture> = {
  'image/bag': bag,
  'image/drink': drink,
  'image/mixture': mixture,
  'image/word': word,
  'image/lion': lion,
  'image/splash': splash,
};
