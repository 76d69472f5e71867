import type { FirePrefab } from '#battle/emitters/fireprefab';
import type { BattleMode } from '#battle/entry/battlemode';
import type { GatherStart } from '#battle/entry/gatherstart';
import type { MapPrefab } from '#battle/map/mapdata';
import { arsenal } from '#battle/picks/arsenal';
import type { gatherskillpool } from '#battle/picks/gatherskillpool';
import type { HeroRecord } from '#battle/role/role';
import type { BattlePlan } from '#battle/world/gathercontrol';
import { clientdb } from '#data/tables/clientdb';
import { nameOf } from '#engine/asset';
import { loadCode } from '#engine/bundle';
import type { AttributeMap } from '#heroes/power/attributes';
import { playerdata } from '#main/player/playerdata';
import { AssetType, resmanager } from '#startup/resmanager';
import { addResCacheToBaseComponent } from '#ui/nodes/basecomponent';

const FIRES = 'prefab/battle/skills';
const firePaths = () =>
  resmanager.instance.getBundleByDir(AssetType.Prefab, FIRES)?.list(AssetType.Prefab, FIRES) ?? [];
const bodies = () => loadCode(() => import('#battle/enemy/bodies'));
export const worldCode = () => loadCode(() => import('#battle/world/gathercontrol'));

/** Preloads what every battle needs, so that the first one begins without waiting. */
export function fetchBattle(): void {
  for (const path of ['prefab/gather/gatherview', 'prefab/gather/tips/skillselected', ...firePaths()])
    resmanager.instance.preloadResource(AssetType.Prefab, path);
  void bodies();
  void worldCode();
}

/** A hero between two battles, without skills and buffs. */
export type Hero = Omit<HeroRecord, 'skills' | 'buffs'>;

export function ownHero(): Hero {
  const { roleId, attr, baseInfo } = playerdata.instance.getPlayerInfo();
  const beasts = [1, 2].flatMap((pos) => {
    const beast = arsenal.beasts?.getPosAnimal(pos);
    return beast ? { code: beast.getBase().code2, skill: beast.curSkillId, pos } : [];
  });
  return { roleId, level: baseInfo.lvl, attr: attr as AttributeMap, beasts };
}

/** Loads all that a battle needs, its view and popups included. */
export async function planBattle(
  mode: BattleMode,
  start: GatherStart,
  hero: Hero,
  skillPool: gatherskillpool,
): Promise<BattlePlan> {
  const { seed, mapCfg: test, players } = start;
  const mapCfg = mode.map(start);
  if (!mapCfg) throw new Error('there is no such place');
  const choice = players ? 'skillselected_team' : 'skillselected';
  const shown = ['prefab/gather/gatherview', `prefab/gather/tips/${choice}`, mode.hud ?? [], mode.scenery ?? []].flat();
  const [map, { default: enemies }, factory, emitters] = await Promise.all([
    load<MapPrefab>(`prefab/gather/map/${mapCfg.mapFile}`),
    bodies(),
    mode.factory?.(),
    Promise.all(firePaths().map(async (path) => [nameOf(path), await load<FirePrefab>(path)] as const)),
    ...shown.map((path) => load(path)),
  ]);
  skillPool.addInitSkill();
  const tried = (test?.skillIDList ?? []).map((id) => clientdb.instance.getSkillByCfgID(id)!);
  const skills = [
    ...[...skillPool.mySkill].map(([id, level]) => ({ id, level })),
    ...tried.map(({ skillID, level }) => ({ id: skillID, level })),
  ];
  return {
    mode,
    factory,
    mapCfg,
    map: map(mapCfg.map ?? 1),
    heroes: [{ ...hero, skills, buffs: test?.buffList ?? skillPool.buffList }],
    roleID: hero.roleId,
    skillPool,
    fires: new Map(emitters),
    enemies,
    seed,
  };
}

function load<T>(path: string): Promise<T> {
  return new Promise((done, fail) =>
    resmanager.instance.loadResource(AssetType.Prefab, path, (error, asset) => {
      if (!asset) {
        fail(error);
        return;
      }
      addResCacheToBaseComponent(null, AssetType.Prefab, path);
      done(asset.data as T);
    }),
  );
}
