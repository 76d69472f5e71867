// Rooms: players who go into a battle together. Their leader has called the others.
import type { RecruitAnswer } from '#net/link/protocol';
import { later } from '#server/base/agenda';
import { assure } from '#server/base/answers';
import type { Role } from '#server/base/role';
import { isBusy } from '#server/battles/battles';
import { withdrawCalls } from '#server/battles/calls';
import { mayCome, placesOf } from '#server/battles/threesome';
import { roleDetail } from '#server/player/roledetail';

export interface Room {
  /** A stage of the main line for two, or a level for three, which has a higher id. */
  readonly mapId: number;
  /** The leader first. */
  readonly members: readonly Role[];
}

export const isFull = ({ mapId, members }: Room): boolean => members.length >= placesOf(mapId);

const rooms = new WeakMap<Role, Room>();
export const roomOf = (role: Role): Room | undefined => rooms.get(role);

/** Saves a room and tells all its members who is in it. */
function form(room: Room): void {
  for (const role of room.members) rooms.set(role, room);
  for (const role of room.members) tellRoom(role);
  if (isFull(room)) withdrawCalls(room.members[0]);
}

/** Tells a role who is with it, if anybody is. */
export function tellRoom(role: Role): void {
  const room = roomOf(role);
  if (!room) return;
  const details = new Map(room.members.map((one) => [one, roleDetail(one)]));
  const others = room.members.filter((one) => one !== role);
  // The servers' own people may go wherever the role may.
  const reached = others.map((one) => details.get(one.comrade ? role : one)!.baseInfo.mapMaxID ?? 0);
  const answer: RecruitAnswer = {
    recruiter: room.members[0].record.roleID,
    roleInfo: Object.fromEntries([...details].map(([one, detail]) => [one.record.roleID, detail])),
    mapId: room.mapId,
    mainLine: { last: Math.min(...reached) },
    agree: 1,
  };
  assure(role, 'MatchRecruit', 'onAnswerRecruit', answer);
}

/** Adds a role to the leader's room. False: he has chosen another stage, or the room is full. */
export function join(leader: Role, role: Role, mapId: number): boolean {
  const room = roomOf(leader) ?? { mapId, members: [leader] };
  if (room.members[0] !== leader || room.mapId !== mapId || isFull(room) || room.members.includes(role)) return false;
  leave(role);
  form({ mapId, members: [...room.members, role] });
  return true;
}

/** Tells a role that it is in no room any more; `isLate`: because the others have begun without it. */
export function tellAlone(role: Role, isLate = false): void {
  assure(role, 'MatchRecruit', 'onLeaveRecruit', isLate ? { isLate: 1 } : {});
}

function dissolve({ members }: Room): void {
  for (const one of members) {
    rooms.delete(one);
    tellAlone(one);
  }
}

/** Ends the role's calls and takes it out of its room. A room that its leader leaves is closed. */
export function leave(role: Role): void {
  withdrawCalls(role);
  const room = roomOf(role);
  if (!room) return;
  const members = room.members.filter((one) => one !== role);
  rooms.delete(role);
  if (role === room.members[0] || members.length < 2) dissolve({ ...room, members });
  else form({ ...room, members });
}

/** The same for a role that hasn't asked for it: it is told. */
function putOut(role: Role): void {
  if (roomOf(role)) tellAlone(role);
  leave(role);
}

/** Seconds that a room waits for a player without a link; he may be inviting somebody in another app. */
const PATIENCE = 180;
const absences = new WeakMap<Role, () => void>();

export function fallAway(role: Role): void {
  absences.get(role)?.();
  absences.set(
    role,
    later(role.world, PATIENCE, () => role.link || putOut(role)),
  );
}

/** Tells the others in the room that he would like to begin. */
export function urge(role: Role): void {
  const told = { roleId: role.record.roleID };
  for (const one of roomOf(role)?.members ?? []) if (one !== role) assure(one, 'MatchRecruit', 'onUrgeRecruiter', told);
}

/** The leader has chosen another stage. */
export function move(room: Room, mapId: number): void {
  for (const one of room.members) {
    rooms.set(one, { ...room, mapId });
    assure(one, 'MatchRecruit', 'onChangeMap', { mapId });
  }
}

/** Whether it can begin a battle now: its client is there, and fights nowhere else. */
export const isReady = (role: Role): boolean => !!role.comrade || (!!role.link && !role.isLoading && !isBusy(role));

/**
 * A role begins a battle, and its room ends. If it was the leader, the others come along, except those who are in
 * another battle or may not go there. Returns all who begin.
 */
export function setOut(role: Role, mapId: number): readonly Role[] {
  const room = roomOf(role);
  if (room?.members[0] !== role || placesOf(mapId) !== placesOf(room.mapId)) {
    putOut(role);
    return [role];
  }
  withdrawCalls(role);
  const members = room.members.filter((one) => one === role || (!isBusy(one) && mayCome(one, mapId)));
  for (const one of room.members) {
    rooms.delete(one);
    if (!members.includes(one)) tellAlone(one, true);
  }
  if (members.length === 1) tellAlone(role);
  return members;
}
