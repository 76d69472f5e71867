import type { BattleEnd } from '#battle/result/battleend';
import { gameover } from '#battle/result/gameover';
import type { matecell } from '#battle/result/matecell';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/gameover_team': gameover_team;
  }
}

/** The result of a team battle: the teammates stand beside the hero. */
export class gameover_team extends gameover {
  mate_left!: matecell;
  mate_right!: matecell;

  protected override showEnd(end: BattleEnd): void {
    super.showEnd(end);
    this.node_foe.active = false;
    const [left, right] = end.mates ?? [];
    if (left) this.mate_left.show(left, end.isWon);
    if (right) this.mate_right.show(right, end.isWon);
  }
}
