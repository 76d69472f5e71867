import type { bullet } from '#battle/bullet/bullet';
import type { firewarn } from '#battle/bullet/firewarn';
import type { battleitem } from '#battle/drops/battleitem';
import type { baseprop } from '#battle/emitters/baseprop';
import type { baseentity } from '#battle/entity/baseentity';
import type { GATHER_LABEL_TYPE } from '#battle/world/gatherdefine';
import type { Row } from '#data/tables/tables';

/** Pictures and sounds of a battle. This class has none; `battlepicture` overrides it where there is a screen. */
export class eftsystem {
  /** Something is new in the battle; it is shown as long as it is `valid`. */
  come(_thing: baseentity | bullet | battleitem | firewarn): void {}
  /** Bullets of this record will come: their pictures can be loaded. */
  prepare(_prop: baseprop): void {}
  /** A number rises from a fighter. */
  flyLabel(_entity: baseentity, _style: GATHER_LABEL_TYPE, _value: number): void {}
  createDeadEft(_entity: baseentity): void {}
  /** The effect of a skill's hit. */
  createHurtEft(_name: string, _entity: baseentity): void {}
  /** A fighter fires. */
  attack(_entity: baseentity): void {}
  /** A drop has reached a hero. */
  pickUp(_item: Row<'fightitem'>, _hero: baseentity): void {}
  /** Shows a row of `battleres` on a fighter; looping pictures stay as long as their cause is `valid`. */
  showEftRes(_entity: baseentity, _id: number, _cause?: { readonly valid: boolean }): void {}
  /** Ends the looping pictures of a cause that is still `valid`. */
  clearEftRes(_entity: baseentity, _id: number, _cause: { readonly valid: boolean }): void {}
  /** A battle level is reached; its choice follows. */
  rise(): void {}
  /** The battle is won. */
  feast(): void {}
  /** Where a boss will stand in so many seconds. */
  showBossCreateEft(_x: number, _y: number, _seconds: number): void {}
  /** A warning across the screen, for so many seconds. */
  showRedBox(_isBoss: boolean, _seconds: number): void {}
  /** A sound of `audio/<folder>`. */
  playSound(_folder: 'battle' | 'monster' | 'skill', _name: string): void {}
}
