import { beforeAll, expect, test } from 'vitest';
import { shots } from '#battle/scene/shots';
import { fires } from '#battle/skills/testfires';
import { field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import '#battle/art/kit';
import { Sheet } from '#engine/picture/sheet';
import { Swarm } from '#engine/picture/swarm';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

/** The pictures that the bullets of a skill are made of. */
function picturesOf(skill: number): Set<string> {
  const row = clientdb.instance.getSkillCfg(skill, 1)!;
  const battle = field({}, { fires });
  const picture = new shots(new Sheet());
  foeAt(battle, 200, 0);
  heroOf(battle).skillPart.addSkill(row);
  seconds(battle, 0.4);
  for (const one of battle.bulletsystem.bulletList) picture.add(one);
  const swarm = new Swarm();
  picture.draw(swarm, swarm, 0.1);
  return new Set(swarm.stamps.map(({ source }) => ('path' in source ? source.path : '')));
}

test.each([
  ['飞剑', 1010],
  ['断岳斩', 1040],
  ['石林', 1300],
])('the golden edge of %s has its own shape', (_name, family) => {
  expect(picturesOf(family + 3)).toEqual(picturesOf(family + 1));
});
