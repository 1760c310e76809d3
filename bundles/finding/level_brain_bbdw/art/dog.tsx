/** Wangzai. He was white before he had to bring paper to the toilet. */
import { darker, lighter, type Picture, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';

const coats = {
  brown: { fur: '#9c6a3c', patch: '#7d5230', muzzle: '#c79a68' },
  white: { fur: '#fffaf0', patch: '#f3d9b4', muzzle: '#ffffff' },
};
type Coat = keyof typeof coats;

const tail = (coat: Coat): Picture =>
  picture(
    56,
    70,
    <g>
      <path
        d="M46 66Q4 60 10 8"
        fill="none"
        stroke={darker(coats[coat].fur, 0.1)}
        stroke-width="19"
        stroke-linecap="round"
      />
      <path d="M12 22Q8 14 10 8" fill="none" stroke={coats.white.fur} stroke-width="19" stroke-linecap="round" />
    </g>,
  );

const body = (coat: Coat): Picture => {
  const { fur, patch } = coats[coat];
  return picture(
    136,
    116,
    <g>
      <path d="M10 108Q-2 62 36 40q36-22 70 2 22 20 18 68z" fill={fur} />
      <path d="M10 108q-6-38 18-58 8 30 44 32 20 8 14 28z" fill={darker(fur, 0.09)} />
      <ellipse cx="64" cy="50" rx="24" ry="15" fill={patch} />
      <path d="M84 62h36v46q0 6-6 6H90q-6 0-6-6z" fill={fur} />
      <path d="M84 74h8v40q-8 0-8-6z" fill={darker(fur, 0.13)} />
      <ellipse cx="44" cy="106" rx="33" ry="10" fill={lighter(fur, 0.2)} />
      <ellipse cx="106" cy="107" rx="21" ry="9" fill={lighter(fur, 0.25)} />
      <path d="M70 40q28 18 54 6l-2 13q-28 10-54-8z" fill="#e2453c" />
      <circle cx="104" cy="62" r="8" fill="#f5c23f" />
    </g>,
  );
};

const Head = ({ coat, children }: { coat: Coat; children: Child }) => {
  const { fur, patch, muzzle } = coats[coat];
  return (
    <g>
      <ellipse cx="70" cy="54" rx="48" ry="45" fill={fur} />
      <path d="M70 9q40 0 47 38-28 6-40-10z" fill={patch} />
      <path d="M34 20Q2 18 4 62q2 22 16 20 16-4 18-44z" fill={darker(patch, 0.16)} />
      <path d="M106 20q32-2 30 42-2 22-16 20-16-4-18-44z" fill={darker(patch, 0.16)} />
      <ellipse cx="70" cy="74" rx="29" ry="21" fill={muzzle} />
      <path d="M59 62q11-7 22 0-2 11-11 12-9-1-11-12z" fill="#3a2a26" />
      {children}
    </g>
  );
};
const line = {
  fill: 'none',
  stroke: '#3a2a26',
  'stroke-width': 5,
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
};

const heads = (coat: Coat): Record<'busy' | 'stare' | 'cool', Picture> => {
  const head = (face: Child) => picture(150, 116, <Head coat={coat}>{face}</Head>);
  return {
    busy: head(
      <g>
        <path d="M42 40l12 7-12 7M98 40l-12 7 12 7" {...line} />
        <rect x="34" y="76" width="72" height="36" rx="12" fill="#dfe6ee" />
        <rect x="34" y="76" width="66" height="32" rx="12" fill="#ffffff" />
        <ellipse cx="100" cy="93" rx="9" ry="17" fill="#e9eef4" />
        <ellipse cx="100" cy="93" rx="4" ry="8" fill="#b98a58" />
        <path d="M56 78l5 10 5-10M76 78l5 10 5-10" fill="#fff" stroke="#cfd8e2" stroke-width="2" />
      </g>,
    ),
    stare: head(
      <g>
        <circle cx="48" cy="47" r="12" fill="#fff" />
        <circle cx="92" cy="47" r="12" fill="#fff" />
        <circle cx="48" cy="50" r="6" fill="#3a2a26" />
        <circle cx="92" cy="50" r="6" fill="#3a2a26" />
        <path d="M35 47q0-13 13-13t13 13zM79 47q0-13 13-13t13 13z" fill={darker(coats[coat].fur, 0.16)} />
        <path d="M35 46h26M79 46h26M80 27l24-6M36 29h22M56 86h28" {...line} />
      </g>,
    ),
    cool: head(
      <g>
        <path d="M18 40h104" stroke="#23252f" stroke-width="6" />
        <path d="M30 38h36v10q-4 16-18 16T30 48zM74 38h36v10q-4 16-18 16T74 48z" fill="#23252f" />
        <path d="M38 43l8 12M82 43l8 12" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".7" />
        <path d="M52 82q18 14 36 0" {...line} />
        <path d="M66 88h14v12q-7 8-14 0z" fill="#f27a86" />
      </g>,
    ),
  };
};

export const dogParts = (coat: Coat) =>
  ({
    tail: { art: tail(coat), joint: [0.84, 0.06], at: [-46, 22] },
    body: { art: body(coat) },
    head: { art: heads(coat), joint: [0.47, 0.2], at: [30, 74] },
  }) as const;

const Placed = ({ drawn, at: [x, y] }: { drawn: Picture; at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>{drawn.drawing}</g>
);
/** White again, as far as the cloth has come. */
export const stainedDog = picture(
  190,
  190,
  <g>
    <Placed drawn={tail('brown')} at={[0, 96]} />
    <Placed drawn={body('brown')} at={[26, 72]} />
    <Placed drawn={heads('white').stare} at={[38, 0]} />
  </g>,
);
