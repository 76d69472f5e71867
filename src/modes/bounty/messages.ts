import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { bountymanager } from '#modes/bounty/bountymanager';
import { handle } from '#net/link/csdefmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const bounties = bountymanager.instance;
const tell = (event: 'QUERY' | 'REWARD' | 'DISPATCH' | 'REWARDALL' | 'DISPATCHALL' | 'REFRESH') =>
  eventmanager.getInstance().emit(NET_EVT[`BATTLE_REWARD_${event}`]);

const claimed =
  (event: 'REWARD' | 'REWARDALL') =>
  ({ data }: { data: { dropData?: Drop[] } }) => {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    bounties.setBountyIsHasAward(0);
    tell(event);
  };

handle({
  Bounty: {
    onQuery({ data }) {
      bounties.setBountyDB(data);
      tell('QUERY');
    },
    onUpdateBountyDB({ data }) {
      bounties.updateBountyDB(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.BOUNTY);
    },
    onReward: claimed('REWARD'),
    onDispatch: () => tell('DISPATCH'),
    onRewardAll: claimed('REWARDALL'),
    onDispatchAll: () => tell('DISPATCHALL'),
    onRefresh: () => tell('REFRESH'),
  },
});
