import { beasts as beastSkills } from '#assets/res/config/balance/beasts';
import { raiseAt } from '#assets/res/config/balance/swordskills';
import type { Rows } from '#data/tables/rows';
import type { Blow, State } from '#modes/formation/fight/events';
import type { soldiercfg } from '#modes/formation/soldiercfg';

/** Finds a row by its key; the client and the servers have tables of their own. */
export type Find = <Name extends 'faqi' | 'monsterlv' | 'multipleteam' | 'multipleteamattribute' | 'pet'>(
  table: Name,
  id: number,
) => Rows[Name] | undefined;

/** A part of a value, as a whole number; all rates are in ten-thousandths. */
export const part = (value: number, rate: number) => Math.floor((value * rate) / 10_000);

interface Fighter {
  readonly place: number;
  life: number;
  readonly full: number;
  readonly def: number;
  readonly dodge: number;
  /** Rounds that each state still lasts; `steady`: rounds until he can be stunned again. */
  readonly states: Partial<Record<Exclude<State, 'poisoned'> | 'steady', number>>;
  /** Damage by burning in each round. */
  burns: number;
}

type Help = 'bite' | 'heal' | 'shield';

export interface Hero extends Fighter {
  readonly isFoe: false;
  /** The schools of his instruments, 1 to 5, and which of them comes next. */
  readonly schools: readonly number[];
  turn: number;
  readonly beasts: readonly { readonly does: Help; readonly star: number }[];
  /** How much more his first strike and his first art do: they are skills of his own weapon. */
  readonly raised: Partial<Record<Blow, number>>;
  readonly atk: number;
  readonly recovery: number;
  /** What each school adds to the attack. */
  readonly elements: readonly number[];
  readonly speed: number;
  readonly hit: number;
  readonly crit: number;
  readonly uncrit: number;
  readonly critAdd: number;
  readonly critCut: number;
  add: number;
  readonly cut: number;
  /** The same against small foes, elites and bosses alone. */
  readonly addTo: readonly number[];
  readonly cutFrom: readonly number[];
  /** How much less heroes of his level hurt each other. */
  readonly calm: number;
  rage: number;
  shield: number;
  /** Rounds of poison that are left. */
  poison: number;
  isResolved: boolean;
}

export interface Foe extends Fighter {
  readonly isFoe: true;
  readonly kind: Body;
  /** 1 small, 2 elite, 3 boss. */
  readonly rank: number;
  readonly bite: number;
  /** The hero's defence that its bite is made for; `team`: how many foes share the difference to his real one. */
  readonly expects: number;
  readonly team: number;
  readonly isEndless: boolean;
  readonly atkcount: readonly number[];
  blows: number;
}

// --- heroes

/** The schools of a hero without instruments: metal. */
const BARE = [1];
/** What beasts do, by the buff that they give their hero in the stages; all others bite. */
const helps: Readonly<Record<number, Help>> = { 401: 'shield', 111: 'heal' };

/** Ten-thousandths by which a hero in the back row does less damage, and by which he takes less. */
const BEHIND = { add: 1000, cut: 1500 };

/** `turn`: the instrument that he begins with. */
export function heroOf(find: Find, { attr, level, gear, battlePos }: soldiercfg, turn = 0): Hero {
  const behind = battlePos % 100 > 3 ? BEHIND : { add: 0, cut: 0 };
  const value = (id: number) => Math.floor(attr[`ATTR_${id}`] ?? 0);
  const life = value(1);
  const schools = (gear?.instruments ?? []).flatMap((id) => find('faqi', id)?.faqiCamp ?? []);
  return {
    isFoe: false,
    ...{ place: battlePos, life, full: life, def: value(3), states: {}, burns: 0 },
    ...{ schools: schools.length ? schools : BARE, turn, atk: value(2), recovery: value(1008) },
    beasts: (gear?.beasts ?? []).map(({ ID, star }) => ({ star, does: helps[beastSkills[ID]?.gives ?? 0] ?? 'bite' })),
    raised: { skill: raiseAt(gear?.star ?? 0, 1), art: raiseAt(gear?.star ?? 0, 2) },
    elements: [1012, 1013, 1014, 1015, 1016].map(value),
    ...{ speed: value(1030), dodge: value(1001), hit: value(1002), crit: value(1003), uncrit: value(1004) },
    ...{ critAdd: value(1005), critCut: value(1006), add: value(1022) - behind.add, cut: value(1023) + behind.cut },
    ...{ addTo: [1024, 1026, 1028].map(value), cutFrom: [1025, 1027, 1029].map(value) },
    calm: strengthOf(find, level).effect_1023,
    ...{ rage: Math.min(100, value(2003)), shield: 0, poison: 0, isResolved: false },
  };
}

