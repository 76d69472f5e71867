import { Skeleton } from '#engine/skeleton/skeleton';

/** Sparks and petals that play by themselves as soon as they are shown: a skeleton whose parts are the particles. */
export class Particles extends Skeleton {
  override onLoad(): void {
    if (this.data && !this.current()) this.play(0, 'wait', true);
  }
}
