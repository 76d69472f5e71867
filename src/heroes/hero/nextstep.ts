import { clientdb } from '#data/tables/clientdb';
import { costs } from '#data/tools/costs';
import type { petdata } from '#heroes/hero/petdata';
import { effectsOf } from '#heroes/power/attributes';
import { type GrowthStep, inTurn, stepOf } from '#heroes/power/growths';

const db = clientdb.instance;
const canPay = (row: object | null) => !!row && !db.lackOf(costs(row, 'costId#', 'costNum#', 2));

/** What the hero's realm needs next: a step of its level, a breakthrough or a tribulation; `max`: nothing is left. */
export function realmStage(hero: petdata): 'step' | 'break' | 'through' | 'max' {
  const next = db.getPetLvInfoByLv(hero.getLevel() + 1);
  if (hero.curTimes !== db.getPetLvInfoByLv(hero.getLevel())?.times) return 'step';
  if (!next) return 'max';
  if (hero.breakLv < next.condition1) return 'break';
  return hero.throughLv < next.condition2 ? 'through' : 'step';
}

/** Whether the realm's next step can be paid, or its tribulation be tried. */
export function canRaiseRealm(hero: petdata): boolean {
  switch (realmStage(hero)) {
    case 'step':
      return canPay(db.getPetLvInfoByLv(hero.getLevel()));
    case 'break':
      return canPay(db.getBreakCfgByLv(hero.breakLv + 1));
    case 'through':
      return !!db.getThoughInfoByLv(hero.throughLv + 1) && !hero.throughFailTime;
    case 'max':
      return false;
  }
}

/** All steps up to the next tribulation, which may fail. One that can be tried now counts as passed. */
export function* realmSteps(hero: petdata): Iterable<GrowthStep> {
  let { curTimes: done, breakLv, throughLv } = hero;
  if (realmStage(hero) === 'through' && canRaiseRealm(hero)) {
    throughLv++;
    yield { costs: [], adds: effectsOf(db.getThoughInfoByLv(throughLv)) };
  }
  for (let level = hero.getLevel(); ; level++, done = 0) {
    const [row, next] = [level, level + 1].map((at) => db.getPetLvInfoByLv(at));
    for (; row && done < row.times; done++) yield stepOf(row);
    for (; next && breakLv < next.condition1; breakLv++) yield stepOf(db.getBreakCfgByLv(breakLv + 1));
    if (!next || throughLv < next.condition2) return;
  }
}

/** All steps up to the next quench. */
export const bodySteps = ({ bodyLv, bodyInfo }: petdata): Iterable<GrowthStep> =>
  inTurn(
    Object.values(db.getPointByLv(bodyLv) ?? {}),
    ({ slotType }) => bodyInfo[slotType] ?? 0,
    (row, raises) => ({ costs: raises < row.times ? costs(row, 'costId', 'costNum', 1) : [], adds: effectsOf(row) }),
  );

/** The five slots of the hero's body level are full: it can be quenched. */
export function isBodyFull(hero: petdata): boolean {
  const slots = Object.values(db.getPointByLv(hero.bodyLv) ?? {});
  return slots.every((row) => hero.bodyInfo[row.slotType] >= row.times);
}

/** Whether all five slots can be raised, or the body be quenched. */
export function canRefine(hero: petdata): boolean {
  if (!db.getBodyCfgByLv(hero.bodyLv + 1)) return false;
  const slots = Object.values(db.getPointByLv(hero.bodyLv) ?? {});
  if (!isBodyFull(hero)) return slots.every((row) => !db.lackOf(costs(row, 'costId', 'costNum', 1)));
  const row = db.getBodyCfgByLv(hero.bodyLv);
  return !!row && hero.getLevel() >= row.condition && canPay(row);
}
