import type { baseentity } from '#battle/entity/baseentity';
import { GATHER_LABEL_TYPE } from '#battle/world/gatherdefine';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';
import { textWidth } from '#engine/text/metrics';
import { easings } from '#engine/time/easing';

const DIGITS = '0123456789';
const SIZE = 30;
const OUTLINE = 4;
const INK = 0x14202c;
/** Seconds that a number rises, and then stays. */
const RISE = 0.3;
const STAY = 0.25;
/** px */
const HEIGHT = 50;
/** Numbers at a time. Only those that have risen are replaced, to keep all readable. The hero's losses always show. */
const MOST = 70;

const styles = {
  [GATHER_LABEL_TYPE.HURT]: { tint: 0xffffff, scale: 0.84 },
  [GATHER_LABEL_TYPE.CURE]: { tint: 0x8ff06a, scale: 1 },
  [GATHER_LABEL_TYPE.CIRT]: { tint: 0xffd45e, scale: 1.35 },
};
const LARGEST = 1e12;
/** What the own hero loses. */
const LOSS = { tint: 0xff7a5c, scale: 1.1 };

interface Flying {
  value: number;
  x: number;
  y: number;
  age: number;
  style: { tint: number; scale: number };
}

/** Damage and healing, as numbers that rise from a fighter. */
export class numbers {
  readonly #inner: Stamp[];
  readonly #outer: Stamp[];
  readonly #widths = [...DIGITS].map((digit) => textWidth(digit, 'text', true, SIZE));
  readonly #flying: Flying[] = Array.from({ length: MOST }, () => ({
    ...{ value: 0, x: 0, y: 0, age: RISE + STAY },
    style: styles[GATHER_LABEL_TYPE.HURT],
  }));
  #next = 0;

  constructor(sheet: Sheet) {
    this.#inner = [...DIGITS].map((digit) => sheet.letter(digit, SIZE));
    this.#outer = [...DIGITS].map((digit) => sheet.letter(digit, SIZE, OUTLINE));
  }

  /** Numbers of a foe rise on the side away from the hero, so that they don't cover him. */
  fly(entity: baseentity, type: GATHER_LABEL_TYPE, value: number, hero: baseentity | null): void {
    const style = entity.roleID && type !== GATHER_LABEL_TYPE.CURE ? LOSS : styles[type];
    const { centerX, centerY, radius } = entity;
    // The larger the fighter, the further his numbers are spread: so many at once stay readable.
    const side = entity.roleID || !hero ? Math.random() - 0.5 : 1.5 * Math.sign(centerX - hero.centerX);
    const aside = side * Math.random();
    this.rise(centerX + radius * aside, centerY + radius * (0.4 + 0.8 * Math.random()), value, style);
  }

  rise(x: number, y: number, value: number, style = styles[GATHER_LABEL_TYPE.HURT]): void {
    const one = this.#flying[this.#next];
    if (one.age < RISE && style !== LOSS) return;
    this.#next = (this.#next + 1) % MOST;
    one.value = Math.min(Math.max(1, Math.floor(value)), LARGEST);
    one.age = 0;
    one.style = style;
    one.x = x;
    one.y = y;
  }

  draw(swarm: Swarm, dt: number): void {
    for (const one of this.#flying) {
      one.age += dt;
      if (one.age < RISE + STAY) this.#draw(swarm, one);
    }
  }

  #draw(swarm: Swarm, one: Flying): void {
    const { age, style } = one;
    const up = easings.backOut(Math.min(age / RISE, 1));
    const alpha = Math.min(1, (RISE + STAY - age) / 0.12);
    const scale = style.scale * (0.6 + 0.4 * up);
    this.#write(swarm, one, this.#outer, HEIGHT * up, scale, INK, alpha);
    this.#write(swarm, one, this.#inner, HEIGHT * up, scale, style.tint, alpha);
  }

  #write(
    swarm: Swarm,
    { value, x, y }: Flying,
    stamps: readonly Stamp[],
    up: number,
    scale: number,
    tint: number,
    alpha: number,
  ): void {
    let width = 0;
    for (let left = value; left > 0; left = Math.floor(left / 10)) width += this.#widths[left % 10];
    // The last digit first.
    let at = x + (width * scale) / 2;
    for (let left = value; left > 0; left = Math.floor(left / 10)) {
      at -= this.#widths[left % 10] * scale;
      swarm.put(stamps[left % 10], at, y + up, scale, scale, 0, tint, alpha);
    }
  }
}
