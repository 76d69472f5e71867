import type { Page } from 'playwright-core';
import type { Sight as FightSight } from './battlepage';
import type { Sight } from './handpage';

/** Code for the page that asks a module of the client: by `load` (door.ts), or by its path on a development server. */
export const inPage = (module: string, question: string): string =>
  `(globalThis.load?.('${module}') ?? import('/${module}.ts')).then((all) => all.${question})`;

/** px that something may move between two looks and still be pressed. */
const HOVER = 2;
/** Moves of the mouse in a drag. */
const STEPS = 6;

/**
 * Plays the game on a page like a person: finds what is shown by its name, or by several with a "/" between them,
 * presses it, types into it.
 */
export class Hand {
  /** `patience`: milliseconds in which something has to show. */
  constructor(
    readonly page: Page,
    readonly patience = 60_000,
  ) {}

  /** Evaluates an expression on a module of the client: `ask('engine/engine', 'engine.speed')`. */
  ask<Answer = unknown>(module: string, question: string): Promise<Answer> {
    return this.page.evaluate(inPage(`src/${module}`, question));
  }

  /** Calls a function of a module in this folder that runs in the page: `run('gallerypage', 'look()')`. */
  run<Answer>(module: string, call: string): Promise<Answer> {
    return this.page.evaluate(inPage(`e2e/${module}`, call));
  }

  /** Sends a command to the stand-in servers, after they have answered the player: `control('moveClock', 3600)`. */
  async control(command: string, ...values: unknown[]): Promise<void> {
    await this.pass(0);
    const servers = await this.ask('channel/sdkmanager', 'sdkmanager.instance.getURL_STR()');
    const headers = { 'content-type': 'application/json' };
    await fetch(`${servers}control/${command}`, { method: 'POST', headers, body: JSON.stringify(values) });
  }

  /** Lets `seconds` of the game pass at once. */
  pass(seconds: number): Promise<void> {
    return this.run('handpage', `pass(${seconds})`);
  }

  /** What is shown under a name, or null. Each look also lets a moment of the game pass. */
  look(name: string): Promise<Sight | null> {
    return this.run('handpage', `look('${name}')`);
  }

  /** Waits until it shows. */
  async find(name: string): Promise<Sight> {
    for (const end = Date.now() + this.patience; Date.now() < end; await this.page.waitForTimeout(20)) {
      const found = await this.look(name);
      if (found) return found;
    }
    throw new Error(`"${name}" never shows; there are ${await this.ask('engine/testing', 'buttons()')}`);
  }

  /** Waits until it stands still, but for a slight hover, and the game takes touches. */
  async rest(name: string): Promise<Sight> {
    for (let before = await this.find(name); ; ) {
      while (await this.look('node_topmask'));
      const now = await this.find(name);
      if (now.usable && Math.hypot(now.x - before.x, now.y - before.y) < HOVER) return now;
      before = now;
    }
  }

  async press(name: string): Promise<void> {
    const { x, y } = await this.rest(name);
    await this.page.mouse.click(x, y);
  }

  /** Presses until this shows: news that opens by itself may take the first press. */
  async open(button: string, shown: string): Promise<void> {
    for (const end = Date.now() + this.patience; Date.now() < end; ) {
      await this.press(button);
      for (let i = 0; i < 50; i++) {
        if (await this.look(shown)) return;
        await this.pass(0.2);
      }
    }
    throw new Error(`"${button}" doesn't lead to "${shown}"`);
  }

  /** Touches a point of the page once the game takes touches. */
  async touch(x: number, y: number): Promise<void> {
    while (await this.look('node_topmask'));
    await this.page.mouse.click(x, y);
  }

  /** Scrolls a list. */
  async drag(from: readonly [number, number], to: readonly [number, number]): Promise<void> {
    const { mouse } = this.page;
    while (await this.look('node_topmask'));
    await mouse.move(...from);
    await mouse.down();
    for (let i = 1; i <= STEPS; i++) {
      const [x, y] = from.map((start, axis) => start + ((to[axis] - start) * i) / STEPS);
      await mouse.move(x, y);
      await this.pass(0.05);
    }
    await mouse.up();
  }

  /** Replaces the text in a field. */
  async type(name: string, text: string): Promise<void> {
    await this.press(name);
    await this.page.keyboard.press('ControlOrMeta+a');
    await this.page.keyboard.type(text);
  }

  /** A program plays `seconds` of the battle at once; the servers are told, so that they accept the result. */
  async fight(seconds: number): Promise<FightSight> {
    await this.control('playOn', seconds);
    return this.run('battlepage', `advance(${seconds})`);
  }

  /** Waits for the idle map and closes all popups. */
  async comeHome(): Promise<void> {
    await this.find('onhookview');
    await this.closePopups();
  }

  /** Touches beside popups, until none has come for a moment. */
  async closePopups(): Promise<void> {
    const end = Date.now() + this.patience;
    for (let quiet = 0; quiet < 5; await this.pass(0.2)) {
      quiet = (await this.look('mask')) ? 0 : quiet + 1;
      if (quiet) continue;
      if (Date.now() > end) throw new Error('a popup stays');
      await this.page.mouse.click(4, 400);
    }
  }
}
