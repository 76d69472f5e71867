import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import { loadresmanager } from '#net/loading/loadresmanager';
import { baseview } from '#ui/views/baseview';

/** Share of the missing progress that the bar catches up in a second. */
const PACE = 0.999;

const TIPS = [
  '离线时历练也不会停下，回来记得领取收益',
  '强化、精炼和镶嵌都会让装备更强',
  '看到红点，就有奖励可以领取',
  '等级提升后会开放更多玩法',
  '打不过时，先去提升法器和神功',
];
/** Seconds for which a tip stays. */
const READING = 4;

/** The progress bar between the login and the main scene. */
export class loadview extends baseview {
  bar_load!: ProgressBar;
  text_load!: Label;
  text_tip!: Label;
  #shown = 0;

  override start(): void {
    eventmanager.getInstance().emit(UI_EVT.HIDE_CHANGE_URL_BTN);
    let next = Math.floor(Math.random() * TIPS.length);
    const showNext = () => {
      this.text_tip.text = TIPS[next++ % TIPS.length];
    };
    showNext();
    this.schedule(showNext, READING);
  }

  override receive(): void {
    loadresmanager.instance.loadAllRes();
  }

  override update(dt: number): void {
    const gate = loadresmanager.instance;
    const progress = gate.getloadIndex() / (gate.getMaxLoadCount() || 1);
    this.#shown += (progress - this.#shown) * (1 - (1 - PACE) ** dt);
    this.bar_load.progress = this.#shown;
    this.text_load.text = `${Math.round(this.#shown * 100)}%`;
  }
}
