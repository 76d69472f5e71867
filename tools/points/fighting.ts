import { ownHero } from '#battle/entry/planbattle';
import { levelmanager } from '#battle/mainline/levelmanager';
import { arsenal } from '#battle/picks/arsenal';
import { type Played, playStage } from '#battle/pilot/playstage';
import type { TestClient } from '#channel/testclient';
import { Server } from '#net/link/csdefmanager';

/** Fights for a stage with all that the player has by now. */
export async function fight(client: TestClient, stage: number): Promise<Played> {
  const played = await playStage(stage, ownHero(), arsenal.instruments!, Math.random);
  const { isWon, seconds, kills } = played;
  const progress = Math.min(10_000, Math.ceil((10_000 * seconds) / levelmanager.instance.getMapCfgData(stage)!.time));
  await client.ask(() => Server.MainLine.callStart(stage));
  client.servers.control.playOn(seconds);
  await client.ask(() => Server.MainLine.callSettlement(stage, progress, Number(isWon), kills));
  return played;
}
