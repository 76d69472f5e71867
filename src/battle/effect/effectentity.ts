import type { buffentity } from '#battle/buff/buffentity';
import { applyBuffs } from '#battle/buff/buffref';
import type { baseentity } from '#battle/entity/baseentity';
import type { DamageInfo } from '#battle/world/cacudamage';
import type { BuffEffect } from '#data/tables/tables';

type Param = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 20;

/**
 * One row of the table `effect` at work in a buff. Each kind is a subclass with a `groupID` that overrides the hooks it
 * needs; it is found by its file's name. Chances and shares are in ten-thousandths.
 * The comment of a kind lists the row's parameters: "2: the share" is `param2`; "display" is a row of `battleres`.
 */
export abstract class effectentity {
  valid = true;
  /** Set in the constructor if the owner is immune: then the whole buff doesn't begin. */
  isImmunity = false;
  /** It stuns or confuses: the source's control bonus makes the buff last longer. */
  isControl = false;

  constructor(
    readonly buff: buffentity,
    readonly row: BuffEffect,
  ) {}

  /** Who carries the buff, and who gave it. */
  get owner(): baseentity {
    return this.buff.owner;
  }
  get source(): baseentity {
    return this.buff.source;
  }
  get battle() {
    return this.buff.owner.battle;
  }

  // --- the row's cells

  protected number(n: Param): number {
    return Number(this.row[`param${n}`]) || 0;
  }
  protected list(n: Param): string[] {
    return this.row[`param${n}`].split(';').filter(Boolean);
  }
  /** Applies the buffs that a cell names. */
  protected trigBuffs(n: Param, target: baseentity): void {
    applyBuffs(target, this.list(n), this.owner);
  }
  /** Whether it applies to strikes of this skill: parameter 1 is the id of a skill, or 0 for all. */
  protected isOf(skillID: number): boolean {
    const wanted = this.number(1);
    return !wanted || wanted === skillID;
  }
  /** Whom a cell means: 1 the source, 2 the owner, 3 and 4 `first` and `second` of the event. */
  protected chosen(n: Param, first: baseentity | null = null, second: baseentity | null = null): baseentity | null {
    return [null, this.source, this.owner, first, second][this.number(n)] ?? null;
  }

  /** Ends this effect alone; its buff goes on. */
  removeSelf(): void {
    if (!this.valid) return;
    this.valid = false;
    this.destroy();
  }

  // --- hooks: the buff's own life

  active(): void {}
  /** Every step, with the ms passed. */
  onTimer(_ms: number): void {}
  destroy(): void {}

  // --- hooks: a strike. They may change `info.dmg`.

  /** The owner is struck; called before the next two. */
  calcEffectDamage(_info: DamageInfo): void {}
  /** The owner is struck. */
  checkEffectBySelf(_info: DamageInfo): void {}
  /** The owner strikes. */
  checkEffectByAtker(_info: DamageInfo): void {}
  /** What a shield takes off the damage, 0 or less. */
  calcShields(_info: DamageInfo): number {
    return 0;
  }
  /** How a lock on the owner's life changes the damage; `null`: the effect is no lock. */
  calcLockHpDamage(_info: DamageInfo): number | null {
    return null;
  }

  // --- hooks: questions

  /** Rolls its own chance at every call. */
  isImmunityByType(_code: number): boolean {
    return false;
  }
  isDizziness(): boolean {
    return false;
  }
  isChaos(): boolean {
    return false;
  }

  // --- hooks: events

  /** 1, 2: the buff begins, ends. Before and after: 3, 4 the owner fires; 5, 6 it is struck; 7, 8 it strikes. */
  checkAttrJudeg(_event: number, _first: baseentity | null, _second: baseentity | null, _skillID: number): void {}
  checkBuffJudeg(_event: number, _first: baseentity | null, _second: baseentity | null, _skillID: number): void {}
  /** 1: a kill; 2: a firing; 3: struck by a skill (`value`: `ID` of its row); 4: px walked; 5: number of monsters. */
  total(_event: number, _value: number): void {}
  resetTotal(_event: number): void {}
  checkHpFallChange(): void {}
  /** The owner has killed a monster of this rank. */
  killEnemy(_rank: number): void {}
  /** 1: the owner is about to strike; 2: it was struck and lives. */
  checkAddRandomBuff(_event: number, _atker: baseentity, _defer: baseentity): void {}
  /** 1, 2: a critical strike dealt, taken; 3: death; 4: revival. */
  checkStatus(_event: number, _atker?: baseentity, _defer?: baseentity): void {}
}

/** The hooks that only tell something. */
export type EffectEvent =
  | 'checkAttrJudeg'
  | 'checkBuffJudeg'
  | 'total'
  | 'resetTotal'
  | 'checkHpFallChange'
  | 'killEnemy'
  | 'checkAddRandomBuff'
  | 'checkStatus';
