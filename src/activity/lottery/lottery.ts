import { activitymamanager } from '#activity/running/activitymamanager';
import type { Cost } from '#data/tools/costs';
import { holymanager } from '#equipment/gems/holymanager';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, LotteryRecord } from '#net/link/protocol';
import type { Drawer } from '#shop/draws/drawer';
import type { Goods } from '#ui/goods/goods';
import { goodsIn } from '#ui/rewards/columns';

/** Kinds of extra rows. */
const [BOX, PLACES] = [1, 2];
/** Free places in the gem bag that one draw and ten draws ask for. */
const GEMS = [1, 3];

/** A box for points, or what places from `param1` to `param2` of the ranking get. */
export interface PrizeRow {
  rewardType: number;
  number_1: number;
  param1: number;
  param2: number;
}

export interface ScoreBox {
  number: number;
  score: number;
  goods: Goods[];
  taken: boolean;
}

/** What players of these places get at the end. */
export interface RankReward {
  first: number;
  last: number;
  goods: Goods[];
}

const activities = activitymamanager.instance;

/** An activity in which the player draws with tokens. Each draw adds points for boxes and for a ranking. */
export class lottery implements Drawer {
  /** The lottery of the last draw, for its answer. */
  static drawn: lottery | undefined;

  constructor(readonly record: ActivityControlRecord) {}

  /** An entry of its configuration. */
  #value(name: string): string {
    return String(activities.getActivityCaseConfig(this.record.activity)[name]?.value ?? '');
  }

  get token(): number {
    return Number(this.#value('draw_item_id'));
  }
  get chances(): string {
    return this.#value('draw_desc');
  }
  get leastScore(): number {
    return Number(this.#value('list_min_score')) || 0;
  }

  /** One of its three lists of things that can be won. */
  prizes(list: number): Goods[] {
    const [ids, counts] = ['awardid', 'awardNum'].map((name) => this.#value(`draw_dropid_${name}${list}`).split(';'));
    return ids.map((id, i) => ({ id: Number(id), count: Number(counts[i]) || 1 })).filter(({ id }) => id > 0);
  }

  // --- draws

  price(isTen: boolean): Cost[] {
    return [{ itemId: this.token, need: Number(this.#value(isTen ? 'draw_ten_cost' : 'draw_one_cost')) }];
  }

  allowed(isTen: boolean): boolean {
    return !holymanager.instance.isHolyBagFull(GEMS[Number(isTen)]);
  }

  drawAgain(isTen: boolean): boolean {
    lottery.drawn = this;
    return Server.ActivityDraw.draw(this.record.activity, Number(isTen));
  }

  // --- what the score brings

  get #deed(): Partial<LotteryRecord> {
    return activities.getActivityDB()[this.record.activity] ?? {};
  }
  get score(): number {
    return this.#deed.score ?? 0;
  }

  #rows(kind: number) {
    const rows: PrizeRow[] = Object.values(activities.getActivityExtraConfig(this.record.extra));
    return rows.filter(({ rewardType }) => rewardType === kind);
  }

  /** The lowest score first. */
  get boxes(): ScoreBox[] {
    const taken = Object.values(this.#deed.rewarded ?? []).map(Number);
    return this.#rows(BOX)
      .map((row) => ({
        number: row.number_1,
        score: row.param1,
        goods: goodsOf(row),
        taken: taken.includes(row.number_1),
      }))
      .sort((a, b) => a.score - b.score);
  }

  /** The first box that wasn't taken, whether the score is high enough or not. */
  get nextBox(): ScoreBox | undefined {
    return this.boxes.find(({ taken }) => !taken);
  }

  get rankRewards(): RankReward[] {
    return this.#rows(PLACES)
      .sort((a, b) => a.number_1 - b.number_1)
      .map((row) => ({
        first: Math.min(row.param1, row.param2),
        last: Math.max(row.param1, row.param2),
        goods: goodsOf(row),
      }));
  }
}

function goodsOf(row: object): Goods[] {
  const goods = goodsIn(row);
  return goods.length ? goods : goodsIn(row, 'reward#', 'num#');
}
