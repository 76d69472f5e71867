// Mounts and wings grow alike: a level, and five points.
import type { Setting } from '#data/tables/rows';
import type { RideRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { demand, demandOpen, isOpen, price, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';

const POINTS = [1, 2, 3, 4, 5];
/** Levels of points begin at 1000: the thousands are the stage. */
const START = 1000;

/** The record of a role's mount or wings, and how they grow. */
export class Ride extends Progress<Required<RideRecord>> {
  /** `gates`: the rows of `systemopen` that open the level and the points. */
  constructor(
    tell: (role: Role, record: RideRecord) => void,
    readonly tables: { levels: 'mountslv' | 'winglv'; points: 'mountsheart' | 'wingfly' },
    readonly limit: Setting,
    readonly gates: { level: number; points: number },
  ) {
    super(() => ({ level: 1, pointList: POINTS.map(() => START) }), tell);
  }

  upgrade(role: Role): object {
    demandOpen(role, this.gates.level);
    const level = this.of(role).level + 1;
    demand(level <= role.record.level * setting(this.limit), 'insufficient_conditions');
    role.pay(price(rowOf(this.tables.levels, { level }, 'insufficient_conditions'), 'costId#', 'costNum#'));
    this.change(role, { level });
    return {};
  }

  /** The first point can't get higher than the lowest of the others. */
  insight(role: Role, point: number): object {
    demandOpen(role, this.gates.points);
    const { pointList } = this.of(role);
    const next = pointList[point - 1] + 1;
    const row = rows(this.tables.points).find((one) => one.point === point && 1000 * one.isGrade + one.lv === next);
    demand(row && (point > 1 || next <= Math.min(...pointList.slice(1))), 'insufficient_conditions');
    role.pay(price(row, 'costItem#', 'costNum#'));
    this.change(role, { pointList: Object.assign([...pointList], { [point - 1]: next }) });
    return {};
  }

  /** For a developer's account; the first point stays behind the others. */
  train(role: Role, level: number, points: number): void {
    if (!isOpen(role, this.gates.level)) return;
    const pointList = POINTS.map((point) => START + Math.max(0, point === 1 ? points - 2 : points));
    this.change(role, { level, pointList });
  }
}
