import { UI_EVT } from '#data/eventdef';
import { eventmanager } from '#data/eventmanager';
import type { Label } from '#engine/label';
import type { ProgressBar } from '#engine/progressbar';
import { loadresmanager } from '#net/loadresmanager';
import { baseview } from '#ui/baseview';

/** Share of the way to the true progress that the bar makes in a second. */
const PACE = 0.999;

/** The progress bar between the login and the main scene. */
export class loadview extends baseview {
  bar_load!: ProgressBar;
  text_load!: Label;
  #shown = 0;

  override start(): void {
    eventmanager.getInstance().emit(UI_EVT.HIDE_CHANGE_URL_BTN);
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
