import type { Skill } from '../skills';

export const leilian: Skill = {
  no: 8,
  name: '青雷链',
  school: 2,
  text: '雷在敌群里一个接一个跳',
  last: '两道雷先后出手',
  instrument: { id: 234001, name: '雷纹木', icon: 'lightning-branches', text: '雷劈过的老木，纹路里还藏着电光。' },
  triggerTime: [1900, 1850, 1800, 1700, 1600, 1400],
  count: [1, 1, 1, 1, 1, 2],
  foes: [3, 4, 5, 6, 7, 8],
  size: 0,
  factor: [305, 310, 315, 325, 330, 335],
  hits: { '105+1': 15 },
};

export const chanteng: Skill = {
  no: 9,
  name: '缠藤',
  school: 2,
  text: '藤蔓缠住一小片敌人',
  last: '藤圈大一圈并下毒',
  instrument: { id: 235003, name: '千藤杖', icon: 'curling-vines', text: '杖一落地，千藤缠身。' },
  triggerTime: [4200, 3800, 3800, 3400, 3400, 3200],
  count: [1, 1, 2, 2, 3, 4],
  size: [85, 90, 90, 95, 102, 115],
  factor: [65, 65, 70, 70, 70, 70],
  hits: { '114+1': 100 },
  lastHits: { '102+1': 100 },
};

export const zhuihun: Skill = {
  no: 10,
  name: '追魂叶',
  school: 2,
  text: '叶子先散开，再自己找人',
  last: '每片叶穿透两人',
  instrument: { id: 237003, name: '碧叶扇', icon: 'monstera-leaf', text: '扇出碧叶，叶子自己会找人。' },
  triggerTime: [2300, 2200, 2100, 2000, 1900, 1700],
  count: [3, 4, 5, 5, 6, 7],
  size: [16, 16, 16, 18, 18, 20],
  factor: [235, 240, 245, 250, 255, 260],
};

export const zhangwu: Skill = {
  no: 11,
  name: '瘴雾',
  school: 2,
  text: '身边一圈毒雾，走到哪毒到哪',
  last: '雾里的敌人慢三成',
  instrument: { id: 236003, name: '百草囊', icon: 'herbs-bundle', text: '百草俱全，毒草占了九十九。' },
  triggerTime: 6000,
  count: 1,
  size: [115, 122, 130, 140, 150, 175],
  factor: [65, 75, 90, 110, 130, 155],
  hits: { '102+1': 20 },
  lastHits: { '103+1': 100 },
};

export const baorui: Skill = {
  no: 12,
  name: '爆蕊',
  school: 2,
  text: '脚下留花种，追兵踩上就炸',
  last: '爆开再射出六粒花籽',
  instrument: { id: 235004, name: '花籽袋', icon: 'plant-seed', text: '随手撒种，处处开花。' },
  triggerTime: [1500, 1400, 1350, 1300, 1200, 1000],
  count: 1,
  size: [105, 112, 118, 125, 132, 140],
  factor: [125, 145, 165, 190, 220, 250],
};

export const lingfeng: Skill = {
  no: 13,
  name: '灵蜂',
  school: 2,
  text: '一只蜂连蜇一串人',
  last: '两只都带毒，蜇得更远',
  instrument: { id: 236004, name: '蜂巢铃', icon: 'beehive', text: '摇一摇铃，蜂群便出巢。' },
  triggerTime: [2500, 2400, 2300, 2300, 2200, 2000],
  count: [1, 1, 1, 1, 2, 2],
  foes: [4, 5, 6, 8, 7, 9],
  size: [16, 16, 16, 16, 16, 18],
  factor: [320, 325, 335, 340, 345, 355],
  lastHits: { '102+1': 100 },
};

export const huichun: Skill = {
  no: 14,
  name: '回春莲',
  school: 2,
  text: '脚下开莲：伤敌，也养自己',
  last: '治疗多三成，莲开更大',
  instrument: { id: 237004, name: '青莲灯', icon: 'lotus', text: '灯下青莲，伤敌也养己。' },
  triggerTime: [6000, 5800, 5600, 5400, 5200, 4800],
  count: 1,
  size: [120, 126, 132, 140, 150, 170],
  factor: [65, 70, 80, 90, 100, 110],
  gives: 111,
};
