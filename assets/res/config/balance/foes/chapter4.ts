import { around, fan, spot } from '../blows';
import type { Foe } from '../foes';

export const lantern: Foe = {
  no: 19,
  name: '灯笼蛛',
  plan: 'crawler',
  hp: 10500,
  speed: 112,
  radius: 28,
  touch: 3,
  every: 1400,
  eliteBlow: around(50, 4, 0, { lasts: 2600, period: 700 }),
};

export const bun: Foe = {
  no: 20,
  name: '蒸笼包',
  plan: 'hopper',
  hp: 30000,
  def: 800,
  speed: 60,
  radius: 31,
  touch: 3,
  drop: 'middle',
  every: 3400,
  within: 260,
  blow: spot(100, 9, 1100, { leap: 220 }),
};

export const crow: Foe = {
  no: 21,
  name: '火鸦',
  plan: 'flyer',
  hp: 8000,
  speed: 250,
  radius: 21,
  touch: 5,
  runs: 1900,
};

export const lion: Foe = {
  no: 22,
  name: '守门石狮',
  plan: 'fourlegged',
  hp: 54000,
  def: 5000,
  speed: 98,
  radius: 37,
  touch: 6,
  drop: 'large',
  every: 5000,
  within: 220,
  blow: fan(240, 60, 12, 1150),
};

// Its blow also hurts other foes: players can lead it into a crowd.
export const ink: Foe = {
  no: 23,
  name: '泼墨怪',
  plan: 'twolegged',
  hp: 12000,
  speed: 175,
  radius: 25,
  touch: 2,
  drop: 'middle',
  every: 9000,
  within: 90,
  blow: around(140, 15, 1100, { gives: '307+1', isBlind: true }),
};
