import { METHOD_PAGE } from '#data/goods';
import { ATTACK, arts, DEFENCE, LIFE, parts, RECOVERY } from './balance/curves';
import { range, table } from './balance/table';

/** `body`: the body level that teaches it. */
const techniques: [name: string, code: string, body: number][] = [
  ['铁布功', 'abdominal-armor', 1],
  ['流云步', 'footsteps', 1],
  ['开碑手', 'palm', 1],
  ['青木息', 'leaf-swirl', 2],
  ['破军势', 'sword-brandish', 2],
  ['玄龟息', 'spiked-shell', 3],
  ['疾风腿', 'high-kick', 3],
  ['镇岳桩', 'mountains', 4],
  ['寒江劲', 'waterfall', 4],
  ['燎原势', 'fire-wave', 5],
  ['百炼身', 'muscle-up', 5],
  ['听风术', 'human-ear', 6],
  ['游龙步', 'snake', 6],
  ['伏虎劲', 'tiger-head', 7],
  ['踏雪行', 'boot-prints', 7],
  ['九转功', 'spiral-arrow', 8],
  ['先声夺人', 'sound-waves', 8],
  ['混元劲', 'rolling-energy', 9],
  ['天罡步', 'star-swirl', 10],
  ['万象归元', 'hand-of-god', 10],
];
/** A technique with only one level: with it every battle begins one level higher. */
const HEAD_START = 16;

function effects(index: number, level: number) {
  if (index === HEAD_START) return { effectType: [2001], effectValue: [1] };
  const attributes = index % 2 ? ([DEFENCE, RECOVERY] as const) : ([LIFE, ATTACK] as const);
  return { effectType: attributes, effectValue: parts(2 * arts.technique(index, level), attributes) };
}

export default table(
  {
    int: 'ID wuxueId lv ItemId ItemNum conditionRoleLv conditionRefiningLv speciaType specialValue',
    string: 'Name code',
    intarray: 'effectType effectValue',
  },
  () =>
    techniques.flatMap(([Name, code, body], i) =>
      range(i === HEAD_START ? 1 : 20).map((level) => ({
        ID: 100 * (i + 1) + level,
        wuxueId: 2001 + i,
        lv: level,
        Name,
        code,
        ...effects(i, level),
        ...(level > 1
          ? { ItemId: METHOD_PAGE, ItemNum: arts.techniquePages(i, level) }
          : { conditionRefiningLv: body }),
      })),
    ),
);
