// The heroes that roles have: the protagonist, who goes his way from realm to realm, and those who joined him.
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

/** Each tells whether a hero can't be given away now, as he is out somewhere; whoever sends heroes out fills it. */
export const holds: ((role: Role, id: number) => boolean)[] = [];

export const newBody = (bodyId: number) => ({
  bodyId,
  point: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 },
  willPower: 0,
  curpercent: refining.chance(bodyId),
});

/** The hero comes with the first realm nearly done: some strength, and a breakthrough soon. */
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

/** One whom soul jades have called. */
export const joining = (id: number): PetRecord => ({ ...newHero(id), level: 1, curpercent: 0, formation: 0 });

/** What the hero's way asks for next; nothing at its end. */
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

/** Goes on a part of the way; what it opens comes by itself. */
export function proceed(role: Role, id: number, changes: Partial<PetRecord>): void {
  heroes.change(role, id, changes);
  const hero = heroes.get(role, id);
  if (wayOf(hero) === 'level') rise(role, id, { level: hero.level + 1, curpercent: 0 });
}

/** A new level of realm or body, with the martial arts that it teaches. */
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
