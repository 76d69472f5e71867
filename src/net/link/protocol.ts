// Made from the protocol texts; after a change: npm run types
// biome-ignore-all format: made
// biome-ignore-all lint/suspicious/noExplicitAny: messages that nobody has described yet
import type { Drop } from '#ui/goods/goods';

/** How far the achievements are that the player works at, and those whose rewards were taken. */
export type AchieveRecord = { data: Record<string, MissionProgress>; completed: number[] };

/** A running activity. Times are local ones, as YYYYMMDDhhmmss. */
export type ActivityControlRecord = {
  /** Its id, and what kind of activity it is. */
  activity: number;
  tp: number;
  /** Group and place of its button; `indexType2` above 0: a banner of the market too, in this order. */
  indexType: number;
  indexType2?: number;
  indexTypeIcon2?: string;
  /** Order in its group. */
  bianhao: number;
  /** VIP and role level from which it is seen. */
  VIPlevel?: number;
  needLevel?: number;
  activity_name: string;
  desc: string;
  activity_icon: string;
  /** Picture and looks of its page and banner. */
  picture_resources: string;
  modeltype: number;
  ui_id: number;
  /** 0: it has no end. */
  time_type: number;
  start_time: string;
  to_end_time: string;
  /** Until then its rewards can be claimed. */
  podium_deadline: string;
  /** The extra rows that belong to it. */
  extra: number;
};

/** Rows of an activity; the columns depend on its kind. */
export type ActivityRows = Record<string, any>;

/** Gifts that are still for sale, and since when (seconds). */
export type GiftRecord = { num: number; time: number };

/** What the player did in activities, by activity id; each update brings whole entries. */
export type ActivityDailyRecord = {
  /** Progress and purchases; what they hold depends on the kind of activity. */
  activityDB?: ActivityRows;
  topupDB?: ActivityRows;
  /** By row of the activity: progress, and 2 once it is claimed. */
  themeDB?: Record<string, Record<string, { v: number; s: number }>>;
  /** Cards 1 (month) and 2 (super): yuan that count, since when it pays, and when it did last; seconds, 0: never. */
  monthDB?: Record<string, { total: number; actDay: number; useDay: number }>;
  /** The VIP level whose daily award was taken (255: none today), and the weekly packs bought. */
  actVipDB?: { vipDaily: number; vipWeekly: number[]; vipDailyTime: number; vipWeeklyTime: number };
  goldMineDB?: { digNum: number; digTime: number; digRound: number; digAccu: number };
  /** By gift pack, and by gift. */
  limitedDB?: Record<string, GiftRecord>;
  limitedOnceDB?: Record<string, GiftRecord>;
};

/** A player in a lottery's ranking. */
export type LotteryPlace = {
  /** 0: none. */
  rank: number;
  score: number;
  name: string;
  /** The game server; 0: not told. */
  svrID?: number;
  roleId: number;
  face: number;
  frame: number;
  lv: number;
  sex?: number;
  equipType?: number;
  fashion?: number[];
};

/** Recharges at once and in all, and what was taken of their three rewards. */
export type FirstRechargeRecord = {
  single: number;
  singleNum: Record<string, number>;
  accu: number;
  accuNum: Record<string, number>;
};

/** Today's missions: points, boxes taken, and how far each mission is; `s`: 0 open, 1 its reward waits, 2 taken. */
export type MissionRecord = { level: number; score: number; box: number[]; data: Record<string, MissionProgress> };
export type MissionProgress = { v: number; s: number };

/** A card on its place; 1: it is held. */
export type CardRecord = { id: number; lock: number };

/** A seven-day event: its tasks by day x 10000 + tab x 100 + number (state 1: a reward waits), points, boxes taken. */
export type SevenRecord = {
  data: Record<string, MissionProgress>;
  percent: number;
  award: Record<string, number>;
};

/** A wheel: turns left, cells won, whether the final award is taken, and when it was first turned today. */
export type TurnRecord = { num: number; award: number[]; lastAward: number; firstTime?: number };

/** What a role has watched today. */
export type AdsRecord = {
  /** How often, by ad point. */
  ads: { id: number; num: number }[];
  /** Boxes taken for it, rows of `adprogress`. */
  progress: { rewarded: number[] };
};

/** A player's guild; without fields: he has none. */
export type GuildRecord = {
  alliance_id?: number;
  alliance_name?: string;
  level?: number;
  /** Since it reached its level. */
  exp?: number;
  member_num?: number;
  /** Its badge, 1 to 3. */
  symbol?: number;
  /** Who may join: a row of `guildjoinset`. */
  condition?: number;
  leader_name?: string;
};

/** `apply_id`: of the player's application, 0 without one. */
export type GuildRow = Required<Omit<GuildRecord, 'exp'>> & { apply_id: number };

/** The player in his guild. */
export type GuildStanding = {
  /** 0: member, 1: vice leader, 2: leader. */
  rank: number;
  /** What he owns of the guild's contribution. */
  honor: number;
  roleID: number;
  name: string;
  power: number;
};

export type GuildMember = GuildStanding & {
  /** What he has contributed today. */
  charge: number;
  lvl: number;
  face: number;
  frame: number;
  sex: number;
  /** When he was last seen. */
  heartbeat: number;
  join_time: number;
  equipType?: number;
  fashion?: number[];
};

export type GuildApplication = { apply_id: number; roleID: number; name: string; heartbeat: number };

/** The day's gifts. */
export type GuildGifts = {
  point: number;
  /** Levels of the gifts by their givers. */
  chargeList: Record<string, number>;
  /** Of the player's own one, 0 without. */
  chargeLvl: number;
  /** Boxes that the player has taken. */
  chargeAward: (number | string)[];
};

/** A beast that was activated. */
export type AnimalRecord = {
  ID: number;
  level: number;
  /** The soul stage that is being filled, and the raises of its points: metal, wood, water, fire, earth. */
  soulLevel: number;
  elements: number[];
  star: number;
  /** Place in battle: 1 left of the hero, 2 right of it, 0 none. */
  pos: number;
};

/** What somebody has caught. */
export type CatchNotice = { roleName: string; itemID: number; itemNum: number; time: number };

/** When the last free catch was made (0: never), and how many catches in all. */
export type Catches = { times: number; catchCount: number };

/** What the arena tells of somebody. */
export type ArenaPlayer = {
  name: string;
  level: number;
  sex: number;
  face: number;
  frame: number;
  power: number;
  alliance_name: string;
  equipType: number;
  fashion: number[];
};

/** The player's place, and the best one that he has had. */
export type ArenaPlaces = { rank: number; topRank: number };

/** Whom the player may challenge: those above him and those below, by their ids. */
export type ArenaRecord = ArenaPlaces & {
  /** Challenges left today. */
  freeBattle: number;
  frontN: Record<string, { rank: number }>;
  backN: Record<string, { rank: number } | null>;
  /** Them and the player himself. */
  hots: Record<string, ArenaPlayer>;
};

export type ArenaRanking = ArenaPlaces & { topn: (ArenaPlayer & { roleID: number; rank: number })[] };

/** `daily`: what the place pays every day. */
export type ArenaAnswer = BattleAnswer & { oldRank: number; rank: number; daily: Drop[] };

/** A war-soul artifact; it always comes whole. */
export type ArtifactRecord = {
  /** Its row of `artifact`. */
  id: number;
  /** Level, from 1 on. */
  enhance: number;
  /** 1: locked. */
  state: number;
  /** Server id of the hero who wears it, 0 without one. */
  petID: number;
  /** Rows of `artifacteffect`; the minor ones open by and by. */
  mainAttr: number;
  minorAttr1?: number;
  minorAttr2?: number;
  minorAttr3?: number;
  minorAttr4?: number;
};

/** How far the player is in a group of the artifact expedition. */
export type ArtifactCopyRecord = {
  /** The last stage cleared. */
  mapID?: number;
  /** The stage that heroes guard, 0 without one, since when, and who they are. */
  guardID?: number;
  guardTime?: number;
  guardData?: number[];
  /** Explorations used. */
  guardNum?: number;
};

/** A letter of the servers, with gifts. */
export type LetterRecord = {
  awardID: number;
  /** Kind of letter: it has a title and a text of its own. */
  awardFrom: number | string;
  awardTime: number;
  /** 1: its gifts wait; 2: they were taken. */
  take: number;
  /** The gifts: how many of each object. */
  objs: Record<string, number>;
  /** `awardTitle` and `awardString`, written by the server, or the values of the kind's text; all URI-encoded. */
  params?: Record<string, string | number>;
};

/** A task of the list. */
export type BountyRecord = {
  id: number;
  /** Its row of `activetask`. */
  taskID: number;
  /** 1 to 6. */
  taskQuality: number;
  /** Seconds since its people set out; 0: nobody has. */
  postTime: number;
  /** Their server ids. */
  postPet: number[];
};

/** The player's season in the break battle. */
export type BreakRecord = {
  /** Challenges left today, and those bought today. */
  number: number;
  buyNum: number;
  /** How often he asked for other opponents today. */
  refreshNum: number;
  score: number;
  /** The last box that he took, a row of `breakpvp`. */
  box: number;
  /** Left out: as before. */
  myRank?: number;
};

/** Somebody to challenge; without points he has none left to lose. */
export type BreakRival = ArenaPlayer & { roleID: number; rank: number; score: number };

/** A notice for everybody. `typ` 1: an interface text with its values; 2: the game masters' own words, as rich text. */
export type BroadcastRecord =
  | { typ: 1; msgData: { id: number; msg: [kind: number, value: string | number][] } }
  | { typ: 2; msgData: string };

/** A chapter of the trial road: all its stars, and the number that the last box taken asked for. */
export type TrialChapter = {
  chapter_id: number;
  star: number;
  reward_progress: number;
};
/** A stage that was won: its most stars, and when it was won first. */
export type TrialStage = {
  chapter_id: number;
  progress_id: number;
  star: number;
  first_time: number;
  reward_progress: number;
};
export type TrialRoadRecord = {
  /** Sweeps of today. */
  sweeps: number;
  star: number;
  chapterListDB: readonly TrialChapter[];
  /** The newest one last. */
  progressListDB: readonly TrialStage[];
};

/**
 * The journey: a row of `activecruise`, how much of it lies behind the player, in ten-thousandths, and how often its
 * lord was beaten. What goes beyond the end counts in the next chapter.
 */
export type CruiseRecord = { chapter: number; percent: number; boss: number };

/** The daily copies: an update brings whole keys. */
export type DailyCopyRecord = {
  /** Today, Monday being 1 and Sunday 7. */
  dc_time: number;
  /** Uses of today by copy. */
  dc_record: Record<string, number>;
  /** Difficulties won by copy: from now on they can be swept. */
  record: Record<string, number[]>;
};

/** A slot: what has grown in it stays when the piece is exchanged. */
export type EquipSlotRecord = {
  slotID: number;
  /** Server id of the piece in it, 0 without one. */
  equipID: number;
  enhance: number;
  star: number;
  /** Luck that failed stars have left. */
  luck: number;
  soul: number;
  /** Server ids of gems by socket, from "0" on. */
  stone: Record<string, number>;
};

