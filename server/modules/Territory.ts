import { HOUR } from '#data/tools/calendar';
import { endOf, keyOf, productOf } from '#modes/territory/work';
import type { BuildingRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import { Progress } from '#server/base/progress';
import type { Goods, Role } from '#server/base/role';
import { demand, demandLevel, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { dearer, Tries } from '#server/base/tries';
import type { ServerModule } from '#server/modules/module';
import { vipRights } from '#server/player/vip';

const buildings = new Belongings<BuildingRecord>(
  () => ({}),
  (role, changed) => role.push('Territory', 'onUpdateTerritoryDB', { territory: changed }),
);
const counts = new Progress(
  () => ({ speedNum: 0, buySpeed: 0 }),
  (role, fields) => role.push('Territory', 'onUpdateTerritoryDB', { ...fields }),
);
const speedUps = new Tries(counts, {
  ...{ left: 'speedNum', bought: 'buySpeed' },
  free: () => 2,
  limit: (role) => vipRights(role).territoryBuyTimes,
  price: dearer(1101),
});

const rowFor = (building: number, level: number) =>
  rowOf('territory', { ID: keyOf(building, level) }, 'insufficient_conditions');
const rowNow = ({ buildID, level }: BuildingRecord) => rowFor(buildID, level);
const isReady = (role: Role, one: BuildingRecord) => endOf(rowNow(one), one) <= role.world.now();

/** Marks buildings as ready when their work is done. */
function look(role: Role): Record<number, BuildingRecord> {
  for (const [id, one] of Object.entries(buildings.of(role))) {
    if (!one.state && isReady(role, one)) buildings.change(role, Number(id), { state: 1 });
  }
  return buildings.of(role);
}

const begin = (role: Role) => ({ state: 0, buildTime: role.world.now() });

export default {
  load: { onSetTerritoryDB: (role) => ({ territory: look(role), ...counts.of(role) }) },

  newDay: (role) => speedUps.renew(role),

  /** What it could have unlocked and raised, some of it ready. */
  outfit(role) {
    const open = rows('territory').filter(({ lockLv }) => lockLv <= role.record.level);
    for (const { ID } of open) {
      const [buildID, level] = [Math.floor(ID / 100), ID % 100];
      const buildTime = role.world.now() - HOUR * 3 * buildID;
      buildings.put(role, buildID, { buildID, level, state: 0, buildTime });
    }
  },

  requests: {
    query(role) {
      look(role);
      return {};
    },

    lock(role, id: number) {
      demand(!buildings.of(role)[id], 'insufficient_conditions');
      demandLevel(role, rowFor(id, 1).lockLv);
      buildings.put(role, id, { buildID: id, level: 1, ...begin(role) });
      return {};
    },

    upgrade(role, id: number) {
      const building = buildings.get(role, id);
      const next = rowFor(id, building.level + 1);
      demandLevel(role, next.lockLv);
      role.pay([[rowNow(building).costItem, next.costNum]]);
      buildings.change(role, id, { level: building.level + 1 });
      return {};
    },

    /** One of them, or with 0 all that are ready. */
    harvest(role, id: number) {
      const ready = Object.values(look(role)).filter((one) => one.state && one.buildID === (id || one.buildID));
      demand(ready.length > 0, 'insufficient_conditions');
      const goods = ready.map((one): Goods => [productOf(rowNow(one), one.buildTime), rowNow(one).rewardNum]);
      for (const { buildID } of ready) buildings.change(role, buildID, begin(role));
      return { dropData: role.give(goods) };
    },

    speed(role, id: number) {
      demand(!isReady(role, buildings.get(role, id)), 'insufficient_conditions');
      speedUps.takeOrBuy(role);
      buildings.change(role, id, { state: 1 });
      return {};
    },

    buySpeedNumber(role) {
      speedUps.buy(role);
      return {};
    },
  },
} satisfies ServerModule<'Territory'>;
