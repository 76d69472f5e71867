import { MapItemCreateType, type MapItemData } from '#battle/map/mapdata';

/** One kind of breakable thing, and its count in this battle. */
export class mapitemkind {
  /** Still to come. */
  count: number;
  /** px that the hero has walked since the last one. */
  walked = 0;
  readonly #drops: { id: number; count: number }[];
  /** Milliseconds to the next one. */
  #wait: number;

  constructor(readonly data: MapItemData) {
    this.count = data.count;
    this.#wait = data.firstCreateInterval;
    this.#drops = data.dropCfg.map((drop) => ({ ...drop }));
  }

  /** Whether one is due after `ms` more; true until `take` is called. While none is left, the time doesn't run. */
  isDue(ms: number): boolean {
    const { createType, moveDis } = this.data;
    if (this.count <= 0) return false;
    this.#wait -= ms;
    return createType === MapItemCreateType.移动距离 ? this.walked >= moveDis : this.#wait <= 0;
  }

  take(): void {
    this.count--;
    this.walked = 0;
    this.#wait = this.data.createInterval;
  }

  /** What falls out: a row of `fightitem`, if anything is left. */
  drop(random: (min: number, max: number) => number): number | undefined {
    const place = random(0, this.#drops.length);
    const drop = this.#drops[place];
    if (drop && --drop.count <= 0) this.#drops.splice(place, 1);
    return drop?.id;
  }
}
