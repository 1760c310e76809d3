/** The three stalls, and what stands on their counters in each level. */
export const stalls = [
  { name: 'grill', x: 425, says: ['减肥明天再说', '减肥后天再说', '减肥明年再说'] },
  { name: 'tea', x: 1205, says: ['半糖等于没胖', '全糖等于半胖', '续杯等于没喝'] },
  { name: 'shop', x: 1985, says: ['老板睡了自己拿', '老板还睡别客气', '老板装睡请付钱'] },
];
