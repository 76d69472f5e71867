import { clientdb } from '#data/tables/clientdb';
import { arenamanager } from '#modes/arena/arenamanager';
import { dailycopymanager } from '#modes/dailycopy/dailycopymanager';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { limitbattlemanager } from '#modes/limitbattle/limitbattlemanager';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { towermanager } from '#modes/tower/towermanager';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { Server } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { type Thumb, upTo } from './thumb';

const { ARENA_BASE, ARENA_ONLINE } = SYS_VIEW_ENUM;

const { BattleTower, BattleDailyCopy, BattleTrialRoad, BattleArena, BattleOnline } = G_BATTLE_TYPE_TAB;
/** In place of what clients send about their battles: the servers calculate them. */
const none = {} as never;

/** A battle that goes by itself. */
const fight = (thumb: Thumb, type: number, tell: () => unknown) =>
  thumb.press(() => Server.Pet.queryTeamAttr(type, {}), tell);

/** Plays all that the market and the trials offer. */
export async function play(thumb: Thumb): Promise<void> {
  for (const part of [towers, copies, road, duels, chases]) await part(thumb);
  await thumb.press(() => Server.Recruit.drawMedium(0));
  for (const { look } of [expeditionmanager.instance, limitbattlemanager.instance]) look.see();
  await thumb.press(() => Server.Expedition.reset());
  await thumb.often(() => [() => Server.Cruise.cruise(1)]);
  await thumb.press(() => Server.Bounty.rewardAll());
  await thumb.press(() => Server.Bounty.dispatchAll());
  await thumb.each(upTo(8), (place) => Server.Territory.lock(place));
  await thumb.press(() => Server.Territory.harvest(0));
}

async function towers(thumb: Thumb): Promise<void> {
  const { instance: known } = towermanager;
  for (const { ID: type } of clientdb.instance.rows('towertype')) {
    const height = () => known.getTowerDB(type).floor;
    for (let before = -1; before < height(); ) {
      before = height();
      await fight(thumb, BattleTower, () => Server.Tower.challenge(before + 1, type, 0, none, none));
    }
    await thumb.each(known.prizesLeft(type), ({ floor }) => Server.Tower.reward(type, floor));
    await thumb.often(() => [() => Server.Tower.sweeps(type, height())]);
  }
}

async function copies(thumb: Thumb): Promise<void> {
  const { instance: known } = dailycopymanager;
  for (const copy of known.sortDailyMapId()) {
    const open = known.getConfigInfoByGroupId(copy).filter((row) => known.isReached(row));
    const next = open.findLast((row) => !known.isPassed(row));
    if (next)
      await fight(thumb, BattleDailyCopy, () => Server.DailyCopy.challenge(next.id, 'battle', 1, 0, none, none));
    const best = open.findLast((row) => known.isPassed(row));
    if (best && known.isChallenge(copy)) await thumb.press(() => Server.DailyCopy.reward(best.id));
  }
}

async function road(thumb: Thumb): Promise<void> {
  const { instance: known } = trialroadmanager;
  for (let before = -1; before !== known.getNewLevel(); ) {
    before = known.getNewLevel();
    const [chapter, stage] = [Math.floor(before / 1000), before % 1000];
    await fight(thumb, BattleTrialRoad, () =>
      Server.ConditionMap.challenge(chapter, stage, 'TrialRoadChallenge', 0, 0, none, none, 1, none),
    );
  }
  for (const { ID } of clientdb.instance.rows('conditionmap')) {
    await thumb.often(() => (known.hasBox(ID) ? [() => Server.ConditionMap.takeAward(ID)] : []));
    const canSweep = () => known.isPassed(ID) && known.getSweepsTimes() > 0;
    await thumb.often(() => (canSweep() ? [() => Server.ConditionMap.sweeps(ID)] : []));
  }
}

async function duels(thumb: Thumb): Promise<void> {
  const { instance: arena } = arenamanager;
  while (systemmanager.instance.isRedPoint(ARENA_BASE)) {
    await thumb.press(() => Server.Arena.getArenaData());
    const { roleID } = arena.getArenaPlayers().at(-1)!;
    await thumb.press(() => Server.Player.queryRoleDetailInfo(roleID));
    await fight(thumb, BattleArena, () => Server.Arena.challenge(roleID, '', 0, 0, none, none));
  }
  const { instance: season } = onlinebattlemanager;
  while (systemmanager.instance.isRedPoint(ARENA_ONLINE)) {
    await thumb.press(() => Server.OnlineBattle.challengeList());
    const { roleID } = season.getChallengeList().at(-1)!;
    await thumb.press(() => Server.OnlineBattle.queryRoleInfo(roleID));
    await fight(thumb, BattleOnline, () => Server.OnlineBattle.challenge(roleID, '', 0, 0, none, none, none));
  }
}

/** Battles in which the player would steer. */
async function chases(thumb: Thumb): Promise<void> {
  await thumb.each(upTo(5), () => Server.GoldBoss.challenge(5, 60));
  for (let fights = 0; fights < 3; fights++) {
    await thumb.press(() => Server.WorldBoss.query());
    await thumb.press(() => Server.WorldBoss.challenge(1, 1000, 0, none, none));
  }
}
