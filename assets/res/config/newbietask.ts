import {
  BEAST_EXPERIENCE,
  BRONZE_CHEST,
  CULTIVATION,
  DIAMOND,
  FORGE_STONE,
  GOLD,
  GRADE_STONE,
  INSTRUMENT_LOT,
  JUNIOR_ORDER,
  KIN_BLOOD,
  LARGE_STAMINA_PILL,
  METHOD_PAGE,
  MIND_PAGE,
  MOUNT_EXPERIENCE,
  PHOENIX_FEATHER,
  SENIOR_ORDER,
  SMALL_STAMINA_PILL,
  SOUL_STONE,
  STAMINA_PILL,
  STAR_STONE,
  TREASURE_ORDER,
  WING_EXPERIENCE,
} from '#data/goods';
import { numbered, range, table } from './balance/table';

type Goods = [id: number, count: number];
/** `type` is one of `missiondesc`, `jump` the obtain way that leads there. */
type Task = [title: string, name: string, type: number, goal: number, jump: number, ...rewards: Goods[]];

const SCROLL = 40013;

/** First steps, each before the stage that needs it; what the player did earlier counts, too. */
// biome-ignore format: a task a line
const first: Task[] = [
  ['通关1-1', '击败青萍村外的第一只妖魔首领', 1001, 1, 1, [CULTIVATION, 300], [GOLD, 1000]],
  ['修炼境界', '消耗修为修炼1次，踏入新的境界', 3002, 1, 3, [GOLD, 1000], [DIAMOND, 10]],
  ['收取游历所得', '打开宝箱，收取1次游历收益', 104, 1, 4, [SMALL_STAMINA_PILL, 1], [GOLD, 1000]],
  ['快速游历', '打开宝箱，快速游历1次', 103, 1, 4, [INSTRUMENT_LOT, 2], [SMALL_STAMINA_PILL, 1]],
  ['抽取法器', '法器决定战斗中的技能，抽取10次', 805, 10, 17, [GOLD, 2000], [CULTIVATION, 500]],
  ['激活法器', '抽到的新法器要先激活：点批量升级', 807, 1, 49, [FORGE_STONE, 10]],
  ['通关1-2', '新法器的招式，拿第二只妖魔试试', 1001, 2, 1, [INSTRUMENT_LOT, 3], [SMALL_STAMINA_PILL, 1]],
  ['查收邮件', '每日补给与系统礼包都在邮件里', 3501, 1, 46, [GOLD, 1000]],
  ['突破境界', '服用突破丹突破境界，战力大增', 3002, 8, 3, [GOLD, 1000], [FORGE_STONE, 10]],
  ['强化装备', '将身上的装备强化5级', 901, 5, 6, [SMALL_STAMINA_PILL, 1], [CULTIVATION, 300]],
  ['每日修行', '领取每日任务的奖励，打开1个修行宝箱', 105, 1, 33, [GOLD, 1000]],
  ['通关1-3', '主动法器又多一格，带着新招式再战', 1001, 3, 1, [SMALL_STAMINA_PILL, 1]],
  ['抽取法器', '抽得越多，法器越强，累计抽取20次', 805, 20, 17, [CULTIVATION, 200]],
  ['强化装备', '将身上的装备累计强化35级', 901, 35, 6, [CULTIVATION, 200]],
  ['通关1-5', '被动法器也多了一格，再往前闯', 1001, 5, 1, [BEAST_EXPERIENCE, 1000]],
  ['捕捉宠物', '捕捉灵兽1次，集齐碎片便能结伴同行', 806, 1, 15, [CULTIVATION, 500]],
  ['每日修行', '完成更多每日任务，累计打开3个修行宝箱', 105, 3, 33, [MIND_PAGE, 20], [GOLD, 1000]],
  ['抽取法器', '任务和宝箱都有灵签，累计抽取30次', 805, 30, 17, [GOLD, 1000]],
  ['法器升星', '新抽到的法器又能升级了，再升星1次', 807, 2, 49, [CULTIVATION, 200]],
  ['通关1-6', '继续前行，通关1-6', 1001, 6, 1, [30902, 1], [GOLD, 1000]],
  ['穿戴装备', '点击空着的装备位，穿上青竹腰带', 909, 1, 56, [SMALL_STAMINA_PILL, 1]],
  ['强化装备', '将身上的装备累计强化55级', 901, 55, 6, [CULTIVATION, 300]],
  ['参悟心法', '修习武学，参悟心法1次', 3101, 1, 20, [GOLD, 1000], [GRADE_STONE, 10]],
  ['培养宠物', '喂养同行的灵兽，累计升级2次', 808, 2, 84, [SMALL_STAMINA_PILL, 1]],
  ['通关1-7', '妖魔渐多，养足力气再战', 1001, 7, 1, [SMALL_STAMINA_PILL, 1], [BRONZE_CHEST, 1]],
  ['开启宝箱', '闯关得来的宝箱都在背包里，开启1次', 106, 1, 81, [GOLD, 1000]],
  ['通关1-8', '离首领又近了一步', 1001, 8, 1, [30700, 2]],
  ['装备升品', '为装备升品1次，解锁更强属性', 905, 1, 7, [SMALL_STAMINA_PILL, 1]],
  ['分解装备', '用不上的装备可以分解成材料', 908, 1, 28, [CULTIVATION, 500]],
  ['每日修行', '做完每日任务，累计打开4个修行宝箱', 105, 4, 33, [CULTIVATION, 300]],
  ['抽取法器', '灵签别留着，用完才会变强，累计抽取35次', 805, 35, 17, [GOLD, 1000]],
  ['强化装备', '将身上的装备累计强化65级', 901, 65, 6, [GOLD, 1000]],
  ['通关1-9', '首领就在前方，先养足力气', 1001, 9, 1, [46201, 1], [GOLD, 1000]],
];

