import { spoken } from '#art/sound/lines';

export const lines = spoken('girl', {
  kaitou: { text: '好黑啊……谁把灯关了？', who: 'bride' },
  hei: { text: '什么也看不见！先找火柴。', who: 'bride' },
  zhaolazhu: { text: '火柴有了，蜡烛在哪儿？', who: 'bride' },
  liangle: { text: '亮了！门怎么锁着？', who: 'bride' },
  zaina: { text: '我这是在哪？', who: 'bride' },
  xinlang: { text: '我老公呢？刚才还在找出口……', who: 'bride' },
  yaoshi: { text: '保险箱里肯定有钥匙！', who: 'bride' },
  kaimen: { text: '有钥匙了！快开门！', who: 'bride' },
  diaoxialai: { text: '是什么掉下来了？', who: 'bride', pose: 'jingxia' },
  xingxing: { text: '亲爱的醒一醒', who: 'bride' },
  xi: { text: '喜字怎么歪了？后面有东西！', who: 'bride' },
  suozhe: { text: '门从外面锁上了，要钥匙。', who: 'bride' },
  bieshao: { text: '别烧房子！点蜡烛！', who: 'bride' },
  goule: { text: '够亮啦！再点就洞房变火房了！', who: 'bride' },
  chouti: { text: '抽屉空的，连颗喜糖都没留！', who: 'bride' },
  denglong: { text: '灯笼也没亮……伴郎连电池都抠走了！', who: 'bride' },
  zhentou: { text: '不行，不能睡！菜要凉了！', who: 'bride' },
  kaile: { text: '出来啦？菜都凉了！', speaker: 'youth', who: 'friend' },
  kaixi: { text: '开席了？等等！给我留个鸡腿！', speaker: 'boy', who: 'groom', pose: 'xing' },
});
