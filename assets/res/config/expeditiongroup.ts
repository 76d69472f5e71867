import { DIAMOND, MIND_PAGE, TRAINING_PILL } from '#data/goods';
import { share } from './balance/formations';
import { numbered, range, table } from './balance/table';

/** Fights of a run; those that pay double count as two. */
const FIGHTS = 27;

/** Spreads a run's goods evenly over the levels of its foes: how many come at this level. */
const dueAt = (level: number, run: number) =>
  Math.floor((level * run) / FIGHTS) - Math.floor(((level - 1) * run) / FIGHTS);

export default table(
  {
    int: 'ID reward1..4 num1..4',
    intarray:
      'startReward1ShowIcon startReward2ShowIcon startReward3ShowIcon startReward1ShowCount startReward2ShowCount startReward3ShowCount',
  },
  () =>
    range(220).map((ID) => {
      // Each fight brings a pill, the rest comes now and then.
      const goods = [
        [TRAINING_PILL, 1],
        [MIND_PAGE, dueAt(ID, share(MIND_PAGE, ID))],
        [DIAMOND, dueAt(ID + 1, 10)],
      ].filter(([, count]) => count > 0);
      return { ID, ...numbered('reward', goods, ([id]) => id), ...numbered('num', goods, ([, count]) => count) };
    }),
);
