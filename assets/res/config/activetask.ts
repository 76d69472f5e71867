import { CLOTH, JUNIOR_ORDER, SENIOR_ORDER } from '#data/goods';
import { numbered, table } from './balance/table';

const tasks = [
  ['护送茶商', '山路上不太平，茶商老周想找几位同路人。'],
  ['寻猫启事', '掌柜家的橘猫三天没回来了，听说去了竹林。'],
  ['夜巡城墙', '更夫说城头有脚步声，去看看是谁。'],
  ['采药归来', '药铺缺一味清心草，只长在断崖边上。'],
  ['镖局帮手', '威远镖局接了大单，人手不够。'],
  ['渡口打捞', '沉船里还有三箱瓷器，水不深，就是冷。'],
  ['修桥铺路', '村口的石桥断了一截，先把人送过河。'],
  ['古墓探灯', '盗墓贼留下的灯还亮着，去把它吹灭。'],
  ['酒楼对联', '上联挂了半年没人对，掌柜愿出重赏。'],
  ['驱赶野猪', '山猪又进了菜地，这回带着一家子。'],
  ['护送花轿', '新娘要翻两座山，路上总有人想抢喜糖。'],
  ['追查假药', '市集上有人卖假仙丹，吃了只会打嗝。'],
  ['守望粮仓', '秋收入库，守一晚就好，别睡着。'],
  ['剑谱失窃', '青石派丢了半本剑谱，剩下半本也看不懂。'],
  ['送信北关', '一封家书，要赶在下雪前送到。'],
  ['灯会巡场', '人多灯多，看好孩子，也看好钱袋。'],
  ['山寨谈判', '寨主肯谈，条件是来人得能喝。'],
  ['寻回走马', '马厩的门没关，跑了七匹，认得路的只有一匹。'],
  ['清理古井', '井里有声音，像在数数。'],
  ['护宝入京', '箱子不许打开，也不许问。'],
  ['替身赴约', '有人不敢赴十年之约，请人替他去。'],
  ['擒拿飞贼', '飞贼专偷烧鸡，轻功很好，胃口也是。'],
  ['镇守山门', '掌门闭关三日，谁来都说不在。'],
  ['探访仙迹', '樵夫说山顶有人下棋，一局下了一百年。'],
];

/** What a task of each quality pays, and the teams that it may ask for. */
const qualities = [
  { item: CLOTH, count: 5, teams: [1] },
  { item: CLOTH, count: 8, teams: [1, 2, 3] },
  { item: CLOTH, count: 12, teams: [3, 4, 5] },
  { item: CLOTH, count: 18, teams: [6, 7, 8] },
  { item: JUNIOR_ORDER, count: 1, teams: [9, 10, 11] },
  { item: SENIOR_ORDER, count: 1, teams: [13, 14, 15] },
];

export default table({ int: 'ID qualityReward1..6 qualityNum1..6 qualityCondition1..6', string: 'name desc' }, () =>
  tasks.map(([name, desc], i) => ({
    ID: i + 1,
    name,
    desc,
    ...numbered('qualityReward', qualities, ({ item }) => item),
    ...numbered('qualityNum', qualities, ({ count }) => count),
    ...numbered('qualityCondition', qualities, ({ teams }) => teams[i % teams.length]),
  })),
);
