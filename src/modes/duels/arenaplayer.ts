import { text } from '#data/text';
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

type Told = PlayerRecord & { serverID?: number } & Partial<Pick<arenaplayer, 'rank' | 'score' | 'isOpen'>>;

/** "(12服) 云中鹤" for somebody from another server. */
export const fullName = ({ name, serverID }: Pick<Told, 'name' | 'serverID'>): string =>
  serverID ? `(${text(204110, serverID)}) ${name}` : name;

export const arenaplayerOf = (record: Told): arenaplayer => ({
  ...playerOf(record),
  name: fullName(record),
  rank: record.rank ?? 0,
  score: record.score,
  isOpen: record.isOpen,
});
