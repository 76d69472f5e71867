import { commondefine } from '#data/commondefine';
import type { LetterRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import { addUp, type Goods, type Role } from '#server/base/role';

/** The kind of letters whose title and text the servers write. */
const NOTICE = 6;

export const letters: Belongings<LetterRecord> = new Belongings(
  () => ({}),
  (role) => role.push('AwardCenter', 'onGetData', letterList(role)),
  (role) => role.push('AwardCenter', 'onGetData', letterList(role)),
);
export const letterList = (role: Role) => ({ awardCenterDB: Object.values(letters.of(role)) });

export function sendLetter(role: Role, title: string, content: string, gifts: Goods[]): void {
  const params = { awardTitle: encodeURI(title), awardString: encodeURI(content) };
  const letter = {
    awardID: 0,
    awardFrom: NOTICE,
    awardTime: role.world.now(),
    take: commondefine.MAIL_STATE.UNREAD,
    objs: Object.fromEntries(addUp(gifts)),
    params,
  };
  letter.awardID = letters.add(role, letter);
}
