import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { nested, node, type Place } from '#engine/prefab';
import bustIcon from '#shop/draws/s_bustIcon.prefab';
import { s_busticon } from '#shop/draws/s_busticon';
import { recordOf } from '#ui/icons/recordof';

/** Up to four cards of what can be drawn; a touch tells more. */
export const cardRow = (name: string, place: Place): Node =>
  row(
    name,
    { ...place, spacingX: 16 },
    ...[1, 2, 3, 4].map(() => node('', { size: [124, 174] }, nested('card', bustIcon, { scale: 0.62 }))),
  );

export function showCards(cards: Node, ids: readonly number[], counts: readonly number[] = []): void {
  for (const [i, place] of cards.children.entries()) {
    place.active = i < ids.length;
    if (!place.active) continue;
    const card = place.find('card')!.getComponent(s_busticon)!;
    card.setItem(recordOf(ids[i]), counts[i]);
    card.showCard();
    card.enableIconClick();
  }
}
