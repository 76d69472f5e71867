import { clientdb } from '#data/tables/clientdb';

const control = (name: string) => Number(clientdb.instance.getCtrlCfgValueByName(name)) || 0;

/** Settings that every step needs, read once a battle; times in ms, chances in ten-thousandths. */
export class battlerules {
  /** Between two returns of life. */
  readonly restoreTime = control('fight_effect_hprestore_time');
  /** Between two strikes of a monster that touches a hero. */
  readonly collideTime = control('fight_collide_time');
  /** Without damage after a hit. */
  readonly invincibleTime = control('hit_invincibility_time');
  readonly vampirismChance = control('fight_effect_bloodsuck_weight');
  /** Returns from death in a battle. */
  readonly revives = control('fight_resurrection_time');
}
