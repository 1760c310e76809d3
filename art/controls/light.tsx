/** White light of several shapes, to be coloured and added: see `lights`. */
import type { Element } from '#engine/jsx-runtime';
import { control } from './control.ts';

const shapes = {
  /** Round, from a lamp. */
  pool: () => (
    <g>
      <defs>
        <radialGradient id="pool">
          <stop stop-color="#fff" />
          <stop offset=".35" stop-color="#fff" stop-opacity=".82" />
          <stop offset=".7" stop-color="#fff" stop-opacity=".28" />
          <stop offset="1" stop-color="#fff" stop-opacity="0" />
        </radialGradient>
      </defs>
      <circle cx="50" cy="50" r="50" fill="url(#pool)" />
    </g>
  ),
  /** On the floor, out of a door in the upper left. */
  door: () => (
    <Soft blur={1}>
      <defs>
        <linearGradient id="way" x2="0" y2="1">
          <stop stop-color="#fff" />
          <stop offset=".55" stop-color="#fff" stop-opacity=".75" />
          <stop offset="1" stop-color="#fff" stop-opacity="0" />
        </linearGradient>
      </defs>
      <path d="M3 0h9L96 100H9z" fill="url(#way)" />
    </Soft>
  ),
  /** The gap of that door itself. */
  gap: () => <rect width="100" height="100" fill="#fff" />,
  /** On the floor, through a window. */
  panes: () => (
    <Soft blur={1.2}>
      <path d="M27 4H56L47 47H16zM62 4H91L84 47H53zM14 53H46L36 96H4zM52 53H83L76 96H42z" fill="#fff" />
    </Soft>
  ),
  /** Down from a lamp. */
  cone: () => (
    <Soft blur={1.6}>
      <path d="M43 0H57L94 98H6z" fill="#fff" />
    </Soft>
  ),
} satisfies Record<string, () => Element>;

export type LightShape = keyof typeof shapes;

const Soft = ({ blur, children }: { blur: number; children: Element | Element[] }) => (
  <g>
    <defs>
      <filter id="soft" filterUnits="userSpaceOnUse" x="0" y="0" width="100" height="100">
        <feGaussianBlur stdDeviation={blur} />
      </filter>
    </defs>
    <g filter="url(#soft)">{children}</g>
  </g>
);

export const light = control({
  soft: true,
  styles: Object.keys(shapes) as LightShape[],
  size: { width: 400, height: 400 },
  draw: (shape, { width, height }) => <g transform={`scale(${width / 100} ${height / 100})`}>{shapes[shape]()}</g>,
});
