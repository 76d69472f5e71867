import { Backdrop } from '#engine/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { stage } from '#engine/stage';
import { startGame } from '#ui/testing';
import { tipLayers } from '#ui/tiphost';
import { tipsmanager } from '#ui/tipsmanager';
import { preview } from './preview';

const tips = tipsmanager.instance;

/** How popups are opened that need something to show, by their prefab. */
export const samples: Record<string, () => void> = {
  'prefab/common/flytip': () => {
    for (const text of ['铜钱不足', '强化成功', '<color=#ffe29a>云中鹤</color>加入了队伍']) tips.flyMsg(text);
  },
  'prefab/tips/confirmtip': () =>
    tips.showConfirm(
      console.log,
      null,
      '当前结晶不足，是否立即充值？充值后可获得<color=#c8452f>双倍结晶</color>，仅限首次。',
    ),
};

/** Shows a prefab with the tables and texts loaded: as its sample opens it, or alone. */
export async function showSample(path: string): Promise<void> {
  if (!path.startsWith('scene/')) await startGame();
  if (!samples[path]) return preview(path);
  const ground = sprite('img_bg', 'ui/scene/main', { with: part(Backdrop) });
  stage.run(node('scene', { at: [360, 640] }, ground, tipLayers()));
  samples[path]();
}