/** A piece of equipment. */
export type EquipRecord = {
  /** Its row of `equip`. */
  id: number;
  /** Quality level, and rows of `equiparracheffect` that it carries. */
  quality: number;
  ext: number[];
  suit: number;
  /** 1: locked. */
  state: number;
};

/** A team that bars the way at a stage. */
export type ExpeditionLine = {
  /** A row of `expeditiondata`. */
  army: number;
  /** Of its foes, and the row of `expeditiongroup` that says what it pays. */
  level: number;
  /** 0: beaten. */
  state: number;
  /** It pays so many times what the row says. */
  times: number;
};
export type ExpeditionRecord = {
  /** The last stage cleared in this run, 0 before the first, and the highest ever. */
  barrierID: number;
  starMax: number;
  /** By stage, 1 to 20, and by the order in which the lines stand there. */
  barrier: Record<number, Record<number, ExpeditionLine>>;
  /** Blessings gathered in this run, and the three to choose from, if any: rows of `expeditionbuff`. */
  buff: readonly number[];
  choose: readonly number[];
  /** Resets available, and when the run began. */
  resetNum: number;
  resetTime: number;
  /** How often other blessings were asked for. */
  refreshNum: number;
};

/** A magic instrument. */
export type FaqiGrid = {
  protoId: number;
  /** -1: not activated. */
  star: number;
  /** Draws towards the next star. */
  prog?: number;
};

/** The slots of a plan, for both kinds of instruments; those that aren't unlocked are left out. */
export type FaqiPlan = {
  id: number;
  /** An instrument id for each slot, 0 without one. */
  content: { type: number; comb: { pos: number; protoId: number }[] }[];
};

/** The card pool: its level, all draws made, and when the next one is free. */
export type FaqiGacha = { lv: number; prog: number; nextFree: number };

/** A group of the handbook, and the highest level whose reward was taken. */
export type FaqiClaim = { id: number; rewarded?: number };

/** Claims always come whole. */
export type FaqiRecord = {
  grids: FaqiGrid[];
  currPlanId: number;
  plans: FaqiPlan[];
  gacha: FaqiGacha;
  guide: FaqiClaim[];
};

/** A fashion of the player; the flags are 0 or 1. */
export type FashionRecord = { fashionId: number; star: number; isActive: number; isUse: number };

/** Where a player stands on the blessing floors: the floor, what was chosen there (object and count), the cards turned. */
export type FloorRecord = {
  actId: number;
  level: number;
  choice?: Record<string, number>;
  /** By place: 0 for what was chosen, otherwise the number of the floor's own things. */
  flopped: Record<string, number>;
};

/** What lists tell of a friend, or of somebody who may become one. */
export type FriendEntry = {
  name: string;
  lvl: number;
  face: number;
  frame: number;
  power: number;
  sex: number;
  /** Server time at which the player was last seen. */
  heartbeat: number;
  mapMaxID?: number;
  alliance_name?: string;
  /** Type of the weapon, and what he wears. */
  equipType?: number;
  fashion?: number[];
};

/** Stamina between friends: to whom it went today, whose waits, and how often it was collected today. */
export type FriendGifts = { mpSend: number[]; mpRecv: number[]; mpNum: number };

export type FriendRecord = {
  listDB: number[];
  blacklistDB: number[];
  mpDB: FriendGifts;
  /** Those of both lists, by role id. */
  hots: Record<string, FriendEntry>;
};

export type FriendRequests = { askDB: number[]; hots: Record<string, FriendEntry> };

/** The present god and level, and its tasks by their place: state (0 open, 1 done, 2 taken) and progress. */
export type GodTaskRecord = { godID: number; godLv: number; task: Record<string, { s: number; v: number }> };

/** A player's place against the gold beast; rank 0: none. */
export type GoldBossPlace = {
  roleID: number;
  rank: number;
  name: string;
  level: number;
  power: number;
  alliance_name: string;
  sex: number;
  equipType: number;
  fashion: number[];
  face: number;
  frame: number;
  /** His best wave, and the seconds of that battle. */
  maxLog: number;
  seconds: number;
};

export type GoldBossRecord = {
  /** Fights used and bought today. */
  times: number;
  buyTimes: number;
  /** The best wave of today and of all times. */
  dailyLog: number;
  maxLog: number;
  /** The first three. */
  rankList: Record<string, GoldBossPlace>;
};

/** The guild's bosses by their ids: fights that the player has left today, and his best damage. */
export type GuildFightRecord = { challengeNum?: Record<string, number>; damage?: Record<string, number> };

/** What a fight brought. `hurtLevel`: 100 for each boss, and the boxes that the damage opened. */
export type GuildFightAnswer = { battleResult?: number; myHurt: number; hurtLevel: number; dropData: Drop[] };

export type GuildFightPlace = {
  ID: number;
  name: string;
  damage: number;
  lvl: number;
  face: number;
  frame: number;
  sex?: number;
  equipType?: number;
  fashion?: number[];
};

/** A gem; whether it is worn, the slots tell. */
export type HolyRecord = {
  /** Its row of `equipstone`. */
  id: number;
};

/** Who was the first to clear a stage this week. */
export type LimitBattleFirst = { roleID: number; name: string; face: number; frame: number };
export type LimitBattleRecord = {
  /** Stages cleared this week, and what the levels of their foes are counted from. */
  limitDB: { stage: number; level: number };
  /** By stage. */
  passList: Record<number, LimitBattleFirst>;
};

export type MainLineRecord = {
  /** Newest stages cleared, alone and in a team. */
  last: number;
  lastElite: number;
  /** Chivalry points, and the rewards taken for them. */
  ks: number;
  ksr: number[];
  /** 1: team battles bring chivalry alone and cost no stamina. */
  setting: { ks: number };
};

/** What the server tells about a battle that begins; of a team, the players by role id and who called them. */
export type GatherRecord = { mapId: number; seed: number; players?: Record<string, RoleDetail>; recruiter?: number };

/** Goods of the limited store. Texts may be numbers of configuration texts. */
export type MallGoods = { index: number; sort: number; title: string | number; desc: string | number };

/** How often each of them was bought. */
export type MallCounts = { data: Record<string, number> };

export type MallRecord = {
  goods: Record<string, MallGoods>;
  prices: { jdIndex: number; timeMin: number; timeMax: number; diamond: number }[];
  mallDB?: MallCounts;
};

/** 0: only friends may invite the player into their team. */
export type MatchSetting = { nonFriend?: number };

/** Who plays together: the members by role id, none when joining failed (`agree` 1: the player wanted to). */
export type RecruitAnswer = {
  recruiter?: number;
  roleInfo?: Record<string, RoleDetail>;
  /** The stage that they met for; three-player stages lie above 20000. */
  mapId?: number;
  /** How far the partner is alone. */
  mainLine?: { last?: number };
  agree?: number;
};

/** Whom the player may invite; `interval`: seconds since he was last online. */
export type RecruitCandidate = {
  name: string;
  power: number;
  sex: number;
  face: number;
  frame: number;
  lvl: number;
  interval: number;
};
/** By role id; nobody: without a list. */
export type RecruitList = { matchList?: Record<string, RecruitCandidate> };

/** An invitation, and the stage that it is for. */
export type RecruitInvitation = Omit<RecruitCandidate, 'interval'> & { roleId: number; mapId: number };

/** A mount or wings; it always comes whole. */
export type RideRecord = {
  level?: number;
  /** Of the five points: 1000 times the stage plus the level in it. */
  pointList?: number[];
};

/** The merchant: the offer at hand, a row of `activitymystery`, and the visits that were saved up at a time. */
export type MysteryRecord = { refreshTime: number; number: number; eventID: number };

/** The beginner's present task: 0 open, 1 done, 2 taken, and then it was the last one. */
export type NewbieTaskRecord = { taskID?: number; taskValue?: number; state?: number };

/** The idle chest: since when it fills, and the quick journeys of today. */
export type IdleRecord = { startTime: number; boxTime: number; boxStatus: number; speedNum: number; freeNum: number };

/** What the season has brought the player. */
export type OnlineRecord = {
  score: number;
  /** 0: he hasn't fought yet. */
  rank: number;
  /** Challenges of today. */
  number: number;
  /** Honour that waits to be taken. */
  currency: number;
};

export type OnlinePlayer = ArenaPlayer & { score: number; serverID?: number };

/** Whom the player may challenge: those above him and those below, by their ids. */
export type OnlineRivals = {
  frontN: Record<string, { rank: number }>;
  backN: Record<string, { rank: number }>;
  /** `instruments`: their ids, in the order in which he uses them. */
  hots: Record<string, OnlinePlayer & { instruments: number[] }>;
};

/** A challenge of the last days. */
export type OnlineFight = {
  opponentID: number;
  serverID?: number;
  name: string;
  face: number;
  frame: number;
  level: number;
  /** 1 for each bout that was won, 0 for a lost one; what was decided before the third ends without it. */
  roundResult: number[];
  /** What it changed in the player's score. */
  score: number;
};

/** How far a hero has grown. */
export type Growth = {
  /** Realm level, and the steps made in it. */
  level: number;
  curpercent: number;
  breakLv: number;
  throughLv: number;
  body: {
    bodyId: number;
    /** Raises of each slot (1 to 5) at this body level. */
    point: Record<string, number>;
    /** Will gathered for the next quench, and its chance in ten-thousandths. */
    willPower: number;
    curpercent: number;
  };
};

/** A hero; it always comes whole. */
export type PetRecord = Growth & {
  /** The hero's row of `pet`. */
  id: number;
  /** Place in the team, 1 for the protagonist. */
  formation: number;
  /** What failed tribulations have added to the next one's chance, and when it may be tried (0: now). */
  through_percent: number;
  through_time: number;
  awake: { level: number };
  /** Steps of the grades of those who have joined, nine to a big one. */
  grade: number;
  destiny_list: Destiny[];
  skillLvl: number;
};

/** A bond with one or two others, rows of `pet`; `pet2`: whom a roll would put in their place. */
export type Destiny = { pet1: number[]; pet2: number[] };

/** What the player chose for an awakening: heroes by their server ids, and things. */
export type AwakeMaterials = { pet: number[]; item: { id: number; num: number }[] };

/** What a hero's rebirth would bring (`type` 0: by object id), or has brought. */
export type Rebirth = { type: 0 | 1; petID: number; itemArr?: Record<string, number>; dropData?: Drop[] };

/** Before a formation battle: a hero's attributes by their ids, under the row of `pet` that he is; `0: { 1: seed }`. */
export type TeamAttributes = Record<number, Record<number, number>>;
/** How a formation battle went that was reported; 1: it was won. */
export type BattleAnswer = { battleResult: 0 | 1; dropData: Drop[] };

