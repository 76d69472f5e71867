import { expect, test } from 'vitest';
import { bondsOf, bondText, plainest } from '#heroes/bonds/bonds';
import { petdata } from '#heroes/hero/petdata';
import { loadGame } from '#ui/testing';

test('a 0 among the members of a bond is nobody, and a bond with nobody brings nothing', async () => {
  await loadGame();
  const [HERO, FRIEND] = [10031, 10032];
  const hero = new petdata(HERO);
  hero.setData({
    destiny_list: [
      { pet1: [FRIEND, 0], pet2: [0, 0] },
      { pet1: [0, 0], pet2: [] },
    ],
  });
  const bonds = bondsOf(hero, (id) => id === FRIEND);
  expect(bonds.map(({ pet1, isActive }) => [isActive, bondText(pet1), plainest(pet1)])).toEqual([
    [true, '助战+0.1%', 4],
    [false, '助战+0%', 7],
  ]);
});
