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

/** The next steps of growth where an obtain way leads, in the order in which they are taken; told in a `register.ts`. */
export function addGrowth(wayID: number, steps: () => Iterable<GrowthStep>): void {
  growths.set(wayID, steps);
}

/** A row whose price and effects are one step. */
export const stepOf = (row: object | null | undefined): GrowthStep => ({
  costs: costs(row, 'costId#', 'costNum#', 2),
  adds: effectsOf(row),
});

/** Between two sums. */
export function differenceOf(from: AttributesByID, to: AttributesByID): AttributesByID {
  const less = Object.entries(from).map(([id, value]) => [id, -value]);
  return sumByID(to, Object.fromEntries(less));
}

/**
 * Things are raised in turn, always the lowest one, as long as its next step has a price; `isWeakest`: no other is as low.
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

/** Where the hero would gain most by all that the player can pay now; absent: nowhere. */
export function bestGrowth(): { way: Row<'obtainway'>; power: number } | undefined {
  const ways = clientdb.instance.getData('obtainway') ?? {};
  const { playerLevel } = systemmanager.instance;
  const found = [...growths].flatMap(([id, steps]) => {
    const way = ways[id];
    if (!way || way.openLevel > playerLevel || !obtainmanager.instance.isWayOpen(way)) return [];
    return { way, power: petcalculatemanager.instance.gainOf(affordable(steps())) };
  });
  const [best] = found.sort((a, b) => b.power - a.power);
  return best?.power > 0 ? best : undefined;
}

function affordable(steps: Iterable<GrowthStep>): AttributesByID {
  const reserved = new Map<number, number>();
  const taken: AttributesByID[] = [];
  for (const step of steps) {
    if (lacking(step.costs, reserved)) break;
    taken.push(step.adds);
  }
  return sumByID(...taken);
}
