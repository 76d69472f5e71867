import { loadCode } from '#engine/bundle';
import { engine, type Sight } from '#engine/engine';
import { gameTime } from '#engine/time/scheduler';
import { AssetType, resmanager } from '#startup/resmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Seconds between two folders. */
const PAUSE = 0.5;

const isResting = () => scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.ONHOOK;

/**
 * While the idle map is open, loads the screens' code folder by folder and prepares the pictures of the most used
 * screens, so that they open fast the first time, too.
 */
export async function prefetch(): Promise<void> {
  const { default: sights } = await loadCode(() => import('./nextsight.json'));
  const screens = new Map(Object.entries<Sight>(sights));
  const bundle = resmanager.instance.getBundle(AssetType.Prefab, 'prefab/common/flytip');
  const folders = new Map(
    bundle?.list(AssetType.Prefab, 'prefab').map((path) => [path.slice(0, path.lastIndexOf('/')), path]),
  );
  const left = [...screens.keys(), ...folders.values()];
  const next = () => {
    if (!isResting()) gameTime.after(PAUSE, next);
    else if (left.length) {
      const path = left.shift()!;
      resmanager.instance.preloadResource(AssetType.Prefab, path, () => {
        const sight = screens.get(path);
        if (sight) engine.prepare?.(sight);
        gameTime.after(PAUSE, next);
      });
    }
  };
  next();
}
