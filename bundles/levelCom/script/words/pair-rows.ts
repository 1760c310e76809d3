/** The rows of the matching levels. A test proves each of them. */
import { type PairRow, rowOf } from './pairs.ts';

/** Vegetables, as they are called from the north-east to the far south. */
const market = rowOf([
  {
    left: '苞米',
    right: '玉米',
    says: '大兄弟，给俺整两穗苞米！',
    over: '对喽！烀着吃，老香了！',
    why: '哎呀不是！苞米能爆成花！',
  },
  {
    left: '海椒',
    right: '辣椒',
    says: '老板儿，海椒来一斤嘛！',
    over: '要得！没得它，吃不下饭！',
    why: '错咯！海椒吃了要冒汗！',
  },
  {
    left: '落苏',
    right: '茄子',
    says: '小阿弟，落苏新鲜伐？',
    over: '对呀对呀，油焖最好吃！',
    why: '不对呀，落苏是紫颜色的！',
  },
  {
    left: '倭瓜',
    right: '南瓜',
    says: '劳驾，给我挑个大倭瓜！',
    over: '得嘞！回家熬粥去！',
    why: '您别逗了，倭瓜得抱着走！',
  },
  {
    left: '洋芋',
    right: '马铃薯',
    says: '老板，洋芋咋卖哩？',
    over: '就是它！切丝丝，炒一盘！',
    why: '不是嘛，洋芋是土里刨的！',
  },
  {
    left: '芫荽',
    right: '香菜',
    says: '头家，芫荽给我一把！',
    over: '对啦！撒在汤里，香！',
    why: '不是啦！芫荽有人爱，有人怕！',
  },
  {
    left: '马蹄',
    right: '荸荠',
    says: '靓仔，马蹄几多钱一斤？',
    over: '就是它！又脆又甜！',
    why: '不是啊！马蹄长在水田里！',
  },
  {
    left: '洋柿子',
    right: '西红柿',
    says: '老师儿，洋柿子咋卖？',
    over: '就是这个！撒上白糖，杠赛来！',
    why: '不是这个！洋柿子酸酸甜甜！',
  },
  {
    left: '红苕',
    right: '红薯',
    says: '师傅，红苕么样卖？',
    over: '蛮好！烤得流糖才过瘾！',
    why: '不是噻！红苕一烤，满街都香！',
  },
]);

/** Sayings of two halves: the first is a picture, the second tells what it means. */
const sayings = rowOf([
  { left: '芝麻开花', right: '节节高', says: '芝麻开花……', why: '芝麻的花，一层一层往上开！' },
  { left: '小葱拌豆腐', right: '一清二白', says: '小葱拌豆腐……', why: '葱什么颜色？豆腐什么颜色？' },
  { left: '铁公鸡', right: '一毛不拔', says: '铁公鸡……', why: '铁打的公鸡，你揪得动吗？' },
  { left: '兔子尾巴', right: '长不了', says: '兔子尾巴……', why: '兔子的尾巴，你见过几寸？' },
  { left: '骑驴看唱本', right: '走着瞧', says: '骑驴看唱本……', why: '驴在赶路，人在看书！' },
  { left: '孔夫子搬家', right: '净是书', says: '孔夫子搬家……', why: '夫子搬家，箱子里装什么？' },
  { left: '丈二和尚', right: '摸不着头脑', says: '丈二和尚……', why: '那和尚太高，手往哪儿够？' },
  { left: '黄鼠狼给鸡拜年', right: '没安好心', says: '黄鼠狼给鸡拜年……', why: '黄鼠狼去鸡窝，图个啥？' },
]);

