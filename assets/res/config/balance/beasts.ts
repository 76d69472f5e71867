/** What a beast does at its hero's side. */
interface Beast {
  name: string;
  text: string;
  icon: string;
  /** Its emitter, `fire_<res>`. */
  res: string;
  /** 1 metal to 5 earth. */
  school: number;
  /** Percent of the hero's attack; each star adds a fifth. */
  factor: number;
  /** Buffs that struck foes get, with their chances in percent. */
  hits?: Readonly<Record<string, number>>;
  /** The buff that its hero gets each time; it has a level for each star. */
  gives?: number;
}

/** By the beast's id. */
export const beasts: Readonly<Record<number, Beast>> = {
  101: { name: '狐火', text: '放出三团狐火，自己找人', icon: 'fox-head', res: 'huhuo', school: 4, factor: 130 },
  102: {
    ...{ name: '玄甲', text: '替主人披上一层护罩', icon: 'tortoise', res: 'xuanjia', school: 3, factor: 120 },
    gives: 401,
  },
  103: {
    ...{ name: '扑咬', text: '扑向敌人，一路撞开', icon: 'wolf-head', res: 'puyao', school: 1, factor: 320 },
    hits: { '107+1': 100 },
  },
  104: {
    ...{ name: '焚羽', text: '火羽四散，点燃敌人', icon: 'eagle-head', res: 'fenyu', school: 4, factor: 170 },
    hits: { '101+1': 30 },
  },
  105: { name: '青雷', text: '引雷，在敌群里连跳六人', icon: 'sea-dragon', res: 'qinglei', school: 2, factor: 240 },
  106: { name: '利爪', text: '挥爪抓伤身前的敌人', icon: 'lynx-head', res: 'lizhua', school: 1, factor: 150 },
  107: {
    ...{ name: '鹿鸣', text: '鹿鸣震敌，主人回血', icon: 'deer-head', res: 'luming', school: 2, factor: 100 },
    gives: 111,
  },
  108: {
    ...{ name: '捣药', text: '玉杵砸进敌群，砸晕他们', icon: 'rabbit-head', res: 'daoyao', school: 5, factor: 150 },
    hits: { '105+1': 40 },
  },
  109: { name: '落雷', text: '唤三道天雷劈向敌人', icon: 'hawk-emblem', res: 'luolei', school: 1, factor: 200 },
};

export const STARS = 6;
export const beastDamage = (factor: number, star: number) => Math.round(factor * (1 + 0.2 * star));
