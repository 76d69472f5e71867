import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { BEAST_CAGE, EXPERIENCE } from '#data/goods';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { animaldata } from '#growth/beasts/animaldata';
import { animalmanager } from '#growth/beasts/animalmanager';
import { isCanActive, isCanLevel, isCanSoul, isCanUpStar } from '#growth/beasts/nextstep';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

const beasts = animalmanager.instance;
const rewards = vi.fn();

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, { showGetRewardTip: rewards });
});
beforeEach(() => client.enter());

const grown = () => client.grow(60, 30);
const power = () => petmanager.instance.getTeamFightPoint();
const places = () => [1, 2].map((pos) => beasts.getPosAnimal(pos)?.baseID);

test('what a beast gives: its level, the raises of its soul, its stars', () => {
  const beast = new animaldata(101);
  expect([beast.power, beast.isActive, beast.starMaxLv]).toEqual([0, false, 30]);
  beast.setData({ ID: 101, level: 5, soulLevel: 3, star: 2, elements: [2, 0, 0, 0, 1], pos: 0 });
  expect(beast.levelAttr.ATTR_1).toBe(1800 + 4 * 285);
  expect(beast.soulAttr).toMatchObject({ ATTR_1: 1216, ATTR_2: 45, ATTR_1009: 30, ATTR_3: 15, ATTR_1008: 17 });
  expect([beast.attr.ATTR_1, beast.starMaxLv]).toEqual([2940 + 1216 + 2 * 60 * 80, 70]);
  // Servers may name any stage.
  const soul = (soulLevel: number) => {
    beast.setData({ ...beast.getData(), soulLevel });
    return beast.soulAttr;
  };
  expect(soul(1e15)).toEqual(soul(1000));
});

test('one catch a week is free, cages pay for the others, and thirty bring the promised beast', async () => {
  expect(await client.ask(() => Server.Animal.catch(1))).toEqual([text(203019)]);
  await client.give(EXPERIENCE, 60_000);
  await client.give(BEAST_CAGE, 28 - countOf(BEAST_CAGE));
  await client.ask(() => Server.Animal.catch(1));
  expect([countOf(BEAST_CAGE), beasts.getCatchTimes(), beasts.isFreeCatch()]).toEqual([28, 1, false]);
  await client.pass(7 * DAY);
  expect(beasts.isFreeCatch()).toBe(true);
  await client.ask(() => [10, 10, 1, 1].map((times) => Server.Animal.catch(times)));
  expect([countOf(BEAST_CAGE), beasts.getCatchTimes()]).toEqual([7, 23]);
  expect(await client.ask(() => Server.Animal.catch(10))).toEqual([text(400530)]);

  const pieces = countOf(45101);
  await client.ask(() => [1, 1, 1, 1, 1, 1, 1].map((times) => Server.Animal.catch(times)));
  expect(countOf(45101)).toBeGreaterThanOrEqual(pieces + 30);
  // The client asks for the notices when it hears of a catch.
  await client.ask(() => {});
  expect(beasts.catchNotice.map(({ itemID }) => itemID)).toContain(45101);
  const [beast, before] = [beasts.getAnimalById(101)!, power()];
  expect(isCanActive(beast)).toBe(true);
  await client.ask(() => Server.Animal.active(101));
  expect([beast.level, power() - before, beasts.isCanEquioAnimal(1)]).toEqual([1, 1800, true]);
});

test('levels, soul and stars take their price, up to the limits', async () => {
  await grown();
  const beast = beasts.animalList.find((one) => one.isActive)!;
  const { level, star, soulLevel, starMaxLv } = beast;
  expect([isCanLevel(beast), isCanSoul(beast), isCanUpStar(beast)]).toEqual([true, true, true]);
  await client.ask(() => Server.Animal.upgrade(beast.baseID));
  await client.ask(() => Server.Animal.soul(beast.baseID, 5));
  expect([beast.level, beast.soulLevelPoint]).toEqual([level + 1, [3, 2, 1, 0, 1]]);
  await client.ask(() => Server.Animal.onekeySoul(beast.baseID));
  expect([beast.soulLevel, beast.soulLevelPoint]).toEqual([soulLevel + 1, [0, 0, 0, 0, 0]]);

  await client.ask(() => Array.from({ length: starMaxLv - level }, () => Server.Animal.upgrade(beast.baseID)));
  expect([beast.level, isCanLevel(beast)]).toEqual([starMaxLv, false]);
  const pieces = beast.picesNum;
  await client.ask(() => Server.Animal.star(beast.baseID));
  expect([beast.star, beast.starMaxLv > starMaxLv, pieces - beast.picesNum]).toEqual([star + 1, true, 60]);
  expect([isCanUpStar(beast), await client.ask(() => Server.Animal.star(beast.baseID))]).toEqual([
    false,
    [text(400530)],
  ]);
});

test('two places in battle: a beast takes another one’s, and none stands on both', async () => {
  await grown();
  const [left, right] = places() as number[];
  const other = beasts.animalList.find((beast) => beast.isActive && !beast.pos)!.baseID;
  await client.ask(() => Server.Animal.formation(other, 2));
  expect([places(), beasts.getAnimalById(right)?.pos]).toEqual([[left, other], 0]);
  await client.ask(() => Server.Animal.formation(left, 2));
  expect([places(), beasts.isCanEquioAnimal(1)]).toEqual([[undefined, left], true]);
  const move = (id: number, pos: number) => ({ [id]: { ...beasts.getAnimalById(id)!.getData(), pos } });
  beasts.updateAnimalDB({ ...move(left, 1), ...move(other, 2) });
  expect(places()).toEqual([left, other]);
  beasts.updateAnimalDB({ 999: { ...beasts.getAnimalById(left)!.getData(), ID: 999 } });
  expect(places()).toEqual([left, other]);
  beasts.updateAnimalDB(move(right, 1));
  expect([places(), beasts.getAnimalById(left)?.pos]).toEqual([[right, other], 0]);
  await client.ask(() => Server.Animal.downformation(other, 0));
  expect(places()).toEqual([right, undefined]);

  await client.enter('somebodyelse');
  expect([places(), beasts.animalList.filter((beast) => beast.isActive)]).toEqual([[undefined, undefined], []]);
});
