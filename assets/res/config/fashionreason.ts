import { ATTACK, DEFENCE, fashions, LIFE, parts } from './balance/curves';
import { numbered, table } from './balance/table';

const raised = [LIFE, ATTACK, DEFENCE] as const;
const lines = [
  { name: '青莲', quality: 4 },
  { name: '赤霄', quality: 5 },
  { name: '玄冥', quality: 6 },
  { name: '紫电', quality: 6 },
  { name: '太初', quality: 7 },
];
/** Each line has two bonds: its clothing, mount and wing with one of these auras. */
const auras = [
  { name: '真气', first: 195002 },
  { name: '道韵', first: 196002 },
];

export default table({ int: 'ID quality effectType1..3 effectValue1..3 needFashionId1..4', string: 'reasonName' }, () =>
  auras.flatMap((aura, group) =>
    lines.map(({ name, quality }, i) => ({
      ID: 100 * (group + 1) + i + 1,
      reasonName: `${name}·${aura.name}`,
      quality,
      ...numbered('effectType', raised),
      ...numbered('effectValue', parts(fashions.bond(quality), raised)),
      ...numbered('needFashionId', [192002, 193002, 194002, aura.first], (first) => first + i),
    })),
  ),
);
