import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type Cost, costs } from '#data/tools/costs';
import { type AttributesByID, effectsOf, sumByID } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { lacking } from '#ui/growth/spend';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { systemmanager } from '#ui/systems/systemmanager';

/** A step that would make the hero stronger. */
export interface GrowthStep {
  costs: readonly Cost[];
  /** What it adds to the hero's attributes. */
  adds: AttributesByID;
}

const growths = new Map<number, () => Iterable<GrowthStep>>();

/** Sets the next steps of growth, in their order, for the screen of an obtain way. Called in a `register.ts`. */
export function addGrowth(wayID: number, steps: () => Iterable<GrowthStep>): void {
  growths.set(wayID, steps);
}

/** A row whose price and effects are one step. */
export const stepOf = (row: object | null | undefined): GrowthStep => ({
  costs: costs(row, 'costId#', 'costNum#', 2),
  adds: effectsOf(row),
});

/** What `to` has more than `from`. */
export function differenceOf(from: AttributesByID, to: AttributesByID): AttributesByID {
  const less = Object.entries(from).map(([id, value]) => [id, -value]);
  return sumByID(to, Object.fromEntries(less));
}

/**
 * The steps that raise things evenly, always the lowest one, until its next step has no price. `isWeakest`: no other is
 * as low.
 */
export function* inTurn<T>(
  things: readonly T[],
  levelOf: (thing: T) => number,
  next: (thing: T, level: number, isWeakest: boolean) => GrowthStep | undefined,
): Iterable<GrowthStep> {
  const levels = things.map((thing) => ({ thing, level: levelOf(thing) }));
  while (levels.length) {
    const lowest = levels.reduce((low, one) => (one.level < low.level ? one : low));
    const isWeakest = levels.every((one) => one === lowest || one.level > lowest.level);
    const step = next(lowest.thing, lowest.level, isWeakest);
    if (!step?.costs.length) return;
    yield step;
    lowest.level++;
  }
}

/**
 * The places where the hero would gain most by all steps that the player can pay now, at most `count`. Steps that cost
 * nothing, like putting something on, count double.
 */
export function bestGrowths(count: number): { way: Row<'obtainway'>; power: number }[] {
  const found = openWays().map(({ way, steps }) => {
    const { adds, isFree } = affordable(steps);
    return { way, power: gainOf(adds), isFree };
  });
  const gains = found.filter(({ power }) => power > 0);
  const weight = ({ power, isFree }: (typeof gains)[number]) => (isFree ? 2 : 1) * power;
  gains.sort((a, b) => weight(b) - weight(a));
  return gains.slice(0, count).map(({ way, power }) => ({ way, power }));
}

/** Goods that are missing for the next steps of growth; first the one whose step would add most. */
export function lackingGoods(): number[] {
  const found = openWays().flatMap(({ steps }) => affordable(steps).next ?? []);
  const worth = found.map(({ missing, adds }) => ({ missing, power: gainOf(adds) }));
  return worth.sort((a, b) => b.power - a.power).map(({ missing }) => missing);
}

const gainOf = (adds: AttributesByID) => petcalculatemanager.instance.gainOf(adds);

function openWays(): { way: Row<'obtainway'>; steps: Iterable<GrowthStep> }[] {
  const ways = clientdb.instance.getData('obtainway') ?? {};
  const { playerLevel } = systemmanager.instance;
  return [...growths].flatMap(([id, steps]) => {
    const way = ways[id];
    const isOpen = way && way.openLevel <= playerLevel && obtainmanager.instance.isWayOpen(way);
    return isOpen ? { way, steps: steps() } : [];
  });
}

/** The sum of all steps that the player can pay, and the first one that he can't. */
function affordable(steps: Iterable<GrowthStep>): {
  adds: AttributesByID;
  isFree: boolean;
  next?: { missing: number; adds: AttributesByID };
} {
  const reserved = new Map<number, number>();
  const taken: AttributesByID[] = [];
  for (const { costs, adds } of steps) {
    const missing = lacking(costs, reserved);
    const isFree = !reserved.size;
    if (missing) return { adds: sumByID(...taken), isFree, next: { missing, adds } };
    taken.push(adds);
  }
  return { adds: sumByID(...taken), isFree: !reserved.size };
}
