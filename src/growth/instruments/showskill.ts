import { gathermanager } from '#battle/entry/gathermanager';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { AssetType, resmanager } from '#startup/resmanager';
import { addResCacheToBaseComponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const TOP_LEVEL = 6;
const SECONDS = 60;

/** A small battle with one skill at its highest level; `id`: a row of `skill`, at any level. */
export function showSkill(id: number): void {
  const mapFile = clientdb.instance.getCtrlCfgValueByName('skill_show_map');
  const level = setting('skill_show_monsterLv');
  const path = `prefab/gather/map/${mapFile}`;
  resmanager.instance.loadResource(AssetType.Prefab, path, (error) => {
    if (error) {
      tipsmanager.instance.flyMsg('地图不存在，请检测输入信息');
      return;
    }
    addResCacheToBaseComponent(null, AssetType.Prefab, path);
    const skillIDList = [10 * Math.floor(id / 10) + TOP_LEVEL];
    const mapCfg = { mapFile, level, time: SECONDS, skillIDList, buffList: [], isPreview: true };
    gathermanager.instance.onGatherStart({ battleType: GATHER_BATTLE_TYPE.测试, mapId: 0, seed: 0, mapCfg });
  });
}
