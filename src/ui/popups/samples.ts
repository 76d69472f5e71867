import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/common/flytip': () => {
    for (const text of ['铜钱不足', '强化成功', '<color=#ffe29a>云中鹤</color>加入了队伍']) tips.flyMsg(text);
  },
  'prefab/tips/confirmtip': () =>
    tips.showConfirm(
      console.log,
      null,
      '当前结晶不足，是否立即充值？充值后可获得<color=#c8452f>双倍结晶</color>，仅限首次。',
    ),
  'prefab/tips/confirmtip2': () => tips.showConfirm2(console.log, '是否花费100结晶购买？', console.log),
  'prefab/tips/helptip': () => tips.showHelpTip(3100),
} satisfies Samples;