/** One word, and what it means each time. Only the ear tells the cards apart. */
const meanings = rowOf(
  [
    {
      right: '含义',
      says: '这个字，是啥意思？',
      over: '含义！记下了！',
      why: '我是不认得这个字呀！',
    },
    {
      right: '有趣',
      says: '这娃说话，真有意思！',
      over: '有趣！地球人真有趣！',
      why: '我是说，听他说话就想笑！',
    },
    {
      right: '无聊',
      says: '一个人嗑瓜子，没意思…',
      over: '无聊，就嗑瓜子！记下了！',
      why: '没人陪我说话，我才叹气！',
    },
    {
      right: '喜欢',
      says: '小李对小美，有意思！',
      over: '有意思，有几个意思？',
      why: '小李一见小美，脸就红！',
    },
    {
      right: '抱歉',
      says: '踩你脚了，不好意思！',
      over: '那踩了不说，是好意思？',
      why: '我踩了人家的脚呀！',
    },
    {
      right: '很容易',
      says: '修飞碟？小意思！',
      over: '那快帮我修飞碟！',
      why: '这活儿，我闭着眼都能干！',
    },
    {
      right: '讲义气',
      says: '半夜帮我搬家，够意思！',
      over: '意思，还分够不够？',
      why: '这样的好朋友，哪儿找去！',
    },
    {
      right: '表示心意',
      says: '人家办喜事，你也意思意思！',
      over: '两个意思，包两份红包？',
      why: '红包大小不要紧，人到就好！',
    },
    {
      right: '迹象',
      says: '这天，有点要下雨的意思！',
      over: '天，也有意思？',
      why: '你看那乌云，黑压压的！',
    },
    {
      right: '企图',
      says: '给你块糖，没别的意思！',
      over: '谢谢！糖，我懂！',
      why: '就是块糖，我啥也不图你的！',
    },
  ].map(pair => ({ left: '意思', ...pair })),
);

/** Riddles that grandparents ask. */
const riddles = rowOf([
  { left: '麻屋子', right: '花生', says: '麻屋子，红帐子，里头住个白胖子！' },
  { left: '千条线', right: '雨', says: '千条线，万条线，掉进水里看不见！' },
  { left: '兄弟七八个', right: '大蒜', says: '兄弟七八个，围着柱子坐，一分家，衣服就扯破！' },
  { left: '小小诸葛亮', right: '蜘蛛', says: '小小诸葛亮，稳坐军中帐，摆下八卦阵，专捉飞来将！' },
  { left: '有面没有口', right: '桌子', says: '有面没有口，有脚没有手！' },
  { left: '头戴大红花', right: '公鸡', says: '头戴大红花，身穿什锦衣，好像当家人，一早催人起！' },
  { left: '一个小姑娘', right: '荷花', says: '一个小姑娘，坐在水中央，身穿粉红袄，绿船当座椅！' },
  { left: '左一片，右一片', right: '耳朵', says: '左一片，右一片，到老不相见！' },
]);

/** Old stories, and the idioms that they have left behind. */
const stories = rowOf([
  { left: '剑掉进江里', right: '刻舟求剑', says: '剑掉进江里了，他在船边刻个记号！' },
  { left: '混进乐队', right: '滥竽充数', says: '三百个人一起吹，他不会，也鼓着腮帮子！' },
  { left: '怕天塌', right: '杞人忧天', says: '天要是塌下来，我往哪儿躲呀？' },
  { left: '学人走路', right: '邯郸学步', says: '新步子没学会，老步子也忘了，只好爬回家！' },
  { left: '买鞋忘了尺寸', right: '郑人买履', says: '鞋就在眼前，他偏要回家拿尺子！' },
  { left: '盒子真漂亮', right: '买椟还珠', says: '盒子我要了，里头的珠子还给你！' },
  { left: '偷门铃', right: '掩耳盗铃', says: '我捂住耳朵，就谁也听不见啦！' },
  { left: '苗长得太慢', right: '拔苗助长', says: '累死我了！我帮每棵苗都长高了一截！' },
]);

const inTwoHalves = (left: string, right: string) => ({ left, right, over: `${left}，${right}！` });

