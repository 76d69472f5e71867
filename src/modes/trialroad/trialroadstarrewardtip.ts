import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { Server } from '#net/link/csdefmanager';
import { BOX } from '#ui/boxes/progressbox';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { leaf } from '#ui/rewards/leads';
import { progressrow } from '#ui/rewards/progressrow';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/trialroad/trialroadstarrewardtip': trialroadstarrewardtip;
  }
}

const road = trialroadmanager.instance;

/** The boxes that a chapter's stars open. */
export class trialroadstarrewardtip extends basetip {
  lv_item!: pxlistview;
  #chapter = 1;

  override receive(chapter: number): void {
    this.#chapter = chapter;
    this.redrawSoon();
  }

  override redraw(): void {
    const chapter = this.#chapter;
    const stars = road.starsIn(chapter);
    const isOpen = road.isOpen(clientdb.instance.getData('conditionmap')![chapter]);
    this.lv_item.show(road.boxesOf(chapter), progressrow, (row, { goal, state, goods }) =>
      row.setData({
        ...{ lead: leaf('星级', goal), title: text(208022, goal), goods, progress: [stars, goal] },
        taken: state === BOX.TAKEN,
        claim: () => Server.ConditionMap.takeAward(chapter),
        go: isOpen ? () => this.#go() : undefined,
      }),
    );
  }

  /** To the stages, which may be what it was opened from. */
  #go(): void {
    const isThere = this.node.parent?.find('trialroadtip');
    this.hide();
    if (!isThere) tipsmanager.instance.showTip('prefab/trialroad/trialroadtip', { mapID: this.#chapter });
  }
}
