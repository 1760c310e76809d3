/**
 * Five old friends, one letter, and tea. Who pours it has small feet, a bow, and uses her left hand; all of that is there
 * from the first picture on.
 */
import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

const ajie = { speaker: 'boy', who: 'ajie' } as const;
const xiaobai = { speaker: 'woman', who: 'xiaobai' } as const;
const chen = { speaker: 'man', who: 'chen' } as const;
const dingding = { speaker: 'child', who: 'dingding' } as const;
const laoe = { speaker: 'boss', who: 'laoe' } as const;

export const lines = spoken('girl', {
  dh_0_0: { ...ajie, text: '信是谁寄的？老周人呢？' },
  dh_0_1: { ...laoe, text: '十年前的事，提它干什么！' },
  dh_0_2: { ...dingding, text: '小雨……到今天都没找到。' },
  dh_0_3: { ...chen, text: '丁丁泡了茶，喝完都去睡吧。' },

  dh_1_0: { ...xiaobai, text: '老周怎么都叫不醒！有人害他！' },

  dh_2_0: { ...ajie, text: '大门锁着，凶手就在我们中间！' },
  dh_2_1: { ...laoe, text: '都看我干什么？不是我！' },
  dh_2_2: { ...dingding, text: '那就投票吧。' },

  cha: { ...dingding, text: '茶还热着呢，谁要添？' },

  dh_3_0: { ...ajie, text: '小白也叫不醒了！可老鄂还锁着呀！' },

  dh_4_0: { ...chen, text: '老鄂是冤枉的。凶手在我们三个里。' },
  dh_4_1: { ...ajie, text: '我可什么都没干！' },
  dh_4_2: { ...dingding, text: '再喝杯茶，慢慢想？' },

  dh_5_0: { ...dingding, text: '又投错啦。' },
  dh_5_1: { ...dingding, text: '用左手倒茶的人，是谁呀？' },
  end_dh: { ...dingding, text: '来，轮到你喝茶了。' },
});

/** What each scene begins with. */
export const openings = [
  [lines.dh_0_0],
  [lines.dh_1_0],
  [lines.dh_2_0, lines.dh_2_1, lines.dh_2_2],
  [lines.dh_3_0],
  [lines.dh_4_0, lines.dh_4_1, lines.dh_4_2],
] as const;

export const goals = [
  '找到这次聚会的目的',
  '找到凶手留下的线索',
  '找到可疑点投选出凶手',
  '找出凶手留下的线索',
  '找到可疑点投选出凶手',
  '找到可疑点投选出凶手',
] as const;

/** By scene. */
export const clues: readonly Clues[] = [
  {
    1: { name: '信', closeUp: 'xf_view', remark: '老周要说出小雨的事！' },
    2: { name: '旧报纸', closeUp: 'bz_view', remark: '十年前，小雨就在这儿不见了。' },
  },
  {
    3: { name: '茶杯', remark: '杯柄朝着左手。茶里有药味！' },
    4: { name: '湿脚印', remark: '好小的脚！' },
    5: { name: '粉色丝线', remark: '门把上勾着一根粉色的线。' },
    6: { name: '停住的钟', remark: '十二点整，那时谁没睡？' },
    7: { name: '旧合影', remark: '小雨身边的人，被撕掉了。' },
  },
  {
    8: { name: '湿雨伞', remark: '阿杰的伞是湿的，他出去过。' },
    9: { name: '药瓶', remark: '陈医生的安眠药，少了半瓶！' },
    10: { name: '借条', remark: '老鄂欠老周五十万！' },
    11: { name: '蝴蝶结', remark: '丁丁的粉色蝴蝶结，勾了线？' },
  },
  {
    12: { name: '酒窖钥匙', remark: '钥匙还在，老鄂没出来过。' },
    13: { name: '茶壶', remark: '又是茶！' },
    14: { name: '小脚印', remark: '同一双小脚，又来过。' },
    15: { name: '蝴蝶结', remark: '这个蝴蝶结，我见过！' },
    16: { name: '手机', closeUp: 'sj_view', remark: '小雨有个妹妹，是左撇子！' },
  },
  {
    17: { name: '右手', remark: '阿杰用右手拿手机。' },
    18: { name: '大皮鞋', remark: '陈医生的脚，四十四码。' },
    19: { name: '左手', remark: '丁丁倒茶，用的是左手！' },
    20: { name: '头发', remark: '丁丁的蝴蝶结不见了！' },
  },
];

export const truth = ['丁丁是小雨的妹妹，茶里只是安眠药', '老周说了实话，小雨有消息了'];