const verses = rowOf(
  [
    inTwoHalves('有缘千里来相会', '无缘对面不相逢'),
    inTwoHalves('书山有路勤为径', '学海无涯苦作舟'),
    inTwoHalves('近水楼台先得月', '向阳花木易为春'),
    inTwoHalves('良药苦口利于病', '忠言逆耳利于行'),
    inTwoHalves('画虎画皮难画骨', '知人知面不知心'),
    inTwoHalves('有意栽花花不发', '无心插柳柳成荫'),
    inTwoHalves('山重水复疑无路', '柳暗花明又一村'),
    inTwoHalves('酒逢知己千杯少', '话不投机半句多'),
  ],
  30,
);

/** Dishes, and where they are at home. */
const dishes = rowOf([
  { left: '锅包肉', right: '东北', over: '外酥里嫩，酸甜口儿！' },
  { left: '过桥米线', right: '云南', over: '汤先别喝，烫！' },
  { left: '佛跳墙', right: '福建', over: '香得连和尚都坐不住！' },
  { left: '肉夹馍', right: '陕西', over: '明明是馍夹肉！' },
  { left: '热干面', right: '湖北', over: '边走边吃，不耽误上班！' },
  { left: '大盘鸡', right: '新疆', over: '盘子比脸大两圈！' },
  { left: '刀削面', right: '山西', over: '一片一片，飞进锅里！' },
  { left: '烩面', right: '河南', over: '一碗下肚，中！' },
]);

const word = (left: string, ...uses: [right: string, says: string, over: string][]) =>
  uses.map(([right, says, over]) => ({ left, right, says, over }));

/** Words that do everything. */
const doings = rowOf([
  ...word(
    '打',
    ['织', '奶奶在打毛衣！', '织毛衣，不是揍毛衣！'],
    ['买', '我去打瓶酱油！', '买酱油，顺便路过！'],
    ['撑', '下雨了，快打伞！', '伞撑开啦！'],
    ['拨通', '到家打个电话！', '喂？妈，我到啦！'],
    ['舀', '去井边打桶水！', '满满一桶！'],
  ),
  ...word(
    '开',
    ['驾驶', '爸爸开车去！', '系好安全带！'],
    ['绽放', '桃花开了！', '真香！'],
    ['点亮', '天黑了，开灯吧！', '亮堂了！'],
    ['举行', '领导又要开会！', '这次真的只讲五分钟！'],
    ['沸腾', '水开了！', '快关火！'],
  ),
]);

/** How things are counted. */
const measures = rowOf([
  { left: '牛', right: '头', says: '田里有一……牛？', over: '一头牛！' },
  { left: '信', right: '封', says: '门口有一……信？', over: '一封信！' },
  { left: '马', right: '匹', says: '门口拴着一……马？', over: '一匹马！' },
  { left: '伞', right: '把', says: '门后靠着一……伞？', over: '一把伞！' },
  { left: '灯', right: '盏', says: '窗前亮着一……灯？', over: '一盏灯！' },
  { left: '山', right: '座', says: '村后有一……山？', over: '一座山！' },
  { left: '树', right: '棵', says: '院里有一……树？', over: '一棵树！' },
  { left: '花', right: '朵', says: '头上戴一……花？', over: '一朵花！' },
  { left: '井', right: '口', says: '村里有一……井？', over: '一口井！' },
  { left: '帽子', right: '顶', says: '风吹走了一……帽子？', over: '一顶帽子！' },
]);

const good = rowOf(
  word(
    '好',
    ['很', '今天好冷啊！', '很冷！多穿点！'],
    ['痊愈', '我的病好了！', '痊愈了！出院！'],
    ['善良', '她可是个好人！', '心地善良！'],
    ['同意', '好，就这么办！', '同意！'],
    ['完成', '饭做好了，吃饭！', '完成！开动！'],
    ['许多', '来了好几个人！', '许多人！凳子不够了！'],
    ['容易', '这题好写，一分钟！', '容易！然后写了一小时！'],
    ['和睦', '小两口吵完，又好了！', '和睦！白劝了！'],
    ['问候', '你好！', '问候一声！'],
    ['优秀', '这回考得真好！', '优秀！晚上加鸡腿！'],
  ),
);

