import { beforeAll, expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { EXPERIENCE, SOUL_EXPERIENCE } from '#data/goods';
import { HOUR } from '#data/tools/calendar';
import { instantiate } from '#engine/prefab';
import { showScene } from '#engine/testing';
import { artifactmanager } from '#growth/souls/artifactmanager';
import view from '#modes/artifactcopy/artifactcopyview.prefab';
import { atHome } from '#modes/errands/people';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';

const [MONDAY, TUESDAY, WEDNESDAY, SUNDAY] = [1, 2, 3, 7];
const realms = artifactmanager.instance;
const battles = battlemanager.instance;

const client = await startPlayer('soulseeker', 90, 60);
beforeAll(async () => {
  // At this level several floors are open.
  await client.give(EXPERIENCE, 6e7);
  for (const id of [10039, 10040, 10041]) await client.give(id);
});

/** Fights for the next floor of a realm, for `seconds`. */
async function fight(group: number, seconds = 20) {
  const floor = realms.nextStage(group)!;
  showScene(instantiate(view), tipLayers());
  battles.battleStart(G_BATTLE_TYPE_TAB.BattleArtifact, floor);
  const battle = await client.until(() => battles.getBattleConfig());
  await client.pass(seconds);
  await client.ask(() => battles.onWin(battle));
  battles.leave();
  return { battle, floors: realms.nextStage(group)!.difficulty - floor.difficulty };
}

test('a floor is won against three waves, and its war soul is there to be worn', async () => {
  await client.goOn(10, MONDAY);
  const souls = realms.getArtifactList().length;
  const { battle, floors } = await fight(1);
  expect([battle.fought.won, battle.enemyFightList.map((team) => team.length), floors]).toEqual([true, [3, 4, 1], 1]);
  expect(realms.getArtifactList()).toHaveLength(souls + 1);
});

test.each([
  ['on its day', 1, TUESDAY, 12, 20, 1],
  ['begun before midnight', 1, TUESDAY, 23.98, 90, 1],
  ['after the last of its days', 1, WEDNESDAY, 0.001, 20, 0],
  ['over the end of the week', 4, SUNDAY, 23.98, 90, 1],
  ['on the day after', 4, MONDAY, 0.001, 20, 0],
])('a victory counts %s', async (_, group, weekday, hour, seconds, floors) => {
  await client.goOn(hour, weekday);
  expect((await fight(group, seconds)).floors).toBe(floors);
});

test('three who are strong enough keep guard for eight hours, three times a day', async () => {
  await client.goOn(0, MONDAY);
  const floor = realms.clearedStage(1)!;
  const people = atHome();
  const [a, b, c] = people.filter(({ quality }) => quality >= 6).map(({ id }) => id);
  const plain = people.find(({ quality }) => quality < 6)!.id;
  const guard = (group: number, id: number, ...team: number[]) =>
    client.ask(() => Server.ArtifactCopy.guard(group, id, team));
  const refused = [
    await guard(1, floor.id, a, b),
    await guard(1, floor.id, a, b, plain),
    await guard(1, floor.id + 1, a, b, c),
    // Closed on Mondays.
    await guard(2, realms.clearedStage(2)!.id, a, b, c),
    await client.ask(() => Server.ArtifactCopy.reward(1)),
  ];
  for (const said of refused) expect(said).toHaveLength(1);

  const left = () => realms.getExploreCount(1).count;
  const found = async () => {
    const before = countOf(SOUL_EXPERIENCE);
    await client.ask(() => Server.ArtifactCopy.reward(1));
    return countOf(SOUL_EXPERIENCE) - before;
  };
  for (const next of [2, 1, 0]) {
    expect(await guard(1, floor.id, a, b, c)).toEqual(['已开始探索']);
    expect([left(), atHome().length]).toEqual([next, people.length - 3]);
    await client.pass(8 * HOUR - 60);
    expect(await found()).toBe(0);
    // The third watch ends on the next day, which brings new tries.
    await client.pass(60);
    expect([left(), atHome()]).toEqual([next || 3, people]);
    expect([await found(), await found()]).toEqual([200 + 50 * floor.difficulty, 0]);
  }
});
