import { listpage } from '#activity/hub/listpage';
import { UI_EVT } from '#data/events/eventdef';
import { OPEN, READY, TAKEN } from '#data/goalstate';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, InviteRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { emblem } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';

/** What can be taken stands first, what was taken last. */
const ORDER = [READY, OPEN, TAKEN];

/** The player shares the game with one friend after the other; only on channels that know his friends. */
export class activity601 extends listpage<{ id: number; number: number }, InviteRecord> {
  text_share!: Label;

  override setViewInfo(record: ActivityControlRecord): void {
    super.setViewInfo(record);
    this.addEvt(UI_EVT.UI_SHAREFRIENDSEC_CALLBACK, () => Server.ActivityDaily.h5ShareFriends(`${record.activity}`));
  }

  override updateView(): void {
    super.updateView();
    const { today = 0, todaymax = 0 } = this.record;
    this.text_share.text = text(400346, `${today}/${todaymax}`);
  }

  protected override entries(): Goal[] {
    const { status = {}, count = 0 } = this.record;
    return this.rows
      .map((row, i) => ({ row, step: status[i + 1] ?? OPEN }))
      .sort((a, b) => ORDER.indexOf(a.step) - ORDER.indexOf(b.step) || a.row.id - b.row.id)
      .map(({ row, step }) => ({
        lead: emblem('icon/skill/three-friends@sky', 4),
        title: text(400355, row.number),
        goods: goodsIn(row),
        progress: [step === OPEN ? count : row.number, row.number],
        ready: step === READY,
        taken: step === TAKEN,
        claim: () => Server.ActivityDaily.h5ShareFriendsReward(`${this.viewInfo.activity}`),
        go: () => tipsmanager.instance.showTip('prefab/activity/friendinvitetip'),
        goText: 400341,
      }));
  }
}
