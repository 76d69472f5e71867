import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';

/** "战力 425万" */
export const powerText = (power = 0): string => `${text(101033)} ${commontool.instance.intToString(power)}`;
