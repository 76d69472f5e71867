import { type baseprop, sectionfire } from '#battle/emitters/baseprop';
import type { firebase } from '#battle/emitters/firebase';
import type { baseentity } from '#battle/entity/baseentity';
import type { Row } from '#data/tables/tables';

/** A kind of emitter: its class, which names the class of its records. */
export interface FireKind<Prop extends baseprop> {
  new (owner: baseentity, skillData: Row<'skill'>, prop: Prop): firebase;
  readonly prop: new () => Prop;
}

/** What a file `....emitter.ts` exports: a kind of emitter and its records. */
export interface FirePrefab<Prop extends baseprop = baseprop> {
  readonly kind: FireKind<Prop>;
  readonly propList: readonly Prop[];
}

/** `fire(fire_yuandi, { id: 11, lifeTime: 260 })`: what a record leaves out keeps its default. */
export function fire<Prop extends baseprop>(kind: FireKind<Prop>, ...records: Partial<Prop>[]): FirePrefab {
  const propList = records.map((record) => Object.assign(new kind.prop(), record));
  return { kind, propList } as unknown as FirePrefab;
}

/** A second stage of a record. */
export const section = (prefab_fire: FirePrefab, values: Partial<sectionfire> = {}): sectionfire =>
  Object.assign(new sectionfire(), { prefab_fire, sectionFireID: prefab_fire.propList[0].id }, values);
