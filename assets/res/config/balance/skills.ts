/** Six numbers for the levels 1 to 6, or one for all of them. */
export type Levels = number | readonly [number, number, number, number, number, number];

/** How an active family of `families.ts` fights; the rest stands in its fire prefab, `fire_<res>`. */
export interface Fight {
  res: string;
  /** What only the last level does, for the player. */
  last: string;
  /** Milliseconds between two firings. */
  triggerTime: Levels;
  /** Bullets of a firing. */
  count: Levels;
  /** Foes that a bullet strikes one after another, for those that go on. */
  foes?: Levels;
  /** How far a bullet reaches, px. */
  size: Levels;
  /** Damage in percent of the attack. */
  factor: Levels;
  /** Buffs of who is struck, and their chances in percent. */
  hits?: Readonly<Record<string, Levels>>;
  /** What the last level adds to them. */
  lastHits?: Readonly<Record<string, Levels>>;
  /** The hero's buff at each firing, as high as the level. */
  gives?: number;
  /** Higher forms that it has. */
  forms?: number;
}

export const LEVELS = 6;

export const at = (levels: Levels, level: number): number => (typeof levels === 'number' ? levels : levels[level - 1]);

/** What the forms 1 to 4 of a family are worth; from `last` on a level does what the last one does. */
export const forms = [
  { factor: 1, size: 1, last: 6 },
  { factor: 1.12, size: 1, last: 6 },
  { factor: 1.12, size: 1.15, last: 6 },
  { factor: 1.3, size: 1.15, last: 5 },
];

