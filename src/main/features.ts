import { EQUIP_WEAPON_TYPE } from '#data/commondefine';

/** What the server's regular look at other modules found. */
export interface WaitingFlags {
  worldBossStatus?: number;
  arenaFreeTimes?: number;
  friendIsHasAsk?: number;
  friendIsHasAward?: number;
  friendSendCount?: number;
  bountyIsHasAward?: number;
}

/**
 * What the player's record and the main scene ask of the features above them. The owner answers in its `register.ts`
 * (`features.fightPoint = () => petmanager.instance.getTeamFightPoint(true)`); until then the answer is "nothing".
 */
export const features = {
  /** Fight point of the hero, computed anew. */
  fightPoint: (): number => 0,
  /** Records the hero's power without a word, so that only later changes show. */
  markPower: (): void => {},
  /** The hero's record by its server id, and the sum of its attributes. */
  pet: (): object => ({}),
  attr: (): object => ({}),
  equip: (): object => ({}),
  equipSlot: (): object => ({}),
  weaponType: (): EQUIP_WEAPON_TYPE => EQUIP_WEAPON_TYPE.TYPE_1,
  /** Ids of the fashions worn. */
  fashion: (): number[] => [],
  /** Martial arts in use. */
  wuxue: (): object => [],
  /** Begins a stage of the main line; false when there is no battle to play it in. */
  startStage: (_id: number): boolean => false,
  /** Whether an ad of this point can be watched now. */
  adWaits: (_point: number): boolean => false,
  /** Each is told what waits in other modules. */
  waiting: [] as ((flags: WaitingFlags) => void)[],
};
