import { GOLD } from '#data/goods';
import { skillsOf, TEACHING } from './balance/companions';
import { ATTACK, DEFENCE, joined, LIFE } from './balance/curves';
import people from './balance/people.json';
import { range, rowsOf, table } from './balance/table';

/** A card that stands for any hero of quality 4. */
const CARD = 49944;
/** From this awakening on each one also costs a copy of the hero. */
const COPIES_FROM = 4;

/** What each awakening of the heroes who join costs and brings; `lockGrade`: the big grade that it asks for. */
export default table(
  {
    int: `ID petId awake lockGrade itemID1..5 itemNum1..5 effectType1..3 effectValue1..3 skill1 skill2 isOpen`,
    string: 'desc',
  },
  () =>
    rowsOf('pet', people)
      .filter(({ soulItem }) => soulItem)
      .flatMap(({ ID, quality }) =>
        range(joined.awakenings).map((awake) => {
          const taught = TEACHING.indexOf(awake) + 1;
          const materials = [
            [GOLD, joined.awakeningGold(awake)],
            ...(taught ? [[CARD, 1]] : []),
            ...(awake >= COPIES_FROM ? [[ID, 1]] : []),
          ];
          const born = joined.born(quality);
          const support = `自动战斗中主角全属性再+${+(joined.support(quality) / 1000).toFixed(3)}%`;
          return {
            ID: 100 * ID + awake,
            petId: ID,
            awake,
            lockGrade: awake,
            ...Object.fromEntries(
              materials.flatMap(([id, count], i) => [
                [`itemID${i + 1}`, id],
                [`itemNum${i + 1}`, count],
              ]),
            ),
            ...Object.fromEntries(
              [LIFE, ATTACK, DEFENCE].flatMap((id, i) => [
                [`effectType${i + 1}`, id],
                [`effectValue${i + 1}`, born[id as 1]],
              ]),
            ),
            skill1: taught && 10 * ID + taught,
            isOpen: taught && 1,
            desc: taught ? `习得「${skillsOf[ID][taught][0]}」：${support}` : support,
          };
        }),
      ),
);
