import { ask } from '#data/ask';
import { commondefine, kindOf } from '#data/commondefine';
import { currencies, VIP_EXPERIENCE } from '#data/goods';
import { type ObjectRecord, objectKinds } from '#data/records/objectkinds';
import type { Setting } from '#data/tables/rows';
import { tablegetters } from '#data/tables/tablegetters';
import { clone } from '#data/tools/clone';
import type { Cost } from '#data/tools/costs';

/** Kind of object -> its table. `base`: ids differ there; it is added to the last four digits. */
const objectRows: Record<number, [table: string, base?: number]> = {
  [commondefine.T_PET]: ['pet'],
  [commondefine.T_SPIRITE]: ['pet', 10000],
  [commondefine.T_EQUIP]: ['equip'],
  [commondefine.T_ITEM]: ['item'],
  [commondefine.T_EQUIP_FRAGMENT]: ['equip', 30000],
  [commondefine.T_HOLY]: ['gongfa'],
  [commondefine.T_HOLY_FRAGMENT]: ['holyfragment'],
  [commondefine.T_AWAKE_ITEM]: ['wakeitem'],
  [commondefine.T_ARTIFACT]: ['artifact'],
  [commondefine.T_MACHA]: ['mecha'],
  [commondefine.T_BATTLE_PET]: ['animal'],
  [commondefine.T_BATTLE_PET_FRAGMENT]: ['animal', 110000],
  [commondefine.T_TREASURE]: ['treasure'],
  [commondefine.T_TREASURE_FRAGMENT]: ['treasurechip'],
};

/** Control values, and objects by their id. */
export class objectlookups extends tablegetters {
  // --- control values

  getCtrlCfgValueByName(name: Setting): string {
    return this.getCtrlCfgBtName(name)?.value ?? '';
  }

  getGrowBase(n: number): number | undefined {
    const row = this.getCtrlCfgBtName(`pet_grow_base${n}`);
    return row ? Number(row.value) : undefined;
  }

  /** Items that give hero experience, the smallest first. */
  getExpPets(): { ID: number; expSupport: number }[] {
    const numbers = (name: string) => this.getCtrlCfgBtName(name)?.value.split(';').filter(Boolean).map(Number) ?? [];
    const support = numbers('pet_exp_pet_value');
    return numbers('pet_exp_pet_id')
      .map((ID, i) => ({ ID, expSupport: support[i] }))
      .sort((a, b) => a.expSupport - b.expSupport);
  }

  isExpPet(id: number): boolean {
    return this.getExpPets().some((pet) => pet.ID === id);
  }

  // --- objects of any kind

  /** A copy of an object's row, and its kind. */
  // biome-ignore lint/suspicious/noExplicitAny: the row's table depends on the id
  getBaseDataByID(id: number): { baseData: any; types: number } {
    const types = kindOf(id);
    const owned = objectKinds.get(types)?.row?.(id);
    const [table, base] = objectRows[types] ?? [];
    const row = owned ?? (table && this.getBaseVoById_not_Clone(table, base ? base + (id % 10000) : id));
    return { baseData: clone(row) || null, types };
  }

  /** The player's record of an object; for currencies, too, its count is what he has. */
  getDataByID(id: number): ObjectRecord | null {
    const record = objectKinds.get(kindOf(id))?.record?.(id) ?? null;
    const currency = currencies[id as keyof typeof currencies];
    if (currency) record?.setCount(ask.roleVo()?.[currency] ?? 0);
    else if (id === VIP_EXPERIENCE) record?.setCount(0);
    return record;
  }

  /** The first item of a price that the player has too little of; undefined: he can pay. */
  lackOf(price: readonly Cost[]): Cost | undefined {
    const needOf = (id: number) => price.reduce((sum, { itemId, need }) => (itemId === id ? sum + need : sum), 0);
    return price.find(({ itemId }) => (this.getDataByID(itemId)?.getCount() ?? 0) < needOf(itemId));
  }
}
