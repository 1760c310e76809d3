import { far, type Look, type Picture, Portrait, picture, type SkeletonSource, silhouette } from '#art';
import { briefcase, company, contract, meals, plant, report } from './art/company.tsx';
import { bagOpen, bagShut, cats, changed, heels, market, table } from './art/market.tsx';
import {
  cheering,
  clock,
  lyrics,
  mirror,
  mirrorWithEyes,
  pane,
  parking,
  ride,
  seat,
  skirt,
  stage,
  suffering,
} from './art/night.tsx';
import { diary, results, scheme } from './art/papers.tsx';
import { boss, friend, people, star, witch } from './art/people.ts';

const shadow = (who: keyof typeof people, animation: string) =>
  silhouette(people[who], { animation, size: [300, 410] });

const face = (look: Look, ground: string) =>
  picture(130, 130, <Portrait look={look} feels="stand" at={[65, 65]} size={126} ground={ground} />);

export default {
  'image/market': far(market),
  'image/company': company,
  'image/parking': far(parking),
  'image/ride': far(ride),
  'image/stage': stage,

  'image/table': table,
  'image/cats': cats,
  'image/heels': heels,
  'image/bag-shut': bagShut,
  'image/bag-open': bagOpen,
  'image/changed': changed,
  'image/plant': plant,
  'image/meals': meals,
  'image/report': report,
  'image/contract': contract,
  'image/briefcase': briefcase,
  'image/pane': pane,
  'image/seat': seat,
  'image/skirt': skirt,
  'image/clock': clock,
  'image/lyrics': lyrics,
  'image/mirror': mirror,
  'image/mirror-with-eyes': mirrorWithEyes,
  'image/cheering': cheering,
  'image/suffering': suffering,

  'image/diary': diary,
  'image/results': results,
  'image/scheme': scheme,

  'shadow/guimi_1': shadow('friend', 'xianmu'),
  'shadow/nuzhu_1': shadow('star', 'haiqi'),
  'shadow/wushi_1': shadow('witch', 'zhaoshou'),
  'shadow/guimi_2': shadow('friend', 'qianming'),
  'shadow/nuzhu_2': shadow('star', 'tuiyanjing'),
  'shadow/laoban_2': shadow('boss', 'dihetong'),
  'shadow/guimi_3': shadow('friend', 'tuiyanjing'),
  'shadow/nuzhu_3': shadow('star', 'hengge'),

  'icon/guimi': face(friend, '#c2d4f4'),
  'icon/nuzhu': face(star, '#ffd0d6'),
  'icon/wushi': face(witch, '#c9f0b8'),
  'icon/laoban': face(boss, '#ffe0a8'),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
