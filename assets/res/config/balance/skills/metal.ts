import type { Skill } from '../skills';

export const feijian: Skill = {
  no: 1,
  name: '飞剑',
  school: 1,
  text: '最近的敌人吃一串飞剑',
  last: '剑飞尽后折返，归途再伤一次',
  instrument: { id: 233001, name: '青锋匣', icon: 'flying-dagger', text: '匣中青锋三尺，逢敌自鸣。' },
  triggerTime: [1000, 900, 900, 850, 800, 750],
  count: [1, 1, 2, 2, 3, 3],
  foes: [2, 2, 2, 2, 2, 3],
  size: [18, 18, 18, 20, 20, 22],
  factor: [215, 220, 220, 225, 230, 235],
};

export const yuelun: Skill = {
  no: 2,
  name: '月轮',
  school: 1,
  text: '月轮掷向身后又飞回，护住退路',
  last: '月轮大一圈，归程加速',
  instrument: { id: 235001, name: '银月轮', icon: 'concentric-crescents', text: '银轮如月，去而复返。' },
  triggerTime: [2400, 2300, 2200, 2100, 2000, 1800],
  count: [1, 1, 1, 2, 2, 2],
  size: [44, 48, 52, 52, 56, 64],
  factor: [125, 150, 175, 210, 250, 300],
  hits: { '107+1': 100 },
};

export const jianhuan: Skill = {
  no: 3,
  name: '剑环',
  school: 1,
  text: '飞剑绕身，近者先伤',
  last: '剑环不再断开',
  instrument: { id: 237001, name: '七星剑穗', icon: 'sword-hilt', text: '七星为穗，剑影绕身。' },
  triggerTime: 7000,
  count: [2, 3, 3, 4, 5, 6],
  size: [26, 26, 28, 28, 30, 32],
  factor: [125, 130, 130, 135, 140, 145],
};

export const duanyue: Skill = {
  no: 4,
  name: '断岳斩',
  school: 1,
  text: '朝行走方向劈出大弧：迎着打',
  last: '回身再斩一刀',
  instrument: { id: 235002, name: '断岳刀', icon: 'relic-blade', text: '传说一刀之下，山分两半。' },
  triggerTime: [1500, 1400, 1250, 1200, 1100, 1100],
  count: [1, 1, 1, 1, 1, 2],
  size: [190, 200, 210, 225, 240, 250],
  factor: [200, 205, 210, 215, 220, 230],
};

export const chuanyun: Skill = {
  no: 5,
  name: '穿云箭',
  school: 1,
  text: '一箭穿透整条线',
  last: '箭到屏幕边弹回一次',
  instrument: { id: 237002, name: '穿云弓', icon: 'pocket-bow', text: '弓开满月，箭穿云层。' },
  triggerTime: [2600, 2200, 2200, 2000, 2000, 1900],
  count: [1, 1, 2, 2, 3, 3],
  size: [24, 24, 24, 28, 28, 32],
  factor: [155, 160, 160, 165, 165, 170],
  hits: { '107+2': 100 },
};

export const baoyu: Skill = {
  no: 6,
  name: '暴雨针',
  school: 1,
  text: '四面撒针，人多时最痛快',
  last: '针遇屏幕边反弹',
  instrument: { id: 236001, name: '千针筒', icon: 'triple-needle', text: '一筒千针，人多时最痛快。' },
  triggerTime: [3000, 2900, 2800, 2700, 2600, 2400],
  count: [10, 12, 14, 17, 20, 26],
  size: [10, 10, 10, 12, 12, 12],
  factor: [315, 325, 340, 355, 370, 385],
};

export const jianzhong: Skill = {
  no: 7,
  name: '十字剑冢',
  school: 1,
  text: '地下长出剑来，由近到远排成十字',
  last: '十字变米字，八条臂',
  instrument: { id: 236002, name: '镇剑碑', icon: 'sword-in-stone', text: '碑下镇着十二把不安分的剑。' },
  triggerTime: [2900, 2800, 2700, 2600, 2500, 2300],
  count: [8, 8, 12, 12, 16, 24],
  size: [52, 54, 54, 58, 58, 60],
  factor: [130, 140, 145, 155, 165, 175],
};

export const wanjian: Skill = {
  no: 36,
  name: '万剑归宗',
  school: 1,
  text: '天上落剑，满屏都是',
  last: '剑落处再起剑光',
  triggerTime: [6000, 5800, 5600, 5400, 5000, 4500],
  count: [16, 18, 20, 23, 26, 32],
  size: [56, 56, 58, 58, 60, 64],
  factor: [190, 215, 240, 270, 305, 340],
  hits: { '107+1': 100 },
  forms: 2,
};
