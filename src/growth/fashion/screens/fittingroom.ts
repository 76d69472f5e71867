import type { Node } from '#engine/node';
import { node, type Place, sprite } from '#engine/prefab';
import { hero } from '#main/rolemodel/rolemodel';
import { colour } from '#ui/blocks';

/** For popups: the hero in front of rays of light. His feet are at `at`. */
export const fittingRoom = (at: Place['at']): Node =>
  node(
    '',
    { at },
    sprite('', 'effect/rays', { at: [0, 110], size: [460, 460], color: colour.gold, opacity: 110 }),
    sprite('', 'effect/glow', { at: [0, 110], size: [420, 420], color: colour.straw, opacity: 170 }),
    hero('node_hero', { scale: 0.72 }),
  );
