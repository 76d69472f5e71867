import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const page = (pageIdx: number) => () =>
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { idex: 3, pageIdx });

export default { 'prefab/team/layer_upgrade': page(1) } satisfies Samples;
