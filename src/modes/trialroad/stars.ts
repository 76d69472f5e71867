// Which stars a victory on the trial road has earned: client and servers judge alike.
import type { Rows } from '#data/tables/rows';
import { ENEMY_POS, G_BATTLE_MAX_ROUND_COUNT } from '#modes/formation/battleglobaldefine';
import type { Fought } from '#modes/formation/fight/fight';
import type { Find } from '#modes/formation/fight/fighters';
import { PROTAGONIST } from '#modes/formation/fight/teams';

interface Fall {
  readonly round: number;
  readonly by: number;
  /** 0: the front, 1: behind it. */
  readonly line: number;
}

/** What a victory was like. */
interface Victory {
  readonly rounds: number;
  /** Ten-thousandths of our life that were left. */
  readonly life: number;
  readonly ours: readonly Fall[];
  readonly theirs: readonly Fall[];
  /** Who fought for us, and from which camps. */
  readonly team: readonly number[];
  readonly camps: readonly number[];
}

/** By kind; a parameter that is 0 or missing stands for what follows `||`. */
const judges: Readonly<Record<number, (victory: Victory, params: readonly number[]) => boolean>> = {
  1: () => true,
  2: ({ rounds }, [most]) => rounds <= most,
  3: ({ ours }, [limit]) => ours.length < limit,
  4: ({ life }, [more]) => life > more,
  5: ({ camps }, [count = 0, camp]) => camps.filter((one) => one === (camp || 1)).length >= count,
  6: ({ camps }, [count = 0]) => new Set(camps).size >= count,
  7: ({ team }, wanted) => !wanted[0] || wanted.every((id) => team.includes(id)),
  8: ({ rounds, theirs }, [limit]) => {
    const last = limit || G_BATTLE_MAX_ROUND_COUNT;
    return rounds <= last || theirs.some(({ round }) => round <= last);
  },
  9: ({ theirs }, [count = 0]) => theirs.some((fall) => theirs.filter(({ by }) => by === fall.by).length >= count),
  10: ({ rounds, theirs }, [limit, row = 0, many]) => {
    const [last, count] = [limit || G_BATTLE_MAX_ROUND_COUNT, many || 1];
    return rounds <= count || theirs.filter(({ round, line }) => round <= last && line === row).length >= count;
  },
  11: ({ ours }, [row = 0]) => ours.every(({ line }) => line !== row),
};

type Conditions = Pick<Rows['conditionmapdata'], `${'starCondition' | 'param'}${1 | 2 | 3}`>;

/** How many of a stage's three conditions a victory has fulfilled. */
export function countStars(find: Find, row: Conditions, fought: Fought): number {
  const victory = victoryOf(find, fought);
  const earned = ([1, 2, 3] as const).filter((star) => {
    const kind = row[`starCondition${star}`];
    if (!judges[kind]) console.warn(`!find condition ID：${kind}`);
    return judges[kind]?.(victory, row[`param${star}`]);
  });
  return earned.length;
}

function victoryOf(find: Find, { bouts }: Fought): Victory {
  const { us, events } = bouts[0].bout!;
  let rounds = 0;
  const [ours, theirs]: Fall[][] = [[], []];
  for (const event of events) {
    if (event.kind === 'round') rounds = event.round;
    if (event.kind !== 'hurt' || !event.falls) continue;
    const fall = { round: rounds, by: event.by, line: Math.floor(((event.at % 100) - 1) / 3) };
    (event.at < ENEMY_POS ? ours : theirs).push(fall);
  }
  const life = (10_000 * us.life) / us.full;
  // The hero fights alone.
  return { rounds, life, ours, theirs, team: [PROTAGONIST], camps: [find('pet', PROTAGONIST)?.camp ?? 0] };
}
