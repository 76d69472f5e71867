import { beforeAll, expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { SEX_TYPE } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { BREAK_PILL, CULTIVATION } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { realmStage } from '#heroes/hero/nextstep';
import type { petdata } from '#heroes/hero/petdata';
import { growthMaps } from '#heroes/hero/petgrowth';
import { petmanager } from '#heroes/hero/petmanager';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { Growth } from '#net/link/protocol';

const heroes = petmanager.instance;
let hero: petdata;

const client = await startPlayer('lin');
beforeAll(async () => {
  hero = heroes.getOnePosPet()!;
});

const give = (id: number, count: number) => client.servers.control.give('lin', id, count);
const ofItem = (id: number) => clientdb.instance.getDataByID(id)?.getCount();

test('the realm grows by steps, breakthroughs and a tribulation, each paid from the tables', async () => {
  const power = heroes.getTeamFightPoint();
  const before = ofItem(CULTIVATION)!;
  await client.ask(() => Server.Pet.upgrade(hero.getID(), 10));
  expect([hero.getLevel(), hero.curTimes, realmStage(hero)]).toEqual([3, 16, 'break']);
  const [row] = clientdb.instance.rows('petlv').slice(2);
  expect(ofItem(CULTIVATION)).toBe(before - row.costNum1);
  expect(heroes.getTeamFightPoint()).toBeGreaterThan(power);

  expect(await client.ask(() => Server.Pet.upgrade(hero.getID(), 1))).toEqual([text(108005)]);
  const breakAll = () => client.ask(() => Array.from({ length: 8 }, () => Server.Pet.break(hero.getID())));
  const pills = ofItem(BREAK_PILL)!;
  await breakAll();
  expect([hero.breakLv, realmStage(hero), ofItem(BREAK_PILL)]).toEqual([8, 'through', pills - 8]);
  await client.ask(() => Server.Pet.through(hero.getID(), []));
  expect([hero.throughLv, hero.getLevel(), hero.curTimes]).toEqual([1, 4, 0]);
});

test('a full set of soul jades calls a companion; he stands behind the hero, and calls nobody else', async () => {
  const names = () => heroes.getHeroes().map((one) => one.getBase().ID);
  give(47001, 45);
  give(47005, 39);
  await client.ask(() => Server.Pet.summon(47001));
  expect([names(), ofItem(47001)]).toEqual([[10001, 10031], 25]);
  await client.ask(() => Server.Pet.allSummon());
  expect([names(), ofItem(47001), ofItem(47005)]).toEqual([[10001, 10031, 10031], 5, 39]);
  for (const jade of [47005, 47001, 0, BREAK_PILL]) await client.ask(() => Server.Pet.summon(jade));
  expect([names().length, heroes.getOnePosPet()]).toEqual([3, hero]);
});

test.each([
  ['onAwake', NET_EVT.PET_AWAKE],
  ['onSummon', NET_EVT.PET_SUMMON],
  ['onAllSummon', NET_EVT.PET_ALLSUMMON],
] as const)('the screens hear of %s, also when the servers name no goods', async (message, event) => {
  const heard = vi.fn();
  eventmanager.getInstance().on(event, heard, client);
  await client.ask(() => client.servers.control.push('lin', 'Pet', message, {}));
  expect(heard).toHaveBeenCalledOnce();
});

test('an absurd level from the servers freezes nothing: the hero is as strong as the table’s last row makes him', () => {
  const sums = (level: number) => {
    const growth = { level, breakLv: level, throughLv: level, curpercent: 0, body: { bodyId: level, point: {} } };
    return Object.values(growthMaps).map((sum) => sum(growth as unknown as Growth));
  };
  expect(sums(1e15)).toEqual(sums(10_000));
});

test('the protagonist has the face of the player', () => {
  const face = () => hero.getBase().code1;
  const sex = vi.spyOn(playerdata.instance, 'getSex').mockReturnValue(SEX_TYPE.GIRL);
  const girl = face();
  sex.mockRestore();
  expect([girl, face()]).toEqual(['hero-girl', 'hero-boy']);
});
