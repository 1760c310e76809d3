/** Where the dishes come from, where they stand on the table, and how they lie in the tray. */
const homes = {
  霸王别姬: '徐州',
  北京烤鸭: '北京',
  白切鸡: '广州',
  臭豆腐: '长沙',
  大盘鸡: '新疆',
  刀削面: '山西',
  佛跳墙: '福州',
  粉蒸肉: '江西',
  狗不理: '天津',
  锅包肉: '哈尔滨',
  胡辣汤: '河南',
  野生菌火锅: '云南',
  九转大肠: '济南',
  烤羊腿: '内蒙古',
  冷面: '延边',
  卤肉饭: '台湾',
  螺蛳粉: '柳州',
  辣子鸡: '重庆',
  兰州拉面: '兰州',
  蚂蚁上树: '四川',
  热干面: '武汉',
  生煎包: '上海',
  酸汤鱼: '贵州',
  文昌鸡: '海南',
  血肠: '沈阳',
  西湖醋鱼: '杭州',
  羊肉泡馍: '西安',
  猪肉炖粉条: '吉林',
};
export type Title = keyof typeof homes;

const COLUMNS = 5;

export const menu = Object.entries(homes).map(([title, home], index) => ({
  name: `icon${index + 1}`,
  title,
  home,
  frame: `image/dish/${title}`,
  place: [92 + (index % COLUMNS) * 141.5, 82 + Math.floor(index / COLUMNS) * 146] as [number, number],
}));

/** No neighbour on the table is a neighbour in the tray. */
export const order = menu.map((_, index) => menu[(index * 11 + 17) % menu.length]!);
