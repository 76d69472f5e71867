import type { Node } from '#engine/node';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** Plays an effect once at a position of a node, then destroys it. */
export function playOnce(parent: Node, name: string, animation = 'wait', x = 0, y = 0): void {
  spinemanager.instance.createSpine(
    name,
    (made) => {
      if (!made || !parent.valid) return;
      parent.add(made).setPosition(x, y);
      made.setAnimation(0, animation, false);
    },
    true,
  );
}
