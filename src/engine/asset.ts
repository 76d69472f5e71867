/** Bundles find an asset by its path and kind. */
export type AssetKind =
  | 'AudioClip'
  | 'Font'
  | 'JsonAsset'
  | 'ParticleAsset'
  | 'Prefab'
  | 'Scene'
  | 'Script'
  | 'SkeletonData'
  | 'SpriteAtlas'
  | 'SpriteFrame'
  | 'TextAsset';

/** The last part of a path. */
export const nameOf = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

/** A loaded asset with a reference count; it is freed when the last reference is dropped. */
export class Asset<T = unknown> {
  refs = 0;
  valid = true;
  /** Called once when the asset is freed. */
  onFree: (() => void) | undefined;

  constructor(
    readonly kind: AssetKind,
    readonly path: string,
    readonly data: T,
  ) {}

  get name(): string {
    return nameOf(this.path);
  }

  addRef(): this {
    this.refs++;
    return this;
  }

  dropRef(): void {
    if (--this.refs > 0 || !this.valid) return;
    this.valid = false;
    this.onFree?.();
  }
}

/**
 * The path by which the game asks for a file: `/assets/res/config/exp.json` is "config/exp",
 * `/src/growth/mounts/mountsview.prefab.ts` is "prefab/growth/mounts/mountsview". All source files but scenes count as
 * prefabs, also `.map.ts` and `.emitter.ts`.
 */
export const assetPath = (file: string): string =>
  file
    .replace(/^.*?assets\/[^/]+\/|^\//, '')
    .replace(/^src\/(.*)\.(\w+)\.\w+$/, (_, path, kind) => `${kind === 'scene' ? kind : 'prefab'}/${path}`)
    .replace(/\.\w+$/, '');
