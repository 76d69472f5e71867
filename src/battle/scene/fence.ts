import type { enemysystem } from '#battle/enemy/enemysystem';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** px: from a post's foot to its middle. */
const MIDDLE = 44;

/** The posts between which a boss fights. */
export class fence {
  readonly #post: Stamp | undefined;

  constructor(
    readonly system: enemysystem,
    sheet: Sheet,
  ) {
    this.#post = sheet.picture('ground/post');
  }

  /** Those at the lower side stand in front of everybody, the others behind. */
  draw(swarm: Swarm, isBefore: boolean): void {
    const { fence: posts } = this.system;
    const low = posts.at(-1)?.y;
    for (const { x, y } of posts) if ((y === low) === isBefore) swarm.put(this.#post, x, y + MIDDLE, 1);
  }
}
