import { equipmanager } from '#equipment/gear/equipmanager';
import { holydata } from '#equipment/gems/holydata';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/holy/selectholyview': () =>
    tipsmanager.instance.showSelectHolyView(equipmanager.instance.equipSlotList[0], 0, 61002),
  'prefab/holy/holyinfotip': () => tipsmanager.instance.showHolyInfoTip([new holydata(62021)]),
} satisfies Samples;
