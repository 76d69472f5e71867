import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import hub from '#assets/res/prefab/activity/activityview';
import { activityview } from '#activity/hub/activityview';
import { startClient, type TestClient } from '#channel/testclient';
import { engine, play } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { find, press, textOf } from '#engine/testing';

let client: TestClient;
beforeAll(async () => {
  client = await startClient();
});
beforeEach(() => client.enter('lin'));
afterAll(() => client.end());

async function open(params = {}) {
  const root = instantiate(hub);
  root.getComponent(activityview)!.receive(params);
  engine.run(node('scene', { at: [360, 640] }, root));
  await client.ask(() => play(0.1));
  console.log('asked');
  await client.ask(() => {});
  console.log('asked2');
  play(0.1);
  console.log('played');
}

test('x', async () => {
  await open();
  console.log(textOf('text_time'));
});
