import { table } from './balance/table';
import { BOSSES, CHEST, FOES, HERO } from './patamonster';

type Section = [place: string, level: number, hero: number, chests: number[], monsters: number[]];

/** Strengths from the lowest floor up. Two thirds of all orders solve the first riddle, one in a hundred the last. */
const sections: Section[] = [
  ['1-1', 29, 10, [5], [12, 8, 20]],
  ['1-2', 30, 12, [6, 9], [17, 40, 11, 70]],
  ['1-3', 32, 20, [15], [60, 19, 34, 110]],
  ['1-4', 34, 25, [10, 20], [54, 120, 24, 50, 250]],
  ['2-1', 38, 30, [25], [110, 54, 200, 29, 400]],
  ['2-2', 42, 40, [30, 35], [78, 220, 39, 70, 430]],
  ['2-3', 46, 50, [45], [280, 94, 560, 49, 96, 1100]],
  ['2-4', 50, 60, [50, 55], [330, 115, 990, 58, 330, 110, 2000]],
];

/** A boss on the highest floor; the foes below him differ from riddle to riddle. */
const guards = (section: number, count: number) =>
  Array.from({ length: count }, (_, i) =>
    i === count - 1 ? BOSSES + section + 1 : FOES + 1 + ((3 * section + 5 * i) % 28),
  );

export default table(
  {
    int: 'ID mapNumber sceneNumber needLevel monsterID1 monsterPower1',
    intarray: 'monsterID2 monsterPower2 monsterID3 monsterpower3',
  },
  () =>
    sections.map(([place, needLevel, power, chests, monsters], i) => {
      const [mapNumber, sceneNumber] = place.split('-').map(Number);
      return {
        ...{ ID: i + 1, mapNumber, sceneNumber, needLevel, monsterID1: HERO, monsterPower1: power },
        ...{ monsterID2: chests.map(() => CHEST), monsterPower2: chests },
        ...{ monsterID3: guards(i, monsters.length), monsterpower3: monsters },
      };
    }),
);