/** 0: it succeeded. */
export type Tribulation = { state: 0 | 1 };
/** 1: it succeeded. */
export type Quench = { state: 0 | 1 };

/** The player's role. */
export type RoleRecord = {
  roleID: number;
  roleName: string;
  /** 0: a girl. */
  sex: number;
  level: number;
  exp: number;
  gold: number;
  diamond: number;
  payDiamond: number;
  /** Stamina, the server time from which the next point is counted, and the purchases of today. */
  hp: number;
  hpTime: number;
  buyHpCounter: number;
  /** Cruise points, likewise. */
  cp: number;
  cpTime: number;
  buyCpCounter: number;
  mp: number;
  wp: number;
  /** Portrait and its frame. */
  face: number;
  frame: number;
  /** 1 until the role has been created. */
  isNewPlayer: number;
  isModifiedName: boolean;
  registerTime: number;
  petExp?: number;
  /** Bounty experience. */
  btExp?: number;
  daily_level?: number;
  /** What the arena pays. */
  honor?: number;
};

export type VipRecord = {
  vipExp: number;
  /** Days of the privilege card, -1 for one without end. */
  privilege?: { remainDay?: number; buyDay?: number };
  /** Top-ups already bought once. */
  first: number[];
  /** VIP packs already bought. */
  package?: number[];
};

/** Who a player is, as others see it. */
export type RoleBase = {
  /** Below 100000: a robot, a row of `robot`. */
  roleID: number;
  name: string;
  lvl: number;
  sex: number;
  face: number;
  frame: number;
  power: number;
  /** The same in battles against players, where it comes. */
  fight?: number;
  /** The newest stage cleared. */
  mapMaxID?: number;
  /** 1: nobody plays it, and whoever looks is told so. */
  isWanderer?: number;
  /** Guild, 0 without one. */
  alliance_id?: number;
  alliance_name?: string;
};

/** A whole player as others see it: lists, cards and battles get the parts that they need. */
export type RoleDetail = {
  baseInfo: RoleBase;
  pet?: Record<string, PetRecord>;
  equipSlot?: Record<string, EquipSlotRecord>;
  equip?: Record<string, EquipRecord>;
  holy?: Record<string, HolyRecord>;
  faqi?: { grids: FaqiGrid[]; plan: FaqiPlan };
  /** Those that stand ready for battle. */
  animal?: AnimalRecord[];
  /** Ids of what is worn, and the type of the weapon. */
  fashion?: number[];
  equipType?: number;
  fightSkill?: { wuxue: { id: number; lv: number }[] };
  /** The sum of its attributes, by their ids. */
  attr?: Record<string, number>;
  artifact?: Record<string, { petID: number; id: number }>;
  specialEquipDB?: Record<string, SpecialEquipRecord>;
  /** Its three teams for the online battle. */
  onlineBattleFormationDB?: Formation;
};

/** What the server's regular look at other modules found. */
export type WaitingFlags = {
  worldBossStatus?: number;
  arenaFreeTimes?: number;
  friendIsHasAsk?: number;
  friendIsHasAward?: number;
  friendSendCount?: number;
  bountyIsHasAward?: number;
};

/** The player's places in the battles against players, 0 without one, and the seasons in the servers' seconds. */
export type FightInfo = {
  arenaRank: number;
  breakData: { myRank: number; startTime: number; endTime: number };
  onlineData: { onlineRank: number; onlineStartTime: number; onlineEndTime: number };
};

/** What a ranking tells of a player. */
export type RankEntry = {
  name: string;
  lvl: number;
  sex: number;
  face: number;
  frame: number;
  power: number;
  alliance_name: string;
  equipType: number;
  fashion: number[];
  /** How often others have praised him. */
  praise: number;
};

/** Praises that the player has left today, and whom he has praised. */
export type PraiseRecord = { praiseCnt: number; praiseArray: number[] };

export type RankRecord = PraiseRecord & {
  /** 1: by fight point, 2: by level, 3: by praises. */
  rankType: number;
  /** Role ids by their places. */
  rankArray: number[];
  hots: Record<string, RankEntry>;
  /** The player's own place, 0: none. */
  myRank: number;
  /** How often others have praised the player. */
  praise: number;
};

/** What was drawn so far, and when it costs nothing: seconds from the moment in which the record comes. */
export type DrawRecord = {
  juniorFreeTime: number;
  /** Free draws of today. */
  juniorFreeCount: number;
  mediumFreeTime: number;
  /** One box of the summon screen costs some of it. */
  score: number;
  /** Draws that count for the boxes of gems and of treasures. */
  itemCount: number;
  treasureCount: number;
  /** By market chest: when it was free last. */
  bazaarDraw: Record<string, { refreshTime: number }>;
};

/** What a client tells those of the player's teammates; a role's messages come from its own client alone. */
export type SyncMessage =
  /** Where the hero is, and how much life he has. */
  | { type: 'roleInfo'; roleID: number; curHp: number; posX: number; posY: number; angle: number }
  | { type: 'roleDead'; roleID: number; curHp: number }
  | { type: 'roleRevive'; roleID: number }
  /** A level of a skill that he has now, and a martial art that he has set off (a row of `skill`). */
  | { type: 'skillUp'; roleID: number; id: number; level: number }
  | { type: 'useSkill'; roleID: number; skillID: number }
  /** What his instruments bring. */
  | { type: 'skillPool'; roleID: number; skillIDList: number[] }
  | { type: 'buff'; roleID: number; buffList: { buffID: number; buffLevel: number }[] }
  | { type: 'battleTime'; roleID: number; time: number }
  /** The boss is there, and waits for the others' clients. */
  | { type: 'boss_create'; roleID: number }
  /** Bosses count from 1001, in the order in which they come. */
  | { type: 'boss_hp'; flagID: number; curHp: number };

/** Goods that cost currencies of their own. */
export type CurrencyGoods = {
  objID: number;
  objNum: number;
  /** What one costs, ids and numbers in step. */
  currencyType: number[];
  currencyValue: number[];
  /** How many can be bought, 0: any number; counted anew each day (`reset` 1), each week (2) or never. */
  limit: number;
  reset: number;
  needLevel: number;
  condType: number;
  condValue: number;
  /** The tab they lie in, from 1; 0: there are no tabs. */
  showTips: number;
  sort: number;
  /** Their picture. */
  code: string;
};

/** Goods whose price in diamonds follows from how often they were bought today. */
export type DiamondGoods = {
  itemId: number;
  itemNum: number;
  title: string;
  desc: string;
  /** How many can be bought a day, or ever (`once` 1); 0: any number. */
  maxTime: number;
  once: number;
  needLevel: number;
  /** Percent of the full price. */
  discount: number;
  sort: number;
};

/** Goods of a shop that draws new ones: each is there once. */
export type DrawnGoods = { objID: number; objNum: number; curType: number; curValue: number; buy: number; pos: number };

/** Packs for players of a VIP level, for diamonds. */
export type PackGoods = {
  title: string;
  itemId: number;
  itemNum: number;
  needVip: number;
  diamond: number;
  /** Before it was made cheaper. */
  diamondOrig: number;
};

/** A shop. Answers to purchases lack `goods` and `prices`. */
export type ShopRecord = {
  shopType: number;
  /** How often each of the goods was bought, or the goods that were drawn, and how often others are drawn for nothing. */
  shopDB: { data: Record<string, number | DrawnGoods>; refreshNum?: number };
  goods?: Record<string, CurrencyGoods | DiamondGoods | PackGoods>;
  prices?: { id: number; jdIndex: number; timeMin: number; timeMax: number; diamond: number }[];
  dropData?: Drop[];
};

/** A hero's special equipment: level, surmount stage and star. */
export type SpecialEquipRecord = { grade: number; quality: number; star: number };

/** A building that was unlocked. */
export type BuildingRecord = {
  /** Its place, from 1 on. */
  buildID: number;
  level: number;
  /** 0: at work, 1: ready to be harvested. */
  state: number;
  /** When its work began. */
  buildTime: number;
};

/** An update brings what has changed, of the buildings too. */
export type TerritoryRecord = {
  territory: Record<string, BuildingRecord>;
  /** Free speed-ups left, and those bought today. */
  speedNum: number;
  buySpeed: number;
};

/** A player in a theme's ranking. */
export type ThemePlace = {
  name: string;
  /** The game server, unless it is the player's own. */
  svrID?: number;
  /** What he is ranked by. */
  power: number;
  face: number;
  frame: number;
  lvl: number;
  /** The furthest stage. */
  mapMaxID: number;
  sex?: number;
  equipType?: number;
  fashion?: number[];
};
/** Without `myRank` nothing is said of the player; 0: he has none. */
export type ThemeRanking = {
  rankType: number;
  rankArray: number[];
  hots: Record<string, ThemePlace>;
  myRank?: number;
  myScore: number;
  myPower: number;
  myMapMaxID: number;
};

/** Rewards taken of a level: 1. */
export type ThreesomeReward = { collective?: number; individual?: number };
export type ThreesomeRecord = { clear: number[]; reward: Record<string, ThreesomeReward> };

/** The first three who have cleared a level, the first one first. */
export type FirstClear = { mapID: number; firstClear: number[]; roleInfo: Record<string, RoleDetail> };

/** How often everybody together has cleared a level. */
export type ThreesomeClears = { collective: { num: number } };

/** What the channel is to take money for: a row of `topup`. */
export type TopupOrder = { topupID: number; orderID: string };

/** What a purchase brought, with real money or with paid diamonds. */
export type TopupCredit = { topupID: number; orderID?: string; dropData?: Drop[] };

/** What a player has done in a tower. */
export type TowerRecord = {
  /** The highest floor won; 0: none. */
  floor: number;
  /** Floors won today, sweeps left and bought today. */
  challenges: number;
  sweeps: number;
  buySweeps: number;
  /** Floors whose special reward was taken. */
  reward: number[];
};
/** A place in a team: the hero there, 0 for nobody, whose things he wears, and where he stands. */
export type FormationSlot = {
  petID: number;
  equipSlot: number;
  holySlot: number;
  artifactSlot: number;
  formationSlot: number;
};
/** By slot, 1 to 6; of several teams the second one begins with 7. */
export type Formation = Record<number, FormationSlot>;
/** `sex`, `equipType` and `fashion` are how he looks. */
export type TowerClimber = {
  face: number;
  frame: number;
  lvl: number;
  name: string;
  floor: number;
  sex?: number;
  equipType?: number;
  fashion?: readonly number[];
};
export type TowerRanking = {
  /** Who climbed highest, the first one first. */
  rank: number[];
  hots: Record<number, TowerClimber>;
  /** 0: the player has no place. */
  myRank: number;
};

/** A treasure: its row of `treasure`, and its star, 0 to 5. */
export type TreasureRecord = { id: number; star: number };

export type WorldBossInfo = {
  /** Row of `worldbossdata`. */
  bossID: number;
  level: number;
  hp: number;
  curHp: number;
};

/** Fights of the day, and the damage since the boss rose. */
export type WorldBossRole = { times: number; buyTimes: number; totalDamage: number };

