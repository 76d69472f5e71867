import { activitymamanager } from '#activity/running/activitymamanager';
import { activitytip } from '#activity/running/activitytip';
import { signday } from '#activity/signin/signday';
import { ask } from '#data/ask';
import { text } from '#data/text';
import { dayOf } from '#data/tools/calendar';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, SignInRecord } from '#net/link/protocol';
import { BOX, boxState } from '#ui/boxes/progressbox';
import type { progressboxes } from '#ui/boxes/progressboxes';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/dailysigntip': dailysigntip;
  }
}

/** A day of the month, or a box for a number of signed days. */
export interface SignInRow {
  number_1: number;
  number_days: number;
  Display: number;
}

export const DAYS = 30;
/** `Display` of rows for all cycles after the first one. */
const LATER = 3;
const CLAIMS = { [BOX.FAR]: 0, [BOX.READY]: 1, [BOX.TAKEN]: 3 };

const activities = activitymamanager.instance;

/** The player signs once a day for a gift; boxes reward a number of signed days. */
export class dailysigntip extends activitytip<SignInRow> {
  text_total!: Label;
  node_days!: Node;
  boxes_days!: progressboxes;

  override receive(activity: ActivityControlRecord): void {
    super.receive(activity);
    this.redrawSoon();
  }

  protected override draw(): void {
    const { activity, extra } = this.activity;
    const record: Partial<SignInRecord> | undefined = activities.getActivityDB()[activity];
    const { checkNormal: total = 0, normalTime = 0, dayAward = [] } = record ?? {};
    const isSigned = normalTime > 0 && dayOf(normalTime) === dayOf(ask.serverTime());
    // After the last day of a cycle, the next cycle begins on the following day.
    const signed = isSigned ? ((total - 1) % DAYS) + 1 : total % DAYS;
    const rows = this.#rowsOf(total - signed >= DAYS);
    this.node_days.children.forEach((node, i) => {
      const row = rows[i + 1];
      node.active = !!row;
      if (!row) return;
      const isNext = !!record && !isSigned && i === signed;
      const sign = () => Server.ActivityDaily.checkNormal(activity, 0);
      const [goods] = goodsIn(row);
      node.getComponent(signday)!.show(i + 1, { goods, isSigned: i < signed, sign: isNext ? sign : undefined });
    });
    this.text_total.text = text(131003, signed).replace('\n', '');
    // `dayAward` has the keys of the boxes that were opened.
    const boxes = Object.entries<SignInRow>(activities.getActivityExtraConfig(extra)).map(([key, award]) => ({
      award,
      goal: award.number_days,
      state: boxState(dayAward.includes(Number(key)), signed >= award.number_days),
    }));
    this.boxes_days.show(signed, boxes, (i) => this.#open(boxes[i].award, boxes[i].state), '天');
  }

  /** The rows by their day in the cycle. */
  #rowsOf(isLater: boolean): Record<string, SignInRow> {
    const { rows } = this;
    const later = isLater ? rows.filter(({ Display }) => Display === LATER) : [];
    const shown = later.length ? later : rows.filter(({ Display }) => Display !== LATER);
    return Object.fromEntries(shown.map((row) => [row.number_days, row]));
  }

  #open(award: SignInRow, state: BOX): void {
    const claim = () => Server.ActivityDaily.dayNormalReward(this.activity.activity, award.number_1);
    const title = text(131003, award.number_days).replace('\n', '');
    tipsmanager.instance.showConfirmRewardTip(claim, goodsIn(award), text(204098), title, CLAIMS[state], text(108006));
  }
}
