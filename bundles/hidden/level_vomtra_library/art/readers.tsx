/** Who is still here at this hour. */
import { Letters, Person, Prop, Shadow } from '#art';
import type { Element } from '#engine/jsx-runtime';

interface Somebody {
  at: [x: number, y: number];
}

/** She has been awake since 1962, with breaks. */
export const Librarian = ({ at }: Somebody): Element => (
  <Person look="oldWoman" does={['doze']} seconds={1} height={545} shadow={false} at={at} />
);

/** The shelf is his; the book will come, by Thursday. */
const Sloth = ({ at: [x, y], children }: Somebody & { children: string }) => (
  <g>
    <Prop art="sloth" at={[x, y]} size={184} />
    <rect x={x - 98} y={y + 140} width="156" height="50" rx="8" fill="#fbf0d4" stroke="#6d432b" stroke-width="5" />
    <Letters at={[x - 20, y + 165]} size={32} fill="#9c4440">
      {children}
    </Letters>
  </g>
);

/** One step a level. */
export const sloth: Record<string, Element> = {
  'sloth-starts': <Sloth at={[712, 730]}>马上就来</Sloth>,
  'sloth-hurries': <Sloth at={[700, 890]}>已经在跑</Sloth>,
  'sloth-arrives': <Sloth at={[700, 1060]}>忘带书了</Sloth>,
};

/** Under the table one reads best. */
export const Ghost = ({ at: [x, y] }: Somebody): Element => (
  <g>
    <Prop art="ghost" at={[x, y - 90]} size={180} />
    <g transform={`translate(${x} ${y - 36}) rotate(180)`}>
      <path d="M-62-30h60v56h-60zM2-30h60v56H2z" fill="#5c6f9c" />
      <Letters at={[-32, -2]} size={22} fill="#f3d588">
        人类
      </Letters>
      <Letters at={[32, -2]} size={22} fill="#f3d588">
        故事
      </Letters>
    </g>
  </g>
);

/** He has come to bring back a book. It is a little late. */
export const Borrower = ({ at: [x, y] }: Somebody): Element => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 0]} radius={76} height={28} opacity={0.34} />
    <g fill="none" stroke="#f2ecdf" stroke-width="13" stroke-linecap="round">
      <path d="M-24-130l-6 62 2 58h-22M24-130l6 62-2 58h22" />
      <path d="M0-246v112M-34-134h68" />
      <path d="M-44-222q44-16 88 0M-40-196q40-14 80 0M-32-170q32-10 64 0" />
      <path d="M-48-222l-22 52 56 24M48-222l24 50-46 26" />
    </g>
    <rect x="-50" y="-190" width="84" height="72" rx="5" fill="#7d3a4c" />
    <rect x="-50" y="-126" width="84" height="9" fill="#f4e6c8" />
    <Letters at={[-8, -168]} size={22} fill="#f3d588">
      如何
    </Letters>
    <Letters at={[-8, -144]} size={22} fill="#f3d588">
      长寿
    </Letters>
    <Prop art="skull" at={[0, -306]} size={118} />
    <path d="M-52-262q52 26 104 0l2 20q-54 28-108 0z" fill="#c9573f" />
    <path d="M26-246l26 70-24 6-16-70z" fill="#b0452f" />
  </g>
);

/** Page 999, and it is getting better. */
export const Reader = ({ at }: Somebody): Element => (
  <Person look="littleGirl" does={['sitFloor', 'read']} height={300} at={at} />
);

/** Comes down for the exciting parts. */
export const Spider = ({ at: [x, y] }: Somebody): Element => (
  <g>
    <path d={`M${x} 0V${y}`} stroke="#fff" stroke-width="4" opacity=".8" />
    <Prop art="spider" at={[x, y]} size={104} turn={180} />
  </g>
);
