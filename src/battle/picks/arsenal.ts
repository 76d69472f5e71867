import type { Row } from '#data/tables/tables';

/** What a magic instrument brings into a battle. */
export interface Instrument {
  /** Row of `skill` at level 1; 0 without a skill. */
  readonly curSkillId: number;
  /** Standing buffs as `id+level`, joined by ";". */
  readonly buff: string;
}

/** The player's magic instruments. Kind 1 brings active skills, kind 2 passive ones. */
export interface Instruments<One extends Instrument = Instrument> {
  /** Slot -> instrument id, 0 for an empty slot, in the plan for this kind of battle. */
  getFaQiByType(kind: number, battleType?: number): Readonly<Record<number, number>>;
  getFaQiSlotIsUnlock(kind: number, slot: number): boolean;
  /** Those that no slot holds, the plainest first. */
  getUnuseDataByTp(kind: number): readonly One[];
  getFaqiData(id: number): One;
  /** Level of a handbook group, -1 as long as one of its instruments is missing. */
  getGuideLv(group: number): number;
}

/** The beasts that run along. */
interface Beasts {
  /** Left (1) and right (2) of the hero. */
  getPosAnimal(pos: number): { getBase(): Row<'animalinfo'>; readonly curSkillId: number } | null;
}

/** What the player brings into a battle; each manager is set by its feature's `register.ts`. */
export const arsenal: { instruments?: Instruments; beasts?: Beasts } = {};

/** The instruments in the open slots of a kind. With `standIns`, the plainest of the others fill the empty slots. */
export function lineUp<One extends Instrument>(
  instruments: Instruments<One>,
  kind: number,
  { battleType, standIns }: { battleType?: number; standIns: boolean },
): Map<number, One> {
  const spare = standIns ? [...instruments.getUnuseDataByTp(kind)] : [];
  const fighters = new Map<number, One>();
  for (const [slot, id] of Object.entries(instruments.getFaQiByType(kind, battleType))) {
    if (!instruments.getFaQiSlotIsUnlock(kind, Number(slot))) continue;
    const fighter = id ? instruments.getFaqiData(id) : spare.shift();
    if (fighter) fighters.set(Number(slot), fighter);
  }
  return fighters;
}
