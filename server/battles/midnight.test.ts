import { beforeAll, expect, test } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { beginOf, dayOf } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import type { Role } from '#server/base/role';
import { loadTables, rows } from '#server/base/tables';
import { World } from '#server/base/world';
import { begin } from '#server/battles/formations';
import DailyCopy from '#server/modules/DailyCopy';
import { wake } from '#server/modules/day';
import { outfit } from '#server/modules/dispatch';
import GoldBoss from '#server/modules/GoldBoss';
import GuildFight from '#server/modules/GuildFight';
import Tower from '#server/modules/Tower';
import { strength } from '#server/player/strength';
import { enter, guilds } from '#server/social/guilds';
import { newRole } from '#server/testclient';

beforeAll(loadTables);

const { BattleDailyCopy, BattleGuildFight, BattleTower } = G_BATTLE_TYPE_TAB;
const fightsOf = (role: Role) => Object.entries(GuildFight.load.onSetAllianceFightDB(role).challengeNum!);
const towerOf = (role: Role) => Tower.load.onSetTowerDB(role)[1];
const copiesOf = (role: Role) => DailyCopy.load.onSetDailyCopyDB(role);
/** The first daily copy that he may play and hasn't won. */
const nextCopy = (role: Role) =>
  rows('dailymapdata').find(
    ({ id, groupId, needLevel }) => needLevel <= role.record.level && !copiesOf(role).record[groupId].includes(id),
  )!;

test.each<[string, type: number, report: (role: Role) => unknown, used: (role: Role) => number]>([
  [
    'the guild’s boss',
    BattleGuildFight,
    (role) => GuildFight.requests.challenge(role, Number(fightsOf(role).find(([, left]) => left > 0)![0])),
    (role) => -fightsOf(role).reduce((sum, [, left]) => sum + left, 0),
  ],
  [
    'a floor of the tower',
    BattleTower,
    (role) => Tower.requests.challenge(role, towerOf(role).floor + 1, 1),
    (role) => towerOf(role).challenges,
  ],
  [
    'a daily copy',
    BattleDailyCopy,
    (role) => DailyCopy.requests.challenge(role, nextCopy(role).id),
    (role) => Object.values(copiesOf(role).dc_record).reduce((sum, uses) => sum + uses, 0),
  ],
  [
    'the gold beast',
    0,
    (role) => GoldBoss.requests.challenge(role, 20, 100),
    (role) => GoldBoss.load.onSetGoldBoss(role).times,
  ],
])('%s, fought over midnight, costs nothing of the new day', (_, type, report, used) => {
  const world = new World();
  let now = beginOf(dayOf(world.now()) + 1) - 60;
  world.now = () => now;
  const role = newRole(world);
  outfit(role, 60, 30);
  enter(guilds(world)[0], role);
  Object.assign(strength(role), { power: 1e8, attr: attributesAt(150) });
  const costs: number[] = [];
  for (const _ of ['over midnight', 'on the new day']) {
    if (type) begin(role, type);
    now += 100;
    wake(role);
    const before = used(role);
    report(role);
    costs.push(used(role) - before);
  }
  expect(costs).toEqual([0, 1]);
});
