import { G_BATTLE_MODE_TAB, G_GetBattleMode } from '#modes/formation/battleglobaldefine';
import { bout } from '#modes/formation/fight/bout';
import { type Find, foesOf, heroOf } from '#modes/formation/fight/fighters';
import { BOUTS, edgeOf, LEADS } from '#modes/formation/fight/leads';
import type { soldiercfg } from '#modes/formation/soldiercfg';

type Teams = readonly (readonly soldiercfg[])[];

/** How a whole battle went; a pair of teams has no `bout` if one of them was empty. */
export interface Fought {
  readonly won: boolean;
  readonly bouts: readonly { readonly won: boolean; readonly bout?: bout }[];
}

/** Two bouts won are a victory. */
const ENOUGH = 2;

/**
 * Calculates a battle from its first blow to its last. The result depends on these values alone, so that the client and
 * the servers get the same one.
 */
export function fight(find: Find, type: number, seed: number, ours: Teams, theirs: Teams): Fought {
  if (G_GetBattleMode(type) !== G_BATTLE_MODE_TAB.MULTIP_TEAM) {
    const only = fightOne(find, seed, ours[0], theirs);
    return { won: only.won, bouts: [only] };
  }
  const bouts: ReturnType<typeof fightOne>[] = [];
  const count = (won: boolean) => bouts.filter((one) => one.won === won).length;
  for (let i = 0; i < BOUTS && count(true) < ENOUGH && count(false) < ENOUGH; i++) {
    bouts.push(fightOne(find, seed + i, ours[i], [theirs[i] ?? []], i));
  }
  return { won: count(true) === ENOUGH, bouts };
}

/** `at`: which of several bouts it is; each begins with other instruments. */
function fightOne(find: Find, seed: number, [hero]: readonly soldiercfg[] = [], waves: Teams, at?: number) {
  const [rival] = waves[0] ?? [];
  if (!hero || !rival) return { won: !!hero };
  const turn = LEADS * (at ?? 0);
  const us = heroOf(find, hero, turn);
  if (!rival.gear) return ended(new bout(seed, us, foesOf(find, waves)));
  const them = heroOf(find, rival, turn);
  if (at !== undefined) {
    us.add += edgeOf(us.schools, them.schools, at);
    them.add += edgeOf(them.schools, us.schools, at);
  }
  return ended(new bout(seed, us, [[them]]));
}

const ended = (fought: bout) => ({ won: fought.won, bout: fought });