/** The strength of a level; levels beyond the last one have that of the last. */
function strengthOf(find: Find, level: number): Rows['monsterlv'] {
  const row = find('monsterlv', FIRST_LEVEL + level) ?? find('monsterlv', FIRST_LEVEL + LAST_LEVEL);
  if (!row) throw new Error(`no strength for level ${level}`);
  return row;
}
/** The key before the first row for formation battles, and the number of these rows. */
const FIRST_LEVEL = 20_000;
const LAST_LEVEL = 200;

// --- foes

/** Bodies by `petJobType`, from 1 on: life and bite compared with others, and the chance to dodge. */
const bodies = [
  { kind: 'crawler', life: 12_000, bite: 8500, dodge: 0 },
  { kind: 'hopper', life: 10_000, bite: 7000, dodge: 0 },
  { kind: 'flyer', life: 8500, bite: 9500, dodge: 1500 },
  { kind: 'fourlegged', life: 10_000, bite: 9000, dodge: 0 },
  { kind: 'twolegged', life: 11_000, bite: 7000, dodge: 0 },
  { kind: 'serpent', life: 9500, bite: 9300, dodge: 0 },
  { kind: 'plant', life: 10_000, bite: 7500, dodge: 0 },
  { kind: 'spirit', life: 9000, bite: 9500, dodge: 500 },
] as const;
const boss = { kind: 'boss', life: 10_000, bite: 10_000, dodge: 0 } as const;
type Body = (typeof bodies)[number]['kind'] | 'boss';

/** The weight of a foe in its team, by rank. */
const WEIGHTS = [0, 1, 3, 8];
/** Life of all foes together, in ten-thousandths of `hp`: the damage of one plain blow by a hero of their level. */
const LIFE = 630_000;
/** The bite of teams of one, two, and three or more, without and with a boss; `wave`: more for each further wave. */
const BITE = { plain: [7150, 9250, 10_000], withBoss: [4650, 5500, 6100], wave: 1000 };

/** 1 small, 2 elite, 3 boss, as the row's quality has it. */
function rankOf(find: Find, { petID, isBoss }: soldiercfg): number {
  const quality = find('pet', petID)?.quality ?? 0;
  if (isBoss || quality >= 7) return 3;
  return quality >= 5 ? 2 : 1;
}

/** The foes of all waves together have the life of one battle. */
export function foesOf(find: Find, waves: readonly (readonly soldiercfg[])[]): Foe[][] {
  const weigh = (team: readonly soldiercfg[]) => team.reduce((sum, one) => sum + WEIGHTS[rankOf(find, one)], 0);
  const all = weigh(waves.flat());
  return waves.map((team) => {
    const sizes = team.some((one) => rankOf(find, one) === 3) ? BITE.withBoss : BITE.plain;
    const strength = sizes[Math.min(team.length, 3) - 1] + BITE.wave * (waves.length - 1);
    return team.map((one) => {
      const { hp, attack, def } = strengthOf(find, one.level);
      const rank = rankOf(find, one);
      const { kind, ...body } = rank === 3 ? boss : bodies[((find('pet', one.petID)?.petJobType ?? 1) - 1) % 8];
      const raised = (value: number, id: number) => part(value, 10_000 + (one.attr[`ATTR_${id}`] ?? 0));
      const life = raised(Math.floor((part(part(hp, LIFE), body.life) * WEIGHTS[rank]) / all), 101);
      const bite = Math.floor((part(part(attack, strength), body.bite) * WEIGHTS[rank]) / weigh(team));
      return {
        isFoe: true,
        ...{ place: one.battlePos, kind, rank, life, full: life, dodge: body.dodge, states: {}, burns: 0 },
        ...{ bite: raised(bite, 201), def: raised(Math.floor(hp / 25), 301), expects: def, team: team.length },
        ...{ isEndless: one.isEndless, atkcount: one.atkcount, blows: 0 },
      };
    });
  });
}
