import type { ObjectRecord } from '#data/records/objectkinds';
import type { Node } from '#engine/node';
import type { Reward } from '#ui/choices/optionalitemstip';
import type { BoxContent, Goods } from '#ui/goods/goods';
import type { Skill, SkillOwner } from '#ui/icons/kinds/c_skillicon';
import { basetip } from '#ui/popups/basetip';
import { type Opening, openPath, type Popups } from '#ui/popups/opentip';

/** A popup without parameters, or with those that `params` makes of the arguments. */
function opens<Path extends string, Arguments extends unknown[] = []>(
  path: Path,
  params?: (...given: Arguments) => Opening<Path> | undefined,
) {
  return (...given: Arguments): void => openPath(path, params?.(...given));
}

/** A popup whose one argument are its parameters. */
function takes<Path extends string>(path: Path) {
  return (params: Opening<Path>): void => openPath(path, params);
}

/** A popup whose `setData` gets the arguments. */
function fills<Path extends string>(path: Path) {
  type Tip = Path extends keyof Popups ? Popups[Path] : unknown;
  type Arguments = Tip extends { setData(...given: infer Given): void } ? Given : unknown[];
  return (...given: Arguments): void =>
    openPath(path, undefined, (root) => {
      (root.getComponent(basetip) as unknown as { setData(...given: Arguments): void }).setData(...given);
    });
}

export type Call<Value> = (value: Value) => void;
type Awakening = Opening<'prefab/team/selectawakeItem'>;

/** A help text with up to five sections (`title1`, `content1` ...): a row of the table `help`, or one like it. */
export interface HelpRecord {
  title: string;
  content: string;
  [section: string]: string | number;
}

