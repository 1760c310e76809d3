/** The little boat, seen from the side: on its trestles at night, on the lake in the morning. */
import { darker, lighter } from '#art';

const hull = '#e5574f';
const inside = '#8a4b34';

/** Its keel lies on y 0, its middle on x 0; 340 long and 104 high. */
export const Boat = () => (
  <g>
    <path d="M-170-96q170 30 340 0l-14 22q-156 30-312 0z" fill={inside} />
    <path d="M-60-76h44v18h-44zM40-78h44v18H40z" fill={lighter(inside, 0.25)} />
    <path d="M-170-96q14 70 60 96h220q46-26 60-96-170 52-340 0z" fill={darker(hull, 0.2)} />
    <path d="M-170-96q12 62 50 86h240q38-24 50-86-170 52-340 0z" fill={hull} />
    <path d="M-172-98q172 52 344 0l-3 16q-169 52-338 0z" fill="#fff6e6" />
    <path d="M-132-40q132 30 264 0" fill="none" stroke={lighter(hull, 0.3)} stroke-width="6" stroke-linecap="round" />
  </g>
);
