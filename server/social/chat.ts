// What is said on the chat server, and who hears it.

import type { Role } from '#server/base/role';
import { isOpen } from '#server/base/rules';
import { setting } from '#server/base/tables';
import { perWorld, type World } from '#server/base/world';
import { vipRights } from '#server/player/vip';
import { has } from '#server/social/friends';

export const [WORLD, LOCAL, SYSTEM] = [1, 2, 10];

/** Most characters and line breaks of a line. */
const LONGEST = 200;
const BREAKS = 8;
/** Lines that are kept for players who log in later. */
const KEPT = 60;

export interface Line {
  /** Undefined: an announcement of the servers. */
  speaker?: Role;
  msgType: number;
  message: string;
  time: number;
}

export const historyOf = perWorld((): Line[] => []);

/** A client that is in the chat. */
export interface Listener {
  readonly role?: Role;
  /** Whether its player looks at the chat. */
  readonly isWatched: boolean;
  /** Sends a line, if the role may hear it. */
  tell(frame: object, line: Line): void;
}

export const listeners = perWorld(() => new Set<Listener>());

export const serverOf = ({ record }: Role): number => Math.floor(record.roleID / 1_000_000);

/** A line as the clients get it. */
export function frameOf({ speaker, msgType, message, time }: Line): object {
  const { roleID = 0, roleName = '', level = 0, face = 0, frame = 0 } = speaker?.record ?? {};
  return {
    code: 'success',
    data: {
      msgType,
      senderID: roleID,
      senderNick: roleName,
      senderLevel: level,
      senderImage: face,
      senderFrame: frame,
      senderVip: 0,
      serverID: speaker ? serverOf(speaker) : 0,
      recvOnline: 1,
      time,
      message,
    },
  };
}

/** Needs a role level or a VIP level. */
export const maySpeak = (role: Role): boolean =>
  isOpen(role, 'chatdialog_rolelevel') || vipRights(role).lv >= setting('chatdialog_viplevel');

/** Players don't get lines for another game server, nor those of somebody whom they have shut out. */
export function mayHear(role: Role, { speaker, msgType }: Line): boolean {
  if (!speaker) return true;
  return (msgType === WORLD || serverOf(role) === serverOf(speaker)) && !has('shutOut', role, speaker);
}

/** Limits the length and the line breaks, without cutting an emoji in half. */
function cut(message: string): string {
  let breaks = 0;
  return message
    .slice(0, LONGEST)
    .replace(/[\ud800-\udbff]$/, '')
    .replace(/\n/g, () => (++breaks > BREAKS ? ' ' : '\n'));
}

/** Keeps a line for players who log in later, without sending it. */
export function keep(world: World, line: Line): void {
  const lines = historyOf(world);
  lines.push(line);
  lines.splice(0, lines.length - KEPT);
}

export function say(world: World, said: Omit<Line, 'time'>): void {
  const line = { ...said, message: cut(said.message), time: world.now() };
  keep(world, line);
  const frame = frameOf(line);
  for (const link of listeners(world)) link.tell(frame, line);
}
