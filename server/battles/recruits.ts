// The servers' own people join players who call them, and call players themselves.
import { later } from '#server/base/agenda';
import type { Role } from '#server/base/role';
import { anyOf } from '#server/base/rules';
import { isBusy } from '#server/battles/battles';
import { answerCall } from '#server/battles/calls';
import { isFull, isReady, join, leave, roomOf, urge } from '#server/battles/rooms';
import { isWeaker } from '#server/battles/sharedbattles';
import { online } from '#server/cast/cast';
import type { Person } from '#server/cast/person';

/** How many are listed, and how many weak ones at most come first: victories beside them earn chivalry points. */
const LISTED = 8;
const WEAK = 3;
/** The chance that somebody doesn't answer. */
const REFUSED = 0.15;
/** Seconds after which they urge the leader, and after which they leave. */
const URGES = [40, 80];
const PATIENCE = 180;
/** Seconds until they begin, or check again whether all are ready. */
const READY = 5;

const isFree = (one: Person) => !roomOf(one);

/** Some of those who are online, the weak ones first. */
export function volunteers(role: Role): Person[] {
  const people = online(role.world, 2 * LISTED).sort(() => Math.random() - 0.5);
  const weak = people.filter((one) => isWeaker(one, role)).slice(0, WEAK);
  return [...weak, ...people.filter((one) => !weak.includes(one))].slice(0, LISTED);
}

/** A player has called one of the people, who may not answer. If he calls several at once, all of them answer. */
export function askPerson(leader: Role, person: Person, isOneOfMany: boolean): void {
  if (!online(leader.world, 2 * LISTED).includes(person) || (!isOneOfMany && Math.random() < REFUSED)) return;
  later(leader.world, person.answersIn('invitation'), () => {
    const mapId = answerCall(person, leader);
    if (mapId && isFree(person) && !isBusy(leader) && join(leader, person, mapId)) wait(person, leader);
  });
}

/** If the leader doesn't begin, the person urges him and finally leaves. Other players stay. */
function wait(person: Person, leader: Role): void {
  const isWaiting = () => roomOf(person)?.members[0] === leader;
  for (const seconds of URGES) later(person.world, seconds, () => isWaiting() && urge(person));
  later(person.world, PATIENCE, () => isWaiting() && leave(person));
}

/**
 * A player has joined one of the people: somebody else joins them, too, and they begin. They wait for players who
 * aren't ready, but not for ever.
 */
export function lead(person: Person, mapId: number, begin: () => void, latest = person.world.now() + PATIENCE): void {
  const room = roomOf(person);
  if (!room) return;
  const other = isFull(room) ? undefined : anyOf(online(person.world, 2 * LISTED).filter(isFree));
  later(person.world, other?.answersIn('invitation') ?? READY, () => {
    const now = roomOf(person);
    if (now && isFull(now) && (now.members.every(isReady) || person.world.now() > latest)) begin();
    else {
      // Meanwhile the other one may have joined somebody else, or the player may have left.
      if (now && other && isFree(other)) join(person, other, mapId);
      lead(person, mapId, begin, latest);
    }
  });
}
