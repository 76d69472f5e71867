import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { type Place, sprite } from '#engine/prefab';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

const TIER = 6;
/** Pictures of the stars: unlit, then one for each of the three tiers. */
const looks = ['off', 7, 5, 8];

/** Six stars for the levels 0 to 18 of an instrument or a group of the handbook. */
export const starStrip = (name: string, size: number, place: Place = {}): Node =>
  row(
    name,
    { spacingX: -0.16 * size, ...place },
    ...Array.from({ length: TIER }, () => sprite('', 'ui/star/off', { size: [size, size] })),
  );

/** The stars of a new tier replace those of the last one, from the left; -1 shows no stars. */
export function showStars(strip: Node, level: number): void {
  const full = Math.max(0, Math.ceil(level / TIER) - 1);
  strip.active = level >= 0;
  strip.children.forEach((star, i) => {
    const tier = i < level - TIER * full ? full + 1 : full;
    replaceSpriteFrame(star, `ui/star/${looks[tier]}`);
    star.opacity = tier ? 255 : 120;
  });
}
