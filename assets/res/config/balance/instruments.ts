interface Instrument {
  /** Its thousands tell the quality. */
  id: number;
  name: string;
  icon: string;
  /** 1 metal, 2 wood, 3 water, 4 fire, 5 earth. */
  school: number;
  /** The skill that it brings into battle, by its number among the families. */
  active?: number;
  passive?: number;
  /** The passive skill that it wakes to at a high star; the first one stays in force. */
  wakes?: number;
  text: string;
}

export const instruments: Instrument[] = [
  { id: 233001, name: '青锋匣', icon: 'flying-dagger', school: 1, active: 1, text: '匣中青锋三尺，逢敌自鸣。' },
  { id: 233002, name: '赤焰符', icon: 'flamed-leaf', school: 4, active: 22, text: '朱砂一笔，便是一团烈火。' },
  { id: 233003, name: '石笋印', icon: 'stamper', school: 5, active: 30, text: '落印之处，石笋破土而出。' },
  { id: 233004, name: '磨剑石', icon: 'sword-smithing', school: 1, passive: 1, text: '磨剑三年，出手便不留情。' },
  { id: 233005, name: '聚灵珠', icon: 'orbital-rays', school: 2, passive: 4, text: '聚天地灵气，散落之物自来。' },
  {
    id: 234001,
    name: '雷纹木',
    icon: 'lightning-branches',
    school: 2,
    active: 8,
    text: '雷劈过的老木，纹路里还藏着电光。',
  },
  { id: 234002, name: '霜华镜', icon: 'mirror-mirror', school: 3, active: 19, text: '镜面结霜，照谁谁冷。' },
  { id: 234003, name: '踏火铃', icon: 'ringing-bell', school: 4, active: 23, text: '一步一响，一响一团火。' },
  { id: 234004, name: '追风履', icon: 'winged-leg', school: 4, passive: 3, text: '穿上它，风也追不上你。' },
  { id: 234005, name: '铁叶衣', icon: 'layered-armor', school: 5, passive: 5, text: '铁叶层层，刀枪难入。' },
  { id: 235001, name: '银月轮', icon: 'concentric-crescents', school: 1, active: 2, text: '银轮如月，去而复返。' },
  { id: 235002, name: '断岳刀', icon: 'relic-blade', school: 1, active: 4, text: '传说一刀之下，山分两半。' },
  { id: 235003, name: '千藤杖', icon: 'curling-vines', school: 2, active: 9, text: '杖一落地，千藤缠身。' },
  { id: 235004, name: '花籽袋', icon: 'plant-seed', school: 2, active: 12, text: '随手撒种，处处开花。' },
  { id: 235005, name: '冰魄珠', icon: 'frozen-orb', school: 3, active: 16, text: '寒气凝成的珠子，落地成雹。' },
  { id: 235006, name: '鲛珠串', icon: 'oyster-pearl', school: 3, active: 21, text: '鲛人落泪成珠，跳个不停。' },
  {
    id: 235007,
    name: '爆竹串',
    icon: 'firework-rocket',
    school: 4,
    active: 27,
    text: '过年剩下的爆竹，一个带一个响。',
  },
  { id: 235008, name: '滚山球', icon: 'boulder-dash', school: 5, active: 29, text: '轻轻一推，满山都是它。' },
  { id: 235009, name: '长生锁', icon: 'locked-heart', school: 2, passive: 6, text: '锁住一口长生气，伤也好得快。' },
  { id: 235010, name: '沉香漏', icon: 'incense', school: 4, passive: 10, text: '香未燃尽，阵法不散。' },
  { id: 236001, name: '千针筒', icon: 'triple-needle', school: 1, active: 6, text: '一筒千针，人多时最痛快。' },
  { id: 236002, name: '镇剑碑', icon: 'sword-in-stone', school: 1, active: 7, text: '碑下镇着十二把不安分的剑。' },
  { id: 236003, name: '百草囊', icon: 'herbs-bundle', school: 2, active: 11, text: '百草俱全，毒草占了九十九。' },
  { id: 236004, name: '蜂巢铃', icon: 'beehive', school: 2, active: 13, text: '摇一摇铃，蜂群便出巢。' },
  { id: 236005, name: '寒玉笔', icon: 'paint-brush', school: 3, active: 15, text: '寒玉为笔，落笔成冰。' },
  { id: 236006, name: '定波旗', icon: 'tattered-banner', school: 3, active: 17, text: '旗一展，浪一推，清出一条路。' },
  {
    id: 236007,
    name: '龙首炉',
    icon: 'spiked-dragon-head',
    school: 4,
    active: 25,
    text: '龙首吐息，三丈之内寸草不生。',
  },
  { id: 236008, name: '赤日盘', icon: 'aztec-calendar-sun', school: 4, active: 28, text: '盘中一轮赤日，越转越烫。' },
  { id: 236009, name: '震山鼓', icon: 'drum', school: 5, active: 31, text: '鼓响三声，山也跟着震三震。' },
  { id: 236010, name: '流沙瓶', icon: 'cloth-jar', school: 5, active: 33, text: '瓶口一倾，平地成流沙。' },
  { id: 236011, name: '拔山索', icon: 'rope-coil', school: 5, active: 34, text: '拔山之力，尽在一索。' },
  { id: 236012, name: '日晷针', icon: 'sundial', school: 4, passive: 2, wakes: 19, text: '晷影一动，光阴都快了几分。' },
  {
    id: 236013,
    name: '千钧锤',
    icon: 'mace-head',
    school: 5,
    passive: 9,
    wakes: 14,
    text: '看着不大，挨一下便知千钧。',
  },
  {
    id: 236014,
    name: '扫叶帚',
    icon: 'broom',
    school: 1,
    passive: 18,
    wakes: 22,
    text: '一帚扫过，落叶与小妖都不见了。',
  },
  {
    id: 236015,
    name: '饮血玉',
    icon: 'dripping-stone',
    school: 3,
    passive: 13,
    wakes: 20,
    text: '饮血之玉，越战越暖。',
  },
  { id: 237001, name: '七星剑穗', icon: 'sword-hilt', school: 1, active: 3, text: '七星为穗，剑影绕身。' },
  { id: 237002, name: '穿云弓', icon: 'pocket-bow', school: 1, active: 5, text: '弓开满月，箭穿云层。' },
  { id: 237003, name: '碧叶扇', icon: 'monstera-leaf', school: 2, active: 10, text: '扇出碧叶，叶子自己会找人。' },
  { id: 237004, name: '青莲灯', icon: 'lotus', school: 2, active: 14, text: '灯下青莲，伤敌也养己。' },
  { id: 237005, name: '漩龙螺', icon: 'spiral-shell', school: 3, active: 18, text: '螺中藏着一道龙卷水。' },
  { id: 237006, name: '玄水盘', icon: 'bowl-spiral', school: 3, active: 20, text: '盘中玄水如镜，能挡六成灾。' },
  { id: 237007, name: '凤羽翎', icon: 'spear-feather', school: 4, active: 24, text: '凤凰遗羽，落处起火。' },
  { id: 237008, name: '引星盘', icon: 'star-cycle', school: 4, active: 26, text: '引一颗星，砸一个坑。' },
  { id: 237009, name: '玄龟印', icon: 'armoured-shell', school: 5, active: 32, text: '玄龟镇守，不动如山。' },
  { id: 237010, name: '地龙鞭', icon: 'whip', school: 5, active: 35, text: '一鞭下去，地龙翻身。' },
  { id: 237011, name: '透骨钉', icon: 'barbed-nails', school: 1, passive: 8, wakes: 7, text: '钉子虽小，穿骨而过。' },
  {
    id: 237012,
    name: '法相图',
    icon: 'third-eye',
    school: 5,
    passive: 11,
    wakes: 15,
    text: '图中法相一现，招招都大三分。',
  },
  {
    id: 237013,
    name: '慧眼珠',
    icon: 'crystal-eye',
    school: 4,
    passive: 12,
    wakes: 24,
    text: '慧眼一开，处处都是破绽。',
  },
  {
    id: 237014,
    name: '背水佩',
    icon: 'tribal-pendant',
    school: 3,
    passive: 16,
    wakes: 21,
    text: '越是绝境，佩上的光越亮。',
  },
  { id: 237015, name: '猎首令', icon: 'hunter-eyes', school: 2, passive: 17, wakes: 23, text: '令出必行，专取首级。' },
];

const qualities: Record<number, number> = { 233: 3, 234: 4, 235: 5, 236: 6, 237: 8 };
export const qualityOf = ({ id }: Instrument) => qualities[Math.floor(id / 1000)];
/** Colours of pictures by school, 1 metal to 5 earth. */
export const tints = ['', 'gold', 'jade', 'blue', 'red', 'amber'];
