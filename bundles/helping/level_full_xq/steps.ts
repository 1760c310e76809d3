/** What can be done to the bridge, and the one order that holds. */
export const steps = [
  { deed: 'phone', frame: 'prop:mobile-phone', text: '打电话' },
  { deed: 'steel', frame: 'piece/gangjin', text: '钢筋' },
  { deed: 'weld', frame: 'prop:welding-gun', text: '焊牢' },
  { deed: 'cement', frame: 'piece/shuini', text: '水泥' },
  { deed: 'gravel', frame: 'piece/suishi', text: '碎石' },
  { deed: 'sleepers', frame: 'piece/zhenmu', text: '枕木' },
  { deed: 'rails', frame: 'piece/tiegui', text: '铁轨' },
  { deed: 'weld', frame: 'prop:welding-gun', text: '焊牢' },
  { deed: 'ribbon', frame: 'prop:ribbon', text: '彩带' },
  { deed: 'cut', frame: 'prop:scissors', text: '剪彩' },
];

/** Done at any time, beside the plan. */
export const beside = ['lamp', 'lime', 'sand', 'mixed'];

/** What is seen at the site, and which deeds have brought it there. */
export const seen: Record<string, readonly string[]> = {
  gangJin: ['steel'],
  shiTouQiao: ['cement', 'limeOnBridge'],
  suiShi: ['gravel'],
  shaZi: ['sandOnBridge'],
  zhenMu: ['sleepers'],
  tieGui: ['rails'],
  hld: ['lamp'],
  caidai: ['ribbon'],
};
