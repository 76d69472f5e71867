import { particlePlan } from '#engine/bodies/particles';
import { makers } from '#engine/bundle';
import { Skeleton } from '#engine/skeleton/skeleton';
import { SkeletonData } from '#engine/skeleton/skeletondata';

/** Sparks and petals that play by themselves as soon as they are shown: a skeleton whose parts are the particles. */
export class Particles extends Skeleton {
  override onLoad(): void {
    if (this.data && !this.current()) this.play(0, 'wait', true);
  }
}

makers.set('ParticleAsset', {
  has: (path) => particlePlan(path) !== undefined,
  make(path) {
    const plan = particlePlan(path);
    return plan && new SkeletonData(path, plan);
  },
});
