import { bullet } from '#battle/bullet/bullet';
import { firewarn } from '#battle/bullet/firewarn';
import type { battleitem } from '#battle/drops/battleitem';
import type { baseprop } from '#battle/emitters/baseprop';
import { enemy } from '#battle/enemy/enemy';
import type { baseentity } from '#battle/entity/baseentity';
import { gathermanager } from '#battle/entry/gathermanager';
import type { alarm } from '#battle/hud/alarm';
import type { pain } from '#battle/hud/pain';
import { animal } from '#battle/role/animal';
import { role } from '#battle/role/role';
import { auras } from '#battle/scene/auras/auras';
import { beasts } from '#battle/scene/beasts';
import { bursts } from '#battle/scene/bursts';
import { drops, lightOf } from '#battle/scene/drops';
import { fence } from '#battle/scene/fence';
import { foes } from '#battle/scene/foes';
import { glide } from '#battle/scene/glide';
import { ground } from '#battle/scene/ground';
import { heroes } from '#battle/scene/heroes';
import { jars } from '#battle/scene/jars';
import { numbers } from '#battle/scene/numbers';
import { ring } from '#battle/scene/ring';
import { shots } from '#battle/scene/shots';
import { signposts } from '#battle/scene/signposts';
import { sparks } from '#battle/scene/sparks';
import { warnings } from '#battle/scene/warnings';
import { eftsystem } from '#battle/world/eftsystem';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { GATHER_LABEL_TYPE } from '#battle/world/gatherdefine';
import { gamemanager } from '#data/records/gamemanager';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Sheet } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';
import type { Flipbook } from '#engine/skeleton/flipbook';

/** From the ground up. Between crowd and air lies a veil that darkens the edges of the screen. */
export interface Layers {
  /** The map's tiles. */
  readonly land: Swarm;
  /** Skills on the ground, warnings, drops, shadows. */
  readonly marks: Swarm;
  readonly crowd: Swarm;
  /** Bullets and their effects. */
  readonly air: Swarm;
  readonly heroes: Node;
  readonly labels: Swarm;
  readonly alarm: alarm;
  readonly pain: pain;
}

/** Rows of `fightitem`: the first and the last orb of experience. */
const [FIRST_ORB, LAST_ORB] = [1001, 1005];
const [LAST_FOOD, FIRST_COIN, LAST_COIN] = [1103, 1106, 1107];

/** Seconds between two bursts after a victory. */
const CHEER = 0.22;

/** Seconds that the ground trembles when the hero is hurt or a boss comes. */
const SHAKE = 0.2;

/** Shows what happens in a battle, and plays its sounds. */
export class battlepicture extends eftsystem {
  readonly glide: glide;
  readonly #ground: ground;
  readonly #auras: auras;
  readonly #warnings: warnings;
  readonly #drops: drops;
  readonly #jars: jars;
  readonly #fence: fence;
  readonly #foes: foes;
  readonly #beasts: beasts;
  readonly #shots: shots;
  readonly #sparks: sparks;
  readonly #bursts: bursts;
  readonly #heroes: heroes;
  readonly #signposts: signposts;
  readonly #numbers: numbers;
  readonly #ring = new ring();
  readonly #swarms: readonly Swarm[];
  #shake = 0;
  /** Seconds to the next burst, once the battle is won. */
  #cheer: number | undefined;

  constructor(
    readonly battle: gathercontrol,
    readonly layers: Layers,
    sheet: Sheet,
    books: ReadonlyMap<string, Flipbook>,
  ) {
    super();
    const { mapsystem, bulletsystem, itemsystem } = battle;
    const { land, marks, crowd, air, labels } = layers;
    this.glide = new glide(battle);
    this.#swarms = [land, marks, crowd, air, labels];
    this.#ground = new ground(mapsystem, land.sheet);
    this.#warnings = new warnings(bulletsystem, sheet);
    this.#drops = new drops(itemsystem, sheet);
    this.#auras = new auras(sheet);
    this.#jars = new jars(mapsystem.items, sheet);
    this.#fence = new fence(battle.enemysystem, sheet);
    this.#foes = new foes(sheet, books, this.#auras);
    this.#beasts = new beasts(sheet, books);
    this.#shots = new shots(sheet);
    this.#sparks = new sparks(sheet);
    this.#bursts = new bursts(this.#sparks);
    this.#heroes = new heroes(layers.heroes, this.#auras);
    this.#signposts = new signposts(battle, sheet);
    this.#numbers = new numbers(sheet);
  }

