// Runs in the page: shows samples one after another and tells what is wrong with them.
import { clientdb } from '#data/clientdb';
import { loadsSettled } from '#engine/bundle';
import { Clip } from '#engine/clip';
import type { Node } from '#engine/node';
import { DESIGN, play, stage } from '#engine/stage';
import { TextBase } from '#engine/textbase';
import { samples, showSample } from '#samples';

export const paths = Object.keys(samples);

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
const frame = () => new Promise(requestAnimationFrame);

/** Shows a sample as it looks half a second later, and stops the clock there. */
export async function show(path: string): Promise<string[]> {
  faults = [];
  stage.speed = 1;
  await showSample(path);
  await loadsSettled();
  play(0.5, 0.1);
  stage.speed = 0;
  do {
    await loadsSettled();
    await frame();
    await frame();
  } while (decoding);
  const texts = [...textsOf(stage.scene!)];
  return [...faults, ...texts.flatMap(faultsOf), ...overlaps(texts)];
}

interface Shown {
  text: TextBase;
  /** Edges in design space. */
  left: number;
  right: number;
  low: number;
  high: number;
  /** Part of a list that scrolls. */
  clipped: boolean;
}

function* textsOf(node: Node, clipped = false): Generator<Shown> {
  if (!node.active || !node.opacity) return;
  const text = node.getComponent(TextBase);
  if (text?.text.trim()) {
    const { layout, fit, align } = text;
    const [width, height] = [layout.width * fit, layout.height * fit];
    const room = node.width - width;
    const x = -node.width * node.anchorX + { left: 0, center: room / 2, right: room }[align];
    const y = node.height * (0.5 - node.anchorY) - height / 2;
    const from = node.toWorld(x, y);
    const to = node.toWorld(x + width, y + height);
    yield { text, left: from.x, right: to.x, low: from.y, high: to.y, clipped };
  }
  for (const child of node.children) yield* textsOf(child, clipped || !!node.getComponent(Clip));
}

function faultsOf({ text, left, right, low, high, clipped }: Shown): string[] {
  const found: string[] = [];
  if (/\{\d\}|undefined|NaN|\[object|null/.test(text.text)) found.push('is not filled');
  if (text.fit < 0.6) found.push('is squeezed');
  if (!clipped && (left < 0 || right > DESIGN.width || low < 0 || high > DESIGN.height))
    found.push('leaves the screen');
  return found.map((fault) => `"${text.text}" ${fault}`);
}

/** Texts that cover one another by more than the room around their letters. */
function overlaps(texts: Shown[]): string[] {
  return texts.flatMap((a, i) =>
    texts
      .slice(i + 1)
      .filter((b) => Math.min(a.right, b.right) - Math.max(a.left, b.left) > 2)
      .filter(
        (b) => Math.min(a.high, b.high) - Math.max(a.low, b.low) > 0.35 * Math.min(a.high - a.low, b.high - b.low),
      )
      .map((b) => `"${a.text.text}" and "${b.text.text}" overlap`),
  );
}