// biome-ignore format: a task a line
const rise = (level: number): Task =>
  [`等级达到${level}级`, '闯关、游历与每日修行都有经验', 1005, level, 1, [SMALL_STAMINA_PILL, 1]];
// biome-ignore format: a task a line
const unpack = (times: number): Task =>
  ['开启宝箱', `背包里又攒下宝箱了，累计开启${times}次`, 106, times, 81, [CULTIVATION, 200]];
// biome-ignore format: a task a line
const wear = (times: number): Task =>
  ['穿戴装备', `宝箱里常有更强的装备，累计换上${times}件`, 909, times, 56, [CULTIVATION, 200]];
// biome-ignore format: a task a line
const dress = (stars: number): Task =>
  ['时装升星', `用流云锦为时装升星，累计${stars}次`, 3302, stars, 16, [GOLD, 1000]];

/** Tasks for what opens at a level. */
// biome-ignore format: a task a line
const opened: Readonly<Record<number, Task[]>> = {
  13: [
    ['等级达到13级', '时装将在13级开放', 1005, 13, 1, [SMALL_STAMINA_PILL, 1], [CULTIVATION, 500]],
    ['换上新装', '激活时装青莲道袍', 3301, 1, 16, [STAR_STONE, 40], [CULTIVATION, 500]],
    ['抵达落雁林', '击败啸月狼王，并通关2-1', 1002, 11, 1, [JUNIOR_ORDER, 5], [GOLD, 1000]],
  ],
  15: [
    ['等级达到15级', '闯关与游历都能获得经验', 1005, 15, 1, [SMALL_STAMINA_PILL, 1], [STAMINA_PILL, 1], [BRONZE_CHEST, 1]],
    unpack(2),
    ['装备升星', '为装备升星1次', 906, 1, 47, [GOLD, 2000], [SCROLL, 1]],
  ],
  18: [rise(18), wear(3)],
  20: [
    ['等级达到20级', '继续闯关，收取游历所得', 1005, 20, 1, [61001, 4]],
    ['镶嵌宝石', '为装备镶嵌1颗宝石', 704, 1, 8, [GOLD, 2000], [SMALL_STAMINA_PILL, 1]],
    ['合成宝石', '三颗相同的宝石合成更高一级', 702, 1, 9, [JUNIOR_ORDER, 5]],
  ],
  22: [
    ['等级达到22级', '绝技将在22级开放', 1005, 22, 1, [SMALL_STAMINA_PILL, 1], [STAMINA_PILL, 1]],
    ['通关2-8', '守着2-8的妖魔，身上有绝技秘籍', 1001, 18, 1, [45201, 10]],
    ['习得绝技', '用秘籍习得绝技一剑开天', 3103, 1, 30, [SOUL_STONE, 20], [GOLD, 1000]],
  ],
  23: [rise(23), wear(6)],
  24: [
    ['等级达到24级', '闯关、游历与每日修行都有经验', 1005, 24, 1, [SMALL_STAMINA_PILL, 1], [BRONZE_CHEST, 1]],
    unpack(3),
    dress(2),
  ],
  26: [
    ['等级达到26级', '铸魂将在26级开放', 1005, 26, 1, [45202, 10], [STAMINA_PILL, 1]],
    ['装备铸魂', '为装备铸魂1次', 907, 1, 48, [GOLD, 1000], [SCROLL, 1]],
    ['抵达寒潭古道', '击败许愿老槐，并通关3-1', 1002, 21, 1, [SMALL_STAMINA_PILL, 1], [SCROLL, 1]],
  ],
  28: [rise(28), wear(9)],
  30: [
    ['等级达到30级', '坐骑将在30级开放', 1005, 30, 1, [MOUNT_EXPERIENCE, 5000], [45203, 10]],
    ['强化坐骑', '强化坐骑3次，驰骋战场', 3201, 3, 18, [SENIOR_ORDER, 1], [SCROLL, 1]],
  ],
  31: [
    ['等级达到31级', '宝物将在31级开放', 1005, 31, 1, [180001, 50], [SCROLL, 1]],
    ['合成宝物', '碎片已齐，合成青玉茶壶', 3401, 1, 71, [GOLD, 2000], [SENIOR_ORDER, 1]],
  ],
  34: [rise(34), dress(6)],
  35: [
    rise(35),
    ['抵达赤焰谷', '击败寒潭蛟君，并通关4-1', 1002, 31, 1, [SCROLL, 1], [SENIOR_ORDER, 3]],
  ],
  37: [
    ['等级达到37级', '拜将坛将在37级开放', 1005, 37, 1, [SENIOR_ORDER, 1], [LARGE_STAMINA_PILL, 1]],
    ['登上拜将坛', '完成拜将坛的任意1个任务', 2021, 1, 52, [GOLD, 10000], [SCROLL, 1]],
  ],
  40: [
    ['等级达到40级', '坐骑同心将在40级开放', 1005, 40, 1, [KIN_BLOOD, 40], [SENIOR_ORDER, 3]],
    ['坐骑同心', '与坐骑同心1次', 3202, 1, 13, [SENIOR_ORDER, 1], [SCROLL, 1]],
  ],
  41: [rise(41), dress(10)],
  43: [
    ['等级达到43级', '习得前三门绝技，便可领悟神功', 1005, 43, 1, [SENIOR_ORDER, 1], [LARGE_STAMINA_PILL, 1]],
    ['习得神功', '在武学中习得神功天地无锋', 3104, 1, 57, [GOLD, 10000], [DIAMOND, 30]],
  ],
  45: [
    ['等级达到45级', '炼体将在45级开放', 1005, 45, 1, [40051, 60], [40052, 60], [40053, 60]],
    ['炼体', '炼体1次，淬炼五行之力', 3003, 1, 5, [SENIOR_ORDER, 1], [SCROLL, 1]],
  ],
  46: [
    ['等级达到46级', '功法将在46级开放', 1005, 46, 1, [METHOD_PAGE, 100], [GOLD, 10000]],
    ['参悟功法', '参悟功法1次', 3102, 1, 12, [SENIOR_ORDER, 1], [SCROLL, 1]],
  ],
  48: [rise(48), dress(14)],
  53: [rise(53), dress(18)],
  55: [
    ['等级达到55级', '翅膀将在55级开放', 1005, 55, 1, [WING_EXPERIENCE, 8000], [SENIOR_ORDER, 3]],
    ['强化翅膀', '强化翅膀3次，遨游九天', 3203, 3, 19, [SENIOR_ORDER, 1], [SCROLL, 1]],
  ],
  60: [
    ['等级达到60级', '凤羽将在60级开放', 1005, 60, 1, [PHOENIX_FEATHER, 40], [LARGE_STAMINA_PILL, 1]],
    ['培养凤羽', '点亮凤羽1次，完成入门修行', 3204, 1, 14, [42105, 1], [TREASURE_ORDER, 10], [INSTRUMENT_LOT, 10], [DIAMOND, 200]],
  ],
};

