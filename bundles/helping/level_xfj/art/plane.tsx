/** A small aeroplane seen from the side, nose to the right, in the pieces that it is built of. */
import { darker, Letters, lighter, type Picture, picture } from '#art';
import type { Child, Element } from '#engine/jsx-runtime';
import { boxes, loose, type PieceName } from './plan.ts';

const WIDTH = 640;
const HEIGHT = 330;

const outline = 'M26 124Q120 98 226 94H470Q562 96 604 148 622 172 596 196 552 240 460 242H262Q160 238 26 156z';
/** Between the lower shell and the upper one. */
const SEAM = 174;

interface Coat {
  body: string;
  trim: string;
  wing: string;
}
const metal: Coat = { body: '#aab6c2', trim: '#94a2b0', wing: '#9eacb9' };
const paint: Coat = { body: '#fff8ea', trim: '#ee5f5b', wing: '#4fa3e3' };

const InHull = ({ from = 0, to = HEIGHT, children }: { from?: number; to?: number; children: Child }) => (
  <g>
    <defs>
      <clipPath id="hull">
        <path d={outline} />
      </clipPath>
      <clipPath id="half">
        <rect y={from} width={WIDTH} height={to - from} />
      </clipPath>
    </defs>
    <g clip-path="url(#half)">
      <g clip-path="url(#hull)">{children}</g>
    </g>
  </g>
);

const Rivets = ({ y }: { y: number }) => (
  <path
    d={`M76 ${y}H560`}
    stroke="#fff"
    stroke-opacity=".6"
    stroke-width="5"
    stroke-dasharray="0 22"
    stroke-linecap="round"
  />
);

const Base = ({ coat: { body, trim } }: { coat: Coat }) => (
  <InHull from={SEAM}>
    <rect width={WIDTH} height={HEIGHT} fill={body} />
    <path d="M0 222Q320 246 640 214V330H0z" fill={darker(body, 0.16)} />
    <path d="M0 190H640V208H0z" fill={trim} />
  </InHull>
);

const Fin = ({ coat: { trim, wing } }: { coat: Coat }) => (
  <g>
    <path d="M34 132L14 34Q12 22 24 22H62Q74 22 80 34L138 108z" fill={darker(trim, 0.1)} />
    <path d="M44 128L24 36Q22 30 30 30H58Q68 30 74 40L128 108z" fill={trim} />
    <path d="M26 134L4 118Q-4 110 8 110H74L112 136z" fill={wing} />
  </g>
);

const Top = ({ coat }: { coat: Coat }) => (
  <g>
    <Fin coat={coat} />
    <InHull to={SEAM}>
      <rect width={WIDTH} height={HEIGHT} fill={coat.body} />
      <path d="M120 110Q300 94 470 104" fill="none" stroke={lighter(coat.body, 0.55)} stroke-width="9" />
    </InHull>
    {[300, 344, 388].map(x => (
      <g>
        <circle cx={x} cy="144" r="17" fill={lighter(coat.body, 0.5)} />
        <circle cx={x} cy="144" r="13" fill="#6fb4d8" />
        <path d={`M${x - 7} 146l9-9`} stroke="#e6f7ff" stroke-width="4" stroke-linecap="round" />
      </g>
    ))}
    <path d="M510 110Q560 122 584 154H514q-10 0-10-10V116q0-7 6-6z" fill="#39455a" />
  </g>
);

const Doorway = ({ fill }: { fill: string }) => <rect x="430" y="116" width="48" height="88" rx="12" fill={fill} />;

const Door = ({ coat: { body, trim } }: { coat: Coat }) => (
  <g>
    <Doorway fill={darker(body, 0.26)} />
    <rect x="434" y="120" width="40" height="80" rx="9" fill={lighter(body, 0.3)} />
    <rect x="443" y="130" width="22" height="24" rx="8" fill="#6fb4d8" />
    <rect x="438" y="168" width="12" height="7" rx="3" fill={darker(trim, 0.2)} />
  </g>
);

const Wing = ({ coat: { wing } }: { coat: Coat }) => (
  <g>
    <path d="M262 188H408Q416 190 410 200L284 306Q276 312 262 312H226Q214 310 218 298z" fill={darker(wing, 0.25)} />
    <path d="M262 184H404Q412 186 406 195L282 298Q274 304 262 304H228Q216 302 220 290z" fill={wing} />
    <path d="M282 196H372L268 284" fill="none" stroke={lighter(wing, 0.35)} stroke-width="6" stroke-linejoin="round" />
  </g>
);

const FarWing = ({ coat: { wing } }: { coat: Coat }) => (
  <path d="M300 104L268 40Q266 30 278 30H314Q324 30 330 38L386 104z" fill={darker(wing, 0.2)} />
);

const Engine = () => (
  <g>
    <rect x="336" y="206" width="104" height="50" rx="22" fill="#3f4b5c" />
    <rect x="336" y="204" width="104" height="42" rx="20" fill="#5d6b80" />
    <path d="M356 214h44" stroke="#8b9ab0" stroke-width="7" stroke-linecap="round" />
  </g>
);

