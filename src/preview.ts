import type { Asset } from '#engine/asset';
import { bundles } from '#engine/bundle';
import { engine } from '#engine/engine';
import { Backdrop } from '#engine/picture/backdrop';
import { instantiate, node, part, sprite } from '#engine/prefab';

/** Shows one prefab alone, for a look at it while it is made: `/?prefab=prefab/common/confirmtip`. */
export async function preview(path: string): Promise<void> {
  const asset = (await load('res', path)) ?? (await load('login', path));
  if (!asset) {
    console.error(`no prefab "${path}"`);
    return;
  }
  if (asset.kind === 'Scene') {
    engine.run(instantiate(asset));
    return;
  }
  const scene = node(
    'scene',
    { at: [360, 640] },
    sprite('img_bg', 'ui/scene/main', { color: 0x606a70, with: part(Backdrop) }),
  );
  engine.run(scene);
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
