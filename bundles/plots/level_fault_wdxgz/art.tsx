import { type Look, type Picture, Portrait, picture, type SkeletonSource, silhouette } from '#art';
import { booklet, campus, coolBox, lunchBox } from './art/campus.tsx';
import { apron, barrel, crewList, harbour, steam } from './art/harbour.tsx';
import { home, offer, phoneOnStool, suitcase } from './art/home.tsx';
import { station } from './art/ice.tsx';
import { desk, letter, office, screen } from './art/office.tsx';
import { application, calls, certificate, chat, contract, news } from './art/papers.tsx';
import { captain, elder, mother, people, younger } from './art/people.ts';

const shadow = (who: keyof typeof people, animation: string, skin?: string) =>
  silhouette(people[who], { animation, skin, size: [300, 410] });

const face = (look: Look, ground: string) =>
  picture(130, 130, <Portrait look={look} feels="stand" at={[65, 65]} size={126} ground={ground} />);

export default {
  'image/campus': campus,
  'image/home': home,
  'image/office': office,
  'image/harbour': harbour,
  'image/station': station,

  'image/cool-box': coolBox,
  'image/lunch-box': lunchBox,
  'image/booklet': booklet,
  'image/offer': offer,
  'image/suitcase': suitcase,
  'image/phone': phoneOnStool,
  'image/screen': screen,
  'image/letter': letter,
  'image/desk': desk,
  'image/steam': steam,
  'image/apron': apron,
  'image/barrel': barrel,
  'image/crew-list': crewList,

  'image/certificate': certificate,
  'image/contract': contract,
  'image/chat': chat,
  'image/application': application,
  'image/calls': calls,
  'image/news': news,

  'shadow/jiejie_1': shadow('elder', 'kandaxiao'),
  'shadow/meimei_1': shadow('younger', 'biye', 'graduate'),
  'shadow/nanzhu_1': shadow('captain', 'guizhe'),
  'shadow/jiejie_2': shadow('elder', 'baoshou'),
  'shadow/mom_2': shadow('mother', 'kangdong'),
  'shadow/meimei_2': shadow('younger', 'shoushi'),
  'shadow/meimei_3': shadow('younger', 'zhangwang'),
  'shadow/jiejie_3': shadow('elder', 'kandaxiao'),
  'shadow/nanzhu_3': shadow('captain', 'chuihan'),
  'shadow/meimei_4': shadow('younger', 'huishou', 'polar'),
  'shadow/jiejie_4': shadow('elder', 'dadianhua'),
  'shadow/nanzhu_4': shadow('captain', 'jingli'),

  'icon/jiejie': face(elder, '#d8c2f4'),
  'icon/meimei': face(younger, '#ffd0d6'),
  'icon/nanzhu': face(captain, '#ffe0a8'),
  'icon/mom': face(mother, '#a8e6d4'),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
