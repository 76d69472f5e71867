import { loadsSettled } from '#engine/bundle';
import { engine } from '#engine/engine';
import { Button } from '#engine/touch/button';
import { EQUIP_MASTER } from '#equipment/gear/bonuses';
import { equipmanager } from '#equipment/gear/equipmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Opens the training view with a slot at its highest levels, of which the servers don't know. */
const top = (pageIdx: number) => () => {
  const equipment = equipmanager.instance;
  const [slot] = equipment.equipSlotList;
  const piece = slot.equip!;
  equipment.updateEquip({ [piece.getID()]: { ...piece.getData(), quality: 69 } });
  equipment.updateEquipSlotDB({
    [slot.baseID]: { ...slot.getData(), enhance: equipment.getEquipMaxLevel(), star: 10, soul: 50 },
  });
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.EQUIP_GENIUS, { pageIdx });
};

export default {
  'prefab/tips/equipmastertip': () => tipsmanager.instance.showEquipMasterTip(1, EQUIP_MASTER.STRONG),
  'prefab/equip/layer_equipinfo': async () => {
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.EQUIP_GENIUS);
    await loadsSettled();
    engine.scene!.find('node_view/equipview/btn_info')!.getComponent(Button)!.click();
  },
  'equip/enhanced': top(0),
  'equip/purified': top(1),
  'equip/forged': top(3),
  'equip/starred': top(4),
} satisfies Samples;
