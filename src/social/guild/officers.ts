import { ask } from '#data/ask';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { escapeText } from '#engine/text/richtext';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { GuildMember } from '#net/link/protocol';
import { guildmanager } from '#social/guild/guildmanager';
import { ABSENCE, IMPEACHMENT, RANK, SMALL } from '#social/guild/ranks';
import type { PlayerAction } from '#ui/people/playeraction';
import { tipsmanager } from '#ui/popups/tipsmanager';

const tips = tipsmanager.instance;

/** The right button of a question. */
const YES = 2;

/** Acts once the player has said yes. */
function sure(question: string, act: () => void): void {
  const answer = (button: number) => {
    if (button === YES) act();
  };
  tips.showConfirm(answer, text(116109), question, text(116162), text(116176));
}

/** What an officer can do with somebody of lower rank: nobody is offered what the servers would refuse. */
export function orders({ roleID, name, rank }: GuildMember, own: number): PlayerAction[] {
  const named = (question: number) => text(question, escapeText(name));
  const kick = { text: 116190, press: () => sure(named(116098), () => Server.Alliance.kick(roleID)) };
  if (own < RANK.LEADER) return rank < own ? [kick] : [];
  const promote = { text: 116194, press: () => sure(named(116100), () => Server.Alliance.promote(roleID, RANK.VICE)) };
  const dismiss = {
    text: 116193,
    press: () => sure(named(116199), () => Server.Alliance.promote(roleID, RANK.MEMBER)),
  };
  const transfer = { text: 116192, press: () => sure(named(116198), () => Server.Alliance.transfer(roleID)) };
  return [transfer, rank === RANK.VICE ? dismiss : promote, kick];
}

/** The player leaves; a leader closes the guild with it. */
export function quit(own: number): PlayerAction {
  if (own < RANK.LEADER) return { text: 116203, press: () => sure(text(116099), () => Server.Alliance.leave()) };
  const press = () => {
    const isLarge = Number(guildmanager.instance.getBaseInfo().member_num) > SMALL;
    if (isLarge) tips.refuse(text(116074));
    else sure(text(116075), () => Server.Alliance.disband());
  };
  return { text: 203827, press };
}

/** The player takes the place of a leader who has long been away. */
export function impeach({ name, heartbeat }: GuildMember, own: number): PlayerAction {
  const press = () => {
    const [days, rule] = own === RANK.VICE ? [ABSENCE[RANK.VICE], 116201] : [ABSENCE[RANK.MEMBER], 116200];
    if (ask.serverTime() - heartbeat < days * DAY) {
      tips.flyMsg(text(rule));
      return;
    }
    const answer = (button: number) => {
      if (button !== YES) return;
      if (playerdata.instance.getDiamond() < IMPEACHMENT) tips.showRechargeView();
      else Server.Alliance.impeachment();
    };
    tips.showConfirm(answer, text(200057), text(116202, escapeText(name), IMPEACHMENT));
  };
  return { text: 116191, press };
}
