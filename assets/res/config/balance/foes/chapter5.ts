import { dash, volley } from '../blows';
import type { Foe } from '../foes';

export const skeleton: Foe = {
  no: 24,
  name: '骷髅卒',
  plan: 'twolegged',
  hp: 10000,
  speed: 118,
  radius: 28,
  touch: 3,
  eliteBuff: '304+1',
};

export const centipede: Foe = {
  no: 25,
  name: '百足',
  plan: 'serpent',
  hp: 14000,
  speed: 225,
  radius: 25,
  touch: 5,
  runs: 1900,
};

export const mask: Foe = {
  no: 26,
  name: '傩面',
  plan: 'spirit',
  hp: 22000,
  speed: 90,
  radius: 27,
  touch: 4,
  drop: 'middle',
  buff: '306+1',
};

export const hound: Foe = {
  no: 27,
  name: '墓犬',
  plan: 'fourlegged',
  hp: 20000,
  speed: 185,
  radius: 29,
  touch: 5,
  drop: 'middle',
  every: 5000,
  within: 250,
  blow: dash(240, 7, 750, { speed: 560, radius: 29 }),
};

export const ginseng: Foe = {
  no: 28,
  name: '人参娃',
  plan: 'plant',
  hp: 50000,
  def: 5000,
  speed: 26,
  radius: 35,
  touch: 5,
  drop: 'large',
  every: 8000,
  within: 520,
  blow: volley([-25, 25], 150, 4, { turn: 40 }),
};
