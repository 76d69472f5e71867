import { GOLD } from '#data/goods';
import { FOUR, ownWeapon, parts } from './balance/curves';
import people from './balance/people.json';
import { numbered, rowsOf, table } from './balance/table';

export default table(
  { int: 'ID petId brokenMirror maxLv effectType1..10 value1..10 grow1..10 costItem1..10 costNum1..10' },
  () =>
    rowsOf('pet', people)
      .filter((hero) => hero.unlockSpecialEquipLv)
      .flatMap((hero) =>
        ownWeapon.levels.map((maxLv, stage) => ({
          ID: 100 * hero.ID + stage,
          petId: hero.ID,
          brokenMirror: stage,
          maxLv,
          ...numbered('effectType', FOUR),
          ...numbered('value', parts(ownWeapon.base(stage))),
          ...numbered('grow', parts(ownWeapon.growth(stage))),
          ...(stage < ownWeapon.levels.length - 1 && {
            costItem1: 40571,
            costNum1: 10 * ownWeapon.essence(maxLv),
            costItem2: GOLD,
            costNum2: 10 * ownWeapon.gold(maxLv),
          }),
        })),
      ),
);
