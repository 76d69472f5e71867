import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { tween } from '#engine/time/tween';
import { faqimanager } from '#growth/instruments/faqimanager';
import { iconCell, iconcell } from '#growth/instruments/iconcell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiupstarmoretips': faqiupstarmoretips;
  }
}

interface Rises {
  list: readonly number[];
  callBack?: () => void;
}

const COLUMNS = 5;
const HIGHEST = 700;

/** Shown when several instruments have gained stars at once. */
export class faqiupstarmoretips extends basetip {
  lv_cell!: pxlistview;
  #done: Rises['callBack'];

  override receive({ list, callBack }: Rises): void {
    this.#done = callBack;
    const risen = list.map((id) => faqimanager.instance.getFaqiData(id)).sort((a, b) => b.quality - a.quality);
    if (risen.every(({ star }) => !star)) this.setTitle('法器激活');
    const columns = Math.min(COLUMNS, risen.length);
    Object.assign(this.lv_cell, { cell: iconCell([122, 152], { at: [0, 20], width: 84 }), columns });
    let isFirst = true;
    this.lv_cell.show(risen, iconcell, ({ node, faqi_shown: icon }, instrument, i) => {
      icon.setSvrData(instrument);
      icon.enableIconClick(({ baseID }) => tipsmanager.instance.showEquptInfo(baseID, -1));
      // Cells that come into view by scrolling aren't animated.
      if (!isFirst) return;
      node.scale = 0.01;
      tween(node)
        .delay(0.05 * i)
        .to(0.3, { scale: 1 }, { ease: 'backOut' })
        .start();
    });
    this.frame!.fitList(this.lv_cell, HIGHEST);
    isFirst = false;
  }

  override hideOver(): void {
    this.#done?.();
    eventmanager.getInstance().emit(UI_EVT.REWARD_TIP_CLOSE);
  }
}
