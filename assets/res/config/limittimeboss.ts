import { DIAMOND, GOLD, TREASURE_ORDER } from '#data/goods';
import { armyOf, bossTeamAt, teamAt } from './balance/formations';
import { numbered, range, table } from './balance/table';

const STAGES = 20;
const CHAPTERS = 10;

type Goods = readonly [item: number, count: number];

/** Every fifth stage has a boss. He is as strong as other foes two levels higher, so his level is 2 lower. */
const isLed = (stage: number) => stage % 5 === 0;

function prizeOf(stage: number): Goods[] {
  if (stage === STAGES) return [[TREASURE_ORDER, 3]];
  const diamonds: Goods[] = isLed(stage) ? [[DIAMOND, 5]] : [];
  return [stage % 2 ? [GOLD, 10_000] : [TREASURE_ORDER, 1], ...diamonds];
}

/** The foes' level rises from stage to stage; the servers know where it begins. */
export default table({ int: 'ID petId1..6 petLv reward1..4 num1..4' }, () =>
  range(STAGES).map((ID) => {
    const chapter = 1 + ((ID - 1) % CHAPTERS);
    const goods = prizeOf(ID);
    return {
      ...{ ID, petLv: Math.floor(0.8 * ID) - (isLed(ID) ? 2 : 0) },
      ...numbered('petId', armyOf(isLed(ID) ? bossTeamAt(1, chapter) : teamAt(1, chapter, ID))),
      ...numbered('reward', goods, ([id]) => id),
      ...numbered('num', goods, ([, count]) => count),
    };
  }),
);
