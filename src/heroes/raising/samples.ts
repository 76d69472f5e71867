import { petmanager } from '#heroes/hero/petmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const page = (pageIdx: number) => () =>
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { idex: 1, pageIdx });

export default {
  'prefab/team/layer_upgrade': page(1),
  'prefab/team/layer_grade': page(2),
  'prefab/tips/gradesuccesstip': () => tipsmanager.instance.showGradeSuccessTip(petmanager.instance.getRoster()[0]),
} satisfies Samples;
