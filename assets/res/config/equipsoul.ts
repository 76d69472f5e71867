import { SOUL_STONE } from '#data/goods';
import { equipment, part, slotAttributes } from './balance/curves';
import { range, table } from './balance/table';

/** The colour of the frame around the piece's icon, a new one every ten levels. */
const lights = ['白', '绿', '蓝', '紫', '橙'];

export default table(
  { int: 'slotType soulLv costId1 costNum1 costId2 costNum2 effectValue1..4', string: 'buffDesc' },
  () =>
    slotAttributes.flatMap((attribute, slot) =>
      range(50).map((level) => ({
        slotType: slot + 1,
        soulLv: level,
        costId1: SOUL_STONE,
        costNum1: equipment.soulStones(level),
        effectValue1: part(attribute, equipment.soul(level)),
        buffDesc: `装备边框泛起${lights[Math.ceil(level / 10) - 1]}色魂光`,
      })),
    ),
);
