// Market chests; their contents suit the role that opens them.

import { gemLevel } from '#assets/res/config/balance/curves';
import { commondefine, kindOf } from '#data/commondefine';
import { GRADE_STONE } from '#data/goods';
import type { Row } from '#data/tables/tables';
import { drawAt } from '#data/tools/drawat';
import type { Goods, Role } from '#server/base/role';
import { anyOf, demand, drawn, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { ultimates } from '#server/growth/arts';
import { pieces, wornWeapon } from '#server/growth/equipment';
import { give, nextReward } from '#server/shop/draws';
import type { Drop } from '#ui/goods/goods';

/** How many notes of an ultimate skill a role gets in place of notes for any art. */
const OWN_NOTES = 30;

/** Accepts pieces for one open slot, if possible one for which the role has none; weapons only of the worn type. */
function fitting(role: Role): (id: number) => boolean {
  const open = rows('equipslot').filter(({ openPlayerLv }) => openPlayerLv <= role.record.level);
  const owned = new Set(
    Object.values(pieces.of(role)).map(({ id }) => rowOf('equip', { ID: id }, 'equip_not_found').equipType),
  );
  const lacking = open.filter(({ equipType }) => !equipType.some((type) => owned.has(type)));
  const { equipType: wanted } = anyOf(lacking.length ? lacking : open);
  const suitable = rows('equip').filter(
    ({ equipType, weaponType }) => wanted.includes(equipType) && (!weaponType || weaponType === wornWeapon(role)),
  );
  const ids = new Set(suitable.map(({ ID }) => ID));
  return (id) => kindOf(id) !== commondefine.T_EQUIP || ids.has(id);
}

/** Notes of an ultimate skill that the role is learning. */
function ownNotes(role: Role): Goods | undefined {
  const next = Object.entries(ultimates.of(role)).flatMap(
    ([id, { level }]) => rows('wuxueskill1').find((row) => row.wuxueId === Number(id) && row.lv === level + 1) ?? [],
  );
  return next.length ? [anyOf(next).ItemId, OWN_NOTES] : undefined;
}

/** Random goods from a row of `reward`, as they suit the role. */
export function chestGoods(role: Role, rewardId: number): Goods {
  const [id, count] = drawn(rewardId, fitting(role));
  if (id === GRADE_STONE) return ownNotes(role) ?? [id, count];
  if (kindOf(id) !== commondefine.T_HOLY) return [id, count];
  return [id + gemLevel(role.record.level) - 1, count];
}

/** The chest of a kind that serves the role's level. */
export function chestOf(role: Role, drawType: number): Row<'drawTmp'> {
  const chests = rows('draw').filter((row) => row.drawType === drawType);
  const chest = drawAt(
    role.record.level,
    chests.sort((a, b) => a.maxLv - b.maxLv),
  );
  demand(chest, 'common_game_praram');
  return chest;
}

export function openChest(role: Role, drawType: number): Drop[] {
  const { firstRewardId, normalRewardId, specialRewardId1, specialTimes1, drawTimes } = chestOf(role, drawType);
  const rewards = { first: firstRewardId, normal: normalRewardId, special: specialRewardId1, every: specialTimes1 };
  return Array.from({ length: drawTimes }, () =>
    give(role, chestGoods(role, nextReward(role, `chest${drawType}`, rewards))),
  );
}
