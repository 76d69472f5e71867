import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { escapeText } from '#engine/text/richtext';
import { features } from '#main/features';
import type { BroadcastRecord } from '#net/link/protocol';
import { uihelper } from '#ui/uihelper';

/** Id of the text that follows an activity's name. */
const ACTIVITY = 203973;

/** Formats the values of a notice by their kinds; other kinds are shown as they are. */
const WRITTEN: Record<number, (value: string | number) => string> = {
  2: (id) => text(Number(id)),
  3: objectName,
  4: (id) => escapeText(features.activityName(Number(id))) + text(ACTIVITY),
};

const plain = (value: string | number) => escapeText(String(value));

/** The object's name in the colour of its quality. */
function objectName(id: string | number): string {
  const row = clientdb.instance.getBaseDataByID(Number(id)).baseData as { name: string; quality: number } | null;
  if (!row) return plain(id);
  return `<color=#${uihelper.instance.getLabelColorHexByQuality(row.quality, 1)}>${plain(row.name)}</color>`;
}

/** A notice as rich text. Only the game masters' own words may have markup: names are written by players. */
export function noticeText(notice: BroadcastRecord): string {
  if (notice.typ !== 1) return String(notice.msgData ?? '');
  const { id, msg = [] } = notice.msgData;
  return text(id, ...msg.map(([kind, value]) => (WRITTEN[kind] ?? plain)(value)));
}
