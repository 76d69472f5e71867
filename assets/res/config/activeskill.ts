import { skillsOf, TEACHING } from './balance/companions';
import { counted, maps, skillOf } from './balance/copybosses';
import { joined } from './balance/curves';
import people from './balance/people.json';
import { swordSkills } from './balance/swordskills';
import { rowsOf, table } from './balance/table';

const SKILL = 2;
const percent = (value: number) => `${+(value / 100).toFixed(3)}%`;

/** Skills of the heroes who have joined. They never fight themselves; their skills help the protagonist. */
const ofHeroes = () =>
  rowsOf('pet', people).flatMap(({ ID, quality }) =>
    (skillsOf[ID] ?? []).map(([name, code], i) => {
      const support = joined.support(quality) * (1 + (i && TEACHING[i - 1]) / 10);
      const more = percent(joined.support(quality) / 10);
      return {
        id: 10 * ID + i,
        type: SKILL,
        name,
        descr: `自动战斗中，主角全部属性提高${percent(support)}；之后每次觉醒再提高${more}。`,
        code,
      };
    }),
  );

/** Skills of the bosses in the formation copy. */
const ofBosses = () =>
  maps.flatMap((map) => counted.map((skill, i) => ({ id: skillOf(map, i), type: SKILL, ...skill })));

export default table({ int: 'id type', string: 'name descr code' }, () => [
  ...ofHeroes(),
  ...ofBosses(),
  ...swordSkills.map(({ id, type, name, code, descr }) => ({ id, type, name, code, descr: `自动战斗中，${descr}。` })),
]);
