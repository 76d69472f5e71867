import '#startup/bundles';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import { AssetType, resmanager } from '#startup/resmanager';
import { basescene } from '#ui/views/basescene';

/** For tests and samples: loads tables, texts and prefabs, and runs an empty scene. */
export async function loadGame(): Promise<void> {
  const res = resmanager.instance;
  res.init();
  for (const name of ['res', 'login']) res.loadBundle(name, () => {});
  await loadsSettled();
  for (const name of ['textnode', 'configtextnode']) res.loadResource(AssetType.JsonAsset, `config/${name}`);
  await loadsSettled();
  const db = clientdb.instance;
  db.loadTextNode();
  db.loadConfigTextNode();
  db.initConfigCache();
  db.loadConfig(null);
  await loadsSettled();
  const scene = new Node('scene');
  scene.setPosition(360, 640);
  scene.addComponent(basescene);
  engine.run(scene);
}
