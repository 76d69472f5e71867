import { commondefine } from '#data/commondefine';
import { CITY_MSG, NET_EVT, TOPUP_MSG, UI_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { type ActivityButton, features } from '#main/features';
import type { Entry, sidemenu } from '#main/scene/sidemenu';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const { SEVEN_ACTIVITY, DAILY_ACTIVITY } = SYS_VIEW_ENUM;
const { Activity_23: LIMITED_GIFT } = commondefine.ACTIVITY_TP;
const FIRST_RECHARGE = 105;
const AGAIN_RECHARGE = 114;

/** Places in the first group whose activities are pages of a system. */
const PAGES: Record<number, { system: number; caption?: string; picture?: string }> = {
  101: { system: DAILY_ACTIVITY, caption: '福利活动', picture: 'ui2/main/main_3002' },
  102: { system: DAILY_ACTIVITY, caption: '充值活动', picture: 'ui2/main/main_3001' },
  103: { system: SEVEN_ACTIVITY },
  104: { system: DAILY_ACTIVITY, caption: '主题活动', picture: 'ui2/main/main_3003' },
  132: { system: DAILY_ACTIVITY, picture: 'plate/share@3' },
};

const systems = systemmanager.instance;

/** The menus at the sides of the idle map: systems on the left, running activities on the right. */
export class systemui extends basecomponent {
  menu_systems!: sidemenu;
  menu_activities!: sidemenu;

  override onLoad(): void {
    super.onLoad();
    this.redrawOn(
      UI_EVT.PLAYER_UPDATE_MSG,
      CITY_MSG.RED_POINT,
      TOPUP_MSG.TOPUP_MONEY,
      NET_EVT.AWARD_CENTER_GETDATA,
      NET_EVT.ACTIVITY_ACHIEVE_TAKE_DAY_ACHIEVE,
      NET_EVT.ACTIVITY_MISSION_TAKE_AWARD,
      NET_EVT.ACTIVITY_MISSION_TAKE_BOX,
      NET_EVT.FRIEND_AGREE_ASK_FOR,
      NET_EVT.FRIEND_REFUSE_ASK_FOR,
    );
  }

  override redraw(): void {
    this.menu_systems.show(systemEntries());
    this.menu_activities.show(commondefine.IS_IOS_CHECK ? [] : activityEntries());
    features.offerGifts();
  }
}

function systemEntries(): Entry[] {
  const open = systems.getMainViewRightBottom();
  return open.map((id) => {
    const { name, mainIcon = '' } = systems.getSysByID(id)!;
    return {
      name: `btn_${id}`,
      picture: mainIcon,
      caption: name,
      waits: () => systems.isRedPoint(id),
      open: () => scenemanager.instance.changeViewBySysID(id),
    };
  });
}

/** Activities of one place share the first one's button; it has a red point if any of them has one. */
function activityEntries(): Entry[] {
  const entries = new Map<string, Entry>();
  for (const activity of [1, 2, 3].flatMap((group) => features.activities(group))) {
    const entry = activityEntry(activity);
    if (!entry) continue;
    const first = entries.get(entry.name);
    if (!first) entries.set(entry.name, entry);
    // The red point of this system already covers all of its pages.
    else if (PAGES[activity.indexType]?.system !== DAILY_ACTIVITY) {
      const { waits } = first;
      first.waits = () => waits() || entry.waits();
    }
  }
  return [...entries.values()];
}

/** Null if its screen isn't open yet. */
export function activityEntry(record: ActivityButton): Entry | null {
  const { indexType, activity, extra, tp } = record;
  const again = tp === AGAIN_RECHARGE;
  const page = again ? undefined : PAGES[indexType];
  if (page && !systems.isOpenSys(page.system)) return null;
  return {
    name: `btn_${indexType}`,
    picture: page?.picture ?? `ui2/${record.activity_icon}`,
    caption: page?.caption ?? (again ? text(432001) : record.activity_name),
    waits: () =>
      page ? systems.isRedPoint(page.system, { index: indexType, activity, extra }) : features.activityWaits(record),
    endsAt: page ? undefined : record.endsAt,
    glows: tp === FIRST_RECHARGE || tp === LIMITED_GIFT,
    open() {
      audiomanager.instance.palyButtonEffect();
      if (page) scenemanager.instance.changeViewBySysID(page.system, { indexType, activity, extra });
      else tipsmanager.instance.showActivityTipByTP(record);
    },
  };
}
