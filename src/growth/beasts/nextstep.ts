import { clientdb } from '#data/tables/clientdb';
import { costs } from '#data/tools/costs';
import type { animaldata } from '#growth/beasts/animaldata';
import { type GrowthStep, inTurn } from '#heroes/power/growths';

const db = clientdb.instance;

export function isCanActive(beast: animaldata): boolean {
  return !beast.isActive && beast.picesNum >= beast.getBase().piecesNum;
}

export function isCanLevel({ isActive, level, starMaxLv }: animaldata): boolean {
  const next = db.getAnlLvCfgByLv(level + 1);
  return isActive && level < starMaxLv && !!next && !db.lackOf(costs(next, 'costId#', 'costNum#', 2));
}

/** The beast with the lowest level is fed first. */
export const feeding = (beasts: readonly animaldata[]): Iterable<GrowthStep> =>
  inTurn(
    beasts.filter(({ isActive }) => isActive),
    ({ level }) => level,
    (beast, level) => {
      const { effectType, effectValueGrow } = beast.getBase();
      const next = level < beast.starMaxLv ? db.getAnlLvCfgByLv(level + 1) : undefined;
      return { costs: costs(next, 'costId#', 'costNum#', 2), adds: { [effectType]: effectValueGrow } };
    },
  );

/** In the last soul stage no point can be raised. */
export function isCanSoul({ baseID, isActive, soulLevel, soulLevelPoint }: animaldata): boolean {
  const [stage, next] = [soulLevel, soulLevel + 1].map((at) => db.getAnlSoulById(baseID, at));
  if (!isActive || !stage || !next) return false;
  const canPay = (point: number) => !db.lackOf(costs(stage, `CostId${point}`, `CostNum${point}`, 1));
  return soulLevelPoint.some((raises, i) => raises < stage.times && canPay(i + 1));
}

export function isCanUpStar({ baseID, isActive, star, picesNum }: animaldata): boolean {
  const next = db.getAnlStarById(baseID, star + 1);
  return isActive && !!next && picesNum >= next.costNum;
}
