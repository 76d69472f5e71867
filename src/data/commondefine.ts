import {
  CONTRIBUTION,
  DIAMOND,
  EXPERIENCE,
  FRIEND_ORDER,
  GOLD,
  JUNIOR_ORDER,
  MERIT,
  PAID_DIAMOND,
  SENIOR_ORDER,
  SOUL_EXPERIENCE,
  STAMINA,
  TRAINING_PILL,
  VIP_EXPERIENCE,
} from '#data/goods';
import { buildSetting } from '#startup/buildsetting';

const points = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;

/** Mail type, text id of its title, text id of its content. */
const mails = [
  [1, 202001, 202002],
  [4, 202007, 202008],
  [5, 202009, 202010],
  [6, 202011, 202011],
  [16, 204009, 202032],
  [18, 202035, 202036],
  [20, 204127, 204133],
  [21, 204128, 204134],
  [22, 204159, 204244],
  [23, 204160, 204245],
  [24, 204161, 204246],
  [25, 204162, 204247],
  [26, 204163, 204248],
  [27, 204164, 204249],
  [28, 204165, 204250],
  [29, 204166, 204251],
  [30, 204167, 204252],
  [31, 204168, 204253],
  [32, 204169, 204254],
  [33, 204212, 204255],
  [34, 204228, 204256],
  [35, 204229, 204257],
  [36, 204315, 204316],
  [37, 400029, 400030],
  [64, 400100, 400101],
  [65, 400102, 400103],
  [66, 400104, 400105],
  [67, 400106, 400107],
  [68, 400108, 400109],
  [69, 400108, 400110],
  [70, 202039, 202040],
  [100, 400670, 400671],
] as const;

