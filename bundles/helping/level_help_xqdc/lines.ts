import { spoken } from '#art/sound/lines';

/** Her own; what the master of the house says has his voice. */
export const lines = spoken('woman', {
  kaitou: { text: '太师一分钟就到家！快收拾！', who: 'dc', pose: 'jiyi' },
  laji: { text: '一地垃圾！快扔进垃圾桶！', who: 'dc', pose: 'jiyi' },
  beizi: { text: '被子乱成一团！先叫他起来，再点一下。', who: 'dc', pose: 'jiyi' },
  yifu: { text: '我的旗袍在屏风后面，还有袜子！', who: 'dc', pose: 'jiyi' },
  yanzhaoNe: { text: '眼罩放回枕头边，就说我在午睡。', who: 'dc', pose: 'jiyi' },
  pukeNe: { text: '扑克牌！冲进马桶，他就查不到！', who: 'dc', pose: 'jiyi' },
  shuiji: { text: '床单上洒了奶茶，毛巾在厕所！', who: 'dc', pose: 'jiyi' },
  jiaoyinNe: { text: '地上两个人的脚印！快擦！', who: 'dc', pose: 'jiyi' },
  haole: { text: '都好了！让他进来吧。', who: 'dc', pose: 'fangxin' },
  fan: { text: '垃圾桶他也会翻的！冲掉！', who: 'dc' },
  zuozhe: { text: '他还坐在床上呢！', who: 'dc' },
  zhilu: { text: '牌子上写着鹿，它就是鹿！', who: 'dc' },
  zenmeban: { text: '我往哪儿躲？床底？窗户？', speaker: 'youth', who: 'lvbu' },
  gaoci: { text: '告辞！下次换我家打牌！', speaker: 'youth', who: 'lvbu' },
  ati: { text: '阿嚏！', speaker: 'youth', who: 'lvbu' },
  lu: { text: '是墙上那头鹿着凉了！', who: 'dc' },
  chouliumang: { text: '臭流氓', speaker: 'oldWoman', who: 'window' },
  luan: { text: '家里怎么这么乱', speaker: 'boss', who: 'dz' },
  yf: { text: '夫人在家怎么不好好穿衣服', speaker: 'boss', who: 'dz' },
  yanzhao: { text: '我不在你拿出眼罩做什么', speaker: 'boss', who: 'dz' },
  puke: { text: '夫人在和谁打扑克呢？', speaker: 'boss', who: 'dz' },
  jiaoyin: { text: '怎么有两个人的脚印', speaker: 'boss', who: 'dz' },
  guai: { text: '夫人一个人在家真乖', speaker: 'boss', who: 'dz', pose: 'kaixin' },
});
