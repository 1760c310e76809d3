/** Somebody who is still to come: the outline alone, in one colour, with a white edge that is seen on every ground. */
import { SkeletonData } from '#engine/skeleton/data';
import { type Picture, picture } from '../picture.ts';
import type { SkeletonSource } from './person.ts';
import { Still } from './still.tsx';

interface SilhouetteProps {
  /** What the figure does there. */
  animation: string;
  skin?: string;
  /** Room for it. */
  size: readonly [width: number, height: number];
  colour?: string;
}

/** The feet are in the middle of the picture, so far above its lower edge. */
const soleMargin = 12;

export const silhouette = (
  figure: SkeletonSource,
  { animation, skin, size: [width, height], colour = '#3b4674' }: SilhouetteProps,
): Picture =>
  picture(
    width,
    height,
    <g opacity=".82">
      <defs>
        <filter
          id="outline"
          filterUnits="userSpaceOnUse"
          x="0"
          y="0"
          width={width}
          height={height}
          color-interpolation-filters="sRGB"
        >
          <feMorphology in="SourceAlpha" operator="dilate" radius="4" result="wide" />
          <feFlood flood-color="#ffffff" />
          <feComposite in2="wide" operator="in" result="edge" />
          <feFlood flood-color={colour} />
          <feComposite in2="SourceAlpha" operator="in" result="shape" />
          <feMerge>
            <feMergeNode in="edge" />
            <feMergeNode in="shape" />
          </feMerge>
        </filter>
      </defs>
      <g filter="url(#outline)">
        <Still figure={withoutShadow(figure)} animation={animation} skin={skin} at={[width / 2, height - soleMargin]} />
      </g>
    </g>,
  );

const withoutShadow = ({ data, pictures }: SkeletonSource): SkeletonSource => ({
  data: new SkeletonData(
    data.bones,
    data.slots.filter(({ name }) => name !== 'shadow'),
    data.animations,
    data.skins,
  ),
  pictures,
});
