import { REACH } from '#battle/art/marks';
import type { bulletsystem } from '#battle/bullet/bulletsystem';
import type { firewarn } from '#battle/bullet/firewarn';
import { BULLET_WARN_TYPE } from '#data/commondefine';
import { cosOf, sinOf } from '#engine/angles';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** Only danger has this colour. */
const CINNABAR = 0xee3a1e;
const EDGE = 0xff4a2a;
/** Opacity of the whole shape, and of the part that grows until the blow falls. */
const [PALE, FULL] = [0.46, 0.42];
/** Width of a box's edge, px. */
const LINE = 5;
const BOX = 16;

/** Warnings: shapes that fill until the blow falls. */
export class warnings {
  readonly #box: Stamp | undefined;

  constructor(
    readonly system: bulletsystem,
    readonly sheet: Sheet,
  ) {
    this.#box = sheet.picture('mark/box');
    sheet.picture('mark/circle');
    sheet.picture('mark/circleedge');
  }

  draw(swarm: Swarm): void {
    for (const warn of this.system.warnList) {
      if (!warn.isAtHeroes) continue;
      if (warn.warnType === BULLET_WARN_TYPE.方形) this.#drawBox(swarm, warn);
      else this.#drawRound(swarm, warn);
    }
  }

  #drawRound(swarm: Swarm, { x, y, angle, size, warnType, time, fullTime }: firewarn): void {
    const isFan = warnType === BULLET_WARN_TYPE.扇形;
    const scale = size.width / 2 / REACH;
    const body = this.sheet.picture(isFan ? `mark/fan${size.height}` : 'mark/circle');
    const edge = this.sheet.picture(isFan ? `mark/fanedge${size.height}` : 'mark/circleedge');
    swarm.put(body, x, y, scale, scale, angle, CINNABAR, PALE);
    swarm.put(body, x, y, (scale * time) / fullTime, undefined, angle, CINNABAR, FULL);
    swarm.put(edge, x, y, scale, scale, angle, EDGE, 0.95);
  }

  /** It fills from the attacker's side. */
  #drawBox(swarm: Swarm, { x, y, angle, size, time, fullTime }: firewarn): void {
    const { width, height } = size;
    const [cos, sin] = [cosOf(angle), sinOf(angle)];
    const put = (along: number, aside: number, wide: number, high: number, tint: number, alpha: number) => {
      const [atX, atY] = [x + along * cos - aside * sin, y + along * sin + aside * cos];
      swarm.put(this.#box, atX, atY, wide / BOX, high / BOX, angle, tint, alpha);
    };
    const share = time / fullTime;
    put(0, 0, width, height, CINNABAR, PALE);
    put((share - 1) * (width / 2), 0, width * share, height, CINNABAR, FULL);
    for (const side of [-1, 1]) {
      put(0, (side * height) / 2, width, LINE, EDGE, 0.95);
      put((side * width) / 2, 0, LINE, height, EDGE, 0.95);
    }
  }
}
