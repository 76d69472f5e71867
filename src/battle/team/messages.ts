import { gathermanager } from '#battle/entry/gathermanager';
import { BATTLE_MSG, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import { socketmanager } from '#net/link/socketmanager';

eventmanager
  .getInstance()
  .on(UI_EVT.LOAD_ENTER_GAME, () => gathermanager.instance.battle?.teamsyncsystem.tellAll(), gathermanager.instance);

handle({
  SceneGather: {
    onPlayerSync({ data, CLIENT_ID = 0 }) {
      if (CLIENT_ID !== socketmanager.instance.getClientID()) gathermanager.instance.hearMate(CLIENT_ID, data);
    },
  },
  MatchRecruit: {
    onLoad: ({ data }) => gathermanager.instance.upMatchSetting(data),
    onModifySetting({ data }) {
      gathermanager.instance.upMatchSetting({ setting: data });
      eventmanager.getInstance().emit(BATTLE_MSG.BATTLE_MSG_Non_Friend_Invite);
    },
  },
});
