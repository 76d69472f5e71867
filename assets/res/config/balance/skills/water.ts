import type { Skill } from '../skills';

export const bingzhui: Skill = {
  no: 15,
  name: '六出冰锥',
  school: 3,
  text: '冰锥向四周齐射，排成雪花',
  last: '十枝，命中后碎成小冰',
  instrument: { id: 236005, name: '寒玉笔', icon: 'paint-brush', text: '寒玉为笔，落笔成冰。' },
  triggerTime: [1900, 1850, 1800, 1700, 1600, 1500],
  count: [4, 5, 6, 7, 8, 10],
  size: [18, 18, 18, 20, 20, 20],
  factor: [440, 445, 455, 460, 465, 475],
  hits: { '103+1': 100 },
};

export const luobao: Skill = {
  no: 16,
  name: '落雹',
  school: 3,
  text: '冰雹专砸人群',
  last: '落点留冰面两秒',
  instrument: { id: 235005, name: '冰魄珠', icon: 'frozen-orb', text: '寒气凝成的珠子，落地成雹。' },
  triggerTime: [2300, 2200, 2150, 2100, 2000, 1800],
  count: [2, 3, 3, 4, 5, 7],
  size: [62, 64, 68, 70, 72, 78],
  factor: [125, 125, 130, 130, 135, 140],
  hits: { '104+1': 12 },
};

export const tuilang: Skill = {
  no: 17,
  name: '推浪',
  school: 3,
  text: '一道浪把人推开，清出一条路',
  last: '四面起浪',
  instrument: { id: 236006, name: '定波旗', icon: 'tattered-banner', text: '旗一展，浪一推，清出一条路。' },
  triggerTime: [2900, 2800, 2750, 2750, 2650, 2600],
  count: [1, 1, 1, 2, 2, 4],
  size: [90, 94, 102, 102, 112, 112],
  factor: [180, 185, 185, 190, 190, 195],
  hits: { '103+1': 100 },
};

export const xuanwo: Skill = {
  no: 18,
  name: '漩涡',
  school: 3,
  text: '把散兵卷成一堆，留给别的招打',
  last: '收尾炸开水柱',
  instrument: { id: 237005, name: '漩龙螺', icon: 'spiral-shell', text: '螺中藏着一道龙卷水。' },
  triggerTime: [5200, 5000, 4800, 4600, 4400, 4000],
  count: [1, 1, 1, 1, 2, 2],
  size: [125, 135, 145, 155, 160, 175],
  factor: [65, 65, 70, 70, 70, 70],
};

export const shuanghuan: Skill = {
  no: 19,
  name: '霜环',
  school: 3,
  text: '身周一圈霜爆，被围时救命',
  last: '0.4 秒后再爆一圈',
  instrument: { id: 234002, name: '霜华镜', icon: 'mirror-mirror', text: '镜面结霜，照谁谁冷。' },
  triggerTime: [3700, 3600, 3500, 3300, 3100, 2800],
  count: [1, 1, 1, 1, 1, 2],
  size: [150, 160, 172, 185, 200, 220],
  factor: [225, 245, 265, 285, 310, 335],
  hits: { '104+1': [25, 30, 35, 40, 45, 50] },
};

export const shuijing: Skill = {
  no: 20,
  name: '玄水镜',
  school: 3,
  text: '水镜绕身，替你挡下六成伤害',
  last: '每挡一次，周围结霜',
  instrument: { id: 237006, name: '玄水盘', icon: 'bowl-spiral', text: '盘中玄水如镜，能挡六成灾。' },
  triggerTime: [8000, 7500, 7000, 6500, 6000, 5000],
  count: [1, 2, 2, 3, 3, 4],
  size: [30, 30, 30, 32, 32, 34],
  factor: [60, 70, 80, 90, 100, 115],
};

export const tiaozhu: Skill = {
  no: 21,
  name: '跳珠',
  school: 3,
  text: '水珠在敌人和屏幕边之间乱跳',
  last: '三珠，更大更久',
  instrument: { id: 235006, name: '鲛珠串', icon: 'oyster-pearl', text: '鲛人落泪成珠，跳个不停。' },
  triggerTime: [2900, 2800, 2700, 2600, 2500, 2200],
  count: [1, 1, 2, 2, 2, 3],
  foes: [5, 6, 7, 9, 10, 13],
  size: [20, 20, 20, 22, 22, 24],
  factor: [425, 435, 440, 445, 455, 460],
};
