// Battles of several players: each client runs its own, and the servers send what its hero does to the others.
import { isSyncMessage } from '#battle/team/syncmessage';
import type { GatherRecord, SyncMessage } from '#net/link/protocol';
import { later } from '#server/base/agenda';
import { assure, isHeard, recall } from '#server/base/answers';
import { messageData } from '#server/base/protocol';
import type { Comrade, Goods, Role } from '#server/base/role';
import { setting } from '#server/base/tables';
import { anySeed, begin, isFighting, leave } from '#server/battles/battles';
import { roomOf, setOut, tellAlone } from '#server/battles/rooms';
import { progress } from '#server/player/mainline';
import { roleDetail } from '#server/player/roledetail';
import { strength } from '#server/player/strength';

type Module = 'MainLine' | 'Threesome';

interface Team {
  readonly module: Module;
  readonly type: number;
  readonly members: readonly Role[];
  /** The servers' own people among them. */
  readonly comrades: readonly Comrade[];
  /** What the clients got when it began. */
  readonly start: GatherRecord;
}

const teams = new WeakMap<Role, Team>();

/** Seconds between two steps of the servers' own people. */
const STEP = 0.1;
/** Seconds after which the others notice that a link is down. */
const SILENCE = 1;
/** Seconds in which members may still follow, if their link was down or their app was starting when it began. */
const LATE = 15;
/** A teammate counts as weaker below this share of the player's fight point. */
const WEAKER = 0.9;

/**
 * Begins a battle for the leader of a room, who pays, and for those with him. Returns what his client needs; the
 * others' clients are sent the same.
 */
export function beginTogether(
  leader: Role,
  module: Module,
  { type, id }: { type: number; id: number },
  price: Goods[],
  code?: string,
): GatherRecord {
  // With others it gets a new seed, even if he has already paid for it.
  const begun = begin(leader, { type, id, seed: roomOf(leader) && anySeed() }, price, code);
  const last = teams.get(leader);
  // His client asks again, because the answer was lost or the app was restarted.
  if (last?.start.seed === begun.seed && last.start.mapId === id) return { ...last.start, ...stillIn(last, leader) };
  const members = setOut(leader, id);
  const details = members.map((one) => [one.record.roleID, roleDetail(one)] as const);
  const start = { ...begun, players: Object.fromEntries(details), recruiter: leader.record.roleID };
  const comrades = members.flatMap(
    (one) => one.comrade?.((message) => carry(members, one, one.record.roleID, message)) ?? [],
  );
  const team = { module, type, members, comrades, start };
  for (const one of members) {
    teams.set(one, team);
    if (one !== leader && !one.comrade) takeAlong(one, team);
  }
  if (comrades.length) keepStepping(members, comrades);
  return members.length > 1 ? start : begun;
}

function takeAlong(role: Role, team: Team): void {
  const { module, type, start } = team;
  begin(role, { type, id: start.mapId, seed: start.seed });
  assure(role, module, 'onStart', start);
  const { roleID } = role.record;
  fallSilent(role, roleID);
  later(role.world, LATE, () => {
    if (teams.get(role) !== team || !recall(role, module, 'onStart')) return;
    leave(role);
    carry(team.members, role, roleID, { type: 'roleDead', roleID, curHp: 0 });
    tellAlone(role, true);
  });
}

/** Tells a role about the battle that began while its app was starting. Called when its screens are loaded. */
export function follow(role: Role): void {
  const team = teams.get(role);
  if (team && team.members[0] !== role && isFighting(role) && !isHeard(role, team.module, 'onStart'))
    takeAlong(role, team);
}

/** The members who are still in it. */
function stillIn({ members, start }: Team, leader: Role): Pick<GatherRecord, 'players'> {
  const isThere = (one: Role) => one === leader || one.comrade || (isFighting(one) && teams.get(one)?.start === start);
  const ids = members.filter(isThere).map(({ record }) => record.roleID);
  return { players: ids.length > 1 ? Object.fromEntries(ids.map((id) => [id, start.players![id]])) : undefined };
}

function keepStepping(members: readonly Role[], comrades: readonly Comrade[]): void {
  const timer = setInterval(() => {
    if (members.some((one) => !one.comrade && isFighting(one))) for (const one of comrades) one.step(STEP);
    else clearInterval(timer);
  }, 1000 * STEP).unref();
}

/** Sends a message to the other members' clients. */
function carry(members: readonly Role[], speaker: Role, client: number, message: SyncMessage): void {
  const data = messageData('SceneGather', 'onPlayerSync', message);
  for (const one of members) if (one !== speaker && isFighting(one)) one.link?.send(data, undefined, client);
}

/** Sends a client's message to its teammates. A client may only speak for its own role. */
export function relay(role: Role, message: unknown): void {
  const team = teams.get(role);
  if (!team || !role.link || !isSyncMessage(message)) return;
  if ('roleID' in message && message.roleID !== role.record.roleID) return;
  carry(team.members, role, role.link.client, message);
  for (const one of team.comrades) one.hear(message);
}

/** If a player's lost link doesn't come back at once, the others see his hero fall, and needn't wait for him. */
export function fallSilent(role: Role, client: number): void {
  const team = teams.get(role);
  if (!team) return;
  const fall = () => {
    if (role.link || !isFighting(role)) return;
    carry(team.members, role, client, { type: 'roleDead', roleID: role.record.roleID, curHp: 0 });
  };
  setTimeout(fall, 1000 * SILENCE).unref();
}

/** The role's teammates in its current or last battle. */
export const matesOf = (role: Role): readonly Role[] => teams.get(role)?.members.filter((one) => one !== role) ?? [];

/** Whether one is so much weaker than the role that helping him earns chivalry points. */
export const isWeaker = (one: Role, role: Role): boolean => strength(one).power < WEAKER * strength(role).power;

/** Chivalry points of a team victory. */
const CHIVALRY = 10;

/** Called after a victory: gives points if a weaker teammate took part. */
export function earnChivalry(role: Role): void {
  if (!matesOf(role).some((one) => isWeaker(one, role))) return;
  const record = progress(role);
  record.ks = Math.min(record.ks + CHIVALRY, setting('knight_limit_day'));
  role.push('MainLine', 'onUpdate', { ks: record.ks });
}
