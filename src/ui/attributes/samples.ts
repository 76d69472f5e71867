import { clientdb } from '#data/tables/clientdb';
import { column } from '#engine/build';
import { sprite } from '#engine/prefab';
import { changeRow } from '#ui/attributes/changerow';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { layOut } from '#ui/sampling';

const tips = tipsmanager.instance;

const attributes = Object.fromEntries(
  Object.entries({ 1: 128000, 2: 8600, 3: 4300, 201: 1500, 1003: 850, 1008: 36, 1013: 420, 1022: 1250, 1032: 300 }).map(
    ([id, value]) => [`ATTR_${id}`, value],
  ),
);

export default {
  'prefab/tips/addattrtip': () => tips.showAddAttrTip(attributes),
  'prefab/tips/addattrtipforpet': () => tips.showAddAttrtipforpet(attributes),
  'prefab/tips/attrchangetip': () =>
    tips.showAttrChangeTip({ title: '战力', oldValue: 981234, value: 1284600, addValue: 303366 }, []),
  'prefab/tips/attrfulltip': () =>
    tips.showAttrFullTip({ getBase: () => clientdb.instance.getData('pet')![10001], getAttr: () => attributes }),
  'prefab/tips/halotip': () => tips.showHaloTip({ 1: 0, 2: 3, 3: 1, 4: 3 }),
  eftchangecell: () => {
    const rows = [0, 1, 2, 3].map((kind) => {
      const row = changeRow();
      row.getComponent(eftchangecell)!.setType(kind);
      row.getComponent(eftchangecell)!.setData({ type: [1, 2, 1003, 1022][kind], cur: 1280, next: 1360 });
      return row;
    });
    layOut(sprite('sheet', 'ui/panel/inner', { size: [690, 280] }, column('rows', { spacingY: 8 }, ...rows)));
  },
} satisfies Samples;
