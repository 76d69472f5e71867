import { DAY } from '#data/tools/calendar';
import { catchUp } from '#server/base/agenda';
import { hasRequest } from '#server/base/protocol';
import type { Role } from '#server/base/role';
import type { World } from '#server/base/world';
import { playOn } from '#server/battles/battles';
import { ageTo } from '#server/cast/calendar';
import { cast } from '#server/cast/cast';
import { SERVERS } from '#server/link/servers';
import { wake } from '#server/modules/day';
import { attend, outfit } from '#server/modules/dispatch';
import { guilds } from '#server/social/guilds';

const CENTURY = 100 * 365 * DAY;

/** Commands with which tests make things happen that a player can't. */
export function createControl(world: World, sockets: Iterable<{ terminate(): void }>) {
  const rolesOf = (account: string): Role[] => {
    const found = world.accounts.byName(account);
    if (!found) throw new Error(`no account ${account}`);
    return found.servers.map((server) => world.role(found, server));
  };
  return {
    /** Cuts all links without closing them properly, as a lost connection does. */
    dropLinks(): void {
      for (const socket of sockets) socket.terminate();
    },
    /** Refuses the next such request, whoever sends it. */
    refuseNext(module: string, request: string, code: string): void {
      if (!hasRequest(module, request)) throw new Error(`no request ${module}.${request}`);
      world.refusals.set(`${module}.${request}`, code);
    },
    push(account: string, module: string, message: string, data: unknown): void {
      for (const role of rolesOf(account)) role.tell(module, message, data);
    },
    give(account: string, id: number, count: number): void {
      for (const role of rolesOf(account)) {
        wake(role);
        role.give([[id, count]]);
        role.flush();
      }
    },
    /** Makes an account that has reached this level and stage and owns something of everything. */
    outfit(account: string, level: number, stage: number): void {
      const found = world.accounts.byName(account) ?? world.accounts.register(account, account);
      ageTo(world, level);
      if (!found.servers.length) found.servers = [SERVERS.at(-1)!.gameID];
      for (const role of rolesOf(account)) outfit(role, level, stage);
    },
    /** Gives everybody the same name, and all guilds another one. */
    nameAll(name: string, guild: string): void {
      cast(world);
      for (const { record } of world.roles.values()) record.roleName = name;
      for (const one of guilds(world)) one.name = guild;
    },
    /** Moves the servers' clock forward and tells the clients. */
    moveClock(seconds: number): void {
      if (!(Math.abs(world.shift + seconds) < CENTURY)) throw new Error(`no time to move to: ${seconds}`);
      world.shift += seconds;
      catchUp(world);
      for (const role of world.online()) {
        role.push('Player', 'onUpdateRoleDB', {});
        attend(role);
      }
    },
    /** Makes all battles this many seconds older: test programs play them faster than real time. */
    playOn(seconds: number): void {
      for (const role of world.roles.values()) playOn(role, seconds);
    },
    /** Begins or ends maintenance. While it lasts nobody can log in; when it begins all players are disconnected. */
    maintenance(on: boolean): void {
      world.inMaintenance = on;
      if (on) for (const socket of sockets) socket.terminate();
    },
    /** Opens or closes all payments. */
    payments(on: boolean): void {
      world.sells = on;
    },
  };
}

export type Control = ReturnType<typeof createControl>;

const TAKES: Record<keyof Control, readonly string[]> = {
  dropLinks: [],
  refuseNext: ['string', 'string', 'string'],
  push: ['string', 'string', 'string', 'object'],
  give: ['string', 'number', 'number'],
  outfit: ['string', 'number', 'number'],
  nameAll: ['string', 'string'],
  moveClock: ['number'],
  playOn: ['number'],
  maintenance: ['boolean'],
  payments: ['boolean'],
};

/** Runs a command that came over HTTP. */
export function runCommand(control: Control, name: keyof Control, values: unknown[]): void {
  const types = TAKES[name];
  if (String(values.map((value) => typeof value)) !== String(types)) throw new Error(`${name} takes (${types})`);
  (control[name] as (...values: unknown[]) => void)(...values);
}
