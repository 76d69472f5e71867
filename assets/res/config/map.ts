import {
  BEAST_CAGE,
  BREAK_PILL,
  CHEST_KEY,
  CULTIVATION,
  DIAMOND,
  EXPERIENCE,
  FORGE_STONE,
  GEAR_KEY,
  GOLD,
  INSTRUMENT_LOT,
  JUNIOR_ORDER,
  KNIGHT_COIN,
} from '#data/goods';
import { ultimateCodes } from './balance/arts';
import { arts, stages } from './balance/curves';
import { range, table } from './balance/table';

const STAGES = 10;
/** Until the boss comes. */
const SECONDS = 180;
const SOLO = 1;
const TEAM = 2;
/** Team stages follow the solo ones, so that the newest stage of each kind has the highest id. */
const TEAM_ID = 10000;

export const chapters = [
  { name: '青萍村', boss: 'howler' },
  { name: '落雁林', boss: 'tree' },
  { name: '寒潭古道', boss: 'dragon' },
  { name: '赤焰谷', boss: 'furnace' },
  { name: '万骨荒冢', boss: 'general' },
  { name: '云渺仙台', boss: 'crane' },
  { name: '玄冰渊', boss: 'tortoise' },
  { name: '雷泽', boss: 'drummer' },
  { name: '幽冥渡', boss: 'ferryman' },
  { name: '昆仑天阙', boss: 'luwu' },
];

/** What the first clearing of a chapter's stages 1 to 9 adds to experience, gold and diamonds. */
const firstItems: [id: number, count: number][] = [
  [INSTRUMENT_LOT, 2],
  [FORGE_STONE, 20],
  [CHEST_KEY, 1],
  [INSTRUMENT_LOT, 3],
  [JUNIOR_ORDER, 2],
  [FORGE_STONE, 30],
  [BREAK_PILL, 2],
  [INSTRUMENT_LOT, 5],
  [BEAST_CAGE, 1],
];

/** Scrolls of the ultimate skills, by the stage that gives them instead of its usual item. */
const scrolls = new Map(ultimateCodes.map((_, i) => [arts.ultimateStage(i), 45301 + i]));

/** The boss guards a better chest, which the player's level can open by then. */
const bossChest = (chapter: number) => (chapter <= 2 ? 42102 : 42103);

/** Chests of an ordinary clearing grow with the chapters. */
const chest = (chapter: number) => (chapter <= 2 ? 42101 : chapter <= 5 ? 42102 : 42103);

function row(type: number, chapter: number, stage: number) {
  const { name, boss } = chapters[chapter - 1]!;
  const step = (chapter - 1) * STAGES + stage;
  const isBoss = stage === STAGES;
  const gold = stages.firstGold(step);
  const scroll = scrolls.get(step);
  const [item, count] = scroll ? [scroll, 1] : isBoss ? [bossChest(chapter), 1] : firstItems[stage - 1]!;
  const solo = type === SOLO;
  return {
    ID: solo ? step : TEAM_ID + chapter,
    type,
    chapter,
    map: solo ? stage : 1,
    chapterName: name,
    mapIdNeed: solo ? step - 1 : step,
    code: boss,
    stamina: 5,
    mapFile: `gather_map_${chapter}`,
    expRewardPerMin: stages.idleExperience(step),
    goldRewardPerMin: stages.idleGold(step),
    firstRewardId: solo ? [EXPERIENCE, GOLD, DIAMOND, item] : [GOLD, DIAMOND, GEAR_KEY],
    firstRewardNum: solo ? [stages.firstExperience(step), gold, isBoss ? 100 : 20, count] : [4 * gold, 100, 2],
    rewardPreview: solo ? [EXPERIENCE, GOLD, CULTIVATION, chest(chapter)] : [GOLD, KNIGHT_COIN, FORGE_STONE],
    rewardPreviewNum: solo
      ? [stages.experience(step), stages.gold(step), stages.cultivation(step), 1]
      : [gold, 50 * chapter, 10 * chapter],
    music: `zhandou${chapter}`,
    time: SECONDS,
    level: step,
  };
}

export default table(
  {
    int: 'ID type chapter map mapIdNeed stamina expRewardPerMin goldRewardPerMin level',
    number: 'time',
    string: 'chapterName code mapFile music',
    intarray: 'unlockSkill firstRewardId firstRewardNum rewardPreview rewardPreviewNum',
  },
  () => [
    ...chapters.flatMap((_, i) => range(STAGES).map((stage) => row(SOLO, i + 1, stage))),
    ...chapters.map((_, i) => row(TEAM, i + 1, STAGES / 2)),
  ],
);
