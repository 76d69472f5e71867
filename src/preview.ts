import type { Asset } from '#engine/asset';
import { Backdrop } from '#engine/backdrop';
import { bundles } from '#engine/bundle';
import { instantiate, node, part, sprite } from '#engine/prefab';
import { stage } from '#engine/stage';

/** Shows one prefab alone, for a look at it while it is made: `/?prefab=prefab/common/confirmtip`. */
export async function preview(path: string): Promise<void> {
  const asset = (await load('res', path)) ?? (await load('login', path));
  if (!asset) {
    console.error(`no prefab "${path}"`);
    return;
  }
  if (asset.kind === 'Scene') {
    stage.run(instantiate(asset));
    return;
  }
  const scene = node(
    'scene',
    { at: [360, 640] },
    sprite('img_bg', 'ui/scene/main', { color: 0x606a70, with: part(Backdrop) }),
  );
  stage.run(scene);
  scene.add(instantiate(asset));
}

function load(bundleName: string, path: string): Promise<Asset | null> {
  const kind = path.startsWith('scene/') ? 'Scene' : 'Prefab';
  return new Promise((done) => {
    bundles.load(bundleName, (_, bundle) => {
      if (!bundle?.has(kind, path)) return done(null);
      bundle.load(kind, path, (error, asset) => {
        if (error) console.error(error.message);
        done(asset);
      });
    });
  });
}
