import { text } from '#data/text';
import { part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { paperText } from '#ui/blocks';
import { ACTION, type Contents, rewardcell, rewardRow } from '#ui/rewards/rewardcell';

export interface Prizes extends Contents {
  /** Whether the player has taken them; undefined for places in the ranking. */
  taken?: boolean;
}

/** What a score or a place gives. */
export class tokenlotteryscorecell extends rewardcell {
  text_short!: Label;

  setData(prizes: Prizes): void {
    const { title, taken } = prizes;
    this.fill(prizes, taken ? 'taken' : 'waits');
    this.seal(taken ? text(108004) : '', title);
    this.text_short.active = taken === false;
  }
}

export const tokenLotteryScoreCell = () =>
  rewardRow(
    'scorecell',
    { with: part(tokenlotteryscorecell) },
    {},
    paperText('text_short', 108005, { at: [ACTION, 0], fontSize: 26, bold: true, color: 0x8d7c62 }),
  );
