/** Who is made for whom, and what turns somebody into somebody else. */
import type { SpokenLine } from '#kit';
import type { Guest } from './art/people.ts';
import { lines } from './lines.ts';

export const passers = {
  daiji02: '长发姑娘',
  daiji04: '短发大姐',
  daiji06: '小伙子',
  daiji05: '丞相',
  daiji01: '牡丹美人',
  daiji03: '新娘子',
  daiji07: '取经师父',
  daiji08: '持戟猛将',
  daiji09: '披风将军',
};
export type Look = keyof typeof passers;

/** One after the other, at a tap. */
export const baseLooks: readonly Look[] = ['daiji02', 'daiji04', 'daiji06', 'daiji05'];

/** By the thing that is put on. */
export const changes: Record<string, Partial<Record<Look, Look>>> = {
  strap: { daiji06: 'daiji07', daiji07: 'daiji09' },
  hua: { daiji02: 'daiji01' },
  gun: { daiji06: 'daiji08' },
  Headscarf: { daiji02: 'daiji03' },
};

type Refusals = Record<'lady' | 'gent', SpokenLine>;

/** What is said to a thing that does not make anybody else of them. */
export const misfits: Record<string, Refusals> = {
  strap: { lady: lines.huangchou, gent: lines.guanfu },
  hua: { lady: lines.daihua, gent: lines.nanren },
  gun: { lady: lines.taichen, gent: lines.dongzui },
  Headscarf: { lady: lines.jiaren, gent: lines.gaitou },
};

/** By those who wear something already. */
export const enough: Refusals = { lady: lines.zhengmei, gent: lines.gouhao };

interface Pairing {
  /** What the guest does about it. */
  pose: string;
  says?: SpokenLine;
  isRomantic?: true;
  /** Done once after it was said, before the guest is glad. */
  first?: string;
}

interface Visitor {
  name: Guest;
  title: string;
  /** At the door. */
  pose: string;
  greets: SpokenLine;
  refuses: SpokenLine;
  /** To a look that is almost the right one. */
  regrets?: Partial<Record<Look, SpokenLine>>;
  answers: Partial<Record<Look, Pairing>>;
}

/** In the order in which they come to the door. */
export const visitors: readonly Visitor[] = [
  {
    name: 'libai',
    title: '李白',
    pose: 'daiji01',
    greets: lines.hejiu,
    refuses: lines.bushi_libai,
    regrets: { daiji03: lines.xiniang },
    answers: {
      daiji02: { pose: 'daiji02', says: lines.zunzhong },
      daiji01: { pose: 'daiji03', says: lines.qingpingyue, isRomantic: true },
    },
  },
  {
    name: 'diaochan',
    title: '貂蝉',
    pose: 'daiji01',
    greets: lines.kanshenmekan,
    refuses: lines.bushi_diaochan,
    answers: {
      daiji09: { pose: 'daiji03', says: lines.shuai },
      daiji08: { pose: 'daiji02', says: lines.diaochan, isRomantic: true },
    },
  },
  {
    name: 'dasheng',
    title: '大圣',
    pose: 'daiji04',
    greets: lines.tiaochulai,
    refuses: lines.bushi_dasheng,
    regrets: { daiji09: lines.liangceng },
    answers: {
      daiji07: { pose: 'daiji01', says: lines.fansile, first: 'jingli' },
      daiji03: { pose: 'daiji03', says: lines.aiqing, isRomantic: true },
    },
  },
  {
    name: 'xiaoqiao',
    title: '小乔',
    pose: 'daiji01',
    greets: lines.jiangjiang,
    refuses: lines.bushi_xiaoqiao,
    answers: { daiji05: { pose: 'daiji02', says: lines.sheidonga } },
  },
  {
    name: 'gaoqiqiang',
    title: '鱼老板',
    pose: 'daiji02',
    greets: lines.maiyuma,
    refuses: lines.bushi_gaoqiqiang,
    answers: { daiji04: { pose: 'daiji01', says: lines.cuole } },
  },
  {
    name: 'caiwenji',
    title: '蔡文姬',
    pose: 'daiji01',
    greets: lines.caiwenji,
    refuses: lines.bushi_caiwenji,
    answers: { daiji05: { pose: 'daiji02', says: lines.huijia } },
  },
];
