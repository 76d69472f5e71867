import { around, spot } from '../blows';
import type { Foe } from '../foes';

export const jumper: Foe = {
  no: 7,
  name: '跳尸',
  plan: 'twolegged',
  hp: 10000,
  speed: 96,
  radius: 28,
  touch: 3,
};

export const wolf: Foe = {
  no: 8,
  name: '林狼',
  plan: 'fourlegged',
  hp: 9000,
  speed: 155,
  radius: 27,
  touch: 3,
};

export const shoot: Foe = {
  no: 9,
  name: '笋将',
  plan: 'plant',
  hp: 18000,
  def: 600,
  speed: 30,
  radius: 32,
  touch: 4,
  drop: 'middle',
  every: 3600,
  within: 460,
  blow: spot(85, 9, 1000),
};

export const moth: Foe = {
  no: 10,
  name: '灯蛾',
  plan: 'flyer',
  hp: 8000,
  speed: 120,
  radius: 22,
  touch: 2,
  keeps: 240,
  every: 3000,
  within: 260,
  blow: around(75, 6, 700),
};

export const viper: Foe = {
  no: 11,
  name: '竹节蛇',
  plan: 'serpent',
  hp: 8000,
  speed: 210,
  radius: 22,
  touch: 5,
  runs: 1700,
};

export const lingzhi: Foe = {
  no: 12,
  name: '灵芝精',
  plan: 'plant',
  hp: 22000,
  speed: 40,
  radius: 30,
  touch: 3,
  drop: 'middle',
  every: 4500,
  within: 100,
  blow: around(120, 4, 1200, { hits: '106+1' }),
};
