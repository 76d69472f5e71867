import { clientdb } from '#data/tables/clientdb';
import type { AttributesByID } from '#heroes/power/attributes';

/** "生命+1200" */
export const effectText = (id: number, value: number): string =>
  `${clientdb.instance.getEffectTypeStr(id)}+${clientdb.instance.getAttrChangeStr(id, value)}`;

/** All of them, two a line. */
export const effectsText = (values: AttributesByID): string =>
  Object.entries(values)
    .map(([id, value], i) => `${i ? ['\n', '  '][i % 2] : ''}${effectText(Number(id), value)}`)
    .join('');
