import type { mapitem } from '#battle/map/mapitem';
import type { mapitems } from '#battle/map/mapitems';
import { rush } from '#battle/scene/look';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

const SHARDS = 7;
/** Seconds that they fly, and how far, px. */
const FLIGHT = 0.35;
const WAY = 74;
const CLAY = 0xe0a06a;

/** Draws breakable things, and how they break. */
export class jars {
  readonly #pictures = new Map<string, Stamp | undefined>();
  readonly #shadow: Stamp | undefined;
  readonly #shard: Stamp | undefined;
  #time = 0;

  constructor(
    readonly items: mapitems,
    sheet: Sheet,
  ) {
    for (const { node_prefab } of items.list) this.#pictures.set(node_prefab, sheet.picture(`jar/${node_prefab}`));
    this.#shadow = sheet.picture('effect/shadow');
    this.#shard = sheet.picture('jar/shard');
  }

  draw(swarm: Swarm, passed: number): void {
    this.#time += passed;
    for (const item of this.items.itemList) {
      if (item.isBroken) this.#shatter(swarm, item);
      else this.#stand(swarm, item);
    }
  }

  /** It shakes now and then, to show that something is in it. */
  #stand(swarm: Swarm, { x, y, kind }: mapitem): void {
    const beat = (this.#time + x / 100) % 2;
    const shake = beat < 0.4 ? 5 * Math.sin(50 * beat) * (1 - beat / 0.4) : 0;
    swarm.put(this.#shadow, x, y, 0.8);
    swarm.put(this.#pictures.get(kind.data.node_prefab), x, y + 32, 0.86, undefined, shake);
  }

  #shatter(swarm: Swarm, { x, y, brokenTime }: mapitem): void {
    const share = brokenTime / FLIGHT;
    for (let i = 0; i < SHARDS; i++) {
      const turn = (i / SHARDS) * 2 * Math.PI + 0.4;
      const way = WAY * rush(brokenTime, FLIGHT) * (i % 2 ? 1 : 0.7);
      const up = 30 + 46 * Math.sin(share * Math.PI) - 20 * share;
      const angle = 400 * brokenTime * (i % 2 ? 1 : -1) + 50 * i;
      swarm.put(
        this.#shard,
        x + way * Math.cos(turn),
        y + up + 0.5 * way * Math.sin(turn),
        0.8,
        undefined,
        angle,
        CLAY,
        1 - share ** 3,
      );
    }
  }
}
