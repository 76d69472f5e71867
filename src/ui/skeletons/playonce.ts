import type { Node } from '#engine/node';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** An effect that passes: it plays once at a place of a node, and is gone. */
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
