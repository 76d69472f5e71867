import { activitypage } from '#activity/hub/activitypage';
import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, type Prefab, part } from '#engine/prefab';
import type { ActivityControlRecord } from '#net/link/protocol';
import { pxlistview } from '#ui/lists/pxlistview';
import { type clock, clockPill } from '#ui/rewards/clock';
import type { Goal } from '#ui/rewards/progressrow';
import { type Contents, GAP, rewardcell, WIDTH } from '#ui/rewards/rewardcell';
import { claimTime } from '#ui/rewards/timeleft';
import type { Tracks } from '#ui/rewards/trackrow';

/** Whether the player can still get something from a row. The list is scrolled to the first such row. */
const hasMore = ({ taken, stage = 0, open = true }: Partial<Goal & Tracks>) => !taken && stage < (open ? 2 : 1);

/** A page that is a list of rewards under a countdown. */
export abstract class listpage<Row = object, Done = object, Extra = object> extends activitypage<Row, Done, Extra> {
  clock_time!: clock;
  lv_scroll!: pxlistview;
  /** Text of the countdown. */
  protected readonly timeLeft: (activity: ActivityControlRecord) => string = claimTime;
  #isOpen = false;

  /** The rows from top to bottom. */
  protected abstract entries(): readonly Contents[];

  override setViewInfo(record: ActivityControlRecord): void {
    super.setViewInfo(record);
    this.clock_time.show(() => this.timeLeft(this.viewInfo));
  }

  override updateView(): void {
    const entries = this.entries();
    this.lv_scroll.show(entries, rewardcell, (row, entry) => row.setData(entry));
    const first = entries.findIndex(hasMore);
    if (!this.#isOpen && first > 0) this.lv_scroll.scrollToItem(first);
    this.#isOpen = true;
  }
}

/** Builds the prefab. `cell`: one of the rows in `#ui/rewards`; `head` stands above the list and needs `room`. */
export const listPage = (name: string, page: listpage, cell: Prefab, head?: Node, room = 96): Node =>
  node(
    name,
    { size: [720, 806], with: [page, part(Widget, { top: 0, bottom: 0 })] },
    clockPill('clock_time', { at: [-164, 0], width: 320, with: part(Widget, { to: 'screen', top: 269 }) }),
    scroll('lv_scroll', {
      as: pxlistview,
      cell,
      spacing: GAP,
      before: 10,
      after: 24,
      size: [WIDTH, 794],
      with: part(Widget, { top: 12 + (head ? room : 0), bottom: 0 }),
    }),
    ...(head ? [node('', { with: part(Widget, { top: 12 + room / 2 }) }, head)] : []),
  );
