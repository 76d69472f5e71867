import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { BREAK_PILL, REMAINS } from '#data/goods';
import { play } from '#engine/engine';
import { instantiate, type Prefab } from '#engine/prefab';
import { allOf, find, press, showScene } from '#engine/testing';
import { type layer_equipremove, removecell } from '#equipment/altar/layer_equipremove';
import pieces from '#equipment/altar/layer_equipremove.prefab';
import type { otherremovetip } from '#equipment/altar/otherremovetip';
import others from '#equipment/altar/otherremovetip.prefab';
import { equipmanager } from '#equipment/gear/equipmanager';
import { itemmanager } from '#equipment/items/itemmanager';
import { basetip } from '#ui/popups/basetip';
import { basepagecontent } from '#ui/views/basepagecontent';

const equipment = equipmanager.instance;
const owned = (id: number) => itemmanager.instance.getItem(id).getCount();

const client = await startPlayer('lin', 60, 30);

function show(prefab: Prefab) {
  const root = instantiate(prefab);
  showScene(root);
  return root;
}

test('a piece that the hero would better wear is chosen by hand alone', () => {
  const worn = equipment.getEquipBySlotIdx(1)!;
  equipment.delEquip([worn.getID()]);
  (show(pieces).getComponent(basepagecontent) as layer_equipremove).updatePage();
  play(0.1);
  const cells = allOf(find('lv_pieces')!, removecell);
  const better = cells.filter((cell) => cell.node_better.active);
  expect([better.length > 0, better.some((cell) => cell.node_chosen.active)]).toEqual([true, false]);
  equipment.updateEquip({ [worn.getID()]: worn.getData() });
});

test('what the filters choose is broken down once, and the choice stays', async () => {
  const page = show(pieces).getComponent(basepagecontent) as layer_equipremove;
  page.updatePage();
  play(0.1);
  const low = equipment.getUnequippedAndUnlockList().filter((one) => one.equipGrade <= 6 && one.getQuality() === 1);
  const [before, bag] = [owned(REMAINS), equipment.getUnequippedList().length];
  expect(low.length).toBeGreaterThan(0);
  const due = low.reduce((sum, { resolveReturnItem: { baseReturn } }) => sum + baseReturn.need, 0);
  await client.ask(() => {
    press('btn_confirm');
    press('btn_confirm');
  });
  play(0.1);
  expect([owned(REMAINS), equipment.getUnequippedList().length]).toEqual([before + due, bag - low.length]);
  expect([page.choice_grade.chosen, find('btn_confirm')]).toEqual([6, undefined]);

  page.choice_quality.chosen = 0;
  page.choice_quality.changed();
  play(0.1);
  expect(find('btn_confirm')).toBeTruthy();
  page.choice_grade.chosen = 0;
  page.choice_grade.changed();
  play(0.1);
  expect(find('btn_confirm')).toBeUndefined();
});

test('of a stack as many are broken down as chosen, whole and within what there is', async () => {
  const tip = show(others).getComponent(basetip) as otherremovetip;
  tip.receive({ item: itemmanager.instance.getItem(BREAK_PILL), obtainItem: REMAINS, obtainNum: 2 });
  const most = owned(BREAK_PILL);
  const typed = [0, 2.7, most + 5].map((wanted) => {
    tip.count_remove.count = wanted;
    return tip.count_remove.count;
  });
  expect(typed).toEqual([1, 2, most]);
  const before = owned(REMAINS);
  tip.count_remove.count = 3;
  const { edit_count } = tip.count_remove;
  edit_count.type('3');
  // A new day begins.
  tip.renew();
  play(0.1);
  expect([edit_count.focused, tip.icon_get.img_count.active]).toEqual([true, true]);
  edit_count.finish();
  await client.ask(() => press('btn_confirm'));
  expect([owned(BREAK_PILL), owned(REMAINS), tip.valid]).toEqual([most - 3, before + 6, false]);
});
