import { type Picture, Portrait, picture, type SkeletonSource, silhouette } from '#art';
import { midnight, screen } from './art/bedroom.tsx';
import { cafe, cuffs, proposal } from './art/cafe.tsx';
import { birthday, tag, visit } from './art/home.tsx';
import { father, inBlack, inWhite, mother, people, suitor } from './art/people.ts';

const dad = (animation: string) => silhouette(people.dad, { animation, size: [250, 390] });
const mom = (animation: string) => silhouette(people.mom, { animation, size: [250, 370] });
const bf = (animation: string) => silhouette(people.bf, { animation, size: [380, 400] });
/** The sisters cast shadows of their own colours. */
const white = (animation: string) => silhouette(people.white, { animation, size: [260, 370], colour: '#dfe6f7' });
const black = (animation: string) => silhouette(people.black, { animation, size: [260, 370], colour: '#1c1d29' });

export default {
  'image/birthday': birthday,
  'image/screen': screen,
  'image/visit': visit,
  'image/midnight': midnight,
  'image/cafe': cafe,
  'image/tag': tag,
  'image/proposal': proposal,
  'image/cuffs': cuffs,

  'shadow/dad_1': dad('paishou'),
  'shadow/mom_1': mom('duandangao'),
  'shadow/white_1': white('ganbei'),
  'shadow/black_1': black('zuoshou'),
  'shadow/dad_2': dad('kanpingmu'),
  'shadow/mom_2': mom('kanpingmu'),
  'shadow/white_2': white('huachi'),
  'shadow/black_2': black('jibiji'),
  'shadow/dad_3': dad('zuozhe'),
  'shadow/mom_3': mom('zuozhe'),
  'shadow/white_3': white('jieshao'),
  'shadow/black_3': black('huaiyi'),
  'shadow/bf_3': bf('mogui'),
  'shadow/dad_4': dad('fangshao'),
  'shadow/white_4': white('tingzhe'),
  'shadow/black_4': black('zhuyi'),
  'shadow/white_5': white('zuoshou'),
  'shadow/bf_5': bf('qiuhun'),

  'icon/dad': picture(
    130,
    130,
    <g>
      <Portrait look={father} feels="happy" at={[44, 48]} size={86} ground="#ffe0a3" />
      <Portrait look={mother} feels="happy" at={[86, 84]} size={86} ground="#a9dccf" />
    </g>,
  ),
  'icon/white': picture(130, 130, <Portrait look={inWhite} feels="happy" at={[65, 65]} size={126} ground="#f9b9c6" />),
  'icon/black': picture(130, 130, <Portrait look={inBlack} feels="sly" at={[65, 65]} size={126} ground="#8d93c4" />),
  'icon/bf': picture(130, 130, <Portrait look={suitor} feels="glad" at={[65, 65]} size={126} ground="#ffd36b" />),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