const Propeller = () => (
  <g>
    <path d="M446 228Q436 196 448 176 460 196 450 228 460 260 448 280 436 260 446 228z" fill="#8a5a34" />
    <path d="M440 214q22 8 22 14t-22 14z" fill="#ffc23c" />
  </g>
);

const Wheel = ({ x }: { x: number }) => (
  <g>
    <path d={`M${x} 226V290`} stroke="#7b8795" stroke-width="12" stroke-linecap="round" />
    <circle cx={x} cy="290" r="27" fill="#343a46" />
    <circle cx={x} cy="290" r="12" fill="#cfd6de" />
  </g>
);

const ribs = [70, 122, 174, 226, 278, 330, 382, 434, 486, 538];

const Frame = () => (
  <g fill="none">
    <InHull>
      <g stroke="#8fa3b8" stroke-width="9">
        {ribs.map(x => (
          <path d={`M${x} 80V250`} />
        ))}
        <path d="M20 140H610M20 200H610" stroke="#a9bacb" />
      </g>
    </InHull>
    <path d={outline} stroke="#7189a1" stroke-width="11" stroke-linejoin="round" />
    <path d={outline} stroke="#c4d3e1" stroke-width="4" stroke-linejoin="round" transform="translate(0 -2)" />
  </g>
);

const Welds = () => (
  <g>
    {ribs.flatMap((x, i) =>
      [140, 200].slice(0, i ? 2 : 1).map(y => (
        <g>
          <circle cx={x} cy={y} r="8" fill="#ff9d2e" />
          <circle cx={x - 1} cy={y - 1} r="4.5" fill="#ffe9a6" />
        </g>
      )),
    )}
  </g>
);

const Tank = () => (
  <g>
    <rect x="246" y="178" width="130" height="54" rx="20" fill="#2f8a5c" />
    <rect x="246" y="176" width="130" height="44" rx="19" fill="#4fb57d" />
    <rect x="290" y="166" width="24" height="14" rx="5" fill="#ffc23c" />
    <Letters at={[336, 200]} size={34} fill="#ffffff">
      油
    </Letters>
  </g>
);

/** Orange, so that it is found. */
const BlackBox = () => (
  <g>
    <rect x="136" y="128" width="74" height="46" rx="8" fill="#c9541e" />
    <rect x="136" y="126" width="74" height="39" rx="8" fill="#ff7f32" />
    <path d="M154 126v39M192 126v39" stroke="#fff4dc" stroke-width="8" />
  </g>
);

const Airline = () => (
  <Letters at={[188, 143]} size={38} fill="#ffffff" edge="#c9353a" edgeWidth={10}>
    差不多航空
  </Letters>
);

const coated = (coat: Coat) => (
  <g>
    <FarWing coat={coat} />
    <Base coat={coat} />
    <Top coat={coat} />
    <Airline />
  </g>
);

const drawings: Record<PieceName, Element> = {
  farWing: <FarWing coat={metal} />,
  ribs: <Frame />,
  welds: <Welds />,
  tank: <Tank />,
  blackBox: <BlackBox />,
  wheels: (
    <g>
      <Wheel x={196} />
      <Wheel x={518} />
    </g>
  ),
  base: (
    <g>
      <Base coat={metal} />
      <Rivets y={224} />
    </g>
  ),
  top: (
    <g>
      <Top coat={metal} />
      <Doorway fill="#39455a" />
    </g>
  ),
  seam: <Rivets y={SEAM} />,
  door: <Door coat={metal} />,
  wing: <Wing coat={metal} />,
  paint: (
    <g>
      {coated(paint)}
      <Door coat={paint} />
      <Wing coat={paint} />
    </g>
  ),
  engine: <Engine />,
  propeller: <Propeller />,
};

const looseDrawings: Record<keyof typeof loose, Element> = {
  body: (
    <g>
      {coated(paint)}
      <Doorway fill="#39455a" />
      <path d="M510 110Q560 122 584 154H514q-10 0-10-10V116q0-7 6-6z" fill="#8fd0ee" />
      <path d="M518 140l24-20" stroke="#ffffff" stroke-width="7" stroke-linecap="round" />
    </g>
  ),
  wheel: <Wheel x={196} />,
  noseWheel: <Wheel x={518} />,
  door: <Door coat={paint} />,
  wing: <Wing coat={paint} />,
  engine: <Engine />,
  propeller: <Propeller />,
};

const cut = <Name extends string>(
  boxes: Record<Name, readonly [number, number, number, number]>,
  drawn: Record<Name, Element>,
) =>
  Object.fromEntries(
    (Object.keys(boxes) as Name[]).map(name => {
      const [left, top, width, height] = boxes[name];
      return [name, picture(width, height, <g transform={`translate(${-left} ${-top})`}>{drawn[name]}</g>)];
    }),
  ) as Record<Name, Picture>;

export const pieces = cut(boxes, drawings);
export const loosePieces = cut(loose, looseDrawings);

/** All of it, in the frame of `boxes`. */
export const Plane = () => (
  <g>
    {drawings.wheels}
    {drawings.paint}
    <Engine />
    <Propeller />
  </g>
);
