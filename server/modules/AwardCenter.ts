import { commondefine, PRIVILEGE } from '#data/commondefine';
import { DIAMOND } from '#data/goods';
import { DAY, dayOf } from '#data/tools/calendar';
import type { LetterRecord } from '#net/link/protocol';
import type { Goods, Role } from '#server/base/role';
import { perRole } from '#server/base/role';
import { demand, listed } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';
import { letterList, letters, sendLetter } from '#server/player/letters';
import { privilegeSince } from '#server/player/vip';
import { sentAward } from '#server/shop/vipawards';

const { UNREAD, READ } = commondefine.MAIL_STATE;
/** Seconds for which letters are kept; those that still hold something stay. */
const KEPT = 30 * DAY;

/** The level up to which opening gifts were sent, and the last day. */
const greeted = perRole(() => ({ level: 0, day: 0 }));

/** Sends gifts for each system that has opened, so that the player can begin there. */
function sendOpeningGifts(role: Role): void {
  const known = greeted(role);
  for (const { playerLv, system, itemId, itemNum } of rows('opengift')) {
    if (playerLv <= known.level || playerLv > role.record.level) continue;
    const words = `${system}已经开启，这份礼包助道友更进一步。`;
    sendLetter(role, `${system}开启礼包`, words, listed(itemId, itemNum));
  }
  known.level = role.record.level;
}

const goodsOf = ({ objs }: LetterRecord) => Object.entries(objs).map(([id, count]): Goods => [Number(id), count]);

function take(role: Role, taken: readonly LetterRecord[]) {
  for (const { awardID } of taken) letters.change(role, awardID, { take: READ });
  return { dropData: role.give(taken.flatMap(goodsOf)) };
}

export default {
  load: { onGetData: letterList },

  newDay(role) {
    const { level } = role.record;
    for (const { awardID, awardTime, take, objs } of Object.values(letters.of(role))) {
      const isEmpty = take === READ || !Object.keys(objs).length;
      if (isEmpty && awardTime + KEPT < role.world.now()) letters.remove(role, awardID);
    }
    const gifts = rows('dailysupply')
      .filter((row) => row.playerLv <= level)
      .flatMap((row) => row.itemId.map((id, i): Goods => [id, row.itemNum[i] + row.perLevel * level]));
    sendLetter(role, '每日补给', '道友，今日的修行补给已备好，请查收。', [...gifts, ...sentAward(role)]);
    const diamonds = privilegeSince(role, greeted(role).day, PRIVILEGE.DIAMONDS);
    greeted(role).day = dayOf(role.world.now());
    if (diamonds) sendLetter(role, '特权卡每日礼', '道友，今日的特权结晶已送达，请查收。', [[DIAMOND, diamonds]]);
  },

  levelUp: sendOpeningGifts,
  outfit: sendOpeningGifts,

  requests: {
    getData: letterList,

    takeAward(role, id: number) {
      const letter = letters.get(role, id, 'awardcenter_not_found');
      demand(letter.take === UNREAD, 'awardcenter_dup');
      return take(role, [letter]);
    },

    oneTakeAward(role) {
      const waiting = Object.values(letters.of(role)).filter((letter) => letter.take === UNREAD);
      demand(waiting.length, 'awardcenter_dup');
      return take(role, waiting);
    },

    cleanAll(role) {
      const own = letters.of(role);
      for (const { awardID, take } of Object.values(own)) if (take === READ) delete own[awardID];
      return letterList(role);
    },
  },
} satisfies ServerModule<'AwardCenter'>;
