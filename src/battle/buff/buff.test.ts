import { beforeAll, beforeEach, expect, test } from 'vitest';
import { defineBuffs, field, heroOf, seconds } from '#battle/world/testing';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

let hero: ReturnType<typeof heroOf>;
beforeEach(() => {
  hero = heroOf(field());
});
const give = (id: number, level = 1) => hero.buffPart.trigBuff(id, level, hero);
const held = () => hero.buffPart.buffs.filter((buff) => buff.valid).map((buff) => `${buff.buffID}+${buff.level}`);

/** Raises the attack by a tenth per level, and takes that back at the end. */
const levels = [1, 2, 3].map((level) => [[1, 201, 1000 * level, 1000 * level, 1]]);

test.each([
  ['rises by a level', { ReplaceRule: 0, MaxAddTimes: 2 }, [1, 1, 1], ['9+2']],
  ['the higher level wins', { ReplaceRule: 1 }, [2, 1, 3], ['9+3']],
  ['the newest replaces', { ReplaceRule: 2 }, [3, 1], ['9+1']],
  ['the first stays', { ReplaceRule: 3 }, [2, 3], ['9+2']],
  ['so many side by side', { ReplaceRule: 4, MaxAddTimes: 2 }, [1, 2, 3], ['9+1', '9+2']],
])('a second buff of the same id: %s', (_what, rule, given, left) => {
  defineBuffs({ 9: { ...rule, levels } });
  for (const level of given) give(9, level);
  expect(held()).toEqual(left);
  const share = left.reduce((sum, one) => sum + Number(one.at(-1)), 0);
  expect(hero.attrPart.atk).toBeCloseTo(100 * (1 + share / 10));
});

test('it ends after its time, and what follows comes after a while, again and again', () => {
  defineBuffs({
    1: { time: 500, endBuff: ['2+1'], endPct: [10000], endTime: [500], levels },
    2: { time: 0, endBuff: ['2+1'], endPct: [10000], endTime: [1000], levels: [[[11, 3]]] },
  });
  give(1);
  expect(held()).toEqual(['1+1']);
  seconds(hero.battle, 0.6);
  expect([held(), hero.attrPart.atk, hero.battle.state.exp]).toEqual([[], 100, 0]);
  seconds(hero.battle, 2);
  expect(hero.battle.state.exp).toBe(6);
});

test('one buff takes others away; cleared ones leave nothing behind', () => {
  defineBuffs({
    1: { ReplaceRule: 4, MaxAddTimes: 9, endBuff: ['3+1'], endPct: [10000], levels },
    2: { DispelBufByFlag: [1], levels },
    3: { buffType: 2, levels },
  });
  give(1);
  give(1, 2);
  give(2);
  expect(held()).toEqual(['1+2', '2+1', '3+1']);
  hero.buffPart.clear();
  expect([held(), hero.attrPart.atk]).toEqual([['3+1'], expect.closeTo(110)]);
});
