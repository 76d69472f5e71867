import { FORGE_STONE, GOLD, KNIGHT_COIN } from '#data/goods';
import { bosses } from './balance/bosses';
import { stages } from './balance/curves';
import { range, table } from './balance/table';
import { TOGETHER } from './balance/waves';
import { chapters } from './map';

/** Levels for three players: one a chapter, opened by the chapter's team stage. */
export default table(
  {
    int: 'ID mapNumber level map chapter stamina mapIdNeed rewardName1 rewardName2',
    number: 'time',
    string: 'mapFile mapName music mapDec background',
    intarray: 'rewardId rewardNum',
  },
  () =>
    range(chapters.length).map((chapter) => {
      const { name } = chapters[chapter - 1];
      const step = 10 * (chapter - 1) + TOGETHER.like;
      return {
        ...{ ID: 20_000 + chapter, mapNumber: chapter, chapter, mapIdNeed: 10_000 + chapter, stamina: 10, time: 180 },
        ...{ mapFile: `gather_map_${chapter}`, map: TOGETHER.map, level: 32_000 + chapter, music: `zhandou${chapter}` },
        ...{ mapName: name, mapDec: `三人同行，破${bosses[chapter - 1].name}之阵`, background: `land/${chapter}` },
        // For its stamina it pays as much as a team stage.
        ...{
          rewardId: [GOLD, KNIGHT_COIN, FORGE_STONE],
          rewardNum: [2 * stages.gold(step), 100 * chapter, 20 * chapter],
        },
        ...{ rewardName1: chapter, rewardName2: 100 + chapter },
      };
    }),
);
