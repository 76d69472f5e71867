import { beforeAll, expect, test } from 'vitest';
import { glide } from '#battle/scene/glide';
import { field, heroOf } from '#battle/world/testing';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

test.each([60, 90, 144])(
  'a walking hero moves evenly on a screen of %i Hz, and the battle knows nothing of it',
  (rate) => {
    const battle = field();
    const hero = heroOf(battle);
    const shown = new glide(battle);
    shown.add(hero);
    battle.joystick.isOpen = true;
    const ways: number[] = [];
    let last = 0;
    for (let frame = 0; frame < rate; frame++) {
      // Frames come a little early and late.
      battle.frame((1 + 0.04 * (-1) ** frame) / rate);
      const { x } = hero;
      shown.begin();
      ways.push(hero.x - last);
      last = hero.x;
      expect(battle.mapsystem.cameraX).toBe(hero.x);
      shown.end();
      expect([hero.x, battle.mapsystem.cameraX]).toEqual([x, x]);
    }
    const even = 200 / rate;
    for (const way of ways.slice(3)) expect(Math.abs(way - even)).toBeLessThan(0.05 * even);
  },
);
