import { spoken } from '#art/sound/lines';

const afraid = { pose: 'haipa_shuohua' } as const;

export const lines = spoken('girl', {
  'jhxw_我好害怕，快救救我': { text: '我好害怕，快救救我！', ...afraid },
  'jhxw_啊~': { text: '啊——！', pose: 'jingxia' },
  'jhxw_别给我，快给他呀': { text: '别给我，快给他呀！', ...afraid },
  jhxw_啊好痛: { text: '啊，好痛！', ...afraid },
  'jhxw_就这，不痛不痒': { text: '就这？不痛不痒！', speaker: 'boss', who: 'xxg' },
  jhxw_女鬼说话: { text: '敲什么敲？我正化妆呢！', speaker: 'ghost', who: 'jing' },
  'jhxw_哪来的小鬼，休得放肆': { text: '哪来的小鬼，休得放肆！', speaker: 'boy', who: 'xjs' },

  // What she is most afraid of just now.
  chuanghu: { text: '窗外有蝙蝠！桃木能辟邪，快挡上！', ...afraid },
  dinglao: { text: '钉牢了！可别再敲它！', ...afraid },
  men: { text: '门那边有动静……贴点狗血剧本，谁都受不了！', ...afraid },
  guancai: { text: '棺材在抖！快用墨斗弹线，把它封住！', ...afraid },
  shou: { text: '僵尸的手！他们最怕糯米了！', ...afraid },
  xixuegui: { text: '是吸血鬼！他怕银的……也怕臭脚！', ...afraid },
  xiezi: { text: '我三天没脱鞋了……往下一拽，熏跑他！', ...afraid },
  dianshi: { text: '她从电视里爬出来了！把电视砸了！', ...afraid },
  jingzi: { text: '镜子里那个……不是我！贴张符吧！', ...afraid },
  shouyinji: { text: '总算安静了……放首歌壮壮胆吧', ...afraid },

  // How it could come to this.
  zachuang: { text: '窗户砸开了……他们全都看着我！', pose: 'jingxia' },
  fangchu: { text: '你怎么把他放出来了！', pose: 'jingxia' },
  meiren: { text: '没人帮我……我不行了……', pose: 'jingxia' },

  // Props in the wrong place.
  yinjian: { text: '银剑？那是对付吸血鬼的！', ...afraid },
  fuzhi: { text: '符纸只有一张，贴给最难缠的！', ...afraid },
  chuizi: { text: '别乱砸！窗户和棺材砸开就完了！', ...afraid },
  taomu: { text: '桃木是用来挡窗户的！', ...afraid },
  nuomi: { text: '糯米是给僵尸准备的！', ...afraid },
  taidun: { text: '电影里是削尖了扎他……这截太钝了！', ...afraid },
  gouxue: { text: '太狗血了……只配贴在门上！', ...afraid },
  modou: { text: '墨斗弹的线，能封住棺材！', ...afraid },
  cidai: { text: '现在哪有心情听歌呀！', ...afraid },

  ge1: { text: '嘟噜噜，嘟噜噜，鬼也爱跳舞', speaker: 'child', who: 'syj' },
  ge2: { text: '嘟噜噜，嘟噜噜，谁也不许哭', speaker: 'child', who: 'syj' },
  zaofang: { text: '早放这首歌，谁还砸墙呀！', speaker: 'boss', who: 'xxg', pose: 'tiaowu' },
});
