import { fan, spot, volley } from '../blows';
import type { Foe } from '../foes';

export const crab: Foe = {
  no: 13,
  name: '溪石蟹',
  plan: 'crawler',
  hp: 10000,
  speed: 104,
  radius: 28,
  touch: 3,
};

export const vase: Foe = {
  no: 14,
  name: '青花瓶灵',
  plan: 'spirit',
  hp: 18000,
  speed: 70,
  radius: 28,
  touch: 3,
  drop: 'middle',
  every: 4600,
  within: 420,
  blow: spot(130, 7, 1300, { pull: 120, lasts: 1500 }),
};

export const bat: Foe = {
  no: 15,
  name: '洞蝠',
  plan: 'flyer',
  hp: 7000,
  speed: 140,
  radius: 21,
  touch: 2,
  every: 8000,
  within: 340,
  blow: volley([0], 230, 3, { hits: '103+1' }),
};

export const clay: Foe = {
  no: 16,
  name: '陶俑兵',
  plan: 'twolegged',
  hp: 40000,
  def: 12000,
  speed: 66,
  radius: 36,
  touch: 6,
  drop: 'large',
  buff: '303+1',
  every: 5000,
  within: 170,
  blow: fan(190, 80, 11, 1150),
};

export const jiao: Foe = {
  no: 17,
  name: '寒潭小蛟',
  plan: 'serpent',
  hp: 26000,
  speed: 110,
  radius: 27,
  touch: 4,
  drop: 'middle',
  every: 4400,
  within: 460,
  blow: volley([0], 170, 6, { turn: 55, lasts: 4000 }),
};

// It has no blows and only runs away, but it leaves a treasure.
export const fox: Foe = {
  no: 18,
  name: '三尾狐',
  plan: 'fourlegged',
  hp: 30000,
  speed: 205,
  radius: 26,
  touch: 2,
  drop: 'treasure',
  keeps: 330,
};
