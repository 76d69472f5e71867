// Runs in the page: finds things for `Hand`, and lets the game's time pass.
import { requests } from '#data/requests';
import { loadsSettled } from '#engine/bundle';
import { DESIGN, engine, play } from '#engine/engine';
import { find, middle } from '#engine/testing';

/** The longest frame, and the one before each look, in seconds. */
const [LONGEST, SHORT] = [0.1, 0.05];
/** The most milliseconds to wait for answers of the servers. */
const PATIENCE = 1000;

export interface Sight {
  /** Its middle on the page. */
  x: number;
  y: number;
  /** Of a label or an entry field. */
  text?: string;
  /** False for a button that is switched off or waits for an answer. */
  usable: boolean;
}

/** Lets `seconds` of the game pass at once, undrawn, and waits for all assets and answers that were requested. */
export async function pass(seconds: number): Promise<void> {
  undrawn(() => play(seconds, LONGEST));
  await loadsSettled();
  const end = Date.now() + PATIENCE;
  while (requests.waiting.length && Date.now() < end) await new Promise((resolve) => setTimeout(resolve, 5));
  undrawn(() => engine.frame(0));
}

function undrawn(act: () => void): void {
  const { draw } = engine;
  engine.draw = () => {};
  act();
  engine.draw = draw;
}

/** What is shown under a name, after a moment of the game. */
export async function look(path: string): Promise<Sight | null> {
  await pass(SHORT);
  const node = find(path);
  if (!node) return null;
  const { x, y } = middle(node);
  const scale = Math.min(innerWidth / DESIGN.width, innerHeight / DESIGN.height);
  const parts: readonly { text?: string; interactable?: boolean; locked?: boolean }[] = node.components as object[];
  return {
    x: innerWidth / 2 + (x - DESIGN.width / 2) * scale,
    y: innerHeight / 2 - (y - DESIGN.height / 2) * scale,
    text: parts.find((one) => 'text' in one)?.text,
    usable: parts.every((one) => one.interactable !== false && !one.locked),
  };
}
