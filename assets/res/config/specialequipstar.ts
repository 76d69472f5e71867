import { GOLD } from '#data/goods';
import people from './balance/people.json';
import { swordSkills } from './balance/swordskills';
import { numbered, range, rowsOf, table } from './balance/table';

/** Bonuses on life, attack, defence and recovery: a hundredth for each star. */
const bonuses = [101, 201, 301, 1009];

function skillOf(star: number) {
  const skill = swordSkills.find((one) => one.star === star);
  return skill && { [`skill${skill.type}`]: skill.id, skillDesc: `「${skill.name}」${skill.descr}` };
}

export default table(
  { int: 'id petId star skill1 skill2 effectType1..4 value1..4 costItem1..3 costNum1..3', string: 'skillDesc' },
  () =>
    rowsOf('pet', people)
      .filter((hero) => hero.unlockSpecialEquipLv)
      .flatMap((hero) =>
        range(5, 0).map((star) => ({
          id: 100 * hero.ID + star,
          petId: hero.ID,
          star,
          ...skillOf(star),
          ...numbered('effectType', bonuses),
          ...numbered('value', bonuses, () => 100 * star),
          ...(star && { costItem1: 40586, costNum1: star, costItem2: GOLD, costNum2: 10_000_000 * star }),
        })),
      ),
);
