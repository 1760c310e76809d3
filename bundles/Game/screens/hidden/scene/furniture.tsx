/** The furniture of a scene. Light comes from above: upper edges shine, and under everything there is shade. */
import { darker, lighter, Shadow } from '#art';
import type { Element } from '#engine/jsx-runtime';
import { heightAt } from './order.ts';
import type { Surface } from './theme.ts';

const WOOD = '#b9814f';
const SHADE = '#2a1020';
const PLANK = 20;

/** Shade that fades downward, as under a shelf. */
const Under = ({ left, right, y, height = 44 }: { left: number; right: number; y: number; height?: number }) => (
  <g>
    <defs>
      <linearGradient id="under" x2="0" y2="1">
        <stop stop-color={SHADE} stop-opacity=".22" />
        <stop offset="1" stop-color={SHADE} stop-opacity="0" />
      </linearGradient>
    </defs>
    <rect x={left} y={y} width={right - left} height={height} fill="url(#under)" />
  </g>
);

const Edge = ({ left, right, y, height, colour }: { left: number; right: number; y: number } & Lit) => (
  <g>
    <rect x={left} y={y} width={right - left} height={height} rx="6" fill={colour} />
    <rect x={left} y={y} width={right - left} height={height * 0.32} rx="3" fill={lighter(colour, 0.36)} />
  </g>
);

interface Lit {
  height: number;
  colour: string;
}

const Board = ({ left, right, y, colour = WOOD }: Surface) => (
  <g>
    <Under left={left + 8} right={right - 8} y={y + PLANK} />
    {[left + 60, right - 60].map(x => (
      <path d={`M${x - 9} ${y + PLANK}h18v14q0 26-18 30z`} fill={darker(colour, 0.3)} />
    ))}
    <Edge left={left} right={right} y={y} height={PLANK} colour={colour} />
  </g>
);

const Case = ({ left, right, y, height = 200, colour = WOOD }: Surface) => {
  const boards = Math.max(2, Math.round((right - left) / 96));
  const board = (right - left) / boards;
  return (
    <g>
      <rect x={left - 16} y={y - height - 18} width={right - left + 32} height={height + 38} rx="6" fill={colour} />
      <rect x={left} y={y - height} width={right - left} height={height + 2} fill={darker(colour, 0.42)} />
      {Array.from({ length: boards - 1 }, (_, index) => (
        <rect x={left + (index + 1) * board} y={y - height} width="3" height={height} fill={darker(colour, 0.52)} />
      ))}
      <Under left={left} right={right} y={y - height} height={height * 0.5} />
      <rect x={left} y={y - height} width="12" height={height} fill={SHADE} opacity=".2" />
      <rect x={left} y={y - 10} width={right - left} height="12" fill={darker(colour, 0.16)} />
      <Edge left={left - 16} right={right + 16} y={y} height={PLANK} colour={lighter(colour, 0.06)} />
      <rect
        x={left - 16}
        y={y - height - 18}
        width={right - left + 32}
        height="5"
        rx="2"
        fill={lighter(colour, 0.36)}
      />
    </g>
  );
};

/** A top seen a little from above. */
const Top = ({ left, right, y, colour, depth }: Lit & Pick<Surface, 'left' | 'right' | 'y'> & { depth: number }) => (
  <g>
    <path d={`M${left + 16} ${y - depth}H${right - 16}L${right} ${y + 12}H${left}z`} fill={lighter(colour, 0.24)} />
    <path d={`M${left + 16} ${y - depth}H${right - 16}l2 6H${left + 14}z`} fill={lighter(colour, 0.46)} />
    <Edge left={left} right={right} y={y + 10} height={18} colour={colour} />
  </g>
);

const Cloth = ({ left, right, y, cloth }: Surface & { cloth: string }) => {
  const folds = Math.round((right - left) / 84);
  const fold = (right - left) / folds;
  const hem = Array.from({ length: folds }, () => `q${fold / 2} 44 ${fold} 0`).join('');
  return (
    <g>
      <path
        d={`M${left + 12} ${y - 54}H${right - 12}L${right + 4} ${y + 12}H${left - 4}z`}
        fill={lighter(cloth, 0.16)}
      />
      <path d={`M${left - 4} ${y + 92}${hem}V${y + 10}H${left - 4}z`} fill={cloth} />
      {Array.from({ length: folds }, (_, index) => (
        <g>
          <path d={`M${left + index * fold - 2} ${y + 12}h9l-3 86h-6z`} fill={SHADE} opacity=".09" />
          <circle cx={left + (index + 0.5) * fold} cy={y + 62} r="11" fill={lighter(cloth, 0.55)} />
          <circle cx={left + (index + 0.5) * fold} cy={y + 62} r="5" fill={cloth} />
        </g>
      ))}
      <path d={`M${left - 4} ${y + 10}H${right + 4}v7H${left - 4}z`} fill={lighter(cloth, 0.42)} />
    </g>
  );
};

const Table = (surface: Surface) => {
  const { left, right, y, foot = y + 260, colour = WOOD, cloth } = surface;
  return (
    <g>
      <Shadow at={[(left + right) / 2, foot]} radius={(right - left) / 2} height={64} opacity={0.34} />
      {[left + 34, right - 34].map(x => (
        <g>
          <path d={`M${x - 18} ${y + 20}h36l-6 ${foot - y - 20}h-24z`} fill={darker(colour, 0.2)} />
          <path d={`M${x - 18} ${y + 20}h12l-2 ${foot - y - 20}h-4z`} fill={lighter(colour, 0.1)} />
        </g>
      ))}
      <rect x={left + 16} y={y + 20} width={right - left - 32} height="46" fill={darker(colour, 0.3)} />
      <Top left={left} right={right} y={y} depth={54} height={18} colour={colour} />
      {cloth && <Cloth {...surface} cloth={cloth} />}
    </g>
  );
};

