import { handupmanager } from '#battle/onhook/handupmanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Messages } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';

type Message = Parameters<Messages['Onhook']['onHookAward']>[0];

const bus = eventmanager.getInstance();
const clock = handupmanager.instance;
const tips = tipsmanager.instance;

export class Onhook {
  onSyncHookDB({ data }: Message): void {
    this.#count(data);
    clock.setOnHookTime(data.startTime ?? 0);
  }

  onHookAward({ data }: Message): void {
    clock.setOnHookTime(data.startTime ?? 0);
    tips.showGetRewardTip(data.dropData);
    bus.emit(NET_EVT.ONHOOK_LOGOUT_AWARD, { data });
  }

  onBoxAward({ data }: Message): void {
    tips.showGetRewardTip(data.dropData);
    bus.emit(NET_EVT.ONHOOK_BOX_AWARD, { data });
  }

  onSpeedAward({ data }: Message): void {
    this.#count(data);
    tips.showGetRewardTip(data.dropData);
    bus.emit(NET_EVT.ONHOOK_SPEED_AWARD, { dropData: data.dropData });
  }

  onHookAwardPreview({ data }: Message): void {
    tips.showOnHookRewardTip(data.dropData);
  }

  #count({ speedNum, freeNum }: { speedNum?: number; freeNum?: number }): void {
    clock.setSpeedRewardTimes(speedNum ?? 0);
    clock.setFreeTimes(freeNum ?? 0);
  }
}
