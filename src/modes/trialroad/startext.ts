import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Stage } from '#modes/trialroad/trialroadmanager';

/** Before the names of the camps, from 1 on, and of the lines, from 0 on. */
const [CAMPS, LINES] = [208_023, 208_028];

/** What stands in the places of a condition's text, by its kind; usually its first parameter. */
const values: Readonly<Record<number, (params: readonly number[]) => unknown[]>> = {
  4: ([life = 0]) => [Math.floor(life / 100)],
  5: ([count = 0, camp]) => [count, text(CAMPS + (camp || 1))],
  7: (ids) => [ids.map((id) => clientdb.instance.getData('pet')?.[id]?.name).join(',')],
  10: ([rounds = 0, line = 0, count = 0]) => [rounds, text(LINES + line), count],
  11: ([line = 0]) => [text(LINES + line)],
};

/** What a star of a stage asks for, in words. */
export function starText(stage: Stage, star: 1 | 2 | 3): string {
  const [kind, params, words] = [stage[`starCondition${star}`], stage[`param${star}`], stage[`desc${star}`]];
  return commontool.instance.format(words, values[kind]?.(params) ?? [params[0] ?? 0]);
}
