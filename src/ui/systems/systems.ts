import { AudioConfig } from '#ui/sound/audioconfig';

/** How a system opens: as the full view, or as a popup above it. */
export enum SYS_VIEW_TYPE {
  VIEW = 1,
  TIP = 2,
}

/** How the button of a system that is still locked shows. */
export enum SYS_BTNSHOW_TYPE {
  HIDE = 1,
  LOCK = 2,
}

export interface SystemRow {
  readonly id: number;
  /** Without one the system can't be opened. */
  readonly prefab?: string;
  /** As written, or the number of an interface text. */
  readonly name?: string | number;
  /** A row of `systemopen`, or a control key; without it the system is open from the start. */
  readonly level?: number | string;
  /** Open only when its feature says so. */
  readonly ruled?: true;
  readonly tip?: true;
  /** The main scene's bars that stay away: the upper one, or both. */
  readonly hides?: 'top' | 'bars';
  readonly frameless?: true;
  /** A theme of `src/art/sounds/music/music.ts`; without one the place of the chosen chapter is heard. */
  readonly music?: string;
  /** Where the idle map stands when the player comes back from here. */
  readonly scroll?: number;
  /** Text under the button of the daily challenges. */
  readonly itemdes?: number;
  /** Picture of the button that leads here. */
  readonly icon?: string;
}

