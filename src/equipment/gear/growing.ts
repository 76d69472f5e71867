import { clientdb } from '#data/tables/clientdb';
import { EQUIP_MASTER } from '#equipment/gear/bonuses';
import type { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';
import { betterGems } from '#equipment/gems/bettergems';
import type { holydata } from '#equipment/gems/holydata';
import { holymanager } from '#equipment/gems/holymanager';
import { type AttributesByID, effectsOf, initAttr, sumByID, valuesByID } from '#heroes/power/attributes';
import { differenceOf, type GrowthStep, inTurn } from '#heroes/power/growths';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { systemmanager } from '#ui/systems/systemmanager';

// The next steps of all ways in which equipment makes the hero stronger.

const db = clientdb.instance;
const equipment = equipmanager.instance;

const worn = () => equipment.equipSlotList.filter(({ equip }) => equip);

function qualityOf(piece: equipdata, level: number): AttributesByID {
  const { baseAttr, extAttr } = piece.getQualityAttrByLv(level);
  return sumByID(baseAttr, ...extAttr.map(({ type, value }) => ({ [type]: value })));
}

/** What a master adds when the weakest piece rises. */
function mastery(kind: EQUIP_MASTER, level: number): AttributesByID {
  const [now, next] = [level, level + 1].map((at) => effectsOf(db.getEquipMasterCfgByTypeAndLV(kind, at)));
  return differenceOf(now, next);
}

export const enhancing = () =>
  inTurn(
    worn(),
    ({ level }) => level,
    ({ equip }, level, isWeakest) => ({
      costs: level < equipment.getEquipMaxLevel() ? db.getEquipStrongCost(level) : [],
      adds: sumByID(equip!.growAttr, isWeakest ? mastery(EQUIP_MASTER.STRONG, level) : {}),
    }),
  );

export const purifying = () =>
  inTurn(
    worn().map(({ equip }) => equip!),
    ({ qualityLevel }) => qualityLevel,
    (piece, level) => ({
      costs: db.getEquipQualityCost(piece.type, level, piece.equipGrade),
      adds: differenceOf(qualityOf(piece, level), qualityOf(piece, level + 1)),
    }),
  );

/**
 * With the first stone that the player has, and the average number of tries for a star. Leaves out the master's bonus,
 * because it needs all pieces.
 */
export const starring = () =>
  inTurn(
    worn(),
    ({ star }) => star,
    (slot, star) => {
      const row = db.getData('equipstar')?.[slot.baseID]?.[star + 1];
      const stones = db.getEquipStarCost(slot.baseID, star);
      const at = stones.findIndex((stone) => !db.lackOf([stone]));
      if (!row || at < 0) return undefined;
      const tries = Math.ceil(10_000 / [row.successPer1, row.successPer2, row.successPer3][at]);
      return {
        costs: [{ ...stones[at], need: stones[at].need * tries }],
        adds: differenceOf(slot.getStarAttrByLv(star), slot.getStarAttrByLv(star + 1)),
      };
    },
  );

export const forging = () =>
  inTurn(
    worn(),
    ({ soullevel }) => soullevel,
    (slot, level, isWeakest) => ({
      costs: db.getEquipSoulCost(slot.baseID, level),
      adds: sumByID(
        differenceOf(slot.getSoulAttrByLv(level), slot.getSoulAttrByLv(level + 1)),
        isWeakest ? mastery(EQUIP_MASTER.SOUL, level) : {},
      ),
    }),
  );

/** The best piece of the bag for each slot. */
export function* wearing(): Iterable<GrowthStep> {
  const { playerLevel } = systemmanager.instance;
  const wearable = equipment.getUnequippedList().filter((piece) => piece.playerLvNeed <= playerLevel);
  for (const slot of equipment.equipSlotList) {
    const now = slot.equip ? valuesByID(slot.equip.getAttr()) : {};
    const gains = wearable.flatMap((piece) => {
      if (!slot.equipType.includes(piece.type)) return [];
      const adds = differenceOf(now, valuesByID(piece.getAttr(slot)));
      return { adds, power: petcalculatemanager.instance.getFightPointByAttr(initAttr(adds)) };
    });
    const [best] = gains.sort((a, b) => b.power - a.power);
    if (best?.power > 0) yield { costs: [], adds: best.adds };
  }
}

/** The best free gems, into empty sockets first, then in place of lesser ones. */
export function* inlaying(): Iterable<GrowthStep> {
  const taken = new Set<holydata>();
  for (const slot of worn()) {
    const sockets = equipment.getStoneIdListBySlotID(slot.baseID).map((id) => holymanager.instance.getHoly(id));
    sockets.sort((a, b) => (a?.getLevel() ?? 0) - (b?.getLevel() ?? 0));
    for (const set of sockets) {
      const best = betterGems(slot, set).find((gem) => !taken.has(gem));
      if (!best) break;
      taken.add(best);
      yield { costs: [], adds: differenceOf(set?.getAttr() ?? {}, best.getAttr()) };
    }
  }
}
