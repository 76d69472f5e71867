import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const page = (index: number) => () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index });

/** Pages are shown inside their view. */
export default {
  'prefab/tips/paydaminchangetips': () => tipsmanager.instance.showPayDaminChangetips(),
  'prefab/recharge/rechargeguidetip': () => tipsmanager.instance.showTip('prefab/recharge/rechargeguidetip'),
  'prefab/recharge/layer_recharge': page(1),
  'prefab/recharge/layer_vip': page(2),
  'prefab/recharge/layer_daygift': page(3),
  'prefab/recharge/layer_privilege': page(4),
} satisfies Samples;
