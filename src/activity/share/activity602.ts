import { collectpage } from '#activity/share/collectpage';
import { UI_EVT } from '#data/events/eventdef';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Adds the game to the favourites, which the player does in the platform's own menu. */
export class activity602 extends collectpage {
  protected override readonly done = UI_EVT.UI_ADDFAVORITE_CALLBACK;

  protected override act(): void {
    tipsmanager.instance.showShartTips();
  }
}
