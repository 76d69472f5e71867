import { beforeAll, expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { text } from '#data/text';
import { engine, play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { find, middle, press, showScene, tap } from '#engine/testing';
import type { layer_compose_stone } from '#equipment/compose/layer_compose_stone';
import page from '#equipment/compose/layer_compose_stone.prefab';
import { holymanager } from '#equipment/gems/holymanager';
import { c_icon } from '#ui/icons/c_icon';
import { basepagecontent } from '#ui/views/basepagecontent';

const [LIFE_1, LIFE_2, LIFE_TOP] = [61001, 61002, 61021];
const gems = holymanager.instance;
const free = (kind: number) => gems.getUnHolyListByBaseID(kind).length;

let shown: layer_compose_stone;
const client = await startPlayer('lin');
beforeAll(async () => {
  for (const [kind, count] of [
    [LIFE_1, 4],
    [LIFE_TOP, 1],
  ]) {
    await client.give(kind, count);
  }
  showScene(instantiate(page));
  shown = engine.scene!.find('layer_compose_stone')!.getComponent(basepagecontent) as layer_compose_stone;
  shown.updatePage();
  play(0.1);
});

function* icons(node: Node): Generator<c_icon> {
  const icon = node.getComponent(c_icon);
  if (icon) yield icon;
  for (const child of node.children) yield* icons(child);
}
/** Touches a kind of gem in the list. */
function choose(kind: number): void {
  const icon = [...icons(find('lv_gems')!)].find((one) => one.getData()?.getBase().ID === kind)!;
  const { x, y } = middle(icon.node);
  tap(x, y);
  play(0.1);
}
const compose = () =>
  client.ask(() => {
    press('btn_confirm');
    press('btn_confirm');
    play(0.7);
  });

test('gems of one kind become one of the next, once for two quick taps', async () => {
  choose(LIFE_TOP);
  expect([find('btn_confirm'), client.says.pop()]).toEqual([undefined, text(411206)]);
  choose(LIFE_1);
  choose(LIFE_1);
  expect(await compose()).toContain(text(411211));
  choose(LIFE_1);
  choose(LIFE_1);
  expect(client.says.pop()).toBe(text(411207));
  expect(await compose()).toEqual(['合成成功']);
  expect([free(LIFE_1), free(LIFE_2), find('btn_confirm')]).toEqual([1, 1, undefined]);
});

test('after a refusal the page goes on', async () => {
  await client.give(LIFE_1, 2);
  play(0.1);
  for (let i = 0; i < 3; i++) choose(LIFE_1);
  client.servers.control.refuseNext('Holy', 'merge', 'holy_sale_use');
  await compose();
  expect(free(LIFE_1)).toBe(3);
  expect(await compose()).toEqual(['合成成功']);
});
