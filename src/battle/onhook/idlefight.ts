import '#battle/art/kit';
import { levelmanager } from '#battle/mainline/levelmanager';
import { idlefoe, SIZE } from '#battle/onhook/idlefoe';
import { loot } from '#battle/onhook/loot';
import { numbers } from '#battle/scene/numbers';
import { sparks } from '#battle/scene/sparks';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Sheet } from '#engine/picture/sheet';
import { Swarm } from '#engine/picture/swarm';
import { Flipbook } from '#engine/skeleton/flipbook';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { features } from '#main/features';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Foes on the road by chapter; from the sixth on they come again. */
const CASTS = [
  ['toad', 'beetle', 'boar', 'kite'],
  ['jumper', 'wolf', 'moth', 'lingzhi'],
  ['crab', 'clay', 'jiao', 'bat'],
  ['lantern', 'bun', 'crow', 'lion'],
  ['skeleton', 'hound', 'mask', 'centipede'],
];

/** The hero's place, the distance to the first foe, and from one foe to the next. */
const HERO = { x: -150, y: 26 };
const [REACH, GAP] = [128, 66];
/** How far beyond the screen's edge they come from. */
const BEYOND = 110;
/** px a second that the ground passes, on the run and in a fight. */
const [RUN, FIGHT] = [250, 46];
/** Seconds from one blow to the next, from its beginning until it lands, and of the hero's step forwards. */
const [BEAT, LAND, STEP] = [0.56, 0.14, 0.36];
/** Seconds between two groups. */
const BREATH = 1;
/** Damage of a blow, as a share of the hero's power. */
const STRENGTH = 0.03;
const CRITICAL = { tint: 0xffd45e, scale: 1.5 };
const HIT = { tint: 0xffffff, scale: 1.1 };

/** Distance from the shore of each foe in a group. */
const LANES = [30, 54, 18, 44, 26];
const toHero = () => ({ x: HERO.x, y: HERO.y + 90 });