/** Every screen with an id. Ids between the tens are pages of the row of their ten. */
// biome-ignore format: a row a line
export const SYSTEMS = {
  HOLY_GENIUS: { id: 410, prefab: 'prefab/holy/holyview', name: '符印培养', level: 'open_lv_holy', icon: 'icon/main/rune-stone' },
  TEAM: { id: 500, prefab: 'prefab/team/teamview_new', name: '阵容' },
  TEAM_LINEUP: { id: 510, prefab: 'prefab/team/teamview', name: '同行', level: 'open_lv_recruit', hides: 'bars' },
  BATTLE: { id: 600, prefab: 'prefab/battle/battleview', name: '战斗', hides: 'bars', frameless: true },
  SHOP: { id: 700, prefab: 'prefab/shop/shopview', name: '商店' },
  BAG: { id: 800, prefab: 'prefab/bag/bagview', name: '背包', hides: 'top', icon: 'icon/main/knapsack' },
  RISK: { id: 900, prefab: 'prefab/risk/riskview', name: '试炼', level: 180010 },
  EVERYDAY: { id: 910, prefab: 'prefab/risk/everydayview', name: '每日玩法', level: 'open_lv_dailycopy', hides: 'top' },
  ZHENFA: { id: 1000, prefab: 'prefab/zhenfa/zhenfaview', name: '法阵', level: 'open_lv_zhenfa', hides: 'top', icon: 'icon/main/magic-portal' },
  ARTIFACT_GNIUS: { id: 1100, prefab: 'prefab/team/funcsview', name: '战魂', level: 'artifact_open_lv', hides: 'bars', icon: 'icon/main/spark-spirit' },
  ARTIFACT_COPY: { id: 1110, prefab: 'prefab/artifact/artifactcopyview', name: '战魂秘境', level: 'artifact_map_open_lv', hides: 'top', itemdes: 401044 },
  ARENA_BASE: { id: 1200, prefab: 'prefab/arena/arenabaseview', name: '比武擂台', level: 'open_lv_arena', hides: 'top' },
  EXPEDITION: { id: 1300, prefab: 'prefab/expedition/expeditionview', name: '过关斩将', level: 'open_lv_expedition', hides: 'top', itemdes: 401041, music: 'audio/scene/expedition' },
  ZHENFA_COPY: { id: 1400, prefab: 'prefab/zhenfacopy/zhenfacopyview', name: '五虎上将', level: 'open_lv_zhenfa_mapdata', hides: 'top', itemdes: 401046 },
  ZHENFA_COPY_STAGE: { id: 1410, prefab: 'prefab/zhenfacopy/zhenfacopystageview', name: '五虎将', level: 'open_lv_zhenfa_mapdata', hides: 'top' },
  FRIEND: { id: 1500, prefab: 'prefab/friend/friendview', name: 420009, level: 'open_lv_friend', tip: true, icon: 'icon/main/three-friends' },
  WORLDBOSS: { id: 1600, prefab: 'prefab/worldboss/worldbossview', name: 411601, level: 180001, hides: 'bars', itemdes: 401043, icon: 'icon/main/dragon-head', music: 'audio/scene/superboss' },
  SEVEN_ACTIVITY: { id: 1700, prefab: 'prefab/sevenday/sevendayview', name: '七日活动', ruled: true, hides: 'bars' },
  DAILY_ACTIVITY: { id: 1800, prefab: 'prefab/activity/activityview', name: '日常活动', hides: 'bars' },
  TASK: { id: 1900, prefab: 'prefab/task/taskmainview', name: 420008, level: 'open_lv_task', tip: true, icon: 'icon/main/scroll-unfurled' },
  ADREWARD: { id: 2000, prefab: 'prefab/ads/adsview', name: 420014, ruled: true, hides: 'bars', icon: 'icon/main/clapperboard' },
  TRIAL_ROAD: { id: 2200, prefab: 'prefab/trialroad/trialroadview', name: '试炼之路', level: 'open_lv_conditionmap', hides: 'top', itemdes: 401045 },
  THREESOME: { id: 2400, prefab: 'prefab/threesome/threesome', name: '三人组队', level: 180002, hides: 'bars' },
  CHAT: { id: 2500, name: '聊天' },
  AWARD_CENTER: { id: 2600, prefab: 'prefab/awardcenter/awardcentertip', name: 420007, tip: true, icon: 'icon/main/envelope' },
  SPECIAL_EQUIP: { id: 2700, prefab: 'prefab/specialequip/specialequipview', name: '问心剑', level: 'open_lv_specialequip', hides: 'bars' },
  SPECIAL_EQUIP_INFO: { id: 2710, prefab: 'prefab/specialequip/layer_specialequipinfo', name: 400301 },
  SPECIAL_EQUIP_UPGRADE: { id: 2720, prefab: 'prefab/specialequip/layer_specialequipupgrade', name: 400302 },
  SPECIAL_EQUIP_STAR: { id: 2730, prefab: 'prefab/specialequip/layer_specialequipstar', name: 400303 },
  SPECIAL_EQUIP_REBIRTH: { id: 2740, prefab: 'prefab/specialequip/specialequiprebirth', name: 400328 },
  RANK: { id: 2800, prefab: 'prefab/rank/poprankview', name: 116002, level: 'open_lv_rank', tip: true, icon: 'icon/main/podium' },
  GUILD: { id: 2900, prefab: 'prefab/guild/guildmainview', name: 116001, level: 'open_lv_guild', hides: 'bars', music: 'audio/scene/guild' },
  GUILD_COPY: { id: 2930, prefab: 'prefab/guild/guildcopyview', name: 401017, level: 'open_lv_guild', hides: 'bars', music: 'audio/scene/guild' },
  GUILD_APPLY: { id: 2960, prefab: 'prefab/guild/guildapplyview', name: 116001, level: 'open_lv_guild', tip: true },
  GUILD_INFO: { id: 2970, prefab: 'prefab/guild/guildinfotip', name: 116018, level: 'open_lv_guild', tip: true },
  EQUIP_LIST: { id: 3000, prefab: 'prefab/equip/equiplist', name: '装备列表', hides: 'top', icon: 'icon/main/breastplate' },
  EQUIP_GENIUS: { id: 3100, prefab: 'prefab/equip/equipview', name: 411100, level: 'open_lv_equip_upgrade', hides: 'bars', icon: 'icon/main/broadsword' },
  EQUIP_INFO: { id: 3110, prefab: 'prefab/equip/layer_equipinfo', name: 411101, level: 'open_lv_equip_upgrade' },
  EQUIP_LEVELUP_CONTENT: { id: 3120, prefab: 'prefab/equip/layer_strong', name: 411102, level: 'open_lv_equip_upgrade' },
  EQUIP_PURIFY_CONTENT: { id: 3130, prefab: 'prefab/equip/layer_purify', name: 411103, level: 120002 },
  EQUIP_STONE_CONTENT: { id: 3140, prefab: 'prefab/equip/layer_stone', name: 411104, level: 120003 },
  EQUIP_SOUL_CONTENT: { id: 3150, prefab: 'prefab/equip/layer_soul', name: 411134, level: 120004 },
  EQUIP_RISESTAR_CONTENT: { id: 3160, prefab: 'prefab/equip/layer_risestar', name: 411105, level: 120005 },
  PET_TRAIN_VIEW: { id: 3200, prefab: 'prefab/actor/actorlvupview', name: 100100, level: 100001, hides: 'bars', icon: 'icon/main/meditation' },
  PET_LEVELUP_CONTENT: { id: 3210, prefab: 'prefab/actor/contentlevelup', name: 410000 },
  PET_REFININGUP_CONTENT: { id: 3220, prefab: 'prefab/actor/contentrefiningup', name: 410001, level: 100003 },
  COMPOSE_MAIN_VIEW: { id: 3300, prefab: 'prefab/compose/composeview', name: 411201, level: 140001, hides: 'bars', icon: 'icon/main/gems' },
  COMPOSE_STONE_CONTENT: { id: 3310, prefab: 'prefab/compose/layer_compose_stone', name: 411202 },
  MOUNTS_MAIN_VIEW: { id: 3400, prefab: 'prefab/mounts/mountsview', name: 411301, level: 130006, hides: 'bars', icon: 'icon/main/horse-head' },
  MOUNTS_LEVELUP_CONTENT: { id: 3410, prefab: 'prefab/mounts/layer_mounts_levelup', name: 411302 },
  MOUNTS_HEART_CONTENT: { id: 3420, prefab: 'prefab/mounts/layer_mounts_heart', name: 411303, level: 130008 },
  MOUNTS_FASHION_CONTENT: { id: 3430, prefab: 'prefab/mounts/layer_mounts_fashion', name: 411304 },
  WING_MAIN_VIEW: { id: 3500, prefab: 'prefab/wing/wingview', name: 411401, level: 130009, hides: 'bars', icon: 'icon/main/feathered-wing' },
  WING_LEVELUP_CONTENT: { id: 3510, prefab: 'prefab/wing/layer_wing_levelup', name: 411402 },
  WING_FLY_CONTENT: { id: 3520, prefab: 'prefab/wing/layer_wing_fly', name: 411403, level: 130011 },
  WING_FASHION_CONTENT: { id: 3530, prefab: 'prefab/wing/layer_wing_fashion', name: 411404 },
  FASHION_MAIN_VIEW: { id: 3600, prefab: 'prefab/fashion/fashionview', name: 411404, level: 140003, hides: 'bars', icon: 'icon/main/robe' },
  FASHION_INFO_LIST: { id: 3610, prefab: 'prefab/fashion/layer_fashion_info', name: 411404 },
  MARKET_MAIN_VIEW: { id: 3700, prefab: 'prefab/market/marketview', name: '集市' },
  PET_LIST: { id: 3800, prefab: 'prefab/team/petlist', name: '武将', level: 'open_lv_recruit', hides: 'bars', icon: 'icon/main/swordman' },
  PET_GENIUS: { id: 3900, prefab: 'prefab/team/funcsview', name: '武将', hides: 'bars' },
  PET_UPGRADE_CONTENT: { id: 3910, prefab: 'prefab/team/layer_upgrade', name: 101275 },
  PET_GRADE_CONTENT: { id: 3920, prefab: 'prefab/team/layer_grade', name: 101225 },
  PET_AWAKE_CONTENT: { id: 3930, prefab: 'prefab/team/layer_geniusawake', name: 101200 },
  PET_DESTINY: { id: 3940, prefab: 'prefab/team/layer_destiny', name: 101323 },
  PET_ARTIFACT_CONTENT: { id: 3950, prefab: 'prefab/team/layer_artifact', name: 204052 },
  ANIMAL_MAIN_VIEW: { id: 4000, prefab: 'prefab/animals/animalsview', name: 410200, level: 130001, hides: 'bars', icon: 'icon/main/fox-head' },
  ANIMAL_CATCH_CONTENT: { id: 4010, prefab: 'prefab/animals/contentcatch', name: 410201 },
  ANIMAL_BAG_CONTENT: { id: 4020, prefab: 'prefab/animals/contentbag', name: 410202 },
  ANIMAL_TRAIN_VIEW: { id: 4100, prefab: 'prefab/animals/animalstrainview', name: 410200, hides: 'bars', icon: 'icon/main/fox-head' },
  ANIMAL_LEVELUP_CONTENT: { id: 4110, prefab: 'prefab/animals/contentlvup', name: 410203 },
  ANIMAL_SOUL_CONTENT: { id: 4120, prefab: 'prefab/animals/contentsoul', name: 410204, level: 130004 },
  ANIMAL_UPSTAR_CONTENT: { id: 4130, prefab: 'prefab/animals/contentupstar', name: 410205, level: 130005 },
  ANIMAL_ACTIVE_CONTENT: { id: 4140, prefab: 'prefab/animals/contentactive', name: 410207 },
  ANIMAL_SKIN_CONTENT: { id: 4150, prefab: 'prefab/animals/contentskin', name: 410206, level: 180011 },
  FIRST_GIFT: { id: 4300, name: '首充礼包' },
  FAQI: { id: 4800, prefab: 'prefab/faqi/faqimainview', name: '法器', level: 210001 },
  FAQI_HANDBOOK: { id: 4820, prefab: 'prefab/faqi/faqihandbooktips', name: '法器', level: 210001, tip: true },
  FAQI_DRAW: { id: 4830, prefab: 'prefab/faqi/faqidrawtips', name: '法器', level: 210001, hides: 'bars' },
  LIMIT_TIME_SHOP: { id: 5000, name: '限时优惠', ruled: true },
  TOWER_MAIN: { id: 5400, prefab: 'prefab/tower/towermainview', name: '试炼塔', level: 'open_lv_tower', hides: 'top', scroll: 1.5, music: 'audio/scene/tower' },
  ONHOOK: { id: 5500, prefab: 'prefab/onhook/onhookview', name: '探险', frameless: true },
  TOWER: { id: 5600, prefab: 'prefab/tower/towerview', name: '试炼之塔', level: 'open_lv_tower', hides: 'top', music: 'audio/scene/tower' },
  GODTASK: { id: 5700, prefab: 'prefab/godtask/godtaskview', name: '拜将坛', level: 'open_lv_godtask', hides: 'top', icon: 'icon/main/star-altar' },
  BOUNTY: { id: 5800, prefab: 'prefab/bounty/bountyview', name: '悬赏', level: 'open_lv_bounty', tip: true, itemdes: 401038 },
  TREASURE_LIST: { id: 5900, prefab: 'prefab/treasure/treasureview', name: '宝物列表', level: 'open_lv_fabao', hides: 'top', icon: 'icon/main/crystal-ball' },
  LIMIT_BATTLE: { id: 6000, prefab: 'prefab/limitbattle/limitbattleview', name: '限时挑战', level: 'open_lv_limitbattle', ruled: true, hides: 'top', scroll: 1 },
  GODWILL: { id: 6100, prefab: 'prefab/godwill/godwillview', name: '武将登庸', level: 'open_lv_godwill', hides: 'bars', itemdes: 401039 },
  CRUIS: { id: 6200, prefab: 'prefab/cruise/cruiseview', name: '城池巡视', level: 'open_lv_cruise', hides: 'top', itemdes: 401042, music: 'audio/scene/cruise' },
  TERRITORY: { id: 6400, prefab: 'prefab/territory/territoryview', name: '封地', level: 'open_lv_territory', hides: 'top', itemdes: 401040, music: 'audio/scene/territory' },
  MINIGAME_PATA_MAIN: { id: 6610, prefab: 'prefab/pata/patamain', name: '登塔奇谋', level: 'open_lv_pata', hides: 'top' },
  MINIGAME_PATA_BATTLE: { id: 6620, prefab: 'prefab/pata/patabattle', name: '登塔奇谋', level: 'open_lv_pata', hides: 'bars' },
  SUMMON: { id: 7000, prefab: 'prefab/summon/summonview', name: '招募', level: 'open_lv_recruit', hides: 'bars' },
  CAMP_SUMMON: { id: 7100, prefab: 'prefab/summon/campsummonview', name: '将星下凡', level: 'draw_senior_open_level', hides: 'bars' },
  ALTAR: { id: 7200, prefab: 'prefab/altar/altarview', name: 411501, level: 140002, hides: 'bars', scroll: 1 },
  ALTAR_PET_REMOVE: { id: 7201 },
  ALTAR_PET_REBIRTH: { id: 7202 },
  ALTAR_ARTIFACT_REMOVE: { id: 7203 },
  ALTAR_SPECIALEQUIP_REBIRTH: { id: 7205 },
  ALTAR_EQUIP_REMOVE: { id: 7210, prefab: 'prefab/altar/layer_equipremove', name: 411502 },
  ALTAR_OTHER_REMOVE: { id: 7220, prefab: 'prefab/altar/layer_otherremove', name: 411513 },
  ALTAR_REBIRTH: { id: 7230, prefab: 'prefab/altar/petrebirth', name: 110042 },
  ALTAR_SOULS: { id: 7240, prefab: 'prefab/altar/artifactremove', name: 204052, level: 'artifact_open_lv' },
  ITEM_SUMMON: { id: 7300, prefab: 'prefab/summon/itemsummonview', name: '天机阁', level: 'open_lv_item_summon', ruled: true, hides: 'bars', scroll: 1.5 },
  GOLD_BOSS: { id: 7400, prefab: 'prefab/goldboss/goldbossview', name: 422000, level: 180003, hides: 'bars', music: 'audio/scene/goldboss' },
  SKILL_GUIDE: { id: 7500, prefab: 'prefab/playerinfo/skillguideview', name: 424000, level: 180003, hides: 'bars' },
  WUXUE: { id: 8000, prefab: 'prefab/wuxue/wuxueview', name: '武学', level: 110001, hides: 'bars', icon: 'icon/main/spell-book' },
  WUXUE_XINFA: { id: 8010, prefab: 'prefab/wuxue/layer_wuxue_1', name: 427001 },
  WUXUE_GONGFA: { id: 8020, prefab: 'prefab/wuxue/layer_wuxue_2', name: 427002, level: 110003 },
  SHENGONG: { id: 8100, prefab: 'prefab/wuxue/shengongview', name: '神功', level: 110004, hides: 'bars', icon: 'icon/main/fist' },
  SHENGONG_JUEJI: { id: 8110, prefab: 'prefab/wuxue/layer_wuxue_3', name: 427003, level: 110004 },
  SHENGONG_SHENGONG: { id: 8120, prefab: 'prefab/wuxue/layer_wuxue_4', name: 427004, level: 110005 },
  DAILY_COPY: { id: 8200, prefab: 'prefab/dailycopy/dailycopyview', name: '日常副本', level: 'open_lv_dailycopy', hides: 'top', itemdes: 401037 },
  ARENA: { id: 8300, prefab: 'prefab/arena/arenamainview', name: '竞技场', level: 'arena_open_level', hides: 'top', music: AudioConfig.SCENE_ARENA_MUSIC, scroll: 1.5 },
  ARENA_ONLINE: { id: 8400, prefab: 'prefab/onlinebattle/onlinebattleview', name: '冠军月赛', level: 'serverpvp_open_lv', hides: 'top' },
  ARENA_ONLINE_MAIN: { id: 8410, prefab: 'prefab/arena/arenamainview', name: '冠军月赛', level: 'serverpvp_open_lv', hides: 'top', music: AudioConfig.SCENE_ARENA_MUSIC, scroll: 1 },
  ARENA_BREAK: { id: 8500, prefab: 'prefab/breakbattle/breakbattleview', name: '破阵争锋', level: 'breakpvp_open_lv', hides: 'bars' },
  GIFT_BAG: { id: 9400, name: '限时礼包' },
  CHARGE_REBATE: { id: 9500, name: '充值返利' },
  RECHARGE: { id: 9900, prefab: 'prefab/recharge/rechargeview', name: '充值', hides: 'bars', icon: 'icon/main/cut-diamond' },
  RECHARGE_TIERS: { id: 9910, prefab: 'prefab/recharge/layer_recharge', name: 200098 },
  RECHARGE_VIP: { id: 9920, prefab: 'prefab/recharge/layer_vip', name: 203956 },
  RECHARGE_GIFTS: { id: 9930, prefab: 'prefab/recharge/layer_daygift', name: 204030 },
  RECHARGE_CARD: { id: 9940, prefab: 'prefab/recharge/layer_privilege', name: 204031 },
  GatherView: { id: 10000, prefab: 'prefab/gather/gatherview', name: '战斗界面', hides: 'bars', frameless: true },
  LOGIN: { id: 92000, prefab: 'prefab/login/loginview', name: '登录', hides: 'bars', music: AudioConfig.SCENE_LOGIN_MUSIC },
  LOAD: { id: 93000, prefab: 'prefab/load/loadview', name: '进度条', hides: 'bars' },
} as const satisfies Record<string, SystemRow>;

