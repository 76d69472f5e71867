import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { loadsSettled } from '#engine/bundle';
import { instantiate } from '#engine/prefab';
import { AssetType, resmanager } from '#startup/resmanager';
import { basetip } from '#ui/popups/basetip';
import { openPath } from '#ui/popups/opentip';
import { layOut, type Samples } from '#ui/sampling';
import { SYSTEMS, type SystemRow } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const files = import.meta.glob<Samples>('/src/*/**/samples.ts', { eager: true, import: 'default' });
const samples: Samples = Object.assign({}, ...Object.values(files));

export const samplePaths = Object.keys(samples);

/** Shows a prefab in the running game: as its sample opens it, as the screen or popup that it is, or alone. */
export async function showSample(path: string): Promise<void> {
  await loadsSettled();
  // What greeted the player.
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  const system = Object.values<SystemRow>(SYSTEMS).find(({ prefab }) => prefab === path);
  if (samples[path]) samples[path]();
  else if (system) scenemanager.instance.changeViewBySysID(system.id);
  else {
    resmanager.instance.loadResource(AssetType.Prefab, path, (error, asset) => {
      if (!asset) {
        console.error(`no prefab "${path}": ${error?.message}`);
        return;
      }
      const root = instantiate(asset);
      if (root.getComponent(basetip)) openPath(path);
      else layOut(root);
    });
  }
  await loadsSettled();
}
