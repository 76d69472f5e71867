import { type Content, contentOf } from '#assets/res/config/balance/table';
import { clientdb } from '#data/tables/clientdb';
import { files, registered } from '#data/tables/tables';
import { type BundleFiles, bundles, loadsSettled } from '#engine/bundle';
import { AssetType, resmanager } from '#startup/resmanager';
import { median } from './measure';

const RUNS = 300;
const modules = import.meta.glob<unknown>(['/assets/res/config/*.{json,ts}', '!**/*.test.ts'], { import: 'default' });

/** The time to load all registered tables at the login, as a multiple of the time to parse the same files. */
export async function tableLoading(): Promise<number> {
  const contents = new Map<string, string>();
  for (const [path, load] of Object.entries(modules)) {
    contents.set(path.replace(/^.*\/|\.\w+$/g, ''), JSON.stringify(contentOf((await load()) as Content)));
  }
  const parse = async (name: string) => ({ default: JSON.parse(contents.get(name)!) });
  const entries = [...contents.keys()].map((name) => [`/assets/tables/config/${name}.json`, () => parse(name)]);
  bundles.define('tables', Object.fromEntries(entries) as BundleFiles, false);
  resmanager.instance.loadBundle('tables', () => {});
  await loadsSettled();

  // As in the game, the texts of the tables are loaded first.
  resmanager.instance.loadResource(AssetType.JsonAsset, 'config/configtextnode');
  await loadsSettled();
  const db = clientdb.instance;
  db.loadConfigTextNode();
  db.initConfigCache();
  const read = registered.map((name) => contents.get((files[name as keyof typeof files] ?? name).toLowerCase())!);
  const times = { plain: [] as number[], loaded: [] as number[] };
  for (let i = 0; i < RUNS; i++) {
    const from = performance.now();
    for (const content of read) JSON.parse(content);
    const between = performance.now();
    let left = registered.length;
    await new Promise<void>((done) => db.loadConfig(null, () => --left || done()));
    times.plain.push(between - from);
    times.loaded.push(performance.now() - between);
    await loadsSettled();
  }
  return median(times.loaded) / median(times.plain);
}
