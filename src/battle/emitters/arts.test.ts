import { beforeAll, expect, test } from 'vitest';
import { fires } from '#battle/skills/testfires';
import { field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

/** A battle in which a martial art has just been set off, with a foe at `x`. */
function strike(art: number, x: number) {
  const battle = field({ 1: 1e6 }, { fires });
  const foe = foeAt(battle, x, 0, { 1: 1e6 });
  heroOf(battle).skillPart.addSkill(clientdb.instance.getSkillCfg(art, 1), true);
  return { battle, foe };
}

test('冰封千里 freezes for two seconds, without a thaw in between', () => {
  const { battle, foe } = strike(3003, 300);
  const frozen = Array.from({ length: 22 }, () => {
    seconds(battle, 0.1);
    return foe.buffPart.isDizziness();
  });
  expect(frozen.lastIndexOf(true)).toBe(19);
  expect(frozen.indexOf(false)).toBe(20);
});

test('风卷残云 reaches foes that are still far away', () => {
  const { battle, foe } = strike(3006, 340);
  seconds(battle, 1);
  expect(foe.attrPart.curHp).toBeLessThan(1e6);
});
