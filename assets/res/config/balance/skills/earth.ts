import type { Skill } from '../skills';

export const gunshi: Skill = {
  no: 29,
  name: '滚石',
  school: 5,
  text: '大石满屏滚，碾过一切',
  last: '碎成四块小石',
  instrument: { id: 235008, name: '滚山球', icon: 'boulder-dash', text: '轻轻一推，满山都是它。' },
  triggerTime: [4600, 4500, 4400, 4200, 4000, 3600],
  count: [1, 1, 1, 2, 2, 2],
  size: [46, 50, 55, 55, 60, 68],
  factor: [145, 165, 190, 220, 250, 290],
};

export const shilin: Skill = {
  no: 30,
  name: '石林',
  school: 5,
  text: '一圈石笋破土，把贴身的顶开',
  last: '外面再起一圈',
  instrument: { id: 233003, name: '石笋印', icon: 'crystal-growth', text: '落印之处，石笋破土而出。' },
  triggerTime: [2900, 2600, 2600, 2350, 2350, 2300],
  count: [6, 6, 8, 8, 10, 12],
  size: [46, 48, 48, 50, 50, 52],
  factor: [180, 180, 185, 185, 190, 190],
  hits: { '105+1': 30 },
};

export const zhenshan: Skill = {
  no: 31,
  name: '震山',
  school: 5,
  text: '踏地成震，一震比一震宽',
  last: '三震都击晕',
  instrument: { id: 236009, name: '震山鼓', icon: 'drum', text: '鼓响三声，山也跟着震三震。' },
  triggerTime: [4600, 4500, 4300, 4200, 4000, 3600],
  count: [1, 2, 2, 3, 3, 3],
  size: [140, 140, 150, 150, 160, 170],
  factor: [350, 355, 360, 365, 375, 380],
  lastHits: { '105+1': 100 },
};

export const guijia: Skill = {
  no: 32,
  name: '玄龟甲',
  school: 5,
  text: '龟甲整下挡住一击，再震回去',
  last: '三甲护身',
  instrument: { id: 237009, name: '玄龟印', icon: 'armoured-shell', text: '玄龟镇守，不动如山。' },
  triggerTime: [12000, 11500, 11000, 10000, 9500, 8000],
  count: [1, 1, 1, 2, 2, 3],
  size: [34, 34, 36, 36, 38, 40],
  factor: [70, 80, 95, 115, 140, 165],
  hits: { '105+1': 50 },
};

export const liusha: Skill = {
  no: 33,
  name: '流沙',
  school: 5,
  text: '一大片流沙，谁踩谁慢',
  last: '两处流沙，向中心吸',
  instrument: { id: 236010, name: '流沙瓶', icon: 'cloth-jar', text: '瓶口一倾，平地成流沙。' },
  triggerTime: [6200, 6000, 5800, 5600, 5300, 4800],
  count: [1, 1, 1, 1, 1, 2],
  size: [135, 145, 155, 165, 180, 195],
  factor: [65, 65, 70, 70, 70, 70],
  hits: { '103+2': 100 },
};

export const bashan: Skill = {
  no: 34,
  name: '拔山',
  school: 5,
  text: '巨石绕身飞转，然后甩出去',
  last: '甩出的石头命中即爆',
  instrument: { id: 236011, name: '拔山索', icon: 'rope-coil', text: '拔山之力，尽在一索。' },
  triggerTime: [4300, 4200, 4100, 4000, 3800, 3400],
  count: [3, 3, 4, 4, 5, 6],
  size: [34, 36, 36, 38, 40, 42],
  factor: [125, 130, 130, 135, 140, 145],
};

export const dilong: Skill = {
  no: 35,
  name: '地龙',
  school: 5,
  text: '土龙在地下追着人群钻',
  last: '钻过处留地刺',
  instrument: { id: 237010, name: '地龙鞭', icon: 'whip', text: '一鞭下去，地龙翻身。' },
  triggerTime: [5200, 5000, 4800, 4600, 4400, 4000],
  count: [1, 1, 1, 1, 2, 2],
  size: [38, 40, 44, 48, 48, 54],
  factor: [200, 200, 205, 210, 210, 215],
  hits: { '105+1': 15 },
};
