import type { FirePrefab } from '#battle/emitters/fireprefab';
import type { Row } from '#data/tables/tables';
import type { Sheet } from '#engine/picture/sheet';
import { Flipbook } from '#engine/skeleton/flipbook';
import type { SkeletonData } from '#engine/skeleton/skeletondata';
import { armsOf } from '#modes/formation/arms';
import { rowOf } from '#modes/formation/foes';
import type { FormationBattle } from '#modes/formation/formationmode';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import type { spells } from '#modes/formation/view/spells';
import { AssetType } from '#startup/resmanager';

/** How a figure is drawn: its size compared with the stages, its outline, and how much nearer to the middle (px). */
export interface Cut {
  readonly scale: number;
  readonly rim?: number;
  readonly nearer: number;
}

const GOLD = 0xffd45e;
const [small, elite, boss]: Cut[] = [
  { scale: 2.5, nearer: 0 },
  { scale: 3.1, rim: GOLD, nearer: 0 },
  { scale: 1.45, rim: GOLD, nearer: 60 },
];
export const beastCut: Cut = { scale: 0.48, nearer: 0 };

export function cutOf(foe: soldiercfg): Cut {
  const { quality } = rowOf(foe);
  if (foe.isBoss || quality >= 7) return boss;
  return quality >= 5 ? elite : small;
}

/** Where the figure of a beast or a foe lies, in `model/`. */
export const beastModel = ({ code2 }: Row<'animalinfo'>): string => `animal/${code2}`;
export const foeModel = (foe: soldiercfg): string => rowOf(foe).spineCode;

type Load = <T>(type: AssetType, path: string) => Promise<T | undefined>;

/** The figures of all who come, by their models; what the heroes throw goes to the `spells`. */
export async function loadTroupe(
  { ourFightList, enemyFightList }: FormationBattle,
  sheet: Sheet,
  spells: spells,
  load: Load,
): Promise<ReadonlyMap<string, Flipbook>> {
  const books = new Map<string, Flipbook>();
  const cuts = new Map<string, Cut>();
  const skills = new Map<number, Row<'skill'>>();
  for (const one of [...ourFightList, ...enemyFightList].flat()) {
    if (!one.gear) cuts.set(foeModel(one), cutOf(one));
    else {
      const { instruments, arts, beasts } = armsOf(one);
      for (const { row } of beasts) cuts.set(beastModel(row), beastCut);
      for (const skill of [...[...instruments, ...beasts].map((arm) => arm.skill), ...arts])
        skills.set(skill.ID, skill);
    }
  }
  await Promise.all([
    ...[...cuts].map(async ([model, { scale }]) => {
      const path = `model/${model}/${model.split('/').at(-1)}`;
      const data = await load<SkeletonData>(AssetType.SkeletonData, path);
      if (data) books.set(model, new Flipbook(data, sheet, scale, true));
    }),
    ...[...skills.values()].map(async (skill) => {
      const emitter = await load<FirePrefab>(AssetType.Prefab, `prefab/gather/fire/${skill.fireRes}`);
      if (emitter) spells.prepare(skill, emitter);
    }),
  ]);
  return books;
}
