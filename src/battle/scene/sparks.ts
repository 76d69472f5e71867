import { cosOf, sinOf } from '#engine/angles';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** Sparks at a time; new ones replace the oldest. */
const MOST = 400;

/** How a spark begins and what becomes of it. */
export interface SparkPlan {
  stamp: Stamp | undefined;
  tint: number;
  /** Seconds. */
  life: number;
  /** Size at its beginning and end. */
  from: number;
  to: number;
  alpha: number;
  look: number;
  /** px a second, and the share of it that is left after a second. */
  speed: number;
  drag: number;
  /** Degrees a second. */
  spin: number;
}

interface Spark {
  plan: SparkPlan | undefined;
  x: number;
  y: number;
  vx: number;
  vy: number;
  angle: number;
  size: number;
  age: number;
}

/** Short-lived pictures: bursts, splashes, dust. */
export class sparks {
  readonly #sparks: Spark[] = Array.from({ length: MOST }, () => ({
    ...{ plan: undefined, x: 0, y: 0, vx: 0, vy: 0, angle: 0, size: 1, age: 0 },
  }));
  #next = 0;
  #count = 0;

  constructor(readonly sheet: Sheet) {}

  /** More than half are in use: small effects should be left out, so that large ones aren't cut short. */
  get isCrowded(): boolean {
    return this.#count > MOST / 2;
  }

  /** What a plan leaves out doesn't move, turn or change. */
  plan(picture: string, values: Partial<SparkPlan>): SparkPlan {
    const usual = { tint: 0xffffff, life: 0.4, from: 1, alpha: 1, look: 0, speed: 0, drag: 0.02, spin: 0 };
    return { ...usual, to: values.from ?? 1, ...values, stamp: this.sheet.picture(picture) };
  }

  /** Adds a spark that flies in the direction `way`, in degrees. */
  add(plan: SparkPlan, x: number, y: number, way = 0, angle = 0, size = 1): void {
    const spark = this.#sparks[this.#next];
    this.#next = (this.#next + 1) % MOST;
    spark.plan = plan;
    spark.x = x;
    spark.y = y;
    spark.vx = plan.speed * size * cosOf(way);
    spark.vy = plan.speed * size * sinOf(way);
    spark.angle = angle;
    spark.size = size;
    spark.age = 0;
  }

  /** Adds `count` sparks in all directions. */
  burst(plan: SparkPlan, x: number, y: number, count: number): void {
    const start = Math.random() * 360;
    for (let i = 0; i < count; i++) {
      const way = start + ((i + Math.random() * 0.6) * 360) / count;
      this.add(plan, x, y, way, way, 0.7 + 0.6 * Math.random());
    }
  }

  draw(swarm: Swarm, dt: number): void {
    this.#count = 0;
    for (const spark of this.#sparks) {
      const { plan } = spark;
      if (!plan) continue;
      spark.age += dt;
      const t = spark.age / plan.life;
      if (t >= 1) {
        spark.plan = undefined;
        continue;
      }
      this.#count++;
      const slow = plan.drag ** dt;
      spark.vx *= slow;
      spark.vy *= slow;
      spark.x += spark.vx * dt;
      spark.y += spark.vy * dt;
      spark.angle += plan.spin * dt;
      const size = spark.size * (plan.from + (plan.to - plan.from) * t);
      swarm.put(plan.stamp, spark.x, spark.y, size, size, spark.angle, plan.tint, plan.alpha * (1 - t * t), plan.look);
    }
  }
}
