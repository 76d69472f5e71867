import { beforeAll, expect, test } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { DIAMOND } from '#data/goods';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { loadTables } from '#server/base/tables';
import { World } from '#server/base/world';
import { begin, introduce } from '#server/battles/formations';
import { roleOf } from '#server/cast/cast';
import BreakBattle from '#server/modules/BreakBattle';
import { wake } from '#server/modules/day';
import { outfit } from '#server/modules/dispatch';
import { strength } from '#server/player/strength';
import { newRole } from '#server/testclient';

beforeAll(loadTables);

const { BattleBreak } = G_BATTLE_TYPE_TAB;
const { query, refresh, buyNumber, challenge } = BreakBattle.requests;

test('whoever has beaten all and can’t ask for others meets new ones: no fight is bought in vain', () => {
  const role = newRole(new World());
  wake(role);
  outfit(role, 60, 30);
  role.give([[DIAMOND, 5000]]);
  const open = () => query(role).filter(({ score }) => score > 0);
  const beatAll = () => {
    for (const { roleID } of open()) {
      buyNumber(role);
      introduce(role, roleOf(role.world, roleID)!);
      Object.assign(strength(role), { attr: attributesAt(150) });
      begin(role, BattleBreak);
      expect(challenge(role, roleID)).toMatchObject({ battleResult: 1 });
    }
  };
  beatAll();
  expect(open()).toHaveLength(0);
  for (;;) {
    try {
      refresh(role);
    } catch {
      break;
    }
  }
  beatAll();
  expect(open()).toHaveLength(5);
});
