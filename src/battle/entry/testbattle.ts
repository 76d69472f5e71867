import { gathermanager } from '#battle/entry/gathermanager';
import { showScene } from '#engine/testing';
import '#battle/mainline/messages';
import '#battle/mainline/register';
import '#battle/result/messages';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { startPlayer, type TestClient } from '#channel/testclient';
import { loadsSettled } from '#engine/bundle';
import { play } from '#engine/engine';
import '#growth/instruments/register';
import { features } from '#main/features';
import { tipLayers } from '#ui/popups/tiphost';
import { scenemanager } from '#ui/views/scenemanager';

// For tests: battles against the real stand-in servers, with the popups that they open.

/** `level`, `stage`: how far he has come. */
export async function startFighter(name: string, level = 0, stage = 0): Promise<TestClient> {
  const client = await startPlayer(name, level, stage);
  client.openPopups();
  return client;
}

/** Begins the first stage, in a scene that has only popups. */
export async function startBattle(client: TestClient): Promise<gathercontrol> {
  showScene(tipLayers());
  // The player has left the battle before this one.
  scenemanager.instance.reset();
  return battleAfter(client, () => client.ask(() => features.startStage(1)));
}

/** Begins the battle that `act` leads to. */
export async function battleAfter(client: TestClient, act: () => unknown): Promise<gathercontrol> {
  const last = gathermanager.instance.battle;
  await act();
  await client.until(() => gathermanager.instance.battle !== last);
  await loadsSettled();
  const battle = gathermanager.instance.battle!;
  battle.start();
  return battle;
}

/** Plays so many seconds, and waits for what they load. */
export async function wait(seconds: number): Promise<void> {
  for (let left = seconds; left > 0; left -= 0.25) {
    play(Math.min(left, 0.25));
    await loadsSettled();
  }
}

/** The same, but answers of the servers arrive, too. */
export async function waitOnline(client: TestClient, seconds: number): Promise<void> {
  for (let left = seconds; left > 0; left -= 0.5) {
    await wait(0.5);
    await client.ask(() => {});
  }
}
