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

export default {
  'prefab/awardcenter/awardcenterinfotip': () =>
    tipsmanager.instance.showTip('prefab/awardcenter/awardcenterinfotip', {
      data: letter(1, 7, { 0: 15 }),
      handlerTakeAward: () => {},
    }),
} satisfies Samples;
