import { battleitem } from '#battle/drops/battleitem';
import type { Spot } from '#battle/map/mapdata';
import { gathercomponent } from '#battle/world/gathercomponent';
import { GATHER_RANDOM_TYPE } from '#battle/world/gatherdefine';
import { LiveList } from '#battle/world/livelist';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';

/** Places of several drops of one monster. */
const PLACES = [
  [-30, 0],
  [30, 0],
  [0, 30],
  [0, -30],
] as const;

/** Seconds that it lies before it flies by itself. */
const REST = 0.5;

/** What lies on the ground to be picked up. */
export class itemsystem extends gathercomponent {
  readonly #items = new LiveList<battleitem>();

  get itemList(): readonly battleitem[] {
    return this.#items.items;
  }

  /** Every entry of the monster's rewards rolls for itself. */
  createItemByEnemy({ rewardPer, rewardId }: Row<'monster'>, x: number, y: number): void {
    const { random, rules, rolesystem } = this.battle;
    if (rules.drops === 'none') return;
    const taker = rules.drops === 'fly' ? rolesystem.getMyRole() : null;
    const hits = rewardId.filter((_, i) => random.getRandom(GATHER_RANDOM_TYPE.PROB, 10000, 1) <= rewardPer[i]);
    hits.forEach((id, i) => {
      const [offsetX, offsetY] = (hits.length > 1 && PLACES[i]) || [0, 0];
      const item = this.createItem(id, x + offsetX, y + offsetY);
      if (taker) item?.isFollowRole(taker, REST);
    });
  }

  /** With `from`, it is shown jumping from there to its place. */
  createItem(id: number, x: number, y: number, from?: Spot): battleitem | undefined {
    const row = clientdb.instance.getData('fightitem')?.[id];
    if (!row) {
      console.warn(`道具 id = ${id} 在fightitem表中没找到`);
      return undefined;
    }
    const item = new battleitem(this.battle, row, x, y, from);
    this.#items.add(item);
    this.battle.eftsystem.come(item);
    return item;
  }

  onTimer(dt: number): void {
    for (let i = this.itemList.length - 1; i >= 0; i--) if (this.itemList[i].valid) this.itemList[i].onTimer(dt);
  }

  sweep(): void {
    this.#items.sweep();
  }
}