/** Things that make the player stronger each day; only what he does on the same day counts. */
// biome-ignore format: a task a line
const daily = {
  chests: ['每日修行', '宝箱里有灵签和经验，今日打开2个', 105, 2, 33],
  draw: ['抽取法器', '每日补给的信里有灵签，今日抽取10次', 805, 10, 17],
  feed: ['培养宠物', '喂养同行的灵兽，今日升级2次', 808, 2, 84],
  forge: ['强化装备', '铜钱尽管花在装备上，今日强化5级', 901, 5, 6],
  study: ['参悟心法', '心法残页攒下来了，今日参悟1次', 3101, 1, 20],
  ride: ['强化坐骑', '坐骑又能强化了，今日强化1次', 3201, 1, 18],
  melt: ['合成宝石', '三颗宝石换一颗更好的，今日合成1次', 702, 1, 9],
  cultivate: ['修炼境界', '境界越高，攻防越强，今日修炼1次', 3002, 1, 3],
  refine: ['炼体', '五行材料攒下来了，今日炼体1次', 3003, 1, 5],
  learn: ['参悟功法', '功法残页攒下来了，今日参悟1次', 3102, 1, 12],
  trade: ['逛逛集市', '结晶别攒着，今日去开宝箱或买件好东西', 601, 1, 25],
} satisfies Record<string, Task>;
type Daily = keyof typeof daily;

