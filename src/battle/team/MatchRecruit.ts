import { gathermanager } from '#battle/mainline/gathermanager';
import { BATTLE_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Messages } from '#net/link/protocol';

type Message = Parameters<Messages['MatchRecruit']['onLoad']>[0];

export class MatchRecruit {
  onLoad({ data }: Message): void {
    gathermanager.instance.upMatchSetting(data);
  }

  onModifySetting({ data }: Message): void {
    gathermanager.instance.upMatchSetting({ setting: data });
    eventmanager.getInstance().emit(BATTLE_MSG.BATTLE_MSG_Non_Friend_Invite);
  }
}
