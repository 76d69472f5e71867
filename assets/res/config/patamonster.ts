import { bosses } from './balance/bosses';
import { foes } from './balance/foes';
import { table } from './balance/table';

/** Who stands on the floors: the hero, a chest, and after these numbers the foes and the bosses of the stages. */
export const [HERO, CHEST, FOES, BOSSES] = [1, 2, 100, 200];

export default table(
  { int: 'id', number: 'scalePet', string: 'code spineCode actName upgradeEftRes processEftRes' },
  () => [
    { id: HERO, scalePet: 0.36 },
    { id: CHEST, scalePet: 1, code: 'locked-chest' },
    ...foes.map(({ code }, i) => ({ id: FOES + i + 1, scalePet: 1.7, spineCode: `enemy/${code}`, actName: 'atk' })),
    ...bosses.map(({ code }, i) => ({ id: BOSSES + i + 1, scalePet: 0.8, spineCode: `boss/${code}`, actName: 'atk' })),
  ],
);
