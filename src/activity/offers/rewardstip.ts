import { activitytip } from '#activity/running/activitytip';
import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import type { Prefab } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { ActivityControlRecord } from '#net/link/protocol';
import { paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import { type clock, clockPill } from '#ui/rewards/clock';
import { type Contents, GAP, rewardcell, WIDTH } from '#ui/rewards/rewardcell';
import { claimTime } from '#ui/rewards/timeleft';

/** Height of so many rows. */
const rows = (count: number) => count * (154 + GAP) + 6;
const HIGHEST = rows(3);

/** The popup of an activity that is a list of rewards under a countdown. */
export abstract class rewardstip<Row = object, Done = object> extends activitytip<Row, Done> {
  clock_time!: clock;
  text_note!: Label;
  lv_rows!: pxlistview;
  protected readonly timeLeft: (activity: ActivityControlRecord) => string = claimTime;

  /** The rows from top to bottom; without any the popup closes. */
  protected abstract entries(): readonly Contents[];
  /** A text beside the countdown. */
  protected note(): string {
    return '';
  }

  override receive(activity: ActivityControlRecord): void {
    super.receive(activity);
    this.setTitle(activity.activity_name);
    this.clock_time.show(() => this.timeLeft(this.activity));
  }

  protected override draw(): void {
    const entries = this.entries();
    if (!entries.length) {
      this.hide();
      return;
    }
    this.text_note.text = this.note();
    this.lv_rows.show(entries, rewardcell, (row, entry) => row.setData(entry));
    this.frame!.fitList(this.lv_rows, HIGHEST);
  }
}

/** Its prefab; `cell` is one of the rows in `#ui/rewards`. */
export function rewardsPopup(name: string, tip: rewardstip, cell: Prefab): Node {
  const list = rows(1);
  const height = 0.96 * list + 130;
  return popup(
    name,
    tip,
    { size: 'large', height },
    clockPill('clock_time', { at: [-148, height / 2 - 76], width: 320 }),
    paperText('text_note', '', { at: [300, height / 2 - 76], anchor: [1, 0.5], fontSize: 24, bold: true }),
    scroll('lv_rows', {
      as: pxlistview,
      cell,
      spacing: GAP,
      at: [0, 18 + (0.96 * list - height) / 2],
      scale: 0.96,
      size: [WIDTH, list],
    }),
  );
}
