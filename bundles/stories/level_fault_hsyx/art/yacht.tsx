/** The yacht that everything is about: it lies at the pier, rides out the storm, and is found again. */
import { Letters, mix } from '#art';
import type { Element } from '#engine/jsx-runtime';

interface YachtProps {
  /** Where it meets the water, in its middle; it is 470 long. */
  at: [x: number, y: number];
  scale?: number;
  turn?: number;
  /** How much of the night lies on it, 0 to 1. */
  dark?: number;
}

export const yachtName = '海鸥号';

export function Yacht({ at: [x, y], scale = 1, turn = 0, dark = 0 }: YachtProps): Element {
  const lit = (colour: string) => mix(colour, '#1b2c46', dark);
  return (
    <g transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>
      <path d="M-30-150v-46M-30-190l44 12-44 14z" stroke={lit('#5f7186')} stroke-width="5" fill={lit('#ee5f5b')} />
      <path d="M-100-108l20-40H14l40 40z" fill={lit('#e6eef4')} />
      <path d="M-74-140H8l22 24h-96z" fill={lit('#3f6f94')} />
      <path d="M-104-152H30v11H-108z" fill={lit('#ffffff')} />
      <path d="M-164-54l26-56H62q42 6 72 50z" fill={lit('#fdfefe')} />
      <path d="M-164-54l9-20H116q10 8 18 14z" fill={lit('#cfdde8')} />
      <path d="M-124-98H56q22 4 40 24h-232z" fill={lit('#2f6f9c')} />
      <path d="M-84-98l-12 24h22l12-24zM8-98L2-74h20l8-24z" fill={lit('#8cc8e4')} />
      <path d="M124-62V-90H210M166-90v28M210-90v24" stroke={lit('#a9bccb')} stroke-width="4" fill="none" />
      <path d="M-226-52v-30h66" stroke={lit('#a9bccb')} stroke-width="4" fill="none" />
      <path d="M-232-54L240-70Q212-8 152 8H-204q-26-16-28-62z" fill={lit('#ffffff')} />
      <path d="M-224-22L214-30Q190 0 152 8H-204q-14-8-20-30z" fill={lit('#2f7fb8')} />
      <path d="M-230-42L228-54l-6 10-450 10z" fill={lit('#ee5f5b')} />
      <Letters at={[88, -12]} size={27} fill={lit('#ffffff')}>
        {yachtName}
      </Letters>
    </g>
  );
}
