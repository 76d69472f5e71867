import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import type { BroadcastRecord } from '#net/link/protocol';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    BROADCAST_GET_MSG: [BroadcastRecord];
  }
}

handle({
  Broadcast: {
    onGetMsg: ({ data }) => eventmanager.getInstance().emit(NET_EVT.BROADCAST_GET_MSG, data),
  },
});
