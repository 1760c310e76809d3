import type { Child } from '#engine/jsx-runtime';
import { Cropped } from './cropped.tsx';
import { type Picture, picture } from './picture.ts';

/** As `<News>` shows it. */
export const newsPhotoSize = { width: 560, height: 460 };

/** A print with a light edge. */
export const newsPhoto = (content: Child): Picture => {
  const { width, height } = newsPhotoSize;
  return picture(
    width,
    height,
    <g>
      <Cropped size={[width, height]} radius={14}>
        {content}
      </Cropped>
      <rect
        x="6"
        y="6"
        width={width - 12}
        height={height - 12}
        rx="10"
        fill="none"
        stroke="#fff8ea"
        stroke-width="12"
      />
    </g>,
  );
};
