import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { handle } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { guildmanager } from '#social/guild/guildmanager';
import { showRaid, struck } from '#social/guildboss/guildboss';
import { tells } from '#ui/popups/passon';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    GUILDFIGHT_RANKLIST: [Messages['GuildFight']['onRankList']['data']];
  }
}

const guild = guildmanager.instance;

handle({
  GuildFight: {
    onSetAllianceFightDB: ({ data }) => guild.setFightDB(data),
    onUpdateAllianceFightDB({ data }) {
      guild.updateFightDB(data);
      eventmanager.getInstance().emit(UI_EVT.GUILD_COPY_UPDATE);
    },
    onQuery: tells(NET_EVT.GUILDFIGHT_QUERY),
    onChallenge({ data }) {
      const battle = battlemanager.instance.getBattleConfig();
      const seen = battle && struck(battle.mode.stage?.(battle.enemy) ?? 1, battle.fought.bouts[0].bout?.damage);
      battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleGuildFight, { ...seen, ...data });
    },
    onSweep: ({ data }) => showRaid(data),
    onRankList: tells(NET_EVT.GUILDFIGHT_RANKLIST),
  },
});
