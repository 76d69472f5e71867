import { Node, type Point } from '#engine/node';
import { Skeleton, type TrackEntry } from '#engine/skeleton/skeleton';
import type { Bone, SkeletonData } from '#engine/skeleton/skeletondata';
import { AssetType, resmanager } from '#startup/resmanager';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A node with a skeleton whose data is already loaded. `spinemanager` makes them. */
export class spinebase extends Node {
  readonly #skeleton = this.addComponent(Skeleton);

  constructor(path: string) {
    super();
    this.addComponent(basecomponent);
    const data = resmanager.instance.getResources(AssetType.SkeletonData, path)?.data;
    this.#skeleton.data = (data as SkeletonData | undefined) ?? null;
  }

  getSkeleton(): Skeleton {
    return this.#skeleton;
  }

  setAnimation(track: number, name: string, loop: boolean): TrackEntry | null {
    return this.#skeleton.play(track, name, loop);
  }

  updateAnimation(seconds: number): void {
    this.#skeleton.advance(seconds);
  }

  getAnimation(track = 0): TrackEntry | null {
    return this.#skeleton.current(track);
  }

  setSkin(name: string): void {
    this.#skeleton.skin = name;
  }

  findBone(name: string): Bone | null {
    return this.#skeleton.findBone(name);
  }

  /** In the skeleton's coordinates; (0, 0) if it has no such bone. */
  getPosByBoneName(name: string): Point {
    const { x, y } = this.findBone(name)?.place ?? { x: 0, y: 0 };
    return { x, y };
  }
}
