import { text } from '#data/text';
import type { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { START } from '#growth/mounts/ridemanager';
import type { Ride } from '#growth/mounts/rides';
import { changeList, type changelist } from '#ui/attributes/changelist';
import { changeRow } from '#ui/attributes/changerow';
import type { eftchangecell } from '#ui/attributes/eftchangecell';
import { largeGoldButton, paperTitle } from '#ui/blocks';
import { costList, type costlist } from '#ui/growth/costlist';
import { gatePoints, growthpoint } from '#ui/growth/growthpoint';
import { reachedTop } from '#ui/growth/reachedtop';
import { spendOn } from '#ui/growth/spend';
import { basepagecontent } from '#ui/views/basepagecontent';

/** The five points of a mount or of wings, one of which is chosen. */
export class ridepoints extends basepagecontent {
  node_points!: Node;
  text_point!: Label;
  eft_level!: eftchangecell;
  lv_changes!: changelist;
  costs_step!: costlist;
  btn_confirem!: Button;
  node_step!: Node;
  node_max!: Node;
  ride!: Ride;
  #chosen = 0;

  override onLoad(): void {
    super.onLoad();
    const { manager, insight, raised } = this.ride;
    for (const [index, { node }] of this.#points.entries()) this.onPress(node, () => this.#choose(index));
    spendOn(this.btn_confirem, {
      costs: () => manager.getPointCost(this.#chosen),
      send: () => insight(this.#chosen + 1),
      repeats: true,
    });
    this.addEvt(raised, () => this.#choose(this.#nextOpen(), true));
  }

  override updatePage(): void {
    this.#chosen = 0;
    this.#choose(this.#nextOpen());
  }

  override redraw(): void {
    this.#choose(this.#chosen);
  }

  get #points(): growthpoint[] {
    return this.node_points.parts(growthpoint);
  }

  /** The chosen point or, if it can't rise, the first one that can. */
  #nextOpen(): number {
    const { manager } = this.ride;
    if (manager.isOpenPoint(this.#chosen)) return this.#chosen;
    const first = this.#points.findIndex((_, index) => manager.isOpenPoint(index));
    return first < 0 ? this.#chosen : first;
  }

  #choose(chosen: number, grew = false): void {
    // Ends a long press, so that it raises only one point, not all one after another.
    if (chosen !== this.#chosen) this.btn_confirem.release();
    this.#chosen = chosen;
    const { manager, texts } = this.ride;
    const nameOf = (index: number) => text(texts + 17 + index);
    for (const [index, point] of this.#points.entries()) {
      const most = manager.getMaxLevelByPoindIdx(index);
      const write = (value: number) => `${nameOf(index)} ${Math.floor(value)}/${most}`;
      point.show(manager.getLevelByPoindIdx(index) % START, most, write);
      point.node_chosen.active = index === chosen;
    }

    const isOpen = manager.isOpenPoint(chosen);
    const level = manager.getLevelByPoindIdx(chosen);
    const next = isOpen ? manager.getNextLevelByPoindIdx(chosen) : level;
    this.text_point.text = nameOf(chosen);
    this.eft_level.setShowData(text(texts + 5), level % START, next % START);
    const [now, then] = [level, next].map((at) => manager.getPointAttrByLevel(chosen, at));
    this.lv_changes.showChanges(this.getAttrList(now, then), grew);
    this.node_step.active = isOpen;
    this.node_max.active = !isOpen;
    if (isOpen) this.costs_step.show(manager.getPointCost(chosen));
  }
}

export const ridePoints = (name: string, ride: Ride): Node =>
  node(
    name,
    { with: part(ridepoints, { ride }) },
    node('node_stage', {}, node('node_points', {}, ...gatePoints(ride.points))),
    paperTitle('text_point', '', { at: [0, -128] }),
    changeRow('eft_level', { at: [0, -188] }),
    changeList('lv_changes', { at: [0, -240], size: [620, 52] }),
    node(
      'node_step',
      {},
      paperTitle('text_costs', ride.texts + 7, { at: [0, -356] }),
      costList('costs_step', { at: [0, -430] }),
      largeGoldButton('btn_confirem', ride.texts + 15, { at: [0, -560] }),
    ),
    reachedTop(ride.texts + 16),
  );
