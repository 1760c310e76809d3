/** What rules are told with: drawings in a row, which a glance takes in sooner than a sentence. */
import { type Picture, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { ruleSize } from './parts.tsx';

const [width, height] = ruleSize;
const ROW = height / 2;

/** Its drawings stand in a row at this height. */
export const rulePicture = (drawing: (row: number) => Child): Picture => picture(width, height, <g>{drawing(ROW)}</g>);

interface WayProps {
  from: readonly [x: number, y: number];
  to: readonly [x: number, y: number];
  /** One that must not be taken is red and crossed out. */
  wrong?: boolean;
}

export const Way = ({ from: [fromX, fromY], to: [toX, toY], wrong = false }: WayProps) => {
  const length = Math.hypot(toX - fromX, toY - fromY);
  const turn = (Math.atan2(toY - fromY, toX - fromX) * 180) / Math.PI;
  const middle = length / 2 - 3;
  return (
    <g
      transform={`translate(${fromX} ${fromY}) rotate(${turn})`}
      stroke={wrong ? '#e2504c' : '#4fae5a'}
      stroke-width="7"
      stroke-linecap="round"
      stroke-linejoin="round"
      fill="none"
    >
      <path d={`M0 0H${length}m-12-11l12 11-12 11`} />
      {wrong && <path d={`M${middle - 11}-13l22 26m0-26l-22 26`} stroke="#fff8ea" stroke-width="17" />}
      {wrong && <path d={`M${middle - 11}-13l22 26m0-26l-22 26`} />}
    </g>
  );
};
