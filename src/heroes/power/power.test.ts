import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { owned } from '#data/records/owned';
import { ownedrecord } from '#data/records/ownedrecord';
import { endRole } from '#data/records/roleend';
import { petmanager } from '#heroes/hero/petmanager';
import '#heroes/hero/register';
import { initAttr } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { Server } from '#net/link/csdefmanager';
import type { PetRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const heroes = petmanager.instance;
const power = petcalculatemanager.instance;
const shown = vi.fn();
const reported = vi.fn();

const body = { bodyId: 1, point: {}, willPower: 0, curpercent: 0 };
const record = (growth: object) => ({ id: 10001, level: 1, body, ...growth }) as PetRecord;

beforeAll(async () => {
  await loadGame();
  Object.assign(tipsmanager.instance, { showAttrChangeTip: shown });
  Object.assign(Server, { Player: { tellPower: reported } });
});
beforeEach(() => {
  endRole();
  shown.mockClear();
});

test.each([
  [{}, 0],
  [{ 2: 100 }, 2600],
  [{ 2: 100, 1003: 1000 }, 2886],
  [{ 1: 1000, 1008: 10, 3: 20 }, 2650],
])('attributes %j are worth %i', (attributes, points) => {
  expect(power.getFightPointByAttr(initAttr(attributes))).toBe(points);
});

test('realm steps, breakthroughs and tribulations add up, rates raise the sum', () => {
  heroes.setPetDB({ 3: record({ level: 2, curpercent: 5, throughLv: 1 }) });
  const hero = heroes.getOnePosPet()!;
  expect(hero.grown.praseLvAttr).toEqual(initAttr({ 1: 1280, 2: 15 }));
  const sum = { ATTR_1: Math.floor(1280 * 1.0046), ATTR_2: 15, ATTR_101: 46, ATTR_1030: 220 };
  expect(hero.getSumAttr()).toMatchObject(sum);
});

test('the sum is counted once a change, and only what depends on the change', () => {
  const [wings, fur] = [new ownedrecord(() => ({ speed: 0 })), new owned<number>((value) => value)];
  const counts = { wings: 0, fur: 0 };
  power.addSource(() => {
    counts.wings++;
    return initAttr({ 1031: wings.fields.speed });
  });
  power.addSource(() => {
    counts.fur++;
    return initAttr({ 2: fur.all.length });
  });
  heroes.setPetDB({ 3: record({}) });
  const speed = () => heroes.getOnePosPet()?.getSumOnceAttr(1030);
  expect([speed(), speed(), heroes.getTeamFightPoint(), counts]).toEqual([220, 220, 0, { wings: 1, fur: 1 }]);
  wings.update({ speed: 500 });
  expect([speed(), heroes.getTeamFightPoint(), counts]).toEqual([231, 0, { wings: 2, fur: 1 }]);
  fur.set({ 7: 1, 9: 1 });
  expect([heroes.getTeamFightPoint(), counts]).toEqual([52, { wings: 2, fur: 2 }]);
  endRole();
  expect([wings.fields, fur.all]).toEqual([{ speed: 0 }, []]);
});

test('the first hero stays the protagonist, and updates reach the same record', () => {
  heroes.setPetDB({ 12: record({}), 3: record({ formation: 1 }), 7: record({ id: 0 }) });
  const hero = heroes.getOnePosPet();
  expect(hero?.getID()).toBe(3);
  heroes.updatePet({ 2: record({}) });
  heroes.updatePet({ 3: record({ curpercent: 2, formation: 1 }) });
  expect([heroes.getOnePosPet(), heroes.getPetBySvrID(7)]).toEqual([hero, undefined]);
  expect(heroes.getPetInfo()).toMatchObject({ 3: { curpercent: 2 } });

  // After a reconnect all records come again.
  const [left] = [heroes.getPetBySvrID(12)];
  heroes.setPetDB({ 3: record({ curpercent: 4 }) });
  expect([heroes.getOnePosPet() === hero, hero?.curTimes, heroes.getPetBySvrID(12)]).toEqual([true, 4, undefined]);
  endRole();
  heroes.setPetDB({ 3: record({}), 12: record({}) });
  expect([heroes.getOnePosPet() === hero, heroes.getPetBySvrID(12) === left]).toEqual([false, false]);
});

test('a change of power shows once; a silent look only takes note', () => {
  const told = vi.fn();
  eventmanager.getInstance().on(UI_EVT.PLAYER_UPDATE_MSG, told, told);
  heroes.setPetDB({ 3: record({ curpercent: 1 }) });
  power.checkAttrTip(true);
  heroes.updatePet({ 3: record({ curpercent: 3 }) });
  expect([heroes.getTeamFightPoint(), shown.mock.calls.length]).toEqual([240, 0]);
  power.checkAttrTip();
  power.checkAttrTip();
  expect(shown.mock.calls).toEqual([[{ title: '战力', oldValue: 80, value: 240, addValue: 160 }, []]]);
  expect(told).toHaveBeenCalledTimes(1);
  expect(reported.mock.calls.map(([value]) => value)).toEqual([80, 240]);
  expect(reported.mock.lastCall![1]).toEqual({ 1: 240, 1030: 220 });
  // A change that no request has asked for shows, too.
  heroes.updatePet({ 3: record({ curpercent: 4 }) });
  eventmanager.getInstance().emit(UI_EVT.RECORDS_TOLD);
  expect(shown.mock.calls.slice(1)).toEqual([[expect.objectContaining({ oldValue: 240, value: 320 }), []]]);
});
