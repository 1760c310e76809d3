/** Where the dictionary errs: many characters are read in more than one way. */

/** Words, read syllable by syllable; a dash leaves one to the dictionary. */
export const readings: Record<string, string> = {
  还给: 'huan2 -',
  '我还！': '- huan2 -',
  还还: 'huan2 hai2',
  '还—我': 'huan2 - -',
  中奖: 'zhong4 -',
  中大奖: 'zhong4 - -',
  休过假: '- - jia4',
  批假: '- jia4',
  天假: '- jia4',
  给假: '- jia4',
  什么假: '- - jia4',
  不卷: '- juan3',
  乱倒: '- dao4',
  咳咳: 'ke2 ke2',
  咔: 'ka1',
  咯: 'lo0',
  啦: 'la0',
  啦啦: 'la1 la1',
  干嘛: 'gan4 ma2',
  好好干: '- - gan4',
  干不好: 'gan4 - -',
  干完: 'gan4 -',
  谁干的: '- gan4 -',
  当抹布: 'dang4 - -',
  当桌子: 'dang4 - -',
  当被子: 'dang4 - -',
  当暖气: 'dang4 - -',
  当代步: 'dang4 - -',
  你当我: '- dang4 -',
  当潜水艇: 'dang4 - - -',
  数到: 'shu3 -',
  数过: 'shu3 -',
  对着: '- zhe0',
  粘住: 'zhan1 -',
  粘连: 'zhan1 -',
  粘哪: 'zhan1 -',
  系好: 'ji4 -',
  结果子: 'jie1 - -',
  长手: 'zhang3 -',
  长高: 'zhang3 -',
  长得: 'zhang3 -',
  看看门: 'kan4 kan4 -',
  夹住: 'jia1 -',
  黏糊糊: '- hu1 hu1',
  嗨哟: 'hai1 -',
  得空调病: 'de2 - - -',
  露出来: 'lou4 - -',
  了解晕药: 'le0 jie3 yun4 -',
};

/** Where the neighbours of a character tell its reading. */
export const rules: [place: RegExp, reading: string][] = [
  // It counts animals and things after a number or a pointing word; else it means "only".
  [/(?<![一二两三四五六七八九十百千几这那哪每半有])只/g, 'zhi3'],
  [/只是/g, 'zhi3'],
  // After a verb it leads over to how or whether something is done; after a person or an adverb it means "must".
  [/(?<=\p{Script=Han})得(?![到了意奖病罪分])/gu, 'de0'],
  [/(?<=^|[，。！？、…—我你他她它们还都也就可真又总件甲])得(?![到了意奖病])/g, 'dei3'],
  // It only colours the syllable before it.
  [/(?<=[哪那这鸟会点])儿/g, 'er0'],
];

/** What foreign letters are called. */
export const letters: Record<string, string> = {
  ...{
    A: '诶',
    B: '必',
    C: '西',
    D: '弟',
    E: '伊',
    F: '艾弗',
    G: '记',
    H: '艾取',
    I: '爱',
    J: '杰',
    K: '开',
    L: '艾乐',
  },
  ...{ M: '艾姆', N: '恩', O: '欧', P: '屁', Q: '丘', R: '啊', S: '艾丝', T: '踢', U: '优', V: '微', W: '达不溜' },
  ...{ X: '艾克斯', Y: '歪', Z: '贼' },
};
