import { gathermanager } from '#battle/entry/gathermanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';

handle({
  SceneGather: {
    onRandSkill: ({ data }) => eventmanager.getInstance().emit(NET_EVT.GATHER_RAND_SKILL, data),
    onRevive: ({ data }) => gathermanager.instance.revived(data),
  },
});
