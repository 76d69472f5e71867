import { part } from './balance/curves';
import { numbered, table } from './balance/table';
import { codeOf, nameOf, treasures } from './balance/treasures';

const starFragments = [50, 50, 100, 100, 150];
const starGold = [500000, 1000000, 3000000, 4000000, 7500000];
const HERO = 10001;

/** Sets of one attribute at star 0, and for each star: first for every hero, then in addition for the protagonist. */
const worth = { base: 5.625, star: 1.125, own: 25, ownStar: 10 };

export default table(
  {
    int: `ID quality suitId chipId baseEffect1 baseValue1 baseStarGrow1 baseEffect2 baseValue2 baseStarGrow2 petOnly
      onlyEffect1 onlyValue1 onlyStarGrow1 onlyEffect2 onlyValue2 onlyStarGrow2 compoundNum
      starCostChipNum1..5 starCostGoldNum1..5 toChipNum toMoneyNum`,
    string: 'name code desc',
    intarray: 'obtainWay',
  },
  () =>
    treasures.map((one, i) => {
      const { attribute } = one.material;
      return {
        ID: 170001 + i,
        name: nameOf(one),
        code: codeOf(one),
        desc: one.thing.text,
        quality: 5,
        suitId: one.thing.suit ? 1000 + one.thing.suit : 0,
        chipId: 180001 + i,
        obtainWay: [45, 71],
        baseEffect1: attribute,
        baseValue1: part(attribute, worth.base),
        baseStarGrow1: part(attribute, worth.star),
        petOnly: HERO,
        onlyEffect1: attribute,
        onlyValue1: part(attribute, worth.own),
        onlyStarGrow1: part(attribute, worth.ownStar),
        compoundNum: 50,
        ...numbered('starCostChipNum', starFragments),
        ...numbered('starCostGoldNum', starGold),
      };
    }),
);
