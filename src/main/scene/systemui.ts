import { commondefine } from '#data/commondefine';
import { CITY_MSG, NET_EVT, TOPUP_MSG, UI_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { engine } from '#engine/engine';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import { type ActivityButton, features } from '#main/features';
import { nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { clock, clockTag } from '#ui/rewards/clock';
import { shortTime } from '#ui/rewards/timeleft';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** A button of the menus. */
interface Entry {
  name: string;
  picture: string;
  caption: string;
  waits(): boolean;
  glows?: boolean;
  endsAt?: number;
  open(): void;
}

const { SEVEN_ACTIVITY, DAILY_ACTIVITY } = SYS_VIEW_ENUM;
const { Activity_23: LIMITED_GIFT } = commondefine.ACTIVITY_TP;
const FIRST_RECHARGE = 105;
const AGAIN_RECHARGE = 114;
const SIZE = 76;
/** A button with its caption, and the room between two. */
const HEIGHT = SIZE + 28;
export const GAP = 6;
/** Room above the menus for the top bar; room below the activities for a door and the chat button. */
export const TOP = 160;
const MIDDLE = 150;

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
  node_system!: Node;
  node_activity!: Node;
  node_activities!: Node;
  sv_activity!: ScrollView;
  img_arrow!: Sprite;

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
    this.sv_activity.node.on('scrolling', this.#hint, this);
    this.fitScreen(this.#fit);
  }

  /** Shows as many whole buttons as there is room for. */
  #fit(): void {
    const shown = Math.floor((engine.free.top - TOP - MIDDLE + GAP) / (HEIGHT + GAP));
    this.node_activities.height = shown * (HEIGHT + GAP) - GAP;
  }

  override redraw(): void {
    fill(this.node_system, systemEntries());
    fill(this.node_activity, commondefine.IS_IOS_CHECK ? [] : activityEntries());
    this.#hint();
    features.offerGifts();
  }

  /** Shows the arrow while more than half a button is hidden below. */
  #hint(): void {
    const { maxOffset, offset } = this.sv_activity;
    this.img_arrow.node.active = maxOffset.y - offset.y > SIZE / 2;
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

/** Buttons are reused; those without an entry are hidden. */
function fill(list: Node, entries: readonly Entry[]): void {
  // Buttons that stay must not be hidden even for a moment: a finger may be on one.
  for (const child of list.children) child.active = entries.some(({ name }) => name === child.name);
  entries.forEach((entry, i) => {
    const button = list.find(entry.name) ?? createButton(entry);
    list.insert(button, i);
    button.getComponent(Button)!.onClick(entry.open, list);
    button.find('img')!.getComponent(Sprite)!.picture = entry.picture;
    button.find('text')!.getComponent(Label)!.text = entry.caption;
    const { endsAt = 0 } = entry;
    const left = button.find('clock_end')!.getComponent(clock)!;
    left.active = endsAt > 0;
    left.show(() => shortTime(endsAt));
    showRedPoint(button, [34, 38], entry.waits());
  });
  list.getComponent(Layout)!.apply();
}

function createButton({ name, glows }: Entry): Node {
  const made = node(
    name,
    { size: [104, HEIGHT], with: part(Button) },
    sprite('img', '', { at: [0, 14], size: [SIZE, SIZE] }),
    nightText('text', '', {
      at: [0, -38],
      size: [104, 28],
      fontSize: 21,
    }),
    clockTag('clock_end', { at: [0, -11] }),
  );
  if (glows) {
    addEffect(made, 'ui_00058', 0);
    addEffect(made, 'eft_ui_203', 2);
  }
  return made;
}

function addEffect(button: Node, name: string, index: number): void {
  spinemanager.instance.createSpine(name, (effect) => {
    if (!effect || !button.valid) return;
    button.insert(effect, index).setPosition(0, 14);
    effect.setAnimation(0, 'wait', true);
  });
}
