/** The passive skills by number, from 1 on: name and what they do. */
export const passives: [name: string, text: string][] = [
  ['磨锋', '攻击更高'],
  ['疾诀', '所有招数更快'],
  ['踏风', '脚步更快'],
  ['聚灵', '吸得远，长得快'],
  ['铁衣', '受伤更轻'],
  ['长息', '自己回血更多'],
  ['分影', '飞得快，飞得多'],
  ['透骨', '多穿人，多弹跳'],
  ['千钧', '推得远，打得重'],
  ['绵长', '阵与火都更久'],
  ['法相', '招数更大'],
  ['会心', '暴击更多更痛'],
  ['饮血', '杀敌回血'],
  ['荆棘', '谁打我，谁疼'],
  ['金钟', '杀敌得护罩'],
  ['背水', '血越少，手越重'],
  ['猎首', '专打精英和首领'],
  ['扫叶', '专清小怪'],
  ['落井', '痛打落水狗'],
  ['连步', '不停步，出手快'],
  ['替死', '免死一次再回血'],
  ['万夫', '敌越多，越勇猛'],
  ['余波', '每一击溅到旁边'],
  ['五行', '五系伤害都涨'],
];

/** Prefixes of a skill's name by its form: instruments improve their skill's form at certain stars. */
export const forms = ['', '锐·', '宏·', '极·'];

/** The skills of the two buttons, ultimate ones 1 to 12 and divine ones 13 to 16: damage at level 1 in percent. */
export const buttonSkills: [name: string, damage: number, text: string][] = [
  ['一剑开天', 900, '一道剑光劈穿屏幕'],
  ['惊雷破', 700, '满屏最多十二人中雷'],
  ['冰封千里', 250, '全屏冰封两秒'],
  ['不动明王', 200, '五层护甲，六秒内挡下一切'],
  ['百花回春', 350, '回血三成，花瓣伤敌'],
  ['风卷残云', 120, '把四周敌人卷到一处'],
  ['流星火雨', 400, '二十颗火石乱落'],
  ['金刚掌', 800, '掌印推出，撞飞一路'],
  ['剑舞九天', 220, '九剑绕身十秒'],
  ['地裂', 700, '三道裂缝向前炸开'],
  ['毒龙瘴', 110, '毒雾跟身八秒'],
  ['凤舞', 420, '六只火凤盘旋而出'],
  ['天地无锋', 1100, '先一剑横扫，再万剑齐落'],
  ['雷火劫', 900, '雷链所到，火柱冲天'],
  ['四海归潮', 900, '四面巨浪向外推'],
  ['万法归一', 500, '三秒内五系轮番爆发'],
];
/** Each further level adds this share of the first one's damage. */
export const BUTTON_SKILL_GROWTH = 0.12;
