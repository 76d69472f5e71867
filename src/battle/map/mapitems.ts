import type { MapItemData } from '#battle/map/mapdata';
import { mapitem } from '#battle/map/mapitem';
import { mapitemkind } from '#battle/map/mapitemkind';
import { gathercomponent } from '#battle/world/gathercomponent';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { LiveList } from '#battle/world/livelist';
import { cosOf, lengthOf, sinOf } from '#engine/angles';

/** Things to break, scattered before the hero. */
export class mapitems extends gathercomponent {
  readonly #kinds: readonly mapitemkind[];
  readonly #items = new LiveList<mapitem>();

  constructor(
    battle: gathercontrol,
    readonly list: readonly MapItemData[],
  ) {
    super(battle);
    this.#kinds = list.map((data) => new mapitemkind(data));
  }

  get itemList(): readonly mapitem[] {
    return this.#items.items;
  }

  /** The own hero has walked so many px. */
  addMoveDis(distance: number): void {
    for (const kind of this.#kinds) kind.walked += distance;
  }

  onTimer(dt: number): void {
    for (const item of this.itemList) item.onTimer(dt);
    this.#items.sweep();
    for (const kind of this.#kinds) if (kind.isDue(dt * 1000)) this.#create(kind);
  }

  /** Puts one ahead of the hero, unless another of its kind is near. */
  #create(kind: mapitemkind): void {
    const { random, mapsystem, rolesystem } = this.battle;
    const hero = rolesystem.getMyRole();
    if (!hero) return;
    const distance = kind.data.createDis + random.whole(0, 50);
    const angle = hero.angle + random.whole(-30, 30);
    const item = new mapitem(this.battle, kind, hero.x + distance * cosOf(angle), hero.y + distance * sinOf(angle));
    const isNear = (one: mapitem) => one.kind === kind && lengthOf(one.x - item.x, one.y - item.y) < distance;
    if (this.itemList.some(isNear)) return;
    mapsystem.keepInside(item);
    this.#items.add(item);
    kind.take();
  }
}
