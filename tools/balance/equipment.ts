import { GEAR_KEY } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { getEquipMasterLevelByEquipList, getMasterAttr } from '#equipment/gear/bonuses';
import { equipdata } from '#equipment/gear/equipdata';
import { equipslotdata } from '#equipment/gear/equipslotdata';
import { addAttr, initAttr } from '#heroes/power/attributes';
import type { EquipSlotRecord } from '#net/link/protocol';
import { dropsOf } from './drops';
import type { Player, System } from './player';

const db = clientdb.instance;

/** The slots of equipment, each raised when it is the lowest. */
export class Equipment implements System {
  readonly #slots = db.rows('equipslot').map((row) => new equipslotdata(row.ID));
  #chests = 0;

  constructor() {
    // A new account wears the first four.
    for (const slot of this.#slots.slice(0, 4)) {
      slot.equip = new equipdata(db.rows('equip').find((row) => row.equipType === slot.baseID)!.ID);
    }
  }

  get #worn() {
    return this.#slots.filter((slot) => slot.equip);
  }

  grow(player: Player): boolean {
    let grew = false;
    while (player.pay([{ itemId: GEAR_KEY, need: 1 }])) {
      this.#find(player);
      grew = true;
    }
    const ways = [
      { opens: player.level >= 4, raise: this.#enhance },
      { opens: player.opens(120002), raise: this.#purify },
      { opens: player.opens(120005), raise: this.#star },
      { opens: player.opens(120004), raise: this.#soul },
    ];
    for (const { opens, raise } of ways) while (opens && raise(player)) grew = true;
    return grew;
  }

  #change(slot: equipslotdata, changes: Partial<EquipSlotRecord>): void {
    slot.setData({ ...slot.getData(), ...changes });
  }

  #lowest(measure: (slot: equipslotdata) => number): equipslotdata {
    return this.#worn.reduce((low, slot) => (measure(slot) < measure(low) ? slot : low));
  }

  readonly #enhance = (player: Player): boolean => {
    const slot = this.#lowest(({ level }) => level);
    const most = player.level * Number(db.getCtrlCfgValueByName('equip_Lev_PlayerLv'));
    if (slot.level >= most || !player.raise(db.getEquipStrongCost(slot.level), 901)) return false;
    this.#change(slot, { enhance: slot.level + 1 });
    return true;
  };

  readonly #purify = (player: Player): boolean => {
    const piece = this.#lowest(({ equip }) => equip!.qualityLevel).equip!;
    const price = db.getEquipQualityCost(piece.type, piece.qualityLevel, piece.equipGrade);
    if (!price.length || !player.raise(price, 905)) return false;
    piece.setData(0, { ...piece.getData(), quality: piece.qualityLevel + 1 });
    return true;
  };

  /** Uses the better stones as long as there are some. */
  readonly #star = (player: Player): boolean => {
    const slot = this.#lowest(({ star }) => star);
    const row = db.getData('equipstar')![slot.baseID][slot.star + 1];
    const price = db.getEquipStarCost(slot.baseID, slot.star);
    const stone = price.findIndex((one) => player.pay([one]));
    if (!row || stone < 0) return false;
    player.did(906);
    const luck = slot.luck + 2 - stone;
    const succeeds = luck >= row.bless || player.happens([row.successPer1, row.successPer2][stone]);
    this.#change(slot, succeeds ? { star: slot.star + 1, luck: 0 } : { luck });
    return true;
  };

  readonly #soul = (player: Player): boolean => {
    const slot = this.#lowest(({ soullevel }) => soullevel);
    const price = db.getEquipSoulCost(slot.baseID, slot.soullevel);
    if (!price.length || !player.raise(price, 907)) return false;
    this.#change(slot, { soul: slot.soullevel + 1 });
    return true;
  };

  /** A piece from a chest: an empty slot comes first; what isn't better is broken down. */
  #find(player: Player): void {
    const chest = db.getMarketDrawCfgByLvAndDrawType(player.level, 2)!;
    const isSpecial = ++this.#chests % chest.specialTimes1 === 0;
    const open = this.#slots.filter(({ baseID }) => player.level >= db.getData('equipslot')![baseID].openPlayerLv);
    const slot = open.find(({ equip }) => !equip) ?? player.draw(open);
    const drops = dropsOf(isSpecial ? chest.specialRewardId1 : chest.normalRewardId);
    const fits = drops.filter(({ id }) => slot.equipType.includes(db.getData('equip')![id].equipType));
    const piece = new equipdata(player.draw(fits, ({ weight }) => weight).id);
    const ext = [0, 0].map(() => player.draw(player.happens(2000) ? [5, 6, 7, 8] : [1, 2, 3, 4]));
    piece.setData(0, { ...piece.getData(), ext });
    const old = slot.equip;
    const isBetter = !old || rank(piece) > rank(old);
    const gone = isBetter ? old : piece;
    if (isBetter) slot.equip = piece;
    if (isBetter) player.did(909);
    if (!gone) return;
    player.did(908);
    const { baseReturn, trainReturn } = gone.resolveReturnItem;
    for (const { itemId, need } of [baseReturn, ...trainReturn]) player.give(itemId, need);
  }

  attributes() {
    const worn = this.#worn;
    const masters = getMasterAttr(getEquipMasterLevelByEquipList(worn.slice(0, 4).map(({ equip }) => equip!)));
    return worn.reduce((sum, { equip }) => addAttr(sum, equip!.getAttr()), initAttr(masters));
  }
}

const rank = (piece: equipdata) => 100 * piece.equipGrade + piece.qualityLevel;
