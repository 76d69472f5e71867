import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { equipmanager } from '#equipment/gear/equipmanager';
import { holymanager } from '#equipment/gems/holymanager';
import type { layer_stone } from '#equipment/gems/layer_stone';
import page from '#equipment/gems/layer_stone.prefab';
import type { selectholyview } from '#equipment/gems/selectholyview';
import popup from '#equipment/gems/selectholyview.prefab';
import { basetip } from '#ui/popups/basetip';
import { basepagecontent } from '#ui/views/basepagecontent';

const [ATTACK_1, ATTACK_2] = [62001, 62002];
const client = await startPlayer('lin', 60, 30);

const slot = () => equipmanager.instance.getEquipSlotByPosIndex(1)!;
const kinds = () =>
  equipmanager.instance.getStoneIdListBySlotID(1).map((id) => holymanager.instance.getHoly(id)?.getBase().ID ?? 0);

test('a gem goes into a free socket, gives way to another and comes out again', async () => {
  showScene(instantiate(page));
  const shown = find('layer_stone')!.getComponent(basepagecontent) as layer_stone;
  shown.updatePage(slot());
  play(0.1);
  expect([kinds().at(-1), kinds().length]).toEqual([0, 3]);

  const choose = async (stoneBaseId: number, button: string) => {
    const tip = engine.scene!.add(instantiate(popup)).getComponent(basetip) as selectholyview;
    tip.receive({ slotdata: slot(), idx: 2, stoneBaseId });
    play(0.1);
    await client.ask(() => {
      press(button);
      press(button);
    });
    expect(tip.valid).toBe(false);
    play(0.1);
  };
  // The press finds the last button in the list, that of the lowest gem.
  await choose(0, 'btn_wear');
  expect(kinds()[2]).toBe(ATTACK_1);
  await choose(ATTACK_1, 'btn_replace');
  expect(kinds()[2]).toBe(ATTACK_2);
  expect(textOf('cell_stoneinfo/text_name')).toContain('攻击宝石');
  await client.ask(() => press('btn_remove'));
  expect(kinds()[2]).toBe(0);
});
