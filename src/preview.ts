import type { Asset } from '#engine/asset';
import { bundles, type Loaded } from '#engine/bundle';
import { instantiate, node, sprite } from '#engine/prefab';
import { stage } from '#engine/stage';

/** Shows one prefab alone, for a look at it while it is made: `/?prefab=prefab/common/confirmtip`. */
export async function preview(path: string): Promise<void> {
  const scene = node('scene', { at: [360, 640] }, sprite('img_bg', 'ui/scene/main', { color: 0x808080 }));
  stage.run(scene);
  const kind = path.startsWith('scene/') ? 'Scene' : 'Prefab';
  for (const name of ['res', 'login']) {
    const asset = await new Promise<Asset | null>((done) => {
      bundles.load(name, (_, bundle) => {
        if (!bundle?.has(kind, path)) done(null);
        else
          bundle.load(
            kind,
            path,
            ((error, asset) => (error ? console.error(error.message) : 0, done(asset))) as Loaded<Asset>,
          );
      });
    });
    if (!asset) continue;
    const root = instantiate(asset);
    if (kind === 'Scene') stage.run(root);
    else scene.add(root);
    return;
  }
  console.error(`no prefab "${path}"`);
}
