import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { playerdata } from '#main/player/playerdata';
import { handle } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { type Drawer, showDraws } from '#shop/draws/drawer';
import { pools } from '#shop/summon/pools';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

type Drawn = Messages['Recruit']['onDrawJunior']['data'];
type Opened = Messages['Recruit']['onBazaarDraw']['data'];

declare module '#data/events/eventmanager' {
  interface EventArguments {
    RECRUIT_DRAW_JUNIOR: [Drawn];
    RECRUIT_DRAW_MEDIUM: [Drawn];
    RECRUIT_DRAW_FRIEND: [Drawn];
    RECRUIT_DRAW_SENIOR: [Drawn];
    RECRUIT_DRAW_ITEM: [Drawn];
    RECRUIT_DRAW_TREASURE: [Drawn];
    /** Boxes that draws have earned. */
    RECRUIT_DRAW_REWARD: [];
    RECRUIT_DRAW_REWARD_ITEM: [];
    RECRUIT_DRAW_REWARD_TREASURE: [];
    /** A market chest was opened; whoever shows what it held hears `CLICK_MARKET_DRAW`, which follows. */
    RECRUIT_MARKET: [Opened];
    CLICK_MARKET_DRAW: [Opened];
  }
}

const bus = eventmanager.getInstance();
const player = playerdata.instance;
const askRedPoint = (system: number) => systemmanager.instance.dispathRedPoint(system);

/** What was paid for shows wherever the player has gone since. */
const drawn =
  (event: 'JUNIOR' | 'MEDIUM' | 'FRIEND' | 'SENIOR' | 'ITEM' | 'TREASURE', pool: Drawer) =>
  ({ data }: { data: Drawn }) => {
    bus.emit(NET_EVT[`RECRUIT_DRAW_${event}`], data);
    showDraws(data.dropData, pool);
    askRedPoint(SYS_VIEW_ENUM.TEAM);
  };
const opened =
  (box: '' | '_ITEM' | '_TREASURE') =>
  ({ data }: { data: Drawn }) => {
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    bus.emit(NET_EVT[`RECRUIT_DRAW_REWARD${box}`]);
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
    onDrawJunior: drawn('JUNIOR', pools.junior),
    onDrawMedium: drawn('MEDIUM', pools.medium),
    onDrawFriend: drawn('FRIEND', pools.friend),
    onDrawSenior: drawn('SENIOR', pools.senior),
    onDrawItems: drawn('ITEM', pools.gems),
    onDrawTreasure: drawn('TREASURE', pools.treasure),
    onReward: opened(''),
    onDrawItemsReward: opened('_ITEM'),
    onDrawTreasureReward: opened('_TREASURE'),
    onBazaarDraw({ data }) {
      bus.emit(NET_EVT.RECRUIT_MARKET, data);
      bus.emit(UI_EVT.CLICK_MARKET_DRAW, data);
      bus.emit(UI_EVT.UPDATE_RED_POINT);
    },
  },
});
