// Runs in the page: shows samples one after another and returns what is wrong with them.

import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { DESIGN, engine } from '#engine/engine';
import { find } from '#engine/find';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { TextBase } from '#engine/text/textbase';
import { showSample } from '#samples';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';
import { pass } from './handpage';

let faults: string[] = [];
console.warn = (...values: unknown[]) => faults.push(values.join(' '));
const lookUp = clientdb.instance.getTextByID;
clientdb.instance.getTextByID = function (id, ...values) {
  const text = lookUp.call(this, id, ...values);
  if (Number(id) && text === String(id)) faults.push(`no text ${id}`);
  return text;
};

let decoding = 0;
const { decode } = HTMLImageElement.prototype;
HTMLImageElement.prototype.decode = function () {
  decoding++;
  return decode.call(this).finally(() => decoding--);
};

/** Shows a prefab as it looks when it has come to rest, and stops the clock there. */
export async function show(name: string): Promise<string[]> {
  const scene = engine.scene!;
  engine.speed = 1;
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  scene.find('sample')?.destroy();
  scene.find('tips/node_flytip')!.destroyChildren();
  if (scenemanager.instance.getCurViewData()?.sysData.sysID !== SYS_VIEW_ENUM.ONHOOK) {
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
    await loadsSettled();
  }
  faults = [];
  await showSample(name);
  await pass(0.5);
  // Redraws everything, as after a reconnect.
  eventmanager.getInstance().emit(UI_EVT.RECORDS_RENEWED);
  await pass(0.9);
  engine.speed = 0;
  do {
    await loadsSettled();
    engine.frame(0);
    await new Promise((resolve) => setTimeout(resolve, 5));
  } while (decoding);
  // Screens beneath it are not checked.
  const shown = [
    scene.find('sample'),
    ...['node_tip', 'node_flytip'].flatMap((name) => scene.find(`tips/${name}`)!.children),
  ];
  const roots = shown.filter((node) => node?.active);
  const isHome = scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.ONHOOK;
  if (isHome && !roots.some((node) => node!.parent!.name !== 'node_flytip') && !find(name))
    faults.push('does not show');
  // Other popups may have opened by themselves.
  const own = roots.findLast((node) => node!.name === name);
  if (own) return faultsIn([own]);
  return faultsIn(roots.length ? roots : [scene]);
}

/** What is wrong with the popup or view that the player sees, and what the console was told since the last time. */
export function look(): string[] {
  const popup = engine.scene!.find('tips/node_tip')!.children.findLast((node) => node.active);
  const found = faultsIn([popup ?? engine.scene!.find('node_view')]);
  faults = [];
  return found;
}

function faultsIn(roots: readonly (Node | null | undefined)[]): string[] {
  const texts = roots.flatMap((node) => [...textsOf(node!)]);
  return [...faults, ...texts.flatMap(faultsOf), ...overlaps(texts), ...hidden(texts)];
}

/** Edges in design space. */
interface Edges {
  left: number;
  right: number;
  low: number;
  high: number;
}
interface Shown extends Edges {
  text: TextBase;
}

/** A node's rectangle, given in its own space, as far as a clip shows it. */
function edges(node: Node, x: number, y: number, width: number, height: number, clip?: Edges): Edges {
  const [from, to] = [node.toWorld(x, y), node.toWorld(x + width, y + height)];
  return {
    left: Math.max(from.x, clip?.left ?? from.x),
    right: Math.min(to.x, clip?.right ?? to.x),
    low: Math.max(from.y, clip?.low ?? from.y),
    high: Math.min(to.y, clip?.high ?? to.y),
  };
}

function* textsOf(node: Node, clip?: Edges): Generator<Shown> {
  if (!node.active || !node.opacity) return;
  const text = node.getComponent(TextBase);
  if (text?.text.trim()) {
    const { layout, fit, align } = text;
    const [width, height] = [layout.width * fit, layout.height * fit];
    const room = node.width - width;
    const x = -node.width * node.anchorX + { left: 0, center: room / 2, right: room }[align];
    const y = node.height * (0.5 - node.anchorY) - height / 2;
    const seen = edges(node, x, y, width, height, clip);
    if (seen.left < seen.right && seen.low < seen.high) yield { text, ...seen };
  }
  const { width, height, anchorX, anchorY } = node;
  const inner = node.getComponent(Clip) ? edges(node, -width * anchorX, -height * anchorY, width, height, clip) : clip;
  for (const child of node.children) yield* textsOf(child, inner);
}

/** px at the bar's lower edge, where it fades out. */
const FADE = 24;

function faultsOf({ text, left, right, low, high }: Shown): string[] {
  const found: string[] = [];
  const [lowest, highest] = [(DESIGN.height - engine.visible.height) / 2, DESIGN.height / 2 + engine.free.top];
  if (/\{\d\}|undefined|NaN|\[object|null/.test(text.text)) found.push('is not filled');
  if (text.fit < 0.6) found.push('is squeezed');
  if (left < 0 || right > DESIGN.width || low < lowest || high > highest) found.push('leaves the screen');
  return found.map((fault) => `"${text.text}" ${fault}`);
}

/** Texts behind the view's bar, except where it fades out. */
function hidden(texts: Shown[]): string[] {
  const bar = find('top_bar');
  const [first] = bar ? textsOf(bar) : [];
  if (!bar || !first) return [];
  const all = [...textsOf(engine.scene!)].map(({ text }) => text);
  const below = new Set(all.slice(0, all.indexOf(first.text)));
  const edge = bar.toWorld(0, FADE - bar.height).y;
  return texts
    .filter(({ text, low, high }) => below.has(text) && (low + high) / 2 > edge)
    .map(({ text }) => `"${text.text}" lies behind the bar`);
}

/** Texts that cover one another by more than the room around their letters. */
function overlaps(texts: Shown[]): string[] {
  return texts.flatMap((a, i) =>
    texts
      .slice(i + 1)
      // A text may have its own shadow behind it.
      .filter((b) => b.text.text !== a.text.text)
      .filter((b) => Math.min(a.right, b.right) - Math.max(a.left, b.left) > 2)
      .filter(
        (b) => Math.min(a.high, b.high) - Math.max(a.low, b.low) > 0.35 * Math.min(a.high - a.low, b.high - b.low),
      )
      .map((b) => `"${a.text.text}" and "${b.text.text}" overlap`),
  );
}
