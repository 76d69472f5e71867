import { reported } from '#channel/reported';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { features } from '#main/features';
import { Server } from '#net/link/csdefmanager';
import { loadresmanager } from '#net/loading/loadresmanager';
import { standing } from '#shop/goods/standing';
import { guildmanager } from '#social/guild/guildmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';
import { showAfterBattle } from '#ui/views/showatrest';

const guild = guildmanager.instance;
const bus = eventmanager.getInstance();
const { GUILD, GUILD_APPLY } = SYS_VIEW_ENUM;

reported.guild = () => guild.getBaseInfo().alliance_name ?? '';
standing.hasGuild = () => guild.hasGuild();
standing.guildLevel = () => guild.getBaseInfo().level ?? 0;

/** Asks what waits for a member: the servers don't tell it by themselves. */
function askWhatWaits(): void {
  if (!guild.hasGuild()) return;
  Server.Alliance.chargeInfo();
  if (guild.getSelfInfo().rank) Server.Alliance.applyList(1);
}

features.entered.push(askWhatWaits);
// After a reconnect only this record tells whether the player is still a member.
bus.on('Alliance.onSetMemberDB', () => loadresmanager.instance.isRunning || askWhatWaits(), guild);

for (const id of [GUILD, GUILD_APPLY]) systemmanager.instance.addRedPoint(id, () => guild.isRedPoint());
const { ALLIANCE_INFO, ALLIANCE_REDPOINT, ALLIANCE_APPLYLIST, ALLIANCE_CHARGEINFO } = NET_EVT;
for (const event of [ALLIANCE_INFO, ALLIANCE_REDPOINT, ALLIANCE_APPLYLIST, ALLIANCE_CHARGEINFO]) {
  bus.on(event, () => systemmanager.instance.dispathRedPoint(GUILD_APPLY), guild);
}

bus.on(
  NET_EVT.ALLIANCE_CREATE,
  () =>
    showAfterBattle(() => {
      if (guild.hasGuild()) scenemanager.instance.changeViewBySysID(GUILD);
      // The guild's record comes later; the list of guilds, which is still open, leads to it then.
      else Server.Alliance.info();
      tipsmanager.instance.flyMsg(text(116049));
    }),
  guild,
);
