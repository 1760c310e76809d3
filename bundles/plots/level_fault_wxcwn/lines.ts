/** Two friends, each of whom would like to be the other. */
import { spoken } from '#art/sound/lines';

const friend = { speaker: 'woman', who: 'guimi' } as const;
const witch = { speaker: 'oldWoman', who: 'wushi' } as const;

export const lines = spoken('girl', {
  difang: { who: 'nuzhu', text: '这是什么地方？蜡烛是绿的！' },
  jueding: { ...witch, text: '换一天人生，换，还是不换？' },
  bao: { who: 'nuzhu', text: '我的包？往上掀，才打得开。' },
  yanjing: { who: 'nuzhu', pose: 'zhaoyanjing', text: '咦？我的眼镜呢？' },
  lanjiao: { ...friend, pose: 'deyi', text: '太好了！明天不用五点起床练歌了！' },
  zhe: { ...friend, pose: 'youyu', text: '这……我们还是回家吧。' },
  a: { speaker: 'child', who: 'cat', text: '喵？！喵喵喵！' },

  xiao: { who: 'nuzhu', pose: 'touxiao', text: '嘿嘿，当明星真好玩！' },

  baobei: { who: 'nuzhu', text: '宝贝，该我上台啦！' },
  xiangxin: { ...friend, text: '相信我，我才是苏苏！我们换了身体！' },

  kong: { ...witch, pose: 'kaichehua', text: '坐稳啦，小姑娘。' },
  zheci: { ...witch, pose: 'kaichehua', text: '这次，只送会唱歌的人。' },
  xinwen: { speaker: 'host', who: 'host', text: '颁奖礼直播，压轴歌手登场！' },

  songgeini: { who: 'nuzhu', pose: 'changge', text: '这首歌送给你：你不用成为我。' },
  jitui: { ...friend, pose: 'gandong', text: '呜……下台请你吃鸡腿！' },

  paodiao: { ...friend, pose: 'paodiao', text: '啊——呃——歌词呢？' },
  riluo: { ...friend, pose: 'youyu', text: '太阳下山，我们早就换回来了……' },
});
