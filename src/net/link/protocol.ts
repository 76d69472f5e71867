// Made from the protocol texts; after a change: npm run types
// biome-ignore-all format: made
// biome-ignore-all lint/suspicious/noExplicitAny: the handler knows its record

interface Sent {
  /** The client from which the server relays the message. */
  CLIENT_ID?: number;
}
interface Data extends Sent {
  data: any;
}

/** What the client may ask, by server module. */
export interface Requests {
  ActivityAchieve: {
    takeAward(actID: number): void;
    updateAchieveLv(): void;
    takeDayAchieve(): void;
  };
  ActivityConfig: object;
  ActivityDaily: {
    queryDailyDB(): void;
    takeVipDailyAward(): void;
    buyVipWeeklyAward(vipLevel: number): void;
    digGoldMine(): void;
    takeGoldMineBox(): void;
    checkNormal(actID: number, choose: number): void;
    dayNormalReward(actID: number, awardID: number): void;
    checkVip(actID: number): void;
    takeHP(): void;
    takeMonthCardAward(actID: number, mcID: number): void;
    buyFund(): void;
    takeFundRebate(actID: number, rebateID: number): void;
    takeFundAward(awardID: number): void;
    useGiftCode(giftCode: string): void;
    takeTopupAward(actID: number): void;
    queryActivityConfig(): void;
    takeLoginGift(actID: number, day: number): void;
    takeTopupOnceAward(actID: number, topupID: number, choose: number): void;
    takeTopupAccuAward(actID: number, topupID: number, choose: number): void;
    takeTopupAccuAwardMultiple(actID: number, topupID: number, chooses: unknown, groups: unknown): void;
    takeTopupOnceGreaterAndTimeAward(actID: number, topupID: number, choose: number): void;
    exchangeObject(actID: number, exchangeID: number, choose: number): void;
    takeJoinTimeAward(actID: number, joinID: number, choose: number): void;
    takePromotionGift(actID: number, promotionID: number): void;
    takeWebGiftCode(actID: number): void;
    setPromotionCode(actID: number, friendCode: number): void;
    takePromotionCodeGift(actID: number, giftID: number): void;
    takeTopupRebate(): void;
    takeUserTimeAward(actID: number, joinID: number, choose: number): void;
    takeRoleLevelLoginGift(actID: number, day: number): void;
    takeIOSFiveStart(actID: number): void;
    takeMonthFundAward(actID: number, slot: number): void;
    takeRoleLevelGift(actID: number, level: number): void;
    takeBountyToken(actID: number, numberID: number): void;
    buyFreeGifts(actID: number, rebateID: number): void;
    takeCostFundRebate(actID: number, rebateID: number): void;
    clickAd(id: number): void;
    takeMonthFund(actID: number, slot: number): void;
    takeTopupAccuSignInReward(actId: number, reward: number, choose: number): void;
    h5Share(actID: number): void;
    h5ShareReward(actID: number): void;
    h5ShareFriendsReward(actID: number): void;
    h5Collector(actID: number): void;
    h5CollectorReward(actID: number): void;
    h5ShareFriends(actID: number): void;
    takeConditionMapFund(actId: number, rewardId: number): void;
    superSaleChoosePet(actID: number, chooseID: number): void;
    dailyOptionalChooseItem(actID: number, chooseList: unknown): void;
    dailyOptionalFreeReward(actID: number): void;
    dailyOptionalScoreReward(actID: number): void;
    openOnlineBox(actId: number): void;
    smashGoldenEgg(actId: number, items: unknown): void;
    slotTurn(actId: number, type: number): void;
    slotGather(actId: number): void;
    fillInBingo(actId: number, pos: unknown, itemId: number): void;
    openBingoBox(actId: number, pos: unknown): void;
    randBingo(actId: number, pos: unknown): void;
    resetBingo(actId: number): void;
    saveOptPack(actId: number, packageId: number, items: unknown): void;
    takeCouponsEnterReward(actId: number, couponsId: number): void;
    takeSerialMission(actId: number, rewardId: number): void;
  };
  ActivityDraw: {
    draw(actID: number, ten: number): void;
    takeScoreReward(actID: number, number: number): void;
    getRank(actID: number): void;
  };
  ActivityFirstRecharge: {
    reward(actID: number, type: number, day: number): void;
    query(): void;
  };
  ActivityHalfMonth: object;
  ActivityLuckCircleTurn: {
    queryLuck(): void;
    draw(type: number, ten: number): void;
    getRank(rankType: number): void;
    getRankAward(): void;
  };
  ActivityMission: {
    takeAward(missionID: number): void;
    takeBox(boxID: number): void;
  };
  ActivityPuzzle: {
    query(actId: number): void;
    changeLock(actId: number, position: number): void;
    spinning(actId: number): void;
    exchange(actId: number): void;
  };
  ActivityRank: object;
  ActivitySeven: {
    progressAward(actID: number, progressID: number): void;
    takeAward(actID: number, sevenID: number, choose: number): void;
    buyHalf(actID: number, sevenID: number): void;
  };
  ActivityTimeMagicClock: object;
  ActivityTurn: {
    turn(actID: number): void;
    reward(actID: number): void;
    query(): void;
  };
  AdReward: {
    callBefore(id: number, extParams: unknown): void;
    callAfter(id: number, extParams: unknown): void;
    callSkip(id: number): void;
    callProgressReward(id: number): void;
  };
  Alliance: {
    create(name: string, symbol: number, condition: number): void;
    info(): void;
    listing(): void;
    search(name: string): void;
    apply(alliance_id: number): void;
    cancel(applyID: number): void;
    applyList(page: number): void;
    join(applyID: number): void;
    reject(applyID: number): void;
    symbol(symbol: number, frame: number): void;
    promote(target_id: number, rank: number): void;
    leave(): void;
    kick(kick_id: number): void;
    disband(): void;
    notice(external_notice: string, internal_notice: string, condition: number): void;
    impeachment(): void;
    transfer(target_id: number): void;
    recordEvent(): void;
    members(): void;
    chargeInfo(): void;
    charge(level: number): void;
    chargeAward(box: number): void;
    leaderBoards(type: number): void;
  };
  Animal: {
    catch(num: number): void;
    upgrade(ID: number): void;
    soul(ID: number, fiveid: number): void;
    onekeySoul(ID: number): void;
    star(ID: number): void;
    active(ID: number): void;
    formation(ID: number, pos: number): void;
    downformation(ID: number, pos: number): void;
    noteCatch(): void;
    times(): void;
  };
  Arena: {
    getRank(): void;
    getArenaData(): void;
    refresh(): void;
    challenge(enemyRoleID: number, challengeName: string, outcome: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
  };
  Artifact: {
    enhance(artifactID: number): void;
    useArtifact(slot : number, artifactID: number): void;
    takeOff(artifactID: number): void;
    decompose(materials: unknown): void;
    lock(lockIDS: unknown): void;
  };
  ArtifactCopy: {
    query(): void;
    challenge(groupID: number, mapID: number, win: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
    guard(groupID: number, mapID: number, petIDS: unknown): void;
    reward(groupID: number): void;
  };
  AwardCenter: {
    getData(): void;
    takeAward(awardID: number): void;
    oneTakeAward(): void;
    cleanAll(): void;
  };
  BattlePet: object;
  BioCopy: object;
  Bounty: {
    query(): void;
    reward(taskId: number): void;
    dispatch(taskId: number, petId: number): void;
    refresh(): void;
    dispatchAll(): void;
    rewardAll(): void;
  };
  BreakBattle: {
    query(): void;
    refresh(): void;
    buyNumber(): void;
    rewardBox(): void;
    challenge(enemyRoleID: number, challengeName: string, outcome: number, checkFP: number, checkList: unknown, checkPetAttr: unknown, enemyDeadCount: number): void;
  };
  Broadcast: object;
  ConditionMap: {
    challenge(mapNum: number, sceneNum: number, source: string, stars: number, checkFP: number, checkList: unknown, checkPetAttr: unknown, extra1: number, extra2: unknown): void;
    sweeps(chapter: number): void;
    takeAward(chapter: number): void;
  };
  Constellation: {
    active(starID: number, objectID: number): void;
  };
  Cruise: {
    query(): void;
    cruise(num: number): void;
    challenge(checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
    randSkill(): void;
    startChallenge(): void;
    callRevive(): void;
  };
  DailyCopy: {
    startChallenge(id: number): void;
    reward(id: number): void;
    challenge(id: number, source: string, win: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
  };
  EliteCopy: object;
  Energy: object;
  Equip: {
    useEquip(equipID: number, slotID: number): void;
    enhance(slotID: number, enhanceNum: number): void;
    oneKeyEnhance(slots: unknown): void;
    advance(equipID: number): void;
    star(slotID: number, itemIdx: number): void;
    soulUp(slotID: number): void;
    decompose(equips: unknown): void;
    lock(equipID: number): void;
    summon(fragmentID: number): void;
    reborn(type: number, equipID: number): void;
    sale(equips: unknown): void;
    takeOff(slotID: number): void;
  };
  ErrorCode: object;
  Expedition: {
    query(): void;
    reset(): void;
    chooseBuff(buffId: number): void;
    refreshBuff(): void;
    challenge(stage: number, battleOrder: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
  };
  Faqi: {
    modifySlot(instrumentId: number, slotNumber: number): void;
    oneClickStarUp(): void;
    starUp(instrumentId: number): void;
    gachaPull(activityId: number, times1: number): void;
    takeNextGuideReward(groupId: number): void;
    pickPlan(planId: number): void;
    takeGachaExtReward(activityId: number, gachaNum: number): void;
  };
  Fashion: {
    activeFashion(fashionId: number): void;
    activeSuit(suitId: number): void;
    fashionStar(fashionId: number, costItem: number): void;
    useFashion(fashionId: number): void;
    takeOff(fashionId: number): void;
  };
  Flop: {
    query(actId: number): void;
    choose(actId: number, item: number, num: number): void;
    next(actId: number): void;
    flop(actId: number, position: number): void;
  };
  Friend: {
    queryFriend(): void;
    queryAskDB(): void;
    askForFriend(targetID: number): void;
    askForFriendEx(nickname: string): void;
    agreeAskFor(targetID: number): void;
    refuseAskFor(targetID: number): void;
    delFriend(friendID: number): void;
    addBlacklist(friendID: number): void;
    delBlacklist(friendID: number): void;
    sendMP(friendID: number): void;
    recvMP(friendArr: readonly unknown[]): void;
    oneKeySendRecv(): void;
    recommend(): void;
  };
  GodTask: {
    reward(godID: number, godLv: number, taskID: number): void;
  };
  GodWill: {
    challenge(lockPetID: number): void;
  };
  GoldBoss: {
    challenge(wave: number, seconds: number): void;
    buyChallengeNum(): void;
    sweeps(): void;
    getRank(): void;
  };
  Guide: {
    save(saveID: number): void;
  };
  GuildFight: {
    query(): void;
    challenge(bossID: number, hurt: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
    sweep(bossID: number): void;
    rankList(bossID: number): void;
    buyNumber(): void;
  };
  Holy: {
    useHoly(slotId: number, socketIndex: number, gemId: number): void;
    takeOff(slotId: number, socketIndex: number): void;
    merge(gemIds: unknown): void;
  };
  Item: {
    openBox(itemID: number, useNum: number, choose: number): void;
    openPackage(itemID: number, useNum: number): void;
    useHPItem(itemID: number, itemCount: number): void;
    useMPItem(itemID: number, itemCount: number): void;
    useWPItem(itemID: number, itemCount: number): void;
    useCPItem(itemID: number, itemCount: number): void;
    composeAwakeItem(itemID: number): void;
    decomposeAwakeItem(itemID: number, itemCount: number): void;
    marks(type: number, itemID: number): void;
    decomposeItem(itemID: number, itemCount: number): void;
    useChooseBox(itemID: number, reward: unknown): void;
  };
  LimitBattle: {
    query(): void;
    challenge(checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
  };
  Login: object;
  Mail: object;
  MainLine: {
    callStart(stageId: number): void;
    callSettlement(mapid: number, pro: number, bossDead: number, killCount: number): void;
    callTakeKnightReward(ID: number): void;
    callModifySetting(setting: unknown): void;
  };
  Mall: object;
  MatchRecruit: {
    callGetFriendList(mapId: number, type: number): void;
    callGetOnlineList(mapId: number, type: number): void;
    callRecruit(mapId: number, type: number, roleIds: readonly unknown[]): void;
    callAnswerRecruit(answer: number, roleId: number): void;
    callUrgeRecruiter(): void;
    callLeaveRecruit(): void;
    callChangeMap(mapId: number): void;
    callModifySetting(setting: unknown): void;
  };
  Mecha: object;
  Mine: object;
  Mounts: {
    upgrade(): void;
    insight(pointIdx: number): void;
  };
  Mystery: {
    query(): void;
    reward(eventID: number): void;
    skip(): void;
  };
  NewbieTask: {
    takeAward(): void;
  };
  NorCopy: object;
  Onhook: {
    hookAward(): void;
    speedAward(): void;
    hookAwardPreview(): void;
  };
  OnlineBattle: {
    query(): void;
    challengeList(): void;
    queryRoleInfo(roleID: number): void;
    justFormation(formationMap: unknown): void;
    record(): void;
    reward(): void;
    enterChallenge(): void;
    challenge(opponentRoleID: number, challengeName: string, result: number, power: number, checkList: unknown, attributeSum: unknown, boutResults: unknown): void;
  };
  Pet: {
    adjustFormation(formation_p: unknown): void;
    joinFormation(formation_p: number, slot: number, petID: number): void;
    upgrade(petID: number, oneKey: number): void;
    break(petID: number): void;
    awake(petID: number, others: unknown): void;
    through(petID: number, others: unknown): void;
    recover(type: number, num: number): void;
    bodyGrade(slotType: number, oneKey: number): void;
    bodyQuench(petID: number, oneKey: number): void;
    lockDestiny(petID: number): void;
    randomDestiny(petID: number, numbers: unknown): void;
    saveDestiny(petID: number, numbers: unknown): void;
    joinWaitForBattle(): void;
    joinAlly(): void;
    leaveAlly(): void;
    cultureRand(): void;
    cultureReplace(): void;
    cultureOneKey(): void;
    potential(petID: number): void;
    summon(stoneID: number): void;
    decompose(type: number, pets: unknown): void;
    sale(): void;
    reborn(type: number, petID: unknown): void;
    allSummon(): void;
    wearAwakeEquip(): void;
    queryTeamAttr(type: number, params: unknown): void;
  };
  Pirate: object;
  Player: {
    enterGame(accountUUID: string, gameServerID: number): void;
    roleCreate(name: string, camp: number, sex: number, deviceCode: string): void;
    modifyRoleName(name: string): void;
    modifyRoleFace(faceID: number): void;
    modifyRoleFrame(frameID: number): void;
    queryRedPoint(): void;
    queryRoleDetailInfo(roleID: number): void;
    getArenaInfo(): void;
    buyHp(): void;
    buyShopItem(itemID: number, count: number): void;
    buyCp(count: number): void;
    callPayDiamond2Diamond(count: number): void;
    callVipDailyReward(item: number): void;
  };
  Rank: {
    getRank(rankType: number): void;
    praise(roleID: number, rankType: number): void;
  };
  Recruit: {
    drawJunior(ten: number): void;
    drawMedium(ten: number): void;
    drawFriend(ten: number): void;
    drawSenior(ten: number, campID: number): void;
    drawItems(ten: number, actID: number): void;
    drawItemsReward(actID: number): void;
    drawTreasure(ten: number): void;
    drawTreasureReward(): void;
    reward(): void;
    BazaarDraw(drawType: number, multi: number): void;
  };
  Report: {
    battleGatherFinished(battleType: number, battleModel: number, mapId: number, battleLevel: number, battleSeconds: number, win: number): void;
  };
  SceneGather: {
    callPlayerSync(message: unknown): void;
    callRandSkill(): void;
    callRevive(): void;
    callQuit(): void;
  };
  ScoreMatch: object;
  Shop: {
    query(shopType: number): void;
    buy(shopType: number, goodsID: number, count: number): void;
    buyAll(shopType: number, list: unknown): void;
    refresh(shopType: number): void;
  };
  SpecialEquip: {
    intensify(heroId: number): void;
    brokenMirror(heroId: number): void;
    awake(heroId: number): void;
    reborn(heroId: number): void;
  };
  Territory: {
    query(): void;
    upgrade(id: number): void;
    lock(id: number): void;
    harvest(id: number): void;
    speed(id: number): void;
    buySpeedNumber(): void;
  };
  TheFame: object;
  ThemeAct: {
    getRank(value0: number): void;
    getGlobalRank(value0: number): void;
    drawLimited(value0: number, value1: number): void;
    takeThemeAward(value0: number, value1: number): void;
  };
  Threesome: {
    callStart(mapId: number): void;
    callSettlement(mapid: number, pro: number, bossDead: number, killCount: number): void;
    callGetLeaderboards(mapId: number): void;
    callGetStateOfReward(mapId: number): void;
    callTakeReward(mapId: number, kind: number): void;
  };
  Title: object;
  Topup: {
    queryOrderID(topupID: number, payplatform: string): void;
    usePaidCurrencyToBuy(topupID: number, actID: number, packageID: number): void;
  };
  Tower: {
    challenge(towerID: number, type: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
    reward(type: number, towerID: number): void;
    sweeps(type: number, towerID: number): void;
    getRank(type: number): void;
    buySweepsCount(): void;
    query(): void;
    justFormation(type: number, formation: unknown): void;
    lastFormationList(type: number, floor: unknown): void;
  };
  Transform: object;
  Treasure: {
    active(id: number): void;
    upgrade(id: number): void;
  };
  Wing: {
    upgrade(): void;
    insight(pointIdx: number): void;
  };
  Wonder: object;
  WorldBoss: {
    query(): void;
    challenge(bossLevel: number, atkValue: number, checkFP: number, checkList: unknown, checkPetAttr: unknown): void;
    getRank(type: number): void;
    buyChallengeNum(): void;
    randSkill(): void;
    callRevive(): void;
  };
  WuxueEffect1: {
    levelUp(artId: number): void;
  };
  WuxueEffect2: {
    levelUp(protoId: number): void;
  };
  WuxueSkill1: {
    levelUp(artId: number): void;
    callUnlock(artId: number): void;
    equip(artId: number, slotIndex0: number): void;
    unequip(slotIndex: number): void;
  };
  WuxueSkill2: {
    unlock(protoId: number): void;
  };
  ZhenFaCopy: {
    query(): void;
    sweeps(groupId: number, difficulty: number): void;
    buySweepsCount(mapId: number): void;
    challenge(checkFP: number, checkList: unknown, checkPetAttr: unknown, groupId: number, difficulty: number): void;
  };
}

/** What the servers tell. */
export interface Messages {
  ActivityAchieve: {
    onSetAchieveDB(message: Data): void;
    onUpdateAchieveDB(message: Data): void;
    onTakeAward(message: Data): void;
    onUpdateAchieveLv(message: Data): void;
    onTakeDayAchieve(message: Data): void;
  };
  ActivityConfig: {
    onSetActivityControlConfig(message: Data): void;
    onSetActivityCaseConfig(message: Data): void;
    onActivityExtraConfig(message: Data): void;
    onSetExtReward(message: Data): void;
    onSetActivityAnywayConfig(message: Data): void;
  };
  ActivityDaily: {
    onSetActivityControlConfig(message: Data): void;
    onUpdateActivityControlConfig(message: Data): void;
    onSetActivityCaseConfig(message: Data): void;
    onUpdateActivityCaseConfig(message: Data): void;
    onActivityExtraConfig(message: Data): void;
    onUpdateActivityExtraConfig(message: Data): void;
    onSetDailyDB(message: Data): void;
    onUpdateDailyDB(message: Data): void;
    onSetExtReward(message: Data): void;
    onUpdateExtReward(message: Data): void;
    onQueryDailyDB(message: Data): void;
    onTakeVipDailyAward(message: Data): void;
    onBuyVipWeeklyAward(message: Data): void;
    onDigGoldMine(message: Data): void;
    onTakeGoldMineBox(message: Data): void;
    onCheckNormal(message: Data): void;
    onDayNormalReward(message: Data): void;
    onCheckVip(message: Data): void;
    onTakeHP(message: Data): void;
    onTakeMonthCardAward(message: Data): void;
    onBuyFund(message: Data): void;
    onTakeFundRebate(message: Data): void;
    onTakeFundAward(message: Data): void;
    onUseGiftCode(message: Data): void;
    onTakeTopupAward(message: Data): void;
    onQueryActivityConfig(message: Data): void;
    onTakeLoginGift(message: Data): void;
    onTakeTopupOnceAward(message: Data): void;
    onTakeTopupAccuAward(message: Data): void;
    onTakeTopupAccuAwardMultiple(message: Data): void;
    onTakeTopupOnceGreaterAndTimeAward(message: Data): void;
    onExchangeObject(message: Data): void;
    onTakeJoinTimeAward(message: Data): void;
    onTakePromotionGift(message: Data): void;
    onTakeWebGiftCode(message: Data): void;
    onSetPromotionCode(message: Data): void;
    onTakePromotionCodeGift(message: Data): void;
    onTakeTopupRebate(message: Data): void;
    onTakeUserTimeAward(message: Data): void;
    onTakeRoleLevelLoginGift(message: Data): void;
    onTakeIOSFiveStart(message: Data): void;
    onTakeMonthFundAward(message: Data): void;
    onTakeRoleLevelGift(message: Data): void;
    onTakeBountyToken(message: Data): void;
    onBuyFreeGifts(message: Data): void;
    onTakeCostFundRebate(message: Data): void;
    onClickAd(message: Data): void;
    onTakeMonthFund(message: Data): void;
    onTakeTopupAccuSignInReward(message: Data): void;
    onH5Share(message: Data): void;
    onH5ShareReward(message: Data): void;
    onH5ShareFriendsReward(message: Data): void;
    onH5Collector(message: Data): void;
    onH5CollectorReward(message: Data): void;
    onH5ShareFriends(message: Sent & { actID: number }): void;
    onTakeConditionMapFund(message: Data): void;
    onSuperSaleChoosePet(message: Data): void;
    onDailyOptionalChooseItem(message: Data): void;
    onDailyOptionalFreeReward(message: Data): void;
    onDailyOptionalScoreReward(message: Data): void;
    onOpenOnlineBox(message: Data): void;
    onSmashGoldenEgg(message: Data): void;
    onOpenBingoBox(message: Data): void;
    onSlotTurn(message: Data): void;
    onSlotGather(message: Data): void;
    onFillInBingo(message: Data): void;
    onRandBingo(message: Data): void;
    onResetBingo(message: Data): void;
    onSaveOptPack(message: Data): void;
    onTakeCouponsEnterReward(message: Data): void;
    onTakeSerialMission(message: Data): void;
  };
  ActivityDraw: {
    onDrawDropData(message: Data): void;
    onTakeScoreReward(message: Data): void;
    onGetRank(message: Data): void;
  };
  ActivityFirstRecharge: {
    onSetFirstRechargeDB(message: Data): void;
    onUpdateFirstRechargeDB(message: Data): void;
    onReward(message: Data): void;
    onQuery(message: Data): void;
  };
  ActivityHalfMonth: {
    onSetHalfMonthDB(message: Data): void;
    onUpdateHalfMonthDB(message: Data): void;
  };
  ActivityLuckCircleTurn: {
    onSetTurntableConfig(message: Data): void;
    onUpdateTurntableConfig(message: Data): void;
    onSetTurntablePositionConfig(message: Data): void;
    onUpdateTurntablePositionConfig(message: Data): void;
    onQueryLuck(message: Data): void;
    onDraw(message: Data): void;
    onGetRank(message: Data): void;
    onGetRankAward(message: Data): void;
  };
  ActivityMission: {
    onSetMissionDB(message: Data): void;
    onUpdateMissionDB(message: Data): void;
    onTakeAward(message: Data): void;
    onTakeBox(message: Data): void;
  };
  ActivityPuzzle: {
    onQuery(message: Data): void;
    onUpdate(message: Data): void;
    onExchange(message: Data): void;
    onChangeLock(message: Data): void;
  };
  ActivityRank: {
    onGetPowerRank(message: Data): void;
    onTakePowerRankAward(message: Data): void;
    onGetTopupRank(message: Data): void;
    onTakeTopupRankAward(message: Data): void;
    onGetLevelRank(message: Data): void;
    onTakeLevelRankAward(message: Data): void;
  };
  ActivitySeven: {
    onSetSevenDB(message: Data): void;
    onUpdateSevenDB(message: Data): void;
    onQuerySevenDB(message: Data): void;
    onTakeAward(message: Data): void;
    onBuyHalf(message: Data): void;
    onProgressAward(message: Data): void;
  };
  ActivityTimeMagicClock: object;
  ActivityTurn: {
    onSetTurnDB(message: Data): void;
    onUpdateTurnDB(message: Data): void;
    onTurn(message: Data): void;
    onReward(message: Data): void;
    onQuery(message: Data): void;
  };
  AdReward: {
    onLoad(message: Data): void;
    onUpdate(message: Data): void;
    onBefore(message: Data): void;
    onAfter(message: Data): void;
    onSkip(message: Data): void;
    onProgressReward(message: Data): void;
  };
  Alliance: {
    onSetAllianceDB(message: Data): void;
    onUpdateAllianceDB(message: Data): void;
    onSetMemberDB(message: Data): void;
    onUpdateMemberDB(message: Data): void;
    onSetCityDB(message: Data): void;
    onUpdateCityDB(message: Data): void;
    onCreate(message: Data): void;
    onInfo(message: Data): void;
    onListing(message: Data): void;
    onSearch(message: Data): void;
    onApply(message: Data): void;
    onCancel(message: Data): void;
    onApplyList(message: Data): void;
    onJoin(message: Data): void;
    onReject(message: Data): void;
    onSymbol(message: Data): void;
    onPromote(message: Data): void;
    onLeave(message: Data): void;
    onKick(message: Data): void;
    onDisband(message: Data): void;
    onNotice(message: Data): void;
    onImpeachment(message: Data): void;
    onTransfer(message: Data): void;
    onRecordEvent(message: Data): void;
    onMembers(message: Data): void;
    onChargeInfo(message: Data): void;
    onCharge(message: Data): void;
    onChargeAward(message: Data): void;
    onLeaderBoards(message: Data): void;
  };
  Animal: {
    onSetAnimalDB(message: Data): void;
    onUpdateAnimalDB(message: Data): void;
    onCatch(message: Data): void;
    onUpgrade(message: Data): void;
    onSoul(message: Data): void;
    onOnekeySoul(message: Data): void;
    onStar(message: Data): void;
    onActive(message: Data): void;
    onFormation(message: Data): void;
    onDownFormation(message: Data): void;
    onNoteCatch(message: Data): void;
    onTimes(message: Data): void;
  };
  Arena: {
    onGetArenaData(message: Data): void;
    onRefresh(message: Data): void;
    onGetRank(message: Data): void;
    onChallenge(message: Data): void;
    onMopup(message: Data): void;
  };
  Artifact: {
    onSetArtifactDB(message: Data): void;
    onUpdateArtifactDB(message: Data): void;
    onDelArtifactDB(message: Data): void;
    onEnhance(message: Data): void;
    onUseArtifact(message: Data): void;
    onTakeOff(message: Data): void;
    onDecompose(message: Data): void;
    onLock(message: Data): void;
  };
  ArtifactCopy: {
    onSetArtifactCopyDB(message: Data): void;
    onUpdateArtifactCopyDB(message: Data): void;
    onQuery(message: Data): void;
    onChallenge(message: Data): void;
    onGuard(message: Data): void;
    onReward(message: Data): void;
  };
  AwardCenter: {
    onGetData(message: Data): void;
    onTakeAward(message: Data): void;
    onOneTakeAward(message: Data): void;
  };
  BattlePet: {
    onSetBattlePetDB(message: Data): void;
    onSetFragmentDB(message: Data): void;
    onSetBattlePetAlbumDB(message: Data): void;
    onUpdateBattlePetDB(message: Data): void;
    onUpdateFragmentDB(message: Data): void;
    onDelBattlePet(message: Sent & { id: number }): void;
    onDelFragment(message: Sent & { id: number }): void;
    onUpdateBattlePetAlbumDB(message: Data): void;
  };
  BioCopy: {
    onSetBioDB(message: Data): void;
    onUpdateBioDB(message: Data): void;
  };
  Bounty: {
    onQuery(message: Data): void;
    onUpdateBountyDB(message: Data): void;
    onReward(message: Data): void;
    onDispatch(message: Data): void;
    onRewardAll(message: Data): void;
    onDispatchAll(message: Data): void;
    onRefresh(message: Data): void;
  };
  BreakBattle: {
    onSetBreakBattleDB(message: Data): void;
    onUpdateBreakBattleDB(message: Data): void;
    onQuery(message: Data): void;
    onRefresh(message: Data): void;
    onChallenge(message: Data): void;
    onRewardBox(message: Data): void;
    onBuyNumber(message: Data): void;
  };
  Broadcast: {
    onGetMsg(message: Data): void;
  };
  ConditionMap: {
    onSetConditionMapDB(message: Data): void;
    onUpdateChapterDB(message: Data): void;
    onUpdateProgressDB(message: Data): void;
    onUpdateSweepsDB(message: Data): void;
    onUpdateStarDB(message: Data): void;
    onTakeAward(message: Data): void;
    onChallenge(message: Data): void;
  };
  Constellation: {
    onSetStarDB(message: Data): void;
    onUpdateStarDB(message: Data): void;
    onActive(message: Data): void;
  };
  Cruise: {
    onSetCruiseDB(message: Data): void;
    onUpdateCruiseDB(message: Data): void;
    onQuery(message: Data): void;
    onCruise(message: Data): void;
    onChallenge(message: Data): void;
    onRandSkill(message: Data): void;
    onStartChallenge(message: Data): void;
    onRevive(message: Data): void;
  };
  DailyCopy: {
    onSetDailyCopyDB(message: Data): void;
    onUpdateDailyCopyDB(message: Data): void;
    onStartChallenge(message: Data): void;
    onChallenge(message: Data): void;
    onReward(message: Data): void;
    onBuy(message: Data): void;
  };
  EliteCopy: {
    onSetEliteMapDB(message: Data): void;
    onUpdateEliteMapDB(message: Data): void;
  };
  Energy: {
    onSetEnergyInfo(message: Data): void;
    onUpdateEnergyInfo(message: Data): void;
  };
  Equip: {
    onSetEquipSlotDB(message: Data): void;
    onUpdateEquipSlotDB(message: Data): void;
    onSetEquipDB(message: Data): void;
    onUpdateEquipDB(message: Data): void;
    onDelEquip(message: Data): void;
    onSetStoneDB(message: Data): void;
    onUpdateStoneDB(message: Data): void;
    onDelStone(message: Data): void;
    onUseEquip(message: Data): void;
    onEnhance(message: Data): void;
    onOneKeyEnhance(message: Data): void;
    onAdvance(message: Data): void;
    onStar(message: Data): void;
    onSoulUp(message: Data): void;
    onSetFragmentDB(message: Data): void;
    onUpdateFragmentDB(message: Data): void;
    onDelFragment(message: Sent & { id: number }): void;
    onTakeOff(message: Data): void;
    onSummon(message: Data): void;
    onReborn(message: Data): void;
    onDecompose(message: Data): void;
    onLock(message: Data): void;
    onSale(message: Data): void;
  };
  ErrorCode: {
    onErrorCode(message: Sent & { code: string }): void;
  };
  Expedition: {
    onSetExpeditionDB(message: Data): void;
    onUpdateExpeditionDB(message: Data): void;
    onQuery(message: Data): void;
    onChooseBuff(message: Data): void;
    onChallenge(message: Data): void;
    onRefreshBuff(message: Data): void;
    onReset(message: Data): void;
  };
  Faqi: {
    onLoad(message: Data): void;
    onUpdate(message: Data): void;
    onStarUpSucc(message: Data): void;
    onTakeNextGuideReward(message: Data): void;
    onGachaPull(message: Data): void;
    onTakeGachaExtReward(message: Data): void;
  };
  Fashion: {
    onSetFashionDB(message: Data): void;
    onSetFashionSuitDB(message: Data): void;
    onUpdateFashionDB(message: Data): void;
    onUpdateFashionSuitDB(message: Data): void;
    onActiveFashion(message: Data): void;
    onActiveSuit(message: Data): void;
    onFashionStar(message: Data): void;
    onUseFashion(message: Data): void;
    onTakeOff(message: Data): void;
  };
  Flop: {
    onQuery(message: Data): void;
    onChoose(message: Data): void;
    onNext(message: Data): void;
    onFlop(message: Data): void;
  };
  Friend: {
    onQueryFriend(message: Data): void;
    onQueryAskDB(message: Data): void;
    onAskForFriend(message: Data): void;
    onAskForFriendEx(message: Data): void;
    onAgreeAskFor(message: Data): void;
    onRefuseAskFor(message: Data): void;
    onDelFriend(message: Data): void;
    onAddBlacklist(message: Data): void;
    onDelBlacklist(message: Data): void;
    onSendMP(message: Data): void;
    onRecvMP(message: Data): void;
    onOneKeySendRecv(message: Data): void;
    onRecommend(message: Data): void;
  };
  GodTask: {
    onSetGodTaskDB(message: Data): void;
    onUpdateGodTaskDB(message: Data): void;
    onReward(message: Data): void;
  };
  GodWill: {
    onQuery(message: Data): void;
    onChallenge(message: Data): void;
  };
  GoldBoss: {
    onQuery(message: Data): void;
    onSetGoldBoss(message: Data): void;
    onUpdateGoldBoss(message: Data): void;
    onGetRank(message: Data): void;
    onBuyChallengeNum(message: Data): void;
    onSweeps(message: Data): void;
    onChallenge(message: Data): void;
  };
  Guide: {
    onSetGuide(message: Data): void;
    onSave(message: Data): void;
  };
  GuildFight: {
    onSetAllianceFightDB(message: Data): void;
    onUpdateAllianceFightDB(message: Data): void;
    onQuery(message: Data): void;
    onChallenge(message: Data): void;
    onSweep(message: Data): void;
    onRankList(message: Data): void;
    onBuyNumber(message: Data): void;
  };
  Holy: {
    onSetHolyDB(message: Data): void;
    onUpdateHolyDB(message: Data): void;
    onDelHolyDB(message: Data): void;
    onMerge(message: Data): void;
    onUseHoly(message: Data): void;
    onTakeOff(message: Data): void;
    onSetFragmentDB(message: Data): void;
    onUpdateFragmentDB(message: Data): void;
    onDelFragment(message: Data): void;
  };
  Item: {
    onSetItemDB(message: Data): void;
    onUpdateItemDB(message: Data): void;
    onDelItem(message: Data): void;
    onSetAwakeItemDB(message: Data): void;
    onUpdateAwakeItemDB(message: Data): void;
    onDelAwakeItem(message: Sent & { id: number }): void;
    onSetMarks(message: Data): void;
    onUpdateMarks(message: Data): void;
    onOpenBox(message: Data): void;
    onOpenPackage(message: Data): void;
    onUseHPItem(message: Data): void;
    onUseMPItem(message: Data): void;
    onUseWPItem(message: Data): void;
    onUseCPItem(message: Data): void;
    onComposeAwakeItem(message: Data): void;
    onDecomposeAwakeItem(message: Data): void;
    onMarks(message: Data): void;
    onDecomposeItem(message: Data): void;
    onUseChooseBox(message: Data): void;
  };
  LimitBattle: {
    onSetLimitBattleDB(message: Data): void;
    onUpdateLimitBattleDB(message: Data): void;
    onQuery(message: Data): void;
    onChallenge(message: Data): void;
  };
  Login: {
    onLoginGameServer(message: Sent & {  }): void;
  };
  Mail: object;
  MainLine: {
    onLoad(message: Data): void;
    onUpdate(message: Data): void;
    onStart(message: Data): void;
    onSettlement(message: Data): void;
    onTakeKnightReward(message: Data): void;
    onModifySetting(message: Data): void;
    onRevive(message: Data): void;
  };
  Mall: {
    onGetMallData(message: Data): void;
    onBuyObject(message: Data): void;
    onBuyVipPackage(message: Data): void;
  };
  MatchRecruit: {
    onLoad(message: Data): void;
    onGetOnlineList(message: Data): void;
    onGetFriendList(message: Data): void;
    onRecruit(message: Data): void;
    onBeRecruited(message: Data): void;
    onAnswerRecruit(message: Data): void;
    onUrgeRecruiter(message: Data): void;
    onLeaveRecruit(message: Data): void;
    onChangeMap(message: Data): void;
    onModifySetting(message: Data): void;
  };
  Mecha: {
    onSetMechaDB(message: Data): void;
    onUpdateMechaDB(message: Data): void;
  };
  Mine: object;
  Mounts: {
    onSetMountsDB(message: Data): void;
    onUpdateMountsDB(message: Data): void;
    onUpgrade(message: Data): void;
    onInsight(message: Data): void;
  };
  Mystery: {
    onSetMysteryDB(message: Data): void;
    onUpdateMysteryDB(message: Data): void;
    onQuery(message: Data): void;
    onReward(message: Data): void;
    onSkip(message: Data): void;
  };
  NewbieTask: {
    onSetNewbieTaskDB(message: Data): void;
    onUpdateNewbieTaskDB(message: Data): void;
    onTakeAward(message: Data): void;
  };
  NorCopy: {
    onSetMapDB(message: Data): void;
    onUpdateMapDB(message: Data): void;
    onChallenge(message: Data): void;
    onTakeSceneBox(message: Data): void;
  };
  Onhook: {
    onSyncHookDB(message: Data): void;
    onHookAward(message: Data): void;
    onBoxAward(message: Data): void;
    onSpeedAward(message: Data): void;
    onHookAwardPreview(message: Data): void;
  };
  OnlineBattle: {
    onSetOnlineBattleDB(message: Data): void;
    onUpdateOnlineBattleDB(message: Data): void;
    onQuery(message: Data): void;
    onChallengeList(message: Data): void;
    onQueryRoleInfo(message: Data): void;
    onChallenge(message: Data): void;
    onReward(message: Data): void;
    onGetRank(message: Data): void;
    onRecord(message: Data): void;
    onSetFormation(message: Data): void;
    onQueryFormation(message: Data): void;
    onJustFormation(message: Data): void;
    onEnterChallenge(message: Data): void;
  };
  Pet: {
    onSetPetDB(message: Data): void;
    onUpdatePetDB(message: Data): void;
    onDelPet(message: Sent & { id: number }): void;
    onSetFragmentDB(message: Data): void;
    onUpdateFragmentDB(message: Data): void;
    onDelFragment(message: Sent & { id: number }): void;
    onSetAlbumDB(message: Data): void;
    onUpdateAlbumDB(message: Data): void;
    onAdjustFormation(message: Data): void;
    onJoinFormation(message: Data): void;
    onJoinWaitForBattle(message: Data): void;
    onJoinAlly(message: Data): void;
    onLeaveAlly(message: Data): void;
    onUpgrade(message: Data): void;
    onBreak(message: Data): void;
    onThrough(message: Data): void;
    onBodyGrade(message: Data): void;
    onBodyQuench(message: Data): void;
    onRecover(message: Data): void;
    onCultureRand(message: Data): void;
    onCultureReplace(message: Data): void;
    onCultureOneKey(message: Data): void;
    onPotential(message: Data): void;
    onAwake(message: Data): void;
    onLockDestiny(message: Data): void;
    onRandomDestiny(message: Data): void;
    onSaveDestiny(message: Data): void;
    onSummon(message: Data): void;
    onDecompose(message: Data): void;
    onSale(message: Data): void;
    onReborn(message: Data): void;
    onAllSummon(message: Data): void;
    onWearAwakeEquip(message: Data): void;
    onQueryTeamAttr(message: Data): void;
  };
  Pirate: object;
  Player: {
    onRoleCreate(message: Data): void;
    onSetRoleDB(message: Data): void;
    onUpdateRoleDB(message: Data): void;
    onRedPoint(message: Data): void;
    onSetVipDB(message: Data): void;
    onUpdateVipDB(message: Data): void;
    onQueryRoleDetailInfo(message: Data): void;
    onModifyRoleFace(message: Data): void;
    onSetFrameDB(message: Data): void;
    onUpdateFrameDB(message: Data): void;
    onModifyRoleFrame(message: Data): void;
    onModifyRoleName(message: Data): void;
    onGetArenaInfo(message: Data): void;
    onBuyHp(message: Data): void;
    onBuyShopItem(message: Data): void;
    onPayDiamond2Diamond(message: Data): void;
    onBuyCp(message: Data): void;
  };
  Rank: {
    onGetRank(message: Data): void;
    onPraise(message: Data): void;
    onSetRankNotice(message: Data): void;
  };
  Recruit: {
    onSetDrawDB(message: Data): void;
    onUpdateDrawDB(message: Data): void;
    onDrawJunior(message: Data): void;
    onDrawMedium(message: Data): void;
    onDrawFriend(message: Data): void;
    onDrawSenior(message: Data): void;
    onDrawItems(message: Data): void;
    onDrawTreasure(message: Data): void;
    onGetDrawData(message: Data): void;
    onReward(message: Data): void;
    onDrawItemsReward(message: Data): void;
    onDrawTreasureReward(message: Data): void;
    onBazaarDraw(message: Data): void;
  };
  Report: object;
  SceneGather: {
    onEnter(message: Data): void;
    onQuit(message: Data): void;
    onRandSkill(message: Data): void;
    onPlayerSync(message: Data): void;
    onTimeSync(message: Data): void;
    onRevive(message: Data): void;
  };
  ScoreMatch: object;
  Shop: {
    onQuery(message: Data): void;
    onBuy(message: Data): void;
    onBuyAll(message: Data): void;
    onRefresh(message: Data): void;
  };
  SpecialEquip: {
    setSpecialEquipDB(message: Data): void;
    updateSpecialEquipDB(message: Data): void;
    delSpecialEquipDB(message: Data): void;
    onIntensify(message: Data): void;
    onBrokenMirror(message: Data): void;
    onAwake(message: Data): void;
    onReborn(message: Data): void;
  };
  Territory: {
    onSetTerritoryDB(message: Data): void;
    onUpdateTerritoryDB(message: Data): void;
    onQuery(message: Data): void;
    onUpgrade(message: Data): void;
    onLock(message: Data): void;
    onHarvest(message: Data): void;
    onSpeed(message: Data): void;
    onBuySpeedNumber(message: Data): void;
  };
  TheFame: {
    onSetTheFameDB(message: Data): void;
    onUpdateTheFameDB(message: Data): void;
  };
  ThemeAct: {
    onGetRank(message: Data): void;
    onGetGlobalRank(message: Data): void;
    onDrawLimited(message: Data): void;
    onTakeThemeAward(message: Data): void;
  };
  Threesome: {
    onLoad(message: Data): void;
    onUpdate(message: Data): void;
    onStart(message: Data): void;
    onSettlement(message: Data): void;
    onGetLeaderboards(message: Data): void;
    onUpdateLeaderboards(message: Data): void;
    onGetStateOfReward(message: Data): void;
    onUpdateStateOfReward(message: Data): void;
    onTakeReward(message: Data): void;
    onRevive(message: Data): void;
  };
  Title: {
    onSetTitleDB(message: Data): void;
    onUpdateTitleDB(message: Data): void;
  };
  Topup: {
    onQueryOrderID(message: Data): void;
    onQueryTopup(message: Data): void;
    onUseVouchersToBuy(message: Data): void;
    onUsePaidCurrencyToBuy(message: Data): void;
    onWxPullCharge(message: Data): void;
    onItemBuy(message: Data): void;
  };
  Tower: {
    onSetTowerDB(message: Data): void;
    onUpdateTowerDB(message: Data): void;
    onChallenge(message: Data): void;
    onReward(message: Data): void;
    onSweeps(message: Data): void;
    onGetRank(message: Data): void;
    onBuySweepsCount(message: Data): void;
    onQuery(message: Data): void;
    onJustFormation(message: Data): void;
    onLastFormationList(message: Data): void;
  };
  Transform: object;
  Treasure: {
    onSetTreasureDB(message: Data): void;
    onUpdateTreasureDB(message: Data): void;
    onSetFragmentDB(message: Data): void;
    onUpdateFragmentDB(message: Data): void;
    onDelFragment(message: Sent & { id: number }): void;
    onActive(message: Data): void;
    onUpgrade(message: Data): void;
  };
  Wing: {
    onSetWingDB(message: Data): void;
    onUpdateWingDB(message: Data): void;
    onUpgrade(message: Data): void;
    onInsight(message: Data): void;
  };
  Wonder: object;
  WorldBoss: {
    onQuery(message: Data): void;
    onChallenge(message: Data): void;
    onGetRank(message: Data): void;
    onBuyChallengeNum(message: Data): void;
    onRandSkill(message: Data): void;
    onRevive(message: Data): void;
  };
  WuxueEffect1: {
    onLoad(message: Data): void;
    onUpdate(message: Data): void;
    onLevelUp(message: Data): void;
  };
  WuxueEffect2: {
    onLoad(message: Data): void;
    onUpdate(message: Data): void;
    onLevelUp(message: Data): void;
  };
  WuxueSkill1: {
    onLoad(message: Data): void;
    onUpdate(message: Data): void;
    onLevelUp(message: Data): void;
    onEquip(message: Data): void;
    onUnequip(message: Data): void;
    onUnlock(message: Data): void;
  };
  WuxueSkill2: {
    onLoad(message: Data): void;
    onUpdate(message: Data): void;
    onUnlock(message: Data): void;
  };
  ZhenFaCopy: {
    onSetCopyDB(message: Data): void;
    onUpdateCopyDB(message: Data): void;
    onChallenge(message: Data): void;
    onSweeps(message: Data): void;
    onBuySweepsCount(message: Data): void;
    onQuery(message: Data): void;
  };
}
