import { type EventName, eventmanager } from '#data/events/eventmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

// Handlers of messages that are only passed on: `onTakeLoginGift: rewards(NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT)`.

/** Tells of a message by these events; they carry its data. */
export const tells =
  (...events: EventName[]) =>
  (message: object): void => {
    const { data } = message as { data?: unknown };
    for (const event of events) eventmanager.getInstance().emit(event, ...([data] as never));
  };

/** The same, once the player sees what the message gives. */
export const rewards =
  (...events: EventName[]) =>
  (message: { data: { dropData?: Drop[] } }): void => {
    tipsmanager.instance.showGetRewardTip(message.data.dropData);
    tells(...events)(message);
  };
