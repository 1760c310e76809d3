/** What the matching levels are made of: each text on the left belongs to one on the right. A test proves each row. */

/** A column of cards. */
export interface Side {
  txtDes: string[];
  /** Height of the letters. */
  fnotSize: number;
  /** Whether the cards show that they can be heard. */
  hasSoundIcon: 0 | 1;
  /** What is heard of each card; the clips are named by their words. */
  soundFile: string[];
}

export interface PairRow {
  left: Side;
  right: Side;
  /** Said when the pair is joined. */
  overSound: string[];
  /** Said when the left card was joined with another one: why that is wrong, without telling what is right. */
  errorSound: string[];
}

interface Pair {
  left: string;
  right: string;
  /** The left card, aloud. */
  says?: string;
  over?: string;
  why?: string;
}

/** Column by column. */
function rowOf(pairs: Pair[], fnotSize = 40): PairRow {
  const all = (read: (pair: Pair) => string | undefined) => pairs.flatMap(pair => read(pair) ?? []);
  const soundFile = all(({ says }) => says);
  return {
    left: { txtDes: all(({ left }) => left), fnotSize, hasSoundIcon: soundFile.length ? 1 : 0, soundFile },
    right: { txtDes: all(({ right }) => right), fnotSize, hasSoundIcon: 0, soundFile: [] },
    overSound: all(({ over }) => over),
    errorSound: all(({ why }) => why),
  };
}

/** Vegetables, as they are called from the north-east to the far south. */
const market = rowOf([
  {
    left: '苞米',
    right: '玉米',
    says: '大兄弟，给俺整两穗苞米！',
    over: '对喽！烀着吃，老香了！',
    why: '哎呀不是！苞米能爆成花！',
  },
  {
    left: '海椒',
    right: '辣椒',
    says: '老板儿，海椒来一斤嘛！',
    over: '要得！没得它，吃不下饭！',
    why: '错咯！海椒吃了要冒汗！',
  },
  {
    left: '落苏',
    right: '茄子',
    says: '小阿弟，落苏新鲜伐？',
    over: '对呀对呀，油焖最好吃！',
    why: '不对呀，落苏是紫颜色的！',
  },
  {
    left: '倭瓜',
    right: '南瓜',
    says: '劳驾，给我挑个大倭瓜！',
    over: '得嘞！回家熬粥去！',
    why: '您别逗了，倭瓜得抱着走！',
  },
  {
    left: '洋芋',
    right: '马铃薯',
    says: '老板，洋芋咋卖哩？',
    over: '就是它！切丝丝，炒一盘！',
    why: '不是嘛，洋芋是土里刨的！',
  },
  {
    left: '芫荽',
    right: '香菜',
    says: '头家，芫荽给我一把！',
    over: '对啦！撒在汤里，香！',
    why: '不是啦！芫荽有人爱，有人怕！',
  },
  {
    left: '马蹄',
    right: '荸荠',
    says: '靓仔，马蹄几多钱一斤？',
    over: '就是它！又脆又甜！',
    why: '不是啊！马蹄长在水田里！',
  },
  {
    left: '洋柿子',
    right: '西红柿',
    says: '老师儿，洋柿子咋卖？',
    over: '就是这个！撒上白糖，杠赛来！',
    why: '不是这个！洋柿子酸酸甜甜！',
  },
  {
    left: '红苕',
    right: '红薯',
    says: '师傅，红苕么样卖？',
    over: '蛮好！烤得流糖才过瘾！',
    why: '不是唦！红苕一烤，满街都香！',
  },
]);

