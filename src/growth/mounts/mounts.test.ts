import { beforeEach, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { MOUNT_EXPERIENCE } from '#data/goods';
import { text } from '#data/text';
import { mountsmanager } from '#growth/mounts/mountsmanager';
import { wingmanager } from '#growth/mounts/wingmanager';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';

const mounts = mountsmanager.instance;
const wings = wingmanager.instance;

const client = await startClient();
beforeEach(() => client.enter());

const points = () => [0, 1, 2, 3, 4].map((i) => mounts.getLevelByPoindIdx(i));
const power = () => petmanager.instance.getTeamFightPoint();

test('a mount speeds the hero up from its first day on, and nothing before', async () => {
  expect([mounts.getLevel(), points()[4], mounts.getAttr().ATTR_1031]).toEqual([1, 1000, 0]);
  expect(await client.ask(() => Server.Mounts.upgrade())).toEqual([text(203019)]);
  await client.ask(() => client.servers.control.push(client.player, 'Player', 'onUpdateRoleDB', { level: 30 }));
  expect(mounts.getAttr()).toMatchObject({ ATTR_1: 0, ATTR_1031: 500 });
  expect([wings.getAttr().ATTR_1034, mounts.getMaxLevel(), mounts.isCanLevel()]).toEqual([0, 60, false]);
});

test('levels rise to twice the player’s, points as far as the weakest lets the first', async () => {
  await client.grow(60, 30);
  const [level, before, left] = [mounts.getLevel(), power(), countOf(MOUNT_EXPERIENCE)];
  expect([mounts.isCanLevel(), mounts.isCanTrainPoint()]).toEqual([true, true]);
  await client.ask(() => Server.Mounts.upgrade());
  expect([mounts.getLevel(), left - countOf(MOUNT_EXPERIENCE)]).toEqual([level + 1, 1000 + 500 * (level - 1)]);
  expect(power()).toBeGreaterThan(before);
  await client.ask(() => Array.from({ length: 119 - level }, () => Server.Mounts.upgrade()));
  expect([mounts.getLevel(), mounts.isCanLevel()]).toEqual([120, false]);
  expect(await client.ask(() => Server.Mounts.upgrade())).toEqual([text(108005)]);

  expect([points(), mounts.getMaxLevelByPoindIdx(0)]).toEqual([[1020, 1022, 1022, 1022, 1022], 22]);
  await client.ask(() => [1, 1, 5].map((point) => Server.Mounts.insight(point)));
  expect(await client.ask(() => Server.Mounts.insight(1))).toEqual([text(108005)]);
  expect(points()).toEqual([1022, 1022, 1022, 1022, 1023]);
  expect(mounts.getPointAttrByLevel(4, 1023)).toEqual({ 1009: 12 * 23 });

  const cooldown = wings.getAttr().ATTR_1034;
  await client.ask(() => [2, 3, 4, 5, 1].map((point) => Server.Wing.insight(point)));
  expect([wings.getLevelByPoindIdx(0), wings.getAttr().ATTR_1034 > cooldown]).toEqual([1001, true]);
  await client.ask(() => Server.Wing.upgrade());
  expect(wings.getLevel()).toBe(51);

  await client.enter('somebodyelse');
  expect([mounts.getLevel(), wings.getLevel(), points()[0]]).toEqual([1, 1, 1000]);
});

test('a top point has no next level; what a push leaves out stands at its start', () => {
  mounts.setDB({ level: 9, pointList: [0, 1012, 1100] });
  expect([points(), mounts.getNextLevelByPoindIdx(2)]).toEqual([[1000, 1012, 1100, 1000, 1000], -1]);
  mounts.setDB({});
  expect([mounts.getLevel(), points()[1]]).toEqual([1, 1000]);
});
