/** In a whisper, up here; rather loud, down there. */
import { spoken } from '#art/sound/lines';

const western = { speaker: 'man', who: 'jiangshi' } as const;
const lady = { speaker: 'ghost', who: 'lady' } as const;

export const lines = spoken('girl', {
  bang: '帮帮我吧',

  // In the bedroom.
  pinzhong: { text: '你搞错物种了吧，我是西方的', ...western },
  youxi: { text: '你搞错游戏了吧？', ...western },
  huilail: { text: '哎，我又回来了', ...western },
  zhenxiang: { text: '哎呀妈呀，真香', ...western },
  wenwen: { text: '有股味儿……是人，还是脚？', ...western },
  santian: '这袜子穿了三天了……它们闻得到吗？',
  menkai: '它们走了！可门还大开着……',
  paoba: '门关好了，趁现在快跑！',
  dazhe: '它们就堵在门口！',
  fu: '嘘……它们头上的符，千万别碰！',
  guizi: '别晃柜子！我还在上面呢……',
  qilou: '这可是七楼，跳不得！',
  o: { text: '呕……这蒜太冲了！', pose: 'outu' },
  dasuan: '大蒜？挂到门口试试……',
  wandou: '种到门口，能挡住它们吗？',
  jijiao: '嘘！别在这儿响，扔给它们！',
  rou: '肉往门口扔，别扔我这儿！',

  // In the bathroom.
  xinqing: '我现在没心情',
  zhenhaokan: { text: '哎呀，真好看，给我姐妹炫耀去', ...lady, pose: 'daiji02' },
  lianzili: '帘子先别拉，里面坐着一位呢！',
  shoushi: { text: '人家正缺件首饰呢，别惹我！', ...lady },
  danxiao: { text: '我胆子小，就看看，别敲玻璃……', speaker: 'youth', who: 'peeper' },
  qiangbao: { text: '这墙真薄，再敲一下我就过来啦！', speaker: 'man', who: 'neighbour' },
  bugan: '它们都盯着，我哪敢上厕所！',
  youzhi: '总算没人看了……有纸吗？',
  buxian: '他不走，涂黑了我也怕！',
  zhitaibao: '纸一捅就破……留着有别的用！',
  heiqi: '把窗户涂黑，就看不见我啦！',
  gangban: '墙上那个大洞，快堵上！',
  huangguan: '我不要，送给爱美的吧！',
  chuizi: '吓唬胆小的那个就行！',
  xiexie: { text: '谢谢……终于能安心上厕所了！', who: 'behindCurtain' },
});
