import { setting } from '#data/tables/setting';

/** What every step asks, read once a battle; times in ms, chances in ten-thousandths. A mode may have its own. */
export class battlerules {
  /** Between two returns of life. */
  readonly restoreTime = setting('fight_effect_hprestore_time');
  /** Between two strikes of a monster that touches a hero. */
  readonly collideTime = setting('fight_collide_time');
  /** Without damage after a hit. */
  readonly invincibleTime = setting('hit_invincibility_time');
  readonly vampirismChance = setting('fight_effect_bloodsuck_weight');
  /** Returns from death in a battle. */
  readonly revives: number = setting('fight_resurrection_time');
  /** Blows take the heroes' life. */
  readonly isDeadly: boolean = true;
  /** Foes are stronger the later they come. */
  readonly isGrowing: boolean = true;
  /** What fallen foes leave lies there, flies to the own hero, or is nothing. */
  readonly drops: 'lie' | 'fly' | 'none' = 'lie';
  /** A fence keeps the heroes with a boss. */
  readonly isFenced: boolean = true;
  /** A boss has so many bars of life, each of this size; 0: one. */
  readonly lifeBar: number = 0;
  /** The hero learns from the player's instruments. */
  readonly hasInstruments: boolean = true;
  /** The hero begins with his first skill. */
  readonly isArmed: boolean = true;
  /** Where too few skills are left to choose from, items stand in. */
  readonly offersItems: boolean = true;

  constructor(own: Partial<battlerules> = {}) {
    Object.assign(this, own);
  }
}
