import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { GOLD, SOUL_EXPERIENCE } from '#data/goods';
import { text } from '#data/text';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { artifactinfotip } from '#growth/souls/screens/artifactinfotip';
import card from '#growth/souls/screens/artifactinfotip.prefab';
import { artifactremove } from '#growth/souls/screens/artifactremove';
import remove from '#growth/souls/screens/artifactremove.prefab';
import { artifactuplvtip } from '#growth/souls/screens/artifactuplvtip';
import upgrade from '#growth/souls/screens/artifactuplvtip.prefab';
import { layer_artifact } from '#growth/souls/screens/layer_artifact';
import page from '#growth/souls/screens/layer_artifact.prefab';
import { petmanager } from '#heroes/hero/petmanager';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

const artifacts = artifactmanager.instance;
/** Of the first suit: a blade of quality 3, one of quality 6, and a shield. */
const [BLADE, BEST, SHIELD] = [90101, 90107, 90102];
const asked = vi.spyOn(tipsmanager.instance, 'showConfirm').mockImplementation(() => {});
let player = '';

const client = await startClient();
beforeEach(async (context) => {
  player = `soul${context.task.id}`.replace(/\W/g, '');
  await client.enter(player);
});

function show(prefab: Prefab) {
  const root = instantiate(prefab);
  showScene(root);
  return root;
}
const hero = () => petmanager.instance.getOnePosPet()!;
const worn = () => artifacts.getArtifactByPetID(hero().getID()).data.map((one) => one?.getBase().ID);

test('a place shows the suits, then what there is of one; a card puts it on in place of another', async () => {
  const souls = show(page).getComponent(layer_artifact)!;
  souls.updatePage(hero());
  expect([!!find('btn_copy'), !!find('node_worn')]).toEqual([true, false]);
  for (const id of [BLADE, BEST, SHIELD]) await client.give(id);
  souls.updatePage(hero());
  await client.tap('icon_1');
  press('text_name', find('lv_suit/content')!.children[1]);
  expect(client.says.at(-1)).toBe(text(204074, '武曲'));
  press('text_name', find('lv_suit/content')!.children[0]);
  await client.settle();
  expect(textOf('text_num')).toBe(`${text(204274)}2`);

  for (const id of [BLADE, BEST]) {
    const artifact = artifacts.getArtifactList().find((one) => one.getBase().ID === id)!;
    const tip = show(card).getComponent(artifactinfotip)!;
    tip.receive({ artifact, hero: hero() });
    expect(textOf('btn_use/text_btn')).toBe(text(id === BLADE ? 102027 : 101215));
    await client.tap('btn_use');
    expect([worn(), tip.valid]).toEqual([[undefined, id], false]);
  }
});

test('enhancing: what is short leads on, a refusal leaves the button alive, and an attribute opens', async () => {
  await client.give(BEST);
  const [soul] = artifacts.getArtifactList();
  show(upgrade).getComponent(artifactuplvtip)!.receive(soul.getID());
  await client.tap('btn_up');
  expect([soul.getEnhance(), asked.mock.calls.map(([, , question]) => question)]).toEqual([1, [text(105030)]]);
  await client.stock({ [GOLD]: 10_000_000, [SOUL_EXPERIENCE]: 600 * (2 + 3 + 4 + 5) });
  client.servers.control.refuseNext('Artifact', 'enhance', 'insufficient_conditions');
  await client.tap('btn_up');
  expect(soul.getEnhance()).toBe(1);
  for (let level = 2; level <= 5; level++) {
    await client.tap('btn_up');
    expect(soul.getEnhance()).toBe(level);
  }
  expect([countOf(SOUL_EXPERIENCE), client.says.at(-1)?.startsWith(text(204076))]).toEqual([0, true]);
});

test('what is locked stays when all the others come apart', async () => {
  for (const id of [BLADE, BEST, SHIELD]) await client.give(id);
  await client.give(48602, 3);
  const [best] = artifacts.getArtifactList();
  show(remove).getComponent(artifactremove)!.updatePage();
  await client.settle();
  await client.tapIn(find('lv_souls/content')!.children.at(-1)!, 'icon_soul');
  expect(textOf('node_card/text_name')).toBe(best.getBase().name);
  await client.tap('btn_lock');
  await client.tap('btn_comp');
  expect([best.isLocked, client.says.at(-1)]).toEqual([true, text(204096)]);
  await client.tap('btn_onekey');
  expect(textOf('text_getnum')).toBe('战魂经验: +3000');
  await client.tap('btn_comp');
  expect([countOf(SOUL_EXPERIENCE), countOf(48602), artifacts.getArtifactList()]).toEqual([3000, 0, [best]]);
});
