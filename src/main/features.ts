import { EQUIP_WEAPON_TYPE } from '#data/commondefine';
import type {
  ActivityControlRecord,
  EquipRecord,
  EquipSlotRecord,
  MatchSetting,
  PetRecord,
  WaitingFlags,
} from '#net/link/protocol';

/** A running activity with a button on the idle map; `endsAt` in seconds, without it there is no end. */
export type ActivityButton = ActivityControlRecord & { endsAt?: number };

/** An activity with its banner in the market, and when it ends; 0: never. */
export type MarketBanner = ActivityControlRecord & { endsAt: number };

/**
 * Functions of higher floors that the player's record and the main scene need. The feature sets them in its
 * `register.ts` (`features.fightPoint = () => petmanager.instance.getTeamFightPoint(true)`); until then they return an
 * empty value.
 */
export const features = {
  /** Fight point of the hero, computed anew. */
  fightPoint: (): number => 0,
  /** Saves the hero's power without showing a change, so that only later changes are shown. */
  markPower: (): void => {},
  /** The hero's record by its server id, and the sum of its attributes. */
  pet: (): Record<string, PetRecord> => ({}),
  attr: (): Record<string, number> => ({}),
  equip: (): Record<string, EquipRecord> => ({}),
  equipSlot: (): Record<string, EquipSlotRecord> => ({}),
  weaponType: (): EQUIP_WEAPON_TYPE => EQUIP_WEAPON_TYPE.TYPE_1,
  /** Ids of the fashions worn. */
  fashion: (): number[] => [],
  /** Figures of the beasts left and right of the hero, "" where none stands. */
  beasts: (): string[] => [],
  /** Martial arts of the two places in battle; id 0: none. */
  wuxue: (): { id: number; lv: number }[] => [],
  /** A month card is active. */
  hasMonthCard: (): boolean => false,
  /** Begins a stage of the main line; false when there is no battle to play it in. */
  startStage: (_id: number): boolean => false,
  /** Who may invite the player into a team; `nonFriend` 0: only friends. */
  matchSetting: (): MatchSetting => ({ nonFriend: 1 }),
  /** Whether an ad of this point can be watched now. */
  adWaits: (_point: number): boolean => false,
  /** A formation battle is running in which the player can't go shopping. */
  inBattle: (): boolean => false,
  /** Running activities of a group (1 to 3) in the order of their buttons. */
  activities: (_group: number): readonly ActivityButton[] => [],
  /** Activities with a banner in the market, from top to bottom. */
  marketBanners: (): readonly MarketBanner[] => [],
  /** '' for an unknown activity. */
  activityName: (_activity: number): string => '',
  /** Whether an activity has something to collect. */
  activityWaits: (_activity: ActivityButton): boolean => false,
  /** Opens the offers unlocked since the last call, unless the tutorial is running. */
  offerGifts: (): void => {},
  /** The chat popup, and whether it has something new; without it there is no chat button. */
  chat: null as { open(): void; isUnread(): boolean } | null,
  /** Called when the player has entered the main scene. */
  entered: [] as (() => void)[],
  /** Called when the servers have told in which modules something waits. */
  waiting: [] as ((flags: WaitingFlags) => void)[],
};
