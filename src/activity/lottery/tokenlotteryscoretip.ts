import { lottery, type RankReward, type ScoreBox } from '#activity/lottery/lottery';
import { type Prizes, tokenlotteryscorecell } from '#activity/lottery/tokenlotteryscorecell';
import { text } from '#data/text';
import type { ActivityControlRecord } from '#net/link/protocol';
import type { pxlistview } from '#ui/lists/pxlistview';
import { rankMedal } from '#ui/people/rankmedal';
import { basetip } from '#ui/popups/basetip';
import { emblem } from '#ui/rewards/leads';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/tokenlotteryscoretip': tokenlotteryscoretip;
  }
}

/** What a lottery's score gives (1), or the places in its ranking (2). */
export class tokenlotteryscoretip extends basetip {
  lv_content!: pxlistview;

  override receive({ data, type }: { data: ActivityControlRecord; type: 1 | 2 }): void {
    const { boxes, rankRewards } = new lottery(data);
    const isRanking = type === 2;
    this.setTitle(isRanking ? '排名奖励' : '积分奖励');
    const prizes: Prizes[] = isRanking
      ? rankRewards.map(ofPlaces)
      : [...boxes.filter(({ taken }) => taken), ...boxes.filter(({ taken }) => !taken)].map(ofScore);
    this.lv_content.show(prizes, tokenlotteryscorecell, (cell, one) => cell.setData(one));
  }
}

const ofScore = ({ score, goods, taken }: ScoreBox) => ({
  lead: emblem(`portrait/${taken ? 'open-treasure-chest' : 'locked-chest'}@gold`, taken ? 1 : 5),
  title: text(400028, score),
  goods,
  taken,
});

const ofPlaces = ({ first, last, goods }: RankReward) => ({
  lead: () => rankMedal(first),
  title: first === last ? text(121061, first) : text(121060, first, last),
  goods,
});
