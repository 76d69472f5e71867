import { SEX_TYPE } from '#data/commondefine';
import type { Skeleton, SkeletonListener, TrackEntry } from '#engine/skeleton/skeleton';
import { AssetType, resmanager } from '#startup/resmanager';
import { addResCacheToBaseComponent } from '#ui/nodes/basecomponent';
import { spinebase } from '#ui/skeletons/spinebase';

export enum SpineEvent {
  START = 'START',
  END = 'END',
  COMPLETE = 'COMPLETE',
  EVENT = 'EVENT',
}

export interface SpineListenerData {
  type: SpineEvent;
  trackEntry: TrackEntry;
  /** Name of the animation. */
  animation: string;
  /** Only for `EVENT`: the name of the event in the animation. */
  event?: string;
}

/**
 * The node has no parent and no animation yet. If the screen still exists, the callback must add the node and start an
 * animation; a node that it doesn't add is destroyed.
 */
export type SpineCreated = (node: spinebase | null, error: Error | null) => void;
/** The lower part comes first; a part that couldn't be loaded is null. */
export type PairCreated = (parts: [spinebase | null, spinebase | null]) => void;

/** Loads and creates the skeletons of effects and models. */
export class spinemanager {
  static readonly instance = new spinemanager();

  readonly createAnimal = this.#kind('animal');
  readonly createBoss = this.#kind('boss');
  readonly createHurt = this.#kind('hurt');
  readonly createWeapon = this.#kind('weapon');
  readonly createWing = this.#kind('wing');
  readonly createZhenQi = this.#kind('zhenqi');
  readonly createDaoYun = this.#kind('daoyun');

  createSpine(
    name: string,
    created?: SpineCreated,
    destroyOnComplete = false,
    completed?: () => void,
    heard?: (event: string) => void,
  ): void {
    this.createModel('spine', name, created, destroyOnComplete, completed, heard);
  }

  /** `destroyOnComplete`: ends the skeleton with its first animation, even a looping one, and calls `completed`. */
  createModel(
    directory: string,
    name: string,
    created?: SpineCreated,
    destroyOnComplete = false,
    completed?: () => void,
    heard?: (event: string) => void,
  ): void {
    this.#make(directory, name, (made, error) => {
      this.registerSpineEventHandler(made?.getSkeleton() ?? null, ({ type, event }) => {
        if (type === SpineEvent.COMPLETE && destroyOnComplete) {
          made!.destroy();
          completed?.();
        } else if (type === SpineEvent.EVENT) heard?.(event ?? '');
      });
      created?.(made, error);
      endUnused(made);
    });
  }

  /** Replaces all listeners of the skeleton, also the one for `destroyOnComplete`. */
  registerSpineEventHandler(skeleton: Skeleton | null, handler?: (data: SpineListenerData) => void): void {
    if (!skeleton) return;
    const tell =
      (type: SpineEvent): SkeletonListener =>
      (trackEntry, event) =>
        handler?.({ type, trackEntry, animation: trackEntry.name, event });
    skeleton.onStart = tell(SpineEvent.START);
    skeleton.onEnd = tell(SpineEvent.END);
    skeleton.onComplete = tell(SpineEvent.COMPLETE);
    skeleton.onEvent = tell(SpineEvent.EVENT);
  }

  /** The part behind the rider, and the part in front of him. */
  createMount(code: string, created: PairCreated): void {
    this.#pair('model/mount', [`${code}_1`, `${code}_2`], created);
  }

  /** Body and right arm. */
  createClothing(sex: SEX_TYPE, code: string, created: PairCreated): void {
    const figure = `${code}_${sex === SEX_TYPE.BOY ? 1 : 2}`;
    this.#pair(`model/role/${code}/${figure}`, [`${figure}_st`, `${figure}_sb`], created);
  }

  #kind(kind: string): (name: string, created?: SpineCreated) => void {
    return (name, created) => this.createModel(`model/${kind}`, name, created);
  }

  #pair(directory: string, names: [string, string], created: PairCreated): void {
    const parts: [spinebase | null, spinebase | null] = [null, null];
    let left = 2;
    names.forEach((name, i) => {
      this.#make(directory, name, (made) => {
        parts[i] = made;
        if (--left) return;
        created(parts);
        parts.forEach(endUnused);
      });
    });
  }

  #make(directory: string, name: string, created: SpineCreated): void {
    const path = `${directory}/${name}/${name}`;
    resmanager.instance.loadResource(AssetType.SkeletonData, path, (error) => {
      const made = error ? null : new spinebase(path);
      if (made) addResCacheToBaseComponent(made, AssetType.SkeletonData, path);
      created(made, error);
    });
  }
}

function endUnused(made: spinebase | null): void {
  if (made && !made.parent) made.destroy();
}
