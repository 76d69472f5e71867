import { G_BATTLE_MAX_ROUND_COUNT } from '#modes/formation/battleglobaldefine';
import type { Blow, FightEvent, Tell } from '#modes/formation/fight/events';
import { type Foe, type Hero, part } from '#modes/formation/fight/fighters';

/** What an instrument or art does. Damage in ten-thousandths of the attack: to one target, and shared by several. */
interface Strike {
  readonly reach: 'one' | 'two' | 'three' | 'line' | 'all';
  readonly alone: number;
  readonly shared: number;
  /** The hero's own healing, in ten-thousandths of his life. */
  readonly heals?: number;
  readonly leaves?: 'broken' | 'chilled' | 'burning' | 'stunned';
  readonly rounds?: number;
  readonly chance?: number;
}

/** By school: metal, wood, water, fire, earth. */
const schools: readonly Strike[] = [
  { reach: 'one', alone: 52_000, shared: 52_000, leaves: 'broken', rounds: 2 },
  { reach: 'three', alone: 44_000, shared: 62_000, heals: 300 },
  { reach: 'line', alone: 42_000, shared: 60_000, leaves: 'chilled', rounds: 2 },
  { reach: 'all', alone: 44_000, shared: 80_000, leaves: 'burning', rounds: 3 },
  { reach: 'two', alone: 48_000, shared: 62_000, leaves: 'stunned', rounds: 2, chance: 3500 },
];
const art: Strike = { reach: 'all', alone: 95_000, shared: 140_000 };
const BURNING = 12_000;
const REACHES = { one: 1, two: 2, three: 3 };

const FULL_RAGE = 100;
/** What a hero's rage gains with each of his instruments, and with each turn of the other side. */
const RAGE = { own: 26, others: 12 };

const weakest = <One extends { life: number }>(list: readonly One[]) =>
  list.reduce((low, one) => (one.life < low.life ? one : low));

/** One fight between a hero and his foes, or another hero. The constructor calculates it to its end. */
export class bout {
  readonly events: FightEvent[] = [];
  /** All the damage that the others took. */
  damage = 0;
  won = false;
  #chance: number;
  /** Rounds that have passed, and those of this wave. */
  #round = 0;
  #since = 0;
  #wave = 0;
  /** How much less heroes hurt each other and heal, in ten-thousandths: a duel lasts as long at every level. */
  readonly #calm: number;

  /** Against foes, wave by wave, or a single hero. */
  constructor(
    seed: number,
    readonly us: Hero,
    readonly waves: readonly (readonly (Foe | Hero)[])[],
  ) {
    this.#chance = seed % 233_280;
    const [[rival]] = waves;
    this.#calm = rival.isFoe ? 0 : Math.min(us.calm, rival.calm);
    this.#fight(rival.isFoe ? undefined : rival);
  }

  /** The share of their life that the others have left. */
  get left(): number {
    const all = this.waves.flat();
    return all.reduce((sum, { life }) => sum + life, 0) / all.reduce((sum, { full }) => sum + full, 0);
  }

  // --- the course

  #fight(rival: Hero | undefined): void {
    const { us } = this;
    const heroes = rival ? [us, rival] : [us];
    /** The faster one begins; on a tie it is ours. */
    const turns = [...heroes].sort((a, b) => b.speed - a.speed);
    while (this.#round < G_BATTLE_MAX_ROUND_COUNT && us.life > 0 && !this.#isCleared) {
      this.#tell('round', { round: this.#round + 1 });
      for (const hero of turns) {
        if (hero.life === 0 || !this.#against(hero).length) continue;
        this.#act(hero);
        this.#help(hero);
        const other = hero === us ? rival : us;
        if (other) this.#enrage(other, RAGE.others);
      }
      if (!rival) this.#volley();
      this.#endRound(heroes);
    }
    this.won = us.life > 0 && this.#isCleared;
    this.#tell('end', { won: this.won });
  }