  /** `passed`: seconds of battle time; effects go on while it stands still. */
  draw(passed: number, dt: number): void {
    const { land, marks, crowd, air, labels } = this.layers;
    for (const swarm of this.#swarms) swarm.clear();
    if (this.#cheer !== undefined) this.#celebrate(dt);
    this.#ground.draw(land);
    // After a victory there are no bullets and warnings.
    if (this.#cheer === undefined) {
      this.#shots.draw(marks, air, passed);
      this.#warnings.draw(marks);
    }
    this.#jars.draw(marks, passed);
    this.#drops.draw(marks, dt);
    this.#auras.step(passed);
    this.#fence.draw(crowd, false);
    this.#foes.draw(marks, crowd, passed, dt);
    this.#beasts.draw(marks, crowd, passed);
    this.#fence.draw(crowd, true);
    this.#sparks.draw(air, dt);
    this.#heroes.step(dt, air, labels);
    this.#signposts.draw(labels);
    this.#numbers.draw(labels, dt);
    this.#ring.step(dt, this.battle.enemysystem.enemyList.length);
    this.#shake = Math.max(0, this.#shake - dt);
    for (const swarm of this.#swarms) swarm.show();
  }

  /** Bursts somewhere in view, again and again; all drops fly to the hero. */
  #celebrate(dt: number): void {
    const hero = this.battle.rolesystem.getMyRole();
    if (hero) this.#drops.gather(hero, dt);
    this.#cheer! -= dt;
    if (this.#cheer! > 0) return;
    this.#cheer = CHEER;
    const { left, right, bottom, top } = this.battle.mapsystem.getViewBound();
    const share = () => 0.2 + 0.6 * Math.random();
    this.#bursts.cheer(left + (right - left) * share(), bottom + (top - bottom) * share());
  }

  #suffer(): void {
    this.layers.pain.hurt();
    this.#ring.play('hurt', 200);
    gamemanager.instance.vibrate();
    this.#quake();
  }

  #quake(): void {
    if (!gathermanager.instance.isCutModel) this.#shake = SHAKE;
  }

  /** How far the ground trembles now, px. */
  get tremble(): number {
    return 7 * (this.#shake / SHAKE) * Math.sin(90 * this.#shake);
  }

  // --- what the battle tells

  override come(thing: baseentity | bullet | battleitem | firewarn): void {
    if (!(thing instanceof firewarn)) this.glide.add(thing);
    if (thing instanceof enemy) this.#foes.add(thing);
    else if (thing instanceof bullet) this.#shots.add(thing);
    else if (thing instanceof role) this.#heroes.add(thing);
    else if (thing instanceof animal) this.#beasts.add(thing);
  }

  override prepare({ node_bullet, sectionFire }: baseprop): void {
    this.#shots.prepare(node_bullet.look);
    const next = sectionFire?.prefab_fire?.propList.find(({ id }) => id === sectionFire.sectionFireID);
    if (next) this.prepare(next);
  }

  override flyLabel(entity: baseentity, style: GATHER_LABEL_TYPE, value: number): void {
    this.#numbers.fly(entity, style, value, this.battle.rolesystem.getMyRole());
    if (style === GATHER_LABEL_TYPE.CURE) return;
    if (entity instanceof role) {
      this.#heroes.hurt(entity);
      if (entity.isOwn) this.#suffer();
      return;
    }
    this.#foes.hurt(entity);
    this.#ring.play(style === GATHER_LABEL_TYPE.CIRT ? 'critical' : 'hit', 120);
    if (!gathermanager.instance.isCutModel) this.#bursts.hit(entity.centerX, entity.centerY);
  }

  override createHurtEft(name: string, { centerX, centerY }: baseentity): void {
    if (!gathermanager.instance.isCutModel) this.#bursts.wound(name, centerX, centerY);
  }

  override createDeadEft({ x, y, middle, radius }: baseentity): void {
    this.#ring.play('burst', 150);
    if (!gathermanager.instance.isCutModel) this.#bursts.fall(x, y + middle, radius / 30);
  }

  override showEftRes(entity: baseentity, id: number, cause?: { readonly valid: boolean }): void {
    if (entity.isDead()) return;
    this.#auras.show(entity, id, cause);
    const { imgRes, music } = clientdb.instance.getData('battleres')?.[id] ?? {};
    if (imgRes) this.#bursts.flyUp(imgRes, entity.centerX, entity.y + 1.2 * entity.height);
    if (music) this.#ring.play(music, 600);
  }

  override clearEftRes(entity: baseentity, id: number, cause: { readonly valid: boolean }): void {
    this.#auras.clear(entity, id, cause);
  }

  override attack(entity: baseentity): void {
    this.#heroes.attack(entity);
  }

  override pickUp({ ID }: Row<'fightitem'>, hero: baseentity): void {
    this.#bursts.gather(hero.centerX, hero.centerY, lightOf(ID));
    if (ID >= FIRST_ORB && ID <= LAST_ORB) this.#ring.orb();
    else if (ID >= FIRST_COIN && ID <= LAST_COIN) this.#ring.play('coin');
    else this.#ring.play(ID <= LAST_FOOD ? 'food' : 'treasure');
  }

  override rise(): void {
    const hero = this.battle.rolesystem.getMyRole();
    if (hero) this.#bursts.rise(hero.x, hero.y);
    this.#ring.play('levelup');
  }

  /** After a victory all monsters fall, from the boss outwards. */
  override feast(): void {
    const { enemysystem, mapsystem } = this.battle;
    const boss = enemysystem.enemyList.find((monster) => monster.data.isBoss);
    const [x, y] = [boss?.centerX ?? mapsystem.cameraX, boss?.centerY ?? mapsystem.cameraY];
    this.#bursts.feast(x, y);
    this.#foes.fallFrom(x, y, (foe) => this.#bursts.fall(foe.x, foe.y + foe.middle, foe.radius / 30));
    this.#ring.play('bossfall');
    this.#cheer = CHEER;
  }

  override showBossCreateEft(x: number, y: number, seconds: number): void {
    this.#bursts.gape(x, y, seconds);
    this.battle.clock.timers.after(seconds, () => {
      this.#bursts.stamp(x, y);
      this.#quake();
      this.#ring.play('stamp');
    });
  }

  override showRedBox(isBoss: boolean, seconds: number): void {
    this.layers.alarm.show(isBoss, seconds);
    this.#ring.alarm(isBoss);
  }

  override playSound(folder: string, name: string): void {
    this.#ring.play(name, 300, folder);
  }
}
