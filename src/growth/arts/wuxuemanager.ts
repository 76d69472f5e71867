import { DIVINE } from '#data/commondefine';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { costs } from '#data/tools/costs';
import { arttier } from '#growth/arts/arttier';
import { divinetier } from '#growth/arts/divinetier';
import { type AttributeMap, initAttr, sumByID } from '#heroes/power/attributes';

const SLOTS = [0, 1];
const folders = ['xinfa', 'gongfa', 'jueji', 'shengong'];

/** The player's martial arts: inner methods, techniques, ultimate and divine skills. Two skills go into battle. */
export class wuxuemanager {
  static readonly instance = new wuxuemanager();

  readonly xinfa = new arttier('wuxueEffect1', 110001);
  readonly gongfa = new arttier('wuxueEffect2', 110003);
  readonly jueji = new arttier('wuxueSkill1', 110004);
  readonly shengong = new divinetier(this.jueji);
  /** Skill ids in the left (0) and the right (1) slot. */
  readonly #slots = new ownedrecord<Record<string, number>>(() => ({ 0: 0, 1: 0 }));

  getIconPath(code: string, tier: number): string {
    return `icon/${folders[tier - 1]}/${code}`;
  }

  // --- skills

  getJueJiConfigData(id: number, level: number): Row<'wuxueSkill1'> | null {
    return this.jueji.getConfigData(id, level);
  }
  /** For level 0 (not activated yet) it returns the row of level 1. */
  getShenGongConfigData(id: number, level: number): Row<'wuxueSkill2'> | null {
    return this.shengong.getConfigData(id, level || 1);
  }

  setEquipData([left, right]: readonly number[] = []): void {
    this.#slots.set({ 0: left, 1: right });
  }
  updateEquipData(equip: Record<string, number>): void {
    this.#slots.update(equip);
  }

  /** 0: the slot is empty. */
  getWuXueEquipId(slot: number): number {
    return this.#slots.fields[slot];
  }

  /** The skills of the two buttons in battle; id 0: none. */
  getWuXueEquipList(): { id: number; lv: number }[] {
    return SLOTS.map((slot) => {
      const id = this.getWuXueEquipId(slot);
      if (!id) return { id, lv: 0 };
      return { id, lv: id < DIVINE ? (this.jueji.getLevel(id) ?? 1) : this.shengong.getLevel(id) };
    });
  }

  getAllCanEquipSkill(): (Row<'wuxueSkill1'> | Row<'wuxueSkill2'>)[] {
    return [...this.shengong.learnedRows, ...this.jueji.learnedRows];
  }

  /** The slot is empty, and the player has a skill that is in no slot. */
  isCanEquipWuxue(slot: number): boolean {
    const filled = SLOTS.filter((one) => this.getWuXueEquipId(one)).length;
    return !this.getWuXueEquipId(slot) && this.getAllCanEquipSkill().length > filled;
  }

  // --- attributes

  /** What all arts give the hero, whether they are in a battle slot or not. */
  getAllAttr(): AttributeMap {
    if (!this.xinfa.isOpen) return initAttr();
    const open = [this.xinfa, this.gongfa, this.jueji, this.shengong].filter((tier) => tier.isOpen);
    return initAttr(sumByID(...open.map((tier) => tier.attributes)));
  }

  // --- what waits for the player

  isWuXueRedPoint(): boolean {
    return this.xinfa.isRed || this.gongfa.isRed;
  }
  isShenGongRedPoint(): boolean {
    return this.getJueJiIsRed() || this.shengong.isRed;
  }
  getJueJiIsRed(): boolean {
    const { jueji } = this;
    const canUnlock = (id: number) => {
      const scroll = costs(jueji.getConfigData(id, 1), 'unlockItem', 'unlockItemNum', 1);
      return !jueji.isLearned(id) && !clientdb.instance.lackOf(scroll);
    };
    return (
      jueji.isOpen && (SLOTS.some((slot) => this.isCanEquipWuxue(slot)) || jueji.ids.some(canUnlock) || jueji.isRed)
    );
  }
}
