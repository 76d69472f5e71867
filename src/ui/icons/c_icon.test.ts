import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { commondefine } from '#data/commondefine';
import { BREAK_PILL } from '#data/goods';
import { objectKinds } from '#data/records/objectkinds';
import { loadsSettled } from '#engine/bundle';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { instantiate } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import { tap } from '#engine/testing';
import { TextBase } from '#engine/text/textbase';
import { c_icon, type IconRecord } from '#ui/icons/c_icon';
import icon from '#ui/icons/c_icon.prefab';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const thing = (kind: number, quality: number, more: Partial<IconRecord> = {}, row: object = {}): IconRecord => ({
  getBase: () => ({ ID: kind * 10000 + 1, quality, code: 'broadsword', name: '青锋剑', camp: 1, ...row }),
  ...more,
});

let shown: c_icon;

/** Texts and lit marks that the player sees, by node name. */
function look(node: Node = shown.node, seen: Record<string, string | number> = {}) {
  for (const child of node.children) {
    if (!child.active) continue;
    const text = child.getComponent(TextBase)?.text;
    if (text) seen[child.name] = text;
    if (/^(starnode|node_advance)$/.test(child.name)) {
      const lit = child.children.filter((mark) => mark.active);
      seen[child.name] = `${lit.length} ${lit[0].getComponent(Sprite)!.frame!.path}`;
    } else look(child, seen);
  }
  return seen;
}

beforeAll(loadGame);
beforeEach(() => {
  engine.scene!.destroyChildren();
  shown = engine.scene!.add(instantiate(icon)).getComponent(c_icon)!;
});

test.each<[string, IconRecord, object]>([
  [
    'equipment in its second round of stars',
    thing(3, 4, { getStarLevel: () => 10 }),
    { starnode: '5 ui/star/6', text_grade: '1' },
  ],
  [
    'worn equipment',
    thing(3, 4, { isEquipped: true, getLevel: () => 12, equipGrade: 3 }),
    { text_grade: '3', text_lv: '+12' },
  ],
  ['a hero of 8 awakenings', thing(1, 6, { getAwake: () => 8 }), { starnode: '2 ui/star/6' }],
  ['a hero between two rounds', thing(1, 6, { awake: { level: 12 } }), {}],
  [
    'equipment whose server number reads like an id of another kind',
    thing(3, 4, { getID: () => 230001 }),
    { text_grade: '1' },
  ],
  ['a gem', thing(6, 3, {}, { starNum: 3 }), { starnode: '3 ui/star/5' }],
  ['an item', thing(4, 3), {}],
])('%s tells what it is, and leaves nothing to the next object', (_, record, marks) => {
  shown.setItem(record);
  expect(look()).toEqual(marks);
  shown.setItem(thing(4, 1));
  expect(look()).toEqual({});
});

test.each([
  [12, 'x12'],
  ['12', 'x12'],
  [0, undefined],
  [2500000, 'x250万'],
  [{ owner: 3, need: 5 }, '<color=#ff7a66>3</color>/5'],
  [{ owner: 5, need: 5 }, '<color=#77f088>5</color>/5'],
  [null, undefined],
])('a count of %o', (count, text) => {
  shown.setItemId(BREAK_PILL);
  shown.setCount(7);
  shown.setCount(count);
  expect(look().text_count).toBe(text);
});

test.each([
  [1, '1 ui/pip/1'],
  [3, '3 ui/pip/1'],
  [4, '1 ui/pip/2'],
  [0, undefined],
])('equipment advanced %i times', (times, pips) => {
  shown.setItem(thing(3, 4, { getAdvance: () => times }));
  shown.setEquipUpQuality();
  expect(look().node_advance).toBe(pips);
});

test('an object without a record shows its table row; one of no table shows nothing and says so', () => {
  const owner = objectKinds.get(commondefine.T_ITEM);
  objectKinds.delete(commondefine.T_ITEM);
  expect(shown.setItemId(BREAK_PILL)?.getBase().name).toBe('突破丹');
  expect(shown.img_icon.frame?.path).toBe('icon/pet/elixir');
  if (owner) objectKinds.set(commondefine.T_ITEM, owner);

  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(shown.setItemId(49999)).toBeNull();
  expect(shown.img_icon.frame).toBeNull();
  expect(warn.mock.lastCall?.[0]).toContain('49999');
  shown.setItem(thing(4, 1, {}, { code: 'no-such-drawing' }));
  expect(shown.img_icon.frame?.path).toBe('icon/uncertainty');
  warn.mockRestore();
});

test('effects of the high qualities come once and go with the object, also while they load', async () => {
  const effects = () => shown.node_eft.children.filter((child) => child.active).length;
  shown.setItem(thing(4, 8));
  shown.setItem(thing(4, 3));
  shown.setItem(thing(4, 8));
  await loadsSettled();
  expect(effects()).toBe(2);
  expect(shown.node_eft.children[1].getComponent(Skeleton)?.skin).toBe('leve2');
  shown.setItem(thing(4, 7));
  expect(effects()).toBe(1);
  shown.setItem(thing(4, 3));
  expect([effects(), shown.node_eft.children.length]).toEqual([0, 2]);
});

test('a tap tells about the object, or calls the screen', () => {
  const info = vi.spyOn(tipsmanager.instance, 'showIconInfoTip').mockImplementation(() => {});
  const fly = vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
  const potion = thing(4, 2);
  tap();
  expect(info).not.toHaveBeenCalled();
  shown.setItem({ getBase: () => null });
  tap();
  expect(fly).toHaveBeenCalledWith('异常物品，当前版本不应出现');
  shown.setItem(potion);
  tap();
  expect(info.mock.lastCall).toEqual([potion]);
  const chosen = vi.fn();
  shown.enableIconClick(chosen);
  tap();
  shown.setNoClicking();
  tap();
  expect(chosen.mock.calls).toEqual([[potion]]);
  shown.enableIconClick();
  tap();
  expect([info.mock.calls.length, chosen.mock.calls.length]).toEqual([2, 1]);
});
