import { expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { GOLD } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { engine } from '#engine/engine';
import { Change, changed, type Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { instantiate } from '#engine/prefab';
import { allOf, find, middle, press, tap } from '#engine/testing';
import { TextBase } from '#engine/text/textbase';
import { Button } from '#engine/touch/button';
import mainscene from '#main/scene/mainscene.scene';
import { countOf } from '#ui/icons/recordof';
import { c_redpoint } from '#ui/systems/c_redpoint';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM, TABS } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

// Opens each screen, gives the player goods and presses the buttons one after the other. After each step, a redraw with
// all records must not change anything. `BUTTONS=99 npm test -- screens` presses all of them.

/** Number of buttons to press on each screen, without those that lead away. */
const MOST = Number(process.env.BUTTONS ?? 6);
const ELSEWHERE = ['', 'btn_return', 'btn_chat', 'btn_help', 'btn_start'];
/** Nodes that change by themselves, are random, or appear only after a tap. */
const ALIVE =
  /^(battleview|gatherview|node_(coming|fight|flytip|player)|broadcast|btn_(chat|recruited|speed)|img_tipBg|note .*|time_.*|text_way|img_attr1|onlinebattlecell|siege_boss)$/;
const TIME = /\d+(:\d\d)+|\d+(天|小时|时|分钟|分|秒)/g;

const scenes = scenemanager.instance;
const client = await startClient();
client.openPopups();
/** One of each kind. */
const gifts = () =>
  (['item', 'equip', 'gongfa', 'pet', 'faqi'] as const).map((table) =>
    Number(Object.keys(clientdb.instance.getData(table)!)[0]),
  );

/** Texts, and the effects of pictures, like grey, by the paths of their nodes. */
function look(node: Node = engine.scene!, way = '', seen: Record<string, string> = {}): Record<string, string> {
  if (ALIVE.test(node.name) || node.getComponent(c_redpoint)) return seen;
  const here = `${way}/${node.name}`;
  for (const one of node.components) {
    if (one instanceof TextBase) seen[here] = `${seen[here] ?? ''}|${String(one.text).replace(TIME, '')}`;
    if (one instanceof Sprite) seen[here] = `${seen[here] ?? ''}|${one.effect}`;
  }
  for (const child of node.children) if (child.active) look(child, here, seen);
  return seen;
}

/** The first difference between two looks; '' if there is none. */
function difference(before: Record<string, string>, after: Record<string, string>): string {
  const way = Object.keys({ ...before, ...after }).find((one) => before[one] !== after[one]);
  return way ? `${way}: ${before[way]} -> ${after[way]}` : '';
}

async function settle(...seconds: number[]): Promise<void> {
  for (const one of seconds) {
    await client.ask(() => {});
    await client.settle(one);
  }
}

async function open(id: number): Promise<void> {
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  scenes.changeViewBySysID(id);
  await settle(0.4, 0.1);
}

/** The main scene with a player who owns something of everything, and the screens that are open to him. */
async function enter(name: string): Promise<[name: string, id: number][]> {
  await client.enter(name);
  await client.grow(60, 30);
  scenes.reset();
  engine.run(instantiate(mainscene));
  await settle(0.5);
  const { LOGIN, LOAD, EQUIP_INFO } = SYS_VIEW_ENUM;
  const others = [LOGIN, LOAD, EQUIP_INFO, ...Object.values(TABS).flatMap((pages) => Object.keys(pages).map(Number))];
  const open = ([, id]: [string, number]) => !others.includes(id) && systemmanager.instance.isOpenSys(id);
  return Object.entries(SYS_VIEW_ENUM).filter(open);
}

/** First gives the player goods, then presses a button that wasn't pressed yet. False: there is none. */
async function act(done: string[]): Promise<boolean> {
  if (!done.length) {
    for (const one of gifts()) await client.give(one);
    done.push('gifts');
  } else {
    const buttons = ['node_tip', 'node_view'].flatMap((part) => allOf(find(part)!, Button));
    const next = buttons.find(({ node }) => ![...ELSEWHERE, ...done].includes(node.name));
    if (!next) return false;
    const { x, y } = middle(next.node);
    tap(x, y);
    done.push(next.node.name);
  }
  await settle(0.4, 1.2, 0.4);
  return true;
}

test.each(['before', 'after'])(
  'what the servers tell %s their answer shows on every screen',
  async (order) => {
    const stale: string[] = [];
    for (const [name, id] of await enter(order)) {
      await open(id);
      const done: string[] = [];
      while (done.length <= MOST) {
        client.tellsLate = order === 'after';
        const isNew = await act(done);
        client.tellsLate = false;
        if (!isNew) break;
        // The screen below counts up the new goods only after this popup.
        if (find('getrewardtip')) {
          press('getrewardtip/node_continue');
          await settle(1, 1.2);
        }
        const before = look();
        eventmanager.getInstance().emit(UI_EVT.RECORDS_RENEWED);
        await settle(0.1, 0.4);
        const change = difference(before, look());
        if (change) stale.push(`${name} > ${done.at(-1)}: ${change}`);
        if (find('node_tip')!.children.length || scenes.getCurViewData()?.sysData.sysID !== id) await open(id);
      }
    }
    expect(stale).toEqual([]);
  },
  600_000,
);

test('a screen that shows before the servers answer looks the same afterwards', async () => {
  const missing: string[] = [];
  for (const [name, id] of await enter('slow')) {
    const seen: Record<string, string>[] = [];
    for (const isSlow of [true, false]) {
      await open(SYS_VIEW_ENUM.ONHOOK);
      if (isSlow) await client.askSlowly(() => scenes.changeViewBySysID(id));
      else await open(id);
      await settle(1.5, 0.5);
      seen.push(look());
    }
    const change = difference(seen[0], seen[1]);
    if (change) missing.push(`${name}: ${change}`);
  }
  expect(missing).toEqual([]);
}, 600_000);

test('news that change nothing build, move and begin nothing on any screen', async () => {
  const touched: string[] = [];
  for (const [name, id] of await enter('still')) {
    await open(id);
    // With the first news, pages still draw data that they usually get from their view.
    await client.believe(GOLD, countOf(GOLD));
    await settle(1, 1);
    await client.believe(GOLD, countOf(GOLD));
    engine.draw = () => {
      for (let i = 0; i < changed.count; i++) {
        const node = changed.items[i];
        if (node.changes & (Change.children | Change.place | Change.pose)) touched.push(`${name}: ${node.name}`);
        node.changes = 0;
      }
      changed.clear();
    };
    // In frames of 0 seconds no animation moves.
    for (let i = 0; i < 3; i++) engine.frame(0);
    engine.draw = null;
  }
  expect(touched).toEqual([]);
}, 600_000);
