import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { wallTime } from '#engine/time/scheduler';
import type { Button } from '#engine/touch/button';
import { guideentityfinger } from '#main/guide/guideentityfinger';
import { guideentitytalk } from '#main/guide/guideentitytalk';
import { type GuideStep, guidemanager, STEP_TYPE } from '#main/guide/guidemanager';
import { type Spot, spotOf } from '#main/guide/spot';
import { AssetType } from '#startup/resmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const guide = guidemanager.instance;
/** Seconds between two checks; a target is pointed at if it hasn't moved since the last one. */
const LOOK = 0.1;
/** Seconds that a target may be missing; fewer if the target of a later step is there. */
const PATIENCE = 5;
const AHEAD = 2;

const isFighting = () => scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.GatherView;

/**
 * Shows the guide's current step above the popups, as soon as the player can follow it. During a popup, a load or a
 * battle it waits, and blocks nothing.
 */
export class guidelayer extends basecomponent {
  btn_skip!: Button;
  #step: GuideStep | null = null;
  #view: Node | null = null;
  #isLoading = false;
  #last: Spot | undefined;
  /** Seconds since the step began, and seconds that only its target has been missing. */
  #age = 0;
  #missed = 0;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_skip, () => guide.finish());
    wallTime.every(LOOK, (elapsed) => this.#look(elapsed), this);
  }

  #look(elapsed: number): void {
    const step = guide.getCurCfgData();
    if (step !== this.#step) this.#begin(step);
    if (!step) return;
    this.#age += elapsed;
    const layers = this.node.parent!;
    const isCovered = layers.find('node_tip')!.children.length > 0;
    const isLoading = ['node_topmask', 'node_coming'].some((name) => layers.find(name)!.active);
    const isBusy = isLoading || (isCovered && step.dialogType === STEP_TYPE.TALK);
    const spot = isBusy ? undefined : spotOf(step, this.node);
    const last = this.#last;
    this.#last = spot;
    if (!spot) {
      this.#hide();
      if (!isBusy) this.#miss(step, elapsed, isCovered || isFighting());
    } else if (last && Math.hypot(spot.x - last.x, spot.y - last.y) < 1 && this.#age >= step.delay)
      this.#show(step, spot);
  }

  #begin(step: GuideStep | null): void {
    this.#step = step;
    this.#last = undefined;
    this.#age = this.#missed = 0;
    this.#hide();
  }

  #hide(): void {
    this.#view?.destroy();
    this.#view = null;
    this.btn_skip.node.active = false;
  }

  #show(step: GuideStep, spot: Spot): void {
    this.#missed = 0;
    this.#view?.getComponent(guideentityfinger)?.place(spot);
    if (this.#view || this.#isLoading) return;
    this.#isLoading = true;
    const kind = step.dialogType === STEP_TYPE.TALK ? 'talk' : 'finger';
    this.loadResource(AssetType.Prefab, `prefab/guide/guideentity${kind}`, (_, asset) => {
      this.#isLoading = false;
      if (!asset || step !== this.#step) return;
      this.#view = this.node.insert(instantiate(asset), 0);
      this.#view.getComponent(guideentityfinger)?.setData(step, spot);
      this.#view.getComponent(guideentitytalk)?.setData(step);
      this.btn_skip.node.active = true;
    });
  }

  /** Skips steps that the player has done already, or whose target doesn't appear. */
  #miss(step: GuideStep, elapsed: number, waits: boolean): void {
    this.#missed = waits ? 0 : this.#missed + elapsed;
    // The new level may come a little after the victory.
    if (this.#missed >= AHEAD && guide.beginAnew()) return;
    const later = guide.getNextSteps().find((next) => next.name && spotOf(next, this.node));
    if (later && (waits || this.#missed >= AHEAD)) guide.nextStep(later.ID);
    else if (this.#missed >= PATIENCE) {
      console.info(`guide: no "${step.name}" for step ${step.ID}`);
      guide.nextStep();
    }
  }
}