/** Who struck the boss, the newest last. */
export type WorldBossHit = { roleID: number; roleName: string; damage: number };

export type WorldBossRecord = {
  /** 0: closed, 1: open, 2: fallen, until the day's end. */
  status: number;
  bossInfo: WorldBossInfo;
  bossRoleInfo: WorldBossRole;
  challengeLog: WorldBossHit[];
};

export type WorldBossEnd = {
  bossInfo: Pick<WorldBossInfo, 'level' | 'curHp'>;
  bossRoleInfo: WorldBossRole;
  dropData: Drop[];
  challengeLog: WorldBossHit[];
  damage: number;
};

export type WorldBossPlace = {
  roleID: number;
  name: string;
  level: number;
  power: number;
  totalDamage: number;
  face: number;
  frame: number;
  sex: number;
  equipType: number;
  fashion: number[];
  /** 0: none. */
  rank: number;
  /** Emblem of the guild, 0 without one; its name is told twice. */
  symbol: number;
  allianceName: string;
  alliance_name: string;
};

/** A guild; its damage is told twice. */
export type WorldBossGuild = { allianceName: string; rank: number; damage: number; totalDamage: number };

/** Players, or guilds. */
export type WorldBossRanking =
  | { rank: WorldBossPlace[]; myInfo: WorldBossPlace }
  | { rank: WorldBossGuild[]; myAlliance: WorldBossGuild };

/** A martial art that is known, by its id. */
export type ArtRecord = { level: number };

/** Arts by skill slot, 0 left and 1 right; 0: an empty one. Slots that aren't named stay. */
export type ArtSlots = { equip: Record<string, number> };

/** A boss of the formation copy. */
export type FormationCopy = {
  /** The highest difficulty won; 0: none. */
  stageID: number;
  /** Fights and sweeps left this week, and those bought in it. */
  challenges: number;
  buyNum: number;
};

