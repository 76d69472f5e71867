import { sdkmanager } from '#channel/sdkmanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { isNameTooLong } from '#data/tools/names';
import type { EditBox } from '#engine/text/editbox';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** A drawn name: surname, middle part and given name from their lists; the table's first row holds their lengths. */
export function randomName(): string {
  const rows = clientdb.instance.getRollNameConfig();
  const draw = (column: 'surname' | 'midname' | 'name') => {
    const count = Number(rows?.[0]?.[column]);
    return rows?.[Math.floor(Math.random() * count) + 1]?.[column] ?? '';
  };
  return draw('surname') + draw('midname') + draw('name');
}

/** A name has neither spaces nor "&". */
export const cleanName = (typed: string): string => typed.trim().replace(/[& ]/g, '');

/** Passes a valid name to `accept`; otherwise the player is told why it can't be used. */
function checkName(typed: string, accept: (name: string) => void): void {
  const name = cleanName(typed);
  const judge = (refusal: number, checked = name) => {
    if (refusal) tipsmanager.instance.flyMsg(text(refusal));
    else accept(checked);
  };
  const sdk = sdkmanager.instance;
  if (!name) judge(100001);
  else if (isNameTooLong(name)) judge(100002);
  else if (sdk.getIsMsgCheck()) sdk.checkMsgBySdk(name, (allowed) => judge(allowed ? 0 : 204024));
  else if (sdk.checkSensitiveWordsInClient()) {
    commontool.instance.checkSensitiveWords(name, ({ isOk, checkString }) => judge(isOk ? 0 : 204024, checkString));
  } else judge(0);
}

/** Passes the name in a field to `accept`. If characters had to be removed, the field first shows the new name. */
export function readName(field: EditBox, accept: (name: string) => void): void {
  const typed = field.text.trim();
  checkName(typed, (name) => {
    if (!field.valid) return;
    if (name === typed) {
      accept(name);
      return;
    }
    field.text = name;
    tipsmanager.instance.flyMsg('名字中不能使用的字符已去掉，请再次确认');
  });
}
