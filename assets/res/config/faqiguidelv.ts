import { DIAMOND } from '#data/goods';
import { FOUR, handbook, handbookSets, instrument, parts } from './balance/curves';
import { range, table } from './balance/table';
import groups from './faqiguide.json';

export default table(
  {
    int: 'guideId guideLv faqiLv rewardItem rewardNum',
    intarray: 'guideEffectType guideEffectValue',
    string: 'instruction',
  },
  () =>
    groups.slice(2).flatMap(([guideId], i) =>
      range(instrument.stars, 0).map((level) => ({
        guideId,
        guideLv: level,
        faqiLv: level,
        guideEffectType: FOUR,
        guideEffectValue: parts(handbookSets(i, level)),
        ...(level % 3 === 0 && { rewardItem: DIAMOND, rewardNum: handbook[i].diamonds }),
        instruction: '集齐本组法器，它们的招式便可在战斗中领悟终式。',
      })),
    ),
);
