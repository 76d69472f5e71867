import { DIAMOND } from '#data/goods';
import { FOUR, handbook, handbookSets, instrument, parts } from './balance/curves';
import { guides } from './balance/instruments';
import { range, table } from './balance/table';

export default table(
  {
    int: 'guideId guideLv faqiLv rewardItem rewardNum',
    intarray: 'guideEffectType guideEffectValue',
    string: 'instruction',
  },
  () =>
    guides.flatMap((_, i) =>
      range(instrument.stars, 0).map((level) => ({
        guideId: 1001 + i,
        guideLv: level,
        faqiLv: level,
        guideEffectType: FOUR,
        guideEffectValue: parts(handbookSets(i, level)),
        ...(level % 3 === 0 && { rewardItem: DIAMOND, rewardNum: handbook[i].diamonds }),
        instruction: '集齐本组法器，它们的招式便可在战斗中升至满级。',
      })),
    ),
);
