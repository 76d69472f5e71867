import { type Player, type PlayerRecord, playerOf } from '#ui/people/player';

/** Somebody to fight in a battle against players, or in its list. */
export interface arenaplayer extends Player {
  /** 0: he has no place. */
  rank: number;
  /** Where points count. */
  score?: number;
  /** The player's fight against him was begun today and not ended. */
  isOpen?: boolean;
}

type Told = PlayerRecord & Partial<Pick<arenaplayer, 'rank' | 'score' | 'isOpen'>>;

export const arenaplayerOf = (record: Told): arenaplayer => ({
  ...playerOf(record),
  rank: record.rank ?? 0,
  score: record.score,
  isOpen: record.isOpen,
});
