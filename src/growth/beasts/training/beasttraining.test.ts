import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import type { animaldata } from '#growth/beasts/animaldata';
import { animalmanager } from '#growth/beasts/animalmanager';
import { animalstrainview } from '#growth/beasts/training/animalstrainview';
import view from '#growth/beasts/training/animalstrainview.prefab';
import { Server } from '#net/link/csdefmanager';
import { obtainmanager } from '#ui/obtain/obtainmanager';

const beasts = animalmanager.instance;
const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
const [LEVEL, SOUL, STAR] = [0, 1, 2];
const METAL = 40211;

const client = await startClient();
beforeEach(async () => {
  await client.enter();
  await client.grow(60, 30);
  ways.mockClear();
});

async function open(beast: animaldata, pageIdx = LEVEL): Promise<void> {
  beasts.selAnimal = beast;
  const root = instantiate(view);
  showScene(root);
  root.getComponent(animalstrainview)!.receive({ pageIdx });
  await client.settle(0.1);
}
const tabs = () =>
  find('tabs_pages/content')!
    .children.filter(({ active }) => active)
    .map((tab) => textOf('text', tab));

test('pieces become a beast, whose pages then open; there is no page for skins', async () => {
  const beast = beasts.animalList.find((one) => !one.isActive)!;
  await open(beast);
  expect([tabs(), textOf('text_power')]).toEqual([['激活'], '0']);
  const left = beast.picesNum - 30;
  await client.believe(beast.picesId, 29);
  await client.tap('btn_step');
  expect([beast.isActive, ways.mock.calls]).toEqual([false, [[beast.picesId]]]);
  await client.believe(beast.picesId, 30);
  await client.tap('btn_step', 'btn_step');
  expect([beast.level, beast.picesNum, tabs()]).toEqual([1, left, ['升级', '注灵', '升星']]);
  await client.settle();
  expect(textOf('txt_lv')).toBe('1/30');
});

test('a level costs two things, and ends at the limit of the star', async () => {
  const beast = beasts.animalList.find((one) => one.isActive)!;
  await open(beast);
  const { level, starMaxLv } = beast;
  client.servers.control.refuseNext('Animal', 'upgrade', 'insufficient_conditions');
  expect(await client.tap('btn_step')).toHaveLength(1);
  await client.tap('btn_step');
  expect([beast.level, textOf('txt_lv')]).toEqual([level + 1, `${level + 1}/${starMaxLv}`]);
  await client.ask(() => Array.from({ length: starMaxLv - level - 2 }, () => Server.Animal.upgrade(beast.baseID)));
  await client.tap('btn_step');
  expect([beast.level, find('btn_step'), !!find('node_max')]).toEqual([starMaxLv, undefined, true]);
});

test('stones fill the chosen element; all at once needs a stone more than one raise', async () => {
  const beast = beasts.animalList.find((one) => one.isActive)!;
  await open(beast, SOUL);
  const { CostNum1: need, times } = clientdb.instance.getAnlSoulById(beast.baseID, beast.soulLevel)!;
  const shown = () => textOf('text_next', find('node_attr')!.children[0]);
  const now = beast.soulAttr[`ATTR_1`];
  for (const id of [1, 2, 3, 4].map((point) => METAL + point)) await client.believe(id, need);
  await client.believe(METAL, 2 * need);
  play(0.1);
  const { effectValue1 } = clientdb.instance.getAnlSoulById(beast.baseID, beast.soulLevel)!;
  expect(shown()).toBe(String(now + 2 * effectValue1));
  await client.believe(METAL, need);
  await client.tap('btn_onekey');
  expect([beast.soulLevelPoint, ways.mock.calls]).toEqual([[3, 2, 1, 0, 0], [[METAL]]]);
  await client.tap('btn_upsoul');
  expect(beast.soulLevelPoint[0]).toBe(4);
  await client.ask(() => Array.from({ length: times - 4 }, () => Server.Animal.soul(beast.baseID, 1)));
  play(0.1);
  press('txt_attr', find('node_points')!.children[0]);
  expect(await client.tap('btn_upsoul')).toEqual(['该属性已注满']);
});

test('a star costs pieces, and lifts the skill and the highest level', async () => {
  const beast = beasts.animalList.find((one) => one.isActive)!;
  await open(beast, STAR);
  const { star, starMaxLv, picesNum } = beast;
  await client.believe(beast.picesId, 59);
  await client.tap('btn_step');
  await client.believe(beast.picesId, 60);
  await client.tap('btn_step');
  expect([beast.star, ways.mock.calls.length, picesNum - beast.picesNum]).toEqual([star + 1, 1, 60]);
  expect(beast.starMaxLv).toBeGreaterThan(starMaxLv);
});
