import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { clientdb } from '#data/tables/clientdb';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, find, middle, showScene, textOf } from '#engine/testing';
import { touch } from '#engine/touch/touch';
import { minigamemanager } from '#modes/pata/minigamemanager';
import board from '#modes/pata/patabattle.prefab';
import { patacell } from '#modes/pata/patacell';
import { type Figure, riddle } from '#modes/pata/riddle';
import { tipLayers } from '#ui/popups/tiphost';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const progress = minigamemanager.instance;
const place = () => `${progress.getPataCurMap()}-${progress.getPataCurScene()}`;
const rowAt = (map: number, scene: number) => clientdb.instance.getMiniGamePataData(map, scene)!;

const client = await startPlayer('climber');

test('each section can be solved, though not in any order', () => {
  const orders = (left: readonly Figure[]): Figure[][] =>
    left.length
      ? left.flatMap((one) => orders(left.filter((other) => other !== one)).map((rest) => [one, ...rest]))
      : [[]];
  const shares = clientdb.instance.rows('patamapdata').map((row) => {
    const count = row.monsterID3.length;
    const all = orders(new riddle(row).monsters).length;
    const ways = orders(Array.from({ length: count }, (_, i) => ({ kind: 'monster', id: i, power: 0 })));
    const solved = ways.filter((way) => {
      const one = new riddle(row);
      const { monsters } = one;
      for (const chest of one.chests) one.meet(chest);
      return way.every(({ id }) => {
        one.leave(monsters[id]);
        return one.meet(monsters[id]) === 'wins';
      });
    });
    return solved.length / all;
  });
  expect(shares.every((share) => share > 0 && share < 0.7)).toBe(true);
  expect([shares[0], shares.at(-1)!]).toEqual([expect.closeTo(0.67, 2), expect.closeTo(0.01, 2)]);
});

test('equal powers lose; the beaten floor falls in, but the last two stay', () => {
  const one = new riddle({ ...rowAt(1, 1), monsterPower1: 12, monsterpower3: [12, 8, 20] });
  const [first, second, boss] = one.monsters;
  expect(one.meet(first)).toBe('loses');
  expect([one.meet(one.chests[0]), one.meet(one.chests[0]), one.power]).toEqual(['takes', 'rests', 17]);
  expect([one.meet(first), one.leave(first), one.leave(second), one.monsters.length]).toEqual([
    'wins',
    undefined,
    first,
    2,
  ]);
  expect([one.meet(second), one.leave(boss), one.meet(boss), one.power]).toEqual(['wins', undefined, 'wins', 57]);
  expect(one.isSolved).toBe(true);
});

async function open() {
  const goes = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockReset();
  showScene(instantiate(board), tipLayers());
  await client.settle(1);
  return goes;
}
function drop(power: string): void {
  const from = middle(find('node_hero')!);
  const to = middle(allOf(engine.scene!, patacell).find((cell) => cell.text_atk.text === power)!.node);
  touch.start(1, from.x, from.y);
  touch.move(1, to.x, to.y);
  touch.end(1, to.x, to.y);
}
async function watch(steps = 8): Promise<void> {
  for (let i = 0; i < steps; i++) {
    play(0.5, 0.1);
    await client.settle(0);
  }
}
function move(power: string): Promise<void> {
  drop(power);
  return watch();
}

test('whoever loses finds the towers as they were, and tries again or leaves', async () => {
  const goes = await open();
  await move('5');
  expect(textOf('text_power')).toBe('15');
  await move('20');
  expect([textOf('text_power'), allOf(engine.scene!, patacell).length, place()]).toEqual(['10', 5, '1-1']);
  await client.settle(1);
  await client.tap('btn_2');
  expect(goes.mock.calls).toEqual([]);
  await move('12');
  await client.settle(1);
  await client.tap('btn_1');
  expect(goes.mock.calls).toEqual([[SYS_VIEW_ENUM.MINIGAME_PATA_MAIN]]);
});

test('whoever solves a section goes on, each role for itself; after the last one the last map begins anew', async () => {
  const goes = await open();
  await move('8');
  // During a fight the hero can't be moved.
  drop('5');
  drop('20');
  await watch();
  expect(textOf('text_power')).toBe('23');
  await move('12');
  drop('20');
  await watch(2);
  // It is solved before the victory has been shown: the player may leave earlier.
  expect([goes.mock.calls, place()]).toEqual([[], '1-2']);
  await watch();
  expect([goes.mock.calls, place()]).toEqual([[[SYS_VIEW_ENUM.MINIGAME_PATA_MAIN]], '1-2']);
  for (const [scene, after] of [
    [5, '2-1'],
    [4, '2-4'],
    [5, '2-1'],
  ] as const) {
    progress.setPataCurScene(scene);
    expect(place()).toBe(after);
  }
  await client.enter('another');
  expect(place()).toBe('1-1');
});
