/** Things that the picture library lacks, drawn in its manner: soft flat shapes, two or three tones, no outline. */
import type { Element } from '#engine/jsx-runtime';

export interface DrawnProp {
  width: number;
  height: number;
  draw: () => Element;
}

export const drawnProps = {
  pillow: {
    width: 128,
    height: 80,
    draw: () => (
      <g>
        <path d="M10 12c30 8 78 8 108 0 8 18 8 38 0 56-30-8-78-8-108 0C2 50 2 30 10 12z" fill="#e9eef7" />
        <path d="M10 12c30 8 78 8 108 0 5 12 7 24 6 36-40 12-84 10-120-2-1-12 1-23 6-34z" fill="#fff" />
      </g>
    ),
  },
} satisfies Record<string, DrawnProp>;

export type DrawnPropName = keyof typeof drawnProps;
