// How far roles are with what missions ask for. The numbers are mission types; `missiondesc` says what each means.
import type { MissionProgress } from '#net/link/protocol';
import { slots } from '#server/modules/Equip';
import { progress } from '#server/modules/MainLine';
import { heroes } from '#server/modules/Pet';
import { perRole, type Role } from '#server/role';

export const [OPEN, READY, TAKEN] = [0, 1, 2];

type Measure = (role: Role) => number;

/** Requests that were granted to a role, and how often; `newDay` are the days on which its player came. */
const deeds = perRole(() => new Map<string, number>());

const summons = (ten: number) => (ten ? 10 : 1);

/** Those that do something several times, or perhaps nothing. */
const TIMES: Record<string, (...values: number[]) => number> = {
  'MainLine.callSettlement': (_stage, _progress, won) => won,
  'Faqi.gachaPull': (_pool, times) => times,
  'Animal.catch': (times) => times,
  'Recruit.drawJunior': summons,
  'Recruit.drawMedium': summons,
  'Recruit.drawFriend': summons,
  'Recruit.drawSenior': summons,
  'Pet.upgrade': (_hero, times) => times,
  'Pet.bodyGrade': (_element, times) => times,
};

/** Remembers what a role has just done. */
export function noteDeed(role: Role, name: string, values: readonly unknown[] = []): void {
  const times = TIMES[name]?.(...(values as number[])) ?? 1;
  deeds(role).set(name, (deeds(role).get(name) ?? 0) + times);
}

const done =
  (...names: string[]): Measure =>
  (role) =>
    names.reduce((sum, name) => sum + (deeds(role).get(name) ?? 0), 0);

/** What is done again and again. */
const COUNTED: Record<number, Measure> = {
  102: done('MainLine.callSettlement'),
  103: done('Onhook.speedAward'),
  104: done('Onhook.hookAward'),
  105: done('ActivityMission.takeBox'),
  501: done('GodWill.challenge'),
  601: done('Shop.buy', 'Shop.buyAll', 'Player.buyShopItem', 'Recruit.BazaarDraw'),
  702: done('Holy.merge'),
  704: done('Holy.useHoly'),
  801: done('Recruit.drawMedium'),
  802: done('Recruit.drawSenior'),
  804: done('Recruit.drawJunior', 'Recruit.drawMedium', 'Recruit.drawFriend', 'Recruit.drawSenior'),
  805: done('Faqi.gachaPull'),
  806: done('Animal.catch'),
  807: done('Faqi.starUp', 'Faqi.oneClickStarUp'),
  901: (role) => Object.values(slots.of(role)).reduce((sum, { enhance }) => sum + Math.max(0, enhance - 1), 0),
  905: done('Equip.advance'),
  906: done('Equip.star'),
  907: done('Equip.soulUp'),
  908: done('Equip.decompose', 'Item.decomposeItem'),
  909: done('Equip.useEquip'),
  1701: done('newDay'),
  2021: done('GodTask.reward'),
  3002: done('Pet.upgrade', 'Pet.break', 'Pet.through'),
  3003: done('Pet.bodyGrade'),
  3101: done('WuxueEffect1.levelUp'),
  3102: done('WuxueEffect2.levelUp'),
  3103: done('WuxueSkill1.callUnlock'),
  3104: done('WuxueSkill2.unlock'),
  3201: done('Mounts.upgrade'),
  3202: done('Mounts.insight'),
  3203: done('Wing.upgrade'),
  3204: done('Wing.insight'),
  3301: done('Fashion.activeFashion'),
  3401: done('Treasure.active'),
  3501: done('AwardCenter.takeAward', 'AwardCenter.oneTakeAward'),
};

/** What a role has reached; it counts from the first day, whenever a mission begins. */
const REACHED: Record<number, Measure> = {
  1001: (role) => progress(role).last,
  1002: (role) => progress(role).last,
  1005: (role) => role.record.level,
  3001: (role) => Math.max(...Object.values(heroes.of(role)).map(({ level }) => level)),
};

/** How far the role is; `since`: what it had done before a mission of this type began. */
export function missionValue(role: Role, type: number, since = 0): number {
  return REACHED[type]?.(role) ?? COUNTED[type](role) - since;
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

/** What a mission that begins now has to leave out. */
export function doneBefore(role: Role, type: number): number {
  return COUNTED[type]?.(role) ?? 0;
}
