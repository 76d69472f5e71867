import { dash, volley } from '../blows';
import type { Foe } from '../foes';

export const beetle: Foe = {
  no: 1,
  name: '岩甲虫',
  plan: 'crawler',
  hp: 10000,
  speed: 78,
  radius: 27,
  touch: 3,
};

// This blow hurts nobody: it only makes the toad hop.
export const toad: Foe = {
  no: 2,
  name: '衔钱蟾',
  plan: 'hopper',
  hp: 9000,
  speed: 60,
  radius: 26,
  touch: 3,
  every: 1600,
  within: 300,
  blow: dash(130, 0, 0, { speed: 420 }),
};

export const kite: Foe = {
  no: 3,
  name: '沙燕纸鸢',
  plan: 'flyer',
  hp: 4500,
  speed: 150,
  radius: 20,
  touch: 2,
  drop: 'swarm',
};

export const boar: Foe = {
  no: 4,
  name: '鬃猪',
  plan: 'fourlegged',
  hp: 26000,
  def: 2000,
  speed: 92,
  radius: 34,
  touch: 4,
  drop: 'middle',
  every: 4500,
  within: 360,
  blow: dash(380, 9, 900, { speed: 520, radius: 34 }),
};

export const imp: Foe = {
  no: 5,
  name: '独角山魈',
  plan: 'twolegged',
  hp: 36000,
  def: 6000,
  speed: 62,
  radius: 34,
  touch: 5,
  drop: 'middle',
};

export const wisp: Foe = {
  no: 6,
  name: '磷火',
  plan: 'spirit',
  hp: 14000,
  speed: 80,
  radius: 26,
  touch: 2,
  drop: 'middle',
  every: 5000,
  within: 420,
  blow: volley([0], 190, 4),
};
