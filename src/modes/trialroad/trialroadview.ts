import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import { trialroadcell } from '#modes/trialroad/trialroadcell';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import type { Challenge } from '#modes/trialroad/trialroadtip';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { triesleft } from '#ui/tries/triesleft';
import { baseview } from '#ui/views/baseview';

const road = trialroadmanager.instance;

/** The chapters of the trial road, the one that the player is at in sight. */
export class trialroadview extends baseview {
  text_provalue!: Label;
  text_starvalue!: Label;
  tries_sweeps!: triesleft;
  lv_chapters!: pxlistview;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.tries_sweeps.show({ left: () => road.getSweepsTimes() });
    this.redraw();
  }

  /** Whoever comes from a battle goes on where he was. */
  override receive({ mapID, sceneID, isFirstChallenge }: Partial<Challenge>): void {
    // The chapter before it shows how far one has come.
    this.lv_chapters.scrollToItem((mapID ?? Math.floor(road.getNewLevel() / 1000)) - 2);
    if (mapID) tipsmanager.instance.showTip('prefab/trialroad/trialroadtip', { mapID, sceneID, isFirstChallenge });
  }

  override redraw(): void {
    this.text_provalue.text = text(208004, road.getGroupID(), road.getMapID());
    this.text_starvalue.text = road.getStarCount();
    this.tries_sweeps.redraw();
    this.lv_chapters.show(clientdb.instance.rows('conditionmap'), trialroadcell, (cell, chapter) =>
      cell.setData(chapter),
    );
  }
}
