import { type EventName, eventmanager } from '#data/events/eventmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

// Handlers for `messages.ts`: `onTakeLoginGift: rewards(NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT)`.

/** Emits these events, with the message's data. */
export const tells =
  (...events: EventName[]) =>
  (message: object): void => {
    const { data } = message as { data?: unknown };
    for (const event of events) eventmanager.getInstance().emit(event, ...([data] as never));
  };

/** Shows the rewards in the message, then does the same. */
export const rewards =
  (...events: EventName[]) =>
  (message: { data: { dropData?: Drop[] } }): void => {
    tipsmanager.instance.showGetRewardTip(message.data.dropData);
    tells(...events)(message);
  };
