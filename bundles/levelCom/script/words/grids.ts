/** What the word levels are made of. `npx tsx tools/words` lays new grids; a test proves each of them. */
import { lxccCfg, lxxcCfg } from './pair-rows.ts';

export interface Grid {
  /** The texts of the cells, row by row from the top left, joined by "-". */
  sort: string;
  answer: string[];
  /** Rows and columns; one number for a square. */
  size: number | [rows: number, columns: number];
  /** Whether a right answer is heard. */
  sound: 0 | 1;
  /** The answers must be found in their order. */
  answerOrder?: boolean;
}

const cells = (...rows: string[]): string => rows.join('-');

export class wenvoCfg {
  static lxccCfg = lxccCfg;
  static lxxcCfg = lxxcCfg;

  static hxlcCfg: Record<number, Grid> = {
    8: {
      size: 9,
      sound: 1,
      answer: [
        '早起的鸟儿有虫吃',
        '心急吃不了热豆腐',
        '三天打鱼两天晒网',
        '癞蛤蟆想吃天鹅肉',
        '捡了芝麻丢了西瓜',
        '狗拿耗子多管闲事',
        '八仙过海各显神通',
        '睁一只眼闭一只眼',
        '半路杀出个程咬金',
        '泥菩萨过江自身难保',
      ],
      sort: cells(
        '天-两-鱼-打-天-三-保-过-萨',
        '晒-一-只-眼-通-神-难-江-菩',
        '网-睁-一-闭-捡-显-身-自-泥',
        '半-眼-只-芝-了-各-海-虫-吃',
        '路-杀-出-麻-丢-了-过-有-儿',
        '多-子-个-肉-鹅-西-仙-八-鸟',
        '管-耗-程-咬-天-瓜-早-起-的',
        '闲-拿-狗-金-吃-想-蟆-蛤-癞',
        '事-心-急-吃-不-了-热-豆-腐',
      ),
    },
    9: {
      size: [10, 7],
      sound: 1,
      answer: [
        '春宵一刻值千金',
        '每逢佳节倍思亲',
        '飞流直下三千尺',
        '两个黄鹂鸣翠柳',
        '轻舟已过万重山',
        '停车坐爱枫林晚',
        '清明时节雨纷纷',
        '夜半钟声到客船',
        '不及汪伦送我情',
        '春江水暖鸭先知',
      ],
      sort: cells(
        '舟-已-值-刻-一-宵-春',
        '轻-过-千-金-清-节-雨',
        '知-万-重-山-明-时-纷',
        '先-鸭-情-我-送-伦-纷',
        '水-暖-两-不-及-汪-每',
        '江-黄-个-尺-夜-亲-逢',
        '春-鹂-鸣-千-半-思-佳',
        '晚-柳-翠-三-钟-倍-节',
        '林-停-车-下-声-到-客',
        '枫-爱-坐-直-流-飞-船',
      ),
    },
    19: {
      size: 8,
      sound: 1,
      answer: [
        '守株待兔',
        '画蛇添足',
        '亡羊补牢',
        '对牛弹琴',
        '井底之蛙',
        '狐假虎威',
        '鹤立鸡群',
        '狼吞虎咽',
        '叶公好龙',
        '胆小如鼠',
        '惊弓之鸟',
        '马到成功',
        '指鹿为马',
        '打草惊蛇',
        '黔驴技穷',
        '沉鱼落雁',
      ],
      sort: cells(
        '群-沉-鱼-惊-蛇-亡-牢-胆',
        '鸡-雁-落-草-打-羊-补-小',
        '立-马-功-叶-蛙-之-威-如',
        '鹤-到-成-公-好-底-虎-鼠',
        '兔-技-驴-黔-龙-井-假-狐',
        '待-穷-之-鸟-为-马-对-牛',
        '株-惊-弓-指-鹿-虎-吞-弹',
        '守-足-添-蛇-画-咽-狼-琴',
      ),
    },
  };

  /** Of the cells, and of their frames. */
  static colorData = [
    '#f4d684',
    '#eabfb9',
    '#c7ce86',
    '#adceb6',
    '#b6d1a1',
    '#e3c0d4',
    '#f2b8c9',
    '#e3b080',
    '#cdd3d6',
  ];
  static colorData1 = [
    '#deb74a',
    '#c98b83',
    '#a2a962',
    '#7bac8a',
    '#8faf78',
    '#bd8bac',
    '#cd839b',
    '#ac6864',
    '#8094a2',
  ];
}

export const sizeOf = ({ size }: Grid): [rows: number, columns: number] =>
  typeof size === 'number' ? [size, size] : size;
