import { spoken } from '#art/sound/lines';
import { type Clues, remarkedBy } from '#kit';

export const lines = spoken('man', {
  me1: { text: '天呐，你怎么又拆家了！', pose: 'jingxia' },
  me7: '还是请大学生来遛狗吧',
  feipan: '飞盘上全是灰，先找块布擦擦。',
  shafa: '沙发也没逃过……',
  zhaopian: '那把粉伞，还是我送她的。',
  // The first visitor.
  me8: '这也太快了吧，大学生就是闲',
  npc1_1: { text: '是这儿需要遛狗吗？', speaker: 'youth' },
  koudai: '口袋里露出一角……往上抽出来看看。',
  npc1_7: { text: '让我遛遛吧，我最喜欢小动物了', speaker: 'youth' },
  npc1_8: { text: '你人还怪好的嘞', speaker: 'youth' },
  npc1_9: { text: '唉，真是遗憾', speaker: 'youth' },
  // The second.
  me9: '大晚上的，是有贼吗？',
  npc2_1: { text: '正准备敲门呢，听说这儿招人遛狗？', speaker: 'boy' },
  npc2_7: { text: '你看狗狗也这么喜欢我，给我遛吧', speaker: 'boy' },
  npc2_8: { text: '宝仔，快跟我走吧', speaker: 'boy', pose: 'idle02' },
  me10: '奇怪，这个男生怎么知道我家狗的名字？',
  me11: '小美，果然是你大半夜回来偷狗了！',
  npc2_9: { text: '糟糕，被识破了！', speaker: 'girl', who: 'boy', pose: 'kouzhao' },
  // The third.
  me12: '谁大清早就来敲门啊',
  npc3_1: { text: '狗狗在哪呢？', speaker: 'aunt' },
  kongtiao: '空调开得这么冷，她才裹得这么严实。',
  npc3_3: { text: '空调坏了吧，热出汗了', speaker: 'aunt' },
  qizhi: '好家伙，气质大变啊',
  npc3_8: { text: '快把狗狗交给我吧', speaker: 'aunt' },
  npc3_9: { text: '狗狗我就带走了！', speaker: 'aunt' },
  me13: '唉，我还是自己遛狗吧',
  // In the park.
  yiqiliu: { text: '那个……能一起遛吗？', speaker: 'girl', who: 'xiaomei' },
});

export const inFlat = remarkedBy('man', {
  1: { name: '爱狗宝仔', remark: '和女友分手前一起养的', clip: 'me2' },
  2: { name: '前任抱枕', remark: '正好趁着咬烂了扔掉', clip: 'me3' },
  3: { name: '狗狗飞盘', remark: '唉，都怨我加班太多', clip: 'me4', revealedBy: 'flyingNormal', early: lines.feipan },
  4: { name: '招人遛狗', remark: '加班太多，只能出此下策', clip: 'me5' },
  5: { name: '一堆狗粮', remark: '前任每次囤货都买一大堆', clip: 'me6' },
});

export const onStudent: Clues = remarkedBy('youth', {
  6: {
    name: '学生证？',
    thought: '怎么都这么破了',
    remark: '这是我的学生证，可以押给你',
    clip: 'npc1_2',
    revealedBy: 'xsz',
    early: lines.koudai,
  },
  7: {
    name: '狗肉火锅',
    thought: '狗狗那么可爱，怎么能吃狗狗！',
    remark: '不是我搜的，是大数据自动推荐的！',
    clip: 'npc1_3',
    closeUp: 'hotpotView',
  },
  8: { name: '红色污渍', thought: '这颜色感觉是更吓人的东西！', remark: '之前用腋下夹西瓜，给弄脏了', clip: 'npc1_4' },
  9: { name: '手被抓伤', thought: '感觉动物并不亲他啊……', remark: '来的路上摸猫被抓了', clip: 'npc1_5' },
  10: { name: '腰间麻绳', thought: '怎么感觉像绑狗的？', remark: '我是攀登部的体育生', clip: 'npc1_6' },
});

export const onNightGuest: Clues = remarkedBy('boy', {
  11: { name: '一缕长发', thought: '和前任的发色好像', remark: '这只是个挑染', clip: 'npc2_2' },
  12: { name: '粉嫩的伞', thought: '像是女生的伞', remark: '我喜欢用粉伞，这是多巴胺穿搭', clip: 'npc2_3' },
  13: { name: '车钥匙？', thought: '刚才的声音，难道是……', remark: '这是我电瓶车的钥匙', clip: 'npc2_4' },
  14: { name: '以示亲热', thought: '我家狗子从来不亲生人', remark: '哎呀，你家狗狗好喜欢我', clip: 'npc2_5' },
  15: { name: '戴着口罩', thought: '敢不敢摘下来看看', remark: '我比较注意卫生防护', clip: 'npc2_6' },
});

const underCoat = { revealedBy: 'hot', early: lines.kongtiao };

export const onLady: Clues = remarkedBy('aunt', {
  16: { name: '是胎记？', thought: '这是被狗咬的吧', remark: '这是我的胎记', clip: 'npc3_2' },
  17: {
    name: '面容沧桑',
    thought: '脸有些欠缺保养啊……',
    remark: '这是健康的小麦色肌肤！女大学生独有！',
    clip: 'npc3_4',
    ...underCoat,
  },
  18: { name: '狗肉排档', thought: '我去！来者不善啊！', remark: '我在这勤工俭学', clip: 'npc3_5', ...underCoat },
  19: {
    name: '水彩颜料',
    thought: '这难道不是？！',
    remark: '我是美术生，这些是水彩颜料',
    clip: 'npc3_6',
    ...underCoat,
  },
  20: { name: '腰间喷枪', thought: '怎么像是能喷火的？', remark: '这是烤漆用的喷枪', clip: 'npc3_7', ...underCoat },
});

export const fails = {
  tired: '体育生强大的体力，把你的狗遛趴下了',
  happy: '事后你知道，当晚来的是前女友，她和你的狗狗幸福地生活在了一起',
  gone: '女子带走了你的狗，从此你的狗狗不知所终',
};
