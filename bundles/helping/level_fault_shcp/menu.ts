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

/** What the guests say when it comes. */
const remarks: Record<Title, string> = {
  霸王别姬: '霸王是鳖，姬是鸡！',
  北京烤鸭: '这鸭子，晒得真匀！',
  白切鸡: '这一刀，没有白切！',
  臭豆腐: '谁把鞋脱了？',
  大盘鸡: '盘子这么大，鸡还没跑掉？',
  刀削面: '师傅，刀别飞过来！',
  佛跳墙: '别抢，佛已经在跳了！',
  粉蒸肉: '肉还盖着被子呢！',
  狗不理: '狗不理？我理！',
  锅包肉: '肉在，锅呢？包呢？',
  胡辣汤: '一口下去，全醒了！',
  野生菌火锅: '咦，桌上有小人在跳舞？',
  九转大肠: '这味儿，是故意留的吗？',
  烤羊腿: '还有三条腿呢？',
  冷面: '面是冷的，心是热的！',
  卤肉饭: '先来三碗！',
  螺蛳粉: '开窗！快开窗！',
  辣子鸡: '找到一块鸡！就一块！',
  兰州拉面: '牛肉薄得能看报纸！',
  蚂蚁上树: '树呢？蚂蚁呢？',
  热干面: '又热又干，快给我水！',
  生煎包: '小心，它会喷！',
  酸汤鱼: '酸得鱼都抿着嘴！',
  文昌鸡: '鸡旁边怎么有个椰子？',
  血肠: '别问，先尝！',
  西湖醋鱼: '这鱼看上去有点后悔……',
  羊肉泡馍: '馍要自己掰，掰到天黑！',
  猪肉炖粉条: '哧溜一声，粉条没了！',
};

const COLUMNS = 5;

/** Behind the table, where phones are high enough to show them. */
export const guests = [
  ['grandma', 'happy'],
  ['boy', 'greedy'],
  ['auntie', 'glad'],
  ['oldMan', 'loving'],
  ['littleGirl', 'surprised'],
  ['father', 'happy'],
] as const;

export const menu = Object.entries(homes).map(([title, home], index) => ({
  name: `icon${index + 1}`,
  title,
  home,
  remark: remarks[title as Title],
  frame: `image/dish/${title}`,
  place: [92 + (index % COLUMNS) * 141.5, 82 + Math.floor(index / COLUMNS) * 146] as [number, number],
}));

/** No neighbour on the table is a neighbour in the tray. */
export const order = menu.map((_, index) => menu[(index * 11 + 17) % menu.length]!);