const DOOR = 190;

const Cupboard = ({ left, right, y, foot = y + 300, colour = WOOD }: Surface) => {
  const doors = Math.max(1, Math.round((right - left) / DOOR));
  const door = (right - left - 20) / doors;
  return (
    <g>
      <Shadow at={[(left + right) / 2, foot]} radius={(right - left) / 2 + 12} height={44} opacity={0.34} />
      <rect x={left} y={y} width={right - left} height={foot - y} rx="8" fill={darker(colour, 0.16)} />
      <rect x={left + 8} y={foot - 16} width={right - left - 16} height="16" fill={darker(colour, 0.5)} />
      {Array.from({ length: doors }, (_, index) => {
        const x = left + 10 + index * door;
        const high = foot - y - 70;
        return (
          <g>
            <rect x={x + 5} y={y + 44} width={door - 10} height={high} rx="8" fill={colour} />
            <rect x={x + 5} y={y + 44} width={door - 10} height="6" rx="3" fill={lighter(colour, 0.34)} />
            <rect x={x + 24} y={y + 64} width={door - 48} height={high - 40} rx="6" fill={darker(colour, 0.12)} />
            <rect x={x + 24} y={y + 69} width={door - 48} height={high - 45} rx="6" fill={lighter(colour, 0.08)} />
            <circle cx={index % 2 ? x + 17 : x + door - 17} cy={y + 94} r="8" fill="#c9963c" />
            <circle cx={index % 2 ? x + 15 : x + door - 19} cy={y + 92} r="4" fill="#ffe9a8" />
          </g>
        );
      })}
      <Under left={left} right={right} y={y + 28} height={40} />
      <Top left={left - 10} right={right + 10} y={y} depth={48} height={18} colour={lighter(colour, 0.1)} />
    </g>
  );
};

/** Its rear; the boards in front hide the feet of what lies in it. */
const Crate = ({ left, right, y, foot = y + 120, colour = WOOD }: Surface) => (
  <g>
    <Shadow at={[(left + right) / 2, foot]} radius={(right - left) / 2 + 10} height={46} opacity={0.34} />
    <path d={`M${left + 14} ${y - 34}H${right - 14}L${right} ${y + 20}H${left}z`} fill={darker(colour, 0.5)} />
    <path d={`M${left + 14} ${y - 38}H${right - 14}v10H${left + 14}z`} fill={darker(colour, 0.14)} />
  </g>
);

const CrateFront = ({ left, right, y, foot = y + 120, colour = WOOD }: Surface) => {
  const slat = (foot - y - 4) / 3;
  return (
    <g>
      <rect x={left + 4} y={y + 6} width={right - left - 8} height={foot - y - 8} fill={darker(colour, 0.56)} />
      {[0, 1, 2].map(index => (
        <Edge
          left={left}
          right={right}
          y={y + 4 + index * slat}
          height={slat - 7}
          colour={index % 2 ? darker(colour, 0.05) : lighter(colour, 0.06)}
        />
      ))}
      {[left + 6, right - 34].map(x => (
        <g>
          <rect x={x} y={y} width="28" height={foot - y} rx="4" fill={darker(colour, 0.14)} />
          <circle cx={x + 14} cy={y + 20} r="4" fill={darker(colour, 0.5)} />
          <circle cx={x + 14} cy={foot - 20} r="4" fill={darker(colour, 0.5)} />
        </g>
      ))}
    </g>
  );
};

const Mat = ({ left, right, y, colour = '#c8574f' }: Surface) => {
  const outline = (gap: number) =>
    `M${left + 46 + gap} ${y - 96 + gap * 0.6}H${right - 46 - gap}L${right - gap * 1.4} ${y + 34 - gap * 0.6}H${left + gap * 1.4}z`;
  return (
    <g>
      <path d={outline(0)} fill={SHADE} opacity=".2" transform="translate(0 8)" />
      <path d={outline(0)} fill={darker(colour, 0.12)} />
      <path d={outline(14)} fill={lighter(colour, 0.55)} />
      <path d={outline(24)} fill={colour} />
      <path d={outline(46)} fill={lighter(colour, 0.13)} />
    </g>
  );
};

const Rail = ({ left, right, y, colour = '#8a8f9c' }: Surface) => (
  <g>
    <rect x={left} y={y + 8} width={right - left} height="12" rx="6" fill={SHADE} opacity=".12" />
    <rect x={left} y={y - 10} width={right - left} height="13" rx="6" fill={colour} />
    <rect x={left} y={y - 10} width={right - left} height="4" rx="2" fill={lighter(colour, 0.5)} />
    {[left, right].map(x => (
      <circle cx={x} cy={y - 4} r="13" fill={darker(colour, 0.25)} />
    ))}
  </g>
);

const Line = (surface: Surface) => {
  const { left, right, y, height = 40, colour = '#7a5a44' } = surface;
  const path = `M${left} ${y}Q${(left + right) / 2} ${y + height * 2} ${right} ${y}`;
  return (
    <g>
      <path d={path} fill="none" stroke={colour} stroke-width="6" />
      {[left, right].map(x => (
        <circle cx={x} cy={heightAt(surface, x)} r="9" fill={darker(colour, 0.3)} />
      ))}
    </g>
  );
};

const none = () => null;

export const furniture: Record<Surface['kind'], (surface: Surface) => Element | null> = {
  board: Board,
  case: Case,
  table: Table,
  cupboard: Cupboard,
  crate: Crate,
  mat: Mat,
  rail: Rail,
  line: Line,
  ground: none,
};

/** What hides the feet of things. */
export const fronts: Partial<typeof furniture> = { crate: CrateFront };
