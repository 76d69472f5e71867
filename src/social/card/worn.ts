import { clientdb } from '#data/tables/clientdb';
import { equipdata } from '#equipment/gear/equipdata';
import { equipslotdata } from '#equipment/gear/equipslotdata';
import { holydata } from '#equipment/gems/holydata';
import type { RoleDetail } from '#net/link/protocol';

const db = clientdb.instance;

/** Another player's equipment as he has grown it: the slots that hold a piece, by their positions. */
export function wornBy({ equipSlot = {}, equip = {}, holy = {} }: RoleDetail): Record<number, equipslotdata> {
  const worn: Record<number, equipslotdata> = {};
  for (const [position, record] of Object.entries(equipSlot)) {
    const piece = equip[record.equipID];
    if (!db.getData('equipslot')?.[position] || !db.getData('equip')?.[piece?.id]) continue;
    const slot = new equipslotdata(Number(position));
    slot.gemOf = (id) => (db.getData('gongfa')?.[holy[id]?.id] ? new holydata(holy[id].id, id) : undefined);
    slot.setData(record);
    const gear = new equipdata(piece.id);
    gear.setData(record.equipID, piece);
    slot.equip = gear;
    // The slot refuses what doesn't fit.
    if (gear.equipSlotData) worn[Number(position)] = slot;
  }
  return worn;
}
