import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { CULTIVATION } from '#data/goods';
import { Server } from '#net/link/csdefmanager';
import { insist } from '#net/link/insist';
import { kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';
import { countOf } from '#ui/icons/recordof';

const client = await startPlayer('lin', 20, 5);

test('what was won without a link is claimed before the next battle begins, however quickly it is pressed', async () => {
  await client.ask(() => Server.MainLine.callStart(1));
  client.servers.control.playOn(90);
  client.servers.control.dropLinks();
  await client.until(() => socketmanager.instance.netStatus !== kSocketNetStatusOk);
  const before = countOf(CULTIVATION);
  expect(insist('MainLine', 'callSettlement', 1, 9000, 1, 99)).toBe(false);
  const press = () => queueMicrotask(() => Server.MainLine.callStart(2));
  eventmanager.getInstance().on(UI_EVT.LOAD_ENTER_GAME, press, client);
  await client.until(() => socketmanager.instance.netStatus === kSocketNetStatusOk);
  expect(await client.ask(() => {})).toEqual([]);
  expect(countOf(CULTIVATION)).toBeGreaterThan(before);
});
