import { beforeAll, expect, test } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { type AttributesByID, initAttr } from '#heroes/power/attributes';
import { fightPoint } from '#heroes/power/fightpoint';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import '#server/modules/dispatch';
import type { Goods } from '#server/base/role';
import { loadTables, rows } from '#server/base/tables';
import { heroes } from '#server/heroes/heroes';
import Artifact from '#server/modules/Artifact';
import Pet from '#server/modules/Pet';
import SpecialEquip from '#server/modules/SpecialEquip';
import { claimStrength } from '#server/player/strength';
import { newRole } from '#server/testclient';

beforeAll(loadTables);

const [SPEAR, HERMIT] = [10031, 10039];
const eight: Goods[] = Array.from({ length: 8 }, (_, i) => [SPEAR + i, 1]);

test.each<[who: string, joined: Goods[], awake: number, percent: number]>([
  ['nobody', [], 0, 100],
  ['one', [[SPEAR, 1]], 0, 101],
  ['one awakened three times', [[SPEAR, 1]], 3, 101.3],
  ['one and his copies', [[SPEAR, 4]], 0, 101],
  ['one of the rarest', [[HERMIT, 1]], 0, 102],
  ['eight', eight, 0, 110],
])('the fight point of a formation battle with %s beside the hero', (_, joined, awake, percent) => {
  const role = newRole();
  role.set({ level: 40 });
  const own = attributesAt(40);
  claimStrength(role, own);
  role.give(joined);
  if (awake) heroes.change(role, 2, { awake: { level: awake } });
  const [, told] = Object.values(Pet.requests.queryTeamAttr(role, G_BATTLE_TYPE_TAB.BattleTower));
  const point = (attr: AttributesByID) =>
    fightPoint(initAttr(attr), (id) => rows('effecttype').find(({ ID }) => ID === id)?.factor);
  expect((100 * point(told)) / point(own)).toBeCloseTo(percent, 1);
});

test('war souls that the hero wears count in formation battles alone, two of a kind more', () => {
  const role = newRole();
  role.set({ level: 70 });
  const own = attributesAt(70);
  claimStrength(role, own);
  const told = () => Object.values(Pet.requests.queryTeamAttr(role, G_BATTLE_TYPE_TAB.BattleTower))[1];
  const gains = () => Object.entries(told()).filter(([id, value]) => value > Math.floor(own[Number(id)] ?? 0));
  role.give([
    [90107, 1],
    [90108, 1],
  ]);
  expect(gains()).toEqual([]);
  Artifact.requests.useArtifact(role, 1, 1);
  expect(gains()).toHaveLength(1);
  Artifact.requests.useArtifact(role, 1, 2);
  const DAMAGE = 1022;
  expect(told()[DAMAGE]).toBe((own[DAMAGE] ?? 0) + 300);
});

test("the hero's own weapon counts in formation battles alone: its levels as they are, its stars as parts of what he has", () => {
  const role = newRole();
  role.set({ level: 60, gold: 100_000_000 });
  const own = attributesAt(60);
  claimStrength(role, own);
  role.give([
    [40571, 100],
    [40586, 1],
  ]);
  const [LIFE, ATTACK] = [1, 2];
  const gains = () => {
    const told = Object.values(Pet.requests.queryTeamAttr(role, G_BATTLE_TYPE_TAB.BattleTower))[1];
    return [LIFE, ATTACK].map((id) => told[id] - Math.floor(own[id]));
  };
  expect(gains()).toEqual([0, 0]);
  SpecialEquip.requests.awake(role, 1);
  expect(gains()).toEqual([LIFE, ATTACK].map((id) => Math.floor(own[id] / 100)));
  const [life] = gains();
  SpecialEquip.requests.intensify(role, 1);
  expect(gains()[0]).toBe(life + 3360);
});
