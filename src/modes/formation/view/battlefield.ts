import '#battle/art/kit';
import { bursts } from '#battle/scene/bursts';
import { sparks } from '#battle/scene/sparks';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Sheet } from '#engine/picture/sheet';
import { Swarm } from '#engine/picture/swarm';
import { instantiate } from '#engine/prefab';
import type { Flipbook } from '#engine/skeleton/flipbook';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { hero } from '#main/rolemodel/rolemodel';
import { type Arms, armsOf } from '#modes/formation/arms';
import { ENEMY_POS, G_GetBattlePetPostion } from '#modes/formation/battleglobaldefine';
import type { bout } from '#modes/formation/fight/bout';
import type { State } from '#modes/formation/fight/events';
import type { FormationBattle } from '#modes/formation/formationmode';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import { amounts } from '#modes/formation/view/amounts';
import type { figure } from '#modes/formation/view/figure';
import { foefigure } from '#modes/formation/view/foefigure';
import { herofigure } from '#modes/formation/view/herofigure';
import { pictures } from '#modes/formation/view/pictures';
import { type Spot, spells } from '#modes/formation/view/spells';
import { beastCut, beastModel, type Cut, cutOf, foeModel, loadTroupe } from '#modes/formation/view/troupe';
import { basecomponent } from '#ui/nodes/basecomponent';

const HERO = 0.64;
/** How far feet stand below the points of the slots, px. */
const FEET = -26;
/** A hero's beasts stand in the back line, where he doesn't. */
const BACK = [4, 5, 6];
const INWARDS = 56;
function beastPlace(hero: number, index: number): number {
  const side = hero - (hero % 100);
  return BACK.map((slot) => side + slot).filter((place) => place !== hero)[index];
}
/** On a screen lower than this everybody stands higher. */
const TALL = 1400;
const RAISED = 70;
/** Two heroes alone stand nearer to the middle. */
const LOWERED = 90;
/** How far away fighters begin to run in, px, and for how many seconds; foes in later slots take a little longer. */
const FAR = 460;
const RUN = 1.1;

const signs: Record<State, string> = {
  broken: 'state/crack',
  chilled: 'state/rime',
  burning: 'state/flame',
  stunned: 'state/star',
  poisoned: 'state/bubble',
};

