import { commondefine } from '#data/commondefine';
import type { LetterRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { sampleGoods } from '#ui/sampling';

const { UNREAD } = commondefine.MAIL_STATE;

const letter = (awardFrom: number, gifts: number, params: LetterRecord['params']): LetterRecord => ({
  awardID: awardFrom,
  awardFrom,
  awardTime: 1,
  take: UNREAD,
  objs: Object.fromEntries(sampleGoods(gifts).map(({ id, count = 1 }) => [id, count])),
  params,
});

const read = (data: LetterRecord) => () =>
  tipsmanager.instance.showTip('prefab/awardcenter/awardcenterinfotip', { data, handlerTakeAward: () => {} });
const long = encodeURI('多谢道友相助，此情此义，山高水长。'.repeat(60));

export default {
  'prefab/awardcenter/awardcenterinfotip': read(letter(1, 7, { 0: 15 })),
  'letters/longletter': read(letter(6, 7, { awardTitle: encodeURI('远方来信'), awardString: long })),
} satisfies Samples;