const constants = {
  CONFIG_SCREEN_WIDTH: 720,
  CONFIG_SCREEN_HEIGHT: 1280,
  CONFIG_SCREEN_CX: 360,
  CONFIG_SCREEN_CY: 640,

  SOCKET_TYPE: { NORMAL: 0, CHAT: 1, CORSSGAME: 2 },
  /** Reports to the channel. */
  EVENT_ROLE: { LOGIN: 1, CREATE: 2, LEVELUP: 3, LOGOUT: 4 },
  PRIVILEGETYPE: Object.fromEntries(Array.from({ length: 13 }, (_, i) => [i + 1, i + 1])) as Record<number, number>,

  AdsPointMap: Object.fromEntries(points.map((n) => [`point_${n}`, n])) as Record<AdPoint, number>,
  /** The ad network's name of each point; a build without the setting uses our own. */
  AdCustomMap: Object.fromEntries(
    points.map((n) => [`point_${n}`, buildSetting(`AD_POINT_${n}`) || `point_${n}`]),
  ) as Record<AdPoint, string>,
  AD_appId: buildSetting('AD_APP_ID'),
  AD_appKey: buildSetting('AD_APP_KEY'),

  // kinds of object ids
  T_PET: 1,
  T_SPIRITE: 2,
  T_EQUIP: 3,
  T_ITEM: 4,
  T_EQUIP_FRAGMENT: 5,
  T_HOLY: 6,
  T_HOLY_FRAGMENT: 7,
  T_AWAKE_ITEM: 8,
  T_ARTIFACT: 9,
  T_MACHA: 10,
  T_BATTLE_PET: 11,
  T_BATTLE_PET_FRAGMENT: 12,
  T_TITLE_ITEM: 16,
  T_TREASURE: 17,
  T_TREASURE_FRAGMENT: 18,
  T_FASHION: 19,
  T_FAQI: 23,

  // currencies: their counts are in the player record
  ITEM_GOLD: GOLD,
  ITEM_DIAMOND: DIAMOND,
  ITEM_DIAMOND_BUY: PAID_DIAMOND,
  ITEM_HP: STAMINA,
  ITEM_EXP: EXPERIENCE,
  ITEM_VIP_EXP: VIP_EXPERIENCE,
  ITEM_ALIVE: MERIT,

  GROWFUND_TOPUPID: 4200098,
  /** Value of `vipDaily` while the VIP reward of the day can be taken. */
  VIP_DAILY_OPEN: 255,
  ITEM_JUNIOR_CALL: JUNIOR_ORDER,
  ITEM_MEDIUM_CALL: SENIOR_ORDER,
  ITEM_FRIEND_CALL: FRIEND_ORDER,
  ITEM_CONSTELLATE_STAR: 45051,
  ITEM_AWAKE_PETCARD: 49900,
  /** Artifact experience, and the stones that give it. */
  ITEM_ARTIFACT: SOUL_EXPERIENCE,
  ARTIFACT_EXP_1: 48601,
  ARTIFACT_EXP_2: 48602,
  ARTIFACT_EXP_3: 48603,
  ARTIFACT_EXP_4: 48604,
  ITEM_PURIFY1: 45505,
  ITEM_PURIFY2: 45510,
  ITEM_PURIFY3: 45515,
  ITEM_PURIFY4: 45520,
  ITEM_TRAIN: TRAINING_PILL,
  ITEM_REFRESH: 45021,
  /** Battle pick-up that starts a skill draw. */
  ITEM_TianShu: 1104,

  // items that are in no table
  ITEM_FRIEND_POINT: 99999999,
  ITEM_STAR: 99999999,
  ITEM_HONOR: 99999999,
  ITEM_SPIRIT: 99999999,
  ITEM_DONATE: CONTRIBUTION,
  ITEM_GUILD_EXP: 99999999,
  ITEM_PETEXP: 99999999,
  ITEM_ACHIEVE: 99999999,
  ITEM_ENHANCE: 99999999,
  ITEM_GODWILL: 99999999,
  ITEM_ARENA: 99999999,
  ITEM_FEAT: 99999999,
  ITEM_OB: 99999999,
  ITEM_OBCHALLENGE: 99999999,
  ITEM_TITAN: 9999999,
  ITEM_WARFEATS: 9999999,
  ITEM_ORDER: 9999999,
  ITEM_ORDER_VALUE: 9999999,
  ITEM_MP: 9999999,
  ITEM_AWAKE_PILL: 9999999,
  ITEM_POTENTIAL: 9999999,
  ITEM_MEDAL: 9999999,
  ITEM_JINGSHI: 9999999,
  ITEM_ESSENCE_EQU: 9999999,
  ITEM_ESSENCE_SPR: 9999999,
  ITEM_BTTALEPETCOIN: 9999999,
  ITEM_STAR_ENERGY: 9999999,
  ITEM_GRADE: 9999999,

  PET_GRADE_NEED_TIME: 9,
  PET_UP_QUALITY_AWAKE: 6,
  PET_ARRAY_NUM: 6,
  EQUIP_STAR_MAX: 10,
  G_BATTLE_PET_MAX_COUNT: 6,
  G_BATTLE_POS_MAX_COUNT: 6,
  G_CAN_USE_ITEM_COUNT: 99,
  G_CAN_BUY_ITEM_COUNT: 999,
  G_DEFUALT_BATTLE_POS_TAB: [3, 1, 5, 2, 4, 6],

  // conditions of tasks and missions
  T_DISCOUNT_BUY: 1,
  T_BATTLE_CNT: 102,
  T_QUICKBATTLE_CNT: 103,
  T_ARENA_CHALLENGE: 201,
  T_ARENA_RANK: 202,
  T_ARENA_WIN_CNT: 203,
  T_TOWER_LEVEL: 301,
  T_TOWER_SWEEP_CNT: 302,
  T_TOWER_BOSS: 302,
  T_BOUNTY_CNT: 401,
  T_BOUNTY_CNT_QUALITY: 402,
  T_GODWILL_CHALLENGE: 501,
  T_SHOP_BUYCNT: 601,
  T_CRUISE_CHALLENGE: 701,
  T_HOLY_MERGE: 702,
  T_HOLY_WEAR_QUALITY: 703,
  T_PET_HIGH_CALL_CNT: 801,
  T_PET_CAMP_CALL_CNT: 802,
  T_PET_CALL_QUALITY: 803,
  T_PET_ALL_CALL_CNT: 804,
  T_EQUIP_STRONG_CNT: 901,
  T_EQUIP_WEAR_QUALITY: 902,
  T_PET_STRONGMASTER_LEVEL: 903,
  T_EQUIP_STAR_CNT: 904,
  T_BATTLE_LEVEL: 1001,
  T_TEAM_ADVANCE_CNT: 1002,
  T_TEAM_THREE_CNT: 1004,
  T_FRIEND_SEND_CNT: 1101,
  T_WORDBOSS_CHALLENGE: 1201,
  T_OWER_FIGHT: 1301,
  T_OWER_LEVEL: 1302,
  T_EXPEDITION_FINSH: 1401,
  T_ITEM_BUY_CNT: 1501,
  T_VIP_LEVEL: 1601,
  T_CHARGE_ALL: 1602,
  T_CHARGE_ONCE: 1603,
  T_CHARGE_FIRST: 1604,
  T_CHARGE_ONCE_HIGH: 1605,
  T_LOGIN_DAY: 1701,
  T_LOGIN_DAY_CONTINU: 1702,
  T_LOGIN_DAY_LEVEL: 1703,
  T_ALL_TASK_FINISH: 2020,
  T_ROLE_JINGJIE_LEVEL: 3001,
  T_OWER_STAR: 10001,

  /** Groups of the activity hub. */
  ACTIVITY_INDEXTYPE: { Welfare: 101, Recharge: 102, Seven: 103, Theme: 104, Share: 132 },
  ACTIVITY_TP: {
    Activity_1: 1,
    Activity_19: 19,
    Activity_20: 20,
    Activity_23: 23,
    Activity_24: 24,
    Activity_26: 26,
    TrialFund: 33,
    Activity_34: 34,
    SuperScle: 36,
    DailyOptional: 37,
    JoinGroup: 44,
    Activity_105: 105,
    ContinuousRecharge: 114,
    TokenLottery: 115,
    Blessing: 116,
    Activity_320: 320,
    FAQI_DRAW: 321,
    AppShare: 600,
    FriendShare: 601,
    AddFavorate: 602,
    AddDesk: 603,
    Activity_604: 604,
    DrawItem: 7000,
  },

  COLOR: {
    COLOR_1: 0x6a3906,
    COLOR_2: 0x0a8101,
    COLOR_3: 0xff3333,
    COLOR_4: 0x6fef6d,
    COLOR_5: 0x996c33,
    COLOR_6: 0xf6e3c2,
    COLOR_7: 0xffffff,
    COLOR_8: 0x834e00,
    COLOR_9: 0x362e2b,
    COLOR_10: 0xbc3131,
    COLOR_11: 0x4c3a17,
    COLOR_12: 0xd15d00,
  },

  MAIL_STATE: { UNREAD: 1, READ: 2 },
  MAIL_TITLE: Object.fromEntries(mails.map(([type, title]) => [type, title])) as Record<number, number | undefined>,
  MAIL_CONTENT: Object.fromEntries(mails.map(([type, , content]) => [type, content])) as Record<
    number,
    number | undefined
  >,

  ITEM_TYPE: { MATERIAL: 1, BOX_RANDOM: 2, BOX_CONTORL: 3, ITEM_NUM: 4, FRAGEMENT: 5, NORMAL: 6 },
  /** Quality -> text id of its name. */
  ITEM_QUALITY: { 1: 420021, 2: 420022, 3: 420023, 4: 420024, 5: 420025, 6: 420026, 7: 420027 } as Record<
    number,
    number
  >,

  // special kinds of hits, and effects that a fighter can be immune to
  T_DODGE: 1000,
  T_CRIT: 1001,
  IM_DIZZINESS: 1,
  IM_CHAOS: 2,
  IM_HITBACK: 100,
  IM_PERHP: 101,

  EQUIP_GROW_TYPE: { BASE: 1, STAR: 2, SOUL: 3 },
  EQUIP_MASTER: { STRONG: 1, QUALITY: 2, SOUL: 3, STAR: 4 },
  /** Main instrument with an active skill, secondary one with a passive skill. */
  FAQI_TYPE: { ZHU: 1, BEI: 2 },

  SHOP_TYPE: { kPetShop: 1, kAwakeShop: 2, kAllianceShop: 3, kLimitTimeDiscount: 4, kBattlePetShop: 5 },
  PETQUALITYSKIN: ['blue', 'blue', 'blue', 'purple', 'orange', 'red', 'red', 'red'],
  TYP_ATK: 1,
  TYP_HP: 2,
  TYP_DEF1: 3,
  TYP_DEF2: 4,
  TYP_DEF: 5,
  TYP_ANG: 6,
  TYP_ANGADD: 7,
  TYP_SPEED: 8,
  TYP_ATKPER: 51,
  TYP_HPPER: 52,
  TYP_DEF1PER: 53,
  TYP_DEF2PER: 54,
  TYP_DEFPER: 55,
  TYP_SPEEDPER: 56,
  TYP_EXACT: 101,
  TYP_DODGE: 102,
  TYP_CRIT: 103,
  TYP_UNCRIT: 104,
  TYP_SUBHURT: 105,
  TYP_ADDHURT: 106,
  TYP_ADDFINALHURT: 107,
  TYP_SUBFINALHURT: 108,
  TYP_CRITHURT: 109,
} as const;

