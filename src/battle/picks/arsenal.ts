import type { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import type { Row } from '#data/tables/tables';

/** What a magic instrument brings into a battle. */
export interface Instrument {
  /** Row of `skill` at level 1; 0 without a skill. */
  readonly curSkillId: number;
  /** Standing buffs as `id+level`, joined by ";". */
  readonly buff: string;
}

/** The player's magic instruments. Kind 1 brings active skills, kind 2 passive ones. */
export interface Instruments {
  /** Slot -> instrument id, 0 for an empty slot, in the plan that this battle goes by. */
  getFaQiByType(kind: number, battleType?: GATHER_BATTLE_TYPE): Readonly<Record<number, number>>;
  getFaQiSlotIsUnlock(kind: number, slot: number): boolean;
  /** Those that no slot holds, the plainest first. */
  getUnuseDataByTp(kind: number): readonly Instrument[];
  getFaqiData(id: number): Instrument;
  /** Level of a handbook group, -1 as long as one of its instruments is missing. */
  getGuideLv(group: number): number;
}

/** The martial arts behind the two skill buttons. */
interface MartialArts {
  /** Left and right; `id` 0: an empty slot. Ids from 4000 on are divine skills (ShenGong), those below ultimate ones (JueJi). */
  getWuXueEquipList(): readonly { id: number; lv: number }[];
  getJueJiConfigData(id: number, level: number): Row<'wuxueSkill1'> | null;
  getShenGongConfigData(id: number, level: number): Row<'wuxueSkill2'> | null;
  /** `tier` 3: ultimate, 4: divine. */
  getIconPath(code: string, tier: number): string;
}

/** The beasts that run along. */
interface Beasts {
  /** Left (1) and right (2) of the hero. */
  getPosAnimal(pos: number): { getBase(): Row<'animalinfo'>; readonly curSkillId: number } | null;
}

/** What the player brings into a battle; each manager is set by its feature's `register.ts`. */
export const arsenal: { instruments?: Instruments; arts?: MartialArts; beasts?: Beasts } = {};
