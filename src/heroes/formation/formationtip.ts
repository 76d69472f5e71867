import { commondefine } from '#data/commondefine';
import type { Node, Point } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { NodeTouch, TouchType } from '#engine/touch/nodetouch';
import { formationCell, formationcell } from '#heroes/formation/formationcell';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import type { Formation } from '#net/link/protocol';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/team/formationtip': formationtip;
  }
}

interface Opened {
  /** The screen that the team belongs to. A tower's team is sent to the servers here; other screens send theirs. */
  sysID: number;
  formationDB?: Formation;
  /** Number of the team in the formation, from 1 on. */
  index?: number;
  /** Type of the tower. */
  campType?: number;
}

const PLACES = commondefine.PET_ARRAY_NUM;
/** A hero who is dropped this close to a place goes there. */
const NEAR = 160;
const GLIDE = 0.12;

/** The places of a team's heroes: dragging moves a hero or swaps two. Closing the popup saves them. */
export class formationtip extends basetip {
  node_places!: Node;
  node_heroes!: Node;
  btn_halo!: Button;
  #opened!: Opened;
  /** A copy of the formation until it is saved. */
  #formation: Formation = {};
  #isChanged = false;
  /** The heroes' nodes by place. */
  readonly #cells = new Map<number, Node>();

  override receive(opened: Opened): void {
    const { formationDB = {}, index = 1 } = opened;
    this.#opened = opened;
    const camps: Record<number, number> = { 1: 0, 2: 0, 3: 0, 4: 0 };
    for (let slot = PLACES * (index - 1) + 1; slot <= PLACES * index; slot++) {
      const one = formationDB[slot];
      if (!one) continue;
      this.#formation[slot] = { ...one };
      const hero = one.petID > 0 ? petmanager.instance.getPetBySvrID(one.petID) : undefined;
      if (!hero) continue;
      camps[hero.getBase().camp]++;
      this.#place(hero, one.formationSlot);
    }
    // A halo takes several heroes of one camp: a hero alone has none.
    this.btn_halo.active = this.#cells.size > 1;
    this.onPress(this.btn_halo, () => tipsmanager.instance.showHaloTip(camps));
  }

  override hide(): void {
    this.#save();
    super.hide();
  }

  #place(hero: petdata, place: number): void {
    const cell = this.node_heroes.add(instantiate(formationCell));
    cell.getComponent(formationcell)!.setData(hero);
    cell.setPosition(this.#spot(place).x, this.#spot(place).y);
    this.#cells.set(place, cell);
    for (const type of ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'] as TouchType[]) {
      cell.on(type, this.onTouch, this);
    }
  }

  #spot(place: number): Point {
    return this.node_places.children[place - 1];
  }

  onTouch({ type, currentTarget: cell, x, y, startX, startY }: NodeTouch): void {
    const place = [...this.#cells].find(([, one]) => one === cell)![0];
    const home = this.#spot(place);
    if (type === 'touch-start') cell.siblingIndex = this.node_heroes.children.length - 1;
    else if (type === 'touch-move') cell.setPosition(home.x + x - startX, home.y + y - startY);
    else {
      const target = type === 'touch-end' ? this.#nearest(cell, place) : undefined;
      if (target) this.#swap(place, target);
      else this.#glide(cell, place);
    }
  }

  #nearest(cell: Node, own: number): number | undefined {
    const distance = (place: number) => Math.hypot(this.#spot(place).x - cell.x, this.#spot(place).y - cell.y);
    const near = this.node_places.children
      .map((_, i) => i + 1)
      .filter((place) => place !== own && distance(place) < NEAR);
    return near.sort((a, b) => distance(a) - distance(b))[0];
  }

  #swap(from: number, to: number): void {
    const slots = Object.values(this.#formation);
    const [one, other] = [from, to].map((place) => slots.find(({ formationSlot }) => formationSlot === place));
    if (one) one.formationSlot = to;
    if (other) other.formationSlot = from;
    const cells = [this.#cells.get(to), this.#cells.get(from)];
    [from, to].forEach((place, i) => {
      const cell = cells[i];
      if (!cell) this.#cells.delete(place);
      else {
        this.#cells.set(place, cell);
        this.#glide(cell, place);
      }
    });
    this.#isChanged = true;
  }

  #glide(cell: Node, place: number): void {
    const { x, y } = this.#spot(place);
    tween(cell).to(GLIDE, { x, y }, { ease: 'sineOut' }).start();
  }

  #save(): void {
    const { sysID, formationDB = {}, campType = 0 } = this.#opened ?? {};
    const isMoved = Object.entries(this.#formation).some(
      ([slot, { petID, formationSlot }]) => petID > 0 && formationDB[Number(slot)].formationSlot !== formationSlot,
    );
    if (!this.#isChanged || !isMoved) return;
    this.#isChanged = false;
    // Without waiting for the answer: a fight may begin before it.
    Object.assign(formationDB, this.#formation);
    if (sysID === SYS_VIEW_ENUM.TOWER) Server.Tower.justFormation(campType, formationDB);
  }
}
