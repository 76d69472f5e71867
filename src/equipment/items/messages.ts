import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { itemmanager } from '#equipment/items/itemmanager';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ITEM_USE_HP: [Used];
    ITEM_USE_MP: [Used];
    ITEM_USE_WP: [Used];
    ITEM_USE_CP: [Used];
  }
}

/** How many pills were used. */
interface Used {
  count: number;
}

type Filled = 'ITEM_USE_HP' | 'ITEM_USE_MP' | 'ITEM_USE_WP' | 'ITEM_USE_CP';

const bus = eventmanager.getInstance();
const items = itemmanager.instance;

/** Pills have filled up a counter; the text names it. */
const filled =
  (event: Filled, textID: number) =>
  ({ data }: { data: Used }) => {
    tipsmanager.instance.flyMsg(`${text(textID)}x${data.count}`);
    bus.emit(event, data);
  };

handle({
  Item: {
    onSetItemDB: ({ data }) => items.setItemDB(data),
    onUpdateItemDB({ data }) {
      items.updateItem(data);
      bus.emit(NET_EVT.ITEM_UPDATE_DATA);
    },
    onDelItem({ data }) {
      items.delItem(Object.keys(data));
      bus.emit(NET_EVT.ITEM_UPDATE_DATA);
    },
    onOpenBox: rewards(NET_EVT.ITEM_OPEN_BOX),
    onOpenPackage: rewards(NET_EVT.ITEM_OPEN_PACKAGE),
    onUseChooseBox: rewards(NET_EVT.ITEM_OPEN_PACKAGE),
    onDecomposeItem: rewards(NET_EVT.ITEM_DECOMPOSE),
    onUseHPItem: filled('ITEM_USE_HP', 203756),
    onUseMPItem: filled('ITEM_USE_MP', 203757),
    onUseWPItem: filled('ITEM_USE_WP', 203758),
    onUseCPItem: filled('ITEM_USE_CP', 203755),
  },
});
