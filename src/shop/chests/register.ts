import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { showAtRest } from '#ui/views/showatrest';

// The player has paid for the result: it is shown even if he has gone to another screen.
eventmanager
  .getInstance()
  .on(
    UI_EVT.CLICK_MARKET_DRAW,
    (data) => showAtRest(() => tipsmanager.instance.showMarketDrawResultTip({ data })),
    tipsmanager,
  );
