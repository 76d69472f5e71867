import {
  CULTIVATION,
  DIAMOND,
  FORGE_STONE,
  GOLD,
  INSTRUMENT_LOT,
  MIND_PAGE,
  MOUNT_EXPERIENCE,
  SOUL_STONE,
  STAR_STONE,
} from '#data/goods';
import { ATTACK, DEFENCE, LIFE, part, RECOVERY } from './balance/curves';
import { numbered, range, table } from './balance/table';

const GODS = 12;
const LEVELS = 6;
/** Raises of attack and life, in ten-thousandths. */
const [ATTACK_RATE, LIFE_RATE] = [201, 101];

/** What a finished level gives the hero for good. */
function effect(god: number, level: number): [type: number, value: number] {
  const basic = ([ATTACK, LIFE, DEFENCE, RECOVERY] as const)[level - 1];
  return basic ? [basic, part(basic, 60 * god ** 1.4)] : [level === 5 ? ATTACK_RATE : LIFE_RATE, 20 + 5 * god];
}

interface Task {
  /** A type of mission, how often it must be done, and the obtain way that leads there. */
  type: number;
  times: number;
  way: number;
  reward: [id: number, count: number];
}

/** The last task of a level changes from level to level. */
function tasks(god: number, level: number): Task[] {
  const step = LEVELS * (god - 1) + level;
  const last: Task[] = [
    { type: 805, times: 10 + god * 5, way: 17, reward: [INSTRUMENT_LOT, 10] },
    { type: 907, times: 1 + god, way: 48, reward: [SOUL_STONE, 20 + 5 * god] },
    { type: 702, times: 2 + god, way: 9, reward: [DIAMOND, 50] },
    { type: 3201, times: 4 + 2 * god, way: 18, reward: [MOUNT_EXPERIENCE, 4000 + 1000 * god] },
    { type: 3101, times: 2 + god, way: 20, reward: [MIND_PAGE, 20 + 5 * god] },
    { type: 906, times: 2 + god, way: 47, reward: [STAR_STONE, 40 + 10 * god] },
  ];
  return [
    { type: 102, times: 3 + Math.floor(step / 6), way: 1, reward: [GOLD, 10_000 + 500 * step] },
    { type: 104, times: 2 + Math.floor(level / 2), way: 4, reward: [CULTIVATION, 2000 + 200 * step] },
    { type: 901, times: 5 + Math.floor(step / 4), way: 6, reward: [FORGE_STONE, 20 + step] },
    last[level - 1],
  ];
}

export default table(
  {
    int: 'ID godID godLv effectType effectValue taskType1..4 obtainWay1..4 taskReward1..4 rewardNum1..4',
    string: 'name godIcon',
    intarray: 'taskValue1..4',
  },
  () =>
    range(GODS).flatMap((god) =>
      range(LEVELS).map((level) => {
        const [effectType, effectValue] = effect(god, level);
        const list = tasks(god, level);
        return {
          ID: 1000 * god + level,
          godID: god,
          godLv: level,
          name: String(500_000 + god),
          godIcon: `fengshen_p${String(god).padStart(3, '0')}`,
          effectType,
          effectValue,
          ...numbered('taskType', list, ({ type }) => type),
          ...numbered('taskValue', list, ({ times }) => [times]),
          ...numbered('obtainWay', list, ({ way }) => way),
          ...numbered('taskReward', list, ({ reward: [id] }) => id),
          ...numbered('rewardNum', list, ({ reward: [, count] }) => count),
        };
      }),
    ),
);
