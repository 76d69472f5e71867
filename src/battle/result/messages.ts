import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';

const bus = eventmanager.getInstance();
const onRevive = ({ data }: { data: { isSuccess: number } }) =>
  bus.emit(UI_EVT.GATHER_ROLE_REVIVE, data.isSuccess === 1);

handle({
  SceneGather: {
    onRandSkill: ({ data }) => bus.emit(NET_EVT.GATHER_RAND_SKILL, data),
    onRevive,
  },
  MainLine: { onRevive },
  Threesome: { onRevive },
  WorldBoss: { onRevive },
  Cruise: { onRevive },
});
