import { FORGE_STONE, STAR_STONE } from '#data/goods';
import { equipment, slotAttributes } from './balance/curves';
import { range, table } from './balance/table';

export default table({ int: 'slotType starLv costId1..3 costNumOnce equipBaseEffect bless successPer1..3' }, () =>
  slotAttributes.flatMap((_, slot) =>
    range(10).map((star) => ({
      slotType: slot + 1,
      starLv: star,
      costId1: STAR_STONE,
      costId2: FORGE_STONE,
      costNumOnce: equipment.starStones(star),
      equipBaseEffect: equipment.starBonus(star),
      bless: equipment.starLuck(star),
      successPer1: equipment.starChance(star),
      successPer2: equipment.starChance(star) / 2,
    })),
  ),
);
