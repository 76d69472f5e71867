import { beforeAll, expect, test } from 'vitest';
import { type Strike, strikes } from '#assets/res/config/balance/strikes';
import { enemyaipart1 } from '#battle/enemy/enemyaipart1';
import { pilot } from '#battle/pilot/pilot';
import { fires } from '#battle/skills/testfires';
import { STEP } from '#battle/world/battleclock';
import { field, foeAt, heroOf, repeated } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

/** Life in percent that a hero loses until the second blow has fallen; with `isGood` he walks out of its way. */
function lost({ ID, first, every, within, blow }: Strike, isGood: boolean, from = 0): number {
  const battle = field({ 1: 10_000, 1030: 220 }, { fires, random: repeated(ID) });
  const hero = heroOf(battle);
  // On a small screen the same rain is denser.
  if (blow.fire === 'spot' && blow.rain && !isGood) Object.assign(battle.mapsystem.screen, { width: 300, height: 300 });
  const isFanned = blow.fire === 'throw' || (blow.fire === 'sweep' && blow.width > 0);
  const reach = blow.fire === 'sweep' && !isFanned ? blow.reach : 170;
  // A hero who stands still is tried at full range, where the gaps between two shots are widest.
  const [away, speed] = isFanned && !isGood ? [within || 400, 0] : [Math.min(reach, 170), 60];
  const foe = foeAt(battle, away - 20, from, { 2: 100, 1030: speed }, { type: 3 });
  foe.aiParts.push(new enemyaipart1(foe));
  foe.skillPart.addSkill(clientdb.instance.getSkillByCfgID(ID));
  const thumb = new pilot(battle);
  for (let time = 0; time < (first + every) / 1000; time += STEP) {
    if (isGood) thumb.steer();
    battle.step();
  }
  return (10_000 - hero.attrPart.curHp) / 100;
}

/** Heights at which the foe begins; one without a hit is enough, for the pilot isn't perfect. */
const STARTS = Array.from({ length: 12 }, (_, i) => 30 * i - 150);

const all = strikes.filter(({ blow, isAtFoes }) => blow.share > 0 && !isAtFoes);

test('every blow of a foe strikes who stands still', () => {
  expect(all.filter((strike) => lost(strike, false) === 0).map(({ ID }) => ID)).toEqual([]);
});

test('and can be walked out of', () => {
  const isFair = (strike: Strike) => STARTS.some((from) => lost(strike, true, from) === 0);
  expect(all.filter((strike) => !isFair(strike)).map(({ ID }) => ID)).toEqual([]);
});
