import { Asset, type AssetKind, assetPath } from '#engine/asset';
import { fetchModule } from '#engine/fetchmodule';
import { hasPicture, picturePath, spriteFrame } from '#engine/picture/spriteframe';
import { report } from '#engine/report';

export type Loaded<T> = (error: Error | null, asset: T | null) => void;

/** Files as `import.meta.glob` lists them. */
export type BundleFiles = Record<string, () => Promise<unknown>>;

/** In the built client one module holds all files of a folder, as `files`. */
interface AssetModule {
  default?: unknown;
  files?: Record<string, unknown>;
}

/** Kind of the assets in each top folder. Pictures may be in any other folder. */
const FOLDERS: Record<string, AssetKind> = {
  src: 'Script',
  prefab: 'Prefab',
  scene: 'Scene',
  config: 'JsonAsset',
  protocol: 'TextAsset',
  audio: 'AudioClip',
};

/** Make assets from their path alone, without a file: pictures, skeletons, sounds. `src/art/` adds its kinds. */
export const makers = new Map<AssetKind, { has(path: string): boolean; make(path: string): unknown }>([
  ['SpriteFrame', { has: hasPicture, make: spriteFrame }],
]);

const loading = new Set<Promise<unknown>>();

/** Makes `loadsSettled` wait for this load. */
function follow(load: Promise<unknown>): void {
  const work = load.catch(report).finally(() => loading.delete(work));
  loading.add(work);
}

/** Loads code on demand; `load` is a dynamic `import`. */
export function loadCode<T>(load: () => Promise<T>): Promise<T> {
  const code = fetchModule(load);
  follow(code);
  return code;
}

/** Resolves when no load is under way. */
export async function loadsSettled(): Promise<void> {
  while (loading.size) await Promise.all(loading);
}

const running = new Map<() => Promise<unknown>, Promise<unknown>>();

/** Callers that ask while a module loads share one `import`: browsers may answer several of them in any order. */
function shared(load: () => Promise<unknown>): Promise<unknown> {
  let module = running.get(load);
  if (!module) {
    module = fetchModule(load).finally(() => running.delete(load));
    running.set(load, module);
  }
  return module;
}

async function contentOf(file: string, load: () => Promise<unknown>): Promise<unknown> {
  const { files, default: content } = (await shared(load)) as AssetModule;
  return files ? files[file] : content;
}

/** Prefabs and scenes are found by their file name alone; the folders in a path are ignored. */
const keyOf = (path: string): string => path.replace(/^(prefab|scene)\/.*\//, '$1/');

export class Bundle {
  readonly #files = new Map<string, { path: string; kind: AssetKind; load: () => Promise<unknown> }>();
  readonly #assets = new Map<string, Asset>();

  constructor(
    readonly name: string,
    files: BundleFiles,
    /** Whether assets from `makers` belong to this bundle. */
    readonly drawn = true,
  ) {
    for (const file in files) {
      const path = assetPath(file);
      const key = keyOf(path);
      const kind = file.endsWith('.txt') ? 'TextAsset' : FOLDERS[path.slice(0, path.indexOf('/'))];
      if (!kind || path.endsWith('.test')) continue;
      const same = this.#files.get(key);
      if (same) throw new Error(`two files are called "${key}": ${same.path} and ${path}`);
      this.#files.set(key, { path, kind, load: () => contentOf(file, files[file]) });
    }
  }

  has(kind: AssetKind | undefined, path: string): boolean {
    const file = this.#files.get(keyOf(path));
    if (file) return !kind || file.kind === kind;
    return this.drawn && kind !== undefined && (makers.get(kind)?.has(path) ?? false);
  }

  list(kind: AssetKind, directory: string): string[] {
    const prefix = directory.replace(/\/?$/, '/');
    return [...this.#files.values()]
      .filter((file) => file.kind === kind && file.path.startsWith(prefix))
      .map(({ path }) => path);
  }

  loaded(kind: AssetKind, path: string): boolean {
    return this.#assets.get(`${kind}:${path}`)?.valid ?? false;
  }

  /** Calls `done` before it returns if the asset is in use already, otherwise later. */
  load(kind: AssetKind, path: string, done: Loaded<Asset>): void {
    const key = `${kind}:${kind === 'SpriteFrame' ? picturePath(path) : path}`;
    const known = this.#assets.get(key);
    if (known?.valid) {
      done(null, known);
      return;
    }
    const answer = this.#fetch(kind, path).then(
      (data) => done(null, this.#keep(key, kind, path, data)),
      (cause) => done(new Error(`cannot load ${path}: ${cause?.message ?? cause}`, { cause }), null),
    );
    follow(answer);
  }

  /** Callers that asked at the same time get the same asset. */
  #keep(key: string, kind: AssetKind, path: string, data: unknown): Asset {
    const there = this.#assets.get(key);
    if (there?.valid) return there;
    const asset = new Asset(kind, path, data);
    asset.onFree = () => this.#assets.delete(key);
    this.#assets.set(key, asset);
    return asset;
  }

  /** Fetches an asset without keeping it, so that a later load is quick. */
  preload(kind: AssetKind, path: string, done?: (error: Error | null) => void): void {
    const answer = this.#fetch(kind, path).then(
      () => done?.(null),
      (error) => done?.(error),
    );
    follow(answer);
  }

  async #fetch(kind: AssetKind, path: string): Promise<unknown> {
    const file = this.#files.get(keyOf(path));
    if (file) return file.load();
    const made = await makers.get(kind)?.make(path);
    if (made === undefined) throw new Error('no such asset');
    return made;
  }
}

const defined = new Map<string, () => Bundle>();
const open = new Map<string, Bundle>();

export const bundles = {
  define(name: string, files: BundleFiles, drawn = true): void {
    defined.set(name, () => new Bundle(name, files, drawn));
  },
  load(name: string, done: Loaded<Bundle>): void {
    const make = defined.get(name);
    if (!open.has(name) && make) open.set(name, make());
    const bundle = open.get(name) ?? null;
    follow(Promise.resolve().then(() => done(bundle ? null : new Error(`no bundle "${name}"`), bundle)));
  },
  remove(bundle: Bundle): void {
    open.delete(bundle.name);
  },
};
