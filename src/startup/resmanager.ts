import type { Asset, AssetKind } from '#engine/asset';
import { type Bundle, bundles } from '#engine/bundle';

export const BundleType = {
  login: 'login',
  script: 'script',
  res: 'res',
  miniscript: 'script',
  minires: 'minires',
  /** The language of the assets themselves: it has no bundle. */
  zhcn: 'zhcn',
  zhtw: 'zhtw',
  en: 'en',
} as const;

export const AssetType = {
  AudioClip: 'AudioClip',
  Font: 'Font',
  JsonAsset: 'JsonAsset',
  ParticleAsset: 'ParticleAsset',
  Prefab: 'Prefab',
  Scene: 'Scene',
  Script: 'Script',
  SkeletonData: 'SkeletonData',
  SpriteAtlas: 'SpriteAtlas',
  SpriteFrame: 'SpriteFrame',
  TextAsset: 'TextAsset',
} as const satisfies { [Kind in AssetKind]: Kind };
export type AssetType = AssetKind;

/** Seconds that an asset stays after its last user let go. */
export const G_CACHE_LIFE_TIME = 20;

/** A reference to an asset that will be dropped after a delay. */
export interface ReleaseRecord {
  assetPath: string;
  assetType: AssetType;
  time: number;
}

export type AssetLoaded = (error: Error | null, asset: Asset | null) => void;

const FRAME = '/spriteFrame';
const withFrame = (type: AssetType, path: string) =>
  path && type === AssetType.SpriteFrame && !path.includes(FRAME) ? path + FRAME : path;
const withoutEnding = (path: string) => path.replace(/\.(png|PNG)$/, '');
const notFound = (path: string) => new Error(`遍历bundle，未发现资源----> ${path}`);

/** Loads all assets. It searches the newest bundle first and counts references; they can be dropped with a delay. */
export class resmanager {
  static readonly instance = new resmanager();
  #bundles: Bundle[] = [];
  #assets = new Map<string, Asset>();
  #releases = new Map<string, ReleaseRecord>();

