// How companions grow. The protagonist's growth is in `heroes.ts`.

import { commondefine, kindOf } from '#data/commondefine';
import { GOLD, TRAINING_PILL } from '#data/goods';
import { asksFor, isHeroCard, replaces } from '#heroes/hero/herocards';
import { withoutCopies } from '#heroes/hero/support';
import type { AwakeMaterials, Destiny, PetRecord } from '#net/link/protocol';
import { addUp, type Goods, perRole, type Role } from '#server/base/role';
import { anyOf, demand, idsIn, price, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';

const { PET_GRADE_NEED_TIME: STEPS } = commondefine;

const baseOf = ({ id }: Pick<PetRecord, 'id'>) => rowOf('pet', { ID: id }, 'common_game_config');
/** The names of price columns end in it. */
const qualityOf = (hero: PetRecord) => baseOf(hero).baseQuality as 4;

function levelPrice(hero: PetRecord, level: number): Goods[] {
  const row = rowOf('petlevel', { level }, 'pet_upgrade_level_max');
  const quality = qualityOf(hero);
  return [
    [TRAINING_PILL, row[`exp${quality}`]],
    [GOLD, row[`gold${quality}`]],
  ];
}

function gradePrice(hero: PetRecord, steps: number): Goods[] {
  const [gradeType, gradeTime] = [Math.floor(steps / STEPS), (steps % STEPS) + 1];
  const row = rowOf('petgrade', { gradeType, gradeTime }, 'pet_advance_grade_max');
  const quality = qualityOf(hero);
  return [
    [row[`itemID${quality}`], row[`itemNum${quality}`]],
    [GOLD, row[`costGold${quality}`]],
  ];
}

/** Pays for the next level. */
export function train(role: Role, hero: PetRecord): Partial<PetRecord> {
  const level = hero.level + 1;
  role.pay(levelPrice(hero, level));
  return { level };
}

/** Pays for the next step of his grade, which needs a level and an awakening. */
export function advance(role: Role, hero: PetRecord): Partial<PetRecord> {
  const cost = gradePrice(hero, hero.grade);
  const big = Math.floor(hero.grade / STEPS);
  demand(hero.level >= rowOf('petgradelocklv', { ID: big }, 'common_game_config').level, 'pet_advance_grade_level');
  const { [`lockGrade${qualityOf(hero)}` as const]: most } = rowOf(
    'petstarlockgrade',
    { starLv: hero.awake.level },
    'common_game_config',
  );
  demand(big < most, 'insufficient_conditions');
  role.pay(cost);
  return { grade: hero.grade + 1 };
}

/**
 * The price of a hero's next awakening: goods, and copies by their server ids. The client's choice has to match the
 * price exactly, and only copies can be given away.
 */
export function awakening(
  owned: Record<number, PetRecord>,
  id: number,
  { pet, item }: AwakeMaterials,
): { goods: Goods[]; copies: number[] } {
  const hero = owned[id];
  const awake = hero.awake.level + 1;
  const row = rowOf('petstarlv', { petId: hero.id, awake }, 'pet_max_awake_level');
  demand(hero.grade >= row.lockGrade * STEPS, 'insufficient_conditions');
  demand(Array.isArray(pet) && Array.isArray(item) && new Set(pet).size === pet.length, 'common_game_praram');
  const kept = withoutCopies(Object.entries(owned), ([, one]) => one).map(([key]) => Number(key));
  demand(
    pet.every((one) => Number.isInteger(one) && Object.hasOwn(owned, one) && one !== id && !kept.includes(one)),
    'pet_awake_pet',
  );
  const goods: Goods[] = [];
  let left = [...pet];
  const cards = item.map((one) => ({ ...one }));
  // Heroes asked for by name come before cards that stand for any hero.
  const asked = price(row, 'itemID#', 'itemNum#').sort(([a], [b]) => Number(isHeroCard(a)) - Number(isHeroCard(b)));
  for (const [material, count] of asked) {
    if (kindOf(material) !== commondefine.T_PET && !isHeroCard(material)) {
      goods.push([material, count]);
      continue;
    }
    let need = count;
    for (const card of cards.filter(({ id }) => replaces(id, material))) {
      demand(Number.isInteger(card.num) && card.num > 0, 'common_game_praram');
      const used = Math.min(need, card.num);
      if (used) goods.push([card.id, used]);
      card.num -= used;
      need -= used;
    }
    const given = left.filter((one) => asksFor(material, baseOf(owned[one]))).slice(0, need);
    left = left.filter((one) => !given.includes(one));
    demand(given.length === need, 'pet_awake_pet');
  }
  demand(!left.length && cards.every(({ num }) => num === 0), 'common_game_praram');
  return { goods, copies: pet };
}

// --- bonds

const BONDS = [1, 2, 3, 4] as const;

/** Adds the next bond, with the partners in the table. */
export function befriend({ id, awake, destiny_list }: PetRecord): Destiny[] {
  const next = BONDS[destiny_list.length];
  demand(next && awake.level >= setting(`petStarLv_Destiny_open${next}`), 'insufficient_conditions');
  const row = rowOf('petdestiny', { ID: id }, 'common_game_config');
  return [...destiny_list, { pet1: [row[`pet${next}_1`], row[`pet${next}_2`]].filter(Boolean), pet2: [] }];
}

/** Stones spent on each hero's bonds. */
const stones = perRole(() => new Map<PetRecord, number>());

/** Draws other partners for some bonds, as many as they have; the player may keep the old ones. */
export function reroll(role: Role, hero: PetRecord, numbers: readonly number[]): Destiny[] {
  const { id, destiny_list } = hero;
  const chosen = bondsIn(destiny_list, numbers);
  role.pay([[setting('pet_Destiny_item'), chosen.length]]);
  stones(role).set(hero, (stones(role).get(hero) ?? 0) + chosen.length);
  const row = rowOf('petdestiny', { ID: id }, 'common_game_config');
  return destiny_list.map((bond, i) => {
    if (!chosen.includes(i + 1)) return bond;
    const pet2: number[] = [];
    for (const _ of bond.pet1) {
      const others = rows('pet').filter(({ ID, soulItem }) => soulItem && ID !== id && !pet2.includes(ID));
      pet2.push(anyOf(others, ({ baseQuality }) => row[`ran${baseQuality as 4}`]).ID);
    }
    return { ...bond, pet2 };
  });
}

export function keepRolled({ destiny_list }: PetRecord, numbers: readonly number[]): Destiny[] {
  const chosen = bondsIn(destiny_list, numbers);
  demand(
    chosen.every((number) => destiny_list[number - 1].pet2.length),
    'insufficient_conditions',
  );
  return destiny_list.map((bond, i) => (chosen.includes(i + 1) ? { pet1: bond.pet2, pet2: [] } : bond));
}

function bondsIn(bonds: readonly Destiny[], numbers: readonly number[]): number[] {
  const chosen = idsIn(numbers);
  demand(
    chosen.every((number) => number > 0 && number <= bonds.length),
    'common_game_praram',
  );
  return chosen;
}

/** All that a hero's levels, grades and bonds have cost. */
export function spentOn(role: Role, hero: PetRecord): Goods[] {
  const levels = rows('petlevel').filter(({ level }) => level > 1 && level <= hero.level);
  const steps = Array.from({ length: hero.grade }, (_, step) => gradePrice(hero, step));
  const bonds: Goods = [setting('pet_Destiny_item'), stones(role).get(hero) ?? 0];
  return addUp([...levels.map(({ level }) => levelPrice(hero, level)), ...steps, [bonds]].flat()).filter(
    ([, count]) => count > 0,
  );
}

/** All that a hero has cost, he himself included. Heroes count as the jades that call them. */
export function worthOf(role: Role, hero: PetRecord): Goods[] {
  const awakenings = rows('petstarlv')
    .filter(({ petId, awake }) => petId === hero.id && awake <= hero.awake.level)
    .flatMap((row) => price(row, 'itemID#', 'itemNum#'));
  const materials: Goods[] = [[hero.id, 1], ...awakenings];
  const inJades = materials.map(([id, count]): Goods => {
    if (kindOf(id) !== commondefine.T_PET) return [id, count];
    const { soulItem, soulNum } = baseOf({ id });
    return [soulItem, count * soulNum];
  });
  return addUp([...inJades, ...spentOn(role, hero)]);
}
