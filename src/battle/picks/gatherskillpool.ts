import type { BattleMode, SkillDraw } from '#battle/entry/battlemode';
import { arsenal, type Instrument, type Instruments, lineUp } from '#battle/picks/arsenal';
import { battlerules } from '#battle/world/battlerules';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { SKILL_TYPE } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import type { Setting } from '#data/tables/rows';
import type { Row } from '#data/tables/tables';

/** What the player may choose: the next level of a skill, or (`NONE`) a battle item. */
export interface Offer {
  /** Skill family, or row of `fightitem`. */
  readonly id: number;
  readonly type: SKILL_TYPE;
  /** The level that it brings; 0 for an item. */
  readonly level: number;
  readonly isLast: boolean;
}

/** A turn of the skill wheel: what it shows, and the places of the skills that it grants. */
export interface WheelTurn {
  readonly cells: readonly Offer[];
  readonly granted: readonly number[];
}

interface Candidate extends Offer {
  readonly weight: number;
}

/** Kinds of instruments: the one brings active skills, the other passive ones. */
const KINDS = [1, 2];
/** Skills of a kind that a hero can learn. */
const MOST = 6;
const LEVELS = { active: 6, passive: 3 };
/** Weight of an active skill's last level: it comes almost for certain. */
const CERTAIN = 999_999_999;
const CHOICES = 3;
const CELLS = 16;
const TURNS = 6;

const { NONE, bei_dong, wu_qi } = SKILL_TYPE;
const db = clientdb.instance;
const numbers = (name: Setting) => db.getCtrlCfgValueByName(name).split(';').map(Number);
const weightOf = ({ weight }: Candidate) => weight;
/** Levels of a skill of this kind. */
export const levelsOf = (type: SKILL_TYPE) => (type === bei_dong ? LEVELS.passive : LEVELS.active);

/** The skills that a hero can learn in one battle, and those that it has learnt: they come with its instruments. */
export class gatherskillpool {
  /** Level by skill family, in the order of learning. */
  readonly mySkill = new Map<number, number>();
  /** Standing buffs of the instruments, as `id+level`. */
  readonly buffList: string[] = [];
  /** Factor on the price of another choice in diamonds; it rises with each. */
  resetSkillCount = 1;
  /** Refreshes that an advert pays. */
  ADResetSkillCount = 1;
  /** The battle that uses what is learnt, once it has begun. */
  battle: gathercontrol | null = null;
  /** By skill family. */
  readonly #skills = new Map<number, Row<'skillrougue'>>();
  readonly #rules: battlerules;

  constructor(
    readonly mode: Pick<BattleMode, 'type' | 'rules' | 'ownPlan'>,
    readonly random: () => number = Math.random,
    readonly instruments: Instruments | undefined = arsenal.instruments,
  ) {
    this.#rules = new battlerules(mode.rules);
    if (!instruments || !this.#rules.hasInstruments) return;
    const rules = { battleType: mode.type, standIns: !mode.ownPlan };
    for (const kind of KINDS) for (const one of lineUp(instruments, kind, rules).values()) this.#take(one);
  }

  #take({ curSkillId, buff }: Instrument): void {
    const skillID = db.getSkillByCfgID(curSkillId)?.skillID;
    const row = skillID && db.rows('skillrougue').find((one) => one.skillID === skillID);
    if (row) this.#skills.set(skillID, row);
    this.buffList.push(...buff.split(';').filter((text) => /^[1-9]\d*\+[1-9]/.test(text)));
  }

