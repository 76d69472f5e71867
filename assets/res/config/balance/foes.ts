/** What a foe leaves behind: ids of `fightitem` with their chances. */
const ORB = 1001;
const FOOD = 1101;
export const drops = {
  small: { rewardId: [ORB, FOOD], rewardPer: [9000, 60] },
  swarm: { rewardId: [ORB, FOOD], rewardPer: [4500, 60] },
  middle: { rewardId: [1002, FOOD], rewardPer: [9500, 60] },
  large: { rewardId: [1003, FOOD], rewardPer: [9500, 60] },
  treasure: { rewardId: [1005, FOOD, 1201], rewardPer: [10000, 5000, 5000] },
  elite: { rewardId: [1004, FOOD, 1201, 1104], rewardPer: [10000, 3500, 3000, 500] },
};

export interface Foe {
  name: string;
  /** Its figure, `model/enemy/<code>`. */
  code: string;
  /** Against the row of `monsterlv`, in ten-thousandths. */
  hp: number;
  def: number;
  /** px a second. */
  speed: number;
  radius: number;
  /** What its touch takes from the expected hero's life, in percent. */
  touch: number;
  drop: keyof typeof drops;
}

const foe = (
  name: string,
  code: string,
  [hp, def, speed]: [number, number, number],
  radius: number,
  touch: number,
  drop: Foe['drop'] = 'small',
): Foe => ({ name, code, hp, def, speed, radius, touch, drop });

/** By number, from 1 on: the first six belong to chapter 1, the next to 2 and 3, then five each to 4 and 5. */
export const foes: readonly Foe[] = [
  foe('岩甲虫', 'beetle', [10000, 0, 78], 27, 3),
  foe('衔钱蟾', 'toad', [9000, 0, 60], 26, 3),
  foe('沙燕纸鸢', 'kite', [4500, 0, 150], 20, 2, 'swarm'),
  foe('鬃猪', 'boar', [26000, 2000, 92], 34, 4, 'middle'),
  foe('独角山魈', 'imp', [36000, 6000, 62], 34, 5, 'middle'),
  foe('磷火', 'wisp', [14000, 0, 80], 26, 2, 'middle'),
  foe('跳尸', 'jumper', [10000, 0, 86], 28, 3),
  foe('林狼', 'wolf', [9000, 0, 155], 27, 3),
  foe('笋将', 'shoot', [18000, 600, 30], 32, 4, 'middle'),
  foe('灯蛾', 'moth', [8000, 0, 120], 22, 2),
  foe('竹节蛇', 'viper', [8000, 0, 210], 22, 6),
  foe('灵芝精', 'lingzhi', [22000, 0, 40], 30, 3, 'middle'),
  foe('溪石蟹', 'crab', [10000, 0, 88], 28, 3),
  foe('青花瓶灵', 'vase', [18000, 0, 70], 28, 3, 'middle'),
  foe('洞蝠', 'bat', [7000, 0, 140], 21, 2),
  foe('陶俑兵', 'clay', [40000, 12000, 66], 36, 6, 'large'),
  foe('寒潭小蛟', 'jiao', [26000, 0, 110], 27, 4, 'middle'),
  foe('三尾狐', 'fox', [30000, 0, 205], 26, 2, 'treasure'),
  foe('灯笼蛛', 'lantern', [10500, 0, 92], 28, 3),
  foe('蒸笼包', 'bun', [30000, 800, 60], 31, 4, 'middle'),
  foe('火鸦', 'crow', [8000, 0, 250], 21, 6),
  foe('守门石狮', 'lion', [54000, 5000, 98], 37, 6, 'large'),
  foe('泼墨怪', 'ink', [12000, 0, 175], 25, 2, 'middle'),
  foe('骷髅卒', 'skeleton', [10000, 0, 92], 28, 3),
  foe('百足', 'centipede', [14000, 0, 225], 25, 7),
  foe('傩面', 'mask', [22000, 0, 90], 27, 4, 'middle'),
  foe('墓犬', 'hound', [20000, 0, 185], 29, 5, 'middle'),
  foe('人参娃', 'ginseng', [50000, 5000, 26], 35, 5, 'large'),
];

/** Row of `skill` by which a foe's touch takes so many percent. */
export const touchSkill = (share: number) => 50010 + Math.round(share);
/** Family of one of a boss's three blows. */
export const bossBlow = (chapter: number, blow: number) => 5300 + 10 * chapter + blow;
/** Factor of a blow that takes so many percent of the expected hero's life, in ten-thousandths. */
export const shareFactor = (share: number) => 5700 + 1076 * share;
