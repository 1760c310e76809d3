import { Prop, Sky } from '#art';
import type { Child } from '#engine/jsx-runtime';

/** Sand, and the sea up to the horizon. */
export const Beach = ({ width, height, children }: { width: number; height: number; children?: Child }) => {
  const [sea, sand] = [height * 0.36, height * 0.58];
  return (
    <g>
      <Sky width={width} height={sea + 10} />
      <rect y={sea} width={width} height={height - sea} fill="#3fa9d8" />
      <path
        d={[0.25, 0.55, 0.85].map(at => `M${width * at - 60} ${sea + 40 + at * 60}q30-14 60 0t60 0`).join('')}
        fill="none"
        stroke="#a9e2f5"
        stroke-width="6"
        stroke-linecap="round"
      />
      <path d={`M0 ${sand - 6}q${width / 4}-34 ${width / 2} 0t${width / 2} 0V${height}H0Z`} fill="#eafaff" />
      <path d={`M0 ${sand + 14}q${width / 4}-34 ${width / 2} 0t${width / 2} 0V${height}H0Z`} fill="#f7dc9c" />
      <path
        d={`M60 ${height - 60}q40-16 80 0M420 ${height - 30}q50-18 100 0M300 ${sand + 90}q30-12 60 0`}
        fill="none"
        stroke="#e5c079"
        stroke-width="6"
        stroke-linecap="round"
      />
      <Prop art="sailboat" at={[width * 0.72, sea - 6]} size={70} />
      {children}
    </g>
  );
};
