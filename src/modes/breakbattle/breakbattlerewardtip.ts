import { placerewardstip } from '#main/ranking/placerewardstip';
import { breakbattlemanager } from '#modes/breakbattle/breakbattlemanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/breakbattle/breakbattlerewardtip': breakbattlerewardtip;
  }
}

/** The rewards for the places of a season. */
export class breakbattlerewardtip extends placerewardstip {
  protected rows = () =>
    breakbattlemanager.instance.getRankReward().map((row) => ({ ...row, rankMin: row.prama1, rankMax: row.prama2 }));
}