  get #living(): readonly (Foe | Hero)[] {
    return this.waves[this.#wave].filter(({ life }) => life > 0);
  }
  get #foes(): readonly Foe[] {
    return this.#living.filter((one): one is Foe => one.isFoe);
  }
  get #isLastWave(): boolean {
    return this.#wave === this.waves.length - 1;
  }
  get #isCleared(): boolean {
    return this.#isLastWave && !this.#living.length;
  }

  #against(hero: Hero): readonly (Foe | Hero)[] {
    if (hero === this.us) return this.#living;
    return this.us.life > 0 ? [this.us] : [];
  }

  #endRound(heroes: readonly Hero[]): void {
    for (const hero of heroes) this.#recover(hero);
    for (const one of [this.us, ...this.waves[this.#wave]]) this.#passStates(one);
    this.#round++;
    this.#since++;
    if (this.us.life === 0 || this.#isLastWave || this.#living.length) return;
    this.#wave++;
    this.#since = 0;
    this.#tell('wave', { wave: this.#wave });
  }

  #recover(hero: Hero): void {
    if (hero.life > 0 && hero.poison) {
      hero.poison--;
      this.#hurt(hero, part(hero.full, 100), 0, 'poison');
      if (!hero.poison) this.#tell('state', { at: hero.place, state: 'poisoned', isOver: true });
    }
    if (hero.life > 0) this.#heal(hero, part(hero.recovery, 10_000 - this.#calm));
  }

  #passStates(one: Foe | Hero): void {
    const { states } = one;
    if (one.life > 0 && states.burning) this.#hurt(one, one.burns, 0, 'burning');
    for (const state of Object.keys(states) as (keyof typeof states)[]) {
      states[state]!--;
      if (states[state]) continue;
      delete states[state];
      if (state === 'stunned') states.steady = 3;
      if (state !== 'steady') this.#tell('state', { at: one.place, state, isOver: true });
    }
  }

  // --- a hero's turn

  /** The next instrument, or the martial art once the rage is full. */
  #act(hero: Hero): void {
    const { schools: own, elements, place } = hero;
    if (hero.states.stunned) {
      this.#tell('stunned', { at: place });
      return;
    }
    if (hero.rage >= FULL_RAGE) {
      this.#tell('art', { by: place });
      this.#enrage(hero, -FULL_RAGE);
      this.#cast(hero, art, 'art', Math.max(...elements));
      return;
    }
    const instrument = hero.turn++ % own.length;
    const school = own[instrument] - 1;
    this.#tell('skill', { by: place, instrument });
    this.#enrage(hero, RAGE.own);
    this.#cast(hero, schools[school], 'skill', elements[school]);
  }

  #cast(hero: Hero, strike: Strike, how: Blow, element: number): void {
    const targets = targetsOf(strike.reach, this.#against(hero));
    const factor = Math.floor((targets.length > 1 ? strike.shared : strike.alone) / targets.length);
    for (const target of targets) {
      this.#strike(hero, target, factor, element, how);
      if (target.life > 0) this.#leave(strike, hero, target, targets);
    }
    hero.raised[how] = 0;
    if (strike.heals) this.#healBy(hero, strike.heals, this.#calm);
  }

  #leave({ leaves, rounds = 0, chance }: Strike, hero: Hero, target: Foe | Hero, targets: readonly unknown[]): void {
    if (!leaves) return;
    // Only the first target can be stunned; no boss, and nobody twice within three rounds.
    const isSafe = target !== targets[0] || (target.isFoe && target.rank === 3) || target.states.steady;
    if (chance && (isSafe || this.#roll() >= chance)) return;
    target.states[leaves] = rounds;
    const fire = part(hero.atk + hero.elements[3], Math.floor(BURNING / targets.length));
    if (leaves === 'burning') target.burns = part(fire, 10_000 - this.#calm);
    this.#tell('state', { at: target.place, state: leaves, isOver: false });
  }

  /** One beast helps in each round: the two take turns. */
  #help(hero: Hero): void {
    const at = this.#since % 2;
    const beast = hero.beasts[at];
    const enemies = this.#against(hero);
    if (!beast || !enemies.length) return;
    const rate = 10_000 + 500 * beast.star;
    this.#tell('beast', { by: hero.place, beast: at });
    if (beast.does === 'bite')
      this.#strike(hero, weakest(enemies), part(14_000, rate), Math.max(...hero.elements), 'beast');
    if (beast.does === 'heal') this.#healBy(hero, part(250, rate), this.#calm);
    if (beast.does === 'shield') {
      hero.shield = part(part(hero.full, part(350, rate)), 10_000 - this.#calm);
      this.#tell('shield', { at: hero.place, amount: hero.shield });
    }
  }

  /** A blow of a hero or his beast, calculated as in the stages. It always uses three random numbers. */
  #strike(by: Hero, target: Foe | Hero, factor: number, element: number, how: Blow): void {
    const [hit, critical, luck] = [this.#roll(), this.#roll(), this.#roll() % 2001];
    if (hit >= 10_000 + by.hit - target.dodge) {
      this.#tell('miss', { by: by.place, at: target.place });
      return;
    }
    const [uncrit, critCut] = target.isFoe ? [0, 0] : [target.uncrit, target.critCut];
    const isCritical = critical < 1000 + by.crit - uncrit;
    const add = by.add + (target.isFoe ? by.addTo[target.rank - 1] : -target.cut);
    let damage = part(by.atk + element, factor) - Math.floor((5 * target.def) / 2);
    damage = part(damage, 10_000 + Math.max(add, -9000));
    damage = part(damage, 10_000 + (by.raised[how] ?? 0));
    if (isCritical) damage = part(damage, Math.max(14_000 + by.critAdd - critCut, 10_000));
    if (target.states.broken) damage = part(damage, 11_500);
    if (by.states.chilled) damage = part(damage, 8000);
    damage = part(part(damage, 10_000 - this.#calm), this.#haste);
    this.#hurt(target, Math.max(1, part(damage, 9000 + luck)), by.place, how, isCritical);
  }

  // --- the foes' turn

  /** They strike one after the other, by their slots. */
  #volley(): void {
    const foes = this.#foes;
    if (!foes.length) return;
    this.#tell('volley', { count: foes.length });
    for (const foe of foes) {
      if (foe.states.stunned) this.#tell('stunned', { at: foe.place });
      else this.#attack(foe);
      if (this.us.life === 0) return;
    }
    this.#enrage(this.us, RAGE.others);
  }

  #attack(foe: Foe): void {
    const { kind, atkcount, place } = foe;
    const since = this.#since;
    const isCounted = atkcount.length > 0;
    let rate = kind === 'boss' ? 10_000 + 400 * this.#round : 10_000;
    if (kind === 'hopper' && since % 2 === 1) rate = 18_000;
    if (kind === 'fourlegged' && since === 0) rate = 20_000;
    if ((kind === 'twolegged' || (kind === 'boss' && !isCounted)) && since % 3 === 2) {
      rate += 12_000;
      this.#tell('heavy', { by: place });
    }
    if (kind === 'plant') this.#healBy(weakest(this.#living), 400, 0);
    if (isCounted) this.#flurry(foe, rate);
    else this.#bite(foe, rate);
  }

  /** Three blows a round. A skill comes every `atkcount` blows; of several at once, the last one. */
  #flurry(foe: Foe, rate: number): void {
    const { us } = this;
    for (let i = 0; i < 3 && us.life > 0; i++) {
      foe.blows++;
      const skill = foe.atkcount.reduce((last, count, i) => (count && foe.blows % count === 0 ? i + 1 : last), 0);
      if (skill) this.#tell('bossSkill', { by: foe.place, skill });
      if (skill === 2) this.#enrage(us, -FULL_RAGE);
      if (skill === 3) this.#healBy(foe, 400, 0);
      this.#bite(foe, part(rate, [3333, 7500, 3333, 3333, 30_000][skill]));
    }
  }

  #bite(foe: Foe, rate: number): void {
    const { us } = this;
    const [hit, critical, luck] = [this.#roll(), this.#roll(), this.#roll() % 5001];
    if (hit >= 10_000 - us.dodge) {
      this.#tell('miss', { by: foe.place, at: us.place });
      return;
    }
    const isCritical = critical < 1000 - us.uncrit;
    // The whole team shares the difference in defence: many foes gain no more by it than a single boss.
    let damage = part(foe.bite, rate) + Math.floor((5 * (foe.expects - us.def)) / (2 * foe.team));
    damage = part(damage, 10_000 - Math.min(us.cut + us.cutFrom[foe.rank - 1], 9000));
    if (foe.states.chilled) damage = part(damage, 8000);
    if (isCritical) damage = part(damage, 16_000);
    this.#hurt(us, Math.max(1, part(part(damage, this.#haste), 7500 + luck)), foe.place, 'bite', isCritical);
    if (foe.kind === 'spirit') this.#enrage(us, -6);
    if (foe.kind !== 'serpent' || us.life === 0) return;
    if (!us.poison) this.#tell('state', { at: us.place, state: 'poisoned', isOver: false });
    us.poison = 2;
  }

  // --- what happens to somebody

  readonly #tell: Tell = (kind, what) => {
    this.events.push({ kind, ...what } as FightEvent);
  };

  #roll(): number {
    this.#chance = (9301 * this.#chance + 49_297) % 233_280;
    return Math.floor((this.#chance * 10_000) / 233_280);
  }

  /** From the eleventh round on everybody strikes harder. */
  get #haste(): number {
    return 10_000 + 1500 * Math.max(0, this.#round - 9);
  }

  #enrage(hero: Hero, by: number): void {
    const rage = Math.max(0, Math.min(FULL_RAGE, hero.rage + by));
    if (rage === hero.rage) return;
    hero.rage = rage;
    this.#tell('rage', { at: hero.place, rage });
  }

  #hurt(target: Foe | Hero, damage: number, by: number, how: Blow, isCritical = false): void {
    const held = target.isFoe ? 0 : Math.min(target.shield, damage);
    if (!target.isFoe) target.shield -= held;
    if (target !== this.us) this.damage += damage;
    if (!target.isFoe || !target.isEndless) target.life = Math.max(0, target.life - damage + held);
    const falls = target.life === 0;
    this.#tell('hurt', { by, at: target.place, damage: damage - held, held, how, isCritical, falls });
    if (target.isFoe || target.isResolved || falls || target.life * 10 >= target.full * 3) return;
    target.isResolved = true;
    this.#tell('resolve', { at: target.place });
    this.#enrage(target, FULL_RAGE);
  }

  #healBy(who: Foe | Hero, rate: number, reduced: number): void {
    this.#heal(who, part(part(who.full, rate), 10_000 - reduced));
  }

  #heal(who: Foe | Hero, most: number): void {
    const amount = Math.min(who.full - who.life, most);
    who.life += amount;
    if (amount > 0) this.#tell('heal', { at: who.place, amount });
  }
}

/** The targets of a strike; the front row protects the other one. */
function targetsOf(reach: Strike['reach'], enemies: readonly (Foe | Hero)[]): readonly (Foe | Hero)[] {
  if (reach === 'all') return enemies;
  const front = enemies.filter(({ place }) => place % 100 <= 3);
  const back = enemies.filter(({ place }) => place % 100 > 3);
  if (reach === 'line') return front.length >= back.length ? front : back;
  const first = weakest(front.length ? front : back);
  return [first, ...enemies.filter((one) => one !== first)].slice(0, REACHES[reach]);
}
