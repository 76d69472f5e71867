import { gameTime } from '#engine/time/scheduler';
import { AssetType, resmanager } from '#startup/resmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Seconds between two folders. */
const PAUSE = 0.5;

const isResting = () => scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.ONHOOK;

/** Fetches the screens' code folder by folder while the idle map is open: the first tap is as quick as the second. */
export function prefetch(): void {
  const paths = resmanager.instance
    .getBundle(AssetType.Prefab, 'prefab/common/flytip')
    ?.list(AssetType.Prefab, 'prefab');
  const folders = new Map(paths?.map((path) => [path.slice(0, path.lastIndexOf('/')), path]));
  const left = [...folders.values()];
  const next = () => {
    if (!isResting()) gameTime.after(PAUSE, next);
    else if (left.length)
      resmanager.instance.preloadResource(AssetType.Prefab, left.pop()!, () => gameTime.after(PAUSE, next));
  };
  next();
}
