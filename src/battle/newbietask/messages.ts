import { newbietaskmanager } from '#battle/newbietask/newbietaskmanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const tasks = newbietaskmanager.instance;

handle({
  NewbieTask: {
    onSetNewbieTaskDB: ({ data }) => tasks.setNewbieTaskDB(data),
    onUpdateNewbieTaskDB({ data }) {
      tasks.updateNewbieTaskDB(data);
      eventmanager.getInstance().emit(NET_EVT.NEWBIE_TASK_GETREWARD);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.ONHOOK);
    },
    onTakeAward: ({ data }) => tipsmanager.instance.showGetRewardTip(data.dropData),
  },
});
