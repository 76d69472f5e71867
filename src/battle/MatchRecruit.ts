import { gathermanager } from '#battle/gathermanager';
import { BATTLE_MSG } from '#data/eventdef';
import { eventmanager } from '#data/eventmanager';
import type { Messages } from '#net/protocol';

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
