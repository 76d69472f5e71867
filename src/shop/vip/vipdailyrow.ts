import { text } from '#data/text';
import { part } from '#engine/prefab';
import type { Button } from '#engine/touch/button';
import { goldButton } from '#ui/blocks';
import { ACTION, type Contents, rewardcell, rewardRow } from '#ui/rewards/rewardcell';

interface DailyAward extends Contents {
  /** Absent: it isn't for the player's level. */
  taken?: boolean;
}

/** What a VIP level brings each day. */
export class vipdailyrow extends rewardcell {
  btn_get!: Button;

  setData(award: DailyAward): void {
    const { title, taken } = award;
    this.fill(award, taken ? 'taken' : taken === false ? 'ready' : 'waits');
    this.seal(taken ? text(127045) : '', title);
    this.btn_get.node.active = taken === false;
  }
}

export const vipDailyRow = () =>
  rewardRow(
    'vipdailyrow',
    { with: part(vipdailyrow) },
    {},
    goldButton('btn_get', 108006, { at: [ACTION, 0], width: 160 }),
  );
