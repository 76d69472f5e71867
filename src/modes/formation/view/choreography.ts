import { ring } from '#battle/scene/ring';
import { ROLE_ANIM_DEF } from '#data/commondefine';
import { type Arms, artAfter } from '#modes/formation/arms';
import { ENEMY_POS } from '#modes/formation/battleglobaldefine';
import type { FightEvent } from '#modes/formation/fight/events';
import type { Amount, Flying } from '#modes/formation/view/amounts';
import type { battlefield } from '#modes/formation/view/battlefield';
import type { figure } from '#modes/formation/view/figure';
import { foefigure } from '#modes/formation/view/foefigure';
import { herofigure } from '#modes/formation/view/herofigure';
import type { Blow } from '#modes/formation/view/timeline';

const plain = { tint: 0xffffff, scale: 0.68, seconds: 0.8 };
const styles = {
  hit: plain,
  critical: { tint: 0xffd45e, scale: 0.95, seconds: 1 },
  art: { tint: 0xffe07a, scale: 1.3, seconds: 1.2 },
  loss: { ...plain, tint: 0xff8a6a },
  heal: { ...plain, tint: 0x8ff06a },
  toll: { ...plain, tint: 0xffb27a, scale: 0.56 },
  miss: { ...plain, tint: 0xcfe2ee, scale: 0.6 },
} satisfies Record<string, Amount>;

/** How many seconds before its blow lands a foe begins its gesture, and a beast leaves its place. */
const SWING = 0.16;
const LEAP = 0.24;
/** px between a foe and its target when it strikes. */
const CONTACT = 130;
/** 一剑开天: a sword as high as the sky. */
const SWORD = 3001;
/** Seconds in which the ground trembles. */
const SHAKE = 0.35;

/** Moves the fighters as the events of a bout say. */
export class choreography {
  readonly #ring = new ring();
  /** What is still to happen in this turn, and in how many seconds. */
  #later: { left: number; readonly act: () => void }[] = [];
  #shake = 0;
  /** Seconds of slow motion that are left. */
  #slow = 0;

  constructor(readonly field: battlefield) {}

