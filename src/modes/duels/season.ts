// The seasons of the battles against players, as the servers told them last: they answer `Server.Player.getArenaInfo()`.
import { ask } from '#data/ask';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { type FightData, playerdata } from '#main/player/playerdata';

class season {
  /** `hours`: when it began and when it ends, in the servers' seconds. */
  constructor(private readonly hours: (data: FightData) => readonly [start?: number, end?: number]) {}

  readonly end = (): number | undefined => this.hours(playerdata.instance.getFightData())[1];

  isOn(): boolean {
    const [start, end] = this.hours(playerdata.instance.getFightData());
    const now = ask.serverTime();
    return !!start && !!end && start <= now && now < end;
  }

  /** How long it still lasts, for a `clockPill`; nothing before the servers have told of it. */
  readonly tell = (): string => {
    const [start, end] = this.hours(playerdata.instance.getFightData());
    if (!start || !end) return '';
    return this.isOn() ? text(204116, commontool.instance.formatclock(end - ask.serverTime(), 4, 1)) : text(204129);
  };
}

export const seasons = {
  break: new season(({ breakData }) => [breakData?.startTime, breakData?.endTime]),
  online: new season(({ onlineData }) => [onlineData?.onlineStartTime, onlineData?.onlineEndTime]),
};
