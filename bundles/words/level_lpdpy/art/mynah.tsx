/** A mynah in its cage. It opens its beak to talk, and hops when it has learnt something. */
import { figure, type Move, type Picture, picture } from '#art';

const gold = '#f5b82e';
const black = '#33313c';

export const mynah = (isOpen: boolean): Picture =>
  picture(
    130,
    120,
    <g>
      <path d="M34 66Q10 84 4 110q20-4 44-22z" fill="#23212b" />
      <path d="M62 96v18m-8 0h16M80 96v18m-8 0h16" stroke={gold} stroke-width="5" stroke-linecap="round" />
      <ellipse cx="66" cy="70" rx="38" ry="32" fill={black} transform="rotate(-16 66 70)" />
      <circle cx="88" cy="38" r="25" fill={black} />
      <path d="M98 18q-2-14 8-16 0 7 4 8-2 8-6 12z" fill={black} />
      <path d="M34 62q22-10 42 8-16 24-40 14z" fill="#23212b" />
      <path d="M38 78q12 6 24 0l-4 9q-10 3-18-1z" fill="#fff" />
      <path d={isOpen ? 'M108 30l20-6-12 16z' : 'M108 32l20 8-18 4z'} fill={gold} />
      <path d={isOpen ? 'M107 44l18 10-20 2z' : 'M108 42l18 0-18 7z'} fill="#dd9a16" />
      <path d="M76 44q4 10 14 9" fill="none" stroke={gold} stroke-width="6" stroke-linecap="round" />
      <circle cx="94" cy="33" r="8" fill="#fff" />
      <circle cx="96" cy="33" r="4.6" fill="#1d1b22" />
    </g>,
  );

const bars = [24, 50, 76, 102, 128, 154];
const WIRE = '#a8763a';

/** The side of the cage that is behind the bird, or the one before it. */
const cage = (isFront: boolean): Picture =>
  picture(
    180,
    216,
    <g>
      {!isFront && <path d="M18 194V92Q18 34 90 34t72 58v102z" fill="#fff4d8" opacity=".45" />}
      {!isFront && <path d="M20 152h140" stroke="#7c5128" stroke-width="8" stroke-linecap="round" />}
      {isFront &&
        bars.map(x => (
          <path
            d={`M${x} 194V96Q${x} ${52 + Math.abs(x - 90) * 0.2} ${90 + (x - 90) * 0.25} 36`}
            fill="none"
            stroke={WIRE}
            stroke-width="3.5"
          />
        ))}
      {isFront && <path d="M18 194V92Q18 34 90 34t72 58v102" fill="none" stroke={WIRE} stroke-width="6" />}
      {isFront && (
        <path d="M90 34V20a9 9 0 1 0-9-9" fill="none" stroke={WIRE} stroke-width="5" stroke-linecap="round" />
      )}
      {isFront && <rect x="8" y="188" width="164" height="24" rx="8" fill="#8c5a2c" />}
      {isFront && <rect x="8" y="188" width="164" height="10" rx="5" fill="#b87c42" />}
    </g>,
  );

const talk: Move = {
  steps: [
    [0.11, { shows: 'open', angle: -5 }],
    [0.1, { shows: 'shut', angle: 2 }],
    [0.13, { shows: 'open', angle: -3, at: [0, 0.03] }],
    [0.12, { shows: 'shut' }],
  ],
};

const rejoice: Move = {
  steps: [0, 1, 2].flatMap((): Move['steps'] => [
    [0.15, { shows: 'open', at: [0, 0.2], angle: -10 }, 'quadOut'],
    [0.15, { shows: 'shut' }, 'quadIn'],
  ]),
};

export const bird = figure({
  parts: {
    back: { art: cage(false) },
    bird: { on: 'back', art: { shut: mynah(false), open: mynah(true) }, at: [-4, 62] },
    front: { on: 'back', art: cage(true) },
  },
  animations: {
    daiji: { bird: 'breathe' },
    shuohua: { bird: talk },
    gaoxing: { bird: rejoice, front: 'still' },
  },
});