/** What the client may ask, by server module. False: there is no link to ask by. */
export interface Requests {
  ActivityAchieve: {
    takeAward(actID: number): boolean;
    updateAchieveLv(): boolean;
    takeDayAchieve(): boolean;
  };
  ActivityConfig: object;
  ActivityDaily: {
    queryDailyDB(): boolean;
    takeVipDailyAward(): boolean;
    buyVipWeeklyAward(vipLevel: number): boolean;
    digGoldMine(): boolean;
    takeGoldMineBox(): boolean;
    checkNormal(actID: number, choose: number): boolean;
    dayNormalReward(actID: number, awardID: number): boolean;
    checkVip(actID: number): boolean;
    takeHP(): boolean;
    takeMonthCardAward(actID: number, mcID: number): boolean;
    buyFund(): boolean;
    takeFundRebate(actID: number, rebateID: number): boolean;
    takeFundAward(awardID: number): boolean;
    useGiftCode(giftCode: string): boolean;
    takeTopupAward(actID: number): boolean;
    queryActivityConfig(): boolean;
    takeLoginGift(actID: number, day: number): boolean;
    takeTopupOnceAward(actID: number, topupID: number, choose: number): boolean;
    takeTopupAccuAward(actID: number, topupID: number, choose: number): boolean;
    takeTopupAccuAwardMultiple(actID: number, topupID: number, chooses: unknown, groups: unknown): boolean;
    takeTopupOnceGreaterAndTimeAward(actID: number, topupID: number, choose: number): boolean;
    exchangeObject(actID: number, exchangeID: number, choose: number): boolean;
    takeJoinTimeAward(actID: number, joinID: number, choose: number): boolean;
    takePromotionGift(actID: number, promotionID: number): boolean;
    takeWebGiftCode(actID: number): boolean;
    setPromotionCode(actID: number, friendCode: number): boolean;
    takePromotionCodeGift(actID: number, giftID: number): boolean;
    takeTopupRebate(): boolean;
    takeUserTimeAward(actID: number, joinID: number, choose: number): boolean;
    takeRoleLevelLoginGift(actID: number, day: number): boolean;
    takeIOSFiveStart(actID: number): boolean;
    takeMonthFundAward(actID: number, slot: number): boolean;
    takeRoleLevelGift(actID: number, level: number): boolean;
    takeBountyToken(actID: number, numberID: number): boolean;
    buyFreeGifts(actID: number, rebateID: number): boolean;
    takeCostFundRebate(actID: number, rebateID: number): boolean;
    clickAd(id: number): boolean;
    takeMonthFund(actID: number, slot: number): boolean;
    takeTopupAccuSignInReward(actId: number, reward: number, choose: number): boolean;
    h5Share(actID: number): boolean;
    h5ShareReward(actID: number): boolean;
    h5ShareFriendsReward(actID: number): boolean;
    h5Collector(actID: number): boolean;
    h5CollectorReward(actID: number): boolean;
    h5ShareFriends(actID: number): boolean;
    takeConditionMapFund(actId: number, rewardId: number): boolean;
    superSaleChoosePet(actID: number, chooseID: number): boolean;
    dailyOptionalChooseItem(actID: number, chooseList: unknown): boolean;
    dailyOptionalFreeReward(actID: number): boolean;
    dailyOptionalScoreReward(actID: number): boolean;
    openOnlineBox(actId: number): boolean;
    smashGoldenEgg(actId: number, items: unknown): boolean;
    slotTurn(actId: number, type: number): boolean;
    slotGather(actId: number): boolean;
    fillInBingo(actId: number, pos: unknown, itemId: number): boolean;
    openBingoBox(actId: number, pos: unknown): boolean;
    randBingo(actId: number, pos: unknown): boolean;
    resetBingo(actId: number): boolean;
    saveOptPack(actId: number, packageId: number, items: unknown): boolean;
    takeCouponsEnterReward(actId: number, couponsId: number): boolean;
    takeSerialMission(actId: number, rewardId: number): boolean;
  };
  ActivityDraw: {
    draw(actID: number, ten: number): boolean;
    takeScoreReward(actID: number, number: number): boolean;
    getRank(actID: number): boolean;
  };
  ActivityFirstRecharge: {
    reward(actID: number, type: number, day: number): boolean;
    query(): boolean;
  };
  ActivityHalfMonth: object;
  ActivityLuckCircleTurn: {
    queryLuck(): boolean;
    draw(type: number, ten: number): boolean;
    getRank(rankType: number): boolean;
    getRankAward(): boolean;
  };
  ActivityMission: {
    takeAward(missionID: number): boolean;
    takeBox(boxID: number): boolean;
  };
  ActivityPuzzle: {
    query(actId: number): boolean;
    changeLock(actId: number, position: number): boolean;
    spinning(actId: number): boolean;
    exchange(actId: number): boolean;
  };
  ActivityRank: object;
  ActivitySeven: {
    progressAward(actID: number, progressID: number): boolean;
    takeAward(actID: number, sevenID: number, choose: number): boolean;
    buyHalf(actID: number, sevenID: number): boolean;
  };
  ActivityTimeMagicClock: object;
  ActivityTurn: {
    turn(actID: number): boolean;
    reward(actID: number): boolean;
    query(): boolean;
  };
  AdReward: {
    callBefore(id: number, extParams: unknown): boolean;
    callAfter(id: number, extParams: unknown): boolean;
    callSkip(id: number): boolean;
    callProgressReward(id: number): boolean;
  };
  Alliance: {
    create(name: string, symbol: number, condition: number): boolean;
    info(): boolean;
    listing(): boolean;
    search(name: string): boolean;
    apply(alliance_id: number): boolean;
    cancel(applyID: number): boolean;
    applyList(page: number): boolean;
    join(applyID: number): boolean;
    reject(applyID: number): boolean;
    symbol(symbol: number, frame: number): boolean;
    promote(target_id: number, rank: number): boolean;
    leave(): boolean;
    kick(kick_id: number): boolean;
    disband(): boolean;
    notice(external_notice: string, internal_notice: string, condition: number): boolean;
    impeachment(): boolean;
    transfer(target_id: number): boolean;
    recordEvent(): boolean;
    members(): boolean;
    chargeInfo(): boolean;
    charge(level: number): boolean;
    chargeAward(box: number): boolean;
    leaderBoards(type: number): boolean;
  };
  Animal: {
    catch(num: number): boolean;
    upgrade(ID: number): boolean;
    soul(ID: number, fiveid: number): boolean;
    onekeySoul(ID: number): boolean;
    star(ID: number): boolean;
    active(ID: number): boolean;
    formation(ID: number, pos: number): boolean;
    downformation(ID: number, pos: number): boolean;
    noteCatch(): boolean;
    times(): boolean;
  };
  Arena: {
    getRank(): boolean;
    getArenaData(): boolean;
    refresh(): boolean;
    challenge(enemyRoleID: number, challengeName: string, outcome: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
  };
  Artifact: {
    enhance(artifactID: number): boolean;
    useArtifact(petID: number, artifactID: number): boolean;
    takeOff(artifactID: number): boolean;
    decompose(materials: string[]): boolean;
    lock(lockIDS: number[]): boolean;
  };
  ArtifactCopy: {
    query(): boolean;
    challenge(groupID: number, mapID: number, win: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
    guard(groupID: number, mapID: number, petIDS: number[]): boolean;
    reward(groupID: number): boolean;
  };
  AwardCenter: {
    getData(): boolean;
    takeAward(awardID: number): boolean;
    oneTakeAward(): boolean;
    cleanAll(): boolean;
  };
  BattlePet: object;
  BioCopy: object;
  Bounty: {
    query(): boolean;
    reward(taskId: number): boolean;
    dispatch(taskId: number, petId: number[]): boolean;
    refresh(): boolean;
    dispatchAll(): boolean;
    rewardAll(): boolean;
  };
  BreakBattle: {
    query(): boolean;
    refresh(): boolean;
    buyNumber(): boolean;
    rewardBox(): boolean;
    challenge(enemyRoleID: number, challengeName: string, outcome: number, checkFP: number, checkList: unknown, checkPetAttr: unknown, enemyDeadCount: number): boolean;
  };
  Broadcast: object;
  ConditionMap: {
    challenge(mapNum: number, sceneNum: number, source: string, stars: number, checkFP: number, checkList: unknown, checkPetAttr: unknown, extra1: number, extra2: unknown): boolean;
    sweeps(chapter: number): boolean;
    takeAward(chapter: number): boolean;
  };
  Constellation: {
    active(starID: number, objectID: number): boolean;
  };
  Cruise: {
    query(): boolean;
    cruise(num: number): boolean;
    challenge(checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
    randSkill(): boolean;
    startChallenge(): boolean;
    callRevive(): boolean;
  };
  DailyCopy: {
    startChallenge(id: number): boolean;
    reward(id: number): boolean;
    challenge(id: number, source: string, win: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
  };
  EliteCopy: object;
  Energy: object;
  Equip: {
    useEquip(equipID: number, slotID: number): boolean;
    enhance(slotID: number, enhanceNum: number): boolean;
    oneKeyEnhance(slots: number[]): boolean;
    advance(equipID: number): boolean;
    star(slotID: number, itemIdx: number): boolean;
    soulUp(slotID: number): boolean;
    decompose(equips: number[]): boolean;
    lock(equipID: number): boolean;
    summon(fragmentID: number): boolean;
    reborn(type: number, equipID: number): boolean;
    sale(equips: unknown): boolean;
    takeOff(slotID: number): boolean;
  };
  ErrorCode: object;
  Expedition: {
    query(): boolean;
    reset(): boolean;
    chooseBuff(buffId: number): boolean;
    refreshBuff(): boolean;
    challenge(stage: number, battleOrder: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
  };
  Faqi: {
    modifySlot(instrumentID: number, slot: number): boolean;
    oneClickStarUp(): boolean;
    starUp(instrumentID: number): boolean;
    gachaPull(activityID: number, times: number): boolean;
    takeNextGuideReward(groupID: number): boolean;
    pickPlan(planID: number): boolean;
    takeGachaExtReward(activityID: number, gachaNum: number): boolean;
  };
  Fashion: {
    activeFashion(fashionId: number): boolean;
    activeSuit(suitId: number): boolean;
    fashionStar(fashionId: number, costItem: number): boolean;
    useFashion(fashionId: number): boolean;
    takeOff(fashionId: number): boolean;
  };
  Flop: {
    query(actId: number): boolean;
    choose(actId: number, item: number, num: number): boolean;
    next(actId: number): boolean;
    flop(actId: number, position: number): boolean;
  };
  Friend: {
    queryFriend(): boolean;
    queryAskDB(): boolean;
    askForFriend(targetID: number): boolean;
    askForFriendEx(nickname: string): boolean;
    agreeAskFor(targetID: number): boolean;
    refuseAskFor(targetID: number): boolean;
    delFriend(friendID: number): boolean;
    addBlacklist(friendID: number): boolean;
    delBlacklist(friendID: number): boolean;
    sendMP(friendID: number): boolean;
    recvMP(friendArr: readonly unknown[]): boolean;
    oneKeySendRecv(): boolean;
    recommend(): boolean;
  };
  GodTask: {
    reward(godID: number, godLv: number, taskID: number): boolean;
  };
  GodWill: {
    challenge(lockPetID: number): boolean;
  };
  GoldBoss: {
    challenge(wave: number, seconds: number): boolean;
    buyChallengeNum(): boolean;
    sweeps(): boolean;
    getRank(): boolean;
  };
  Guide: {
    save(saveID: number): boolean;
  };
  GuildFight: {
    query(): boolean;
    challenge(bossID: number, hurt: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
    sweep(bossID: number): boolean;
    rankList(bossID: number): boolean;
    buyNumber(): boolean;
  };
  Holy: {
    useHoly(slotId: number, socketIndex: number, gemId: number): boolean;
    takeOff(slotId: number, socketIndex: number): boolean;
    merge(gemIds: number[]): boolean;
  };
  Item: {
    openBox(itemID: number, useNum: number, choose: number): boolean;
    openPackage(itemID: number, useNum: number): boolean;
    useHPItem(itemID: number, itemCount: number): boolean;
    useMPItem(itemID: number, itemCount: number): boolean;
    useWPItem(itemID: number, itemCount: number): boolean;
    useCPItem(itemID: number, itemCount: number): boolean;
    composeAwakeItem(itemID: number): boolean;
    decomposeAwakeItem(itemID: number, itemCount: number): boolean;
    marks(type: number, itemID: number): boolean;
    decomposeItem(itemID: number, itemCount: number): boolean;
    useChooseBox(itemID: number, reward: number[]): boolean;
  };
  LimitBattle: {
    query(): boolean;
    challenge(checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
  };
  Login: object;
  Mail: object;
  MainLine: {
    callStart(stageId: number): boolean;
    callSettlement(mapid: number, pro: number, bossDead: number, killCount: number): boolean;
    callTakeKnightReward(ID: number): boolean;
    callModifySetting(setting: { ks: number }): boolean;
  };
  Mall: object;
  MatchRecruit: {
    callGetFriendList(mapId: number, type: number): boolean;
    callGetOnlineList(mapId: number, type: number): boolean;
    callRecruit(mapId: number, type: number, roleIds: readonly unknown[]): boolean;
    callAnswerRecruit(answer: number, roleId: number): boolean;
    callUrgeRecruiter(): boolean;
    callLeaveRecruit(): boolean;
    callChangeMap(mapId: number): boolean;
    callModifySetting(setting: MatchSetting): boolean;
  };
  Mecha: object;
  Mine: object;
  Mounts: {
    upgrade(): boolean;
    insight(pointIdx: number): boolean;
  };
  Mystery: {
    query(): boolean;
    reward(eventID: number): boolean;
    skip(): boolean;
  };
  NewbieTask: {
    takeAward(): boolean;
  };
  NorCopy: object;
  Onhook: {
    hookAward(): boolean;
    speedAward(): boolean;
    hookAwardPreview(): boolean;
  };
  OnlineBattle: {
    query(): boolean;
    challengeList(): boolean;
    queryRoleInfo(roleID: number): boolean;
    justFormation(formationMap: Formation): boolean;
    record(): boolean;
    reward(): boolean;
    enterChallenge(): boolean;
    challenge(opponentRoleID: number, challengeName: string, result: number, power: number, checkList: unknown, attributeSum: unknown, boutResults: unknown): boolean;
  };
  Pet: {
    adjustFormation(formation_p: unknown): boolean;
    joinFormation(formation_p: number, slot: number, petID: number): boolean;
    upgrade(petID: number, oneKey: number): boolean;
    break(petID: number): boolean;
    awake(petID: number, others: AwakeMaterials): boolean;
    through(petID: number, others: number[]): boolean;
    recover(type: number, num: number): boolean;
    bodyGrade(slotType: number, oneKey: number): boolean;
    bodyQuench(petID: number, oneKey: number): boolean;
    lockDestiny(petID: number): boolean;
    randomDestiny(petID: number, numbers: number[]): boolean;
    saveDestiny(petID: number, numbers: number[]): boolean;
    joinWaitForBattle(): boolean;
    joinAlly(): boolean;
    leaveAlly(): boolean;
    cultureRand(): boolean;
    cultureReplace(): boolean;
    cultureOneKey(): boolean;
    potential(petID: number): boolean;
    summon(stoneID: number): boolean;
    decompose(type: number, pets: unknown): boolean;
    sale(): boolean;
    reborn(type: number, petID: number): boolean;
    allSummon(): boolean;
    wearAwakeEquip(): boolean;
    queryTeamAttr(type: number, params: unknown): boolean;
    advanceGrade(petID: number): boolean;
  };
  Pirate: object;
  Player: {
    enterGame(accountUUID: string, gameServerID: number): boolean;
    roleCreate(name: string, camp: number, sex: number, deviceCode: string): boolean;
    modifyRoleName(name: string): boolean;
    modifyRoleFace(faceID: number): boolean;
    modifyRoleFrame(frameID: number): boolean;
    queryRedPoint(): boolean;
    queryRoleDetailInfo(roleID: number): boolean;
    getArenaInfo(): boolean;
    buyHp(): boolean;
    buyShopItem(itemID: number, count: number): boolean;
    buyCp(count: number): boolean;
    callPayDiamond2Diamond(count: number): boolean;
    callVipDailyReward(item: number): boolean;
    tellPower(power: number, attr: Record<string, number>): boolean;
  };
  Rank: {
    getRank(rankType: number): boolean;
    praise(roleID: number, rankType: number): boolean;
  };
  Recruit: {
    drawJunior(ten: number): boolean;
    drawMedium(ten: number): boolean;
    drawFriend(ten: number): boolean;
    drawSenior(ten: number, campID: number): boolean;
    drawItems(ten: number, actID: number): boolean;
    drawItemsReward(actID: number): boolean;
    drawTreasure(ten: number): boolean;
    drawTreasureReward(): boolean;
    reward(): boolean;
    BazaarDraw(drawType: number, multi: number): boolean;
  };
  Report: {
    battleGatherFinished(battleType: number, battleModel: number, mapId: number, battleLevel: number, battleSeconds: number, win: number): boolean;
  };
  SceneGather: {
    callPlayerSync(message: SyncMessage): boolean;
    callRandSkill(number?: number): boolean;
    callRevive(): boolean;
    callQuit(): boolean;
  };
  ScoreMatch: object;
  Shop: {
    query(shopType: number): boolean;
    buy(shopType: number, goodsID: number, count: number): boolean;
    buyAll(shopType: number, list: { id: number; num: number }[]): boolean;
    refresh(shopType: number): boolean;
  };
  SpecialEquip: {
    intensify(heroId: number): boolean;
    brokenMirror(heroId: number): boolean;
    awake(heroId: number): boolean;
    reborn(heroId: number): boolean;
  };
  Territory: {
    query(): boolean;
    upgrade(id: number): boolean;
    lock(id: number): boolean;
    harvest(id: number): boolean;
    speed(id: number): boolean;
    buySpeedNumber(): boolean;
  };
  TheFame: object;
  ThemeAct: {
    getRank(rankType: number): boolean;
    getGlobalRank(rankType: number): boolean;
    drawLimited(actID: number, ten: number): boolean;
    takeThemeAward(actID: number, number: number): boolean;
  };
  Threesome: {
    callStart(mapId: number): boolean;
    callSettlement(mapid: number, pro: number, bossDead: number, killCount: number): boolean;
    callGetLeaderboards(mapId: number): boolean;
    callGetStateOfReward(mapId: number): boolean;
    callTakeReward(mapId: number, kind: number): boolean;
  };
  Title: object;
  Topup: {
    queryOrderID(topupID: number, payplatform: string): boolean;
    usePaidCurrencyToBuy(topupID: number, actID: number, packageID: number): boolean;
  };
  Tower: {
    challenge(towerID: number, type: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
    reward(type: number, towerID: number): boolean;
    sweeps(type: number, towerID: number): boolean;
    getRank(type: number): boolean;
    buySweepsCount(): boolean;
    query(): boolean;
    justFormation(type: number, formation: Formation): boolean;
    lastFormationList(type: number, floor: number): boolean;
  };
  Transform: object;
  Treasure: {
    active(id: number): boolean;
    upgrade(id: number): boolean;
  };
  Wing: {
    upgrade(): boolean;
    insight(pointIdx: number): boolean;
  };
  Wonder: object;
  WorldBoss: {
    query(): boolean;
    challenge(bossLevel: number, atkValue: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): boolean;
    getRank(type: number): boolean;
    buyChallengeNum(): boolean;
    randSkill(): boolean;
    callRevive(): boolean;
  };
  WuxueEffect1: {
    levelUp(artId: number): boolean;
  };
  WuxueEffect2: {
    levelUp(protoId: number): boolean;
  };
  WuxueSkill1: {
    levelUp(artId: number): boolean;
    callUnlock(artId: number): boolean;
    equip(artId: number, slotIndex0: number): boolean;
    unequip(slotIndex: number): boolean;
  };
  WuxueSkill2: {
    unlock(protoId: number): boolean;
  };
  ZhenFaCopy: {
    query(): boolean;
    sweeps(groupId: number, difficulty: number): boolean;
    buySweepsCount(mapId: number): boolean;
    challenge(checkFP: number, checkList: unknown, checkPetAttr: unknown, groupId: number, difficulty: number): boolean;
  };
}

/** What the servers tell. */
export interface Messages {
  ActivityAchieve: {
    onSetAchieveDB: { data: Partial<AchieveRecord> };
    onUpdateAchieveDB: { data: Partial<AchieveRecord> };
    onTakeAward: { data: { dropData: Drop[] } };
    onUpdateAchieveLv: { data: any };
    onTakeDayAchieve: { data: any };
  };
  ActivityConfig: {
    onSetActivityControlConfig: { data: Record<string, ActivityControlRecord> };
    onSetActivityCaseConfig: { data: Record<string, ActivityRows> };
    onActivityExtraConfig: { data: Record<string, ActivityRows> };
    onSetExtReward: { data: any };
    onSetActivityAnywayConfig: { data: Record<string, object> };
  };
  ActivityDaily: {
    onSetActivityControlConfig: { data: any };
    onUpdateActivityControlConfig: { data: any };
    onSetActivityCaseConfig: { data: any };
    onUpdateActivityCaseConfig: { data: any };
    onActivityExtraConfig: { data: any };
    onUpdateActivityExtraConfig: { data: any };
    onSetDailyDB: { data: ActivityDailyRecord };
    onUpdateDailyDB: { data: ActivityDailyRecord };
    onSetExtReward: { data: any };
    onUpdateExtReward: { data: any };
    onQueryDailyDB: { data: any };
    onTakeVipDailyAward: { data: any };
    onBuyVipWeeklyAward: { data: any };
    onDigGoldMine: { data: any };
    onTakeGoldMineBox: { data: any };
    onCheckNormal: { data: any };
    onDayNormalReward: { data: any };
    onCheckVip: { data: any };
    onTakeHP: { data: any };
    onTakeMonthCardAward: { data: any };
    onBuyFund: { data: any };
    onTakeFundRebate: { data: any };
    onTakeFundAward: { data: any };
    onUseGiftCode: { data: { dropData: Drop[] } };
    onTakeTopupAward: { data: any };
    onQueryActivityConfig: { data: any };
    onTakeLoginGift: { data: any };
    onTakeTopupOnceAward: { data: any };
    onTakeTopupAccuAward: { data: any };
    onTakeTopupAccuAwardMultiple: { data: any };
    onTakeTopupOnceGreaterAndTimeAward: { data: any };
    onExchangeObject: { data: any };
    onTakeJoinTimeAward: { data: any };
    onTakePromotionGift: { data: any };
    onTakeWebGiftCode: { data: any };
    onSetPromotionCode: { data: any };
    onTakePromotionCodeGift: { data: any };
    onTakeTopupRebate: { data: any };
    onTakeUserTimeAward: { data: any };
    onTakeRoleLevelLoginGift: { data: any };
    onTakeIOSFiveStart: { data: any };
    onTakeMonthFundAward: { data: any };
    onTakeRoleLevelGift: { data: any };
    onTakeBountyToken: { data: any };
    onBuyFreeGifts: { data: any };
    onTakeCostFundRebate: { data: any };
    onClickAd: { data: any };
    onTakeMonthFund: { data: any };
    onTakeTopupAccuSignInReward: { data: any };
    onH5Share: { data: any };
    onH5ShareReward: { data: any };
    onH5ShareFriendsReward: { data: any };
    onH5Collector: { data: any };
    onH5CollectorReward: { data: any };
    onH5ShareFriends: { actID: number };
    onTakeConditionMapFund: { data: any };
    onSuperSaleChoosePet: { data: any };
    onDailyOptionalChooseItem: { data: any };
    onDailyOptionalFreeReward: { data: any };
    onDailyOptionalScoreReward: { data: any };
    onOpenOnlineBox: { data: any };
    onSmashGoldenEgg: { data: any };
    onOpenBingoBox: { data: any };
    onSlotTurn: { data: any };
    onSlotGather: { data: any };
    onFillInBingo: { data: any };
    onRandBingo: { data: any };
    onResetBingo: { data: any };
    onSaveOptPack: { data: any };
    onTakeCouponsEnterReward: { data: any };
    onTakeSerialMission: { data: any };
  };
  ActivityDraw: {
    onDrawDropData: { data: { dropData: Drop[] } };
    onTakeScoreReward: { data: { dropData: Drop[] } };
    onGetRank: { data: { myInfo: LotteryPlace; rankList: LotteryPlace[] } };
  };
  ActivityFirstRecharge: {
    onSetFirstRechargeDB: { data: Record<string, FirstRechargeRecord> };
    onUpdateFirstRechargeDB: { data: Record<string, FirstRechargeRecord> };
    onReward: { data: any };
    onQuery: { data: any };
  };
  ActivityHalfMonth: {
    onSetHalfMonthDB: { data: any };
    onUpdateHalfMonthDB: { data: any };
  };
  ActivityLuckCircleTurn: {
    onSetTurntableConfig: { data: any };
    onUpdateTurntableConfig: { data: any };
    onSetTurntablePositionConfig: { data: any };
    onUpdateTurntablePositionConfig: { data: any };
    onQueryLuck: { data: any };
    onDraw: { data: any };
    onGetRank: { data: any };
    onGetRankAward: { data: any };
  };
  ActivityMission: {
    onSetMissionDB: { data: Partial<MissionRecord> };
    onUpdateMissionDB: { data: Partial<MissionRecord> };
    onTakeAward: { data: { dropData: Drop[] } };
    onTakeBox: { data: { dropData: Drop[] } };
  };
  ActivityPuzzle: {
    onQuery: { data: Record<string, CardRecord> };
    onUpdate: { data: Record<string, CardRecord> };
    onExchange: { data: { dropData: Drop[] } };
    onChangeLock: { data: Record<string, number> };
  };
  ActivityRank: {
    onGetPowerRank: { data: any };
    onTakePowerRankAward: { data: any };
    onGetTopupRank: { data: any };
    onTakeTopupRankAward: { data: any };
    onGetLevelRank: { data: any };
    onTakeLevelRankAward: { data: any };
  };
  ActivitySeven: {
    onSetSevenDB: { data: { sevenDB?: Record<string, SevenRecord> } };
    onUpdateSevenDB: { data: { sevenDB?: Record<string, SevenRecord> } };
    onQuerySevenDB: { data: any };
    onTakeAward: { data: { dropData: Drop[] } };
    onBuyHalf: { data: { dropData: Drop[] } };
    onProgressAward: { data: { dropData: Drop[] } };
  };
  ActivityTimeMagicClock: object;
  ActivityTurn: {
    onSetTurnDB: { data: Record<string, TurnRecord> };
    onUpdateTurnDB: { data: Record<string, Partial<TurnRecord>> };
    onTurn: { data: { caseID: number; dropData: Drop[] } };
    onReward: { data: { dropData: Drop[] } };
    onQuery: { data: object };
  };
  AdReward: {
    onLoad: { data: AdsRecord };
    onUpdate: { data: AdsRecord };
    onBefore: { data: any };
    onAfter: { data: { dropData?: Drop[] } };
    onSkip: { data: { dropData?: Drop[] } };
    onProgressReward: { data: { dropData?: Drop[] } };
  };
  Alliance: {
    onSetAllianceDB: { data: GuildRecord };
    onUpdateAllianceDB: { data: GuildRecord };
    onSetMemberDB: { data: Partial<GuildStanding> };
    onUpdateMemberDB: { data: Partial<GuildStanding> };
    onSetCityDB: { data: any };
    onUpdateCityDB: { data: any };
    onCreate: { data: object };
    onInfo: { data: { allianceDB?: GuildRecord; memberDB?: GuildStanding } };
    onListing: { data: { list: GuildRow[]; tips?: number | string } };
    onSearch: { data: GuildRow[] };
    onApply: { data: { allianceID: number; apply_id?: number } };
    onCancel: { data: { allianceID: number } };
    onApplyList: { data: GuildApplication[] };
    onJoin: { data: { applyRoleID: number } };
    onReject: { data: { applyRoleID: number } };
    onSymbol: { data: object };
    onPromote: { data: object };
    onLeave: { data: object };
    onKick: { data: object };
    onDisband: { data: object };
    onNotice: { data: object };
    onImpeachment: { data: Partial<GuildStanding> };
    onTransfer: { data: object };
    onRecordEvent: { data: Record<string, number> };
    onMembers: { data: GuildMember[] };
    onChargeInfo: { data: GuildGifts };
    onCharge: { data: Partial<GuildGifts> };
    onChargeAward: { data: Partial<GuildGifts> & { dropData?: Drop[] } };
    onLeaderBoards: { data: { list: GuildRow[]; myrank: number } };
  };
  Animal: {
    onSetAnimalDB: { data: Catches & { animallist: Record<string, AnimalRecord>; notice: CatchNotice[] } };
    onUpdateAnimalDB: { data: Record<string, AnimalRecord> };
    onCatch: { data: Catches & { dropData: Drop[] } };
    onUpgrade: { data: object };
    onSoul: { data: object };
    onOnekeySoul: { data: object };
    onStar: { data: object };
    onActive: { data: object };
    onFormation: { data: object };
    onDownFormation: { data: object };
    onNoteCatch: { data: CatchNotice[] };
    onTimes: { data: number };
  };
  Arena: {
    onGetArenaData: { data: ArenaRecord };
    onRefresh: { data: ArenaRecord };
    onGetRank: { data: ArenaRanking };
    onChallenge: { data: ArenaAnswer };
    onMopup: { data: { dropData?: Drop[] } };
  };
  Artifact: {
    onSetArtifactDB: { data: Record<string, ArtifactRecord> };
    onUpdateArtifactDB: { data: Record<string, ArtifactRecord> };
    onDelArtifactDB: { data: number[] };
    onEnhance: { data: object };
    onUseArtifact: { data: object };
    onTakeOff: { data: object };
    onDecompose: { data: { dropData: Drop[] } };
    onLock: { data: object };
  };
  ArtifactCopy: {
    onSetArtifactCopyDB: { data: Record<string, ArtifactCopyRecord> };
    onUpdateArtifactCopyDB: { data: Record<string, ArtifactCopyRecord> };
    onQuery: { data: object };
    onChallenge: { data: BattleAnswer };
    onGuard: { data: object };
    onReward: { data: { dropData: Drop[] } };
  };
  AwardCenter: {
    onGetData: { data: { awardCenterDB: LetterRecord[] } };
    onTakeAward: { data: { dropData: Drop[] } };
    onOneTakeAward: { data: { dropData: Drop[] } };
  };
  BattlePet: {
    onSetBattlePetDB: { data: any };
    onSetFragmentDB: { data: any };
    onSetBattlePetAlbumDB: { data: any };
    onUpdateBattlePetDB: { data: any };
    onUpdateFragmentDB: { data: any };
    onDelBattlePet: { id: number };
    onDelFragment: { id: number };
    onUpdateBattlePetAlbumDB: { data: any };
  };
  BioCopy: {
    onSetBioDB: { data: any };
    onUpdateBioDB: { data: any };
  };
  Bounty: {
    onQuery: { data: Record<string, BountyRecord> };
    onUpdateBountyDB: { data: Record<string, Partial<BountyRecord>> };
    onReward: { data: { dropData: Drop[] } };
    onDispatch: { data: object };
    onRewardAll: { data: { dropData: Drop[] } };
    onDispatchAll: { data: object };
    onRefresh: { data: object };
  };
  BreakBattle: {
    onSetBreakBattleDB: { data: BreakRecord };
    onUpdateBreakBattleDB: { data: Partial<BreakRecord> };
    onQuery: { data: BreakRival[] };
    onRefresh: { data: BreakRival[] };
    onChallenge: { data: BattleAnswer };
    onRewardBox: { data: { dropData: Drop[] } };
    onBuyNumber: { data: object };
  };
  Broadcast: {
    onGetMsg: { data: BroadcastRecord };
  };
  ConditionMap: {
    onSetConditionMapDB: { data: TrialRoadRecord };
    onUpdateChapterDB: { data: Pick<TrialRoadRecord, 'chapterListDB'> };
    onUpdateProgressDB: { data: Pick<TrialRoadRecord, 'progressListDB'> };
    onUpdateSweepsDB: { data: Pick<TrialRoadRecord, 'sweeps'> };
    onUpdateStarDB: { data: Pick<TrialRoadRecord, 'star'> };
    onTakeAward: { data: { dropData: Drop[] } };
    onChallenge: { data: BattleAnswer };
  };
  Constellation: {
    onSetStarDB: { data: any };
    onUpdateStarDB: { data: any };
    onActive: { data: any };
  };
  Cruise: {
    onSetCruiseDB: { data: CruiseRecord };
    onUpdateCruiseDB: { data: CruiseRecord };
    onQuery: { data: { cruiseDB: CruiseRecord; roleDB?: Partial<RoleRecord> } };
    onCruise: { data: { dropData: Drop[] } };
    onChallenge: { data: { dropData: Drop[] } };
    onRandSkill: { data: object };
    onStartChallenge: { data: GatherRecord };
    onRevive: { data: { isSuccess: number } };
  };
  DailyCopy: {
    onSetDailyCopyDB: { data: DailyCopyRecord };
    onUpdateDailyCopyDB: { data: Partial<DailyCopyRecord> };
    onStartChallenge: { data: object };
    onChallenge: { data: BattleAnswer };
    onReward: { data: { dropData: Drop[] } };
    onBuy: { data: any };
  };
  EliteCopy: {
    onSetEliteMapDB: { data: any };
    onUpdateEliteMapDB: { data: any };
  };
  Energy: {
    onSetEnergyInfo: { data: any };
    onUpdateEnergyInfo: { data: any };
  };
  Equip: {
    onSetEquipSlotDB: { data: Record<string, EquipSlotRecord> };
    onUpdateEquipSlotDB: { data: Record<string, EquipSlotRecord> };
    onSetEquipDB: { data: Record<string, EquipRecord> };
    onUpdateEquipDB: { data: Record<string, EquipRecord> };
    onDelEquip: { data: number[] };
    onSetStoneDB: { data: any };
    onUpdateStoneDB: { data: any };
    onDelStone: { data: any };
    onUseEquip: { data: object };
    onEnhance: { data: object };
    onOneKeyEnhance: { data: object };
    onAdvance: { data: object };
    onStar: { data: { state: number } };
    onSoulUp: { data: object };
    onSetFragmentDB: { data: any };
    onUpdateFragmentDB: { data: any };
    onDelFragment: { id: number };
    onTakeOff: { data: any };
    onSummon: { data: any };
    onReborn: { data: any };
    onDecompose: { data: { dropData: Drop[] } };
    onLock: { data: object };
    onSale: { data: any };
  };
  ErrorCode: {
    onErrorCode: { code: string };
  };
  Expedition: {
    onSetExpeditionDB: { data: ExpeditionRecord };
    onUpdateExpeditionDB: { data: Partial<ExpeditionRecord> };
    onQuery: { data: object };
    onChooseBuff: { data: object };
    onChallenge: { data: BattleAnswer };
    onRefreshBuff: { data: object };
    onReset: { data: object };
  };
  Faqi: {
    onLoad: { data: FaqiRecord };
    onUpdate: { data: Partial<FaqiRecord> };
    onStarUpSucc: { data: { ids: number[] } };
    onTakeNextGuideReward: { data: { dropData: Drop[] } };
    onGachaPull: { data: { dropData: Drop[]; times: number } };
    onTakeGachaExtReward: { data: { dropData: Drop[] } };
  };
  Fashion: {
    onSetFashionDB: { data: FashionRecord[] };
    onSetFashionSuitDB: { data: Record<string, number> };
    onUpdateFashionDB: { data: FashionRecord[] };
    onUpdateFashionSuitDB: { data: Record<string, number> };
    onActiveFashion: { data: object };
    onActiveSuit: { data: object };
    onFashionStar: { data: object };
    onUseFashion: { data: object };
    onTakeOff: { data: object };
  };
  Flop: {
    onQuery: { data: FloorRecord };
    onChoose: { data: Pick<FloorRecord, 'actId' | 'choice'> };
    onNext: { data: FloorRecord };
    onFlop: { data: { position: number; dropData: Drop[]; isJackpot: number } };
  };
  Friend: {
    onQueryFriend: { data: FriendRecord };
    onQueryAskDB: { data: FriendRequests };
    onAskForFriend: { data: object };
    onAskForFriendEx: { data: object };
    onAgreeAskFor: { data: { targetID: number } };
    onRefuseAskFor: { data: number };
    onDelFriend: { data: number };
    onAddBlacklist: { data: number };
    onDelBlacklist: { data: number };
    onSendMP: { data: { mpDB: FriendGifts; dropData?: Drop[] } };
    onRecvMP: { data: { mpDB: FriendGifts; dropData?: Drop[] } };
    onOneKeySendRecv: { data: { mpDB: FriendGifts; dropData?: Drop[] } };
    onRecommend: { data: { members: number[]; hots: Record<string, FriendEntry> } };
  };
  GodTask: {
    onSetGodTaskDB: { data: GodTaskRecord };
    onUpdateGodTaskDB: { data: Partial<GodTaskRecord> };
    onReward: { data: { dropData: Drop[] } };
  };
  GodWill: {
    onQuery: { data: any };
    onChallenge: { data: { dropData: Drop[] } };
  };
  GoldBoss: {
    onQuery: { data: GoldBossRecord };
    onSetGoldBoss: { data: GoldBossRecord };
    onUpdateGoldBoss: { data: GoldBossRecord };
    onGetRank: { data: { rankList: GoldBossPlace[]; myRank: GoldBossPlace } };
    onBuyChallengeNum: { data: object };
    onSweeps: { data: { dropData: Drop[] } };
    onChallenge: { data: { dropData: Drop[] } };
  };
  Guide: {
    onSetGuide: { data: { id: number } };
    onSave: { data: object };
  };
  GuildFight: {
    onSetAllianceFightDB: { data: GuildFightRecord };
    onUpdateAllianceFightDB: { data: GuildFightRecord };
    onQuery: { data: object };
    onChallenge: { data: GuildFightAnswer };
    onSweep: { data: GuildFightAnswer };
    onRankList: { data: { list: GuildFightPlace[] } };
    onBuyNumber: { data: any };
  };
  Holy: {
    onSetHolyDB: { data: { holyDB: Record<string, HolyRecord> } };
    onUpdateHolyDB: { data: { holyDB: Record<string, HolyRecord> } };
    onDelHolyDB: { data: number[] };
    onMerge: { data: { dropData?: Drop[] } };
    onUseHoly: { data: object };
    onTakeOff: { data: object };
    onSetFragmentDB: { data: any };
    onUpdateFragmentDB: { data: any };
    onDelFragment: { data: any };
  };
  Item: {
    onSetItemDB: { data: Record<string, number> };
    onUpdateItemDB: { data: Record<string, number> };
    onDelItem: { data: Record<string, number> };
    onSetAwakeItemDB: { data: any };
    onUpdateAwakeItemDB: { data: any };
    onDelAwakeItem: { id: number };
    onSetMarks: { data: any };
    onUpdateMarks: { data: any };
    onOpenBox: { data: { dropData?: Drop[] } };
    onOpenPackage: { data: { dropData: Drop[] } };
    onUseHPItem: { data: { count: number } };
    onUseMPItem: { data: { count: number } };
    onUseWPItem: { data: { count: number } };
    onUseCPItem: { data: { count: number } };
    onComposeAwakeItem: { data: any };
    onDecomposeAwakeItem: { data: any };
    onMarks: { data: any };
    onDecomposeItem: { data: { dropData: Drop[] } };
    onUseChooseBox: { data: { dropData: Drop[] } };
  };
  LimitBattle: {
    onSetLimitBattleDB: { data: LimitBattleRecord };
    onUpdateLimitBattleDB: { data: Partial<LimitBattleRecord> };
    onQuery: { data: object };
    onChallenge: { data: BattleAnswer };
  };
  Login: {
    onLoginGameServer: object;
  };
  Mail: object;
  MainLine: {
    onLoad: { data: MainLineRecord };
    onUpdate: { data: Partial<MainLineRecord> };
    onStart: { data: GatherRecord };
    onSettlement: { data: { dropData: Drop[] } };
    onTakeKnightReward: { data: { dropData: Drop[] } };
    onModifySetting: { data: object };
    onRevive: { data: { isSuccess: number } };
  };
  Mall: {
    onGetMallData: { data: MallRecord };
    onBuyObject: { data: { mallDB: MallCounts; dropDataArr?: Drop[] } };
    onBuyVipPackage: { data: { itemID: number } };
  };
  MatchRecruit: {
    onLoad: { data: { setting: MatchSetting } };
    onGetOnlineList: { data: RecruitList };
    onGetFriendList: { data: RecruitList };
    onRecruit: { data: object };
    onBeRecruited: { data: { recruiter: RecruitInvitation } };
    onAnswerRecruit: { data: RecruitAnswer };
    onUrgeRecruiter: { data: { roleId: number } };
    onLeaveRecruit: { data: object };
    onChangeMap: { data: { mapId: number } };
    onModifySetting: { data: MatchSetting };
  };
  Mecha: {
    onSetMechaDB: { data: any };
    onUpdateMechaDB: { data: any };
  };
  Mine: object;
  Mounts: {
    onSetMountsDB: { data: RideRecord };
    onUpdateMountsDB: { data: RideRecord };
    onUpgrade: { data: object };
    onInsight: { data: object };
  };
  Mystery: {
    onSetMysteryDB: { data: MysteryRecord };
    onUpdateMysteryDB: { data: Partial<MysteryRecord> };
    onQuery: { data: object };
    onReward: { data: { dropData: Drop[] } };
    onSkip: { data: object };
  };
  NewbieTask: {
    onSetNewbieTaskDB: { data: NewbieTaskRecord };
    onUpdateNewbieTaskDB: { data: NewbieTaskRecord };
    onTakeAward: { data: { dropData: Drop[] } };
  };
  NorCopy: {
    onSetMapDB: { data: any };
    onUpdateMapDB: { data: any };
    onChallenge: { data: any };
    onTakeSceneBox: { data: { dropData: Drop[] } };
  };
  Onhook: {
    onSyncHookDB: { data: IdleRecord };
    onHookAward: { data: { dropData: Drop[]; startTime: number } };
    onBoxAward: { data: { dropData: Drop[]; boxTime?: number; boxStatus?: number } };
    onSpeedAward: { data: { dropData: Drop[]; speedNum: number; freeNum: number } };
    onHookAwardPreview: { data: { dropData: Drop[] } };
  };
  OnlineBattle: {
    onSetOnlineBattleDB: { data: OnlineRecord };
    onUpdateOnlineBattleDB: { data: Partial<OnlineRecord> };
    onQuery: { data: { rankList: (OnlinePlayer & { roleID: number; rank: number })[] } };
    onChallengeList: { data: OnlineRivals };
    onQueryRoleInfo: { data: RoleDetail };
    onChallenge: { data: BattleAnswer & { onlineBattleOppDB: { score: number } } };
    onReward: { data: { dropData: Drop[] } };
    onGetRank: { data: object };
    onRecord: { data: { onlineBattleRecordDB: OnlineFight[] } };
    onSetFormation: { data: Formation };
    onQueryFormation: { data: Formation };
    onJustFormation: { data: object };
    onEnterChallenge: { data: object };
  };
  Pet: {
    onSetPetDB: { data: Record<string, PetRecord> };
    onUpdatePetDB: { data: Record<string, PetRecord> };
    onDelPet: { id: number };
    onSetFragmentDB: { data: any };
    onUpdateFragmentDB: { data: any };
    onDelFragment: { id: number };
    onSetAlbumDB: { data: any };
    onUpdateAlbumDB: { data: any };
    onAdjustFormation: { data: any };
    onJoinFormation: { data: any };
    onJoinWaitForBattle: { data: any };
    onJoinAlly: { data: any };
    onLeaveAlly: { data: any };
    onUpgrade: { data: object };
    onBreak: { data: object };
    onThrough: { data: Tribulation };
    onBodyGrade: { data: object };
    onBodyQuench: { data: Quench };
    onRecover: { data: object };
    onCultureRand: { data: any };
    onCultureReplace: { data: any };
    onCultureOneKey: { data: any };
    onPotential: { data: any };
    onAwake: { data: { dropData: Drop[] } };
    onLockDestiny: { data: { index: number } };
    onRandomDestiny: { data: object };
    onSaveDestiny: { data: object };
    onSummon: { data: { dropData: Drop[] } };
    onDecompose: { data: any };
    onSale: { data: any };
    onReborn: { data: Rebirth };
    onAllSummon: { data: { dropData: Drop[] } };
    onWearAwakeEquip: { data: any };
    onQueryTeamAttr: { data: TeamAttributes };
    onAdvanceGrade: { data: object };
  };
  Pirate: object;
  Player: {
    onRoleCreate: { data: object };
    onSetRoleDB: { data: RoleRecord };
    onUpdateRoleDB: { data: Partial<RoleRecord> };
    onRedPoint: { data: WaitingFlags };
    onSetVipDB: { data: VipRecord };
    onUpdateVipDB: { data: Partial<VipRecord> };
    onQueryRoleDetailInfo: { data: RoleDetail };
    onModifyRoleFace: { data: object };
    onSetFrameDB: { data: Record<string, number> };
    onUpdateFrameDB: { data: Record<string, number> };
    onModifyRoleFrame: { data: object };
    onModifyRoleName: { data: object };
    onGetArenaInfo: { data: Partial<FightInfo> };
    onBuyHp: { data: { dropData: Drop[] } };
    onBuyShopItem: { data: { dropData: Drop[] } };
    onPayDiamond2Diamond: { data: { dropData: Drop[] } };
    onBuyCp: { data: object };
  };
  Rank: {
    onGetRank: { data: RankRecord };
    onPraise: { data: PraiseRecord & { dropData?: Drop[] } };
    onSetRankNotice: { data: any };
  };
  Recruit: {
    onSetDrawDB: { data: DrawRecord };
    onUpdateDrawDB: { data: DrawRecord };
    onDrawJunior: { data: { dropData: Drop[] } };
    onDrawMedium: { data: { dropData: Drop[] } };
    onDrawFriend: { data: { dropData: Drop[] } };
    onDrawSenior: { data: { dropData: Drop[] } };
    onDrawItems: { data: { dropData: Drop[] } };
    onDrawTreasure: { data: { dropData: Drop[] } };
    onGetDrawData: { data: any };
    onReward: { data: { dropData: Drop[] } };
    onDrawItemsReward: { data: { dropData: Drop[] } };
    onDrawTreasureReward: { data: { dropData: Drop[] } };
    onBazaarDraw: { data: { dropData: Drop[]; drawType: number } };
  };
  Report: object;
  SceneGather: {
    onEnter: { data: any };
    onQuit: { data: any };
    onRandSkill: { data: { isSuccess: number } };
    onPlayerSync: { data: SyncMessage };
    onTimeSync: { data: any };
    onRevive: { data: { isSuccess: number } };
  };
  ScoreMatch: object;
  Shop: {
    onQuery: { data: ShopRecord };
    onBuy: { data: ShopRecord };
    onBuyAll: { data: ShopRecord };
    onRefresh: { data: ShopRecord };
  };
  SpecialEquip: {
    setSpecialEquipDB: { data: Record<string, SpecialEquipRecord> };
    updateSpecialEquipDB: { data: Record<string, SpecialEquipRecord> };
    delSpecialEquipDB: { data: number };
    onIntensify: { data: object };
    onBrokenMirror: { data: object };
    onAwake: { data: object };
    onReborn: { data: { dropData: Drop[] } };
  };
  Territory: {
    onSetTerritoryDB: { data: TerritoryRecord };
    onUpdateTerritoryDB: { data: Partial<TerritoryRecord> };
    onQuery: { data: object };
    onUpgrade: { data: object };
    onLock: { data: object };
    onHarvest: { data: { dropData: Drop[] } };
    onSpeed: { data: object };
    onBuySpeedNumber: { data: object };
  };
  TheFame: {
    onSetTheFameDB: { data: any };
    onUpdateTheFameDB: { data: any };
  };
  ThemeAct: {
    onGetRank: { data: ThemeRanking };
    onGetGlobalRank: { data: ThemeRanking };
    onDrawLimited: { data: { dropData: Drop[] } };
    onTakeThemeAward: { data: { dropData: Drop[] } };
  };
  Threesome: {
    onLoad: { data: ThreesomeRecord };
    onUpdate: { data: Partial<ThreesomeRecord> };
    onStart: { data: GatherRecord };
    onSettlement: { data: { dropData: Drop[] } };
    onGetLeaderboards: { data: FirstClear };
    onUpdateLeaderboards: { data: any };
    onGetStateOfReward: { data: ThreesomeClears };
    onUpdateStateOfReward: { data: ThreesomeClears };
    onTakeReward: { data: { dropData?: Drop[] } };
    onRevive: { data: { isSuccess: number } };
  };
  Title: {
    onSetTitleDB: { data: any };
    onUpdateTitleDB: { data: any };
  };
  Topup: {
    onQueryOrderID: { data: TopupOrder };
    onQueryTopup: { data: TopupCredit };
    onUseVouchersToBuy: { data: TopupCredit };
    onUsePaidCurrencyToBuy: { data: TopupCredit };
    onWxPullCharge: { data: object };
    onItemBuy: { data: any };
  };
  Tower: {
    onSetTowerDB: { data: Record<number, TowerRecord> };
    onUpdateTowerDB: { data: Record<number, TowerRecord> };
    onChallenge: { data: BattleAnswer };
    onReward: { data: { dropData: Drop[] } };
    onSweeps: { data: { dropData: Drop[] } };
    onGetRank: { data: TowerRanking };
    onBuySweepsCount: { data: object };
    onQuery: { data: Record<number, Formation> };
    onJustFormation: { data: object };
    onLastFormationList: { data: RoleDetail[] };
  };
  Transform: object;
  Treasure: {
    onSetTreasureDB: { data: Record<string, TreasureRecord> };
    onUpdateTreasureDB: { data: Record<string, TreasureRecord> };
    onSetFragmentDB: { data: Record<string, { number: number }> };
    onUpdateFragmentDB: { data: Record<string, { number: number }> };
    onDelFragment: { id: number };
    onActive: { data: object };
    onUpgrade: { data: { dropData?: Drop[] } };
  };
  Wing: {
    onSetWingDB: { data: RideRecord };
    onUpdateWingDB: { data: RideRecord };
    onUpgrade: { data: object };
    onInsight: { data: object };
  };
  Wonder: object;
  WorldBoss: {
    onQuery: { data: WorldBossRecord };
    onChallenge: { data: WorldBossEnd };
    onGetRank: { data: WorldBossRanking };
    onBuyChallengeNum: { data: { bossRoleInfo: WorldBossRole } };
    onRandSkill: { data: object };
    onRevive: { data: { isSuccess: number } };
  };
  WuxueEffect1: {
    onLoad: { data: Record<string, ArtRecord> };
    onUpdate: { data: Record<string, ArtRecord> };
    onLevelUp: { data: object };
  };
  WuxueEffect2: {
    onLoad: { data: Record<string, ArtRecord> };
    onUpdate: { data: Record<string, ArtRecord> };
    onLevelUp: { data: object };
  };
  WuxueSkill1: {
    onLoad: { data: { skill: Record<string, ArtRecord>; equip: number[] } };
    onUpdate: { data: Record<string, ArtRecord> };
    onLevelUp: { data: object };
    onEquip: { data: ArtSlots };
    onUnequip: { data: ArtSlots };
    onUnlock: { data: object };
  };
  WuxueSkill2: {
    onLoad: { data: Record<string, ArtRecord> };
    onUpdate: { data: Record<string, ArtRecord> };
    onUnlock: { data: object };
  };
  ZhenFaCopy: {
    onSetCopyDB: { data: Record<number, FormationCopy> };
    onUpdateCopyDB: { data: Record<number, FormationCopy> };
    onChallenge: { data: BattleAnswer };
    onSweeps: { data: { dropData: Drop[] } };
    onBuySweepsCount: { data: object };
    onQuery: { data: object };
  };
}
