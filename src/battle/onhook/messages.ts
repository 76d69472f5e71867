import { handupmanager } from '#battle/onhook/handupmanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ONHOOK_LOGOUT_AWARD: [Messages['Onhook']['onHookAward']];
    ONHOOK_BOX_AWARD: [Messages['Onhook']['onBoxAward']];
    ONHOOK_SPEED_AWARD: [{ dropData?: Drop[] }];
  }
}

const bus = eventmanager.getInstance();
const clock = handupmanager.instance;
const tips = tipsmanager.instance;

function count({ speedNum, freeNum }: { speedNum: number; freeNum: number }): void {
  clock.setSpeedRewardTimes(speedNum);
  clock.setFreeTimes(freeNum);
}

handle({
  Onhook: {
    onSyncHookDB({ data }) {
      count(data);
      clock.setOnHookTime(data.startTime);
    },
    onHookAward({ data }) {
      clock.setOnHookTime(data.startTime);
      tips.showGetRewardTip(data.dropData);
      bus.emit(NET_EVT.ONHOOK_LOGOUT_AWARD, { data });
    },
    onBoxAward({ data }) {
      tips.showGetRewardTip(data.dropData);
      bus.emit(NET_EVT.ONHOOK_BOX_AWARD, { data });
    },
    onSpeedAward({ data }) {
      count(data);
      tips.showGetRewardTip(data.dropData);
      bus.emit(NET_EVT.ONHOOK_SPEED_AWARD, { dropData: data.dropData });
    },
    onHookAwardPreview: ({ data }) => tips.showOnHookRewardTip(data.dropData),
  },
});
