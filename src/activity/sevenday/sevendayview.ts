import { inOrder } from '#activity/missions/missiongoal';
import { activitymamanager } from '#activity/running/activitymamanager';
import { sevendaybtn } from '#activity/sevenday/sevendaybtn';
import { goalOf, hasBegun, isOffer, offerOf, openDays, type SevenTask, tasksOf } from '#activity/sevenday/seventasks';
import { commondefine } from '#data/commondefine';
import { CITY_MSG } from '#data/events/eventdef';
import { READY } from '#data/goalstate';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { costs } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { BOX } from '#ui/boxes/progressbox';
import type { progressboxes } from '#ui/boxes/progressboxes';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import { packrow } from '#ui/rewards/packrow';
import { progressrow } from '#ui/rewards/progressrow';
import { phaseTime } from '#ui/rewards/timeleft';
import { baseview } from '#ui/views/baseview';
import type { c_uitablist } from '#ui/views/c_uitablist';

const { Seven: GROUP } = commondefine.ACTIVITY_INDEXTYPE;
const activities = activitymamanager.instance;
const tips = tipsmanager.instance;

const waits = (tasks: readonly SevenTask[]) => tasks.some(({ progress }) => progress.s === READY);

/** The event of a new player's first week: each day opens pages of tasks, and all that is done opens boxes. */
export class sevendayview extends baseview {
  text_name!: Label;
  text_percent!: Label;
  clock_end!: clock;
  boxes_progress!: progressboxes;
  node_days!: Node;
  tabs_pages!: c_uitablist;
  lv_tasks!: pxlistview;
  lv_offers!: pxlistview;
  override covers = true;
  #event: ActivityControlRecord | undefined;
  /** The last day that is open, the one that is shown, and its page. */
  #today = 0;
  #day = 0;
  #page = 0;

  override onLoad(): void {
    super.onLoad();
    this.tabs_pages.setTabClickFunc((page) => this.#turn(this.#day, page));
    this.redrawOn(CITY_MSG.RED_POINT);
    this.schedule(() => {
      if (this.#event && openDays(this.#event) !== this.#today) this.redrawSoon();
    }, 1);
  }

  /** Without an id it is the event that runs now. */
  override receive({ activity = 0 }: { activity?: number }): void {
    const event = activities.getActivityConfigByID(activity) ?? activities.getActivityConfigByIndexType(GROUP)[0];
    if (!event) return;
    this.#event = event;
    this.text_name.text = event.activity_name;
    this.clock_end.show(() => phaseTime(event));
    // Before it begins the first day can be looked at.
    this.#day = Math.max(1, openDays(event));
    this.redrawSoon();
  }

  override redraw(): void {
    const event = this.#event;
    if (!event) return;
    this.#today = openDays(event);
    this.#drawBoxes(event);
    const tasks = tasksOf(event);
    this.node_days.children.forEach((node, i) => {
      const day = i + 1;
      const ofDay = tasks.filter((task) => task.day === day);
      const isLocked = day > this.#today;
      const gift = ofDay[0]?.showIcon ?? 0;
      node
        .getComponent(sevendaybtn)!
        .show(day, { gift, isLocked, isChosen: day === this.#day, waits: !isLocked && waits(ofDay) });
      this.onPress(node, () => {
        if (day !== this.#day && hasBegun(event, day)) this.#turn(day, this.#page);
      });
    });
    this.#drawPages(
      event,
      tasks.filter(({ day }) => day === this.#day),
    );
  }

  #drawBoxes({ activity, extra }: ActivityControlRecord): void {
    const { percent = 0 } = activities.getSevenDayByAcitivityID(activity) ?? {};
    const boxes = Object.entries<Row<'sevendaybox'>>(activities.getActivityExtraConfig(extra));
    const stateOf = (box: string): BOX => activities.getSevenActivityProgressByID(activity, extra, Number(box));
    this.text_percent.text = `${text(108011)}${percent}%`;
    this.boxes_progress.show(
      percent,
      boxes.map(([box, { progress }]) => ({ goal: progress, state: stateOf(box) })),
      (i) => {
        const [box, row] = boxes[i];
        const state = stateOf(box);
        if (state === BOX.TAKEN) tips.flyMsg(text(151005));
        else if (state === BOX.READY) Server.ActivitySeven.progressAward(activity, Number(box));
        else {
          const goods = costs(row, 'rewardID#', 'rewardNum#', 4);
          tips.showBoxRewardTip(
            goods.map(({ itemId, need }) => ({ itemID: itemId, itemNum: need })),
            text(203984) + text(203983, `${row.progress}%`),
          );
        }
      },
      '%',
    );
  }

  #turn(day: number, page: number): void {
    this.#day = day;
    this.#page = page;
    this.redraw();
    for (const list of [this.lv_tasks, this.lv_offers]) list.scrollToTop();
  }

  /** The chosen day's tasks, in pages by their tags. */
  #drawPages(event: ActivityControlRecord, tasks: readonly SevenTask[]): void {
    const pages = [...new Set(tasks.map(({ tag }) => tag))].map((tag) => tasks.filter((task) => task.tag === tag));
    const chosen = Math.min(this.#page, pages.length - 1);
    this.tabs_pages.setTabTitleList(pages.map(([{ tagName }]) => tagName));
    this.tabs_pages.markTab(chosen);
    for (const [i, page] of pages.entries()) this.tabs_pages.redPointActive(i, this.#day <= this.#today && waits(page));
    const shown = inOrder(pages[chosen] ?? []);
    this.lv_tasks.active = !shown.some(isOffer);
    this.lv_offers.active = !this.lv_tasks.active;
    if (this.lv_tasks.active) this.lv_tasks.show(shown, progressrow, (row, task) => row.setData(goalOf(event, task)));
    else this.lv_offers.show(shown, packrow, (row, task) => row.setData(offerOf(event, task)));
  }
}
