// Ids of the goods that code uses; the table `item` lists all goods.

/** 突破丹 */
export const BREAK_PILL = 40002;
/** 渡劫符 */
export const THUNDER_CHARM = 40011;
/** 升品石 */
export const GRADE_STONE = 40101;
/** 强化石 */
export const FORGE_STONE = 40102;
/** 星辰石 */
export const STAR_STONE = 40103;
/** 铸魂石 */
export const SOUL_STONE = 40104;
/** 分解石 */
export const REMAINS = 40110;
/** 功法残页 */
export const METHOD_PAGE = 40301;
/** 同心血脉 */
export const KIN_BLOOD = 40302;
/** 凤羽 */
export const PHOENIX_FEATHER = 40303;
/** 心法残页 */
export const MIND_PAGE = 40304;
/** 流云锦 */
export const CLOTH = 40401;
/** 培养丹 */
export const TRAINING_PILL = 40531;
/** 灵兽笼 */
export const BEAST_CAGE = 41001;
/** 宝箱钥匙 */
export const CHEST_KEY = 41002;
/** 装备钥匙 */
export const GEAR_KEY = 41003;
/** 法器灵签 */
export const INSTRUMENT_LOT = 41005;
/** 仙缘灵签 */
export const FATE_LOT = 41007;
/** 青莲 */
export const LOTUS = 41008;
/** 青铜宝箱 */
export const BRONZE_CHEST = 42101;
/** 小体力丹 */
export const SMALL_STAMINA_PILL = 42001;
/** 中体力丹 */
export const STAMINA_PILL = 42002;
/** 大体力丹 */
export const LARGE_STAMINA_PILL = 42003;
/** 铜钱 */
export const GOLD = 43001;
/** 结晶 */
export const DIAMOND = 43002;
/** 山海币 */
export const WORLD_COIN = 43003;
/** 异兽币 */
export const BEAST_COIN = 43004;
/** 侠义币 */
export const KNIGHT_COIN = 43005;
/** 法器精华 */
export const INSTRUMENT_ESSENCE = 43006;
/** 经验 */
export const EXPERIENCE = 43101;
/** 贵族经验 */
export const VIP_EXPERIENCE = 43102;
/** 修为 */
export const CULTIVATION = 43201;
/** 宠物经验 */
export const BEAST_EXPERIENCE = 43202;
/** 坐骑经验 */
export const MOUNT_EXPERIENCE = 43203;
/** 翅膀经验 */
export const WING_EXPERIENCE = 43204;
/** 战魂经验 */
export const SOUL_EXPERIENCE = 43205;
/** 体力 */
export const STAMINA = 43301;
/** 活跃度 */
export const MERIT = 43401;
/** 充值结晶 */
export const PAID_DIAMOND = 43501;
/** 仙盟贡献 */
export const CONTRIBUTION = 43553;
/** 争锋荣誉 */
export const HONOUR = 44501;
/** 初级招募令 */
export const JUNIOR_ORDER = 45001;
/** 高级招募令 */
export const SENIOR_ORDER = 45002;
/** 友情招募令 */
export const FRIEND_ORDER = 45003;
/** 阵营招募令 */
export const CAMP_ORDER = 45004;
/** 天机令 */
export const TREASURE_ORDER = 45006;
/** 祈愿灯 */
export const LANTERN = 45007;
/** 游园笺 */
export const FAIR_TICKET = 45008;
/** 金砂 */
export const GOLD_SAND = 45009;

/** Currencies -> their fields in the player's record. */
export const currencies = {
  [GOLD]: 'gold',
  [DIAMOND]: 'diamond',
  [PAID_DIAMOND]: 'payDiamond',
  [STAMINA]: 'hp',
  [EXPERIENCE]: 'exp',
} as const;
