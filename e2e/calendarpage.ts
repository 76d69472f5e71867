// Runs in the page: opens all that the calendar has today, as its buttons do.

import { activitymamanager } from '#activity/running/activitymamanager';
import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { features } from '#main/features';
import { activityEntry } from '#main/scene/systemui';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const { Welfare, Recharge, Theme, Share } = commondefine.ACTIVITY_INDEXTYPE;
const HUBS: readonly number[] = [Welfare, Recharge, Theme, Share];
const views = scenemanager.instance;
const ways = new Map<string, () => void>();

/** What there is to see: popups by their buttons, and each page of the hub. */
export function today(): string[] {
  ways.clear();
  for (const record of [1, 2, 3].flatMap((group) => features.activities(group))) {
    const entry = activityEntry(record);
    if (!entry) continue;
    const { indexType } = record;
    if (!HUBS.includes(indexType)) ways.set(`${record.activity} ${entry.caption}`, entry.open);
    else
      for (const { activity, activity_name } of activitymamanager.instance.getActivityConfigByIndexType(indexType)) {
        const open = () => views.changeViewBySysID(SYS_VIEW_ENUM.DAILY_ACTIVITY, { indexType, activity });
        ways.set(`${activity} ${activity_name}`, open);
      }
  }
  return [...ways.keys()];
}

export function visit(name: string): void {
  home();
  ways.get(name)!();
}

export function home(): void {
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  if (views.getCurViewData()?.sysData.sysID !== SYS_VIEW_ENUM.ONHOOK) views.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
}
