import { loadsSettled } from '#engine/bundle';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import '#startup/bundles';
import { resmanager } from '#startup/resmanager';

/**
 * For tests of screens without servers: returns a list that gets every request, as `['Equip.enhance', 1]`. The test
 * itself passes the server's messages to the listeners.
 */
export async function recordRequests(): Promise<unknown[][]> {
  const asked: unknown[][] = [];
  resmanager.instance.loadBundle('res', () => resmanager.instance.loadResourceAll('TextAsset', 'protocol'));
  await loadsSettled();
  csdefmanager.instance.loadData();
  for (const [module, senders] of Object.entries(Server)) {
    for (const request of Object.keys(senders)) {
      Object.assign(senders, { [request]: (...values: unknown[]) => asked.push([`${module}.${request}`, ...values]) });
    }
  }
  return asked;
}