/** By the family's number. */
export const fights: Readonly<Record<number, Fight>> = {
  1: {
    res: 'feijian',
    last: '剑飞尽后折返，归途再伤一次',
    triggerTime: [1000, 900, 900, 850, 800, 750],
    count: [1, 1, 2, 2, 3, 3],
    foes: [2, 2, 2, 2, 2, 3],
    size: [18, 18, 18, 20, 20, 22],
    factor: [215, 220, 220, 225, 230, 235],
  },
  2: {
    res: 'yuelun',
    last: '月轮大一圈，归程加速',
    triggerTime: [2400, 2300, 2200, 2100, 2000, 1800],
    count: [1, 1, 1, 2, 2, 2],
    size: [44, 48, 52, 52, 56, 64],
    factor: [125, 150, 175, 210, 250, 300],
    hits: { '107+1': 100 },
  },
  3: {
    res: 'jianhuan',
    last: '剑环不再断开',
    triggerTime: 7000,
    count: [2, 3, 3, 4, 5, 6],
    size: [26, 26, 28, 28, 30, 32],
    factor: [125, 130, 130, 135, 140, 145],
  },
  4: {
    res: 'duanyue',
    last: '回身再斩一刀',
    triggerTime: [1500, 1400, 1250, 1200, 1100, 1100],
    count: [1, 1, 1, 1, 1, 2],
    size: [190, 200, 210, 225, 240, 250],
    factor: [200, 205, 210, 215, 220, 230],
  },
  5: {
    res: 'chuanyun',
    last: '箭到屏幕边弹回一次',
    triggerTime: [2600, 2200, 2200, 2000, 2000, 1900],
    count: [1, 1, 2, 2, 3, 3],
    size: [24, 24, 24, 28, 28, 32],
    factor: [155, 160, 160, 165, 165, 170],
    hits: { '107+2': 100 },
  },
  6: {
    res: 'baoyu',
    last: '针遇屏幕边反弹',
    triggerTime: [3000, 2900, 2800, 2700, 2600, 2400],
    count: [10, 12, 14, 17, 20, 26],
    size: [10, 10, 10, 12, 12, 12],
    factor: [315, 325, 340, 355, 370, 385],
  },
  7: {
    res: 'jianzhong',
    last: '十字变米字，八条臂',
    triggerTime: [2900, 2800, 2700, 2600, 2500, 2300],
    count: [8, 8, 12, 12, 16, 24],
    size: [52, 54, 54, 58, 58, 60],
    factor: [130, 140, 145, 155, 165, 175],
  },
  8: {
    res: 'leilian',
    last: '两道雷先后出手',
    triggerTime: [1900, 1850, 1800, 1700, 1600, 1400],
    count: [1, 1, 1, 1, 1, 2],
    foes: [3, 4, 5, 6, 7, 8],
    size: 0,
    factor: [305, 310, 315, 325, 330, 335],
    hits: { '105+1': 15 },
  },
  9: {
    res: 'chanteng',
    last: '藤圈大一圈并下毒',
    triggerTime: [4200, 3800, 3800, 3400, 3400, 3200],
    count: [1, 1, 2, 2, 3, 4],
    size: [85, 90, 90, 95, 95, 115],
    factor: [65, 65, 70, 70, 70, 70],
    hits: { '114+1': 100 },
    lastHits: { '102+1': 100 },
  },
  10: {
    res: 'zhuihun',
    last: '每片叶穿透两人',
    triggerTime: [2300, 2200, 2100, 2000, 1900, 1700],
    count: [3, 4, 5, 5, 6, 7],
    size: [16, 16, 16, 18, 18, 20],
    factor: [235, 240, 245, 250, 255, 260],
  },
  11: {
    res: 'zhangwu',
    last: '雾里的敌人慢三成',
    triggerTime: 6000,
    count: 1,
    size: [115, 122, 130, 140, 150, 175],
    factor: [65, 75, 90, 110, 130, 155],
    hits: { '102+1': 20 },
    lastHits: { '103+1': 100 },
  },
  12: {
    res: 'baorui',
    last: '爆开再射出六粒花籽',
    triggerTime: [1500, 1400, 1350, 1300, 1200, 1000],
    count: 1,
    size: [105, 112, 118, 125, 132, 140],
    factor: [125, 145, 165, 190, 220, 250],
  },
  13: {
    res: 'lingfeng',
    last: '两只都带毒，蜇得更远',
    triggerTime: [2500, 2400, 2300, 2300, 2200, 2000],
    count: [1, 1, 1, 1, 2, 2],
    foes: [4, 5, 6, 8, 7, 9],
    size: [16, 16, 16, 16, 16, 18],
    factor: [320, 325, 335, 340, 345, 355],
    lastHits: { '102+1': 100 },
  },
  14: {
    res: 'huichun',
    last: '治疗多三成，莲开更大',
    triggerTime: [6000, 5800, 5600, 5400, 5200, 4800],
    count: 1,
    size: [120, 126, 132, 140, 150, 170],
    factor: [65, 70, 80, 90, 100, 110],
    gives: 111,
  },
  15: {
    res: 'bingzhui',
    last: '十枝，命中后碎成小冰',
    triggerTime: [1900, 1850, 1800, 1700, 1600, 1500],
    count: [4, 5, 6, 7, 8, 10],
    size: [18, 18, 18, 20, 20, 20],
    factor: [440, 445, 455, 460, 465, 475],
    hits: { '103+1': 100 },
  },
  16: {
    res: 'luobao',
    last: '落点留冰面两秒',
    triggerTime: [2300, 2200, 2150, 2100, 2000, 1800],
    count: [2, 3, 3, 4, 5, 7],
    size: [62, 64, 68, 70, 72, 78],
    factor: [125, 125, 130, 130, 135, 140],
    hits: { '104+1': 12 },
  },
  17: {
    res: 'tuilang',
    last: '四面起浪',
    triggerTime: [2900, 2800, 2750, 2750, 2650, 2600],
    count: [1, 1, 1, 2, 2, 4],
    size: [90, 94, 102, 102, 112, 112],
    factor: [180, 185, 185, 190, 190, 195],
    hits: { '103+1': 100 },
  },
  18: {
    res: 'xuanwo',
    last: '收尾炸开水柱',
    triggerTime: [5200, 5000, 4800, 4600, 4400, 4000],
    count: [1, 1, 1, 1, 2, 2],
    size: [125, 135, 145, 155, 160, 175],
    factor: [65, 65, 70, 70, 70, 70],
  },
  19: {
    res: 'shuanghuan',
    last: '0.4 秒后再爆一圈',
    triggerTime: [3700, 3600, 3500, 3300, 3100, 2800],
    count: [1, 1, 1, 1, 1, 2],
    size: [150, 160, 172, 185, 200, 220],
    factor: [225, 245, 265, 285, 310, 335],
    hits: { '104+1': [25, 30, 35, 40, 45, 50] },
  },
  20: {
    res: 'shuijing',
    last: '每挡一次，周围结霜',
    triggerTime: [8000, 7500, 7000, 6500, 6000, 5000],
    count: [1, 2, 2, 3, 3, 4],
    size: [30, 30, 30, 32, 32, 34],
    factor: [60, 70, 80, 90, 100, 115],
  },
  21: {
    res: 'tiaozhu',
    last: '三珠，更大更久',
    triggerTime: [2900, 2800, 2700, 2600, 2500, 2200],
    count: [1, 1, 2, 2, 2, 3],
    foes: [5, 6, 7, 9, 10, 13],
    size: [20, 20, 20, 22, 22, 24],
    factor: [425, 435, 440, 445, 455, 460],
  },
  22: {
    res: 'liehuo',
    last: '炸处留火两秒',
    triggerTime: [1500, 1450, 1400, 1350, 1250, 1100],
    count: [1, 1, 1, 1, 2, 2],
    size: [82, 88, 95, 104, 104, 125],
    factor: [140, 140, 145, 145, 150, 150],
    hits: { '101+1': 30 },
  },
  23: {
    res: 'huojing',
    last: '火迹更宽更久，点燃敌人',
    triggerTime: [480, 430, 410, 390, 370, 360],
    count: 1,
    size: [44, 46, 49, 52, 56, 64],
    factor: [65, 65, 70, 70, 70, 70],
    lastHits: { '101+1': 100 },
  },
  24: {
    res: 'huofeng',
    last: '三凤同旋',
    triggerTime: [4300, 4200, 4100, 4000, 3800, 3500],
    count: [1, 1, 1, 2, 2, 3],
    size: [50, 54, 58, 58, 62, 66],
    factor: [265, 265, 270, 275, 280, 285],
    hits: { '101+1': 20 },
  },
  25: {
    res: 'longxi',
    last: '前后同时喷',
    triggerTime: [3300, 3100, 2950, 2800, 2650, 2600],
    count: [1, 1, 1, 1, 1, 2],
    size: [225, 235, 245, 255, 265, 280],
    factor: [150, 155, 160, 165, 165, 165],
    hits: { '101+1': 15 },
  },
  26: {
    res: 'yunxing',
    last: '三星连落',
    triggerTime: [3800, 3700, 3600, 3500, 3300, 3000],
    count: [1, 1, 1, 2, 2, 3],
    size: [120, 126, 134, 134, 142, 160],
    factor: [140, 155, 170, 190, 210, 235],
    hits: { '101+2': 100 },
  },
  27: {
    res: 'baozhu',
    last: '再多一代小爆竹',
    triggerTime: [2600, 2500, 2400, 2300, 2200, 2000],
    count: [2, 2, 3, 3, 3, 4],
    size: [72, 75, 78, 80, 84, 90],
    factor: [170, 190, 215, 240, 265, 300],
  },
  28: {
    res: 'chiri',
    last: '五轮齐出',
    triggerTime: [4200, 3900, 3900, 3500, 3500, 3500],
    count: [2, 2, 3, 3, 4, 5],
    size: [30, 32, 34, 34, 36, 38],
    factor: [125, 125, 130, 130, 135, 140],
    hits: { '101+1': 15 },
  },
  29: {
    res: 'gunshi',
    last: '碎成四块小石',
    triggerTime: [4600, 4500, 4400, 4200, 4000, 3600],
    count: [1, 1, 1, 2, 2, 2],
    size: [46, 50, 55, 55, 60, 68],
    factor: [145, 165, 190, 220, 250, 290],
  },
  30: {
    res: 'shilin',
    last: '外面再起一圈',
    triggerTime: [2900, 2600, 2600, 2350, 2350, 2300],
    count: [6, 6, 8, 8, 10, 12],
    size: [46, 48, 48, 50, 50, 52],
    factor: [180, 180, 185, 185, 190, 190],
    hits: { '105+1': 30 },
  },
  31: {
    res: 'zhenshan',
    last: '三震都击晕',
    triggerTime: [4600, 4500, 4300, 4200, 4000, 3600],
    count: [1, 2, 2, 3, 3, 3],
    size: [140, 140, 150, 150, 160, 170],
    factor: [350, 355, 360, 365, 375, 380],
    lastHits: { '105+1': 100 },
  },
  32: {
    res: 'guijia',
    last: '三甲护身',
    triggerTime: [12000, 11500, 11000, 10000, 9500, 8000],
    count: [1, 1, 1, 2, 2, 3],
    size: [34, 34, 36, 36, 38, 40],
    factor: [70, 80, 95, 115, 140, 165],
    hits: { '105+1': 50 },
  },
  33: {
    res: 'liusha',
    last: '两处流沙，向中心吸',
    triggerTime: [6200, 6000, 5800, 5600, 5300, 4800],
    count: [1, 1, 1, 1, 1, 2],
    size: [135, 145, 155, 165, 180, 195],
    factor: [65, 65, 70, 70, 70, 70],
    hits: { '103+2': 100 },
  },
  34: {
    res: 'bashan',
    last: '甩出的石头命中即爆',
    triggerTime: [4300, 4200, 4100, 4000, 3800, 3400],
    count: [3, 3, 4, 4, 5, 6],
    size: [34, 36, 36, 38, 40, 42],
    factor: [125, 130, 130, 135, 140, 145],
  },
  35: {
    res: 'dilong',
    last: '钻过处留地刺',
    triggerTime: [5200, 5000, 4800, 4600, 4400, 4000],
    count: [1, 1, 1, 1, 2, 2],
    size: [38, 40, 44, 48, 48, 54],
    factor: [200, 200, 205, 210, 210, 215],
    hits: { '105+1': 15 },
  },
  36: {
    res: 'wanjian',
    last: '剑落处再起剑光',
    triggerTime: [6000, 5800, 5600, 5400, 5000, 4500],
    count: [16, 18, 20, 23, 26, 32],
    size: [56, 56, 58, 58, 60, 64],
    factor: [190, 215, 240, 270, 305, 340],
    hits: { '107+1': 100 },
    forms: 2,
  },
};

/** How the skills of the two buttons fight, in the order of `buttonSkills`; their levels change the damage alone. */
export const artFights: readonly (Pick<Fight, 'res' | 'hits'> & { school: number; gives?: string })[] = [
  { res: 'kaitian', school: 1 },
  { res: 'jinglei', school: 2, hits: { '105+2': 100 } },
  { res: 'bingfeng', school: 3, hits: { '104+2': 100 } },
  { res: 'mingwang', school: 5 },
  { res: 'baihua', school: 2, gives: '4+1' },
  { res: 'fengjuan', school: 3 },
  { res: 'liuxing', school: 4, hits: { '101+2': 100 } },
  { res: 'jingang', school: 5 },
  { res: 'jianwu', school: 1 },
  { res: 'dilie', school: 5, hits: { '105+1': 100 } },
  { res: 'dulong', school: 2, hits: { '102+1': 30 } },
  { res: 'fengwu', school: 4, hits: { '101+1': 30 } },
  { res: 'wufeng', school: 1, hits: { '107+2': 100 } },
  { res: 'leihuo', school: 4, hits: { '101+2': 100 } },
  { res: 'guichao', school: 3, hits: { '103+2': 100 } },
  { res: 'guiyi', school: 1 },
];