  init(): void {
    for (const bundle of [...this.#bundles]) this.removeBundle(bundle.name);
    this.#assets.clear();
    this.#releases.clear();
  }

  // --- bundles

  loadBundle(name: string, callback: (error: Error | null, bundle: Bundle | null) => void, record = true): void {
    const known = this.#bundles.find((bundle) => bundle.name === name);
    if (known || name === BundleType.zhcn) {
      callback(null, known ?? null);
      return;
    }
    bundles.load(name, (error, bundle) => {
      if (bundle && record && !this.#bundles.includes(bundle)) this.#bundles.unshift(bundle);
      callback(error, bundle);
    });
  }

  removeBundle(name: string, callback?: () => void): void {
    const bundle = this.#bundles.find((one) => one.name === name);
    if (bundle) {
      this.#bundles.splice(this.#bundles.indexOf(bundle), 1);
      for (const [key, asset] of this.#assets) {
        if (!bundle.has(asset.kind, key.slice(asset.kind.length + 1))) continue;
        for (let left = asset.refs; left > 0; left--) asset.dropRef();
        this.#assets.delete(key);
      }
      bundles.remove(bundle);
    }
    callback?.();
  }

  getBundle(type: AssetType, path: string): Bundle | null {
    return this.#bundles.find((bundle) => bundle.has(type, path)) ?? null;
  }

  getBundleByDir(type: AssetType, directory: string): Bundle | null {
    return this.#bundles.find((bundle) => bundle.list(type, directory).length > 0) ?? null;
  }

  // --- loading: each callback with an asset adds one reference, which the caller has to drop

  /** For a cached asset `callback` is called before this returns. */
  loadResource(type: AssetType, path: string, callback?: AssetLoaded): void {
    this.#load(type, withFrame(type, withoutEnding(path)), callback);
  }

  /** A frame of a loaded atlas: the atlas's path, a slash and the frame's name. */
  loadSpriteFrameToAtlas(path: string, callback?: AssetLoaded): void {
    this.#load(AssetType.SpriteFrame, withoutEnding(path), callback);
  }

  loadResourceAll(
    type: AssetType,
    directory: string,
    callback?: (error: Error | null, assets: Asset[] | null) => void,
  ): void {
    const paths = this.getBundleByDir(type, directory)?.list(type, directory);
    if (!paths) {
      callback?.(notFound(directory), null);
      return;
    }
    const assets: Asset[] = [];
    let left = paths.length;
    let failure: Error | null = null;
    paths.forEach((path, i) => {
      this.#load(type, path, (error, asset) => {
        if (asset) assets[i] = asset;
        failure ??= error;
        if (--left === 0) callback?.(failure, failure ? null : assets);
      });
    });
  }

  /** The cached asset, without taking a reference. */
  getResources(type: AssetType, path: string): Asset | null {
    return this.#find(type, path)?.asset ?? null;
  }

  // --- preloading: quick later, no reference

  preloadResource(
    type: AssetType,
    path: string,
    callback?: (error: Error | null, items: unknown[] | null) => void,
  ): void {
    const full = withFrame(type, path);
    const bundle = this.getBundle(type, full);
    if (!bundle) callback?.(notFound(full), null);
    else if (bundle.loaded(type, full)) callback?.(null, []);
    else bundle.preload(type, full, (error) => callback?.(error, error ? null : []));
  }

  preloadResourceAll(
    type: AssetType,
    directory: string,
    callback?: (error: Error | null, items: unknown[] | null) => void,
  ): void {
    const bundle = this.getBundleByDir(type, directory);
    if (!bundle) {
      callback?.(notFound(directory), null);
      return;
    }
    const paths = bundle.list(type, directory);
    let left = paths.length;
    for (const path of paths) bundle.preload(type, path, () => --left === 0 && callback?.(null, []));
  }

  // --- releasing

  /** Drops one reference. */
  removeResource(type: AssetType, path: string): void {
    const found = this.#find(type, path);
    if (!found) return;
    found.asset.dropRef();
    if (!found.asset.valid) this.#assets.delete(found.key);
  }

  /** Drops a reference later. If the path is waiting already, one reference goes at once and the delay starts again. */
  addRemoveResCache(record: ReleaseRecord): void {
    if (!record.assetPath) return;
    const time = record.assetType === AssetType.Prefab ? record.time - 2 : record.time;
    const waiting = this.#releases.get(record.assetPath);
    if (!waiting) {
      this.#releases.set(record.assetPath, { ...record, time });
      return;
    }
    waiting.time = time;
    this.removeResource(waiting.assetType, waiting.assetPath);
  }

  checkRemoveCacheSchedule(dt: number): void {
    for (const [path, record] of this.#releases) {
      record.time -= dt;
      if (record.time > 0) continue;
      this.#releases.delete(path);
      this.removeResource(record.assetType, path);
    }
  }

  // --- helpers

  /** "icon/pet/10001/spriteFrame" -> "10001". */
  getResourcesName(path: string): string {
    return withoutEnding(path)
      .replace(/(\/spriteFrame)+$/, '')
      .split('/')
      .pop()!;
  }

  showTestLog(): void {
    for (const [key, asset] of this.#assets) {
      if (asset.kind === AssetType.SpriteFrame) console.log(key.slice(asset.kind.length + 1), asset.refs);
    }
  }

  #load(type: AssetType, path: string, callback?: AssetLoaded): void {
    if (!path) {
      callback?.(new Error('path is null'), null);
      return;
    }
    const key = `${type}:${path}`;
    const cached = this.#cached(key);
    if (cached) {
      callback?.(null, cached.addRef());
      return;
    }
    const bundle = this.getBundle(type, path);
    if (!bundle) {
      callback?.(notFound(path), null);
      return;
    }
    bundle.load(type, path, (error, loaded) => {
      const asset = loaded && (this.#cached(key) ?? loaded).addRef();
      if (asset) this.#assets.set(key, asset);
      callback?.(error, asset);
    });
  }

  #cached(key: string): Asset | null {
    const asset = this.#assets.get(key);
    if (!asset) return null;
    if (asset.valid && asset.refs > 0) return asset;
    this.#assets.delete(key);
    return null;
  }

  /** A picture is cached under its path with "/spriteFrame" or, if it was loaded from an atlas, without it. */
  #find(type: AssetType, path: string): { key: string; asset: Asset } | null {
    const bare = withoutEnding(path);
    const full = withFrame(type, bare);
    for (const one of full === bare ? [bare] : [bare, full]) {
      const key = `${type}:${one}`;
      const asset = this.#cached(key);
      if (asset) return { key, asset };
    }
    return null;
  }
}
