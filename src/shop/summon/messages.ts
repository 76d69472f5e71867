import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { type EventName, eventmanager } from '#data/events/eventmanager';
import { playerdata } from '#main/player/playerdata';
import { handle } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { type Drawer, showDraws } from '#shop/draws/drawer';
import { pools } from '#shop/summon/pools';
import { rewards, tells } from '#ui/popups/passon';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    RECRUIT_MARKET: [Messages['Recruit']['onBazaarDraw']['data']];
    /** Emitted after `RECRUIT_MARKET` with the same data: shows the contents of the market chest. */
    CLICK_MARKET_DRAW: [Messages['Recruit']['onBazaarDraw']['data']];
  }
}

const bus = eventmanager.getInstance();
const player = playerdata.instance;
const askRedPoint = (system: number) => systemmanager.instance.dispathRedPoint(system);

/** The player has paid for the result: it is shown even if he has gone to another screen. */
const drawn = (pool: Drawer, event: EventName) => (message: Messages['Recruit']['onDrawJunior']) => {
  tells(event)(message);
  showDraws(message.data.dropData, pool);
  askRedPoint(SYS_VIEW_ENUM.TEAM);
};

handle({
  Recruit: {
    onSetDrawDB({ data }) {
      player.setDrawDB(data);
      askRedPoint(SYS_VIEW_ENUM.SHOP);
    },
    onUpdateDrawDB({ data }) {
      player.updateDrawDB(data);
      askRedPoint(SYS_VIEW_ENUM.SHOP);
    },
    onDrawJunior: drawn(pools.junior, NET_EVT.RECRUIT_DRAW_JUNIOR),
    onDrawMedium: drawn(pools.medium, NET_EVT.RECRUIT_DRAW_MEDIUM),
    onDrawFriend: drawn(pools.friend, NET_EVT.RECRUIT_DRAW_FRIEND),
    onDrawSenior: drawn(pools.senior, NET_EVT.RECRUIT_DRAW_SENIOR),
    onDrawItems: drawn(pools.gems, NET_EVT.RECRUIT_DRAW_ITEM),
    onDrawTreasure: drawn(pools.treasure, NET_EVT.RECRUIT_DRAW_TREASURE),
    onReward: rewards(NET_EVT.RECRUIT_DRAW_REWARD),
    onDrawItemsReward: rewards(NET_EVT.RECRUIT_DRAW_REWARD_ITEM),
    onDrawTreasureReward: rewards(NET_EVT.RECRUIT_DRAW_REWARD_TREASURE),
    onBazaarDraw({ data }) {
      bus.emit(NET_EVT.RECRUIT_MARKET, data);
      bus.emit(UI_EVT.CLICK_MARKET_DRAW, data);
      bus.emit(UI_EVT.UPDATE_RED_POINT);
    },
  },
});
