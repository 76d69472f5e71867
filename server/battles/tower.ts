// How high roles have climbed in the towers.
import { stationsOf } from '#modes/formation/fight/teams';
import type { TowerRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import { perRole, type Role } from '#server/base/role';
import { rows } from '#server/base/tables';
import { highest } from '#server/battles/formations';
import { Wanderer } from '#server/cast/wanderer';

/** The only tower that can be swept. */
export const TRIALS = 1;
export const SWEEPS = 2;

export const freshTower = (type: number): TowerRecord => ({
  ...{ floor: 0, challenges: 0, buySweeps: 0, reward: [] },
  sweeps: type === TRIALS ? SWEEPS : 0,
});

export const towers = new Belongings<TowerRecord>(
  () => Object.fromEntries(rows('towertype').map(({ ID }) => [ID, freshTower(ID)])),
  (role, changed) => role.push('Tower', 'onUpdateTowerDB', changed),
);

/** The highest floor whose foes are made for heroes of a level. */
export const floorAt = (type: number, level: number) =>
  rows('towerchallenge').findLast((row) => row.towerType === type && highest(stationsOf(row, 'monster#')) <= level)
    ?.floor ?? 0;

/** The highest floor that a role has won. For the servers' own people it follows from their level. */
const heights = perRole(() => ({ level: 0, floors: {} as Record<number, number> }));
export function heightOf(role: Role, type: number): number {
  if (!(role instanceof Wanderer)) return towers.get(role, type).floor;
  const known = heights(role);
  const { level } = role.record;
  if (known.level !== level) Object.assign(known, { level, floors: {} });
  known.floors[type] ??= floorAt(type, level);
  return known.floors[type];
}
export const height = (role: Role): number => heightOf(role, TRIALS);
