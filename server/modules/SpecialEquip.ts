import { levelEffects, RATES } from '#equipment/special/effects';
import { effectsOf, sumByID } from '#heroes/power/attributes';
import { part } from '#modes/formation/fight/fighters';
import type { SpecialEquipRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Goods, Role } from '#server/base/role';
import { demand, price, rowOf } from '#server/base/rules';
import { setting } from '#server/base/tables';
import { heroes, protagonist } from '#server/heroes/heroes';
import type { ServerModule } from '#server/modules/module';
import { strength } from '#server/player/strength';

/** By hero; there is no record until the first step. */
const specials = new Belongings<SpecialEquipRecord>(
  () => ({}),
  (role, changed) => role.push('SpecialEquip', 'updateSpecialEquipDB', changed),
  (role, ids) => {
    for (const id of ids) role.push('SpecialEquip', 'delSpecialEquipDB', id);
  },
);

const START: SpecialEquipRecord = { grade: 0, quality: 0, star: 0 };
const TOP = 'equip_refine_top';

/** The hero's type and its special equipment, which must be open to it. */
function specialOf(role: Role, heroId: number): [petId: number, special: SpecialEquipRecord] {
  const { id, awake } = heroes.get(role, heroId);
  const { unlockSpecialEquipLv } = rowOf('pet', { ID: id }, 'common_game_config');
  const isOpen = role.record.level >= setting('open_lv_specialequip') && unlockSpecialEquipLv > 0;
  // The protagonist never awakens.
  const isReady = protagonist(role)[0] === heroId || awake.level >= unlockSpecialEquipLv;
  demand(isOpen && isReady, 'insufficient_conditions');
  return [id, specials.of(role)[heroId] ?? START];
}

const levelPrice = (lv: number) => price(rowOf('specialequiplevel', { lv }, TOP), 'costItem#', 'costNum#');
const starPrice = (petId: number, star: number) =>
  price(rowOf('specialequipstar', { petId, star }, TOP), 'costItem#', 'costNum#');
const stageOf = (petId: number, brokenMirror: number) => rowOf('specialequipquality', { petId, brokenMirror }, TOP);

function raise(role: Role, heroId: number, cost: Goods[], changes: Partial<SpecialEquipRecord>): object {
  role.pay(cost);
  specials.put(role, heroId, { ...START, ...specials.of(role)[heroId], ...changes });
  return {};
}

const upTo = (count: number, first = 1) => Array.from({ length: count }, (_, i) => i + first);

export default {
  load: { setSpecialEquipDB: specials.of },

  shows: (role) => ({ specialEquipDB: specials.of(role) }),

  /** Of the protagonist's equipment, levels give attributes, and stars raise those that he has. */
  arms(role) {
    const [heroId, { id }] = protagonist(role);
    const special = specials.of(role)[heroId];
    if (!special) return {};
    const { attr } = strength(role);
    const stars = effectsOf(rowOf('specialequipstar', { petId: id, star: special.star }, TOP), 'effectType', 'value');
    const raised = Object.entries(RATES).map(([type, rate]) => [type, part(attr[+type] ?? 0, stars[rate] ?? 0)]);
    return sumByID(levelEffects(stageOf(id, special.quality), special.grade), Object.fromEntries(raised));
  },

  requests: {
    intensify(role, heroId: number) {
      const [petId, { grade, quality }] = specialOf(role, heroId);
      demand(grade < stageOf(petId, quality).maxLv, TOP);
      return raise(role, heroId, levelPrice(grade + 1), { grade: grade + 1 });
    },

    brokenMirror(role, heroId: number) {
      const [petId, { grade, quality }] = specialOf(role, heroId);
      const stage = stageOf(petId, quality);
      stageOf(petId, quality + 1);
      demand(grade === stage.maxLv, 'insufficient_conditions');
      return raise(role, heroId, price(stage, 'costItem#', 'costNum#'), { quality: quality + 1 });
    },

    awake(role, heroId: number) {
      const [petId, { star }] = specialOf(role, heroId);
      return raise(role, heroId, starPrice(petId, star + 1), { star: star + 1 });
    },

    /** Everything spent comes back. */
    reborn(role, heroId: number) {
      const [petId, { grade, quality, star }] = specialOf(role, heroId);
      demand(grade || quality || star, 'insufficient_conditions');
      role.pay([[setting('reset_specialequip_item'), setting('reset_specialequip_item_number')]]);
      specials.remove(role, heroId);
      const spent = [
        ...upTo(grade).flatMap(levelPrice),
        ...upTo(quality, 0).flatMap((stage) => price(stageOf(petId, stage), 'costItem#', 'costNum#')),
        ...upTo(star).flatMap((at) => starPrice(petId, at)),
      ];
      return { dropData: role.give(spent) };
    },
  },
} satisfies ServerModule<'SpecialEquip'>;
