/** The cabin boy tells it: one sentence for each scene, by its name. What the others say stands beside it. */
import { spoken } from '#art/sound/lines';

const cook = { speaker: 'woman', who: 'nv' } as const;
const captain = { speaker: 'boss', who: 'nan' } as const;

export const lines = spoken('boy', {
  qtqs_k1: '一把钥匙掉进深海，被一条贪吃的鱼吞了。',
  qtqs_k2: { pose: 'jingxi', text: '我们的潜艇正要回家，一头打瞌睡的鲸鱼撞了过来！' },
  qtqs_k3: { pose: 'chou', text: '潜艇沉到了海底。想上去，得用钥匙打开上浮阀。' },
  yaoshi: { ...captain, pose: 'zhao', text: '钥匙？呃……好像掉海里了。' },

  qtqs_s1: '第三天，罐头全不见了。阿香和船长吵了起来。',
  dingdang: { ...cook, pose: 'chaojia', text: '船长，你的肚子怎么叮当响？' },
  haishui: { ...captain, pose: 'xinxu', text: '我……我海水喝多了！' },

  qtqs_s2: '我把他们拉开了。船长笑得特别开心。',
  buti: { ...captain, pose: '04_hy_02', text: '好孩子！罐头的事，谁也别再提！' },
  qtqs_s18: { pose: 'jingxi', text: '我没拦。阿香抄起鱼叉，冲了过去！' },
  huotui: { ...cook, pose: '04_idle_2', text: '果然！肚子是假的，火腿是真的！' },

  qtqs_s3: '吃的很快又没了。半夜，我在管子后面摸到一大块肉！',

  qtqs_s4: '我一个人吃光了肉，忘了擦嘴。',
  rouxiang: { ...cook, pose: '06_nv_02', text: '奇怪，怎么有股肉香？' },
  qtqs_s5: { pose: 'jingxi', text: '没人理我了。半夜，储藏室里传来呼噜呼噜的声音。' },
  qtqs_s6: '是船长！他抱着空罐头，睡得正香。',
  qtqs_s7: { pose: 'chou', text: '谁也不信谁了。没人看见，窗外有条鱼叼着什么。' },
  qtqs_s13: { pose: 'xinxu', text: '第二天，阿香在我枕头底下，翻出了一根骨头。' },
  yigeren: { ...cook, pose: 'chaojia', text: '你一个人，全吃了？' },
  qtqs_s21: { pose: 'chou', text: '从那天起，再也没有人跟我说话。' },

  qtqs_s8: '肉分着吃，真香！可是第二天，大家又饿了。',
  xingxing: { ...cook, pose: '06_nv_03', text: '我看见好多星星……是饼干做的。' },
  binggan: '我口袋里，还有最后三块饼干。',

  qtqs_s9: '三块饼干，一人一块。',
  xiexie: { ...cook, text: '谢谢你。下次我请！' },
  qtqs_s10: { pose: 'xia', text: '船长指着我的口袋。他们看我，像在看一只烤鸡。' },
  jiushita: { ...captain, pose: 'bijin', text: '藏罐头的人，肯定就是他！' },

  qtqs_s11: { pose: 'xinxu', text: '我说什么也没有。口袋却沙沙响了一声。' },
  shasha: { ...captain, pose: '09_nan7', text: '你口袋里，是什么在响？' },
  qtqs_s12: { pose: 'xia', text: '墙上，斧头的影子慢慢举了起来……' },
  qtqs_s20: { pose: 'xia', text: '饼干掉了出来。他们一步一步走过来！' },
  qtqs_s14: { pose: 'chou', text: '咔嚓！饼干全踩碎了，谁也没吃着。' },

  qtqs_s15: '阿香钓到一条鱼，烤糊了。她自己先咬了一口。',
  geya: { ...cook, pose: 'gei', text: '能吃！就是……有点硌牙。' },
  qtqs_s19: '咯嘣！鱼肚子里有一把钥匙！他们都凑了过来。',
  yaodao: { ...cook, pose: 'bijin', text: '你咬到什么了？' },
  qtqs_s16: '我们三个一起拧开上浮阀。天亮了！',
  huoguo: { ...cook, pose: 'kaixin', text: '回家！吃火锅！' },
  qtqs_s17: { pose: 'xia', text: '我悄悄拧开了上浮阀。一回头，他们背着手，对我笑……' },
  shengri: { ...cook, pose: 'kaixin', text: '生日快乐！就等你来切蛋糕！' },
});
