import { clientdb } from '#data/tables/clientdb';
import type { equipdata } from '#equipment/gear/equipdata';
import type { holydata } from '#equipment/gems/holydata';
import { petdata } from '#heroes/hero/petdata';
import { withoutCopies } from '#heroes/hero/support';
import type { RoleDetail } from '#net/link/protocol';
import { wornBy } from '#social/card/worn';

/** A hero of another player. */
export interface OtherHero extends petdata {
  /** Pieces and gems by their types; companions have no places for any. */
  equipList?: Readonly<Record<number, equipdata>>;
  holyList?: Readonly<Record<number, holydata>>;
  /** The player's record, for the looks and strength of his protagonist. */
  player?: RoleDetail;
  /** All heroes of the player. */
  team?: readonly OtherHero[];
}

const byType = <T extends { readonly type: number }>(things: readonly T[]): Record<number, T> =>
  Object.fromEntries(things.map((thing) => [thing.type, thing]));

/** Another player's protagonist, then his companions; empty for a robot without heroes. */
export function heroesOf(player: RoleDetail): readonly OtherHero[] {
  const known = Object.entries(player.pet ?? {}).filter(([, { id }]) => clientdb.instance.getData('pet')?.[id]);
  const [protagonist, ...joined] = known.map(([id, record]): OtherHero => {
    const hero = new petdata(record.id);
    hero.setID(Number(id));
    hero.setData(record);
    return hero;
  });
  if (!protagonist) return [];
  const slots = Object.values(wornBy(player));
  const gems = slots.flatMap(({ stoneList, gemOf }) => Object.values(stoneList).flatMap((id) => gemOf(id) ?? []));
  const team = [protagonist, ...withoutCopies(joined, (hero) => hero.getData())];
  for (const hero of team) hero.team = team;
  protagonist.player = player;
  protagonist.equipList = byType(slots.flatMap(({ equip }) => equip ?? []));
  protagonist.holyList = byType(gems);
  return team;
}
