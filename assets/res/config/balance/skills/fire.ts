import type { Skill } from '../skills';

export const liehuo: Skill = {
  no: 22,
  name: '烈火弹',
  school: 4,
  text: '火球炸开一片',
  last: '炸处留火两秒',
  instrument: { id: 233002, name: '赤焰符', icon: 'flamed-leaf', text: '朱砂一笔，便是一团烈火。' },
  triggerTime: [1500, 1450, 1400, 1350, 1250, 1100],
  count: [1, 1, 1, 1, 2, 2],
  size: [82, 88, 95, 104, 104, 125],
  factor: [140, 140, 145, 145, 150, 150],
  hits: { '101+1': 30 },
};

export const huojing: Skill = {
  no: 23,
  name: '火径',
  school: 4,
  text: '走过的地方着火：不停步就最强',
  last: '火迹更宽更久，点燃敌人',
  instrument: { id: 234003, name: '踏火铃', icon: 'ringing-bell', text: '一步一响，一响一团火。' },
  triggerTime: [480, 430, 410, 390, 370, 360],
  count: 1,
  size: [44, 46, 49, 52, 56, 64],
  factor: [65, 65, 70, 70, 70, 70],
  lastHits: { '101+1': 100 },
};

export const huofeng: Skill = {
  no: 24,
  name: '火凤',
  school: 4,
  text: '凤凰由内向外盘旋一大圈',
  last: '三凤同旋',
  instrument: { id: 237007, name: '凤羽翎', icon: 'spear-feather', text: '凤凰遗羽，落处起火。' },
  triggerTime: [4300, 4200, 4100, 4000, 3800, 3500],
  count: [1, 1, 1, 2, 2, 3],
  size: [50, 54, 58, 58, 62, 66],
  factor: [265, 265, 270, 275, 280, 285],
  hits: { '101+1': 20 },
};

export const longxi: Skill = {
  no: 25,
  name: '龙息',
  school: 4,
  text: '一口长火，朝哪走喷哪',
  last: '前后同时喷',
  instrument: { id: 236007, name: '龙首炉', icon: 'spiked-dragon-head', text: '龙首吐息，三丈之内寸草不生。' },
  triggerTime: [3300, 3100, 2950, 2800, 2650, 2600],
  count: [1, 1, 1, 1, 1, 2],
  size: [225, 235, 245, 255, 265, 280],
  factor: [150, 155, 160, 165, 165, 165],
  hits: { '101+1': 15 },
};

export const yunxing: Skill = {
  no: 26,
  name: '陨星',
  school: 4,
  text: '慢，但一砸一个坑：对付大家伙',
  last: '三星连落',
  instrument: { id: 237008, name: '引星盘', icon: 'star-cycle', text: '引一颗星，砸一个坑。' },
  triggerTime: [3800, 3700, 3600, 3500, 3300, 3000],
  count: [1, 1, 1, 2, 2, 3],
  size: [120, 126, 134, 134, 142, 160],
  factor: [140, 155, 170, 190, 210, 235],
  hits: { '101+2': 100 },
};

export const baozhu: Skill = {
  no: 27,
  name: '连珠爆竹',
  school: 4,
  text: '爆竹落地开花，一个带一个',
  last: '再多一代小爆竹',
  instrument: { id: 235007, name: '爆竹串', icon: 'firework-rocket', text: '过年剩下的爆竹，一个带一个响。' },
  triggerTime: [2600, 2500, 2400, 2300, 2200, 2000],
  count: [2, 2, 3, 3, 3, 4],
  size: [72, 75, 78, 80, 84, 90],
  factor: [170, 190, 215, 240, 265, 300],
};

export const chiri: Skill = {
  no: 28,
  name: '赤日轮',
  school: 4,
  text: '火轮贴身起转，一圈圈甩出去',
  last: '五轮齐出',
  instrument: { id: 236008, name: '赤日盘', icon: 'aztec-calendar-sun', text: '盘中一轮赤日，越转越烫。' },
  triggerTime: [4200, 3900, 3900, 3500, 3500, 3500],
  count: [2, 2, 3, 3, 4, 5],
  size: [30, 32, 34, 34, 36, 38],
  factor: [125, 125, 130, 130, 135, 140],
  hits: { '101+1': 15 },
};