  getSkillIDList(): number[] {
    return [...this.#skills.keys()];
  }

  // --- what is offered

  getThreeRandomValues(): Offer[] {
    return this.getRandomSkill(CHOICES);
  }

  /** Draws `count` different offers, or fewer if there aren't enough. */
  getRandomSkill(count: number): Offer[] {
    const left = this.#candidates();
    const drawn: Offer[] = [];
    while (left.length && drawn.length < count) drawn.push(...left.splice(this.#draw(left.map(weightOf)), 1));
    return drawn;
  }

  #candidates(): Candidate[] {
    const found = [...this.#skills.values()].map((row) => this.#candidate(row)).filter(({ weight }) => weight > 0);
    if (!this.#rules.offersItems) return found;
    const [items, weights] = [numbers('skill_padding_fightitem'), numbers('skill_padding_fightitem_weight')];
    while (found.length < CHOICES) {
      found.push({ id: items[this.#draw(weights)], type: NONE, level: 0, isLast: false, weight: 1000 });
    }
    return found;
  }

  #candidate(row: Row<'skillrougue'>): Candidate {
    const { skillID: id, type } = row;
    const level = (this.mySkill.get(id) ?? 0) + 1;
    return { id, type, level, isLast: level === levelsOf(type), weight: this.#weigh(row, level) };
  }

  /** How likely a level is; 0: it can't be learnt. */
  #weigh({ type, weight, coiledNum, level6Guide, level6GuideLv }: Row<'skillrougue'>, level: number): number {
    const last = levelsOf(type);
    if (level > last || (level === 1 && (type === wu_qi || this.#isFull(type)))) return 0;
    // The handbook opens the last level.
    if (level === last && type !== bei_dong) {
      return (this.instruments?.getGuideLv(level6Guide) ?? -1) >= level6GuideLv ? CERTAIN : 0;
    }
    return Math.floor((level * coiledNum * weight) / 10000);
  }

  /** No other skill of this kind can be begun. */
  #isFull(type: SKILL_TYPE): boolean {
    const isPassive = (one: SKILL_TYPE) => one === bei_dong;
    const known = [...this.mySkill.keys()].map((id) => this.#skills.get(id)!.type);
    return known.filter((one) => isPassive(one) === isPassive(type)).length >= MOST;
  }

  /** Draws an index by weight. */
  #draw(weights: readonly number[]): number {
    let left = this.random() * weights.reduce((sum, weight) => sum + weight, 0);
    return weights.findIndex((weight) => {
      left -= weight;
      return left < 0;
    });
  }

  // --- what is learnt

  /** Learns the skill that the hero begins with. */
  addInitSkill(): void {
    if (!this.#rules.isArmed) return;
    const first = [...this.#skills.values()].find(({ type }) => type !== bei_dong);
    if (first) this.addSkill(this.#candidate(first));
  }

  addSkill({ id, type }: Offer): void {
    if (type === NONE) {
      this.battle?.rolesystem.addBuffBySkillRandom(db.getData('fightitem')![id]);
      return;
    }
    const level = Math.min(this.getMySkillLv(id) + 1, levelsOf(type));
    this.mySkill.set(id, level);
    this.battle?.rolesystem.onSkillUP(id, level);
  }

  /** Learns single levels before the battle. */
  learnAtRandom({ times }: SkillDraw): void {
    for (let left = times(); left > 0; left--) for (const offer of this.getRandomSkill(1)) this.addSkill(offer);
  }

  /** Chooses for the player: what is known before what is new, active before passive, high before low. */
  autoAddSkill(offers: readonly Offer[]): Offer {
    const isKnown = ({ id, type }: Offer) => type !== NONE && this.mySkill.has(id);
    const rank = (offer: Offer) => (isKnown(offer) ? 0 : 2) + (offer.type === bei_dong ? 1 : 0);
    const [best] = [...offers].sort((a, b) => rank(a) - rank(b) || b.level - a.level);
    this.addSkill(best);
    return best;
  }

  /** A turn of the wheel. What it grants is learnt at once; without cells nothing is left to learn. */
  get16RandomValues(): WheelTurn {
    const counts = numbers('skill_turntable_num');
    const count = counts[this.#draw(numbers('skill_turntable_weight'))];
    const cells: Offer[] = [];
    const granted: number[] = [];
    for (let turn = 0; turn < TURNS; turn++) {
      const offers = this.getThreeRandomValues();
      if (offers.length && granted.length < count) {
        granted.push(cells.length);
        this.addSkill(offers[0]);
      }
      cells.push(...offers);
    }
    if (cells.length) while (cells.length < CELLS) cells.push(cells[0]);
    return { cells: cells.slice(0, CELLS), granted };
  }

  /** 0: not learnt. */
  getMySkillLv(id: number): number {
    return this.mySkill.get(id) ?? 0;
  }

  /** The skills that are learnt: passive ones apart from all others. */
  getMySkillList(): [active: Offer[], passive: Offer[]] {
    const known = [...this.mySkill].map(([id, level]): Offer => {
      const { type } = this.#skills.get(id)!;
      return { id, type, level, isLast: level === levelsOf(type) };
    });
    return [known.filter(({ type }) => type !== bei_dong), known.filter(({ type }) => type === bei_dong)];
  }
}
