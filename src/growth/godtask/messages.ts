import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { godtaskmanager } from '#growth/godtask/godtaskmanager';
import { handle } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    GODTASK_REWARD: [Messages['GodTask']['onReward']['data']];
  }
}

const gods = godtaskmanager.instance;

handle({
  GodTask: {
    onSetGodTaskDB: ({ data }) => gods.setGodTaskDB(data),
    onUpdateGodTaskDB({ data }) {
      gods.updateGodTaskDB(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.GODTASK);
    },
    onReward: ({ data }) => eventmanager.getInstance().emit(NET_EVT.GODTASK_REWARD, data),
  },
});
