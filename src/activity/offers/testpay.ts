import type { TestClient } from '#channel/testclient';
import { playerdata } from '#main/player/playerdata';

/** For tests: buys diamonds for so many yuan. */
export async function pay(client: TestClient, yuan: number): Promise<void> {
  await client.ask(() => playerdata.instance.queryOrderID({ topupID: 4_100_000 + yuan }));
  const diamonds = playerdata.instance.getDiamond();
  client.press(0);
  await client.until(() => playerdata.instance.getDiamond() > diamonds);
  await client.ask(() => {});
}
