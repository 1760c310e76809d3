/** A girl who has nothing but a pig, and would not give it away for anything. */
import { spoken } from '#art/sound/lines';

const glad = { pose: 'gaoxing' } as const;
const refusing = { pose: 'jujue' } as const;

export const lines = spoken('girl', {
  kaichang: { text: '茅坑喷上天了，我的猪下不来啦！', pose: 'jingxia' },

  // What she would like.
  e: '我好饿',
  zhue: '我的猪也好饿',
  du: '快把茅坑堵上，猪猪下不来！',
  shigao: '腿早就好了，石膏里好痒！',
  leng: '猪猪冻得直抖，想泡热水澡',
  nibu: '地上都是泥，猪猪最爱扫地了',
  feng: '窗户破了，风直往里灌',
  huo: '生堆火就暖和了',
  bao: '困了……想抱着猪猪睡',

  // Food.
  haochi: { text: '好吃', ...glad },
  mogu: { text: '烤一烤更香，不过现在也好吃！', ...glad },
  baole: { text: '吃饱啦，留给明天', ...refusing },
  ni: '蘑菇上全是泥，擦干净才能吃',
  ganjing: '擦干净啦，给我尝尝！',
  xiaomogu: '这两朵还小，让它们长长',
  tainai: { text: '我好像看到了我太奶', pose: 'Idle_yun', seconds: 2.5 },
  exin: { text: '好恶心不吃', ...refusing },
  zuidiao: '它嘴刁，只爱吃烤蚊子',
  wenzi: '蚊子这么肥，拿盘子一扣一个准',
  xiankao: '生的不吃，先放火上烤烤',

  // The hut.
  dingzhu: { text: '不漏风啦！', ...glad },
  duzhu: { text: '堵住啦！猪猪快过来！', ...glad },
  diaole: '没有钉子，一吹就掉！',
  chongzou: '水太猛，得用重的东西压住！',
  nuanhuo: { text: '火生起来啦，真暖和！', ...glad },
  saodi: { text: '扫得真干净，猪猪真棒！', ...glad },
  paozao: { text: '看它美得，都哼上歌了！', ...glad },
  xiang: { text: '它吃得比我还香！', ...glad },
  chuizou: '布挡不住风呀！',
  shui: { text: '哎哟！谁扔的石头？还给你！', speaker: 'man', who: 'outside' },
  kaozhu: '架子上只烤蚊子，不许烤猪！',
  pengti: '猪猪一打喷嚏，火就灭了',
  ruanhuo: '稻草软乎乎的，塞被子里一定暖和',

  // Herself.
  chai: { text: '终于拆了！腿好轻呀！', ...glad },
  budong: { text: '不想动', ...refusing },
  qiao: { text: '腿已经好了，别敲啦！', ...refusing },
  buzhun: { text: '不准动我的猪猪', pose: 'Idle_fn' },
  kun: { text: '有点想睡觉', pose: 'Idle_kun' },
  meikun: '还不困，再收拾收拾屋子吧',
  beibao: { text: '被子薄睡不着', pose: 'shuijiao' },
  wanan: { text: '猪猪……晚安……', pose: 'shuijiao' },

  // Props in the wrong place.
  maojin: '毛巾嘛，擦擦要吃的东西',
  chuizi: '别乱敲，屋子会塌的！',
  shitou: '石头沉，压得住东西',
  huochai: '火柴只剩几根，拿去点柴火',
  zaopen: '猪猪从马桶上下来再洗澡',
  panzi: '拿盘子扣蚊子去！',
  saozhou: '让猪猪来扫，它最在行',
  muban: '木板得钉上才牢',
  beizi: '等我躺下盖好，再往里塞稻草！',
});
