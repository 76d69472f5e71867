import { text } from '#data/text';
import { type Player, type PlayerRecord, playerOf } from '#ui/people/player';

/** An opponent in a battle against players, or a player in its ranking. */
export interface arenaplayer extends Player {
  /** 0: he has no place. */
  rank: number;
  /** Only in battles that count points. */
  score?: number;
  /** The player has begun a fight against him today and not finished it. */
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
