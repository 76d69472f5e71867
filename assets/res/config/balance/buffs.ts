/** An effect's kind (`groupID`) and its parameters 1, 2, 3 ... */
type Effect = readonly [kind: number, ...params: (number | string)[]];

export interface Buff {
  id: number;
  name: string;
  /** What a second one does: 0 rises, 1 the higher wins, 2 replaces, 3 the first stays, 4 side by side. */
  rule: number;
  /** 2: an ailment. */
  category: number;
  /** Milliseconds; -1: the whole battle, 0: at once. */
  time: number;
  /** The effects of each level. */
  levels: readonly (readonly Effect[])[];
  /** At most so many side by side. */
  most?: number;
  /** The buff that comes at its end. */
  next?: string;
}

const [REPLACES, STAYS, BESIDE] = [2, 3, 4];
const [BOON, AILMENT] = [1, 2];

// Effects, with what their parameters mean here.

/** An attribute for as long as the buff lasts. */
const attribute = (id: number, value: number): Effect => [1, id, value, value, 1];
const stun: Effect = [2, 1];
/** A share of the life, once. */
const heal = (share: number): Effect => [5, 1, share, 0, 999_999];
/** A share of the source's attack, again and again; `atOnce` 1: also at the start. */
const burn = (share: number, period: number, atOnce: number): Effect => [6, 0, 3, share, 0, 0, 0, 0, atOnce, period];
const immunity = (code: number, chance = 10_000): Effect => [10, code, chance];

const levels = <T>(values: readonly T[], effect: (value: T) => Effect) => values.map((value) => [effect(value)]);

const buff = (
  id: number,
  name: string,
  rule: number,
  category: number,
  time: number,
  effects: Buff['levels'],
  more: Partial<Buff> = {},
): Buff => ({ id, name, rule, category, time, levels: effects, ...more });

export const buffs: readonly Buff[] = [
  buff(
    3,
    '经验',
    REPLACES,
    BOON,
    0,
    levels([2, 5, 10, 40, 50], (exp) => [11, exp]),
  ),
  buff(4, '治疗', REPLACES, BOON, 0, levels([3000, 4000, 5000], heal)),
  // Everything on the map flies in.
  buff(5, '聚宝', REPLACES, BOON, 400, [[attribute(1033, 400_000)]]),
  buff(27, '银币', REPLACES, BOON, 0, [[[12, 10]]]),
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
  buff(104, '冰封', STAYS, AILMENT, 800, [[stun]]),
  buff(105, '眩晕', STAYS, AILMENT, 500, [[stun]]),
  buff(106, '迷乱', STAYS, AILMENT, 1000, [[[2, 2, 2000]]]),
  buff(
    107,
    '破甲',
    REPLACES,
    AILMENT,
    4000,
    levels([-1000, -2000], (share) => attribute(1023, share)),
  ),
  buff(110, '饮血', REPLACES, BOON, 0, levels([200, 250, 300], heal)),
  buff(111, '回春', REPLACES, BOON, 0, levels([150, 180, 210, 250, 300, 400], heal)),
  buff(114, '缠绕', STAYS, AILMENT, 1000, [[attribute(1031, -9000)]]),
  buff(
    115,
    '金钟罩',
    REPLACES,
    BOON,
    15_000,
    levels([600, 1000, 1500], (share) => [9, 0, 1, share, 0, 1]),
  ),
  buff(116, '再生', REPLACES, BOON, 0, levels([3000, 4500, 6000], heal)),
  buff(301, '首领之躯', STAYS, BOON, -1, [[1, 2, 100, 101].map((code) => immunity(code))]),
  buff(302, '精英之躯', STAYS, BOON, -1, [[immunity(100, 5000)]]),
  buff(303, '石皮', STAYS, BOON, -1, [[[14, 3, 5000]]]),
  // It gets up once, with a part of its life.
  buff(304, '散骨', STAYS, BOON, -1, [[[7, 10_000, 1, 1, 1, 0, 1, 1]]], { next: '305+1' }),
  buff(305, '再起', REPLACES, BOON, 0, [[heal(3000)]]),
  buff(306, '怨怒', STAYS, BOON, -1, [[[18, 2000, 1031, 1500]]]),
];

/** Id of an effect: its buff, the level, and its place there. */
export const effectID = (id: number, level: number, place: number) => 1000 * id + 10 * level + place;
