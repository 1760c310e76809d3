/** The last underground train of the night, and what is used in it. */
import { darker, Letters, lighter, type Picture, picture, Shadow, scene } from '#art';
import { doorway, pane } from '../places.ts';

const panel = '#dce8ea';
const steel = '#9fb2bb';
const seat = '#e98f3c';
const dark = '#1c2233';

const frame = { fill: 'none', stroke: steel, 'stroke-width': 14 };

const Strap = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 74)`}>
    <path d="M0 0v26" stroke="#54616b" stroke-width="9" />
    <path d="M0 24l24 40h-48z" fill="none" stroke="#f4c24a" stroke-width="9" stroke-linejoin="round" />
  </g>
);

const inside = scene(
  <g>
    <rect y="-145" width="750" height="785" fill={panel} />
    <rect y="-145" width="750" height="195" fill={lighter(panel, 0.5)} />
    <rect y="46" width="750" height="8" fill={darker(panel, 0.18)} />
    <rect x="170" y="-44" width="410" height="46" rx="23" fill={darker(panel, 0.2)} />
    <rect x="180" y="-38" width="390" height="30" rx="15" fill="#ffffff" />
    <path d="M410 54v586" stroke={darker(panel, 0.12)} stroke-width="5" />
    <path d="M0 74H440" stroke={steel} stroke-width="12" />
    {[28, 384].map(x => (
      <Strap x={x} />
    ))}
    <rect {...pane} rx="30" fill={dark} />
    <rect {...pane} rx="30" {...frame} />
    <rect {...doorway} fill={dark} />
    <path d="M476 640V180h250v460" {...frame} />
    <rect y="640" width="750" height="425" fill="#8fa3ad" />
    <rect y="640" width="750" height="12" fill="#5f717b" />
    <path d="M476 654h250l16 30H460z" fill="#ffc23c" />
    <path d="M0 760H750M0 900H750M0 1040H750" stroke="#7f939d" stroke-width="4" />
  </g>,
);

/** High enough for somebody to lie below it. */
const bench = picture(
  400,
  270,
  <g>
    <Shadow at={[200, 262]} radius={196} height={16} />
    <rect x="18" y="150" width="364" height="108" fill="#141a2a" />
    <rect x="10" y="140" width="18" height="122" fill="#5f717b" />
    <rect x="372" y="140" width="18" height="122" fill="#5f717b" />
    {[0, 1, 2].map(i => (
      <g transform={`translate(${8 + i * 129} 0)`}>
        <rect width="126" height="128" rx="22" fill={darker(seat, 0.14)} />
        <rect width="120" height="122" rx="22" fill={seat} />
        <rect x="12" y="12" width="96" height="40" rx="14" fill={lighter(seat, 0.26)} />
      </g>
    ))}
    <rect y="112" width="400" height="52" rx="18" fill={darker(seat, 0.3)} />
    <rect y="112" width="400" height="38" rx="18" fill={lighter(seat, 0.12)} />
  </g>,
);

const leaf = picture(
  125,
  460,
  <g>
    <rect width="125" height="460" fill="#b9cbd3" />
    <rect x="3" width="119" height="460" fill="#cbdbe1" />
    <rect x="20" y="46" width="85" height="200" rx="16" fill="#2a3550" stroke="#8ea3ad" stroke-width="7" />
    <path d="M34 200l56-110v50l-40 80z" fill="#ffffff" opacity=".12" />
    <path d="M0 330h125" stroke="#e98f3c" stroke-width="22" />
  </g>,
);

const platform = picture(
  250,
  460,
  <g>
    <rect width="250" height="460" fill="#fff0c4" />
    <path d="M0 60H250M0 120H250M0 180H250M0 240H250M62 0V300M125 0V300M188 0V300" stroke="#ecd9a0" stroke-width="4" />
    <rect y="300" width="250" height="160" fill="#d8c49a" />
    <rect y="424" width="250" height="16" fill="#ffc23c" />
    <rect x="54" y="60" width="142" height="62" rx="10" fill="#3c9a6a" />
    <Letters at={[125, 92]} size={40} fill="#ffffff">
      出口
    </Letters>
  </g>,
);

const sign = (words: string, letters: string) =>
  picture(
    270,
    70,
    <g>
      <rect width="270" height="70" rx="12" fill="#20283c" />
      <rect x="6" y="6" width="258" height="58" rx="8" fill="#111728" />
      <Letters at={[135, 37]} size={32} fill={letters}>
        {words}
      </Letters>
    </g>,
  );

/** Burnt for the dead. */
const paperMoney = picture(
  120,
  90,
  <g>
    {[-9, 6, 0].map((angle, i) => (
      <g transform={`translate(60 45) rotate(${angle}) translate(-50 ${-32 - i * 2})`}>
        <rect width="100" height="62" rx="4" fill={i === 2 ? '#f6d77c' : '#dfb24e'} stroke="#b98530" stroke-width="3" />
        {i === 2 && (
          <g>
            <circle cx="50" cy="31" r="22" fill="none" stroke="#c9503e" stroke-width="6" />
            <rect x="42" y="23" width="16" height="16" fill="none" stroke="#c9503e" stroke-width="5" />
          </g>
        )}
      </g>
    ))}
  </g>,
);

const lostAndFound = picture(
  230,
  130,
  <g>
    <Shadow at={[115, 124]} radius={112} height={16} />
    <path d="M6 24h218l-14 100H20z" fill="#5a7fb4" />
    <path d="M0 12h230v24H0z" fill="#7b9fd0" />
    <Letters at={[115, 80]} size={36} fill="#ffffff">
      失物招领
    </Letters>
  </g>,
);

/** From her hand to the leg of the bench. */
const ribbon = picture(
  70,
  280,
  <g fill="none" stroke="#d8343c" stroke-width="8" stroke-linecap="round">
    <path d="M60 4q-30 66-8 130t-38 126" />
    <path d="M14 260q-20-16-8 8 12-4 8-8 20-16 14 8-12-2-14-8" stroke-width="6" />
  </g>,
);

const sole = (x: number, y: number) => (
  <g transform={`translate(${x} ${y})`}>
    <ellipse cx="26" cy="16" rx="24" ry="11" />
    <ellipse cx="64" cy="16" rx="12" ry="9" />
  </g>
);
const footprints = picture(
  110,
  64,
  <g fill="#1b2134">
    {sole(0, 30)}
    {sole(28, 0)}
  </g>,
);

/** Of somebody who lies in the dark. */
const eyes = picture(
  92,
  44,
  <g>
    {[22, 70].map(x => (
      <g>
        <ellipse cx={x} cy="22" rx="20" ry="20" fill="#ffffff" />
        <circle cx={x + 5} cy="24" r="9" fill="#2d2320" />
      </g>
    ))}
  </g>,
);

const tunnelLamp = picture(120, 60, <rect x="6" y="20" width="108" height="16" rx="8" fill="#ffdf8e" />);

export const carriage = {
  'image/carriage': inside,
  'image/bench': bench,
  'image/leaf': leaf,
  'image/platform': platform,
  'image/next-stop': sign('下一站 终点站', '#ffb14a'),
  'image/arrived': sign('终点站 到了', '#7be08f'),
  'image/paper-money': paperMoney,
  'image/lost-and-found': lostAndFound,
  'image/ribbon': ribbon,
  'image/footprints': footprints,
  'image/eyes': eyes,
  'image/tunnel-lamp': tunnelLamp,
} satisfies Record<string, Picture>;
