import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { ask } from '#data/ask';
import { GOLD, SOUL_EXPERIENCE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';

const artifacts = artifactmanager.instance;
const HERO = 1;

const client = await startPlayer('lin');

const ids = () => artifacts.getArtifactList().map((one) => one.getID());

test('a hero wears one of each type, and an artifact grows for gold and experience', async () => {
  // Two blades of suit 1, qualities 3 and 6, and a shield.
  for (const id of [90101, 90107, 90102]) await client.give(id, 1);
  expect(ids()).toEqual([2, 1, 3]);
  expect(await client.ask(() => Server.Artifact.useArtifact(HERO, 1))).toEqual([text(204065)]);
  await client.ask(() => [2, 3].map((id) => Server.Artifact.useArtifact(HERO, id)));
  const worn = artifacts.getArtifactByPetID(HERO);
  expect([worn.count, worn.data.map((one) => one?.getID())]).toEqual([2, [undefined, 2, 3]]);
  expect(artifacts.getNorArtifactList().map((one) => one.getID())).toEqual([1]);
  expect(artifacts.getArtifactBySlot(1)).toEqual(worn);

  const blade = artifacts.getMyArtifactByTypeID(2)!;
  const { mainAttr } = blade.getAttr();
  expect(await client.ask(() => Server.Artifact.enhance(2))).toEqual([text(400530)]);
  await client.give(SOUL_EXPERIENCE, 100_000);
  await client.give(GOLD, 1_000_000);
  await client.ask(() => Array.from({ length: 4 }, () => Server.Artifact.enhance(2)));
  expect([blade.getEnhance(), countOf(SOUL_EXPERIENCE)]).toEqual([5, 100_000 - 600 * (2 + 3 + 4 + 5)]);
  const row = clientdb.instance.find('artifacteffect', { effectType: mainAttr!.type, sort: mainAttr!.sort })!;
  expect(blade.getAttr().mainAttr!.value).toBeCloseTo(row.effectNum6 + 4 * row.effectGrow6);
  expect(Object.keys(blade.getAttr())).toEqual(['mainAttr', 'minorAttr1']);
});

test('free artifacts and stones become experience; worn and locked ones stay', async () => {
  const before = countOf(SOUL_EXPERIENCE);
  await client.ask(() => Server.Artifact.lock([1]));
  for (const id of ['1', '2']) {
    expect(await client.ask(() => Server.Artifact.decompose([id]))).toEqual([text(108005)]);
  }
  await client.ask(() => Server.Artifact.lock([1]));
  await client.give(48602, 3);
  await client.ask(() => Server.Artifact.decompose(['1', '48602']));
  expect([countOf(SOUL_EXPERIENCE) - before, countOf(48602), ids()]).toEqual([750 + 1500, 0, [2, 3]]);
  await client.enter('mei');
  expect(artifacts.getArtifactList()).toEqual([]);
});

test('the expedition waits on the days of its groups, and when a guard has come to its end', () => {
  const wednesday = Date.parse('2024-03-06T12:00+08:00') / 1000;
  const { roleVo, serverTime } = ask;
  Object.assign(ask, { roleVo: () => ({ level: 70 }), serverTime: () => wednesday });
  const waits = (groups: object) => {
    artifacts.setArtifactCopyDB({ ...groups });
    return artifacts.isCopyRedPoint();
  };
  expect([waits({}), waits({ 1: {} }), waits({ 2: {} }), waits({ 2: { mapID: 220 } })]).toEqual([
    false,
    false,
    true,
    false,
  ]);
  // The next stage needs a higher level.
  expect(waits({ 2: { mapID: 210 } })).toBe(false);
  const guard = (seconds: number) => ({
    1: { guardID: 101, guardTime: wednesday - seconds, guardNum: 2, guardData: [4, 7] },
  });
  expect([waits(guard(28_799)), waits(guard(28_800)), waits({ 1: { guardID: 101 } })]).toEqual([false, true, false]);
  artifacts.setArtifactCopyDB(guard(0));
  expect([artifacts.getExploredPetIDs(), artifacts.getExploreCount(1), artifacts.getExploreCount(2)]).toEqual([
    [4, 7],
    { count: 1, maxCount: 3 },
    { count: 3, maxCount: 3 },
  ]);
  expect([artifacts.getMapData(1)?.id, artifacts.getMapData(1, 121), artifacts.getMapDataByDiffID(2, 20)?.id]).toEqual([
    101,
    null,
    220,
  ]);
  Object.assign(ask, { roleVo, serverTime });
});
