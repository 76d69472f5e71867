import { beforeEach, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { CULTIVATION, EXPERIENCE, GOLD } from '#data/goods';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import '#equipment/gear/register';
import { holymanager } from '#equipment/gems/holymanager';
import { realmStage } from '#heroes/hero/nextstep';
import { petmanager } from '#heroes/hero/petmanager';
import '#heroes/hero/register';
import { bestGrowths } from '#heroes/power/growths';
import { Server } from '#net/link/csdefmanager';

const hero = () => petmanager.instance.getOnePosPet()!;
let guest = 0;

const client = await startClient();
beforeEach(() => client.enter(`guest${++guest}`));

function lowest(levelOf: (slot: equipslotdata) => number): equipslotdata {
  const worn = equipmanager.instance.equipSlotList.filter(({ equip }) => equip);
  return worn.reduce((low, slot) => (levelOf(slot) < levelOf(low) ? slot : low));
}

test.each([
  [
    '修炼境界',
    CULTIVATION,
    5000,
    () => Server.Pet[realmStage(hero()) === 'break' ? 'break' : 'upgrade'](hero().getID(), 1),
  ],
  ['装备强化', GOLD, 90_000, () => Server.Equip.enhance(lowest(({ level }) => level).svrID, 1)],
])('%s is named when it helps most, and does what it promises', async (way, item, count, step) => {
  await client.give(EXPERIENCE, 20_000);
  await client.give(item, count);
  const before = hero().getPower();
  const [promised] = bestGrowths(1);
  for (let last = 0; last < hero().getPower(); ) {
    last = hero().getPower();
    await client.ask(step);
  }
  expect([promised.way.name, promised.power]).toEqual([way, hero().getPower() - before]);
});

test('a better gem counts, in place of a lesser one', async () => {
  await client.give(EXPERIENCE, 3_000_000);
  const [lesser, better] = [62001, 62003];
  const gains = async (gem: number) => {
    await client.give(gem, 1);
    const { power = 0 } = bestGrowths(20).find(({ way }) => way.name === '宝石镶嵌') ?? {};
    const before = hero().getPower();
    await client.ask(() => Server.Holy.useHoly(1, 0, holymanager.instance.getOneUnHolyByBaseID(gem)));
    return [power > 0, hero().getPower() - before === power];
  };
  expect([await gains(lesser), await gains(better)]).toEqual([
    [true, true],
    [true, true],
  ]);
});
