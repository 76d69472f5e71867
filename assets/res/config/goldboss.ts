import { BEAST_COIN, FORGE_STONE } from '#data/goods';
import { goldBeastID, goldLevel } from './balance/goldbeasts';
import { range, table } from './balance/table';

const [TOAD, BOAR, GREAT_TOAD, GREAT_BOAR, GOLD_BEAST] = range(5).map(goldBeastID);

/** Every third wave has boars, and every fifth the gold beast itself. */
const isOfBoars = (wave: number) => wave % 3 === 0;
const chiefOf = (wave: number) => (wave % 5 === 0 ? GOLD_BEAST : isOfBoars(wave) ? GREAT_BOAR : GREAT_TOAD);

/**
 * A battle begins up to so many waves before the best one. The client applies `startWave` twice, so its first foes are
 * those of still earlier waves: they are easy.
 */
const RUN_UP = 12;

/** A tenth of what the idle chest brings in a day, for players who get far. */
const stones = (wave: number) => Math.round(Math.min(Math.max(7 + wave / 2, 1.15 * wave - 3), 53));

/** A row for each wave: who comes, how many, and a day's reward for players whose best wave it is. */
export default table(
  {
    int: 'id startWave waveTime monsterId bossId monsterLv monsterMaxNum monsterNum times rewardItem1..4 num1..4 node_pos',
  },
  () =>
    range(250).map((id) => ({
      id,
      startWave: id - Math.min(RUN_UP, Math.floor(id / 2)),
      waveTime: 9000,
      monsterId: isOfBoars(id) ? BOAR : TOAD,
      bossId: chiefOf(id),
      monsterLv: goldLevel(id),
      monsterMaxNum: 12,
      monsterNum: 4,
      times: 350,
      ...{ rewardItem1: FORGE_STONE, num1: stones(id), rewardItem2: BEAST_COIN, num2: 2000 },
    })),
);
