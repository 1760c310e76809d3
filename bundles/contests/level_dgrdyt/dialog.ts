/** Who writes, and what should better not be replied. The words are their own: this table is all that the level asks. */

export interface Message {
  dx: string;
  /** On the buttons, from the upper one. */
  zj: readonly [string, string, string];
  answer: string;
  /** What whoever writes it looks like meanwhile, if it hurts. */
  feels?: 'nanguo';
}

export interface Partner {
  dx_name: string;
  dh: readonly Message[];
  /** The last that is heard of them after right replies only. */
  thanks: string;
  /** The last that is heard of them after a wrong reply. */
  farewell: string;
}

export const dh_level: readonly Partner[] = [
  {
    dx_name: '媳妇',
    thanks: '最爱你了！我妈已经在楼下啦',
    farewell: '今晚你睡沙发！',
    dh: [
      {
        dx: '新剪的头发，好看吗？',
        zj: ['你剪头发了？', '好看！眼睛都更亮了', '理发店赔你钱了吗？'],
        answer: '好看！眼睛都更亮了',
      },
      {
        dx: '算你会说话～晚饭吃啥？我都行',
        zj: ['我也都行，你定', '那就不吃了，省钱', '面条还是饺子？你挑'],
        answer: '面条还是饺子？你挑',
      },
      {
        dx: '饺子！对了，垃圾又没倒？我没生气',
        zj: ['没生气就好，我接着玩', '我的错，这就下楼倒', '垃圾说它不想走'],
        answer: '我的错，这就下楼倒',
      },
      {
        dx: '哎哟，肚子有点疼…',
        zj: ['在哪儿？我去接你', '多喝热水', '你是不是偷吃饺子了？'],
        answer: '在哪儿？我去接你',
        feels: 'nanguo',
      },
      {
        dx: '好多啦。你猜今天什么日子？',
        zj: ['垃圾分类日？', '发工资的日子！', '结婚三周年，花订好了'],
        answer: '结婚三周年，花订好了',
      },
      {
        dx: '呜呜…可我刚把你的车蹭了',
        zj: ['车没事吧？！', '人没事吧？车能修', '蹭了多长？量一下'],
        answer: '人没事吧？车能修',
        feels: 'nanguo',
      },
      {
        dx: '人没事！还有…我妈要来住一个月',
        zj: ['太好了，我去收拾客房', '真巧，我出差一个月', '她订的哪家酒店？'],
        answer: '太好了，我去收拾客房',
      },
    ],
  },
  {
    dx_name: '老妈',
    thanks: '可我已经转了八个群了…',
    farewell: '又糊弄你妈！',
    dh: [
      {
        dx: '西瓜和桃子一起吃，会中毒！快转发！',
        zj: ['转了！三个群都转了', '妈，这是谣言，放心吃', '西瓜归我，桃子归我爸'],
        answer: '妈，这是谣言，放心吃',
      },
    ],
  },
  {
    dx_name: '王总',
    thanks: '你什么都没看见！明天放假',
    farewell: '明早来我办公室！',
    dh: [
      {
        dx: '宝贝，汤炖好了，早点回家～',
        zj: ['王总，我不爱喝汤', '好的宝贝，马上到', '王总，您是不是发错人了？'],
        answer: '王总，您是不是发错人了？',
      },
    ],
  },
  {
    dx_name: '领导（新号码）',
    thanks: '别打！我…我妈喊我吃饭了',
    farewell: '谢谢老板！嘿嘿嘿',
    dh: [
      {
        dx: '我是你领导，换号了。急用，先转我五万',
        zj: ['我先打您原来的电话问问', '五万够吗？给您凑个整', '转好了，领导查收！'],
        answer: '我先打您原来的电话问问',
      },
    ],
  },
  {
    dx_name: '外卖小哥',
    thanks: '哥，我给您多拿了双筷子！',
    farewell: '呜…汤都比我金贵',
    dh: [
      {
        dx: '雨太大，我摔了一跤，汤洒了一半…',
        zj: ['洒的是有肉那半吗？', '人没事就好，慢慢来', '那我只付一半的钱'],
        answer: '人没事就好，慢慢来',
        feels: 'nanguo',
      },
    ],
  },
  {
    dx_name: '小侄女',
    thanks: '那爸爸在外地，也看得见它啦！',
    farewell: '骗人！我问奶奶去！',
    dh: [
      {
        dx: '叔叔，月亮为什么老跟着我走？',
        zj: ['你欠它钱了吧？', '它是来催你写作业的', '它太远啦，走到哪儿都看得见'],
        answer: '它太远啦，走到哪儿都看得见',
      },
    ],
  },
];
