import { FIRST_RECORDS } from '#net/loading/firstrecords';
import { assure, assureAgain, Repeat, tellUnheard } from '#server/base/answers';
import { type Deed, did, happen, hearers } from '#server/base/happenings';
import { answerTo, type Request, readRequest } from '#server/base/protocol';
import { Refusal } from '#server/base/refusal';
import { givers, perRole, type Role } from '#server/base/role';
import { isBusy } from '#server/battles/battles';
import { armouries, fightRules, supporters } from '#server/battles/formations';
import { relay } from '#server/battles/sharedbattles';
import { prizes } from '#server/modules/AdReward';
import { settlements, wake } from '#server/modules/day';
import type { ServerModule } from '#server/modules/module';
import { sellers } from '#server/modules/Topup';
import { progress } from '#server/player/mainline';
import { outfits, shown } from '#server/player/roledetail';
import { waiting } from '#server/player/waiting';
import { duels } from '#server/rankings/season';

/** A `ServerModule` without the types of its messages and requests, which are known by name only here. */
interface Module extends Omit<ServerModule<never>, 'load' | 'requests' | 'hears'> {
  load?: Record<string, (role: Role) => unknown>;
  requests?: Record<string, (role: Role, ...values: never[]) => unknown>;
  hears?: Record<string, (role: Role, message: unknown) => void>;
}

/** Files with a capital have the name of a module of the protocol. */
const files = import.meta.glob<Module>('./[A-Z]*.ts', { import: 'default', eager: true });
const modules = new Map(Object.entries(files).map(([path, module]) => [path.slice(2, -3), module]));

function fill<T>(register: T[], entry: T | undefined): void {
  if (entry) register.push(entry);
}
function index<T>(register: Map<number, T>, entries: Record<number, T> = {}): void {
  for (const [number, entry] of Object.entries(entries)) register.set(Number(number), entry);
}

for (const module of modules.values()) {
  hearers.push(module);
  settlements.push(...(module.settles ?? []));
  fill(waiting, module.waits);
  fill(armouries, module.arms);
  fill(supporters, module.supports);
  fill(duels, module.duels);
  fill(shown, module.shows);
  fill(outfits, module.shows && module.outfit);
  index(fightRules, module.fights);
  index(givers, module.gives);
  index(prizes, module.adverts);
  index(sellers, module.sells);
}

/** Called with the client's heartbeats, as a day may have begun since its last request. */
export function attend(role: Role): void {
  if (!role.inGame) return;
  attempt(role, 'attend', () => {
    wake(role);
    if (role.isLoading) {
      role.isLoading = false;
      happen('arrived', role);
    }
    for (const module of modules.values()) module.deedDone?.(role);
    role.flush();
  });
}

/**
 * Sends the role's records: first the role, then those that the client doesn't wait for, then all that it counts while
 * it loads. Features that aren't built send an empty one.
 */
function sendRecords(role: Role, isNew = false): void {
  // Messages that a new day sends aren't needed: the records that follow say the same.
  const { link } = role;
  role.link = undefined;
  try {
    wake(role);
  } finally {
    role.link = link;
    role.forgetChanges();
  }
  role.inGame = true;
  const records = Object.entries(FIRST_RECORDS).flatMap(([module, messages]) =>
    messages.map((message) => [module, message]),
  );
  const uncounted = [...modules].flatMap(([module, { load }]) =>
    Object.keys(load ?? {})
      .filter((message) => !FIRST_RECORDS[module]?.includes(message))
      .map((message) => [module, message]),
  );
  for (const [module, message] of [records[0], ...uncounted, ...records.slice(1)]) {
    role.tell(module, message, modules.get(module)?.load?.[message]?.(role) ?? {});
  }
  tellUnheard(role, isNew);
}

/** The client has started anew. If the role was in a battle, its teammates needn't wait for it. */
function enter(role: Role): void {
  if (isBusy(role)) relay(role, { type: 'roleDead', roleID: role.record.roleID, curHp: 0 });
  sendRecords(role, true);
  role.isLoading = true;
}

/** Answers a user frame; a request without a handler gets no answer. */
export function answer(role: Role, data: unknown[]): void {
  const request = readRequest(data);
  if (!request) return;
  const name = `${request.module}.${request.name}`;
  attempt(role, name, () => {
    const refusal = role.world.refusals.get(name);
    role.world.refusals.delete(name);
    if (refusal) throw new Refusal(refusal);
    if (request.fault) {
      console.error(`Servers: ${name}: ${request.fault}`);
      throw new Refusal('common_game_praram');
    }
    if (name === 'Player.enterGame') enter(role);
    else handle(role, request);
  });
}

/** Sends a role all its records, as when it enters the game. */
export function refresh(role: Role): void {
  attempt(role, 'refresh', () => sendRecords(role));
}

const wishes = perRole(() => ({ last: '' }));

/**
 * Makes it a role of this level that has won this stage and owns something of everything. Only once, so that a
 * developer who reloads the page can continue.
 */
export function outfit(role: Role, level: number, stage: number): void {
  const wish = `${level} ${stage}`;
  if (wishes(role).last === wish) return;
  wishes(role).last = wish;
  const { roleName, roleID } = role.record;
  role.set({ level, exp: 0, isNewPlayer: 0, roleName: roleName || `道友${roleID}` });
  wake(role);
  for (const module of modules.values()) module.outfit?.(role, stage, (id) => id);
  if (role.inGame) refresh(role);
}

function attempt(role: Role, name: string, act: () => void): void {
  try {
    act();
  } catch (error) {
    if (!(error instanceof Refusal)) console.error(`Servers: ${name} failed`, error);
    role.push('ErrorCode', 'onErrorCode', error instanceof Refusal ? error.code : 'common_game_db');
  }
}

function handle(role: Role, request: Request): void {
  const hear = modules.get(request.module)?.hears?.[request.name];
  if (hear) {
    hear(role, request.arguments[0]);
    return;
  }
  wake(role);
  const { last } = progress(role);
  const requests = modules.get(request.module)?.requests;
  if (!requests?.[request.name]) console.info(`Servers: no handler for ${request.module}.${request.name}`);
  const message = answerTo(request);
  let result: unknown;
  try {
    result = requests?.[request.name]?.(role, ...(request.arguments as never[]));
  } catch (error) {
    if (error instanceof Repeat && message && assureAgain(role, request.module, message)) return;
    throw error;
  }
  role.flush();
  if (progress(role).last > last) happen('stageWon', role);
  did(role, `${request.module}.${request.name}` as Deed);
  for (const module of modules.values()) module.deedDone?.(role);
  if (message && result !== undefined) assure(role, request.module, message, result);
}