type AdPoint = `point_${number}`;

const switches = {
  /** True while an app store reviews the game: purchases are then hidden or refused. */
  IS_IOS_CHECK: false,
  /** The player has seen the share activities: they show no red point any more. */
  IS_SHARE_VIEW: false,
};

export const commondefine: typeof constants & typeof switches = Object.assign(switches, constants);

/** Arts with this id or a higher one are divine skills, the others ultimate skills. */
export const DIVINE = 4000;

/** The kind of an object id, one of `commondefine.T_...`. */
export const kindOf = (id: number): number => Math.floor(id / 10000);

// --- the real-time battle

/** Collision groups, a bit each. */
export enum COLLIDER_TYPE {
  DEFAULT = 1,
  ROLE = 8,
  ENEMY = 16,
  ROLE_BULLET = 32,
  ENEMY_BULLET = 64,
  ITEM = 128,
  ENEMY2 = 256,
  ENEMY3 = 512,
  ENEMY_CREATE = 1024,
  ANIMAL = 2048,
  HULAN = 4096,
}
export enum GATHER_PART_TYPE {
  DISPLAY = 0,
  ATTR = 1,
  SKILL = 2,
  BUFF = 3,
  AI = 4,
}
export enum GATHER_EFT_PARENT {
  MAP_TOP = 0,
  MAP_BTM = 1,
  ENTITY_TOP = 2,
  ENTITY_BTM = 3,
}
export enum ENTITY_TYPE {
  ROLE = 1,
  ENEMY = 2,
  ANIM = 3,
  BOSS = 4,
  ITEM = 5,
}
export enum EQUIP_WEAPON_TYPE {
  TYPE_1 = 1,
  TYPE_2 = 2,
  TYPE_3 = 3,
  TYPE_4 = 4,
  TYPE_5 = 5,
}
/** Letters of the schools 1 to 5. */
export const SCHOOLS = ['', '金', '木', '水', '火', '土'];
/** Not the kinds of `commondefine.FAQI_TYPE`. */
export enum FAQI_TYPE {
  TYPE_1 = 1,
  TYPE_2 = 2,
  TYPE_3 = 3,
  TYPE_4 = 4,
  TYPE_5 = 5,
}
export enum ENEMY_TYPE {
  小怪 = 1,
  精英 = 2,
  BOSS = 3,
  世界BOSS = 4,
}
export enum SEX_TYPE {
  GIRL = 0,
  BOY = 1,
}
/** Animation names. */
export enum ROLE_ANIM_DEF {
  WAIT = 'wait',
  RUN = 'run',
  FAIL = 'fail',
}
export enum ENEMY_ANIM_DEF {
  WAIT = 'wait',
  RUN = 'run',
  ATK = 'atk',
  FAIL = 'fail',
}
export enum ANIMAL_ANIM_DEF {
  WAIT = 'wait',
  RUN = 'run',
  ATK = 'atk',
}
export enum WORLDBOSS_ANIM_DEF {
  WAIT = 'wait',
  MOVE = 'move',
  FAIL = 'fail',
  ATK1 = 'atk1',
  ATK2 = 'atk2',
  ATK3 = 'atk3',
  ATK4 = 'atk4',
  ATK5 = 'atk5',
}
export enum ROLE_STATUS {
  WAIT = 0,
  RUN = 1,
  DIE = 2,
  HURT = 3,
}
export enum ENEMY_STATUS {
  WAIT = 0,
  RUN = 1,
  DIE = 2,
  HURT = 3,
  ATK = 4,
  MISS = 5,
}
export enum ANIMAL_STATUS {
  WAIT = 0,
  FOLLOW = 1,
  ATK = 2,
  XUNLUO = 3,
  DIE = 4,
}
/** What the privilege card gives; the table `privilege` says how much. */
export enum PRIVILEGE {
  /** Diamonds by letter, every day. */
  DIAMONDS = 1,
  IDLE_GOLD = 2,
  IDLE_EXP = 3,
  /** Cruise points come back faster. */
  CRUISE = 7,
  /** More free tries in the daily copies. */
  DAILY_COPY = 10,
  /** The rewards of adverts without watching them; only with the card that never ends. */
  NO_ADS = 13,
}

export enum FASHION_TYPE {
  WEAPON = 1,
  CLOTHING = 2,
  MOUNT = 3,
  WING = 4,
  ZHENGQI = 5,
  DAOYUN = 6,
}
/** Shapes of the area that is marked before a shot hits it. */
export enum BULLET_WARN_TYPE {
  方形 = 0,
  圆形 = 1,
  扇形 = 2,
}
export enum HULAN_TYPE {
  方形 = 0,
  圆形 = 1,
}
/** Skeleton or frame sequence. */
export enum ANIM_TYPE {
  骨骼动画 = 0,
  序列帧动画 = 1,
}
