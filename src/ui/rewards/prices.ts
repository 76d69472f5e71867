// The prices of packs as texts: "现价:68元".
import { text } from '#data/text';

export const nowPrice = (yuan: number): string => `${text(129010)}:${text(203989, yuan)}`;
export const oldPrice = (yuan: number): string => `${text(129011)}:${text(203989, yuan)}`;
