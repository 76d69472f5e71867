import { DIAMOND, INSTRUMENT_LOT } from '#data/goods';
import { instruments, qualityOf } from './balance/instruments';
import { table } from './balance/table';

const qualities = [3, 4, 5, 6, 8];
/** Draws that open a level, the family of the shown instruments, and the chance of each quality in percent. */
const levels: [draws: number, shown: number, ...chances: number[]][] = [
  [0, 235000, 91, 8, 1],
  [200, 235000, 84, 14, 2],
  [500, 236000, 81.95, 15, 3, 0.05],
  [1000, 236000, 79.9, 16, 4, 0.1],
  [1500, 236000, 77.8, 17, 5, 0.2],
  [2000, 237000, 75.68, 18, 6, 0.3, 0.02],
  [2500, 237000, 73.57, 19, 7, 0.4, 0.03],
  [3000, 237000, 71.46, 20, 8, 0.5, 0.04],
  [4000, 237000, 69.35, 21, 9, 0.6, 0.05],
  [5000, 237000, 67.14, 22, 10, 0.8, 0.06],
];

/** The instruments of a quality share its chance; the first ones also get the remainder. */
function weights(chance: number, members: number): number[] {
  const millionths = Math.round(chance * 10000);
  const share = Math.floor(millionths / members);
  return Array.from({ length: members }, (_, i) => share + (i < millionths % members ? 1 : 0));
}

export default table(
  {
    int: `drawLv lvTimes ticketId itemId freeTime drawTimes firstRewardId rewardId
      specialTimes1 specialId1 specialTimes2 specialId2`,
    string: 'instruction desc',
    intarray: 'drawFaqi faqi faqiWeight ticketNum itemNum',
  },
  () =>
    levels.map(([lvTimes, shown, ...chances], i) => {
      const pool = qualities
        .slice(0, chances.length)
        .map((quality) => instruments.filter((one) => qualityOf(one) === quality));
      const counts = i ? [1, 10, 30] : [1, 10];
      const hasRed = chances.length > 3;
      return {
        drawLv: i + 1,
        instruction: '连续99次未得橙色以上法器，下一次必得',
        desc: hasRed ? '连续999次未得红色以上法器，下一次必得' : '抽取越多，等级越高，稀有法器越常见',
        lvTimes,
        drawFaqi: [1, 2, 3, 4].map((n) => shown + n),
        faqi: pool.flat().map(({ id }) => id),
        faqiWeight: pool.flatMap((members, quality) => weights(chances[quality], members.length)),
        ticketId: INSTRUMENT_LOT,
        ticketNum: counts,
        itemId: DIAMOND,
        itemNum: counts.map((count) => 100 * count),
        // After 99 draws without this quality or a better one, the 100th brings it.
        specialTimes1: 100,
        specialId1: 5,
        ...(hasRed && { specialTimes2: 1000, specialId2: 6 }),
      };
    }),
);
