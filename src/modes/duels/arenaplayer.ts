import { type Player, type PlayerRecord, playerOf } from '#ui/people/player';

/** Somebody to fight in a battle against players, or in its list. */
export interface arenaplayer extends Player {
  /** 0: he has no place. */
  rank: number;
  /** Where points count. */
  score?: number;
}

export const arenaplayerOf = (record: PlayerRecord & { rank?: number; score?: number }): arenaplayer => ({
  ...playerOf(record),
  rank: record.rank ?? 0,
  score: record.score,
});
