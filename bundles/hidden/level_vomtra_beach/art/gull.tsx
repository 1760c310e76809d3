/** A day in the life of a gull: one chip, the whole box, and then nothing for a while. */
import { Letters, Prop, Shadow } from '#art';
import type { Element } from '#engine/jsx-runtime';

interface Guest {
  at: [x: number, y: number];
}

/** That was not its potato. */
const Gull = ({ at: [x, y] }: Guest): Element => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M-10 0v-26M12 0v-26" stroke="#f29a2e" stroke-width="7" />
    <path d="M-66-56q40-64 104-36 34 16 18 46-30 38-84 22-20-8-38-32z" fill="#fff" />
    <path d="M-92-54q40-48 106-26 8 36-34 40-40 4-72-14z" fill="#a9b7c4" />
    <path d="M-96-52l34-8-14 18z" fill="#4b5563" />
    <circle cx="48" cy="-104" r="32" fill="#fff" />
    <path d="M74-112l44 10-42 14z" fill="#f29a2e" />
    <circle cx="58" cy="-112" r="6" fill="#2b2b33" />
    <path d="M46-126l20 6" stroke="#2b2b33" stroke-width="5" stroke-linecap="round" />
  </g>
);

const Chip = ({ at: [x, y] }: Guest) => (
  <rect x={x - 5} y={y - 28} width="11" height="56" rx="3" fill="#ffd04d" transform={`rotate(12 ${x} ${y})`} />
);

const EmptyBox = ({ at: [x, y], turn }: Guest & { turn: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <path d="M-24-30Q0-18 24-30L19 30h-38z" fill="#d8342c" />
    <path d="M-24-30Q0-18 24-30 0-40-24-30z" fill="#8f1f1c" />
    <circle cy="6" r="9" fill="#ffd04d" />
  </g>
);

/** On its back, where it will stay until evening. */
const FullGull = ({ at: [x, y] }: Guest) => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 2]} radius={130} height={34} opacity={0.32} />
    <path d="M-84-16q-16 18 22 18H70q34-4 22-24z" fill="#a9b7c4" />
    <path d="M72-62l16-34M54-74l6-36" stroke="#f29a2e" stroke-width="7" stroke-linecap="round" />
    <path d="M80-92l-2-20 14 6 12-8-4 22zM50-106l-6-18 15 4 12-12 0 24z" fill="#f29a2e" />
    <ellipse cx="4" cy="-48" rx="90" ry="54" fill="#fff" />
    <path d="M-74-20Q4 20 86-26 70 6 4 6-56 6-74-20z" fill="#dfe7ec" />
    <path d="M-30-58q30 40 66 2-2 40-34 44-30-6-32-46z" fill="#a9b7c4" />
    <circle cx="-92" cy="-36" r="33" fill="#fff" />
    <path d="M-100-64l-16-36 28 26zM-96-66l8-32 8 32z" fill="#f29a2e" />
    <path d="M-116-42q8 9 16 0M-90-42q8 9 16 0" fill="none" stroke="#2b2b33" stroke-width="5" stroke-linecap="round" />
    <Letters at={[-122, -128]} size={50} fill="#fff" edge="#8a6a4a" edgeWidth={8} turn={-12}>
      嗝
    </Letters>
    <EmptyBox at={[112, -14]} turn={76} />
    <EmptyBox at={[146, -36]} turn={-14} />
  </g>
);

export const gull: Record<string, Element> = {
  'gull-tries': (
    <g>
      <Gull at={[812, 816]} />
      <Chip at={[910, 714]} />
    </g>
  ),
  'gull-buys': (
    <g>
      <Gull at={[1626, 1180]} />
      <Prop art="french-fries" at={[1736, 1096]} size={84} turn={10} />
    </g>
  ),
  'gull-regrets': <FullGull at={[1268, 1290]} />,
};
