import { setting } from '#data/tables/setting';

/** Settings of a battle, read once as it begins; times in ms, chances in ten-thousandths. A mode may change them. */
export class battlerules {
  /** Between two recoveries of life. */
  readonly restoreTime = setting('fight_effect_hprestore_time');
  /** Between two strikes of a monster that touches a hero. */
  readonly collideTime = setting('fight_collide_time');
  /** Without damage after a hit. */
  readonly invincibleTime = setting('hit_invincibility_time');
  readonly vampirismChance = setting('fight_effect_bloodsuck_weight');
  /** How often a hero can be revived in a battle. */
  readonly revives: number = setting('fight_resurrection_time');
  /** Blows take the heroes' life. */
  readonly isDeadly: boolean = true;
  /** Foes are stronger the later they come. */
  readonly isGrowing: boolean = true;
  /** Drops of fallen foes lie on the ground, fly to the own hero, or don't exist. */
  readonly drops: 'lie' | 'fly' | 'none' = 'lie';
  /** A fence keeps the heroes with a boss. */
  readonly isFenced: boolean = true;
  /** Life per bar of a boss; 0: a single bar. */
  readonly lifeBar: number = 0;
  /** The hero learns from the player's instruments. */
  readonly hasInstruments: boolean = true;
  /** The hero begins with his first skill. */
  readonly isArmed: boolean = true;
  /** Battle items are offered when too few skills are left to choose from. */
  readonly offersItems: boolean = true;

  constructor(own: Partial<battlerules> = {}) {
    Object.assign(this, own);
  }
}
