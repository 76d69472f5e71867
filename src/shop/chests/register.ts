import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { showAtRest } from '#ui/views/showatrest';

// What was paid for shows wherever the player has gone since.
eventmanager
  .getInstance()
  .on(
    UI_EVT.CLICK_MARKET_DRAW,
    (data) => showAtRest(() => tipsmanager.instance.showMarketDrawResultTip({ data })),
    tipsmanager,
  );
