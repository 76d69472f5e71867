import { WORLD } from './bosses';
import {
  AILMENT,
  attribute,
  BESIDE,
  BOON,
  type Buff,
  buff,
  burn,
  type Effect,
  heal,
  immunity,
  levels,
  REPLACES,
  rescue,
  STAYS,
  stun,
} from './effects';
import { goldMight } from './goldbeasts';
import { passiveBuffs } from './passives';
import { bossBlow } from './strikes';
import { range } from './table';

/** The second level of a boss's three blows. */
const fury = (chapter: number) => range(3).map((blow): Effect => [13, 10 * bossBlow(chapter, blow) + 2]);

const others: readonly Buff[] = [
  buff(
    3,
    '经验',
    REPLACES,
    BOON,
    0,
    levels([2, 5, 10, 40, 50], (exp) => [11, exp]),
  ),
  buff(4, '治疗', REPLACES, BOON, 0, levels([3000, 4000, 5000], heal)),
  // All things on the map fly to the hero.
  buff(5, '聚宝', REPLACES, BOON, 400, [[attribute(1033, 400_000)]]),
  buff(27, '银币', REPLACES, BOON, 0, [[[12, 10]]]),
  buff(28, '攻击提升', REPLACES, BOON, 10_000, [[attribute(201, 1000)]]),
  buff(29, '防御提升', REPLACES, BOON, 10_000, [[attribute(301, 1000)]]),
  buff(goldMight.buff, '金气', BESIDE, BOON, goldMight.time, [[[12, 10], attribute(1022, goldMight.share)]], {
    most: goldMight.most,
  }),
  buff(
    101,
    '灼烧',
    STAYS,
    AILMENT,
    3000,
    levels([1200, 2000], (share) => burn(share, 500, 1)),
  ),
  buff(102, '中毒', BESIDE, AILMENT, 4000, [[burn(800, 1000, 0)]], { most: 5 }),
  buff(
    103,
    '减速',
    REPLACES,
    AILMENT,
    1500,
    levels([-3000, -4000], (share) => attribute(1031, share)),
  ),
  buff(104, '冰封', STAYS, AILMENT, [800, 2000], [[stun], [stun]]),
  buff(105, '眩晕', STAYS, AILMENT, [500, 900], [[stun], [stun]]),
  buff(106, '迷乱', STAYS, AILMENT, 1000, [[[2, 2, 2000]]]),
  buff(
    107,
    '破甲',
    REPLACES,
    AILMENT,
    4000,
    levels([-1000, -2000], (share) => attribute(1023, share)),
  ),
  buff(111, '回春', REPLACES, BOON, 0, levels([150, 180, 210, 250, 300, 400], heal)),
  buff(114, '缠绕', STAYS, AILMENT, 1000, [[attribute(1031, -9000)]]),
  buff(301, '首领之躯', STAYS, BOON, -1, [[1, 2, 100, 101].map((code) => immunity(code))]),
  buff(302, '精英之躯', STAYS, BOON, -1, [[immunity(100, 5000)]]),
  buff(303, '石皮', STAYS, BOON, -1, [[[14, 3, 5000]]]),
  buff(304, '散骨', STAYS, BOON, -1, [[rescue]], { next: () => '305+1' }),
  buff(305, '再起', REPLACES, BOON, 0, [[heal(3000)]]),
  buff(306, '怨怒', STAYS, BOON, -1, [[[18, 2000, 1031, 1500]]]),
  buff(307, '引线', STAYS, BOON, 1400, [[]], { next: () => '308+1' }),
  buff(308, '自灭', REPLACES, BOON, 0, [[[6, 0, 1, 10_000, 0, 0, 0, 0, 1, 999_999]]]),
  // For blows that also hurt other foes.
  buff(309, '爆燃', REPLACES, AILMENT, 150, [[burn(30_000, 100, 0)]]),
  // Below half its life a boss is faster, and takes up the second level of its three blows.
  ...range(10).flatMap((chapter) => [
    buff(310 + chapter, '首领变招', STAYS, BOON, -1, [[[15, 0, 6, 2, 0, 2, 5000, 2, 10_000, `${320 + chapter}+1`, 1]]]),
    buff(320 + chapter, '狂怒', STAYS, BOON, -1, [[attribute(1031, 1000), ...fury(chapter)]]),
  ]),
  buff(320 + WORLD, '狂怒', STAYS, BOON, -1, [fury(WORLD)]),
  // What beasts do for their hero.
  buff(
    401,
    '玄甲',
    REPLACES,
    BOON,
    10_000,
    levels([600, 700, 800, 900, 1000, 1200], (share) => [9, 0, 1, share, 0, 1, 115]),
  ),
];

export const buffs = [...others, ...passiveBuffs].sort((a, b) => a.id - b.id);

/** Id of an effect: its buff, the level, and its place there. */
export const effectID = (id: number, level: number, place: number) => 1000 * id + 10 * level + place;
