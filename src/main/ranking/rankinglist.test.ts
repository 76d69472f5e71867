import { beforeAll, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, textOf } from '#engine/testing';
import { type Ranked, rankingList, rankinglist } from '#main/ranking/rankinglist';
import { playerOf } from '#ui/people/player';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

test('the first three stand in person, the others in rows; a place that nobody holds any more is free', () => {
  const praise = vi.fn();
  const player = (rank: number): Ranked => ({
    ...playerOf({ roleId: 100_000 + rank, name: `甲${rank}`, lv: 9, face: 2, frame: 1 }),
    rank,
    action: { text: 106024, press: () => praise(rank) },
  });
  const list = engine.scene!.add(instantiate(() => rankingList('ranking_all', { height: 1040, room: 'action' })));
  const show = (own: number, ...ranks: number[]) => {
    list.getComponent(rankinglist)!.show(ranks.map(player), { ...player(own), action: undefined });
    play(0.1);
    const places = [1, 2, 3].map((rank) => textOf(`place_${rank}/node_info/text_name`, list));
    return [...places, textOf('lv_rows/text_name', list), textOf('node_own/text_rank', list)];
  };
  expect(show(12, 1, 2, 3, 4)).toEqual(['甲1', '甲2', '甲3', '甲4', '12']);
  press('place_3/btn_action');
  press('lv_rows/btn_action');
  expect(praise.mock.calls).toEqual([[3], [4]]);

  const asked = vi.spyOn(ask, 'queryRole');
  press('place_2/btn_person');
  expect(asked).toHaveBeenCalledWith(100_002);

  expect(show(0, 1, 3)).toEqual(['甲1', undefined, '甲3', undefined, undefined]);
  expect(['place_2/text_nobody', 'text_norows', 'node_own/text_norank'].map((path) => !!find(path, list))).toEqual([
    true,
    true,
    true,
  ]);
});

test('where something else counts, the fight points show beside it', () => {
  const player = (rank: number): Ranked => ({
    ...playerOf({ roleId: rank, name: `甲${rank}`, lv: 9, face: 2, frame: 1, power: 1000 * rank }),
    ...{ rank, value: 50, label: '伤害' },
  });
  const list = engine.scene!.add(instantiate(() => rankingList('ranking_all', { height: 1040, room: 'power' })));
  list.getComponent(rankinglist)!.show([player(1), player(4)], player(5));
  play(0.1);
  const texts = ['place_1/text_power', 'place_1/text_value', 'lv_rows/text_power', 'lv_rows/text_value'];
  expect(texts.map((path) => textOf(path, list))).toEqual(['lv.9  战力 1000', '伤害 50', '战力 4000', '50']);
});
