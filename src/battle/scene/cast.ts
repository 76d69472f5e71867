import type { baseprop } from '#battle/emitters/baseprop';
import { sizeOf } from '#battle/enemy/enemy';
import { BEAST_SCALE } from '#battle/scene/beasts';
import { skillsOf } from '#battle/waves/recruit';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { ENEMY_TYPE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Sheet } from '#engine/picture/sheet';
import { Flipbook } from '#engine/skeleton/flipbook';
import type { SkeletonData } from '#engine/skeleton/skeletondata';

const db = clientdb.instance;

/** The monsters that will come. */
function monstersOf({ mapsystem, enemies, plan }: gathercontrol): Row<'monster'>[] {
  const ids = plan.mode.cast?.() ?? mapsystem.data.monsterArray.map(({ id }) => id);
  const rows = ids.map((id) => db.getData('monster')?.[id]);
  return [...new Set(rows)].filter((row): row is Row<'monster'> => row !== undefined && row.code in enemies);
}

/** The figures of all who appear in a battle, by their code. `load` finds a skeleton by its folder and name. */
export async function castOf(
  battle: gathercontrol,
  sheet: Sheet,
  load: (model: string) => Promise<SkeletonData | null>,
): Promise<Map<string, Flipbook>> {
  const books = new Map<string, Flipbook>();
  const add = async (code: string, model: string, scale: number, isRimmed: boolean) => {
    const data = await load(model);
    if (data) books.set(code, new Flipbook(data, sheet, scale, isRimmed));
  };
  const monsters = monstersOf(battle);
  await Promise.all([
    ...[...new Set(monsters.map(({ code }) => code))].map((code) => {
      const { model, radius } = battle.enemies[code];
      const ranks = monsters.filter((row) => row.code === code).map(({ type }) => type);
      const scale = Math.max(...ranks.map((rank) => sizeOf(rank, radius) / radius));
      return add(code, model, scale, Math.max(...ranks) > ENEMY_TYPE.小怪);
    }),
    ...battle.plan.heroes
      .flatMap(({ beasts = [] }) => beasts)
      .map(({ code }) => add(code, `animal/${code}`, BEAST_SCALE, true)),
  ]);
  return books;
}

/** The emitters of the monsters' skills. */
export function blowsOf(battle: gathercontrol): baseprop[] {
  return monstersOf(battle)
    .flatMap(skillsOf)
    .flatMap(({ fireRes, fireId }) => battle.fires.get(fireRes)?.propList.find(({ id }) => id === fireId) ?? []);
}
