import { attributesAt, levelOf } from '#assets/res/config/balance/expected';
import { startPlayer, type TestClient } from '#channel/testclient';
import { features } from '#main/features';
import { PlainClient } from '#server/testclient';

/** Two players of the same level on the same servers. `rival` has no screens, and is `times` as strong as the other. */
export async function startRivals(level: number, times: number): Promise<{ client: TestClient; rival: PlainClient }> {
  const client = await startPlayer('lin', level, 30);
  await client.ask(() => features.markPower());
  const rival = await PlainClient.enter(client.servers, 'rival');
  client.servers.control.outfit('rival', level, 30);
  await rival.ask('Player', 'tellPower', 0, attributesAt(levelOf(times * features.fightPoint())));
  // The new level renews all screens.
  await client.settle();
  return { client, rival };
}
