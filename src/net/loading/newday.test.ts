import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { EXPERIENCE } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';

const client = await startPlayer('owl');

test('what is open is drawn anew when a day begins and with a new level, and once only', async () => {
  let drawn = 0;
  eventmanager.getInstance().on(UI_EVT.RECORDS_RENEWED, () => drawn++, {});
  const pass = async (seconds: number) => {
    await client.pass(seconds);
    await client.settle(1);
    return drawn;
  };
  expect(await pass(DAY)).toBe(1);
  // Answers to requests of the screens don't cause another redraw.
  await client.ask(() => Server.Player.getArenaInfo());
  expect(await pass(0)).toBe(1);
  const level = playerdata.instance.getLevel();
  await client.give(EXPERIENCE, 1000);
  expect([playerdata.instance.getLevel() > level, await pass(0)]).toEqual([true, 2]);
  await client.give(EXPERIENCE);
  expect(await pass(0)).toBe(2);
});
