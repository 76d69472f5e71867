import { battleitem } from '#battle/drops/battleitem';
import { gathercomponent } from '#battle/world/gathercomponent';
import { GATHER_BATTLE_TYPE, GATHER_RANDOM_TYPE } from '#battle/world/gatherdefine';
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

/** What lies on the ground to be picked up. */
export class itemsystem extends gathercomponent {
  readonly #items = new LiveList<battleitem>();

  get itemList(): readonly battleitem[] {
    return this.#items.items;
  }

  /** Every entry of the monster's rewards rolls for itself. */
  createItemByEnemy({ rewardPer, rewardId }: Row<'monster'>, x: number, y: number): void {
    const { random, state } = this.battle;
    if (state.battleType === GATHER_BATTLE_TYPE.测试) return;
    const hits = rewardId.filter((_, i) => random.getRandom(GATHER_RANDOM_TYPE.PROB, 10000, 1) <= rewardPer[i]);
    hits.forEach((id, i) => {
      const [offsetX, offsetY] = (hits.length > 1 && PLACES[i]) || [0, 0];
      this.createItem(id, x + offsetX, y + offsetY);
    });
  }

  createItem(id: number, x: number, y: number): void {
    const row = clientdb.instance.getData('fightitem')?.[id];
    if (!row) {
      console.warn(`道具 id = ${id} 在fightitem表中没找到`);
      return;
    }
    const item = new battleitem(this.battle, row, x, y);
    this.#items.add(item);
    this.battle.eftsystem.come(item);
  }

  onTimer(dt: number): void {
    for (let i = this.itemList.length - 1; i >= 0; i--) if (this.itemList[i].valid) this.itemList[i].onTimer(dt);
  }

  sweep(): void {
    this.#items.sweep();
  }
}
