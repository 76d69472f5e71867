// The heroes of roles: the protagonist, who rises from realm to realm, and his companions.
import { refining } from '#assets/res/config/balance/curves';
import type { PetRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { methods, techniques } from '#server/growth/arts';

/** The role's heroes; the protagonist is the first. */
export const heroes = new Belongings<PetRecord>(
  () => ({ 1: newHero(setting('newbie_pet_id')) }),
  (role, changed) => role.push('Pet', 'onUpdatePetDB', changed),
  (role, ids) => {
    for (const id of ids) role.push('Pet', 'onDelPet', id);
  },
);

/** Checks whether a hero is out somewhere and can't be given away. Modules that send heroes out fill this register. */
export const holds: ((role: Role, id: number) => boolean)[] = [];

export const newBody = (bodyId: number) => ({
  bodyId,
  point: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 },
  willPower: 0,
  curpercent: refining.chance(bodyId),
});

/** The protagonist begins near the end of the first realm, so that his first breakthrough comes soon. */
function newHero(id: number): PetRecord {
  return {
    id,
    level: 3,
    curpercent: 15,
    breakLv: 0,
    throughLv: 0,
    through_percent: 0,
    through_time: 0,
    formation: 1,
    body: newBody(1),
    awake: { level: 0 },
    grade: 0,
    destiny_list: [],
    skillLvl: 1,
  };
}

/** A new companion, called with soul jades. */
export const joining = (id: number): PetRecord => ({ ...newHero(id), level: 1, curpercent: 0, formation: 0 });

/** The protagonist's next step of growth; undefined after the last one. */
export function wayOf({
  level,
  curpercent,
  breakLv,
  throughLv,
}: PetRecord): 'step' | 'break' | 'through' | 'level' | undefined {
  const [now, next] = [level, level + 1].map((at) => rows('petlv').find((row) => row.level === at));
  if (now && curpercent < now.times) return 'step';
  if (!next) return undefined;
  if (breakLv < next.condition1) return 'break';
  return throughLv < next.condition2 ? 'through' : 'level';
}

/** Saves such a step; if it completes the level, the next level follows. */
export function proceed(role: Role, id: number, changes: Partial<PetRecord>): void {
  heroes.change(role, id, changes);
  const hero = heroes.get(role, id);
  if (wayOf(hero) === 'level') rise(role, id, { level: hero.level + 1, curpercent: 0 });
}

/** Raises the level of realm or body, and teaches the martial arts of the new one. */
export function rise(role: Role, id: number, changes: Partial<PetRecord>): void {
  heroes.change(role, id, changes);
  const { level, body } = heroes.get(role, id);
  methods.teach(role, level);
  techniques.teach(role, body.bodyId);
}

export function demandHome(role: Role, id: number): void {
  demand(!holds.some((isHeld) => isHeld(role, id)), 'pet_compose_pet_guard');
}

export const isProtagonist = (role: Role, id: number) => id === protagonist(role)[0];

export function protagonist(role: Role): [id: number, hero: PetRecord] {
  const [id, hero] = Object.entries(heroes.of(role))[0];
  return [Number(id), hero];
}
