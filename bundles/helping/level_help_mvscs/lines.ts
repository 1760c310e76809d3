/** Everybody has an excuse, and she has no time. */
import { spoken } from '#art/sound/lines';

const glad = { pose: 'gaoxing' } as const;
const refusing = { pose: 'jujue' } as const;
const repairer = { speaker: 'man', who: 'repairer' } as const;
const seated = { pose: 'zuoshuo' } as const;

export const lines = spoken('girl', {
  biebuzh: '我快憋不住了',

  // The way to the toilet.
  waimainyour: '外面好像有人',
  zhanglang: '有蟑螂，我不敢上',
  taizangle: '马桶太脏了',
  zhanzhe: '它看报纸看了半个钟头，谁去拍它一下！',
  louqi: '这猪漏气，全喷马桶上了！快找个塞子！',
  guai: { text: '总算安静了，好乖的气球！', ...glad },
  baoguan: { text: '水管爆了！别堵别捅，把皮搋子给我！', ...repairer },
  biedaraowo: { text: '别打扰我，正在修厕所呢', ...repairer },
  xiuhao: { text: '修好啦，想冲几次冲几次！', pose: 'matong02', ...repairer },
  baozhi: '掉下来的报纸，正好挡窗户！',
  feng: '猪吹的风好大，快用胶带粘住报纸！',
  zhanzhu: { text: '这下谁也看不见了！', ...glad },
  pai: { text: '蟑螂没啦，你真勇敢！', ...glad },
  shua: { text: '亮得能照镜子！', ...glad },
  diban: '地上黏糊糊的，找个刷子刷刷吧',
  tingyong: '那个停用好几年了',

  // Herself.
  buxiangshuaya: { text: '我现在还不想刷牙', ...refusing },
  taoyan: { text: '讨厌！等人家先上完厕所', ...refusing },
  buhuixiu: { text: '我不会修', ...refusing },
  bangwonazhe: '你先帮我拿着',
  kanzhe: { text: '有人看着人家不好意思', ...seated },
  weisz: { text: '没有纸我怎么上', ...seated },
  duolai: { text: '纸嘛，多多益善！', ...seated },
  laibuji: { text: '完了完了，来不及了！', pose: 'daiji02' },
  meiwanle: { text: '它拉个没完，轮不到我了！', pose: 'daiji02' },
  shufu: { text: '呼——我又活过来了！', ...seated },

  // Props in the wrong place.
  jiaodai: '胶带能粘纸，粘不住别的',
  lianzi: '浴帘等我坐下了再拉！',
  bazhang: '巴掌要拍在该拍的人身上！',
  saizi: '谁漏气就塞谁！',
  chuizi: '这里一锤子下去，可要出大事！',
  caozhi: '纸等我坐下了再给我',
  chuozi: '皮搋子要给会修的人用',
  cha: '这茶谁喝谁跑厕所，快拿走！',
  paizi: '蟑螂在地上呢！',
  yashua: '这牙刷，刷地正合适',
  zangshua: '刷过地的牙刷，别再碰别的啦！',
});
