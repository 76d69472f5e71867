import { beforeAll, expect, test } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { HONOUR } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { ageTo } from '#server/cast/calendar';
import { cast } from '#server/cast/cast';
import { wake } from '#server/modules/day';
import '#server/modules/dispatch';
import { loadTables } from '#server/base/tables';
import { World } from '#server/base/world';
import Arena from '#server/modules/Arena';
import AwardCenter from '#server/modules/AwardCenter';
import Shop from '#server/modules/Shop';
import { claimStrength } from '#server/player/strength';
import { Ladder } from '#server/rankings/ladder';
import { newRole } from '#server/testclient';

beforeAll(loadTables);

test('in a season without a fight a player is paid every morning and loses at most a place a day, while the people rise', () => {
  const world = new World();
  const role = newRole(world);
  role.set({ level: 40, isNewPlayer: 0 });
  claimStrength(role, attributesAt(40));
  ageTo(world, 40);
  wake(role);
  const ladder = Ladder.of(world);
  const robot = ladder.at(300)!;
  expect(Arena.requests.getRank(role).rank).toBe(5000);
  // The shop sells some things to the best only.
  role.give([[HONOUR, 200]]);
  const buy = () => Shop.requests.buy(role, 301, 6, 1);
  expect(buy).toThrow(expect.objectContaining({ code: 'shop_cond' }));
  ladder.climb(role, robot);
  expect(buy().dropData).toEqual([{ objectID: 47005, objectCount: 5 }]);
  expect([ladder.placeOf(role), ladder.placeOf(robot), ladder.at(5000)!.record.roleID]).toEqual([300, 0, 5000]);
  ladder.climb(ladder.at(301)!, role);
  expect([ladder.placeOf(role), ladder.at(300)]).toEqual([301, robot]);

  const middle = () => {
    const places = cast(world).map((one) => Ladder.of(world).placeOf(one));
    expect(new Set([...places, ladder.placeOf(role)]).size).toBe(61);
    return places.sort((a, b) => a - b)[30];
  };
  const letters = (title: string) => {
    const { awardCenterDB } = AwardCenter.load.onGetData(role);
    return awardCenterDB.filter(({ params }) => params?.awardTitle === encodeURI(title)).length;
  };
  const first = middle();
  for (let day = 1; day <= 5; day++) {
    const rank = ladder.placeOf(role);
    const told = letters('擂台战报');
    world.shift += DAY;
    wake(role);
    wake(role);
    const lost = ladder.placeOf(role) - rank;
    expect([0, 1]).toContain(lost);
    expect([letters('擂台战报') - told, letters('竞技场排名奖励')]).toEqual([lost, day]);
  }
  expect(middle()).toBeLessThan(first);
});

test('whoever beats a robot whose place was taken in the meantime gets the next one that nobody has', () => {
  const world = new World();
  const [fast, late] = ['fast', 'late'].map((name) => newRole(world, name));
  const ladder = Ladder.of(world);
  const places = () => [fast, late].map((role) => ladder.join(role));
  places();
  const robot = ladder.at(4800)!;
  ladder.climb(fast, robot);
  ladder.climb(late, robot);
  expect(places()).toEqual([4800, 4801]);
  ladder.climb(fast, ladder.at(4850)!);
  expect(places()).toEqual([4800, 4801]);
});
