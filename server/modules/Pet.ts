import type { ServerModule } from '#server/module';
import { perRole } from '#server/role';
import { setting } from '#server/tables';

/** The role's heroes by server id; the protagonist is the first. */
export const heroes = perRole(() => ({ 1: newHero(setting('newbie_pet_id')) }));

/** The hero comes with the first realm nearly done: some strength, and a breakthrough soon. */
function newHero(id: number) {
  return {
    id,
    level: 3,
    curpercent: 15,
    exp: 0,
    breakLv: 0,
    throughLv: 0,
    through_percent: 0,
    through_time: 0,
    formation: 1,
    body: { bodyId: 1, point: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 }, willPower: 0, curpercent: 0 },
    awake: { level: 0 },
    culture: { hp: [0, 0], atk: [0, 0], def: [0, 0], spe: [0, 0] },
    potential: { level: 1, exp: 0, time: 0 },
    feeds: { pet: [], item: [], exp: 0, gold: 0, pot: 0 },
    power: 0,
    evolve: 0,
    grade: 0,
    skillLvl: 1,
  };
}

export default {
  load: { onSetPetDB: heroes },
} satisfies ServerModule<'Pet'>;
