import { ask } from '#data/ask';
import { counted } from '#data/records/counted';
import { owned } from '#data/records/owned';
import { clientdb } from '#data/tables/clientdb';
import type { Setting } from '#data/tables/rows';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { getEquipMasterLevelByEquipList, getMasterAttr, getSuitAttr, type MasterLevels } from '#equipment/gear/bonuses';
import { equipdata } from '#equipment/gear/equipdata';
import { equipslotdata } from '#equipment/gear/equipslotdata';
import { type AttributeMap, addAttr, initAttr, setTypeAttrByAttr } from '#heroes/power/attributes';
import type { EquipRecord, EquipSlotRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const db = clientdb.instance;
const settingOf = (name: Setting) => setting(name) || 1;

const WEAPON_SLOT = 1;
/** Slots whose pieces count for the masters. */
const MASTERED = [1, 2, 3, 4];

/** The player's equipment: its slots, and the pieces in them and in the bag. */
export class equipmanager {
  static readonly instance = new equipmanager();

  readonly #pieces = new owned<equipdata, EquipRecord>((record, id, known) => {
    if (!known && !db.getData('equip')?.[record.id]) {
      tipsmanager.instance.flyMsg(text(203866) + text(101262) + record.id);
      return undefined;
    }
    const piece = known ?? new equipdata(record.id);
    piece.setData(id, record);
    return piece;
  });
  readonly #slots = new owned<equipslotdata, EquipSlotRecord | undefined>((record, id, known) => {
    const slot = known ?? (db.getData('equipslot')?.[id] && new equipslotdata(id));
    slot?.setData(record);
    return slot;
  });
  /** Gem -> the slot that it sits in. */
  readonly #gemSlots = counted(
    () => new Map(this.#slots.all.flatMap((slot) => Object.values(slot.stoneList).map((gem) => [gem, slot.svrID]))),
  );

  // --- records of the servers, in any order

  setEquipDB(pieces: Record<string, EquipRecord>): void {
    this.#pieces.set(pieces);
    this.#bind();
  }

  updateEquip(pieces: Record<string, EquipRecord>): void {
    this.#pieces.update(pieces);
    this.#bind();
  }

  delEquip(ids: readonly number[]): void {
    this.#pieces.remove(ids);
    this.#bind();
  }

  /** Slots without a record exist, too. */
  setEquipSlotDB(slots: Record<string, EquipSlotRecord>): void {
    this.#slots.set(Object.fromEntries(db.rows('equipslot').map(({ ID }) => [ID, slots[ID]])));
    this.#bind();
  }

  updateEquipSlotDB(slots: Record<string, EquipSlotRecord>): void {
    this.#slots.update(slots);
    this.#bind();
  }

  /** Puts the pieces into the slots that name them, if their records are here. */
  #bind(): void {
    for (const slot of this.#slots.all) slot.equip = this.#pieces.get(slot.getData().equipID);
  }

  // --- slots

  /** The unlocked ones. */
  get equipSlotList(): equipslotdata[] {
    return this.#slots.all.filter((slot) => slot.isUnlock);
  }

  getEquipSlotByPosIndex(slotID: number): equipslotdata | undefined {
    return this.#slots.get(slotID);
  }

  /** Gems in the open sockets of a slot, 0 for an empty one. */
  getStoneIdListBySlotID(slotID: number): number[] {
    const slot = this.#slots.get(slotID);
    return slot ? this.openSockets.map((_, socket) => slot.stoneList[socket] ?? 0) : [];
  }

  /** Player levels that have opened a socket in each slot. */
  get openSockets(): number[] {
    const levels = db.getCtrlCfgValueByName('equip_stone_Open_PlayerLv').split(';').map(Number);
    return levels.filter((level) => level <= systemmanager.instance.playerLevel);
  }

  isEquippedByHolyId(gem: number): boolean {
    return this.#gemSlots().has(gem);
  }

  // --- pieces

  getEquipList(): equipdata[] {
    return this.#pieces.all;
  }
  getUnequippedList(): equipdata[] {
    return this.#pieces.all.filter((piece) => !piece.isEquipped);
  }
  getUnequippedAndUnlockList(): equipdata[] {
    return this.getUnequippedList().filter((piece) => !piece.isLock);
  }
  getEquipBySvrID(id: number): equipdata | undefined {
    return this.#pieces.get(id);
  }
  getEquipBySlotIdx(slotID: number): equipdata | undefined {
    return this.#slots.get(slotID)?.equip;
  }

  /** Whether there is no room for `count` more pieces; then the player is asked to make some. */
  isEquipBagFull(count = 1): boolean {
    const most = db.getData('exp')?.[ask.roleVo()?.level ?? 1]?.equipCountLimit ?? 0;
    if (most >= this.#pieces.all.length + count) return false;
    const clear = () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ALTAR);
    tipsmanager.instance.showConfirm(clear, '', text(102110), null, text(102112), 2);
    return true;
  }

  // --- limits

  getEquipMaxLevel(): number {
    return systemmanager.instance.playerLevel * settingOf('equip_Lev_PlayerLv');
  }
  getEquipMaxGrade(): number {
    return settingOf('equip_grade_maxlevel');
  }

  // --- the weapon: it shapes the hero's arms and gives a skill to the battle

  getWeaponType(): number | undefined {
    return this.getEquipBySlotIdx(WEAPON_SLOT)?.getBase().weaponType;
  }
  getWeaponSkillID(): number | undefined {
    return this.getEquipBySlotIdx(WEAPON_SLOT)?.getBase().weaponSkillID;
  }

  // --- the records, as other players get them

  getEquipInfo(): Record<number, EquipRecord> {
    const worn = this.#pieces.all.filter((piece) => piece.isEquipped);
    return Object.fromEntries(worn.map((piece) => [piece.getID(), piece.getData()]));
  }
  getEquipSlotInfo(): Record<number, EquipSlotRecord> {
    return Object.fromEntries(this.#slots.all.map((slot) => [slot.baseID, slot.getData()]));
  }

  // --- attributes

  getMasterLevels(): MasterLevels {
    return getEquipMasterLevelByEquipList(MASTERED.flatMap((slotID) => this.getEquipBySlotIdx(slotID) ?? []));
  }

  /** All that equipment gives the hero. */
  getAttr(): AttributeMap {
    const sum = initAttr();
    for (const piece of this.#pieces.all) if (piece.isEquipped) addAttr(sum, piece.getAttr());
    setTypeAttrByAttr(sum, getSuitAttr(this.#slots.all));
    return setTypeAttrByAttr(sum, getMasterAttr(this.getMasterLevels()));
  }
}
