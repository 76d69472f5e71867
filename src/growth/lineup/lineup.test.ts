import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { EXPERIENCE } from '#data/goods';
import { instantiate } from '#engine/prefab';
import { find, middle, showScene, textOf } from '#engine/testing';
import { touch } from '#engine/touch/touch';
import { teamview } from '#growth/lineup/teamview';
import prefab from '#growth/lineup/teamview.prefab';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager, type ViewParams } from '#ui/views/scenemanager';

const client = await startPlayer('lin');

test('a finger turns to the next companion or opens where he grows, and the way back leads to him', async () => {
  await client.give(EXPERIENCE, 60_000);
  await client.give(10031);
  const opened: [number, ViewParams | undefined][] = [];
  scenemanager.instance.changeViewBySysID = (id, params) => opened.push([id, params]);
  showScene(instantiate(prefab));
  const view = find('teamview')!.getComponent(teamview)!;
  view.receive({});
  await client.settle();
  const drag = async (by: number) => {
    const { x, y } = middle(find('panel_pet')!);
    touch.start(1, x, y);
    touch.move(1, x + by, y);
    touch.end(1, x + by, y);
    await client.settle();
  };
  // There is no hero before the first or after the last.
  const seen: unknown[] = [];
  for (const by of [40, -31, -40]) {
    await drag(by);
    seen.push([textOf('text_who') === '云遥', !!find('node_equips')]);
  }
  expect(seen).toEqual([
    [false, true],
    [true, false],
    [true, false],
  ]);
  await drag(30);
  const { PET_GENIUS } = SYS_VIEW_ENUM;
  expect(opened).toEqual([[PET_GENIUS, { idex: 0, params: { ahead: 1 } }]]);
  view.receive({ slotIdx: 1, opponent: { ahead: 1 } });
  await client.settle();
  expect(textOf('text_who')).toBe('云遥');
});
