import type { bullet } from '#battle/bullet/bullet';
import type { firewarn } from '#battle/bullet/firewarn';
import type { battleitem } from '#battle/drops/battleitem';
import type { baseprop } from '#battle/emitters/baseprop';
import type { baseentity } from '#battle/entity/baseentity';
import type { GATHER_LABEL_TYPE } from '#battle/world/gatherdefine';
import type { Row } from '#data/tables/tables';

/** What a battle shows and sounds. This one does neither: a battle runs without a screen until the picture sets its own. */
export class eftsystem {
  /** It shows until it is no longer `valid`. */
  come(_thing: baseentity | bullet | battleitem | firewarn): void {}
  /** Bullets of this record will come. */
  prepare(_prop: baseprop): void {}
  /** A number rises from a fighter. */
  flyLabel(_entity: baseentity, _style: GATHER_LABEL_TYPE, _value: number): void {}
  createDeadEft(_entity: baseentity): void {}
  /** A hit's own effect on the struck one. */
  createHurtEft(_name: string, _entity: baseentity): void {}
  /** A fighter fires. */
  attack(_entity: baseentity): void {}
  /** Something from the ground has reached a hero. */
  pickUp(_item: Row<'fightitem'>, _hero: baseentity): void {}
  /** A row of `battleres` on a fighter; what loops stays as long as its cause is `valid`. */
  showEftRes(_entity: baseentity, _id: number, _cause?: { readonly valid: boolean }): void {}
  /** What loops for this cause ends before it. */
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
