import { noneTwice } from './table';

/** Six numbers for the levels 1 to 6, or one for all of them. */
export type Levels = number | readonly [number, number, number, number, number, number];

/** An active skill of the hero; its emitter defines how it works. */
export interface Skill {
  no: number;
  name: string;
  /** 1 metal, 2 wood, 3 water, 4 fire, 5 earth. */
  school: number;
  /** What it does, for the player, and what only its last level does. */
  text: string;
  last: string;
  /** The instrument that brings it into battle. */
  instrument?: { id: number; name: string; icon: string; text: string };
  /** Milliseconds between two firings. */
  triggerTime: Levels;
  /** Bullets of a firing. */
  count: Levels;
  /** Foes that a bullet strikes one after another, if it flies on. */
  foes?: Levels;
  /** How far a bullet reaches, px. */
  size: Levels;
  /** Damage in percent of the attack. */
  factor: Levels;
  /** Buffs that struck foes get, and their chances in percent. */
  hits?: Readonly<Record<string, Levels>>;
  /** What the last level adds to them. */
  lastHits?: Readonly<Record<string, Levels>>;
  /** The buff that the hero gets at each firing; it has the skill's level. */
  gives?: number;
  /** How many of the `forms` it has; all if this is missing. */
  forms?: number;
}

/** Names of the schools by number, as the column `hurt` has them. */
export const schools = ['', 'metal', 'wood', 'water', 'fire', 'earth'];

export const LEVELS = 6;

export const at = (levels: Levels, level: number): number => (typeof levels === 'number' ? levels : levels[level - 1]);

/** Factors for damage and size, by form; from level `last` on a skill does what the last level adds. */
export const forms = [
  { factor: 1, size: 1, last: 6 },
  { factor: 1.12, size: 1, last: 6 },
  { factor: 1.12, size: 1.15, last: 6 },
  { factor: 1.3, size: 1.15, last: 5 },
];

const files = import.meta.glob<Record<string, Skill>>('./skills/*.ts', { eager: true });
const named = Object.values(files).flatMap((file) => Object.entries(file));

/** All skills by number. `res` is the name of the export; the skill's emitter is `fire_<res>`. */
export const skills = Object.fromEntries(named.map(([res, skill]) => [skill.no, { ...skill, res }])) as Readonly<
  Record<number, Skill & { res: string }>
>;

noneTwice(
  'skills',
  named.map(([, { no }]) => no),
);

/** How the skills of the two buttons fight, in the order of `buttonSkills`; their levels change the damage alone. */
export const artFights: readonly (Pick<Skill, 'school' | 'hits'> & { res: string; gives?: string })[] = [
  { res: 'kaitian', school: 1 },
  { res: 'jinglei', school: 2, hits: { '105+2': 100 } },
  { res: 'bingfeng', school: 3, hits: { '104+2': 100 } },
  { res: 'mingwang', school: 5 },
  { res: 'baihua', school: 2, gives: '4+1' },
  { res: 'fengjuan', school: 3 },
  { res: 'liuxing', school: 4, hits: { '101+2': 100 } },
  { res: 'jingang', school: 5 },
  { res: 'jianwu', school: 1 },
  { res: 'dilie', school: 5, hits: { '105+1': 100 } },
  { res: 'dulong', school: 2, hits: { '102+1': 30 } },
  { res: 'fengwu', school: 4, hits: { '101+1': 30 } },
  { res: 'wufeng', school: 1, hits: { '107+2': 100 } },
  { res: 'leihuo', school: 4, hits: { '101+2': 100 } },
  { res: 'guichao', school: 3, hits: { '103+2': 100 } },
  { res: 'guiyi', school: 1 },
];
