import { beforeAll, expect, test } from 'vitest';
import { levelmanager } from '#battle/mainline/levelmanager';
import prefab from '#battle/skillguide/skillguideview.prefab';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, textOf } from '#engine/testing';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

test('combinations are locked beyond the newest stage, and the last cell promises more', () => {
  levelmanager.instance.setLevelData(9, 0);
  engine.scene!.add(instantiate(prefab));
  play(0.1);
  const cells = ['wp_content', 'other_content'].map((name) => find(name)!.children);
  expect(cells.map(({ length }) => length)).toEqual([5, 16]);
  const locks = cells[1].map((cell) => (find('node_unlock', cell) ? textOf('txt_unlock', cell) : ''));
  expect(locks.slice(0, 9)).toEqual(['', '', '', '', '', '', '', '第1-10关解锁', '第2-3关解锁']);
  expect([locks[15], !!find('node_info', cells[1][15]), !!find('node_more', cells[1][15])]).toEqual(['', false, true]);
});
