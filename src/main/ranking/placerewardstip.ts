import type { Node } from '#engine/node';
import { part } from '#engine/prefab';
import { type PlaceRow, placeRewards, type placerewards } from '#main/ranking/placerewards';
import { paperText } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { popup } from '#ui/popups/popup';

/** The popup that says what the places of a ranking get. */
export abstract class placerewardstip extends basetip {
  rewards_places!: placerewards;

  protected abstract rows(): readonly PlaceRow[];

  override onLoad(): void {
    super.onLoad();
    this.rewards_places.show(this.rows());
  }
}

/** Its prefab; `note` says when and how they are paid. */
export const placeRewardsPopup = (
  name: string,
  tip: new () => placerewardstip,
  title: string | number,
  note: string | number,
): Node =>
  popup(
    name,
    part(tip),
    { size: 'large', height: 1000, title },
    paperText('', note, { at: [0, 424], fontSize: 24 }),
    placeRewards('rewards_places', { at: [0, -34], height: 870 }),
  );
