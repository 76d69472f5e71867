import { commondefine, kindOf } from '#data/commondefine';
import type { IconRecord } from '#ui/icons/c_icon';
import { tipsmanager } from '#ui/popups/tipsmanager';

const { T_PET, T_EQUIP, T_HOLY, T_TREASURE, T_FASHION, T_FAQI } = commondefine;

/** Kinds of objects that have an information popup of their own. */
const popups: Record<number, (record: IconRecord, id: number) => void> = {
  [T_PET]: (_, id) => tipsmanager.instance.showGeniusHandbookInfoTip(id),
  [T_TREASURE]: (record) => tipsmanager.instance.showTreasureTip(record, false),
  [T_EQUIP]: (record) => tipsmanager.instance.showEquipInfoTip([record]),
  [T_HOLY]: (record) => tipsmanager.instance.showHolyInfoTip([record]),
  [T_FAQI]: (_, id) => tipsmanager.instance.showEquptInfo(id, -1),
  [T_FASHION]: () => {},
};

/** Opens the popup that explains an object. */
export function explain(record: IconRecord, id: number): void {
  const show = popups[kindOf(id)];
  if (show) show(record, id);
  else tipsmanager.instance.showIconInfoTip(record);
}
