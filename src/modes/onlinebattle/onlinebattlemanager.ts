import { commondefine } from '#data/commondefine';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Setting } from '#data/tables/rows';
import type { Row } from '#data/tables/tables';
import { petmanager } from '#heroes/hero/petmanager';
import { type AttributeMap, addAttr, initAttr } from '#heroes/power/attributes';
import { playerdata } from '#main/player/playerdata';
import { type arenaplayer, arenaplayerOf } from '#modes/duels/arenaplayer';
import { SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import type { Formation, Messages, OnlineFight, OnlineRecord, OnlineRivals } from '#net/link/protocol';
import { vipmanager } from '#shop/vip/vipmanager';
import type { Tries } from '#ui/tries/tries';

const { PET_ARRAY_NUM } = commondefine;
export const TEAMS = [1, 2, 3];
/** Types in `serverpvp`. */
export const [DAILY, SEASON] = [1, 2];

/** Somebody whom the player may challenge, with his instruments in their order. */
export interface OnlineRival extends arenaplayer {
  readonly score: number;
  readonly instruments: readonly number[];
}

/** The keys of a team's places in the formation, which holds all three. */
export const keysOf = (team: number): number[] =>
  Array.from({ length: PET_ARRAY_NUM }, (_, i) => (team - 1) * PET_ARRAY_NUM + i + 1);

export const teamOf = (key: number): number => Math.ceil(key / PET_ARRAY_NUM);
/** The place in its team. */
const placeOf = (key: number): number => ((key - 1) % PET_ARRAY_NUM) + 1;

/** A copy of these teams to work on. Places that the servers haven't told yet are empty, with sets of their own. */
export function copyOf(formation: Formation, teams = TEAMS): Formation {
  const slots = teams.flatMap(keysOf).map((key) => {
    const place = placeOf(key);
    const own = { petID: 0, equipSlot: place, holySlot: place, artifactSlot: place, formationSlot: place };
    return [key, { ...(formation[key] ?? own) }];
  });
  return Object.fromEntries(slots);
}

/** The online battle as the servers told it last. */
export class onlinebattlemanager {
  static readonly instance = new onlinebattlemanager();

  readonly #season = new ownedrecord((): OnlineRecord => ({ score: 0, rank: 0, number: 0, currency: 0 }));
  readonly #formation = new ownedrecord((): Formation => ({}));
  readonly #lists = new ownedrecord(() => ({
    top: [] as readonly arenaplayer[],
    rivals: [] as readonly OnlineRival[],
    fights: [] as readonly OnlineFight[],
  }));

  // --- the season

  setOnlineBattleDB(record: Partial<OnlineRecord>): void {
    this.#season.update(record);
  }
  getOnlineBattleDB(key: keyof OnlineRecord): number {
    return this.#season.fields[key];
  }

  readonly tries: Tries = { left: () => this.getFreeBattle() };
  /** Challenges left today. */
  getFreeBattle(): number {
    return Math.max(0, vipmanager.instance.getCountByType('serverpvpTimes') - this.getOnlineBattleDB('number'));
  }

  /** What the player's score pays every day or at the season's end. */
  getReward(type: number): Row<'serverpvp'> | undefined {
    const score = this.getOnlineBattleDB('score');
    const rows = clientdb.instance.rows('serverpvp').filter((row) => row.type === type);
    return rows.findLast(({ score_min, score_max }) => score_min <= score && score <= score_max);
  }

  // --- the three teams

  setFormationDB(formation: Formation): void {
    this.#formation.update(formation);
  }
  getFormationDB(): Formation {
    return this.#formation.fields;
  }

  /** The score that opens a place, counted from 1 through all teams. */
  getOpenScore(key: number): number {
    const scores = clientdb.instance.getCtrlCfgValueByName(`serverpvp_team${teamOf(key)}_open_score` as Setting);
    return Number(scores.split(';')[placeOf(key) - 1]) || 0;
  }
  isOpen(key: number): boolean {
    return this.getOpenScore(key) <= this.getOnlineBattleDB('score');
  }

  /** Two places exchange their heroes, if both are open; all else stays. */
  changePetTeamDB(formation: Formation, one: number, other: number): void {
    if (one === other || !this.isOpen(one) || !this.isOpen(other)) return;
    const { petID } = formation[one];
    formation[one].petID = formation[other].petID;
    formation[other].petID = petID;
  }

  /** How strong the hero in a place is, 0 without one. */
  calculatePowerByPet(key: number, formation = this.getFormationDB()): { power: number; attr?: AttributeMap } {
    const { petID = 0 } = formation[key] ?? {};
    const hero = petID > 0 ? petmanager.instance.getPetBySvrID(petID) : undefined;
    return hero ? { power: hero.getPower(), attr: hero.getSumAttr() } : { power: 0 };
  }
  /** The power of a team from 1 to 3, or of all; a hero who fights in several counts in each. */
  calculatePowerByFormation(team?: number, formation?: Formation): number {
    const keys = team ? keysOf(team) : TEAMS.flatMap(keysOf);
    return keys.reduce((sum, key) => sum + this.calculatePowerByPet(key, formation).power, 0);
  }
  /** The attributes of all heroes in the teams, added up. */
  sumOfAttributes(): AttributeMap {
    const all = TEAMS.flatMap(keysOf).map((key) => this.calculatePowerByPet(key).attr);
    return all.reduce<AttributeMap>((sum, attr) => (attr ? addAttr(sum, attr) : sum), initAttr());
  }
  /** Whether each team has a hero. */
  isManned(): boolean {
    const formation = this.getFormationDB();
    return TEAMS.every((team) => keysOf(team).some((key) => formation[key]?.petID > 0));
  }

  // --- others

  setRankListDB(list: NonNullable<Messages['OnlineBattle']['onQuery']['data']['rankList']>): void {
    this.#lists.update({ top: list.map(arenaplayerOf).sort((a, b) => a.rank - b.rank) });
  }
  getRankListDB(): readonly arenaplayer[] {
    return this.#lists.fields.top;
  }

  setChallengeList({ frontN, backN, hots }: OnlineRivals): void {
    const rivals = Object.entries({ ...frontN, ...backN }).flatMap(([id, { rank }]) => {
      const { score, instruments, ...player } = hots[id] ?? {};
      if (!instruments || rank < 1 || Number(id) === playerdata.instance.getRoleID()) return [];
      return { ...arenaplayerOf({ ...player, roleID: Number(id), rank }), score, instruments };
    });
    this.#lists.update({ rivals: rivals.sort((a, b) => b.score - a.score || a.roleID - b.roleID) });
  }
  /** Called when others are asked for: the servers may refuse the old ones from then on. */
  forgetRivals(): void {
    this.#lists.update({ rivals: [] });
  }
  /** Whom the player may challenge, the highest score first. */
  getChallengeList(): readonly OnlineRival[] {
    return this.#lists.fields.rivals;
  }

  setOnlineBattleRecord(fights: readonly OnlineFight[]): void {
    this.#lists.update({ fights });
  }
  getOnlineBattleRecord(): readonly OnlineFight[] {
    return this.#lists.fields.fights;
  }

  // --- the battle that runs, or was fought last

  #rival: OnlineRival | undefined;
  #scores: readonly number[] = [];
  #fighters: readonly (readonly (readonly soldiercfg[])[])[] = [];

  setChallengeInfo(rival: OnlineRival): void {
    this.#rival = rival;
  }
  getChallengeInfo(): OnlineRival | undefined {
    return this.#rival;
  }
  /** Both scores before it, the player's first. */
  setScoreList(...scores: readonly number[]): void {
    this.#scores = scores;
  }
  getScoreList(): readonly number[] {
    return this.#scores;
  }
  setFightList(...sides: readonly (readonly (readonly soldiercfg[])[])[]): void {
    this.#fighters = sides;
  }
  /** The fighters of a side in a bout, counted from 0. */
  getFightList(side: SOLDIER_SIDE, bout: number): readonly soldiercfg[] {
    return this.#fighters[side === SOLDIER_SIDE.OUR ? 0 : 1]?.[bout] ?? [];
  }
}
