// How far roles are with missions. The numbers are mission types; the table `missiondesc` explains them.
import { OPEN, READY, TAKEN } from '#data/goalstate';
import type { MissionProgress } from '#net/link/protocol';
import { type Deed, timesDone } from '#server/base/happenings';
import type { Role } from '#server/base/role';
import { listed } from '#server/base/rules';
import { height } from '#server/battles/tower';
import { protagonist } from '#server/heroes/heroes';
import { progress } from '#server/player/mainline';

type Measure = (role: Role) => number;

/** Types that count deeds. */
const COUNTED: Record<number, readonly Deed[]> = {
  102: ['victory'],
  103: ['Onhook.speedAward'],
  104: ['Onhook.hookAward'],
  105: ['ActivityMission.takeBox'],
  106: ['Item.openBox', 'Item.useChooseBox'],
  302: ['Tower.sweeps'],
  501: ['GodWill.challenge'],
  601: ['Shop.buy', 'Shop.buyAll', 'Player.buyShopItem', 'Recruit.BazaarDraw'],
  701: ['journey'],
  702: ['Holy.merge'],
  704: ['Holy.useHoly'],
  801: ['medium summons'],
  802: ['senior summons'],
  804: ['junior summons', 'medium summons', 'friend summons', 'senior summons'],
  805: ['instrument draw'],
  806: ['catch'],
  807: ['Faqi.starUp', 'Faqi.oneClickStarUp'],
  808: ['Animal.upgrade'],
  901: ['enhancement'],
  905: ['Equip.advance'],
  906: ['Equip.star'],
  907: ['Equip.soulUp'],
  908: ['Equip.decompose', 'Item.decomposeItem'],
  909: ['Equip.useEquip'],
  1201: ['WorldBoss.challenge'],
  1401: ['Expedition.challenge'],
  1701: ['day of play'],
  2021: ['GodTask.reward'],
  3002: ['cultivation', 'Pet.break', 'Pet.through'],
  3003: ['refinement'],
  3101: ['WuxueEffect1.levelUp'],
  3102: ['WuxueEffect2.levelUp'],
  3103: ['WuxueSkill1.callUnlock'],
  3104: ['WuxueSkill2.unlock'],
  3201: ['Mounts.upgrade'],
  3202: ['Mounts.insight'],
  3203: ['Wing.upgrade'],
  3204: ['Wing.insight'],
  3301: ['Fashion.activeFashion'],
  3302: ['Fashion.fashionStar'],
  3401: ['Treasure.active'],
  3501: ['AwardCenter.takeAward', 'AwardCenter.oneTakeAward'],
};

/** Types that measure what a role has reached, also before the mission began. */
const REACHED: Record<number, Measure> = {
  301: height,
  1001: (role) => progress(role).last,
  1002: (role) => progress(role).last,
  1005: (role) => role.record.level,
  3001: (role) => protagonist(role)[1].level,
};

/** How far the role is; `since`: what it had done before a mission of this type began. */
export function missionValue(role: Role, type: number, since = 0): number {
  return REACHED[type]?.(role) ?? timesDone(role, COUNTED[type]) - since;
}

/** How far a role is with a mission, and its state; `s`: 0 open, 1 the reward waits, 2 taken. */
export function missionProgress(
  role: Role,
  { condType, condParam: [goal] }: { condType: number; condParam: readonly number[] },
  isTaken: boolean,
  since = 0,
): MissionProgress {
  const v = Math.min(missionValue(role, condType, since), goal);
  return { v, s: isTaken ? TAKEN : v >= goal ? READY : OPEN };
}

/** What a role has done already: a mission that begins now doesn't count it. */
export function doneBefore(role: Role, type: number): number {
  return timesDone(role, COUNTED[type] ?? []);
}

/** Whether a mission of this type counts such a deed. */
export function isCounted(type: number, deed: Deed): boolean {
  return COUNTED[type]?.includes(deed) ?? false;
}

export const awardOf = ({ awardObjID, awardObjNum }: { awardObjID: number[]; awardObjNum: number[] }) =>
  listed(awardObjID, awardObjNum);
