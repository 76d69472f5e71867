import { afterAll, beforeAll, expect, test } from 'vitest';
import { startClient, type TestClient } from '#channel/testclient';
import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DAY, timeOf } from '#data/tools/calendar';

let client: TestClient;
beforeAll(async () => {
  client = await startClient();
  await client.enter('owl');
});
afterAll(() => client.end());

test('what is open is drawn anew when a day begins, and not at every word later on', async () => {
  let drawn = 0;
  eventmanager.getInstance().on(UI_EVT.RECORDS_RENEWED, () => drawn++, {});
  const pass = async (seconds: number) => {
    await client.ask(() => client.servers.control.moveClock(seconds));
    await client.settle(1);
    return drawn;
  };
  expect(await pass(DAY)).toBeGreaterThan(0);
  // Two hours before midnight is no dawn, whenever the test runs.
  await pass(22 * 3600 - timeOf(ask.serverTime()));
  expect(await pass(0)).toBe(await pass(0));
});