/** The levels below use these groups in turn. */
const rounds: Daily[][] = [
  ['chests', 'draw', 'cultivate', 'forge', 'trade'],
  ['study', 'feed', 'melt', 'ride', 'refine', 'learn'],
];
/** The levels from which on players have enough material. */
const from: Partial<Record<Daily, number>> = { melt: 21, ride: 31, refine: 50, learn: 50 };

/** Players reach about one of these levels a day, in the first days more. */
const levels = [13, 15, 18, ...range(60, 20)];

/** A second number in `condParam` tells the servers to count only the current day. */
const row = ([title, name, condType, goal, jump, ...rewards]: Task, ...isDaily: 1[]) => ({
  ...{ title, name, condType, condParam: [goal, ...isDaily], jump },
  ...numbered('reward', rewards, ([id]) => id),
  ...numbered('num', rewards, ([, count]) => count),
});

const dailyRows = (level: number, i: number) =>
  rounds[i % rounds.length]
    .filter((name) => level >= (from[name] ?? 0))
    .map((name) => row([...daily[name], [GOLD, 20 * level]], 1));

export default table({ int: 'ID condType jump reward1..4 num1..4', string: 'title name', intarray: 'condParam' }, () =>
  [
    ...first.map((task) => row(task)),
    ...levels.flatMap((level, i) => [
      ...(opened[level] ?? [rise(level)]).map((task) => row(task)),
      ...dailyRows(level, i),
    ]),
  ].map((task, i) => ({ ID: i + 1, ...task })),
);
