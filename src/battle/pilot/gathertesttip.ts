import { gathermanager } from '#battle/entry/gathermanager';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import { storage } from '#engine/platform/storage';
import type { EditBox } from '#engine/text/editbox';
import type { Button } from '#engine/touch/button';
import { AssetType } from '#startup/resmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/gathertesttip': gathertesttip;
  }
}

/** Storage keys of the fields, and their first values. */
const kept = {
  map: ['gather_test_map', 'gather_map_test'],
  level: ['gather_test_level', '1'],
  time: ['gather_test_time', '360'],
  skill: ['gather_test_skill', '11011'],
  buff: ['gather_test_buff', ''],
} as const;
type Field = keyof typeof kept;

const db = clientdb.instance;

/** For development: a battle on any map, with any skills and buffs. */
export class gathertesttip extends basetip {
  edit_map!: EditBox;
  edit_level!: EditBox;
  edit_time!: EditBox;
  edit_skill!: EditBox;
  edit_buff!: EditBox;
  btn_start!: Button;

  override onLoad(): void {
    super.onLoad();
    for (const [field, [key, usual]] of Object.entries(kept)) {
      if (storage.get(key) === null) storage.set(key, usual);
      this[`edit_${field as Field}`].text = storage.get(key)!;
    }
    this.onPress(this.btn_start, this.#start);
  }

  #start(): void {
    const { edit_map, edit_level, edit_time, edit_skill, edit_buff } = this;
    const [level, time] = [edit_level, edit_time].map(({ text }) => Number(text));
    const skillIDList = edit_skill.text.split(';').map(Number);
    const buffList = edit_buff.text ? edit_buff.text.split(';') : [];
    const fault =
      (!db.getData('monsterlv')?.[level] && '怪物等级输入有误，请填写monsterlv表对应等级') ||
      (!time && '战斗时长输入有误') ||
      (!edit_skill.text && '战斗技能不能为空') ||
      (skillIDList.some((id) => !db.getSkillByCfgID(id)) && '战斗技能输入有误，请填写skill对应ID') ||
      (buffList.some((text) => !/^\d+\+\d+$/.test(text)) && '战斗buff输入有误，请按格式填写');
    if (fault) {
      tipsmanager.instance.flyMsg(fault);
      return;
    }
    const mapFile = edit_map.text;
    this.loadResource(AssetType.Prefab, `prefab/gather/map/${mapFile}`, (error) => {
      if (error) {
        tipsmanager.instance.flyMsg('地图不存在，请检测输入信息');
        return;
      }
      for (const [field, [key]] of Object.entries(kept)) storage.set(key, this[`edit_${field as Field}`].text);
      const mapCfg = { mapFile, level, time, skillIDList, buffList };
      gathermanager.instance.onGatherStart({ battleType: GATHER_BATTLE_TYPE.测试, mapId: 0, seed: 0, mapCfg });
    });
  }
}