export interface SystemTab {
  /** Title: as written, or the number of an interface text. */
  readonly sys: string | number;
  /** Shown for beasts that are active (1), not yet active (0), or for all (2). */
  readonly isActive?: 0 | 1 | 2;
}

/** Pages of a system by their own system id, or by position. */
// biome-ignore format: a row a line
export const TABS: Record<number, Readonly<Record<number, SystemTab>>> = {
  1000: [{ sys: 205001 }, { sys: 205002 }, { sys: 205003 }],
  1500: [{ sys: 111001 }, { sys: 111052 }, { sys: 111048 }],
  1900: [{ sys: 108038 }, { sys: 204183 }],
  2700: { 2710: { sys: 400301 }, 2720: { sys: 400302 }, 2730: { sys: 400303 }, 2740: { sys: 400328 } },
  2800: [{ sys: 106018 }, { sys: 106019 }, { sys: 106020 }],
  3100: { 3120: { sys: 203643 }, 3130: { sys: 203644 }, 3140: { sys: '镶嵌' }, 3150: { sys: '铸魂' }, 3160: { sys: 203645 } },
  3200: { 3210: { sys: 410000 }, 3220: { sys: 410001 } },
  3300: { 3310: { sys: 203643 } },
  3400: { 3410: { sys: 203643 }, 3420: { sys: 203643 }, 3430: { sys: 203643 } },
  3500: { 3510: { sys: 203643 }, 3520: { sys: 203643 }, 3530: { sys: 203643 } },
  3600: { 3610: { sys: 203643 } },
  3900: { 3910: { sys: 101275 }, 3920: { sys: 101225 }, 3930: { sys: 101200 }, 3940: { sys: 101323 }, 3950: { sys: 204052 } },
  4000: { 4010: { sys: 410201 }, 4020: { sys: 410200 } },
  4100: { 4110: { sys: 410203, isActive: 1 }, 4120: { sys: 410204, isActive: 1 }, 4130: { sys: 410205, isActive: 1 }, 4140: { sys: 410207, isActive: 0 }, 4150: { sys: 410206, isActive: 2 } },
  7200: { 7210: { sys: 203668 }, 7220: { sys: 203668 }, 7230: { sys: 110042 }, 7240: { sys: 204052 } },
  8000: { 8010: { sys: 427001 }, 8020: { sys: 427002 } },
  8100: { 8110: { sys: 427003 }, 8120: { sys: 427004 } },
};

/** System ids by name. */
export const SYS_VIEW_ENUM = Object.fromEntries(Object.entries(SYSTEMS).map(([name, row]) => [name, row.id])) as {
  readonly [Name in keyof typeof SYSTEMS]: (typeof SYSTEMS)[Name]['id'];
};
