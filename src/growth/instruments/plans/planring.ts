import { levelmanager } from '#battle/mainline/levelmanager';
import { lineUp } from '#battle/picks/arsenal';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { cosOf, sinOf } from '#engine/angles';
import type { Node } from '#engine/node';
import { node, type Place, part, sprite } from '#engine/prefab';
import { SLOT_STATE } from '#growth/instruments/faqiaddnode';
import { faqimanager } from '#growth/instruments/faqimanager';
import { pictures } from '#growth/instruments/plans/pictures';
import { slotHolder, slotholder } from '#growth/instruments/plans/slotholder';
import { burst } from '#ui/growth/burst';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const { ZHU } = commondefine.FAQI_TYPE;
const instruments = faqimanager.instance;

/** Positions of the slots around the middle, and of the light between slot and middle. Angles in degrees. */
const ring = { radius: 160, first: 150, step: 60, width: 92, light: pictures.active, lightAt: 102 };
const arc = { radius: 290, first: 195, step: 30, width: 84, light: pictures.passive, lightAt: 214 };
const formOf = (kind: number) => (kind === ZHU ? ring : arc);

export const slotsOf = (kind: number): number[] =>
  Object.keys(clientdb.instance.getData('faqiSlot')?.[kind] ?? {}).map(Number);

/** The slots of one kind in the current plan: active instruments in a ring, passive ones in an arc below. */
export class planring extends basecomponent {
  node_lights!: Node;
  node_slots!: Node;
  kind = 0;
  #shown = new Map<number, number>();
  /** It asks for a slot instead of showing the plan. */
  #isAsking = false;

  override onLoad(): void {
    super.onLoad();
    const { radius, first, step, width, light, lightAt } = formOf(this.kind);
    for (const slot of slotsOf(this.kind)) {
      const degrees = first + step * (slot - 1);
      const at = (far: number) => {
        return [far * cosOf(degrees), far * sinOf(degrees)] as const;
      };
      this.node_lights.add(sprite('', light, { at: at(lightAt), angle: degrees + 180, scale: 0.85 }));
      this.node_slots.add(slotHolder(this.kind, slot, width, { at: at(radius) }));
    }
  }

  /** Slots that were filled since the last redraw flash. */
  override redraw(): void {
    if (this.#isAsking) return;
    const isFirst = !this.#shown.size;
    const fighters = lineUp(instruments, this.kind, { standIns: true });
    this.#each((holder, id, light) => {
      const { kind, slot } = holder;
      const isNew = !isFirst && id > 0 && id !== this.#shown.get(slot);
      this.#shown.set(slot, id);
      light.active = id > 0;
      if (id > 0) {
        const tell = () => tipsmanager.instance.showEquptInfo(id);
        holder.hold(instruments.getFaqiData(id)).enableIconClick(tell);
        if (isNew) burst(holder.node, 220);
        return;
      }
      const { openMap } = clientdb.instance.getData('faqiSlot')![kind][slot];
      const isOpen = id === 0 && (kind !== ZHU || levelmanager.instance.getCurMapId() >= openMap);
      if (isOpen) {
        holder.free().setShowType(SLOT_STATE.OPEN, kind, slot);
        holder.free().setStandIn(fighters.get(slot));
      } else holder.free().setShowType(SLOT_STATE.LOCKED, openMap);
    });
  }

  /** Asks for one of the open slots. */
  choose(chosen: (slot: number) => void): void {
    this.#isAsking = true;
    this.#each((holder, id, light) => {
      const { kind, slot } = holder;
      light.active = false;
      holder.active = id >= 0;
      if (id > 0) holder.hold(instruments.getFaqiData(id)).enableIconClick(() => chosen(slot));
      else if (id === 0) {
        holder.free().setShowType(SLOT_STATE.OPEN, kind, slot);
        holder.free().setCall(chosen);
      }
    });
  }

  #each(show: (holder: slotholder, id: number, light: Node) => void): void {
    this.node_slots.parts(slotholder).forEach((holder, i) => {
      show(holder, instruments.getFaQiByPos(this.kind, holder.slot), this.node_lights.children[i]);
    });
  }
}

export const planRing = (name: string, kind: number, place: Place = {}): Node =>
  node(name, { ...place, with: part(planring, { kind }) }, node('node_lights'), node('node_slots'));