/** Few words, and each means several things. */
const double = rowOf([
  ...word('骄傲', ['自豪', '你是妈妈的骄傲！', '真自豪！'], ['自大', '赢一次，别骄傲！', '自大就要输！']),
  ...word(
    '方便',
    ['便利', '楼下就是车站，真方便！', '便利！可我还是迟到！'],
    ['有空', '您什么时候方便？', '有空！随时有空！'],
    ['上厕所', '我去方便一下！', '哦，上厕所呀！'],
  ),
  ...word('东西', ['物品', '我买了好多东西！', '物品太多，拎不动！'], ['方向', '他迷路了，分不清东西！', '方向反啦！']),
  ...word(
    '包袱',
    ['布包', '奶奶背着个花包袱！', '布包里全是好吃的！'],
    ['负担', '别怕，放下思想包袱！', '负担没了，一身轻！'],
    ['笑料', '说相声的，抖了个包袱！', '笑料来了！哈哈！'],
  ),
]);

const going = rowOf(
  word(
    '走',
    ['步行', '不坐车，走着去！', '步行！省两块钱！'],
    ['离开', '客人刚走！', '离开了！茶还热着！'],
    ['拜访', '过年要走亲戚！', '拜访！拎着水果！'],
    ['运转', '这钟怎么不走了？', '不运转了！该换电池！'],
    ['泄露', '谁走漏了风声？', '泄露了！惊喜没了！'],
    ['改变', '茶叶放久了，走味了！', '味道改变了！'],
    ['分心', '上课别走神！', '分心了！老师在看你！'],
    ['碰上', '你今天走大运了！', '碰上好运气了！'],
    ['移动', '马走日，象走田！', '移动棋子，不许悔棋！'],
    ['通过', '前面修路，走小桥！', '从小桥通过！'],
  ),
);

export const lxccCfg: PairRow[] = [
  riddles,
  stories,
  verses,
  market,
  sayings,
  dishes,
  meanings,
  doings,
  measures,
  good,
  double,
  going,
];

/** Relatives, and what they are called. */
const relatives = rowOf([
  { left: '爸爸的哥哥', right: '伯父', over: '嘴真甜！比你爸小时候强！', why: '你爸爸见了我，得叫大哥！' },
  { left: '爸爸的姐姐', right: '姑姑', over: '又长高啦？红包也得长！', why: '你爸爸小时候，归我管！' },
  { left: '妈妈的弟弟', right: '舅舅', over: '拿好！别让你妈替你保管！', why: '我管你妈妈叫姐！' },
  { left: '妈妈的姐姐', right: '姨妈', over: '小时候，你尿过我一身！', why: '我跟你妈妈，是亲姐妹！' },
  { left: '爸爸的妈妈', right: '奶奶', over: '瘦了！红包拿着，先吃饺子！', why: '你爸爸是我一手带大的！' },
  { left: '妈妈的爸爸', right: '外公', over: '再叫一声！我耳朵背！', why: '你妈妈出嫁那天，我哭了！' },
  { left: '叔叔的妻子', right: '婶婶', over: '拿着！你叔叔的私房钱！', why: '你叔叔的工资，归我管！' },
  { left: '哥哥的妻子', right: '嫂子', over: '别客气，你哥掏的钱！', why: '我嫁给你哥哥啦！' },
  { left: '姑姑家的哥哥', right: '表哥', over: '红包给你，鞭炮归我！', why: '咱俩是亲戚，可不同姓！' },
  { left: '伯父家的姐姐', right: '堂姐', over: '去年我还领，今年该我发了……', why: '咱俩同姓，一个爷爷！' },
]);

export const lxxcCfg: PairRow[] = [relatives];
