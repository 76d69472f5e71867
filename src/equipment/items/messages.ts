import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { itemmanager } from '#equipment/items/itemmanager';
import { handle } from '#net/link/csdefmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

interface Rewards {
  dropData?: Drop[];
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ITEM_UPDATE_DATA: [];
    ITEM_OPEN_BOX: [];
    ITEM_OPEN_PACKAGE: [];
    ITEM_DECOMPOSE: [];
    ITEM_USE_HP: [];
    ITEM_USE_MP: [];
    ITEM_USE_WP: [];
    ITEM_USE_CP: [];
  }
}

type Told = 'ITEM_OPEN_BOX' | 'ITEM_OPEN_PACKAGE' | 'ITEM_DECOMPOSE';
type Filled = 'ITEM_USE_HP' | 'ITEM_USE_MP' | 'ITEM_USE_WP' | 'ITEM_USE_CP';

const bus = eventmanager.getInstance();
const items = itemmanager.instance;

const reward =
  (event: Told) =>
  ({ data }: { data: Rewards }) => {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    bus.emit(event);
  };

/** A counter was filled up; the text names it. */
const filled =
  (event: Filled, textID: number) =>
  ({ data }: { data: { count: number } }) => {
    tipsmanager.instance.flyMsg(`${text(textID)}x${data.count}`);
    bus.emit(event);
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
    onOpenBox: reward('ITEM_OPEN_BOX'),
    onOpenPackage: reward('ITEM_OPEN_PACKAGE'),
    onUseChooseBox: reward('ITEM_OPEN_PACKAGE'),
    onDecomposeItem: reward('ITEM_DECOMPOSE'),
    onUseHPItem: filled('ITEM_USE_HP', 203756),
    onUseMPItem: filled('ITEM_USE_MP', 203757),
    onUseWPItem: filled('ITEM_USE_WP', 203758),
    onUseCPItem: filled('ITEM_USE_CP', 203755),
  },
});