  /** The speed of the fighters at the moment. */
  get pace(): number {
    return this.#slow > 0 ? 0.33 : 1;
  }
  /** How far the ground is off its place, px. */
  get tremble(): number {
    return 12 * (this.#shake / SHAKE) * Math.sin(80 * this.#shake);
  }

  step(dt: number): void {
    this.#shake = Math.max(0, this.#shake - dt);
    this.#slow -= dt;
    for (const one of this.#later) one.left -= dt;
    const due = this.#later.filter(({ left }) => left <= 0);
    if (due.length) this.#later = this.#later.filter(({ left }) => left > 0);
    for (const { act } of due) act();
  }

  // --- the rest of a fight that is skipped

  readonly #sums = new Map<number, number>();

  /** Drops everything that is still to happen. */
  hurry(): void {
    this.#later = [];
    this.#sums.clear();
  }

  /** Applies an event without any gesture. */
  settle(event: FightEvent): void {
    const one = 'at' in event ? this.field.at(event.at) : undefined;
    if (event.kind === 'end') this.#end(event.won);
    else if (event.kind === 'heal' && one) one.life = Math.min(one.full, one.life + event.amount);
    else if (event.kind === 'hurt' && one) {
      one.life = event.falls ? 0 : Math.max(1, one.life - event.damage);
      this.#sums.set(event.at, (this.#sums.get(event.at) ?? 0) + event.damage);
    }
  }

  /** Shows the damage of all skipped events in one number for each fighter. */
  sumUp(): void {
    for (const [at, damage] of this.#sums) {
      const one = this.field.at(at);
      if (!one) continue;
      this.#write(at, String(damage), at < ENEMY_POS ? styles.loss : styles.critical);
      if (one.isFallen) this.#fall(one);
      else one.hurt();
    }
    this.#shake = SHAKE;
    this.#slow = 0;
  }

  #after(seconds: number, act: () => void): void {
    this.#later.push({ left: seconds, act });
  }

  see(event: FightEvent, blows: readonly Blow[]): void {
    const { field } = this;
    switch (event.kind) {
      case 'skill': {
        const { instruments, opening } = field.armsAt(event.by);
        const { row, skill } = instruments[event.instrument];
        const { name } = (!this.#begun.has(event.by) && opening.strike) || row;
        this.#begun.add(event.by);
        this.#cast(event.by, blows, skill);
        field.call(event.by, name);
        break;
      }
      case 'art':
        this.#strikeArt(event.by, blows);
        break;
      case 'beast':
        this.#help(event.by, event.beast, blows);
        break;
      case 'volley':
        for (const blow of blows) this.#after(Math.max(0, blow.in - SWING), () => this.#bite(blow));
        break;
      case 'heavy':
      case 'bossSkill':
        field.at(event.by)?.act('windup', 0.45);
        this.#ring.play('alarm', 400);
        break;
      case 'hurt':
        this.#hurt(event);
        break;
      case 'miss':
        this.#write(event.at, '闪避', styles.miss);
        break;
      case 'heal':
        this.#heal(event);
        break;
      case 'state':
        if (event.isOver) field.at(event.at)?.states.delete(event.state);
        else field.at(event.at)?.states.add(event.state);
        break;
      case 'resolve':
        this.#resolve(event.at);
        break;
      case 'end':
        this.#end(event.won);
        break;
    }
  }

  // --- blows

  #cast(by: number, blows: readonly Blow[], skill: Parameters<battlefield['spells']['cast']>[0]): void {
    const hero = this.field.at(by)!;
    hero.go(46 * hero.way, 0, 0.85);
    hero.act('atk', 0.4);
    const hand = { x: hero.x + 70 * hero.way, y: hero.y + 0.55 * hero.height };
    const targets = blows.map(({ in: seconds, at }) => ({ ...this.field.at(at)!.middle, in: seconds }));
    this.field.spells.cast(skill, hand, targets);
    if (skill.skillMusic1) this.#ring.play(skill.skillMusic1, 200, 'skill');
  }

  /** The hero gathers light while the screen goes dark; then his art strikes. */
  #strikeArt(by: number, blows: readonly Blow[]): void {
    const hero = this.field.at(by);
    const [first] = blows;
    if (!(hero instanceof herofigure) || !first) return;
    const skill = this.nextArt(by);
    this.#arts.set(by, (this.#arts.get(by) ?? 0) + 1);
    hero.shine(true);
    hero.act('win');
    this.#ring.play('rage', 400);
    this.#after(first.in - 0.3, () => {
      hero.act('atk');
      const targets = blows.map(({ in: seconds, at }) => ({
        ...this.field.at(at)!.middle,
        in: seconds - first.in + 0.3,
      }));
      this.field.spells.cast(skill, hero.middle, targets);
      if (skill.skillID === SWORD) this.field.dropSword(targets);
      if (skill.skillMusic1) this.#ring.play(skill.skillMusic1, 200, 'skill');
    });
    this.#after(first.in + 0.5, () => hero.shine(false));
  }

  /** A hero's arts come in turn. */
  nextArt(by: number): Arms['arts'][number] {
    return artAfter(this.field.armsAt(by), this.#arts.get(by) ?? 0);
  }
  readonly #arts = new Map<number, number>();
  /** Heroes who have struck: only their first strike can be the skill of their own weapon. */
  readonly #begun = new Set<number>();

  /** A beast leaps at a foe, or stays and helps its hero. */
  #help(by: number, index: number, [blow]: readonly Blow[]): void {
    const { field } = this;
    const beast = field.beastAt(by, index);
    if (!beast) return;
    const { skill } = field.armsAt(by).beasts[index];
    beast.act('atk', 0.4);
    const target = blow && field.at(blow.at);
    if (!target) {
      const hero = field.at(by)!;
      field.bursts.gather(hero.middle.x, hero.middle.y, 0x8fffdc);
      this.#ring.play('shield', 300);
      return;
    }
    beast.go(target.x - beast.x - 90 * beast.way, target.y - beast.y + 20, 2 * LEAP);
    field.spells.cast(skill, beast.middle, [{ ...target.middle, in: blow.in }]);
  }

  /** A foe leaps at its target and back. */
  #bite({ by, at }: Blow): void {
    const [foe, target] = [this.field.at(by), this.field.at(at)];
    if (!foe || !target) return;
    foe.act('atk', 0.42);
    const [x, y] = [target.x - foe.x, target.y - foe.y];
    const share = 1 - Math.min(1, CONTACT / Math.hypot(x, y));
    foe.go(share * x, share * y + 24, 0.42);
  }

  // --- what the blows do

  #hurt({ at, damage, held, how, isCritical, falls }: FightEvent<'hurt'>): void {
    const { field } = this;
    const one = field.at(at);
    if (!one) return;
    const isToll = how === 'poison' || how === 'burning';
    one.life = falls ? 0 : Math.max(1, one.life - damage);
    if (!isToll) one.hurt();
    const isOurs = at < ENEMY_POS;
    const style = isToll
      ? styles.toll
      : isOurs
        ? styles.loss
        : how === 'art'
          ? styles.art
          : isCritical
            ? styles.critical
            : styles.hit;
    const value = damage || held;
    if (how === 'bite') this.#addUp(at, value);
    else this.#write(at, isCritical && !isOurs ? `暴击${value}` : String(value), style);
    if (!isToll) field.strike(one, isCritical || how === 'art');
    this.#ring.play(isOurs ? 'hurt' : isCritical ? 'critical' : 'hit', 60);
    if (how === 'art' || (isCritical && !isOurs)) this.#shake = SHAKE;
    if (falls) this.#fall(one);
  }

  #fall(one: figure): void {
    const { x, y } = one.middle;
    one.states.clear();
    one.isThreat = false;
    this.field.bursts.fall(x, y, one.height / 60);
    this.#ring.play(one instanceof foefigure ? 'burst' : 'stamp', 120);
    // The last fighter of a side falls slowly.
    const isLast = ![...this.field.all].some((other) => other.full && other.way === one.way && !other.isFallen);
    if (isLast) this.#slow = 0.7;
  }

  #heal({ at, amount }: FightEvent<'heal'>): void {
    const one = this.field.at(at);
    if (!one) return;
    one.life = Math.min(one.full, one.life + amount);
    // The little that heals by itself in each round isn't shown.
    if (amount > 0.01 * one.full) this.#write(at, `+${amount}`, styles.heal);
  }

  /** The bites of a volley are added up in one number. */
  #addUp(at: number, damage: number): void {
    const sum = this.#bites.sum + damage;
    if (this.#bites.shown && this.field.amounts.rewrite(this.#bites.shown, String(sum))) this.#bites.sum = sum;
    else this.#bites = { sum: damage, shown: this.#write(at, String(damage), styles.loss) };
  }
  #bites: { sum: number; shown?: Flying } = { sum: 0 };

  #write(at: number, text: string, style: Amount): Flying | undefined {
    const one = this.field.at(at);
    if (!one) return undefined;
    // Healing stands beside the damage of the same moment, and numbers leave a hero's face free.
    const over = one instanceof herofigure ? 0.95 : 0.52;
    const [aside, up] = style === styles.heal ? [-0.35 * one.height, 0.05] : [24 * (Math.random() - 0.5), over];
    return this.field.amounts.rise(text, one.x + one.way * aside, one.y + up * one.height, style);
  }

  // --- moments

  #resolve(at: number): void {
    const hero = this.field.at(at);
    if (!(hero instanceof herofigure)) return;
    hero.shine(true);
    this.#slow = 0.5;
    this.field.bursts.rise(hero.x, hero.y);
    this.#ring.play('levelup', 400);
  }

  #end(won: boolean): void {
    const hero = [...this.field.all].find((one) => one instanceof herofigure && one.way > 0);
    for (const i of won && hero ? [0, 1, 2] : [])
      this.#after(0.3 * i, () => this.field.bursts.cheer(hero!.x + 130 * (i - 1), hero!.y + 330 + 50 * (i % 2)));
    for (const one of this.field.all) {
      one.states.clear();
      one.isThreat = false;
      if (one.isFallen) continue;
      if (one instanceof herofigure && one.way > 0 === won) one.act('win');
      else one.rest(ROLE_ANIM_DEF.WAIT);
    }
  }
}
