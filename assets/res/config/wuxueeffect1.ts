import { MIND_PAGE } from '#data/goods';
import { ATTACK, arts, DEFENCE, LIFE, parts, RECOVERY } from './balance/curves';
import { range, table } from './balance/table';

const methods = [
  ['吐纳诀', 'lungs'],
  ['养气诀', 'fluffy-cloud'],
  ['小周天', 'inner-self'],
  ['守静篇', 'night-sky'],
  ['抱朴篇', 'ink-swirl'],
  ['大周天', 'moon-orbit'],
  ['观海篇', 'wave-crest'],
  ['听雷篇', 'lightning-storm'],
  ['归元篇', 'cloud-ring'],
  ['太虚篇', 'enlightenment'],
];

export default table(
  {
    int: 'ID wuxueId lv ItemId ItemNum conditionRoleLv conditionPetLv',
    string: 'Name code',
    intarray: 'effectType effectValue',
  },
  () =>
    methods.flatMap(([Name, code], i) => {
      const attributes = i % 2 ? ([DEFENCE, RECOVERY] as const) : ([LIFE, ATTACK] as const);
      return range(60).map((level) => ({
        ID: 100 * (i + 1) + level,
        wuxueId: 1001 + i,
        lv: level,
        Name,
        code,
        effectType: attributes,
        effectValue: parts(2 * arts.method(i, level), attributes),
        ...(level > 1
          ? { ItemId: MIND_PAGE, ItemNum: arts.methodPages(i, level) }
          : { conditionPetLv: arts.methodRealm(i) }),
      }));
    }),
);
