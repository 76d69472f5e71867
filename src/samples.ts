import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { nameOf } from '#engine/asset';
import { loadsSettled } from '#engine/bundle';
import { instantiate } from '#engine/prefab';
import { AssetType, resmanager } from '#startup/resmanager';
import { basetip } from '#ui/popups/basetip';
import { openPath } from '#ui/popups/opentip';
import { layOut, type Samples } from '#ui/sampling';
import { SYSTEMS, type SystemRow, TABS } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const files = import.meta.glob<Samples>('/src/*/**/samples.ts', { eager: true, import: 'default' });
const samples = new Map(
  Object.values(files).flatMap((file) => Object.entries(file).map(([path, show]) => [nameOf(path), show] as const)),
);

export const sampleNames = [...samples.keys()];

/** Shows a prefab in the running game: as its sample opens it, as the screen or popup that it is, or alone. */
export async function showSample(name: string): Promise<void> {
  await loadsSettled();
  // Closes the popups that have opened after the login.
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  const sample = samples.get(name);
  const systems = Object.values<SystemRow>(SYSTEMS).filter(({ prefab = '' }) => nameOf(prefab) === name);
  const path = `prefab/${name}`;
  if (sample) await sample();
  else if (systems.length) openSystem(systems.map(({ id }) => id));
  else {
    resmanager.instance.loadResource(AssetType.Prefab, path, (error, asset) => {
      if (!asset) {
        console.error(`no prefab "${name}":`, error);
        return;
      }
      const root = instantiate(asset);
      if (root.getComponent(basetip)) openPath(path);
      else layOut(root);
    });
  }
  await loadsSettled();
}

/** Opens one of these systems; a page is opened inside its view. */
function openSystem(ids: readonly number[]): void {
  const scenes = scenemanager.instance;
  for (const [view, tabs] of Object.entries(TABS)) {
    const page = Object.keys(tabs).findIndex((id) => ids.includes(Number(id)));
    if (page >= 0) {
      scenes.changeViewBySysID(Number(view), { pageIdx: page });
      return;
    }
  }
  scenes.changeViewBySysID(ids[0]);
}
