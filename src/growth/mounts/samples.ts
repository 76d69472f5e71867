import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const { MOUNTS_MAIN_VIEW, WING_MAIN_VIEW } = SYS_VIEW_ENUM;
const page = (sysID: number, pageIdx: number) => () => scenemanager.instance.changeViewBySysID(sysID, { pageIdx });

export default {
  'prefab/mounts/layer_mounts_levelup': page(MOUNTS_MAIN_VIEW, 0),
  'prefab/mounts/layer_mounts_heart': page(MOUNTS_MAIN_VIEW, 1),
  'prefab/wing/layer_wing_levelup': page(WING_MAIN_VIEW, 0),
  'prefab/wing/layer_wing_fly': page(WING_MAIN_VIEW, 1),
} satisfies Samples;
