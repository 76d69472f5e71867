import { drops, foes, touchSkill } from './balance/foes';
import { table } from './balance/table';

const [SMALL, ELITE, GUARDIAN] = [1, 2, 3];
const ELITE_LIFE = 9;
const ELITE_TOUCH = 1.5;
/** Guardians end the stages without a boss of their own. */
const guardian = { hp: 2_200_000, touch: 5, slowest: 80, fastest: 140 };

export default table(
  {
    int: 'ID type hp attack def speed skill1..10',
    string: 'code deathMusic monstername',
    intarray: 'rewardPer rewardId rewardNum',
    stringarray: 'buffId',
  },
  foes.flatMap(({ name, code, hp, def, speed, touch, drop }, i) => {
    const id = 100 * (i + 1);
    const common = { code, attack: 10000, def, monstername: name };
    return [
      { ...common, ID: id + SMALL, type: SMALL, hp, speed, skill1: touchSkill(touch), ...drops[drop] },
      {
        ...common,
        ID: id + ELITE,
        type: ELITE,
        hp: hp * ELITE_LIFE,
        speed,
        skill1: touchSkill(touch * ELITE_TOUCH),
        buffId: ['302+1'],
        ...drops.elite,
      },
      {
        ...common,
        ID: id + GUARDIAN,
        type: GUARDIAN,
        hp: guardian.hp,
        speed: Math.max(guardian.slowest, Math.min(guardian.fastest, speed)),
        skill1: touchSkill(guardian.touch),
        buffId: ['301+1'],
      },
    ];
  }),
);