/** The fight that goes on while the player rests: groups come along the road, the hero runs through them. */
export class idlefight extends basecomponent {
  node_crowd!: Node;
  node_hero!: Node;
  node_air!: Node;
  text_gold!: Label;
  /** Called with the px that the hero has run. */
  walked: (distance: number) => void = () => {};
  /** Where the coins go, in design space, and what happens when they arrive. */
  purse: { at(): { x: number; y: number }; fill(): void } | undefined;
  readonly #sheet = new Sheet();
  readonly #numbers = new numbers(this.#sheet);
  readonly #sparks = new sparks(this.#sheet);
  readonly #loot = new loot();
  readonly #plans = {
    burst: this.#sparks.plan('blow/burst', { life: 0.2, from: 0.55, to: 0.85 }),
    dust: this.#sparks.plan('effect/glow', { life: 0.55, from: 0.16, to: 0.42, alpha: 0.4, speed: 120 }),
  };
  readonly #pictures = {
    shadow: this.#sheet.picture('effect/shadow'),
    sweep: this.#sheet.picture('blow/sweep'),
    coin: this.#sheet.picture('icon/item/two-coins@gold', 0.4),
    pearl: this.#sheet.picture('drop/fightitem_jingyan01'),
    ink: [0, 1, 2].map((i) => this.#sheet.picture(`splash/${i}`)),
  };
  #crowd!: Swarm;
  #air!: Swarm;
  #chapter = 0;
  #books: readonly Flipbook[] = [];
  /** Foes that still stand, the nearest first; and all that are visible, the furthest back first. */
  #row: idlefoe[] = [];
  #foes: idlefoe[] = [];
  #power = 1;
  #speed = RUN;
  /** Seconds until the next group, since the last blow began, and since gold was last shown. */
  #pause = 0.4;
  #blow = BEAT;
  #unpaid = 0;
  #dust = 0;

  override onLoad(): void {
    super.onLoad();
    this.#crowd = this.node_crowd.addComponent(Swarm, { sheet: this.#sheet });
    this.#air = this.node_air.addComponent(Swarm, { sheet: this.#sheet });
    this.text_gold.node.active = false;
    const model = this.node_hero.getComponent(rolemodel)!;
    model.showPlayer();
    model.setAnimation(0, 'run', true);
  }

  override onDestroy(): void {
    this.#sheet.free();
    super.onDestroy();
  }

  /** The foes of a chapter. */
  async show(chapter: number): Promise<void> {
    if (chapter === this.#chapter) return;
    this.#chapter = chapter;
    const cast = CASTS[(chapter - 1) % CASTS.length];
    const loaded = await Promise.all(cast.map((code) => this.loadSkeleton(`model/enemy/${code}/${code}`)));
    if (!this.valid || chapter !== this.#chapter) return;
    this.#books = loaded.flatMap((data) => (data ? new Flipbook(data, this.#sheet, SIZE, true) : []));
    this.#row = [];
    this.#foes = [];
  }

  override drift(seconds: number): void {
    // After a slow frame the fight goes on where it was.
    const dt = Math.min(seconds, 0.1);
    const row = this.#row;
    const isNear = row.length > 0 && row[0].x < HERO.x + REACH + GAP;
    this.#speed += ((isNear ? FIGHT : RUN) - this.#speed) * Math.min(1, 7 * dt);
    const passed = this.#speed * dt;
    this.walked(passed);
    this.#unpaid += dt;
    if (!row.length) this.#rest(dt);
    for (let i = 0; i < row.length; i++) row[i].come(dt, passed, HERO.x + REACH + i * GAP, !i);
    this.#strike(dt, isNear);
    this.#draw(dt, passed);
  }

  /** The next group comes after a breath. */
  #rest(dt: number): void {
    this.#pause -= dt;
    if (this.#pause > 0 || !this.#books.length) return;
    this.#pause = BREATH;
    this.#power = features.fightPoint();
    const first = Math.floor(Math.random() * this.#books.length);
    const count = 3 + Math.floor(3 * Math.random());
    const far = engine.visible.width / 2 + BEYOND;
    this.#row = Array.from({ length: count }, (_, i) => {
      const book = this.#books[(first + i) % this.#books.length];
      return new idlefoe(book, far + 84 * i, LANES[i], 1 + Math.floor(2 * Math.random()));
    });
    this.#foes = [...this.#foes, ...this.#row].sort((a, b) => b.y - a.y);
  }

  /** Blows follow one another as long as somebody stands before the hero; each lands a moment after it began. */
  #strike(dt: number, isNear: boolean): void {
    const before = this.#blow;
    this.#blow += dt;
    if (before < LAND && this.#blow >= LAND) this.#land();
    if (this.#blow >= BEAT && isNear) {
      this.#blow = 0;
      this.node_hero.getComponent(rolemodel)!.setAnimation(1, 'atk', false);
    }
    const step = Math.sin(Math.min(1, this.#blow / STEP) * Math.PI);
    this.node_hero.setPosition(HERO.x + 22 * step, HERO.y);
  }

  /** The sword reaches the nearest two. */
  #land(): void {
    const struck = this.#row.slice(0, 2).filter(({ x }) => x < HERO.x + REACH + 1.3 * GAP);
    for (const foe of struck) this.#hit(foe);
    this.#row = this.#row.filter(({ lives }) => lives > 0);
    const last = struck.at(-1);
    if (last && !this.#row.length) this.#earn(last);
  }

  #hit(foe: idlefoe): void {
    const { x, y } = foe;
    foe.hurt();
    const isCritical = !foe.lives && Math.random() < 0.5;
    const damage = this.#power * STRENGTH * (0.85 + 0.3 * Math.random()) * (isCritical ? 2.4 : 1);
    this.#numbers.rise(x + 20, y + 96, damage, isCritical ? CRITICAL : HIT);
    this.#sparks.add(this.#plans.burst, x - 26, y + 56, 0, 40 * Math.random());
    if (foe.lives) return;
    this.#loot.spill(this.#pictures.ink[Math.floor(3 * Math.random())], x + 30, y);
    this.#loot.drop(this.#pictures.pearl, 0.7, x, y + 20, toHero);
    this.#pay(foe, 1);
  }

  /** Coins that fly to the chest. */
  #pay({ x, y }: idlefoe, count: number): void {
    const { purse } = this;
    if (!purse) return;
    const goal = () => {
      const { x: a, y: b } = purse.at();
      return this.node_air.toLocal(a, b);
    };
    for (let i = 0; i < count; i++) this.#loot.drop(this.#pictures.coin, 0.4, x, y + 20, goal, purse.fill);
  }

  /** Shows the gold earned since the last group, by the yield of the newest cleared stage. */
  #earn(foe: idlefoe): void {
    this.#pay(foe, 3);
    const { goldRewardPerMin = 0 } = levelmanager.instance.getIncomeStage() ?? {};
    const { node } = this.text_gold;
    this.text_gold.text = `+${Math.max(1, Math.round((goldRewardPerMin * this.#unpaid) / 60))}`;
    this.#unpaid = 0;
    stopTweens(node);
    node.active = true;
    node.opacity = 255;
    node.scale = 0.5;
    node.setPosition(foe.x + 90, foe.y + 60);
    tween(node)
      .to(0.2, { scale: 1 }, { ease: 'backOut' })
      .delay(0.5)
      .to(0.4, { y: foe.y + 110, opacity: 0 })
      .call(() => (node.active = false))
      .start();
  }

  #draw(dt: number, passed: number): void {
    const [crowd, air] = [this.#crowd, this.#air];
    crowd.clear();
    air.clear();
    this.#loot.drawInk(crowd, dt, passed);
    this.#drawFoes(dt, passed);
    this.#raiseDust(passed);
    const sweep = (this.#blow - 0.06) / 0.24;
    if (sweep > 0 && sweep < 1) {
      const size = 0.62 + 0.14 * sweep;
      const x = HERO.x + 96 + 10 * sweep;
      air.put(this.#pictures.sweep, x, HERO.y + 104, size, size, 24 - 40 * sweep, 0xffffff, 1 - sweep ** 2);
    }
    this.#sparks.draw(air, dt);
    this.#loot.draw(air, dt, passed);
    this.#numbers.draw(air, dt);
    crowd.show();
    air.show();
  }

  #drawFoes(dt: number, passed: number): void {
    let isOver = false;
    for (const { x, y, lives } of this.#foes) if (lives) this.#crowd.put(this.#pictures.shadow, x, y, 1.1);
    for (const foe of this.#foes) {
      foe.draw(this.#crowd);
      if (!foe.lives) foe.fall(dt, passed);
      isOver ||= foe.isGone;
    }
    if (isOver) this.#foes = this.#foes.filter((foe) => !foe.isGone);
  }

  #raiseDust(passed: number): void {
    this.#dust += passed;
    if (this.#dust < 70) return;
    this.#dust = 0;
    this.#sparks.add(this.#plans.dust, HERO.x - 40, HERO.y + 6, 160 + 20 * Math.random());
  }
}
