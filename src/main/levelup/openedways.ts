import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { ladder } from '#data/tools/ladder';
import { obtainmanager } from '#ui/obtain/obtainmanager';

/** The doors that opened after level `from` and up to level `to`, and that lead somewhere. */
export function openedBetween(from: number, to: number): Row<'obtainway'>[] {
  const [levels, ways] = [clientdb.instance.getData('exp'), clientdb.instance.getData('obtainway')];
  const found = new Set<Row<'obtainway'>>();
  for (const { obtainWayID } of ladder(levels, from + 1, to)) {
    for (const id of obtainWayID) {
      const way = ways?.[id];
      if (way && way.openLevel > from && way.openLevel <= to && obtainmanager.instance.isWayOpen(way)) found.add(way);
    }
  }
  return [...found].sort((a, b) => a.openLevel - b.openLevel || a.ID - b.ID);
}
