import type { SparkPlan, sparks } from '#battle/scene/sparks';
import { clientdb } from '#data/tables/clientdb';
import { look } from '#engine/picture/sprite';

const light = look('none', true);

/** What flies off a fighter who was hit, and how many of it, by the skill's `hurt`. */
const wounds: Record<string, readonly [count: number, picture: string, values: Partial<SparkPlan>]> = {
  metal: [1, 'effect/slash', { tint: 0xffe07a, life: 0.2, from: 0.3, to: 0.5, look: light }],
  wood: [2, 'effect/leaf', { tint: 0x8ee05a, life: 0.5, from: 0.9, to: 0.5, speed: 210, spin: 320 }],
  water: [1, 'effect/ring', { tint: 0x8fe0ff, life: 0.3, from: 0.1, to: 0.5, look: light }],
  fire: [2, 'bullet/flame', { life: 0.4, from: 0.5, to: 0.15, speed: 170 }],
  earth: [2, 'bullet/stonelet', { life: 0.4, from: 0.8, to: 0.5, speed: 260, spin: 420 }],
};

/** Short effects when something happens. */
export class bursts {
  readonly #hit: SparkPlan;
  readonly #wounds = new Map<string, readonly [count: number, plan: SparkPlan]>();
  readonly #splashes: SparkPlan[];
  readonly #ink: SparkPlan;
  readonly #gather: SparkPlan;
  readonly #glint: SparkPlan;
  readonly #ring: SparkPlan;
  readonly #pillar: SparkPlan;
  readonly #petals: SparkPlan[];
  readonly #flash: SparkPlan;
  readonly #signs = new Map<string, SparkPlan>();
  readonly #gate: SparkPlan;
  readonly #glow: SparkPlan;
  readonly #dust: SparkPlan;

  constructor(readonly sparks: sparks) {
    this.#hit = sparks.plan('effect/spark', {
      life: 0.12,
      from: 0.8,
      to: 0.3,
      alpha: 0.85,
      look: light,
      tint: 0xfff0b8,
    });
    for (const [name, [count, picture, values]] of Object.entries(wounds)) {
      this.#wounds.set(name, [count, sparks.plan(picture, values)]);
    }
    this.#splashes = [0, 1, 2].map((i) =>
      sparks.plan(`splash/${i}`, { tint: 0x1b2838, life: 0.55, from: 0.45, to: 0.8, alpha: 0.62 }),
    );
    this.#ink = sparks.plan('mark/circle', {
      tint: 0x1b2838,
      life: 0.4,
      from: 0.055,
      to: 0.01,
      speed: 260,
      drag: 0.01,
    });
    this.#gather = sparks.plan('mark/circleedge', { life: 0.22, from: 0.1, to: 0.34, alpha: 0.8, look: light });
    this.#glint = sparks.plan('effect/spark', { life: 0.5, from: 0.7, to: 0.1, speed: 330, drag: 0.02, look: light });
    this.#ring = sparks.plan('mark/wave', { life: 0.7, from: 0.2, to: 4.6, look: light });
    this.#pillar = sparks.plan('effect/pillar', { life: 0.8, from: 1.1, to: 1.3, alpha: 0.9, look: light });
    this.#flash = sparks.plan('effect/glow', { life: 0.5, from: 2, to: 7, alpha: 0.8, look: light, tint: 0xfff3c4 });
    this.#petals = [0xffe29a, 0xff9d6a, 0x8fffdc, 0xffc4d6].map((tint) =>
      sparks.plan('effect/petal', { tint, life: 1.6, from: 1.2, to: 0.8, speed: 520, drag: 0.12, spin: 260 }),
    );
    this.#gate = sparks.plan('mark/chasm', { from: 0.3, to: 1.25 });
    this.#glow = sparks.plan('effect/pillar', { tint: 0xff6a3a, from: 0.9, to: 1.5, look: light });
    this.#dust = sparks.plan('bullet/cloud', {
      tint: 0xcbb79f,
      life: 0.7,
      from: 0.4,
      to: 1,
      alpha: 0.6,
      speed: 700,
      drag: 0.02,
    });
    for (const { imgRes } of clientdb.instance.rows('battleres')) {
      if (imgRes) this.#signs.set(imgRes, sparks.plan(`state/${imgRes}`, { life: 0.8, speed: 190 }));
    }
  }

  hit(x: number, y: number): void {
    this.sparks.add(this.#hit, x + (Math.random() - 0.5) * 26, y + (Math.random() - 0.5) * 26, 0, Math.random() * 90);
  }

  /** The effect of a school; left out if there are so many that nobody would see it. */
  wound(name: string, x: number, y: number): void {
    const wound = this.#wounds.get(name);
    if (wound && !this.sparks.isCrowded) this.sparks.burst(wound[1], x, y, wound[0]);
  }

  /** A foe turns to ink. */
  fall(x: number, y: number, size: number): void {
    const splash = this.#splashes[Math.floor(Math.random() * this.#splashes.length)];
    this.sparks.add(splash, x, y, 0, Math.random() * 360, size);
    this.sparks.burst(this.#ink, x, y, 4);
  }

  /** A drop reaches the hero. */
  gather(x: number, y: number, tint: number): void {
    this.#gather.tint = tint;
    this.sparks.add(this.#gather, x, y);
  }

  /** A sign of the table `battleres` rises from a head. */
  flyUp(name: string, x: number, y: number): void {
    const sign = this.#signs.get(name);
    if (sign) this.sparks.add(sign, x, y, 90);
  }

  /** Light rises about the hero, and a ring runs outwards. */
  rise(x: number, y: number): void {
    this.#pillar.tint = this.#ring.tint = this.#glint.tint = 0x8fffdc;
    this.sparks.add(this.#pillar, x, y + 130);
    this.sparks.add(this.#ring, x, y);
    this.sparks.burst(this.#glint, x, y, 14);
  }

  /** The ground opens for so many seconds; a boss comes out of it. */
  gape(x: number, y: number, seconds: number): void {
    this.#gate.life = this.#glow.life = 1.25 * seconds;
    this.sparks.add(this.#gate, x, y);
    this.sparks.add(this.#glow, x, y + 130);
  }

  /** The boss has come out. */
  stamp(x: number, y: number): void {
    this.#ring.tint = 0xff9d6a;
    this.sparks.add(this.#ring, x, y);
    this.sparks.burst(this.#dust, x, y, 16);
  }

  /** A boss has fallen. */
  feast(x: number, y: number): void {
    this.#ring.tint = 0xffe29a;
    this.sparks.add(this.#flash, x, y);
    this.sparks.add(this.#ring, x, y);
    for (const aside of [-150, 150]) this.cheer(x + aside, y + 60);
  }

  /** Light and petals of one colour. */
  cheer(x: number, y: number): void {
    this.#glint.tint = 0xffe29a;
    this.sparks.add(this.#flash, x, y, 0, 0, 0.4);
    this.sparks.burst(this.#glint, x, y, 12);
    const petal = this.#petals[Math.floor(Math.random() * this.#petals.length)];
    for (let i = 0; i < 24; i++) {
      const way = Math.random() * 360;
      this.sparks.add(petal, x, y, way, way, 0.4 + 0.9 * Math.random());
    }
  }
}