/** The ground on which two sides fight: everybody on it, and all that flies between them. */
export class battlefield extends basecomponent {
  node_marks!: Node;
  node_crowd!: Node;
  node_heroes!: Node;
  node_air!: Node;
  node_labels!: Node;
  node_sword!: Node;
  node_call!: Node;
  text_call!: Label;
  readonly #sheet = new Sheet();
  readonly spells = new spells(this.#sheet);
  readonly #sparks = new sparks(this.#sheet);
  readonly bursts = new bursts(this.#sparks);
  readonly amounts = new amounts(this.#sheet);
  /** Drawn behind the fighters, so that their faces can always be seen. */
  readonly #blasts = new sparks(this.#sheet);
  readonly #blast = this.#blasts.plan('bullet/blast', { life: 0.34, from: 0.5, to: 1.05 });
  readonly #light = this.#blasts.plan('effect/glow', { life: 0.4, from: 1.6, to: 2.6, tint: 0xffc46a, alpha: 0.7 });
  readonly #shadow = this.#sheet.picture('effect/shadow');
  readonly #life = this.#sheet.picture(pictures.life);
  readonly #blood = this.#sheet.picture(pictures.blood);
  readonly #warn = this.#sheet.picture(pictures.warn);
  readonly #signs = Object.entries(signs).map(([state, path]) => [state as State, this.#sheet.picture(path)] as const);
  #books: ReadonlyMap<string, Flipbook> = new Map();
  #isDuel = false;
  /** By their places in the fight. */
  readonly #figures = new Map<number, figure>();
  readonly #arms = new Map<number, Arms>();
  readonly #roles = new Map<number, soldiercfg['role']>();
  #swarms!: Record<'marks' | 'crowd' | 'air' | 'labels', Swarm>;

  override onLoad(): void {
    super.onLoad();
    const swarm = (node: Node) => node.addComponent(Swarm, { sheet: this.#sheet });
    this.#swarms = {
      marks: swarm(this.node_marks),
      crowd: swarm(this.node_crowd),
      air: swarm(this.node_air),
      labels: swarm(this.node_labels),
    };
    this.node_call.opacity = this.node_sword.opacity = 0;
    this.fitScreen(this.#fit);
  }

  override onDestroy(): void {
    this.#sheet.free();
    super.onDestroy();
  }

  #fit(): void {
    this.node.y = (engine.free.height < TALL ? RAISED : 0) - (this.#isDuel ? LOWERED : 0);
  }

  // --- who comes

  async prepare(battle: FormationBattle): Promise<void> {
    this.#isDuel = battle.enemyFightList.flat().every(({ gear }) => gear);
    this.#fit();
    const load = <T>(type: Parameters<typeof this.loadResource>[0], path: string) =>
      new Promise<T | undefined>((done) =>
        this.loadResource(type, path, (_, asset) => done(asset?.data as T | undefined)),
      );
    this.#books = await loadTroupe(battle, this.#sheet, this.spells, load);
  }
  /** All pictures have come. */
  get isReady(): boolean {
    return this.#sheet.isReady;
  }

  /** A new bout begins: the fighters of the last one are removed. */
  enter([ours]: readonly soldiercfg[], theirs: readonly soldiercfg[], fought: bout): void {
    this.#figures.clear();
    this.#arms.clear();
    this.node_heroes.destroyChildren();
    this.spells.clear();
    this.amounts.clear();
    this.#addHero(ours, fought.us.place, fought.us.full);
    this.enterFoes(theirs, fought.waves[0]);
  }

  /** The next wave of foes, or the other hero. */
  enterFoes(theirs: readonly soldiercfg[], fought: bout['waves'][number]): void {
    for (const place of [...this.#figures.keys()]) if (place > ENEMY_POS) this.#figures.delete(place);
    for (const [i, { place, full }] of fought.entries()) {
      if (theirs[i].gear) this.#addHero(theirs[i], place, full);
      else this.#addFoe(place, foeModel(theirs[i]), cutOf(theirs[i]), full);
    }
  }

  #addHero(fighter: soldiercfg, place: number, full: number): void {
    const arms = armsOf(fighter);
    this.#arms.set(place, arms);
    this.#roles.set(place, fighter.role);
    const node = this.node_heroes.add(instantiate(() => hero('hero')));
    const way = place < ENEMY_POS ? 1 : -1;
    const { x, y } = spotOf(place);
    // In the back row his mount would leave the screen.
    const nearer = place % ENEMY_POS < BACK[0] ? 0 : INWARDS;
    const one = new herofigure(node, fighter.role, HERO, { x: x + way * nearer, y }, way, full);
    one.enter(FAR, RUN);
    this.#figures.set(place, one);
    for (const [i, { row }] of arms.beasts.entries()) this.#addFoe(beastPlace(place, i), beastModel(row), beastCut, 0);
  }

  #addFoe(place: number, model: string, { scale, rim, nearer }: Cut, full: number): void {
    const book = this.#books.get(model);
    if (!book) return;
    const { x, y } = spotOf(place);
    const way = place < ENEMY_POS ? 1 : -1;
    const one = new foefigure(book, scale, rim, { x: x + way * nearer, y }, way, full);
    one.enter(FAR, RUN + 0.07 * (place % 100));
    this.#figures.set(place, one);
  }

  /** Our side runs on the spot for `seconds`, while the ground moves. */
  walk(seconds: number): void {
    for (const [place, one] of this.#figures) if (place < ENEMY_POS) one.enter(0, seconds);
  }

  /** Another player's record. */
  roleAt(place: number): soldiercfg['role'] {
    return this.#roles.get(place);
  }
  beastAt(hero: number, index: number): figure | undefined {
    return this.#figures.get(beastPlace(hero, index));
  }
  at(place: number): figure | undefined {
    return this.#figures.get(place);
  }
  /** What a hero strikes with. */
  armsAt(place: number): Arms {
    return this.#arms.get(place)!;
  }
  get all(): Iterable<figure> {
    return this.#figures.values();
  }

  /** Shows that a fighter was struck. */
  strike({ middle: { x, y }, height }: figure, isHard: boolean): void {
    const size = (height / 150) * (isHard ? 1.25 : 0.8);
    this.#blasts.add(this.#light, x, y, 0, 0, size);
    this.#blasts.add(this.#blast, x, y, 0, 360 * Math.random(), size);
    this.bursts.hit(x, y);
  }

  /** The sword of light falls from the sky between its targets. */
  dropSword(targets: readonly Spot[]): void {
    const { node_sword: sword } = this;
    const middle = (of: 'x' | 'y') => targets.reduce((sum, one) => sum + one[of], 0) / targets.length;
    const y = middle('y');
    stopTweens(sword);
    sword.setPosition(middle('x'), y + 1500);
    sword.opacity = 255;
    tween(sword)
      .delay(0.12)
      .to(0.18, { y: y + 500 }, { ease: 'quadIn' })
      .delay(0.22)
      .to(0.25, { opacity: 0 })
      .start();
  }

  /** Shows the name of a skill above the hero who uses it. */
  call(place: number, name: string): void {
    const { home, height } = this.at(place)!;
    const { node_call: flag } = this;
    this.text_call.text = name;
    flag.setPosition(home.x, home.y + height + 54);
    stopTweens(flag);
    flag.scale = 0.4;
    flag.opacity = 255;
    tween(flag).to(0.16, { scale: 1 }, { ease: 'backOut' }).delay(0.5).to(0.15, { opacity: 0 }).start();
  }

  // --- drawing

  /** `dt`: seconds for fighters and spells, fewer in slow motion; `real`: seconds for sparks and numbers. */
  draw(dt: number, real: number): void {
    const { marks, crowd, air, labels } = this.#swarms;
    for (const swarm of Object.values(this.#swarms)) swarm.clear();
    const figures = [...this.#figures.values()].sort((a, b) => b.home.y - a.home.y);
    for (const one of figures) {
      one.step(dt);
      if (one instanceof foefigure && !one.isGone) one.draw(marks, crowd, this.#shadow);
    }
    this.#blasts.draw(marks, real);
    this.spells.draw(marks, air, dt);
    this.#sparks.draw(air, real);
    // A single foe has no bar: the frame above shows its life.
    const areMany = figures.filter(({ way, full }) => way < 0 && full).length > 1;
    for (const one of figures) this.#label(labels, one, areMany);
    this.amounts.draw(labels, real);
    for (const swarm of Object.values(this.#swarms)) swarm.show();
  }

  /** Draws a fighter's life and states, and the warning of a heavy blow. */
  #label(swarm: Swarm, one: figure, hasBar: boolean): void {
    if (!one.full || one.isFallen) return;
    const [x, y] = [one.x, one.home.y + one.height + 20];
    const share = one.life / one.full;
    if (hasBar && one instanceof foefigure && share < 1) {
      swarm.put(this.#life, x, y, 1);
      swarm.put(this.#blood, x - 45 * (1 - share), y, share, 1);
    }
    let at = x - 36;
    for (const [state, stamp] of this.#signs) {
      if (!one.states.has(state)) continue;
      swarm.put(stamp, at, y + 26, 0.62);
      at += 30;
    }
    if (one.isThreat) swarm.put(this.#warn, x + 66, y, 0.8);
  }
}

function spotOf(place: number): Spot {
  const [ours, theirs] = G_GetBattlePetPostion();
  const [x, y] = (place < ENEMY_POS ? ours : theirs)[(place % ENEMY_POS) - 1];
  return { x, y: y + FEET };
}
