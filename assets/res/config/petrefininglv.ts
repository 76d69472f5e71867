import { GOLD } from '#data/goods';
import { FOUR, parts, refining } from './balance/curves';
import { numbered, table } from './balance/table';

const names = `凡胎 铜皮 铁骨 银筋 金髓 玉肌 琉璃身 赤焰身 玄冰身 雷罡身 星辰体 混元体 不坏金身`.split(' ');

export default table(
  { int: 'level willPower condition costId1..2 costNum1..2 effectType1..5 effectValue1..5', string: 'name' },
  () =>
    names.map((name, i) => ({
      level: i + 1,
      name,
      willPower: 100,
      condition: refining.realm(i + 1),
      costId1: GOLD,
      costNum1: refining.gold(i + 1),
      ...numbered('effectType', [...FOUR, 1022]),
      ...numbered('effectValue', [...parts(refining.sets(i + 1)), refining.damage]),
    })),
);
