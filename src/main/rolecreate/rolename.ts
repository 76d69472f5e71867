import { sdkmanager } from '#channel/sdkmanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { tipsmanager } from '#ui/popups/tipsmanager';

const LONGEST = 18;

/** A drawn name: surname, middle part and given name from their lists; the table's first row holds their lengths. */
export function randomName(): string {
  const rows = clientdb.instance.getRollNameConfig();
  const draw = (column: 'surname' | 'midname' | 'name') => {
    const count = Number(rows?.[0]?.[column]);
    return rows?.[Math.floor(Math.random() * count) + 1]?.[column] ?? '';
  };
  return draw('surname') + draw('midname') + draw('name');
}

/** Gives the name as it may be sent; one that can't be used is refused with a message. */
export function checkName(typed: string, accept: (name: string) => void): void {
  const name = commontool.instance.trim(typed).replace(/[& ]/g, '');
  const judge = (refusal: number, checked = name) => {
    if (refusal) tipsmanager.instance.flyMsg(text(refusal));
    else accept(checked);
  };
  const sdk = sdkmanager.instance;
  if (!name) judge(100001);
  else if (name.length > LONGEST) judge(100002);
  else if (sdk.getIsMsgCheck()) sdk.checkMsgBySdk(name, (allowed) => judge(allowed ? 0 : 204024));
  else if (sdk.checkSensitiveWordsInClient()) {
    commontool.instance.checkSensitiveWords(name, ({ isOk, checkString }) => judge(isOk ? 0 : 204024, checkString));
  } else judge(0);
}
