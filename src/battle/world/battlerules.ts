import { setting } from '#data/tables/setting';

/** Settings that every step needs, read once a battle; times in ms, chances in ten-thousandths. */
export class battlerules {
  /** Between two returns of life. */
  readonly restoreTime = setting('fight_effect_hprestore_time');
  /** Between two strikes of a monster that touches a hero. */
  readonly collideTime = setting('fight_collide_time');
  /** Without damage after a hit. */
  readonly invincibleTime = setting('hit_invincibility_time');
  readonly vampirismChance = setting('fight_effect_bloodsuck_weight');
  /** Returns from death in a battle. */
  readonly revives = setting('fight_resurrection_time');
}