/** Sayings of two halves: the first is a picture, the second tells what it means. */
const sayings = rowOf([
  { left: '芝麻开花', right: '节节高', says: '芝麻开花……', why: '芝麻的花，一层一层往上开！' },
  { left: '小葱拌豆腐', right: '一清二白', says: '小葱拌豆腐……', why: '葱什么颜色？豆腐什么颜色？' },
  { left: '铁公鸡', right: '一毛不拔', says: '铁公鸡……', why: '铁打的公鸡，你揪得动吗？' },
  { left: '兔子尾巴', right: '长不了', says: '兔子尾巴……', why: '兔子的尾巴，你见过几寸？' },
  { left: '骑驴看唱本', right: '走着瞧', says: '骑驴看唱本……', why: '驴在赶路，人在看书！' },
  { left: '孔夫子搬家', right: '净是书', says: '孔夫子搬家……', why: '夫子搬家，箱子里装什么？' },
  { left: '丈二和尚', right: '摸不着头脑', says: '丈二和尚……', why: '那和尚太高，手往哪儿够？' },
  { left: '黄鼠狼给鸡拜年', right: '没安好心', says: '黄鼠狼给鸡拜年……', why: '黄鼠狼去鸡窝，图个啥？' },
]);

/** One word, and what it means each time. Only the ear tells the cards apart. */
const meanings = rowOf(
  [
    {
      right: '含义',
      says: '这个字，是啥意思？',
      over: '含义！记下了！',
      why: '我是不认得这个字呀！',
    },
    {
      right: '有趣',
      says: '这娃说话，真有意思！',
      over: '有趣！地球人真有趣！',
      why: '我是说，听他说话就想笑！',
    },
    {
      right: '无聊',
      says: '一个人嗑瓜子，没意思…',
      over: '无聊，就嗑瓜子！记下了！',
      why: '没人陪我说话，我才叹气！',
    },
    {
      right: '喜欢',
      says: '小李对小美，有意思！',
      over: '等等！刚才不是有趣吗？',
      why: '小李一见小美，脸就红！',
    },
    {
      right: '抱歉',
      says: '踩你脚了，不好意思！',
      over: '那踩了不说，是好意思？',
      why: '我踩了人家的脚呀！',
    },
    {
      right: '很容易',
      says: '修飞碟？小意思！',
      over: '那快帮我修飞碟！',
      why: '这活儿，我闭着眼都能干！',
    },
    {
      right: '讲义气',
      says: '半夜帮我搬家，够意思！',
      over: '意思，还分够不够？',
      why: '这样的好朋友，哪儿找去！',
    },
    {
      right: '表示心意',
      says: '人家办喜事，你也意思意思！',
      over: '两个意思，包两份红包？',
      why: '红包大小不要紧，人到就好！',
    },
    {
      right: '迹象',
      says: '这天，有点要下雨的意思！',
      over: '天，也有意思？',
      why: '你看那乌云，黑压压的！',
    },
    {
      right: '企图',
      says: '给你块糖，没别的意思！',
      over: '谢谢！糖，我懂！',
      why: '就是块糖，我啥也不图你的！',
    },
  ].map(pair => ({ left: '意思', ...pair })),
);

export const lxccCfg: Record<number, PairRow> = { 3: market, 4: sayings, 6: meanings };

/** Relatives, and what they are called. */
const relatives = rowOf([
  { left: '爸爸的哥哥', right: '伯父', why: '你爸爸见了我，得叫大哥！' },
  { left: '爸爸的姐姐', right: '姑姑', why: '你爸爸小时候，归我管！' },
  { left: '妈妈的弟弟', right: '舅舅', why: '我管你妈妈叫姐！' },
  { left: '妈妈的姐姐', right: '姨妈', why: '我跟你妈妈，是亲姐妹！' },
  { left: '爸爸的妈妈', right: '奶奶', why: '你爸爸是我一手带大的！' },
  { left: '妈妈的爸爸', right: '外公', why: '你妈妈出嫁那天，我哭了！' },
  { left: '叔叔的妻子', right: '婶婶', why: '你叔叔的工资，归我管！' },
  { left: '哥哥的妻子', right: '嫂子', why: '我嫁给你哥哥啦！' },
  { left: '姑姑家的哥哥', right: '表哥', why: '咱俩是亲戚，可不同姓！' },
  { left: '伯父家的姐姐', right: '堂姐', why: '咱俩同姓，一个爷爷！' },
]);

export const lxxcCfg: PairRow[] = [relatives];
