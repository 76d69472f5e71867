import { ask } from '#data/ask';
import { CITY_MSG } from '#data/events/eventdef';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { eventwindow } from '#main/trials/eventwindow';
import { nextAt, trialOf, waits } from '#main/trials/trials';
import { trialwindow } from '#main/trials/trialwindow';
import { mysteries } from '#main/trials/windows';
import type { pxlistview } from '#ui/lists/pxlistview';
import type { clock } from '#ui/rewards/clock';
import { shortTime } from '#ui/rewards/timeleft';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';

const systems = systemmanager.instance;
/** Room above the first windows, and additional room for an event's window. */
const [GAP, EVENT] = [40, 308];
const MYSTERIES = Object.keys(mysteries).map(Number);
const { RiskViews, EveryDayViews } = systemmanager;
/** Every way to play once. */
const all = [...new Set<number>([...RiskViews, ...EveryDayViews])].filter((id) => id !== SYS_VIEW_ENUM.EVERYDAY);

/** All trials: what can be played now, and what comes next. */
export class riskview extends baseview {
  img_bg!: Sprite;
  text_now!: Label;
  clock_next!: clock;
  lv_modes!: pxlistview;
  event_now!: eventwindow;
  #order: readonly number[] = [];
  /** Server time of the next request for news: at once, then whenever something opens. */
  #next = 0;

  override onLoad(): void {
    super.onLoad();
    new lateeffect(this.img_bg.node, 'effect_ui_hd').show(true);
    this.lv_modes.content.add(this.event_now.node);
    this.addEvt(CITY_MSG.RED_POINT, this.redrawSoon);
    for (const id of all) {
      const [, answer] = trialOf(id).asks ?? [];
      if (answer) this.addEvt(answer, this.#sort);
    }
    this.#sort();
    this.schedule(() => ask.serverTime() >= this.#next && this.redraw(), 1);
  }

  #ask(): void {
    for (const id of all) if (systems.isOpenSys(id)) trialOf(id).asks?.[0]();
  }

  /** Sorts the modes: with something to do, then open ones, then by opening level. Redraws keep this order. */
  #sort(): void {
    const place = (id: number) => {
      if (waits(id)) return 0;
      const { level } = systems.getSysByID(id) ?? {};
      return systems.isOpenSys(id) ? 1 : systems.isThere(id) ? 1 + (level ?? 1000) : 2000;
    };
    this.#order = [...RiskViews, ...MYSTERIES].sort((a, b) => place(a) - place(b));
    this.redraw();
  }

  override redraw(): void {
    const event = this.#order.find((id) => this.event_now.show(id));
    this.event_now.node.active = !!event;
    this.lv_modes.before = GAP + (event ? EVENT : 0);
    this.event_now.node.y = -GAP - EVENT / 2;
    const others = this.#order.filter((id) => id !== event);
    this.lv_modes.show(others, trialwindow, (cell, id) => cell.setData(id));
    this.text_now.text = `现在可参与 ${all.filter(waits).length} 项`;
    this.#showNext();
  }

  /** Shows which mode has something to do again first, among those that have nothing now. */
  #showNext(): void {
    const coming = all.map((id) => ({ id, at: nextAt(id) ?? Number.POSITIVE_INFINITY }));
    const { id, at } = coming.reduce((first, one) => (one.at < first.at ? one : first));
    if (ask.serverTime() >= this.#next) this.#ask();
    this.#next = at;
    this.clock_next.node.active = Number.isFinite(at);
    this.clock_next.show(() => `接下来 ${systems.getSysByID(id)?.name} ${shortTime(at)}`);
  }
}