/** Popups that are their path and their arguments; those with a rule of their own are in `tipsmanager`. */
// biome-ignore format: a row a line
export const tips = {
  showLevelUpTip: opens('prefab/tips/leveluptip'),
  showRegisterTip: takes('prefab/tips/registertip'),
  showChooseTip: opens('prefab/tips/choosetip', (data: readonly Goods[], func?: Call<number>) => ({ data, func })),
  showConfirm2: opens('prefab/tips/confirmtip2', (callback?: Call<number>, desc?: string, againTipCallBack?: Call<boolean>) => ({ callback, desc, againTipCallBack })),
  showHelpTip: opens('prefab/tips/helptip', (helpID: number | null, record?: HelpRecord) => ({ helpID, record })),
  showShartTips: opens('prefab/tips/sharetip'),
  showRewardPreviewTip: opens('prefab/tips/rewardpreviewtip', (text: string, items: readonly Goods[]) => ({ text, items })),
  showBuyTip: takes('prefab/tips/buytip'),
  showConfirmRewardTip: opens('prefab/tips/confirmrewardtip', (callback: (() => void) | undefined, items: readonly Goods[], title: string, message: string, status: number, buttonText?: string) => ({ callback, items, title, message, status, buttonText })),
  showBoxRewardTip: opens('prefab/sevenday/boxrewardtip', (data: BoxContent, desc?: string) => ({ data, desc })),
  showOptionalItemsTip: opens('prefab/activity/optionalitemstip', (data: { canChoiceList: readonly Reward[] }, callback?: Call<Pick<Reward, 'objectID' | 'objectNum'>>) => ({ data, callback })),
  showOneKeyTip: opens('prefab/tips/onekeytip', (showType: number, showdata: ObjectRecord, func?: Call<number>, maxCnt?: number) => ({ showType, showdata, func, maxCnt })),
  showOneKeyChooseTips: opens('prefab/tips/onekeychoosetip', (data: ObjectRecord, func?: Call<number[]>) => ({ data, func })),
  showRandomBoxTips: opens('prefab/tips/userandomboxtip', (data: Opening<'prefab/tips/userandomboxtip'>['data'], func?: Call<number>) => ({ data, func })),
  showAttrFullTip: takes('prefab/tips/attrfulltip'),
  showAddAttrTip: takes('prefab/tips/addattrtip'),
  showAddAttrtipforpet: takes('prefab/tips/addattrtipforpet'),
  showHaloTip: takes('prefab/tips/halotip'),
  showSkillMsg: opens('prefab/tips/skillmsg', (node: Node, petData: SkillOwner, skillData: Skill, needAwakeLv?: number, frameType?: number) => ({ node, petData, skillData, needAwakeLv, frameType })),

  showRename: opens('prefab/playerinfo/rename'),
  showSetTips: opens('prefab/playerinfo/settip'),
  showChangeHead: opens('prefab/playerinfo/changehead'),
  showRedeemCodeTip: opens('prefab/playerinfo/redeemcodetip'),
  showSelfSettingInfo: opens('prefab/playerinfo/playerinfo'),
  showBuyAliveTip: opens('prefab/onhook/buyalive'),
  showInviteList: opens('prefab/onhook/inviteList', (mapid: number | undefined, type: number) => ({ mapid, type })),
  showMatchList: opens('prefab/onhook/matchlist'),
  showMysteryTip: opens('prefab/onhook/mysterytip'),
  showNewbieTaskTip: opens('prefab/onhook/newbietaskTip'),
  showOnHookRewardTip: fills('prefab/onhook/hookrewardtip'),

  showNoticeTips: opens('prefab/login/noticetips'),
  showAgeTips: takes('prefab/login/agetip'),
  showServerList: opens('prefab/login/serverlist', (selTitleIdx: number, selSvrID: number, func: (tab: number, server: number) => void) => ({ selTitleIdx, selSvrID, func })),
  showLoginXYConfirm: opens('prefab/login/xyconfirmtip', (callback: Call<number>, showBtn: boolean = true) => ({ callback, showBtn })),

  showGradeSuccessTip: takes('prefab/tips/gradesuccesstip'),
  showAwakeItemPreview: opens('prefab/team/selectawakeItem', (itemID: number, pet: Awakening['pet'], needNum: number, choose: Awakening['choose'], idx: number, callBack: Awakening['callBack']) => ({ itemID, pet, needNum, choose, idx, callBack })),
  showFormationTip: takes('prefab/team/formationtip'),
  showSetTeamInfoTip: fills('prefab/tips/setteaminfotip'),
  showGeniusHandbookTip: opens('prefab/genius/pethandbooktip'),
  showGeniusHandbookInfoTip: takes('prefab/genius/pethandbookinfotip'),
  showOtherPlayerInfoTip: takes('prefab/tips/otherplayerheroinfo'),
  showRandomskillstip: takes('prefab/tips/randomskillstip'),

  showEquipMasterTip: opens('prefab/tips/equipmastertip', (pos: number, type: number) => ({ pos, type })),
  showEquipOneBuyTip: opens('prefab/equip/equiponebuytip', (shopType: number, currency: Opening<'prefab/equip/equiponebuytip'>['currency']) => ({ shopType, currency })),
  showEquipInfoTip: opens('prefab/equip/equipinfotip', (equipList: Opening<'prefab/equip/equipinfotip'>['equipList'], slotId?: number, equipSlotList?: Opening<'prefab/equip/equipinfotip'>['equipSlotList']) => ({ equipList, slotId, equipSlotList })),
  showSelectHolyView: opens('prefab/holy/selectholyview', (slotdata: Opening<'prefab/holy/selectholyview'>['slotdata'], idx: number, stoneBaseId: number = 0) => ({ slotdata, idx, stoneBaseId })),
  showHolyInfoTip: takes('prefab/holy/holyinfotip'),
  showArtifactUpLvTip: takes('prefab/tips/artifactuplvtip'),
  showArtifactBattleTip: takes('prefab/artifact/artifactbattletip'),
  showArtifactExploreTip: takes('prefab/artifact/artifactexploretip'),
  showTreasureSuitTip: takes('prefab/treasure/treasuresuittip'),
  showTreasureTip: opens('prefab/treasure/treasuretip', (treasure: Opening<'prefab/treasure/treasuretip'>['treasure'], isShowUp?: boolean) => ({ treasure, isShowUp })),
  showFaQiSelTips: opens('prefab/faqi/faqiseltips', (call?: Call<number>, battleType?: number) => ({ call, battleType })),
  showEquptInfo: opens('prefab/faqi/faqiequipinfotips', (faqiId: number, isShow?: number) => ({ faqiId, isShow })),
  showCardPoolLv: opens('prefab/faqi/faqiupstarcardpool'),

  showShopExchangeTip: takes('prefab/shop/shopexchangetip'),
  showCallRewardTips: takes('prefab/tips/callrewardtips'),
  showGodWillTips: takes('prefab/godwill/godwilltips'),
  showPayDaminChangetips: opens('prefab/tips/paydaminchangetips'),
  showBuyGoldTip: opens('prefab/market/marketgoldtip'),
  showBuyDiamondTip: opens('prefab/market/marketdiamondtip'),
  /** The diamond shop has one page. */
  showRechargeView: opens('prefab/market/marketdiamondtip', (_page?: number) => undefined),
  showMarketDrawResultTip: takes('prefab/market/marketdrawshowtip'),

  showBuyMoneySignTip: takes('prefab/activity/buymoneysigntip'),
  showActivitySuperSaleChooseTip: takes('prefab/activity/supersalechoosetip'),
  showTokenLotteryScoreTip: opens('prefab/activity/tokenlotteryscoretip', (data: Opening<'prefab/activity/tokenlotteryscoretip'>['data'], type: 1 | 2) => ({ data, type })),
  showTokenLotteryRankTip: takes('prefab/activity/tokenlotteryranktip'),
  showFirstGifTip: takes('prefab/activity/firstgiftip'),
  showTurnRewardTip: takes('prefab/activity/turnrewardtip'),
  showDailyRechargeTip: takes('prefab/activity/dailyrechargetip'),
  showDailySignTip: takes('prefab/activity/dailysigntip'),
  showSevenLoginTip: takes('prefab/activity/sevenlogintip'),
  showPetGiftTip: takes('prefab/activity/petgiftip'),
  showDiscountsGiftTip: takes('prefab/activity/discountsgifttip'),
  showMonthFundTip: takes('prefab/activity/monthfundtip'),
  showRotatingCardTip: takes('prefab/activity/rotatingcardtip'),
  showRechargeagaintip: takes('prefab/activity/rechargeagaintip'),
  showTokenLotteryTip: takes('prefab/activity/tokenlotterytip'),
  showBlessingTip: takes('prefab/activity/blessingtip'),

  showTowerRewardTip: fills('prefab/tower/towerrewardtip'),
  showTowerRankTip: fills('prefab/tower/towerranktip'),
  showExpeditionChooseBuffTip: opens('prefab/expedition/expeditionchoosebufftip'),
  showExpeditionBuffBagTip: opens('prefab/expedition/expeditionbuffbagtip'),
  showWorldBossRankTip: opens('prefab/worldboss/worldbossranktip'),
  showWorldBossRewardTip: opens('prefab/worldboss/worldbossrewardtip'),
  showGoldBossRankTip: opens('prefab/goldboss/goldbossranktips'),
  showGoldBossRewardTip: opens('prefab/goldboss/goldbossrewardtips'),
  showBountyDispatchTip: takes('prefab/bounty/bountydispatchtip'),
  showBountyChooseTip: takes('prefab/bounty/bountychoosetip'),
  showBountyLevelTip: opens('prefab/bounty/bountyleveltip'),
  showTerritoryProduceTip: opens('prefab/territory/territoryproducetip'),
  showArenaChallengeTip: opens('prefab/arena/arenachallengetip'),
  showArenaRewardTip: fills('prefab/arena/arenarewardtip'),
  showBreakBattleRewardTip: opens('prefab/breakbattle/breakbattlerewardtip'),
  showOnlineBattleRewardTip: opens('prefab/onlinebattle/onlinebattlerewardtip'),
  showOnlineBattleRecordTip: opens('prefab/onlinebattle/onlinebattlerecordtip'),
  showOnlineBattleChallengeTip: opens('prefab/onlinebattle/onlinebattlechallengetip', (_opponent?: unknown) => undefined),
  showOnlineBattleTeamTip: opens('prefab/onlinebattle/onlinebattleteamtip'),
  showOnlineBattleContentTip: fills('prefab/onlinebattle/onlinebattlecontenttip'),

  showRecommendFriend: opens('prefab/friend/friendrecommend'),
  showAddFriend: opens('prefab/friend/friendadd'),
  showPlayerInfo: takes('prefab/friend/friendinfo'),
  showGuildJoinConditionTip: fills('prefab/guild/guildjoinconditiontip'),
  showGuildCopyRank: takes('prefab/guild/guildcopyranktip'),
};
