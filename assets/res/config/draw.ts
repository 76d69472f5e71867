import { CHEST_KEY, DIAMOND, GEAR_KEY } from '#data/goods';
import { equipment } from './balance/curves';
import { range, table } from './balance/table';

const DAY = 86400;
const LAST = 999;

/** Highest role level that each row serves. */
const jianghuLevels = [20, 25, 30, 45, 50, 55, 65, 75, 300, ...range(10).map((n) => 300 + 20 * n), LAST];
/** What a chest may hold, as text in colours for paper. */
const odds = (name: string, percent: number, colour: string) => `<color=#${colour}><b>${name}</b></color> ${percent}%`;
const [orange, purple, blue] = [4, 3, 2].map((rarity) => equipment.rarityWeights[rarity] / 10);
const pieces = [odds('橙色装备', orange, 'b4601a'), odds('紫色装备', purple, '7444b0')];
const stuff = odds('养成材料', 50, '7444b0');

const grades = range(equipment.grades);
const gradeLevels = grades.map((grade) => (grade < equipment.grades ? 10 * grade : LAST));

/** Drops are rows of `reward`; the first press and every tenth one use the special drop. */
const drops = (kind: number, row: number) => ({
  normalRewardId: 2_000_000 + 1000 * kind + row,
  firstRewardId: 2_000_200 + 1000 * kind + row,
  specialRewardId1: 2_000_200 + 1000 * kind + row,
  specialTimes1: 10,
});

export default table(
  {
    int: `ID drawType maxLv shop freeTime ticketId ticketNum item costNum drawTimes
      firstRewardId normalRewardId specialRewardId1 specialTimes1`,
    string: 'desc instruction',
  },
  () => [
    ...jianghuLevels.map((maxLv, i) => ({
      ID: 101 + i,
      drawType: 1,
      maxLv,
      shop: 1,
      freeTime: DAY,
      ticketId: CHEST_KEY,
      ticketNum: 1,
      item: DIAMOND,
      costNum: 150,
      drawTimes: 1,
      desc: '江湖宝箱',
      instruction: `${odds(maxLv > 20 ? '两颗宝石' : '法器灵签', 50, 'b4601a')}\n${stuff}`,
      ...drops(1, i + 1),
    })),
    ...grades.map((grade, i) => ({
      ID: 201 + i,
      drawType: 2,
      maxLv: gradeLevels[i],
      shop: 1,
      freeTime: DAY,
      ticketId: GEAR_KEY,
      ticketNum: 1,
      item: DIAMOND,
      costNum: 200,
      drawTimes: 1,
      desc: `${grade}阶装备宝箱`,
      instruction: [...pieces, odds('蓝色装备', blue, '2f6fae')].join('\n'),
      ...drops(2, grade),
    })),
    ...grades.map((grade, i) => ({
      ID: 301 + i,
      drawType: 3,
      maxLv: gradeLevels[i],
      shop: 2,
      item: DIAMOND,
      costNum: 900 + 100 * grade,
      drawTimes: 10,
      desc: `${grade}阶豪华装备宝箱`,
      instruction: [...pieces, '必得1件紫色以上'].join('\n'),
      ...drops(2, grade),
    })),
  ],
);
