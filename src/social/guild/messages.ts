import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import type { GuildApplication, GuildMember, GuildRecord, GuildRow, Messages } from '#net/link/protocol';
import { guildmanager } from '#social/guild/guildmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

type Told<Message extends keyof Messages['Alliance']> = { data: Messages['Alliance'][Message]['data'] };

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The player's guild or his place in it may have changed. */
    ALLIANCE_INFO: [];
    ALLIANCE_LISTING: [{ data: { list: GuildRow[]; tips?: number | string } }];
    ALLIANCE_SEARCH: [{ data: GuildRow[] }];
    ALLIANCE_APPLY: [Told<'onApply'>];
    [guild: `ALLIANCE_APPLY_${number}`]: [Told<'onApply'>];
    ALLIANCE_CANCEL: [Told<'onCancel'>];
    ALLIANCE_APPLYLIST: [{ data: GuildApplication[] }];
    ALLIANCE_JOIN: [Told<'onJoin'>];
    /** A red point may have changed. `applyRoleID`: the player whose application was answered. */
    ALLIANCE_REDPOINT: [{ data: { applyRoleID?: number } }];
    ALLIANCE_RECORDEVENT: [Told<'onRecordEvent'>];
    ALLIANCE_MEMBERS: [{ data: GuildMember[] }];
    ALLIANCE_RANK: [Told<'onLeaderBoards'>];
  }
}

const bus = eventmanager.getInstance();
const guild = guildmanager.instance;

/** A player who was removed from his guild, perhaps while he was offline, gets no other message. */
function learn(record: GuildRecord): void {
  const wasIn = guild.hasGuild();
  guild.setBaseInfo(record);
  if (wasIn && !guild.hasGuild()) tipsmanager.instance.flyMsg('你已离开仙盟');
}

function adopt(record: GuildRecord): void {
  learn(record);
  bus.emit(NET_EVT.ALLIANCE_INFO);
}

handle({
  Alliance: {
    onSetAllianceDB: ({ data }) => learn(data),
    onUpdateAllianceDB: ({ data }) => adopt(data),
    onSetMemberDB: ({ data }) => guild.setSelfInfo(data),
    onUpdateMemberDB: ({ data }) => guild.updateSelfInfo(data),
    onCreate: () => bus.emit(NET_EVT.ALLIANCE_CREATE),
    onInfo({ data }) {
      guild.setAllianceDB(data);
      bus.emit(NET_EVT.ALLIANCE_INFO);
    },
    onListing: (told) => bus.emit(NET_EVT.ALLIANCE_LISTING, told),
    onSearch: (told) => bus.emit(NET_EVT.ALLIANCE_SEARCH, told),
    onApply(told) {
      bus.emit(NET_EVT.ALLIANCE_APPLY, told);
      bus.emit(`${NET_EVT.ALLIANCE_APPLY}_${told.data.allianceID}`, told);
    },
    onCancel: (told) => bus.emit(NET_EVT.ALLIANCE_CANCEL, told),
    onApplyList(told) {
      guild.setAllianceApplyNum(told.data.length);
      bus.emit(NET_EVT.ALLIANCE_APPLYLIST, told);
    },
    onJoin(told) {
      guild.setAllianceApplyNum(-1);
      bus.emit(NET_EVT.ALLIANCE_JOIN, told);
      bus.emit(NET_EVT.ALLIANCE_REDPOINT, told);
    },
    onReject(told) {
      guild.setAllianceApplyNum(-1);
      bus.emit(NET_EVT.ALLIANCE_REDPOINT, told);
    },
    onLeave: () => adopt({}),
    onDisband: () => adopt({}),
    onNotice: () => bus.emit(NET_EVT.ALLIANCE_CONDITION),
    onImpeachment: ({ data }) => guild.updateSelfInfo(data),
    onRecordEvent: (told) => bus.emit(NET_EVT.ALLIANCE_RECORDEVENT, told),
    onMembers: (told) => bus.emit(NET_EVT.ALLIANCE_MEMBERS, told),
    onChargeInfo({ data }) {
      guild.setChargeInfo(data);
      bus.emit(NET_EVT.ALLIANCE_CHARGEINFO);
    },
    onCharge({ data }) {
      guild.updateChargeInfo(data);
      bus.emit(NET_EVT.ALLIANCE_CHARGE);
      bus.emit(NET_EVT.ALLIANCE_REDPOINT, { data: {} });
    },
    onChargeAward({ data }) {
      const { dropData, ...gifts } = data;
      guild.updateChargeInfo(gifts);
      if (dropData) tipsmanager.instance.showGetRewardTip(dropData);
      bus.emit(NET_EVT.ALLIANCE_CHARGE_AWARD);
      bus.emit(NET_EVT.ALLIANCE_REDPOINT, { data: {} });
    },
    onLeaderBoards: (told) => bus.emit(NET_EVT.ALLIANCE_RANK, told),
  },
});
